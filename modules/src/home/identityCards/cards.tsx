/*
 * Two cards for an identity check that is waiting or was refused, both drawn by StepCard. Both
 * stay at step 2, since the verification counts as done when it is approved. With
 * showStepIndicator off the step is undefined and the indicator disappears.
 */
import { KYCInProgressIllustration, useKYCGuardCallback, VerifyIDReject } from 'modules/identity/public';
import { useTranslation } from 'packages/i18n';
import { Button } from 'packages/tessel-ui';
import { StepCard } from '../firstCard/StepCard';

type Props = { showStepIndicator?: boolean };

/**
 * Passes no children, so the card has no button while the check goes on.
 */
export function HomeOnboardingKYCPendingCard({ showStepIndicator = true }: Props) {
  const { t } = useTranslation();
  return (
    <StepCard
      step={showStepIndicator ? 2 : undefined}
      picture={<KYCInProgressIllustration width={120} height={90} />}
      title={t('home.onboard_4.title')}
      text={t('home.onboard_4.desc')}
    />
  );
}

/** The press shows the reason and the way to another try. */
export function HomeOnboardingKYCRejectCard({ showStepIndicator = true }: Props) {
  const { t } = useTranslation();
  const { validateKYC } = useKYCGuardCallback();
  return (
    <StepCard
      step={showStepIndicator ? 2 : undefined}
      picture={<VerifyIDReject width={110} height={90} />}
      title={t('home.onboard_5.title')}
      text={t('home.onboard_5.desc')}
    >
      <Button onPress={() => void validateKYC()}>{t('home.onboard_5.cta')}</Button>
    </StepCard>
  );
}
