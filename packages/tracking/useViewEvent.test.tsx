/*
 * Runs useViewEvent in a real stack navigator and checks what reaches the tracking adapter. The
 * adapter is a stub that appends each logEvent call to a shared list, and reported() empties that
 * list while returning it. A test moves about through the navigation ref and then compares what
 * has gathered since the last look. Each expectation thus covers only the steps after the one
 * before it, and a forgotten look leaves old events in the next.
 */
import { createNavigationContainerRef, NavigationContainer, type ParamListBase } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, render } from '@testing-library/react';
import { NavigationService } from 'packages/navigation';
import type { EventProperties, TrackingAdapter } from './TrackingAdapter';
import { TrackingContext } from './TrackingContext';
import { useViewEvent } from './useViewEvent';

const Root = createNativeStackNavigator<ParamListBase>();
const Inner = createNativeStackNavigator<ParamListBase>();
/**
 * Never set back between tests, so a test has to compare two readings instead of expecting a fixed
 * number.
 */
let rendersOfHome = 0;

function HomeScreen() {
  rendersOfHome += 1;
  useViewEvent('Home');
  return null;
}

/**
 * Covers the other forms of the arguments: two event names, extra properties from a function, and
 * false to leave out pathname and query. One view therefore gives two events with nothing but the
 * tab.
 */
function OrdersScreen() {
  useViewEvent(['Orders', 'Orders again'], () => ({ tab: 'open' }), false);
  return null;
}

function CodeScreen() {
  useViewEvent('Code');
  return null;
}

/**
 * The hook sits outside the inner navigator and so listens to the outer one; the inner screen
 * shows only in the state nested in Wallet's route.
 */
function WalletScreen() {
  useViewEvent('Wallet');
  return (
    <Inner.Navigator>
      <Inner.Screen name="Assets">{() => null}</Inner.Screen>
      <Inner.Screen name="History">{() => null}</Inner.Screen>
    </Inner.Navigator>
  );
}

function App({ tracking, navigator }: { tracking: TrackingAdapter; navigator: typeof navigation }) {
  return (
    <TrackingContext value={tracking}>
      <NavigationContainer ref={navigator}>
        <Root.Navigator>
          <Root.Screen name="Home" component={HomeScreen} />
          <Root.Screen name="Orders" component={OrdersScreen} />
          <Root.Screen name="Wallet" component={WalletScreen} />
          <Root.Screen name="OTPScreen" component={CodeScreen} />
          <Root.Screen name="WithdrawConfirmationScreen" component={CodeScreen} />
        </Root.Navigator>
      </NavigationContainer>
    </TrackingContext>
  );
}

const navigation = createNavigationContainerRef<ParamListBase>();
let events: [string, EventProperties | undefined][] = [];
/**
 * The cast is needed because the stub has logEvent alone. It looks up the variable on each call,
 * so it also fills the new array that beforeEach puts there.
 */
const tracking = {
  logEvent: (name, properties) => void events.push([name, properties]),
} as TrackingAdapter;

/** What was reported since the last look. */
const reported = () => events.splice(0);

beforeEach(() => {
  events = [];
});

test('a page view counts each time the screen comes into view, not when it is drawn again', () => {
  const { rerender } = render(<App tracking={tracking} navigator={navigation} />);
  expect(reported()).toEqual([['Home', { pathname: 'Home', query: {} }]]);
  rerender(<App tracking={tracking} navigator={navigation} />);
  // Read after the forced render above, so that only renders caused by the navigation would raise
  // it.
  const renders = rendersOfHome;

  act(() => navigation.navigate('Orders'));
  expect(reported()).toEqual([
    ['Orders', { tab: 'open' }],
    ['Orders again', { tab: 'open' }],
  ]);
  expect(rendersOfHome).toBe(renders);

  // The view is the same as the first one, yet it counts again because the blur made the hook
  // forget it.
  act(() => navigation.goBack());
  expect(reported()).toEqual([['Home', { pathname: 'Home', query: {} }]]);

  act(() => navigation.setParams({ coin: 'BTC' }));
  expect(reported()).toEqual([['Home', { pathname: 'Home', query: { coin: 'BTC' } }]]);
});

test('a screen that holds others is reported under the one that shows', () => {
  render(<App tracking={tracking} navigator={navigation} />);
  act(() => navigation.navigate('Wallet'));
  act(() => navigation.navigate('Wallet', { screen: 'History' }));
  // Only the last event matters here: Home and the first sight of Wallet were reported on the way.
  expect(reported().at(-1)).toEqual(['Wallet', { pathname: 'History', query: {} }]);
});

test('no secret of a waiting request leaves the device, and the request itself stays whole', () => {
  jest.spyOn(console, 'warn').mockImplementation(() => {}); // the library dislikes functions as parameters
  const params = {
    channel: 'sms',
    pin: '123456',
    code: 'REFERRAL',
    onSuccess: () => {},
    fetchParams: {
      url: '/v3/user/login',
      data: {
        api_key: 'k',
        payload: { email: 'a@b.c', password: 'p', id_token: 't', nonce: 'n', otp: '1', code: '2', oobCode: 'o' },
        params: { otp_code: '1', authenticator_code: '2' },
        list: [{ newPassword: 'p', amount: '1' }],
      },
    },
  };
  const before = JSON.stringify(params);
  render(<App tracking={tracking} navigator={navigation} />);
  // Drops the report of Home, so that the next look holds the code screen alone.
  reported();

  act(() => navigation.navigate('OTPScreen', params));
  const fetchParams = {
    url: '/v3/user/login',
    data: { payload: { email: 'a@b.c' }, params: {}, list: [{ amount: '1' }] },
  };
  // "code" stays at the top, where it is a referral's, but goes from the payload because that lies
  // under fetchParams. "api_key" and "newPassword" go at any depth, as names are compared in lower
  // case without "_".
  expect(reported()).toEqual([
    ['Code', { pathname: 'OTPScreen', query: { channel: 'sms', code: 'REFERRAL', fetchParams } }],
  ]);
  expect(JSON.stringify(navigation.getCurrentRoute()?.params)).toBe(before);

  // A private page tells nothing but its name.
  NavigationService.setRoutes({ WithdrawConfirmationScreen: { in: 'MainStack', privacy: 'personal' } });
  act(() => navigation.navigate('WithdrawConfirmationScreen', { amount: '1', userBank: { account_number: '123' } }));
  expect(reported()).toEqual([['Code', { pathname: 'WithdrawConfirmationScreen', query: {} }]]);
});
