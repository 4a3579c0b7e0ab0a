/*
 * Draws the success page from translated texts that contain the name, and leaves the way onward to
 * its caller through onPress. The name may be undefined while no record is loaded; it goes into
 * both texts as it is.
 */
import { ResultScreen } from 'packages/components/screen/ResultScreen';
import { useTranslation } from 'packages/i18n';
import { Button } from 'packages/tessel-ui';

/** The customer's new name, with its "@", and the way home. */
export function UsernameTaken({ username, onPress }: { username?: string; onPress: () => void }) {
  const { t } = useTranslation();
  return (
    <ResultScreen
      title={t('addressbook.create_username.success.title', { username })}
      text={t('addressbook.create_username.success.text', { username })}
    >
      <Button
        variant="tertiary"
        textColor="staticLight"
        highlightColor="highlightProduct"
        onPress={onPress}
        testID="btn-username-done"
      >
        {t('addressbook.create_username.success.button')}
      </Button>
    </ResultScreen>
  );
}
