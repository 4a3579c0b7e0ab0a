import { useTranslation } from 'packages/i18n';
import { navigationService } from 'packages/navigation';
import { Button } from 'packages/tessel-ui';

/** From a result to what the customer has staked, with home below it. */
export function ToStaking() {
  const { t } = useTranslation();
  return (
    <Button
      buttonColor="staticLight"
      textColor="staticDark"
      onPress={() => void navigationService.resetWithHomeScreen('DovraStakingDetailScreen')}
      testID="btn-ok"
    >
      {t('buy_success.button.ok')}
    </Button>
  );
}
