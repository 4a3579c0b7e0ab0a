/*
 * Invites to the first deposit and leads to the top-up screen.
 */
import { useFollowMoney } from 'modules/coins/public';
import { MoneyImage } from 'modules/shared/pictures/MoneyImage';
import { useTranslation } from 'packages/i18n';
import { navigationService } from 'packages/navigation';
import { Button } from 'packages/tessel-ui';
import { StepCard } from './StepCard';

/** Everything is ready for a first deposit. */
export function HomeOnboardingMissionCard() {
  const { t } = useTranslation();
  // Called for its effect alone; nothing it returns is used here.
  useFollowMoney();
  // StepCard counts the steps that are done, so 3 shows all of them as complete.
  return (
    <StepCard
      step={3}
      picture={<MoneyImage width={90} height={100} />}
      title={t('home.onboard_7.title')}
      text={t('home.onboard_7.desc')}
    >
      <Button onPress={() => void navigationService.navigate('TopupRecentScreen')}>{t('home.onboard_7.cta')}</Button>
    </StepCard>
  );
}
