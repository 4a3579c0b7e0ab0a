/*
 * Drives the prompt queue through a real navigator and real bottom sheets, on fake timers. `Home`
 * puts two prompts into the queue from within a page, while the last test adds its own from
 * outside of components. Each test changes what is due, open or in view, lets time pass, and then
 * reads from the screen which sheets are there.
 */
import { createNavigationContainerRef, NavigationContainer, type ParamListBase } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, render, screen } from '@testing-library/react';
import { NavigationService, navigationService } from 'packages/navigation';
import { BottomSheetService, BottomSheetServiceComponent, Button } from 'packages/tessel-ui';
import { useState } from 'react';
import { usePrompt, waitForTurn } from '.';

const Stack = createNativeStackNavigator<ParamListBase>();
/** What closes meanwhile is drawn at the end of each step. */
const wait = async (ms: number) => {
  // Goes in whole steps of 500 ms, so 1500 takes three and anything between is rounded up.
  for (let step = 0; step < ms; step += 500) await act(() => jest.advanceTimersByTimeAsync(500));
};
const press = (name: string) => fireEvent.click(screen.getByText(name));

/**
 * The sheet's only button bears its name, so pressing that name closes it and ends the prompt's
 * turn.
 */
const show = (name: string) =>
  BottomSheetService.show({ renderContent: ({ close }) => <Button onPress={close}>{name}</Button> });
/**
 * The result follows the order of this list, not the order of opening.
 */
const open = () =>
  ['Read me', 'Verify again', 'Dark theme', 'Update'].filter((name) => screen.queryByText(name) !== null);

function Home() {
  const [isVerified, setIsVerified] = useState(false);
  const [hasAnswer, setHasAnswer] = useState(false);
  // The offer is queued before the identity prompt although it ranks below it, so the order on the
  // screen can only come from their kinds.
  usePrompt({ kind: 'offer', isDue: hasAnswer, open: () => show('Dark theme') });
  usePrompt({ kind: 'identity', isDue: hasAnswer && !isVerified, open: () => show('Verify again') });
  return (
    <>
      <Button onPress={() => setHasAnswer(true)}>The exchange answers</Button>
      <Button onPress={() => setIsVerified(true)}>Verified elsewhere</Button>
    </>
  );
}

const container = createNavigationContainerRef<ParamListBase>();

beforeEach(async () => {
  jest.useFakeTimers();
  // The queue opens nothing while the app is in the background, which in a browser is told by the
  // document's visibility.
  Object.defineProperty(document, 'visibilityState', { value: 'visible', configurable: true });
  const inApp = { in: 'AppStack' } as const;
  // The `secret` privacy of the lock's route is what holds the queue back in the last test.
  NavigationService.setRoutes({ MainScreen: inApp, LockPinScreen: { ...inApp, privacy: 'secret' } });
  render(
    <>
      <NavigationContainer
        ref={container}
        onReady={() => {
          NavigationService.setNavigator(container);
          void navigationService.setTopLevelNavigator(container);
        }}
      >
        <Stack.Navigator screenOptions={{ headerShown: false }}>
          <Stack.Screen name="MainScreen" component={Home} />
          <Stack.Screen name="LockPinScreen">{() => null}</Stack.Screen>
          <Stack.Screen name="MarketScreen">{() => null}</Stack.Screen>
        </Stack.Navigator>
      </NavigationContainer>
      <BottomSheetServiceComponent ref={BottomSheetService.setBottomSheet} />
    </>,
  );
  await wait(500);
});
afterEach(() => jest.useRealTimers());

test('what comes due while a sheet is open waits for its end, and comes one by one', async () => {
  act(() => void show('Read me'));
  press('The exchange answers');
  // Far longer than the queue's calm second, so it is the open sheet that holds the others back.
  await wait(10_000);
  expect(open()).toEqual(['Read me']);
  press('Read me');
  // Half of the calm second has passed since the sheet closed: nothing may open yet.
  await wait(500);
  expect(open()).toEqual([]);
  await wait(1000);
  expect(open()).toEqual(['Verify again']);
  await wait(10_000);
  press('Verify again');
  await wait(1500);
  expect(open()).toEqual(['Dark theme']);
  press('Dark theme');
  await wait(10_000);
  expect(open()).toEqual([]);
});

test('what is no longer due, or belongs to another page, stays away', async () => {
  act(() => void show('Read me'));
  press('The exchange answers');
  // Taken back while the sheet still covers the page, before its turn could come.
  press('Verified elsewhere');
  press('Read me');
  act(() => container.navigate('MarketScreen'));
  await wait(10_000);
  expect(open()).toEqual([]);
  act(() => container.goBack());
  // The offer is still due, so it queues anew when its page returns, and has to wait out the calm
  // second again.
  await wait(1500);
  expect(open()).toEqual(['Dark theme']);
  press('Dark theme');
  await wait(500);
});

test('nothing rises above the lock, and one that fails keeps nobody back', async () => {
  act(() => container.navigate('LockPinScreen'));
  // A request ranks above a reminder, so the failing one goes first and the other shows that the
  // queue moves on.
  waitForTurn({ kind: 'request', open: () => Promise.reject(new Error('The wallet is gone')) });
  waitForTurn({ kind: 'reminder', open: () => show('Update') });
  await wait(10_000);
  expect(open()).toEqual([]);
  act(() => container.goBack());
  // Time for two turns, each after a calm second: the one that fails, then the reminder.
  await wait(2500);
  expect(open()).toEqual(['Update']);
});
