/*
 * Mounts a one-screen app around the hook, together with the real bottom sheet service, and looks
 * for the offer's title under a fake clock. Each openHomeAt call builds a new tree and a new query
 * client, so a visit can't learn of an earlier one through React state or the query cache. The
 * tests call cleanup between visits, as two trees at once would both be searched.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { QueryClient, QueryClientProvider } from '@tanstack/react-query';
import { act, cleanup, fireEvent, render, screen } from '@testing-library/react';
import { ThemeProvider } from 'modules/shared/theme/ThemeProvider';
import { setHasUserSeenBiometricsPopup } from 'packages/auth/biometrics';
import i18n from 'packages/i18n';
import { defaultKVStore, Storage } from 'packages/storage';
import { BottomSheetService, BottomSheetServiceComponent } from 'packages/tessel-ui';
import { useDarkModeBottomSheet } from './useDarkModeBottomSheet';

const { Navigator, Screen } = createNativeStackNavigator();

function Home() {
  useDarkModeBottomSheet();
  return null;
}

async function openHomeAt(time: string) {
  // A date and time without an offset is read as local time, so the hours in the tests mean the
  // same in whatever zone they run.
  jest.setSystemTime(new Date(`2026-08-05T${time}`));
  render(
    <QueryClientProvider client={new QueryClient()}>
      <ThemeProvider>
        <NavigationContainer>
          <Navigator screenOptions={{ headerShown: false }}>
            <Screen name="Home" component={Home} />
          </Navigator>
        </NavigationContainer>
        <BottomSheetServiceComponent ref={BottomSheetService.setBottomSheet} />
      </ThemeProvider>
    </QueryClientProvider>,
  );
  // The async variant lets promises settle between timers, which the queries need before the sheet
  // can open.
  await act(() => jest.advanceTimersByTimeAsync(1500));
  return screen.queryByText('Rest your eyes tonight') !== null;
}

beforeAll(async () => {
  Storage.setKVStore(defaultKVStore);
  Object.defineProperty(document, 'visibilityState', { value: 'visible' });
  await i18n.changeLanguage('en');
});
beforeEach(async () => {
  jest.useFakeTimers();
  defaultKVStore.clearAll();
  // Has to follow the clearing, which would take this mark away again; the last test relies on
  // just that.
  await setHasUserSeenBiometricsPopup();
});
afterEach(() => jest.useRealTimers());

// One minute decides: 20:00:30 is still too early, 20:01:00 is not. The skip then closes the
// sheet, and 23:00:00 stays quiet although it is night.
test('the offer comes at night only, and once', async () => {
  expect(await openHomeAt('20:00:30')).toBe(false);
  cleanup();
  expect(await openHomeAt('20:01:00')).toBe(true);
  fireEvent.click(screen.getByTestId('display_skip_change'));
  await act(() => jest.advanceTimersByTimeAsync(1500));
  cleanup();
  expect(await openHomeAt('23:00:00')).toBe(false);
});

// Even 'auto', which leaves the choice to something else, counts as a choice once it is stored.
test('who has chosen a theme already is not asked', async () => {
  defaultKVStore.set('theme_mode', 'auto');
  expect(await openHomeAt('23:00:00')).toBe(false);
});

test('another offer goes first', async () => {
  defaultKVStore.clearAll();
  expect(await openHomeAt('23:00:00')).toBe(false);
});
