/*
 * Shows the accounts on a screen of their own, to be looked after and not chosen: it passes no
 * onItemPress, so a press on a usable card does nothing.
 */
import { useNavigation } from '@react-navigation/native';
import { K_KYC_RENEWAL_PERMISSION_WITHDRAW, useEKYCRenewal } from 'modules/identity/public';
import { useCommonProps } from 'modules/shared/screen/useCommonProps';
import { ScreenContainer } from 'packages/components';
import { useNavigationHeader } from 'packages/tessel-ui';
import { UserBankList } from './UserBankList';

/** The customer's accounts at banks and e-wallets. */
export default function UserBankScreen() {
  const { navigationService, t } = useCommonProps();
  const { isPermissionGranted } = useEKYCRenewal();
  useNavigationHeader({ navigation: useNavigation(), title: t('bank_account.header') });
  return (
    <ScreenContainer safeAreaTop={false}>
      <UserBankList
        headerText={t('bank_account.title.your_bank_account')}
        additionalInfo="withdrawal-destination"
        onNavigateToAddUserBankScreen={() => {
          // Asked at the press and not on opening, so the accounts can be seen without the
          // permission. Without it, no screen is pushed from here.
          if (isPermissionGranted(K_KYC_RENEWAL_PERMISSION_WITHDRAW)) void navigationService.push('AddUserBankScreen');
        }}
      />
    </ScreenContainer>
  );
}
