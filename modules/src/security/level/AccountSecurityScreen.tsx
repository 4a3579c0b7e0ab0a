/*
 * Lists the account's protections in two sections and leads from each row to the place where it is
 * changed. Only the first section waits for the user record, through `Section`, which hands the
 * loaded user to the MFA switch; the other rows read the user from `useAuth` or need none. The
 * record is fetched anew on opening, so rows follow changes made elsewhere. Rows that need a check
 * before they open something, such as the PIN or the authenticator, do it at the press and not
 * while rendering.
 */
import { useNavigation } from '@react-navigation/native';
import { BottomSheetKYCGuard, openInbox, VerifyEmailTouchableGuard } from 'modules/identity/public';
import { SettingsListRow } from 'modules/shared/header/SettingsListRow';
import { useUserRecord } from 'packages/account';
import { useAuth, useAuthActions, useKYC } from 'packages/auth';
import { hasCreatePin, isSupportPin } from 'packages/auth/credentials';
import { isUserMFAEnabled } from 'packages/auth/user';
import { PopupService, ScreenContainer } from 'packages/components';
import { Placeholder, PlaceholderLine } from 'packages/components/loaders/Placeholder';
import { useLoadingPopup } from 'packages/components/popup/useLoadingPopup';
import { StyledScrollView } from 'packages/components/screen/themedLists';
import { ErrorView } from 'packages/components/states/ErrorView';
import { Section } from 'packages/components/states/Section';
import { useTranslation } from 'packages/i18n';
import { navigationService } from 'packages/navigation';
import { useIsMFAEnabled } from 'packages/network';
import { BottomSheetService, Box, Text, useNavigationHeader, useTheme } from 'packages/tessel-ui';
import { type ReactNode, useEffect } from 'react';
import { maskedPhoneNumberFormat } from '../codes/formats';
import { useMutateRequestResetPassword } from '../password/queries';
import { BiometricSwitch } from './BiometricSwitch';
import { CircleSuccessIcon, CircleWarningIcon } from './circleIcons';
import { MFASwitch } from './MFASwitch';

/** How the account is protected, and where each protection is changed. */
export default function AccountSecurityScreen() {
  const { t } = useTranslation();
  const record = useUserRecord();
  const { refetch } = useAuthActions();
  // Decides whether the switch is rendered at all; whether it is on comes from the user record.
  const isMFAOffered = useIsMFAEnabled();
  useNavigationHeader({ navigation: useNavigation(), title: t('account.section.label.security') });
  // Other devices may have changed something.
  useEffect(() => void refetch().catch(() => {}), [refetch]);

  // Asked anew at each press, since a PIN may be created while this screen stays mounted. Without
  // one there is nothing to change, and the press does nothing.
  const changePin = async () => {
    if (await hasCreatePin()) void navigationService.navigate('ChangePinScreen');
  };

  // The second section stands outside `Section`, so password, PIN and devices stay reachable while
  // the record loads or after it failed.
  return (
    <ScreenContainer safeAreaTop={false} testID="account_security_screen">
      <StyledScrollView flex={1} contentContainerStyle={{ paddingBottom: 40 }}>
        <SectionHeader>{t('pro.settings.security.method')}</SectionHeader>
        <Section of={record} loading={<LoadingRows />} failed={(retry) => <ErrorView ctaAction={retry} />}>
          {(user) => (
            <>
              <CodeDestinationRow />
              <AuthenticatorRow />
              {isMFAOffered ? (
                <MFASwitch
                  enabled={isUserMFAEnabled(user)}
                  otpChannel={user.setting?.otp?.channel}
                  phoneNumber={user.phone_number}
                />
              ) : null}
            </>
          )}
        </Section>

        <SectionHeader>{t('pro.settings.security.account')}</SectionHeader>
        <SettingsListRow disabled={!isSupportPin()} onPress={() => void changePin()} testID="btn-change-pin">
          {t('settings.account_security.button.change_pin')}
        </SettingsListRow>
        <ChangePasswordRow />
        <BiometricSwitch />
        <VerifyEmailTouchableGuard>
          <SettingsListRow onPress={() => void navigationService.navigate('UserDeviceScreen')} testID="btn-devices">
            {t('pro.settings.security.account.devices')}
          </SettingsListRow>
        </VerifyEmailTouchableGuard>
      </StyledScrollView>
    </ScreenContainer>
  );
}

/**
 * Two lines for the two rows that are there for every user; the MFA switch depends on a setting
 * and has no line here.
 */
const LoadingRows = () => (
  <Placeholder style={{ padding: 16 }}>
    <PlaceholderLine height={24} />
    <PlaceholderLine height={24} />
  </Placeholder>
);

/**
 * The header role lets screen readers jump from section to section.
 */
