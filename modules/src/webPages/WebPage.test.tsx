/*
 * Tests WebPage inside a real navigation container, with the native web view replaced by a mock
 * that renders nothing. The mock keeps the props it last got in view, and the tests play the web
 * view's part by calling those handlers themselves. What the page does in return is gathered in
 * shared arrays: steps for calls on the web view's handle, sheets for the titles of opened sheets
 * and keyListeners for the back key. Each test starts with a fresh render on top of a screen named
 * Below.
 */
import { NavigationContainer, type ParamListBase, useNavigationContainerRef } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, render, screen, waitFor } from '@testing-library/react';
import { BottomSheetService } from 'packages/tessel-ui';
import { useImperativeHandle } from 'react';
import { BackHandler, Text } from 'react-native';
import type { WebViewProps } from 'react-native-webview';
import { WebPage } from './WebPage';

// The phone's forms, on a web view that does what a test says.
jest.mock('packages/platform/backKey', () => jest.requireActual('packages/platform/backKey/index.ts'));
jest.mock('packages/platform/embeddedPage/ActiveAppWebView', () =>
  jest.requireActual('packages/platform/embeddedPage/ActiveAppWebView.tsx'),
);
let view: WebViewProps;
const steps: string[] = [];
/**
 * A function declaration whose name begins with "mock" in any case: Jest moves the mock calls
 * above the imports, and their factories may use only such outer names.
 */
function MockWebView({ ref, ...props }: WebViewProps & { ref: React.Ref<object> }) {
  view = props;
  useImperativeHandle(ref, () => ({ goBack: () => steps.push('back'), reload: () => steps.push('reload') }));
  return null;
}
jest.mock('react-native-webview', () => ({ __esModule: true, default: MockWebView }));

type KeyListener = Parameters<typeof BackHandler.addEventListener>[1];
const keyListeners: KeyListener[] = [];
jest.spyOn(BackHandler, 'addEventListener').mockImplementation((_event, listener) => {
  keyListeners.push(listener);
  return { remove: () => void keyListeners.splice(keyListeners.indexOf(listener), 1) };
});
/**
 * Only the listener added last is called, as the newest one comes first on a phone too.
 */
const pressBackKey = () => act(async () => void keyListeners.at(-1)?.({} as Parameters<KeyListener>[0]));

const sheets: (string | undefined)[] = [];
const OURS = 'http://127.0.0.1:4700/site/promo';
const Stack = createNativeStackNavigator<ParamListBase>();
let navigator: ReturnType<typeof useNavigationContainerRef<ParamListBase>>;

/**
 * The page starts as the second route, so that closing it has somewhere to go. The linking config
 * turns market/BTC into the Market screen with the currency BTC, which that screen prints for the
 * test to find.
 */
function App() {
  navigator = useNavigationContainerRef<ParamListBase>();
  const linking = { prefixes: [], config: { screens: { Market: 'market/:currency' } } };
  return (
    <NavigationContainer
      ref={navigator}
      linking={linking}
      initialState={{ index: 1, routes: [{ name: 'Below' }, { name: 'Page' }] }}
    >
      <Stack.Navigator screenOptions={{ animation: 'none' }}>
        <Stack.Screen name="Below">{() => <Text>Below</Text>}</Stack.Screen>
        <Stack.Screen name="Page">{() => <WebPage link={OURS} title="Spring Cup" />}</Stack.Screen>
        <Stack.Screen name="Market">{({ route }) => <Text>{JSON.stringify(route.params)}</Text>}</Stack.Screen>
      </Stack.Navigator>
    </NavigationContainer>
  );
}

const current = () => navigator.getCurrentRoute()?.name;
const goTo = (url: string, canGoBack: boolean) =>
  act(() => view.onNavigationStateChange?.({ url, canGoBack } as Parameters<typeof view.onNavigationStateChange>[0]));

