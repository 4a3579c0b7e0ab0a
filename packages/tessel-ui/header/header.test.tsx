/*
 * Renders the header's left button through the hook in a DOM and checks what reaches `setOptions`
 * and `goBack`. The helper `open` draws a screen, presses its back button once and hands out the
 * mocks. Options are sent in a layout effect, so the calls are recorded by the time `render`
 * returns.
 */
import { NavigationContext } from '@react-navigation/native';
import { fireEvent, render, screen } from '@testing-library/react';
import type { ContextType } from 'react';
import { lightTheme, useNavigationHeader } from '..';

type Given = Parameters<typeof useNavigationHeader>[0];

function Screen(props: Given) {
  const { headerLeft } = useNavigationHeader(props);
  return headerLeft?.({});
}

/**
 * Rerenders pass the same `navigation` object: a new one would change the options by itself and
 * spoil the count of calls.
 */
function open(props: Given, canGoBack = true) {
  const navigation = { setOptions: jest.fn(), canGoBack: () => canGoBack, goBack: jest.fn() };
  const { rerender } = render(<Screen {...props} navigation={navigation} />);
  fireEvent.click(screen.getByTestId('btn-back'));
  return { navigation, again: (next: Given) => rerender(<Screen {...next} navigation={navigation} />) };
}

test('the header follows its screen and is set anew only when something changes', () => {
  const { navigation, again } = open({ title: 'Wallet' });
  // New props object, equal values: the memoised options stay the same, so the effect does not run
  // again.
  again({ title: 'Wallet' });
  expect(navigation.setOptions).toHaveBeenCalledTimes(1);
  again({ title: 'Rp1.000' });
  expect(navigation.setOptions.mock.lastCall[0]).toMatchObject({ title: 'Rp1.000', gestureEnabled: true });
});

test('back goes back where that is possible, or does what the screen wants instead', () => {
  expect(open({}).navigation.goBack).toHaveBeenCalledTimes(1);
  // Automatic cleanup waits for the end of the test. Without this the earlier button would remain,
  // and `getByTestId` throws on two matches.
  document.body.replaceChildren();
  expect(open({}, false).navigation.goBack).not.toHaveBeenCalled();
  document.body.replaceChildren();
  const onPressBack = jest.fn();
  expect(open({ onPressBack }).navigation.goBack).not.toHaveBeenCalled();
  expect(onPressBack).toHaveBeenCalledTimes(1);
});

test('as the default of a stack it goes back from the screen on which it stands', () => {
  const navigation = { canGoBack: () => true, goBack: jest.fn() };
  // No `navigation` prop here, so the hook passes no handler and the button must find the one in
  // context.
  render(
    <NavigationContext.Provider value={navigation as unknown as ContextType<typeof NavigationContext>}>
      <Screen title="Price alerts" />
    </NavigationContext.Provider>,
  );
  fireEvent.click(screen.getByTestId('btn-back'));
  expect(navigation.goBack).toHaveBeenCalledTimes(1);
});

test.each([
  ['the screen’s colour', undefined, lightTheme.colors.inkPrimary],
  ['a dark fill', '#101010', '#ffffff'],
  ['the brand’s colour', lightTheme.colors.productPrimary, lightTheme.colors.staticLight],
])('over %s title and arrow can be read', (_what, backgroundColor, tint) => {
  const { navigation } = open({ backgroundColor });
  expect(navigation.setOptions.mock.lastCall[0].headerTintColor).toBe(tint);
});
