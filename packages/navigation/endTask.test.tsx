/*
 * Plays a finished task through a real stack navigator and then brings an old step back, as a
 * browser's back button would. It relies on route keys: `endTask` remembers those of the open
 * steps, and a listener acts when one that was closed returns.
 */
import { createNavigationContainerRef, NavigationContainer, type ParamListBase } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, render, waitFor } from '@testing-library/react';
import { endTask } from './endTask';
import { navigationService } from './navigationService';

const Stack = createNativeStackNavigator<ParamListBase>();
const Blank = () => null;

test('the browser’s buttons lead home in place of the steps of a task that is done', async () => {
  const navigator = createNavigationContainerRef<ParamListBase>();
  // The mock keeps the move home from happening, so it is only counted.
  const leadHome = jest.spyOn(navigationService, 'resetToFeatureStack').mockResolvedValue();
  render(
    <NavigationContainer ref={navigator}>
      <Stack.Navigator>
        {['Home', 'Amount', 'Confirmation', 'Success'].map((name) => (
          <Stack.Screen key={name} name={name} component={Blank} />
        ))}
      </Stack.Navigator>
    </NavigationContainer>,
  );
  void navigationService.setTopLevelNavigator(navigator);
  act(() => navigator.navigate('Amount'));
  // Holds Home and Amount with their keys, to be restored later.
  const whileTyping = navigator.getRootState();
  act(() => navigator.navigate('Confirmation'));
  await act(endTask);

  // This closes the remembered steps; Success is new, so nobody is led home yet.
  act(() => navigator.reset({ index: 1, routes: [{ name: 'Home' }, { name: 'Success' }] }));
  expect(leadHome).not.toHaveBeenCalled();
  act(() => navigator.resetRoot(whileTyping));
  await waitFor(() => expect(leadHome).toHaveBeenCalledTimes(1));
});
