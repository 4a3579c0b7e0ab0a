/*
 * Greets a guest with a button to register and, unless the caller hides it, a second one that
 * hands the press back to the caller. StepCard gets no step, so the indicator stays away.
 */
import { ButtonWithNudge, Nudge } from 'modules/announcements/public';
import { UnauthenticatedImage } from 'modules/shared/pictures/UnauthenticatedImage';
import { useTranslation } from 'packages/i18n';
import { navigationService } from 'packages/navigation';
import { Button } from 'packages/tessel-ui';
import { StepCard } from './StepCard';

/**
 * The home hides the second button when the academy and the FAQ sections are both closed, and
 * shows it while one of them is open.
 */
type Props = { hideNavigateToAcademy?: boolean; onNavigateToAcademySection: () => void };

export function HomeOnboardingUnauthenticatedCard({
  hideNavigateToAcademy = false,
  onNavigateToAcademySection,
}: Props) {
  const { t } = useTranslation();
  return (
    <StepCard
      picture={<UnauthenticatedImage width={95} height={85} />}
      title={t('apptour.onboarding.title')}
      text={t('home.onboard_1.desc')}
    >
      <ButtonWithNudge
        buttonText={t('home.onboard_1.cta_1')}
        nudgeName={Nudge.HOME_SCREEN}
        onPress={() => void navigationService.navigate('RegisterScreen')}
        testID="btn-sign-up"
      />
      {!hideNavigateToAcademy && (
        <Button variant="tertiary" onPress={onNavigateToAcademySection}>
          {t('home.onboard_1.cta_2')}
        </Button>
      )}
    </StepCard>
  );
}
