/*
 * Lays out three pictures with their captions in columns of equal width. The fixed table gives
 * both the content and the order, and the component has no state and reacts to no press.
 */
import { useTranslation } from 'packages/i18n';
import { Box, Text } from 'packages/tessel-ui';
import { CommissionIllustration1, CommissionIllustration2, CommissionIllustration3 } from './CommissionIllustrations';

/**
 * The label is a translation key and also the React key, so it has to differ from step to step.
 */
const steps = [
  { Illustration: CommissionIllustration1, label: 'referral.main.step1.label' },
  { Illustration: CommissionIllustration2, label: 'referral.main.step2.label' },
  { Illustration: CommissionIllustration3, label: 'referral.main.step3.label' },
];

/** How an invitation earns commission, in three pictures. */
export function CommissionSteps() {
  const { t } = useTranslation();
  // The negative margin pulls the row towards what stands above: of the main screen's gap of 24,
  // 16 remain.
  return (
    <Box flexDirection="row" gap="xs" style={{ marginTop: -8 }}>
      {steps.map(({ Illustration, label }) => (
        <Box key={label} flex={1} alignItems="center" gap="xxs">
          <Illustration />
          <Text variant="label12" textAlign="center">
            {t(label)}
          </Text>
        </Box>
      ))}
    </Box>
  );
}
