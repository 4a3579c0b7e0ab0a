/*
 * Puts the settings menu together in one scroll view: profile or invitation on top, then the
 * cards, the three sections, logging out and the footer. The cards get no condition from here; the
 * ones for KYC, renewal and Pro return null when they have nothing to say. What depends on being
 * signed in is wrapped in a guard with a view for guests.
 */
import { ReferralV2EntryCard } from 'modules/referral/public';
import { AuthGuard } from 'modules/security/public';
import { RefreshControl } from 'packages/components';
import { StyledScrollView } from 'packages/components/screen/themedLists';
import { useTranslation } from 'packages/i18n';
import { navigationService } from 'packages/navigation';
import { useGroupQuery } from 'packages/network';
import { Box } from 'packages/tessel-ui';
import { GuardState } from './GuardState';
import { KYCCard } from './KYCCard';
import { KYCRenewalEntryPoint } from './KYCRenewalEntryPoint';
import { LogOutRow } from './LogOutRow';
import { ProBannerEntryPoint } from './ProBannerEntryPoint';
import { ProfileRow } from './ProfileRow';
import { SettingFooter } from './SettingFooter';
import { AccountSection, OtherSection, PreferenceSection } from './sections';

/** One menu for guests and customers; they differ in the top, the cards, and in what asks for an account. */
export function SettingsViewV2() {
  const { t } = useTranslation();
  // Pulling down refetches through the group as a whole, so the single rows and cards need no
  // refresh of their own.
  const { isRefresh, refetchAll } = useGroupQuery();
  // The guard around the log-out row has null as its view, so guests get no row there. After
  // logging out, the navigation is reset with this same screen as its target, and the customer
  // finds the menu as a guest.
  return (
    <StyledScrollView refreshControl={<RefreshControl refreshing={isRefresh} onRefresh={refetchAll} />}>
      <AuthGuard GuardView={GuardState}>
        <ProfileRow />
      </AuthGuard>
      <Box gap="s" px="m">
        <KYCRenewalEntryPoint />
        <ProBannerEntryPoint />
        <ReferralV2EntryCard />
        <KYCCard />
      </Box>
      <AccountSection />
      <PreferenceSection />
      <OtherSection />
      <AuthGuard GuardView={null}>
        <LogOutRow
          label={t('settings.button.logout')}
          stay={() => navigationService.resetWithHomeScreen('SettingsScreen')}
        />
      </AuthGuard>
      <SettingFooter />
    </StyledScrollView>
  );
}
