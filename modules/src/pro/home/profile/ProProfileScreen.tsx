/*
 * Stacks the profile page of the Pro area: who is signed in, the way back to retail, the menus and
 * the footer. `AuthGuard` puts `LogoutStateHeader` in the place of the customer's header for those
 * who are not signed in, while the rest of the page is there for both. The feature status is
 * watched as long as the page is mounted, and the same switch to retail serves the card and the
 * moment when Pro stops being live.
 */
import { useNavigation } from '@react-navigation/native';
import { PRO_PRIVACY_POLICY_LINK, PRO_TERMS_CONDITIONS_LINK } from 'modules/pro/core/public';
import { ReferralV2EntryCard } from 'modules/referral/public';
import { AuthGuard } from 'modules/security/public';
import { AreaCard, SettingFooter } from 'modules/user/setting/public';
import { ScreenContainer } from 'packages/components';
import { StyledScrollView } from 'packages/components/screen/themedLists';
import { useTranslation } from 'packages/i18n';
import { DovraLogo } from 'packages/icons/DovraLogo';
import { useAppSwitcher } from 'packages/navigation/appSwitcher';
import { useBackLeadsBelow } from 'packages/navigation/browserBack';
import { FeatureFlagStatus, useFeatureControl } from 'packages/navigation/featureControl';
import { Box, useNavigationHeader } from 'packages/tessel-ui';
import { useEffect } from 'react';
import { CommunityFooter } from './CommunityFooter';
import { AccountSettingMenu, AppPreferencesMenu, ProSettingMenu } from './menus';
import { LogoutStateHeader, UserInfoHeader } from './UserInfoHeader';

/** Who uses the Pro area, and all that can be set there. */
export default function ProProfileScreen() {
  const { t } = useTranslation();
  const { status } = useFeatureControl();
  const { switchToRetailMode } = useAppSwitcher();
  useNavigationHeader({ navigation: useNavigation() });
  useBackLeadsBelow();

  // An undefined status doesn't count as closed. Without that check, the page would leave for
  // retail whenever the status isn't there yet.
  const isClosed = status !== undefined && status !== FeatureFlagStatus.LIVE;
  // Switching changes state outside this component, so it happens in an effect after the render
  // and not during it.
  useEffect(() => {
    if (isClosed) switchToRetailMode();
  }, [isClosed, switchToRetailMode]);

  return (
    <ScreenContainer safeAreaTop={false} safeAreaBottom={false}>
      <StyledScrollView bounces={false}>
        <AuthGuard GuardView={LogoutStateHeader}>
          <UserInfoHeader />
        </AuthGuard>
        <Box gap="s" px="m">
          <AreaCard
            variant="retail"
            title={t('pro.settings.switch.retail')}
            text={t('pro.switch.retail.desc')}
            onPress={switchToRetailMode}
            testID="btn-switch-retail"
          />
          <ReferralV2EntryCard />
        </Box>
        <ProSettingMenu />
        <AccountSettingMenu />
        <AppPreferencesMenu />
        <SettingFooter terms={PRO_TERMS_CONDITIONS_LINK} privacy={PRO_PRIVACY_POLICY_LINK}>
          <DovraLogo />
          <CommunityFooter />
        </SettingFooter>
      </StyledScrollView>
    </ScreenContainer>
  );
}