const SectionHeader = ({ children }: { children: string }) => (
  <Text variant="h3" accessibilityRole="header" px="m" pt="xl" pb="xs">
    {children}
  </Text>
);

type ProtectionProps = { icon: ReactNode; label: string; children?: ReactNode };

/** What stands at the end moves to a line of its own when the text is large. */
const Protection = ({ icon, label, children }: ProtectionProps) => (
  <Box flexDirection="row" flexWrap="wrap" alignItems="center" justifyContent="space-between" columnGap="s">
    <Box flexDirection="row" alignItems="center" gap="s" flexShrink={1}>
      {icon}
      <Text flexShrink={1} variant="label14">
        {label}
      </Text>
    </Box>
    {children}
  </Box>
);

/**
 * Shows where one-time codes go: the masked phone number if there is one, or else the email
 * address in full. An empty number counts as none, and label and value turn on the same test, so
 * they cannot disagree. The row only informs: it has no press handler and no arrow.
 */
function CodeDestinationRow() {
  const { t } = useTranslation();
  const { colors } = useTheme();
  const { user } = useAuth();
  const phone = user?.phone_number;
  return (
    <SettingsListRow renderArrow={false} disabled={!isSupportPin()}>
      <Protection
        icon={<CircleSuccessIcon width={24} height={24} fill={colors.productPrimary} />}
        label={t(phone ? 'settings.account_security.button.otp' : 'settings.account_security.button.otp_email')}
      >
        <Text variant="label14" color="inkTertiary">
          {phone ? maskedPhoneNumberFormat(phone) : user?.email}
        </Text>
      </Protection>
    </SettingsListRow>
  );
}

/**
 * Leads to switching the authenticator off when it is on. When it is off, the customer's identity
 * decides between the activation screen and a sheet about verification.
 */
function AuthenticatorRow() {
  const { t } = useTranslation();
  const { colors } = useTheme();
  const { user } = useAuth();
  const { ask } = useKYC();
  // A user who is not loaded, or has no `gauth`, counts as not active and sees the warning icon.
  const isActive = user?.gauth?.enabled === true;

  // Identity matters only for switching on, so an active authenticator skips the question. If
  // `ask` yields nothing, the press ends without a message. With the status 'approved' activation
  // opens; any other status, a pending one for example, gets the sheet.
  const open = async () => {
    if (isActive) return void navigationService.navigate('GoogleAuthDisableScreen');
    const identity = await ask();
    if (!identity) return;
    if (identity.status === 'approved') return void navigationService.navigate('GoogleAuthActivateScreen');
    void BottomSheetService.show({
      renderContent: ({ close }) => <BottomSheetKYCGuard isSecuritySetup onClose={close} />,
    });
  };

  // Arrow and call to action exclude each other: an active row shows the arrow, an inactive one
  // the text at its end.
  return (
    <SettingsListRow renderArrow={isActive} onPress={() => void open()} testID="btn-google-authenticator">
      <Protection
        icon={
          isActive ? (
            <CircleSuccessIcon width={24} height={24} fill={colors.productPrimary} />
          ) : (
            <CircleWarningIcon width={24} height={24} />
          )
        }
        label={t('settings.account_security.button.gauth')}
      >
        {isActive ? null : (
          <Text variant="label14" fontFamily="Inter-SemiBold" color="productPrimary">
            {t('pro.settings.security.otp.auth.cta')}
          </Text>
        )}
      </Protection>
    </SettingsListRow>
  );
}

/** The password is changed by a link that only its owner gets. */
function ChangePasswordRow() {
  // The press sends the request right away, and the popup explains the mail afterwards. The
  // password itself is not entered here.
  const { t } = useTranslation();
  const { user } = useAuth();
  const { mutate: request, isPending } = useMutateRequestResetPassword();
  useLoadingPopup(isPending);

  // Runs only after the request has succeeded, so the popup never announces a mail that was
  // refused. Confirming opens the inbox; cancelling needs no handler, as nothing has to be undone.
  const explain = () =>
    void PopupService.show({
      title: t('settings.change_password.popup.title'),
      description: t('settings.change_password.popup.desc'),
      confirmText: t('settings.change_password.button.confirm'),
      cancelText: t('settings.change_password.button.cancel'),
      onConfirm: () => void openInbox(),
    });

  // The address comes from the user, so without one nothing is sent. A press during a running
  // request is dropped, or a second mail could follow the first.
  const changePassword = () => {
    if (user && !isPending) request({ email: user.email }, { onSuccess: explain });
  };
  return (
    <SettingsListRow onPress={changePassword} testID="btn-change-password">
      {t('settings.account_security.button.change_password')}
    </SettingsListRow>
  );
}
