import { createNavigationContainerRef, NavigationContainer, type ParamListBase } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, render } from '@testing-library/react';
import { NavigationService, navigationService } from '.';
import type { Routes } from './routes';

const names = ['LoginScreen', 'RegisterScreen', 'SettingsScreen'] as const;
const { Navigator, Screen } = createNativeStackNavigator<ParamListBase>();
const Blank = () => null;

test('moves asked for before there are screens are made in their order; the strict service refuses them', async () => {
  expect(() => NavigationService.navigate('LoginScreen')).toThrow('Routes are not initialized');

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
  expect(container.getRootState()?.routes.map(({ name }) => name)).toEqual(['SettingsScreen', 'RegisterScreen']);
  expect(() => NavigationService.push('AccountScreen')).toThrow('Route "AccountScreen" is not registered');
});
