/*
 * Holds the three groups of rows on the Pro profile page, each a title followed by rows that open
 * a screen. Rows for personal matters wrap their navigation in `useProAuthGuardCallback`, so the
 * guard runs on the press and the row itself stays visible to everyone. Logging out works the
 * other way and is hidden as a whole.
 */
import { DebugMenuRow } from 'modules/debug/public';
import { useProAuthGuardCallback } from 'modules/identity/public';
import { AuthGuard } from 'modules/security/public';
import { LogOutRow, MenuRow, SectionTitle } from 'modules/user/setting/public';
import { useTranslation } from 'packages/i18n';
import { Contacts } from 'packages/icons/Contacts';
import { DarkMode } from 'packages/icons/DarkMode';
import { Document } from 'packages/icons/Document';
import { Globe } from 'packages/icons/Globe';
import { Referral } from 'packages/icons/Referral';
import { Shield } from 'packages/icons/Shield';
import { navigationService } from 'packages/navigation';

/**
 * `useProAuthGuardCallback` is a hook although it is called within the props. These rows must
 * therefore not be rendered conditionally or in a loop of changing length, or the order of hooks
 * would break. The referral row goes without the guard and tells its screen which section to open.
 */
export function ProSettingMenu() {
  const { t } = useTranslation();
  return (
    <>
      <SectionTitle>{t('pro.settings.menu.title.pro')}</SectionTitle>
      <MenuRow
        Icon={Contacts}
        label={t('pro.settings.menu.pro.address')}
        onPress={useProAuthGuardCallback(() => void navigationService.navigate('ProAddressBookScreen'))}
        testID="btn-address-book"
      />
      <MenuRow
        Icon={Document}
        label={t('account.tax.landing.title')}
        onPress={useProAuthGuardCallback(() => void navigationService.push('TaxReportScreen'))}
        testID="btn-tax-report"
      />
      <MenuRow
        Icon={Referral}
        label={t('account.section.label.referral')}
        onPress={() => void navigationService.navigate('ReferralMainScreenV2', { section: 'pro' })}
        testID="btn-referral"
      />
    </>
  );
}

/**
 * Handed to the guard of the security row, to leave out its KYC part; the guarded rows of
 * `ProSettingMenu` keep the default. As a constant out here, it is the same object on each render.
 */
const forEveryCustomer = { withKYCGuard: false };

export function AccountSettingMenu() {
  const { t } = useTranslation();
  return (
    <>
      <SectionTitle>{t('pro.settings.menu.title.account')}</SectionTitle>
      <MenuRow
        Icon={Shield}
        label={t('pro.settings.menu.account.security')}
        onPress={useProAuthGuardCallback(() => void navigationService.navigate('ProSecurityScreen'), forEveryCustomer)}
        testID="btn-security"
      />
    </>
  );
}

/**
 * These preferences belong to the app and not to an account, so their rows open without a guard.
 * With `GuardView` null, nothing takes the place of the log out row for those who are not signed
 * in.
 */
export function AppPreferencesMenu() {
  const { t } = useTranslation();
  return (
    <>
      <SectionTitle>{t('pro.settings.menu.title.app')}</SectionTitle>
      <DebugMenuRow label="DEBUG SCREEN & LOGGER" />
      <MenuRow
        Icon={Globe}
        label={t('pro.settings.menu.app.language')}
        onPress={() => void navigationService.navigate('ProLanguageScreen')}
        testID="btn-language"
      />
      <MenuRow
        Icon={DarkMode}
        label={t('pro.settings.menu.app.dark_mode')}
        onPress={() => void navigationService.navigate('ProDarkModeSwitchScreen')}
        testID="btn-theme"
      />
      <AuthGuard GuardView={null}>
        <LogOutRow label={t('pro.settings.menu.app.log_out')} />
      </AuthGuard>
    </>
  );
}
