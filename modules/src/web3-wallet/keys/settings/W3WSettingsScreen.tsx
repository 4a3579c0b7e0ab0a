/*
 * Puts the settings page of the web3 area together from the sections of the general settings, with
 * the wallet's own menu among them. The profile, the security settings and the way to log out each
 * stand behind a guard, while the preferences and the other sections have none here. The page
 * itself keeps no settings: it only arranges the sections and refreshes their data.
 */
import { useNavigation } from '@react-navigation/native';
import { AuthGuard } from 'modules/security/public';
import {
  GuardState,
  LogOutRow,
  OtherSection,
  PreferenceSection,
  ProfileRow,
  SectionTitle,
  SecuritySettingsMenuItem,
  SettingFooter,
  VerifyEmailGuard,
} from 'modules/user/setting/public';
import { RefreshControl, ScreenContainer } from 'packages/components';
import { StyledScrollView } from 'packages/components/screen/themedLists';
import { K_LINK_WEB3_TNC_BY_LANG } from 'packages/config/constants';
import { useTranslation } from 'packages/i18n';
import { navigationService } from 'packages/navigation';
import { useGroupQuery } from 'packages/network';
import { useNavigationHeader } from 'packages/tessel-ui';
import { Web3SettingsMenu } from './Web3SettingsMenu';

/** Who uses the web3 area, and all that can be set there. */
export default function W3WSettingsScreen() {
  const { t } = useTranslation();
  // Pulling the page down calls refetchAll, and isRefresh keeps the spinner turning meanwhile.
  const { isRefresh, refetchAll } = useGroupQuery();
  // Called for its effect on the header alone; nothing it returns is used.
  useNavigationHeader({ navigation: useNavigation() });
  return (
    <ScreenContainer safeAreaTop={false} safeAreaBottom={false} testID="settings_screen">
      <StyledScrollView refreshControl={<RefreshControl refreshing={isRefresh} onRefresh={refetchAll} />}>
        <AuthGuard GuardView={GuardState}>
          <ProfileRow />
        </AuthGuard>
        <Web3SettingsMenu />
        <SectionTitle>{t('account.section.title.account')}</SectionTitle>
        <VerifyEmailGuard>
          <SecuritySettingsMenuItem />
        </VerifyEmailGuard>
        <PreferenceSection />
        <OtherSection />
        <AuthGuard GuardView={null}>
          <LogOutRow
            label={t('settings.button.logout')}
            stay={() => navigationService.resetWithWeb3Home('W3WSettingsScreen')}
          />
        </AuthGuard>
        <SettingFooter terms={K_LINK_WEB3_TNC_BY_LANG} />
      </StyledScrollView>
    </ScreenContainer>
  );
}
