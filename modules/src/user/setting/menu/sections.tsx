/*
 * Builds the three groups of menu rows, each under its heading: account, preferences and the rest.
 * The rows hold no state; a press navigates, opens an address or runs a callback from a hook. Rows
 * that need an account are wrapped in a guard, which leaves them alone for a signed-in customer
 * and otherwise takes over the press.
 */
import { DebugMenuRow } from 'modules/debug/public';
import { useKYCGuardCallback } from 'modules/identity/public';
import { useOpenFaqWebview } from 'modules/shared/maintenance/help';
import { K_URL_STORE_LANDING_URL } from 'packages/config/constants';
import { useTranslation } from 'packages/i18n';
import { Community, Contacts, DarkMode, Document, Globe, Rating, Support, Voucher, Withdraw } from 'packages/icons';
import { navigationService } from 'packages/navigation';
import { openAddress } from 'packages/platform/addresses';
import { useTheme } from 'packages/tessel-ui';
import { useTracking } from 'packages/tracking';
import { K_TRACKING_DOVRA_PAGE_REDEEM_REWARDS_CLICK_MY_ACCOUNT_ENTRY_POINT } from 'packages/tracking/events';
import { languages } from '../preferences/languages';
import { MenuRow } from './MenuRow';
import { SectionTitle } from './SectionTitle';
import { SecuritySettingsMenuItem } from './SecuritySettingsMenuItem';
import { VerifyEmailGuard } from './VerifyEmailGuard';

/**
 * Four rows stand behind the guard: security, withdrawal, address book and tax report. The rewards
 * row has none and opens for guests as well. A new row that needs an account has to bring its own
 * guard, since the section as a whole has none.
 */
export function AccountSection() {
  const { t } = useTranslation();
  const { logEvent } = useTracking();
  // Used by the tax report alone, as a second condition after signing in. The navigation is handed
  // over as a callback instead of being called, so it is up to the KYC check when it runs.
  const { validateKYC } = useKYCGuardCallback();
  return (
    <>
      <SectionTitle>{t('account.section.title.account')}</SectionTitle>
      <VerifyEmailGuard>
        <SecuritySettingsMenuItem />
      </VerifyEmailGuard>
      <VerifyEmailGuard>
        <MenuRow
          Icon={Withdraw}
          label={t('account.section.label.withdrawal')}
          textTestID="txt-withdrawal-destination"
          onPress={() => void navigationService.navigate('UserBankScreen')}
        />
      </VerifyEmailGuard>
      <VerifyEmailGuard>
        <MenuRow
          Icon={Contacts}
          label={t('settings.button.addressbook')}
          textTestID="txt-address-book"
          onPress={() => void navigationService.navigate('AddressBookScreen')}
        />
      </VerifyEmailGuard>
      <VerifyEmailGuard>
        <MenuRow
          Icon={Document}
          label={t('account.tax.label')}
          textTestID="txt-tax-report"
          onPress={() => validateKYC({ callback: () => void navigationService.navigate('TaxReportScreen') })}
        />
      </VerifyEmailGuard>
      <MenuRow
        Icon={Voucher}
        label={t('reward.header')}
        textTestID="txt-reward"
        onPress={() => {
          // Logged before navigating, so the event belongs to the press and not to the opening of
          // the screen.
          logEvent(K_TRACKING_DOVRA_PAGE_REDEEM_REWARDS_CLICK_MY_ACCOUNT_ENTRY_POINT);
          void navigationService.navigate('RewardScreen');
        }}
      />
    </>
  );
}

/**
 * Each row shows its current setting as the value and opens a screen to change it. Should the
 * current language be absent from the list, the lookup gives undefined and the row shows its label
 * alone.
 */
export function PreferenceSection() {
  const { t, i18n } = useTranslation();
  // The mode becomes part of a catalogue key, and one name differs there: auto turns into
  // settings.dark_mode.automatic.title, while dark stays settings.dark_mode.dark.title. A new mode
  // needs a matching key.
  const { themeMode } = useTheme();
  return (
    <>
      <SectionTitle>{t('account.section.title.preference')}</SectionTitle>
      <MenuRow
        Icon={Globe}
        label={t('settings.button.language')}
        value={languages.find(({ value }) => value === i18n.language)?.name}
        testID="btn-language-menu"
        textTestID="txt-language"
        onPress={() => void navigationService.navigate('LanguageScreen')}
      />
      <MenuRow
        Icon={DarkMode}
        label={t('account.section.label.dark_mode')}
        value={t(`settings.dark_mode.${themeMode === 'auto' ? 'automatic' : themeMode}.title`)}
        testID="btn-dark-mode-menu"
        textTestID="txt-dark-mode"
        onPress={() => void navigationService.navigate('DarkModeSwitchScreen')}
      />
    </>
  );
}

/**
 * The rating row exists only where a store address is configured. If that address cannot be
 * opened, the failure is swallowed: the customer stays on the menu, and no unhandled rejection is
 * left behind.
 */
export function OtherSection() {
  const { t } = useTranslation();
  const openHelp = useOpenFaqWebview();
  return (
    <>
      <SectionTitle>{t('account.section.title.others')}</SectionTitle>
      <MenuRow
        Icon={Support}
        label={t('settings.button.help_center')}
        textTestID="txt-help-center"
        onPress={openHelp}
      />
      <MenuRow
        Icon={Community}
        label={t('community.header')}
        textTestID="txt-community-social-media"
        onPress={() => void navigationService.navigate('CommunityScreen')}
      />
      {K_URL_STORE_LANDING_URL ? (
        <MenuRow
          Icon={Rating}
          label={t('settings.button.rate_us')}
          textTestID="txt-rate-us"
          onPress={() => void openAddress(K_URL_STORE_LANDING_URL).catch(() => {})}
        />
      ) : null}
      <DebugMenuRow />
    </>
  );
}
