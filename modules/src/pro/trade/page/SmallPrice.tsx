import { Text } from 'packages/tessel-ui';
import type { ColorToken } from 'packages/tessel-ui/theme/theme';

/** Below the name of a market whose price has scrolled away. */
export const SmallPrice = ({ of }: { of: { price: string; percentage: string; color: ColorToken } | undefined }) => (
  <Text variant="label12" numberOfLines={1} testID="lbl-small-price">
    {of?.price}{' '}
    <Text variant="label12" color={of?.color}>
      {of?.percentage}
    </Text>
  </Text>
);
