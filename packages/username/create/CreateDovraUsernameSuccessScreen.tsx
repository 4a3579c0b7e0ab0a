import { ResultScreen } from 'packages/components/screen/ResultScreen';
import { useTranslation } from 'packages/i18n';
import { navigationService } from 'packages/navigation';
import { Button } from 'packages/tessel-ui';
import { useQueryDovraUsernameMe } from '../queries';

export default function CreateDovraUsernameSuccessScreen() {
  const { t } = useTranslation();
  const username = useQueryDovraUsernameMe().data?.data.payload?.username;
  return (
    <ResultScreen
      title={t('addressbook.create_username.success.title', { username })}
      text={t('addressbook.create_username.success.text', { username })}
    >
      <Button
        variant="tertiary"
        textColor="staticLight"
        highlightColor="highlightProduct"
        onPress={() => void navigationService.reset('MainScreen')}
        testID="btn-username-done"
      >
        {t('addressbook.create_username.success.button')}
      </Button>
    </ResultScreen>
  );
}
