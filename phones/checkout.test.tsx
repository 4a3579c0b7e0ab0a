/*
 * Mounts the payment page in a real native stack and calls the handlers of its WebView by hand, as
 * the native view would. First it asks which addresses may load before and after a touch, then it
 * ends the web process and expects a fresh view.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, cleanup, render, screen } from '@testing-library/react-native/pure';
import { CheckoutPage } from 'modules/transaction/topup/eWallet/pay/CheckoutPage';
import { Linking } from 'react-native';

afterAll(cleanup);

const { Navigator, Screen } = createNativeStackNavigator();
const page = () => screen.container.queryAll(({ type }) => type === 'WebView')[0]!;

test('a payment page opens an e-wallet’s app after a press, and begins anew when the system has ended it', async () => {
  await render(
    <NavigationContainer>
      <Navigator>
        <Screen name="Checkout">{() => <CheckoutPage link="https://pay.test/1" goHome={() => {}} />}</Screen>
      </Navigator>
    </NavigationContainer>,
  );
  const goesOn = (url: string) => page().props.onShouldStartLoadWithRequest({ url });
  expect([goesOn('https://pay.test/2'), goesOn('wallet://pay')]).toEqual([true, false]);
  expect(Linking.openURL).not.toHaveBeenCalled();
  page().props.onTouchStart();
  expect([goesOn('javascript:alert(1)'), goesOn('wallet://pay')]).toEqual([false, false]);
  expect(jest.mocked(Linking.openURL).mock.calls).toEqual([['wallet://pay']]);

  const first = page();
  // iOS reports a lost web process through the first handler, Android through the second.
  await act(() => (first.props.onContentProcessDidTerminate ?? first.props.onRenderProcessGone)());
  expect(page()).not.toBe(first);
  expect(page().props.source).toEqual({ uri: 'https://pay.test/1' });
});
