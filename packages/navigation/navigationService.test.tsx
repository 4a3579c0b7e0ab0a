/*
 * Runs the strict and the waiting navigation service against one real native stack. Moves are
 * requested before a container exists, the container is then rendered and handed to both services,
 * and the open routes show what the queue did. The double-press checks build on the stack left by
 * that first part, so their order matters.
 */
import { createNavigationContainerRef, NavigationContainer, type ParamListBase } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, render } from '@testing-library/react';
import { NavigationService, navigationService } from '.';
import type { Routes } from './routes';

const names = ['LoginScreen', 'RegisterScreen', 'SettingsScreen'] as const;
const { Navigator, Screen } = createNativeStackNavigator<ParamListBase>();
const Blank = () => null;

test('moves asked for before there are screens are made in their order, a double press once; the strict service refuses them', async () => {
  expect(() => NavigationService.navigate('LoginScreen')).toThrow('Routes are not initialized');

  // The promises are kept, not awaited: they cannot settle before a navigator is set. Carried out
  // in turn they give Settings, then Settings and Login, then Settings and Register.
  const moves = [
    navigationService.reset('SettingsScreen'),
    navigationService.push('LoginScreen'),
    navigationService.replace('RegisterScreen'),
  ];
  const container = createNavigationContainerRef<ParamListBase>();
  render(
    <NavigationContainer ref={container}>
      <Navigator>
        {names.map((name) => (
          <Screen key={name} name={name} component={Blank} />
        ))}
      </Navigator>
    </NavigationContainer>,
  );
  NavigationService.setNavigator(container);
  NavigationService.setRoutes(Object.fromEntries(names.map((name) => [name, { in: 'AppStack' }])) as Routes);
  await act(async () => {
    void navigationService.setTopLevelNavigator(container);
    await Promise.all(moves);
  });
  const open = () => container.getRootState()?.routes.map(({ name }) => name);
  expect(open()).toEqual(['SettingsScreen', 'RegisterScreen']);

  // A double press opens one screen; two requests that each ask for a code need one each.
  const { push, pushEach } = navigationService;
  // The first push goes through because RegisterScreen is in view; the second finds SettingsScreen
  // in view within 500 ms and plans no action.
  await act(async () => void (await Promise.all([push('SettingsScreen'), push('SettingsScreen')])));
  await act(async () => void (await Promise.all([pushEach('LoginScreen'), pushEach('LoginScreen')])));
  expect(open()?.slice(2)).toEqual(['SettingsScreen', 'LoginScreen', 'LoginScreen']);
  expect(() => NavigationService.push('AccountScreen')).toThrow('Route "AccountScreen" is not registered');
});
