/*
 * Runs PopupContainer in a real native stack and records the flag that onCancel gets together with
 * the route that is current at that moment. It covers the cancel button and a screen removed by
 * going back.
 */
import { createNavigationContainerRef, NavigationContainer, type ParamListBase } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react';
import { PopupContainer } from './PopupContainer';

const Stack = createNativeStackNavigator<ParamListBase>();

test('a popup that is a screen leaves before its caller hears of the answer', async () => {
  // The navigator warns of callbacks in parameters; here they are the point.
  jest.spyOn(console, 'warn').mockImplementation(() => {});
  const heard: string[] = [];
  const navigation = createNavigationContainerRef<ParamListBase>();
  const place = () => navigation.getCurrentRoute()?.name;
  render(
    <NavigationContainer ref={navigation}>
      <Stack.Navigator>
        <Stack.Screen name="Home">{() => null}</Stack.Screen>
        <Stack.Screen name="Popup" component={PopupContainer} />
      </Stack.Navigator>
    </NavigationContainer>,
  );
  const onCancel = (isCancelButton?: boolean) => heard.push(`${isCancelButton} at ${place()}`);
  act(() => navigation.navigate('Popup', { title: 'Leave?', onCancel }));
  // No onConfirm was passed, so the card draws no confirm button although its label defaults to
  // OK.
  expect(screen.queryByText('OK')).toBeNull();
  fireEvent.click(screen.getByText('Cancel'));
  // A second tap during the exit animation must be ignored, or the list below would hold two
  // entries.
  fireEvent.click(screen.getByText('Cancel'));
  await waitFor(() => expect(place()).toBe('Home'));
  expect(heard).toEqual(['true at Home']);

  act(() => navigation.navigate('Popup', { title: 'Leave?', onCancel }));
  act(() => navigation.goBack());
  // The route is left open here, since beforeRemove calls onCancel without waiting for the way
  // back to finish.
  expect(heard.slice(1)).toEqual([expect.stringMatching('^false')]);
});
