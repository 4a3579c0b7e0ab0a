import { useTranslation } from 'packages/i18n';
import { navigationService } from 'packages/navigation';
import { Button } from 'packages/tessel-ui';
import { RequestPage } from './RequestPage';

/** Said before a customer fills in a form that nobody would receive. */
export function HelpDeskClosed() {
  const { t } = useTranslation();
  return (
    <RequestPage
      title={t('help_desk.closed.title')}
      text={t('help_desk.closed.desc')}
      footer={
        <Button onPress={() => void navigationService.navigate('ChatSupportScreen')} testID="btn-contact-support">
          {t('help_desk.closed.cta')}
        </Button>
      }
    />
  );
}
