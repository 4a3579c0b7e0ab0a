/*
 * Renders `Header` inside a real native stack, since its back button depends on the navigator's
 * state. `open` starts the stack with the given screens already on it, and the tests then look at
 * the buttons and the colour of the title.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { fireEvent, render, screen } from '@testing-library/react';
import { lightTheme } from 'packages/tessel-ui';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Header } from './Header';

const { Navigator, Screen } = createNativeStackNavigator();
const onBack = jest.fn();

const First = () => <Header title="Banks" showCloseButton />;
const Second = () => (
  <Header
    title="BCA"
    onBack={onBack}
    style={{ backgroundColor: '#0F7BFF' }}
    showCloseButton
    onPressCloseButton={onBack}
  />
);

/**
 * The last name is the screen on top: "First", "Second" gives index 1 with "First" beneath it to
 * go back to. The fixed metrics spare the provider from measuring before it renders its children.
 */
const open = (...names: string[]) =>
  render(
    <SafeAreaProvider
      initialMetrics={{
        frame: { x: 0, y: 0, width: 390, height: 844 },
        insets: { top: 0, right: 0, bottom: 0, left: 0 },
      }}
    >
      <NavigationContainer initialState={{ index: names.length - 1, routes: names.map((name) => ({ name })) }}>
        <Navigator screenOptions={{ headerShown: false }}>
          <Screen name="First" component={First} />
          <Screen name="Second" component={Second} />
        </Navigator>
      </NavigationContainer>
    </SafeAreaProvider>,
  );

test('a header offers only the ways out that there are', () => {
  open('First');
  screen.getByText('Banks');
  // No back button on the first route, and no close button either, because `showCloseButton`
  // counts only together with a handler.
  expect(screen.queryAllByRole('button')).toEqual([]);
});

test('its owner can take over the way back, and its texts stay readable on a colour', () => {
  open('First', 'Second');
  fireEvent.click(screen.getByTestId('btn-back'));
  fireEvent.click(screen.getByLabelText('Close'));
  // Both buttons share one mock, so two calls mean one from each.
  expect(onBack).toHaveBeenCalledTimes(2);
  expect(screen.getByText('BCA')).toHaveProperty('style.color', toRgb(lightTheme.colors.staticLight));
});

/**
 * The DOM reports colours as `rgb()`: "#0F7BFF" becomes "rgb(15, 123, 255)".
 */
const toRgb = (hex: string) => `rgb(${[1, 3, 5].map((at) => Number.parseInt(hex.slice(at, at + 2), 16)).join(', ')})`;
