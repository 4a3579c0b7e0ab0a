/*
 * Wraps the inbox in a screen and puts its translated title into the navigation header. The
 * container leaves out the safe area at the top.
 */
import { useNavigation } from '@react-navigation/native';
import { ScreenContainer } from 'packages/components';
import { useTranslation } from 'packages/i18n';
import { useNavigationHeader } from 'packages/tessel-ui';
import { Inbox } from './Inbox';

/** The inbox of the retail area and of Pro. */
export default function InboxScreen() {
  const { t } = useTranslation();
  useNavigationHeader({ navigation: useNavigation(), title: t('home.header.inbox') });
  return (
    <ScreenContainer safeAreaTop={false}>
      <Inbox />
    </ScreenContainer>
  );
}
