/*
 * Draws one ring for each digit of the PIN and shows by colour and filling how far the entry is.
 * The row is announced as a single image with the counts, so the digits themselves are not read
 * out.
 */
import { useTranslation } from 'packages/i18n';
import { Box } from 'packages/tessel-ui';
import type { ComponentProps } from 'react';

type CircleProps = {
  radius: number;
  color: ComponentProps<typeof Box>['bg'];
  borderRadius: number;
  isFilled?: boolean;
};

/** A ring that fills when its digit is typed: the shape tells as well as the colour. */
export const Circle = ({ radius, color, borderRadius, isFilled = true }: CircleProps) => (
  <Box
    width={radius}
    height={radius}
    borderRadius={borderRadius}
    borderWidth={1.5}
    borderColor={color}
    bg={isFilled ? color : 'transparent'}
  />
);

type Props = { numberOfCircles: number; numberOfEnteredCircles: number; isError: boolean; isSuccess: boolean };

export function PinCircles({ numberOfCircles, numberOfEnteredCircles, isError, isSuccess }: Props) {
  const { t } = useTranslation();
  return (
    <Box
      flexDirection="row"
      justifyContent="center"
      gap="m"
      accessible
      role="img"
      accessibilityLiveRegion="polite"
      accessibilityLabel={t('pin.circles.label', { entered: numberOfEnteredCircles, total: numberOfCircles })}
    >
      {Array.from({ length: numberOfCircles }, (_, index) => {
        const isEntered = index < numberOfEnteredCircles;
        // Success wins over error, and error over entered. An error colours all rings but fills
        // only the entered ones, while success fills them all.
        const color = isSuccess
          ? 'alertSuccess'
          : isError
            ? 'alertDanger'
            : isEntered
              ? 'productPrimary'
              : 'inkTertiary';
        return <Circle key={index} radius={15} borderRadius={24} color={color} isFilled={isSuccess || isEntered} />;
      })}
    </Box>
  );
}
