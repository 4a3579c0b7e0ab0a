/*
 * Offers banks and e-wallets in two tabs, each of which handles its own choice. Both get the
 * parameters of this route, to hand on as the way back.
 */
import { useNavigation } from '@react-navigation/native';
import { useCommonProps } from 'modules/shared/screen/useCommonProps';
import { ScreenContainer } from 'packages/components';
import { useNavigationHeader } from 'packages/tessel-ui';
import { TabViewContainer } from 'packages/tessel-ui/tabs/TabViewContainer';
import { useState } from 'react';
import { useQueryEWallets } from '../queries';
import { BankTab } from './BankTab';
import { EWalletTab } from './EWalletTab';

/** Chooses the bank or the e-wallet of a new account. */
export default function AddUserBankScreen() {
  const { route, t } = useCommonProps<'AddUserBankScreen'>();
  // Only a list that has arrived and is empty takes the tabs away and leaves the banks alone.
  // While it loads, or if it fails without data, the length is undefined and the tabs stay.
  const { data: eWallets } = useQueryEWallets();
  const [tab, setTab] = useState(0);
  useNavigationHeader({ navigation: useNavigation(), title: t('withdraw.add_destination.header') });
  // The screen can be opened without parameters, and the tabs then get an empty object.
  const back = route.params ?? {};
  return (
    <ScreenContainer safeAreaTop={false}>
      {eWallets?.length === 0 ? (
        <BankTab back={back} />
      ) : (
        <TabViewContainer
          lazy
          currentIndex={tab}
          onIndexChange={setTab}
          routes={[
            { key: 'bank', title: 'withdraw.add_destination.bank.tab', testID: 'bank-tab' },
            { key: 'ewallet', title: 'withdraw.add_destination.ewallet.tab', testID: 'ewallet-tab' },
          ]}
          renderScene={({ route: { key } }) => (key === 'bank' ? <BankTab back={back} /> : <EWalletTab back={back} />)}
        />
      )}
    </ScreenContainer>
  );
}
