/*
 * Draws a row of bars, the finished ones filled, that is announced as a single progress bar.
 */
import { useTranslation } from 'packages/i18n';
import { Box } from 'packages/tessel-ui';

/**
 * `currentStep` counts from 1 while the bars count from 0: 2 of 3 fills bars 0 and 1, and 0 fills
 * none. `isV2` changes only the height.
 */
type Props = { currentStep: number; totalStep?: number; isV2?: boolean };

/** How far a customer has come in a flow of a few pages. */
export function StepIndicator({ currentStep, totalStep = 3, isV2 = false }: Props) {
  const { t } = useTranslation();
  return (
    <Box
      flexDirection="row"
      gap="xxxs"
      accessibilityRole="progressbar"
      aria-label={t('steps.label', { step: currentStep, total: totalStep })}
      aria-valuemin={0}
      aria-valuemax={totalStep}
      aria-valuenow={currentStep}
    >
      {Array.from({ length: totalStep }, (_, index) => (
        <Box
          key={index}
          flex={1}
          height={isV2 ? 5 : 8}
          borderRadius="full"
          bg={index < currentStep ? 'productPrimary' : 'canvasSecondary'}
        />
      ))}
    </Box>
  );
}
