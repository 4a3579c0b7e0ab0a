/*
 * Two line drawings and a dollar sign set as text. In the drawings the caller's props come after
 * the colour and before the size, so they can change the colour but not the size or the shape.
 */
import { Icon, type IconProps } from 'packages/icons/Icon';
import { Text, useTheme } from 'packages/tessel-ui';

/** A pulse. */
export const TradingActivityIcon = (props: IconProps) => (
  <Icon
    token="productPrimary"
    {...props}
    width={16}
    height={14}
    viewBox="0 0 16 14"
    line="M1 7.5h3L6.5 2l3 10 2-4.5H15"
  />
);

/** Bars on one ground. */
export const TradingVolumeIcon = (props: IconProps) => (
  <Icon
    token="productPrimary"
    {...props}
    width={14}
    height={16}
    viewBox="0 0 14 16"
    line="M1 15V7h3.5v8zM5.25 15V1h3.5v14zM9.5 15v-5H13v5z"
  />
);

/**
 * Takes only the width from its props: 28 and "28" give the same box.
 */
export function DollarIcon({ width }: IconProps) {
  const { colors } = useTheme();
  return (
    <Text fontFamily="Inter-SemiBold" textAlign="center" width={Number(width)} style={{ color: colors.productPrimary }}>
      $
    </Text>
  );
}
