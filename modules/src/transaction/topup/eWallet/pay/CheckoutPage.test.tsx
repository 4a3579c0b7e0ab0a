/*
 * Drives the checkout page through a mocked web view, in a stack that already has a confirmation
 * screen beneath it. Tests report navigation by calling the props the page gave to the view, and
 * read from `steps` whether it went home or one page back.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, render, screen } from '@testing-library/react';
import { useImperativeHandle } from 'react';
import { Text } from 'react-native';
import type { WebViewProps } from 'react-native-webview';
import { CheckoutPage } from './CheckoutPage';

// The phone's form, on a web view that does what a test says.
jest.mock('packages/platform/embeddedPage/LastingWebView', () =>
  jest.requireActual('packages/platform/embeddedPage/LastingWebView.tsx'),
);
/**
 * Replaced at each render, so a test calls the handlers of the latest one.
 */
let view: WebViewProps;
const steps: string[] = [];
function MockWebView({ ref, ...props }: WebViewProps & { ref: React.Ref<object> }) {
  view = props;
  // Gives the page's ref the one method that its back button calls.
  useImperativeHandle(ref, () => ({ goBack: () => steps.push('page before') }));
  return null;
}
jest.mock('react-native-webview', () => ({ __esModule: true, default: MockWebView }));

const { Navigator, Screen } = createNativeStackNavigator();
const CHECKOUT = 'https://pay.test/1';
const OURS = 'http://127.0.0.1:4700/site/paid';

const goTo = (url: string, canGoBack = true) =>
  act(async () =>
    view.onNavigationStateChange?.({ url, canGoBack } as Parameters<typeof view.onNavigationStateChange>[0]),
  );

// The stack starts at its second screen, so that leaving the checkout has somewhere to lead.
beforeEach(() => {
  steps.length = 0;
  render(
    <NavigationContainer initialState={{ index: 1, routes: [{ name: 'Confirmation' }, { name: 'Checkout' }] }}>
      <Navigator screenOptions={{ animation: 'none' }}>
        <Screen name="Confirmation">{() => <Text>Fee and total</Text>}</Screen>
        <Screen name="Checkout">{() => <CheckoutPage link={CHECKOUT} goHome={() => steps.push('home')} />}</Screen>
      </Navigator>
    </NavigationContainer>,
  );
});

test('the payment ends on the exchange’s own site, and only there', async () => {
  await goTo('https://bank.test/otp');
  // This host merely begins like the exchange's own and must not count as it.
  await goTo('https://127.0.0.1.evil.test/');
  expect(steps).toEqual([]);
  await goTo(OURS);
  // A second page on the same site must not add another `home`.
  await goTo(`${OURS}/thanks`);
  expect(steps).toEqual(['home']);
});

test('back leads through the pages first, and then out', async () => {
  await goTo('https://pay.test/2');
  fireEvent.click(screen.getByTestId('btn-back'));
  expect(steps).toEqual(['page before']);
  await goTo(CHECKOUT, false);
  fireEvent.click(screen.getByTestId('btn-back'));
  // Still one entry: with no page before, the button left the screen instead of asking the view.
  expect(steps).toEqual(['page before']);
  await screen.findByText('Fee and total');
  expect(screen.queryByTestId('btn-back')).toBeNull();
});
