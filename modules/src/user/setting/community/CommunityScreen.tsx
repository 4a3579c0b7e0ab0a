/*
 * Gives the channel list a screen of its own: the translated header is set here, while the
 * scrolling and the channels themselves are left to CommunityView.
 */
import { useNavigation } from '@react-navigation/native';
import { ScreenContainer } from 'packages/components';
import { useTranslation } from 'packages/i18n';
import { useNavigationHeader } from 'packages/tessel-ui';
import { CommunityView } from './CommunityView';

export default function CommunityScreen() {
  const { t } = useTranslation();
  useNavigationHeader({ navigation: useNavigation(), title: t('community.header') });
  return (
    <ScreenContainer safeAreaTop={false} safeAreaBottom={false}>
      <CommunityView />
    </ScreenContainer>
  );
}
