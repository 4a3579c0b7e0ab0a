/*
 * Redeems vouchers through the real screen against a sandbox server and checks the words on the
 * success sheet. Each case first plans the server's answer for the signed-in account, then renders
 * the screen with a code, presses the button and waits for the text. The account and the sheet
 * service are shared by all cases, so each case closes its sheet before the next.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { QueryClient, QueryClientProvider } from '@tanstack/react-query';
import { cleanup, fireEvent, render, screen } from '@testing-library/react';
import axios from 'axios';
import { ConfigInit } from 'packages/config';
import i18n from 'packages/i18n';
import { networkInit } from 'packages/network/networkInit';
import { BottomSheetService, BottomSheetServiceComponent } from 'packages/tessel-ui';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { signIn } from '../../../tools/jest/signIn';
import RedeemVoucherCodeScreen from './RedeemVoucherCodeScreen';

/**
 * The time in the address gives each run an account of its own. The plan names the same address,
 * which ties the answer to this customer.
 */
const email = `rewards${Date.now()}@dovra.test`;
const { Navigator, Screen } = createNativeStackNavigator();
const insets = { top: 0, right: 0, bottom: 0, left: 0 };

/**
 * The code comes in as a route parameter, so the button is enabled without typing. The sheet's
 * component has to be mounted too, as the screen only calls its service.
 */
const redeem = (code: string) =>
  render(
    <QueryClientProvider client={new QueryClient({ defaultOptions: { queries: { retry: false } } })}>
      <SafeAreaProvider initialMetrics={{ frame: { x: 0, y: 0, width: 390, height: 844 }, insets }}>
        <NavigationContainer>
          <Navigator>
            <Screen name="Page" component={RedeemVoucherCodeScreen} initialParams={{ code }} />
          </Navigator>
        </NavigationContainer>
        <BottomSheetServiceComponent ref={BottomSheetService.setBottomSheet} />
      </SafeAreaProvider>
    </QueryClientProvider>,
  );

// The language is set before any case runs, because the cases look for English words.
beforeAll(async () => {
  Object.assign(globalThis, { IS_REACT_ACT_ENVIRONMENT: false });
  ConfigInit();
  networkInit({ showEKYCRenewalBottomSheet: () => {} });
  await i18n.changeLanguage('en');
  await signIn(email);
});
afterEach(cleanup);

// In the first case 0 coins are not above zero, so the rupiah are told. In the second 0.50 coins
// win over 9000 rupiah, and sol is put in capitals. Neither names a wallet, so both get the RETAIL
// words.
test.each([
  [{ amount_in_coin: 0, amount_in_idr: 25000 }, 'Your reward of Rp 25.000 is in your wallet now.'],
  [{ amount_in_coin: '0.50', amount_in_idr: '9000.00', asset_type: 'sol' }, '0,5 SOL is in your wallet now.'],
  // The voucher is gone all the same.
  [null, "You'll find your reward in your wallet."],
])('a voucher that brought %j says so', async (data, words) => {
  const plan = { email, url: '/coupon/redeem', status: 200, body: { data } };
  // The plan must be in place before the press, which sends the request it answers.
  await axios.post(`${process.env.SANDBOX_URL}/sandbox/plan`, plan);
  redeem('DOVRA25');
  fireEvent.click(await screen.findByTestId('btn-redeem'));
  await screen.findByText(words);
  await BottomSheetService.hide();
});
