import { act, cleanup, render, screen } from '@testing-library/react-native/pure';
import { TabWebView } from 'packages/platform/embeddedPage/TabWebView';
import { Platform } from 'react-native';

afterAll(cleanup);

const dapp = 'https://pasar.example/';
const next = 'https://dovra.example/';

test('a page that never comes lends its address to no other', async () => {
  const places: string[] = [];
  const heard: string[] = [];
  await render(
    <TabWebView
      address={dapp}
      label="Pasar"
      applicationNameForUserAgent="Dovra"
      mayLoad={() => true}
      onPlace={({ url }) => places.push(url)}
      onLeave={() => {}}
      onProgress={() => {}}
      onFailed={() => {}}
      onMessage={({ data }) => heard.push(data)}
    />,
  );
  const { props } = screen.container.queryAll(({ type }) => type === 'WebView')[0]!;
  const about = (url: string, loading: boolean) => ({ url, loading, title: '', canGoBack: false, canGoForward: false });
  const isOnIos = Platform.OS === 'ios';
  // Android names a page once it is there, iOS when somebody asks for it.
  await act(() => props.onNavigationStateChange?.(about(isOnIos ? next : dapp, true)));
  await act(() => props.onLoad?.({ nativeEvent: about(next, true) }));
  if (isOnIos) {
    expect(places).toEqual([]);
    const [, word] = /postMessage\('(.+)'\)/.exec(props.injectedJavaScriptBeforeContentLoaded)!;
    await act(() => props.onMessage({ nativeEvent: { ...about(dapp, true), data: word } }));
  }
  await act(() => props.onMessage({ nativeEvent: { ...about(next, true), data: 'any other word' } }));
  expect(places).toEqual([dapp]);
  expect(heard).toEqual(['any other word']);
});