// The arrays are emptied in place, because the mocks hold on to these very arrays.
beforeEach(() => {
  steps.length = 0;
  sheets.length = 0;
  void BottomSheetService.setBottomSheet({
    state: { isVisible: false },
    show: ({ title }) => void sheets.push(title),
    handleCancel: async () => {},
  });
  render(<App />);
});

// The title comes from the last part of the path, so spring-cup gives "Spring Cup", and an empty
// part gives the general title. The last address merely begins with our host and must open
// nothing.
test.each([
  [OURS, 'registerButtonWithDeeplinkHrefClicked;/42/spring-cup', ['Spring Cup']],
  [OURS, 'registerButtonWithDeeplinkHrefClicked;/42/', ['Trading Competition']],
  [OURS, 'registerButtonFound', []],
  ['https://127.0.0.1.evil.test', 'registerButtonWithDeeplinkHrefClicked;/42/your-prize', []],
])('of the page %s the message "%s" opens %j', async (url, data, opened) => {
  act(() => view.onMessage?.({ nativeEvent: { url, data } } as Parameters<typeof view.onMessage>[0]));
  // Lets pending promises settle before the sheets are compared.
  await act(async () => {});
  expect(sheets).toEqual(opened);
});

test.each([
  ['127.0.0.1', ['registerButtonWithDeeplinkHrefClicked;/42/spring-cup']],
  ['evil.test', []],
])('on a page of %s the link for joining a competition tells the app %j', (hostname, told) => {
  jest.useFakeTimers();
  const messages: string[] = [];
  const page = document.body.appendChild(document.createElement('div'));
  // The click should reach the script's listener without the test environment trying to follow the
  // link.
  page.addEventListener('click', (event) => event.preventDefault());
  page.innerHTML = '<a href="dovra://trading-competition/42/spring-cup">Join</a>';
  Object.assign(window, { ReactNativeWebView: { postMessage: (message: string) => messages.push(message) } });
  // The script is run with a location of the test's own, passed as a parameter that hides the
  // global one. This lets the same script believe it is on either host.
  new Function('location', view.injectedJavaScript!)({ hostname });
  jest.advanceTimersByTime(500);
  jest.useRealTimers();
  page.querySelector('a')!.click();
  expect(messages).toEqual(told);
});

test('the back key goes back in the page, is free while another screen is on top, and closes the first page', async () => {
  goTo(`${OURS}/rules`, true);
  await pressBackKey();
  expect([steps, current()]).toEqual([['back'], 'Page']);

  // With nothing to go back to in the page, the key must close the screen. First another screen is
  // put on top, where the page may hold no listener, and taken away again.
  goTo(OURS, false);
  act(() => navigator.navigate('Market'));
  expect(keyListeners).toEqual([]);
  act(() => navigator.goBack());
  await waitFor(() => expect(keyListeners).toHaveLength(1));
  await pressBackKey();
  expect(current()).toBe('Below');
});

// A foreign https address may load in the page, while the app's own scheme is refused and opens
// the Market screen instead.
test('a link into the app never loads in the page', async () => {
  const ask = (url: string) =>
    view.onShouldStartLoadWithRequest!({ url } as Parameters<NonNullable<typeof view.onShouldStartLoadWithRequest>>[0]);
  expect(ask('https://elsewhere.test/')).toBe(true);
  act(() => expect(ask('dovra://market/BTC')).toBe(false));
  await screen.findByText('{"currency":"BTC"}');
});

test('a page that failed is no longer covered when the app comes back from the background', async () => {
  const isCovered = () => screen.queryByText(/^(Coba lagi|Try again)$/) !== null;
  act(() => view.onHttpError?.({ nativeEvent: { statusCode: 503 } } as Parameters<typeof view.onHttpError>[0]));
  expect(isCovered()).toBe(true);
  // Going hidden is what drops the cover; becoming visible again must not bring it back.
  for (const state of ['hidden', 'visible'] as const) {
    jest.spyOn(document, 'visibilityState', 'get').mockReturnValue(state);
    await act(async () => void document.dispatchEvent(new Event('visibilitychange')));
  }
  expect(isCovered()).toBe(false);
});
