/*
 * Turns the requirement of both codes on or off, by way of a screen that asks for them. A press
 * first checks that both codes are possible, then hands `useProtectionChange` the three parts of
 * the change: how to recognise it in the record, what to do once it is made, and which screen asks
 * for the codes. The switch holds a local state that follows the `enabled` prop.
 */
import { SwitchRow } from 'modules/shared/header/SwitchRow';
import { useAuth } from 'packages/auth';
import { isUserMFAEnabled, SECURITY_LEVEL_2_GAUTH } from 'packages/auth/user';
import { useTranslation } from 'packages/i18n';
import { navigationService } from 'packages/navigation';
import { BottomSheetService } from 'packages/tessel-ui';
import { BrazeAnalytics } from 'packages/tracking';
import { MFA_ENABLED_PROPERTY_KEY } from 'packages/tracking/events';
import { useEffect, useState } from 'react';
import { disableMFAFetchParams, enableMFAFetchParams } from '../codes/protection';
import { useProtectionChange } from '../codes/useProtectionChange';
import { EnableGAuthBottomSheet } from './EnableGAuthBottomSheet';
import { useQueryAccountSecurityLevel } from './useQueryAccountSecurityLevel';

type Props = { enabled?: boolean; otpChannel?: string; phoneNumber?: string };

/** Both codes for every sensitive request. It moves when the exchange has carried out the change, and not before. */
export function MFASwitch({ enabled = false, otpChannel, phoneNumber }: Props) {
  const { t } = useTranslation();
  const { user } = useAuth();
  const change = useProtectionChange();
  const level = useQueryAccountSecurityLevel();
  const [isOn, setIsOn] = useState(enabled);
  // A refetched record can bring another value after mounting, which `useState` alone would
  // ignore.
  useEffect(() => setIsOn(enabled), [enabled]);

  const toggle = () => {
    // Level 0 or a level with one-time codes only ends here, and so does an account without a
    // phone number, even with the authenticator on.
    if (level < SECURITY_LEVEL_2_GAUTH || !user?.phone_number) {
      void BottomSheetService.show({ renderContent: ({ close }) => <EnableGAuthBottomSheet close={close} /> });
      return;
    }
    void change({
      // The target is the opposite of the switch at the time of the press: with `isOn` false, the
      // change counts as made once the record says true.
      isMade: (record) => isUserMFAEnabled(record) === !isOn,
      onMade: () => {
        // `isOn` is still the value from the press, so the attribute and the switch both receive
        // the new state.
        BrazeAnalytics.setBrazeCustomAttribute(MFA_ENABLED_PROPERTY_KEY, !isOn);
        setIsOn(!isOn);
      },
      // `outcome` is spread last, so its entries win over those of the same name above.
      ask: (outcome) =>
        navigationService.push('MFAGAuthOTPScreen', {
          channel: otpChannel,
          fetchParams: isOn ? disableMFAFetchParams : enableMFAFetchParams,
          phoneNumber,
          shouldInitSendOTP: true,
          ...outcome,
        }),
    });
  };

  return (
    <SwitchRow
      title={t('pro.settings.security.otp.mfa')}
      description={t('pro.settings.security.otp.mfa.desc')}
      isOn={isOn}
      onPress={toggle}
      testID="switch-mfa"
    />
  );
}
