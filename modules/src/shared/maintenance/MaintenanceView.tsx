import { useTranslation } from 'packages/i18n';
import { navigationService } from 'packages/navigation';
import { Button } from 'packages/tessel-ui';
import { PageMessage } from '../states/PageMessage';

/** In place of a page whose feature is in maintenance, while the rest of the app goes on. */
export function MaintenanceView(page: { title: string; description: string }) {
  const { t } = useTranslation();
  return (
    <PageMessage {...page}>
      <Button onPress={() => void navigationService.reset('MainStack')} mb="m" testID="btn-back-to-home">
        {t('maintenance.cta.backtohomepage')}
      </Button>
    </PageMessage>
  );
}
