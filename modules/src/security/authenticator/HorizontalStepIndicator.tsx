/*
 * Draws a row of numbered circles with a bar between neighbours. To assistive technology the whole
 * row is one progress bar with a spoken label, not a string of loose numbers.
 */
import { useTranslation } from 'packages/i18n';
import { Box, Text } from 'packages/tessel-ui';
import { Fragment } from 'react';

/**
 * Progress counts from 1, as the numbers in the circles do.
 */
type Props = { length: number; progress: number };

/** Numbered steps, joined up to the one that the customer has reached. */
export function HorizontalStepIndicator({ length, progress }: Props) {
  const { t } = useTranslation();
  return (
    <Box
      flexDirection="row"
      alignItems="center"
      justifyContent="center"
      accessible
      accessibilityRole="progressbar"
      aria-label={t('steps.label', { step: progress, total: length })}
      aria-valuemin={1}
      aria-valuemax={length}
      aria-valuenow={progress}
    >
      {Array.from({ length }, (_, index) => {
        // A bar shares the colour of the circle after it. With progress 2 of 3, circles 1 and 2
        // and the bar between them are coloured, while circle 3 and the bar before it stay grey.
        const color = index < progress ? 'productPrimary' : 'inkTertiary';
        return (
          <Fragment key={index}>
            {index > 0 ? <Box width={80} height={2} bg={color} /> : null}
            <Box width={26} height={26} borderRadius="full" alignItems="center" justifyContent="center" bg={color}>
              <Text variant="label12" fontFamily="Inter-SemiBold" color="lightPrimary" maxFontSizeMultiplier={1.2}>
                {index + 1}
              </Text>
            </Box>
          </Fragment>
        );
      })}
    </Box>
  );
}
