/*
 * Tests two hooks of this folder. `useCommonProps` runs inside a real theme provider and
 * navigator, and its results are collected in `seen` to be compared by identity; `useFakeRefresh`
 * runs alone on fake timers.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, render, renderHook } from '@testing-library/react';
import i18n from 'packages/i18n';
import { darkTheme, lightTheme, TesselUIThemeProvider } from 'packages/tessel-ui';
import { useCommonProps } from './useCommonProps';
import { useFakeRefresh } from './useFakeRefresh';

const { Navigator, Screen: Route } = createNativeStackNavigator();
/**
 * Gets one entry per render of `Trade`, repeated objects included, so a `Set` of it counts the
 * distinct ones.
 */
const seen: ReturnType<typeof useCommonProps>[] = [];

function Trade() {
  seen.push(useCommonProps());
  return null;
}

test('a screen is handed the same props until its theme or language changes', async () => {
  const app = (theme: typeof lightTheme) => (
    <TesselUIThemeProvider theme={theme}>
      <NavigationContainer>
        <Navigator screenOptions={{ headerShown: false }}>
          <Route name="Trade" initialParams={{ currency: 'BTC' }}>
            {() => <Trade />}
          </Route>
        </Navigator>
      </NavigationContainer>
    </TesselUIThemeProvider>
  );
  const { rerender } = render(app(lightTheme));
  rerender(app(lightTheme));
  // Without a second render the identity check below would prove nothing.
  expect(seen.length).toBeGreaterThan(1);
  expect(new Set(seen).size).toBe(1);
  expect(seen[0]?.route).toMatchObject({ name: 'Trade', params: { currency: 'BTC' } });

  rerender(app(darkTheme));
  expect(seen.at(-1)?.colors).toBe(darkTheme.colors);
  const before = i18n.language;
  await act(() => i18n.changeLanguage('id'));
  expect(seen.at(-1)?.t('loading.general')).toBe('Memuat...');
  // One object for the light theme, one for the dark and one for the new language.
  expect(new Set(seen).size).toBe(3);
  // The `i18n` instance is shared, so the language is put back for whatever runs after.
  await act(() => i18n.changeLanguage(before));
});

test('the refresh spinner turns for one second from the first pull', () => {
  jest.useFakeTimers();
  const { result } = renderHook(useFakeRefresh);
  const pass = (milliseconds: number) => {
    act(() => jest.advanceTimersByTime(milliseconds));
    return result.current.isRefreshing;
  };
  act(result.current.refresh);
  expect(pass(600)).toBe(true);
  // A second pull at 600 ms does not extend the first: the spinner still turns at 999 ms and stops
  // at 1000.
  act(result.current.refresh);
  expect(pass(399)).toBe(true);
  expect(pass(1)).toBe(false);
  // The second pull's own timer ends at 1600 ms and changes nothing any more.
  expect(pass(1000)).toBe(false);
  jest.useRealTimers();
});
