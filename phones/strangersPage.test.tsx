/*
 * Plays the phone's part for TabWebView: it calls the props of the drawn WebView with events for
 * navigation, loading, messages and touches, and checks what the tab's callbacks hear. openPage
 * draws a new tab for each test and reads from the injected script the word by which a page
 * reports itself. The tests then send that word, or other data, under different addresses.
 */
import { act, cleanup, render, screen } from '@testing-library/react-native/pure';
import { TabWebView } from 'packages/platform/embeddedPage/TabWebView';
import { Platform } from 'react-native';

afterAll(cleanup);

const dapp = 'https://pasar.example/';
const next = 'https://dovra.example/';
const isOnIos = Platform.OS === 'ios';
const about = (url: string, loading: boolean) => ({ url, loading, title: '', canGoBack: false, canGoForward: false });

async function openPage() {
  const places: string[] = [];
  const heard: string[] = [];
  const onLeave = jest.fn();
  const mayLoad = jest.fn((_address: string, _isItself: boolean) => true);
  await render(
    <TabWebView
      address={dapp}
      label="Pasar"
      applicationNameForUserAgent="Dovra"
      mayLoad={mayLoad}
      onPlace={({ url }) => places.push(url)}
      onLeave={onLeave}
      onProgress={() => {}}
      onFailed={() => {}}
      onMessage={({ data }) => heard.push(data)}
    />,
  );
  const { props } = screen.container.queryAll(({ type }) => type === 'WebView')[0]!;
  // The word is what the injected script posts. If the script no longer has such a call, there is
  // no match and the test fails right here.
  const [, word] = /postMessage\('(.+)'\)/.exec(props.injectedJavaScriptBeforeContentLoaded)!;
  return { places, heard, onLeave, mayLoad, props, word };
}

test('a page that never comes lends its address to no other', async () => {
  const { places, heard, props, word } = await openPage();
  // Android names a page once it is there, iOS when somebody asks for it.
  await act(() => props.onNavigationStateChange?.(about(isOnIos ? next : dapp, true)));
  await act(() => props.onLoad?.({ nativeEvent: about(next, true) }));
  // On iOS neither the navigation nor the load settles the place: it stays open until the word
  // comes from dapp itself.
  if (isOnIos) {
    expect(places).toEqual([]);
    await act(() => props.onMessage({ nativeEvent: { ...about(dapp, true), data: word } }));
  }
  await act(() =>
    props.onMessage({ nativeEvent: { ...about('https://dovra.example', true), data: 'any other word' } }),
  );
  // Though next was reported as loaded, dapp remains the one place. The word itself isn't passed
  // on as a message, other data is.
  expect(places).toEqual([dapp]);
  expect(heard).toEqual(['any other word']);
});

test('a page that changes its own address stays, and no part of it speaks for the whole', async () => {
  const { heard, onLeave, mayLoad, props, word } = await openPage();
  const tell = (url: string, data: string) =>
    act(() => props.onMessage({ nativeEvent: { ...about(url, true), data } }));
  // Gives back the second argument of the latest mayLoad call, which tells whether the page itself
  // is asking.
  const asks = (isTopFrame?: boolean) => {
    props.onShouldStartLoadWithRequest({ url: 'wc:7f6e', isTopFrame });
    return mayLoad.mock.lastCall?.[1];
  };
  if (isOnIos) {
    await act(() => props.onLoadStart());
    // Here the request says which frame it comes from: the top one counts as the page, an inner
    // one does not.
    expect([asks(true), asks(false)]).toEqual([true, false]);
  } else {
    // There the kit reports a load for "#offers", too.
    await act(() => props.onLoadStart?.({ nativeEvent: about(`${dapp}#offers`, true) }));
    expect(onLeave).not.toHaveBeenCalled();
    await tell('https://pasar.example', word!);
    // An old web view gives the address of the page for each of its frames.
    await tell(dapp, 'from somewhere in the page');
    // Without isTopFrame a touch decides: the same request counts as the page's own only after
    // onTouchStart.
    expect(asks()).toBe(false);
    await act(() => props.onTouchStart());
    expect(asks()).toBe(true);
  }
  // On iOS the load start accounts for this one call. On Android it comes after the load for
  // "#offers", which didn't count as leaving.
  expect(onLeave).toHaveBeenCalledTimes(1);
  expect(heard).toEqual([]);
});
