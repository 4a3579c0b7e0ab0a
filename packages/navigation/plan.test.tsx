/*
 * Checks the planners in two ways: by dispatching their actions to real nested stacks and reading
 * which screens are open, and by comparing planned actions for hand-written states of tabs and
 * drawers. The map of places is shared by the whole module, so each test sets its own, directly or
 * through start(), before it plans anything.
 */
import {
  createNavigationContainerRef,
  type NavigationAction,
  NavigationContainer,
  type ParamListBase,
  StackActions,
} from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, render } from '@testing-library/react';
import type { ComponentType } from 'react';
import { planNavigate, planReplace, planReset, setPlaces } from './plan';
import type { NavigatorName, Routes } from './routes';

const Blank = () => null;
/**
 * The navigator is created outside the returned component. Created during render, it would be a
 * new component type each time, and its screens would remount and lose their state.
 */
const stack = (screens: Record<string, ComponentType>) => {
  const Stack = createNativeStackNavigator<ParamListBase>();
  return () => (
    <Stack.Navigator>
      {Object.entries(screens).map(([name, screen]) => (
        <Stack.Screen key={name} name={name} component={screen} />
      ))}
    </Stack.Navigator>
  );
};

/**
 * Maps each route to the navigator that holds it. The order counts: the first entry of a navigator
 * becomes its initial screen, so the app starts on MainScreen and a bare ProStack opens
 * ProSplashScreen.
 */
const tree: Record<string, NavigatorName> = {
  Main: 'AppStack',
  MainStack: 'Main',
  ProStack: 'Main',
  LoginScreen: 'Main',
  MaintenanceScreen: 'Main',
  MainScreen: 'MainStack',
  SettingsScreen: 'MainStack',
  MarketDetailScreen: 'MainStack',
  ProSplashScreen: 'ProStack',
  OrderScreen: 'ProStack',
};
/**
 * Picks the screens of one navigator; those that are navigators themselves come in through nested,
 * the rest stay Blank.
 */
const inside = (navigator: NavigatorName, nested: Record<string, ComponentType> = {}) =>
  Object.fromEntries(
    Object.entries(tree)
      .filter(([, holder]) => holder === navigator)
      .map(([name]) => [name, nested[name] ?? Blank]),
  );
const App = stack({
  Main: stack(inside('Main', { MainStack: stack(inside('MainStack')), ProStack: stack(inside('ProStack')) })),
});

function start() {
  setPlaces(Object.fromEntries(Object.entries(tree).map(([name, holder]) => [name, { in: holder }])) as Routes);
  const ref = createNavigationContainerRef<ParamListBase>();
  render(
    <NavigationContainer ref={ref}>
      <App />
    </NavigationContainer>,
  );
  type State = { index?: number; routes: { name: string; state?: unknown }[] } | undefined;
  /** The open screens, written as "MainStack(MainScreen SettingsScreen) LoginScreen". */
  const write = (state: State): string =>
    state?.routes.map((route) => route.name + (route.state ? `(${write(route.state as State)})` : '')).join(' ') ?? '';
  return {
    // Main is the one route at the root, so the text starts with what lies inside it.
    open: () => write((ref.getRootState()!.routes[0]! as unknown as { state?: State }).state),
    params: () => ref.getCurrentRoute()?.params,
    run: (plan: (root: ReturnType<typeof ref.getRootState>) => NavigationAction | NavigationAction[]) =>
      act(() => {
        // The plan is made once, from the state before the first dispatch; a list of actions then
        // runs in order.
        for (const action of [plan(ref.getRootState())].flat()) ref.dispatch(action);
      }),
  };
}

test('a screen is reached from every area, and what the customer came from stays beneath', () => {
  const app = start();
  // ProStack is not in focus, so it is pushed onto Main with OrderScreen named in its parameters,
  // and ProSplashScreen does not appear beneath it.
  app.run((root) => planNavigate(root, { name: 'OrderScreen', params: { tab: 'open' } }));
  expect(app.open()).toBe('MainStack(MainScreen) ProStack(OrderScreen)');
  expect(app.params()).toEqual({ tab: 'open' });

  // The first MainStack is open but out of focus, so a second one is pushed for this page.
  app.run((root) => planNavigate(root, { name: 'SettingsScreen' }, 'push'));
  expect(app.open()).toBe('MainStack(MainScreen) ProStack(OrderScreen) MainStack(SettingsScreen)');
  // The second MainStack has a single screen and cannot pop, so the action passes up to Main,
  // which drops that whole area.
  app.run(() => StackActions.pop(1));
  expect(app.open()).toBe('MainStack(MainScreen) ProStack(OrderScreen)');

  // MainScreen is a home, so this navigates back to the open MainStack and closes ProStack above
  // it.
  app.run((root) => planNavigate(root, { name: 'MainScreen' }));
  expect(app.open()).toBe('MainStack(MainScreen)');
});

test('a tab opens from the one beside it, also where a page would open once more', () => {
  setPlaces({ MainScreen: { in: 'AppStack' }, HomeScreen: { in: 'MainScreen' }, WalletScreen: { in: 'MainScreen' } });
  const tabs = { key: 'tabs', type: 'tab', index: 0, routes: [{ name: 'HomeScreen' }, { name: 'WalletScreen' }] };
  const root = { key: 'root', index: 0, routes: [{ name: 'MainScreen', state: tabs }] };
  expect(planNavigate(root, { name: 'WalletScreen' }, 'push')).toMatchObject({ type: 'NAVIGATE', target: 'tabs' });
});

test('a trade page lies in a drawer: others open beside it, and pages of their own above the tabs', () => {
  setPlaces({
    Main: { in: 'AppStack' },
    ProStack: { in: 'Main' },
    ProMainScreen: { in: 'ProStack' },
    ProTradeStack: { in: 'ProMainScreen' },
    PerpsTradeStack: { in: 'ProMainScreen' },
    ProTradeScreen: { in: 'ProTradeStack' },
    PerpsTradeScreen: { in: 'PerpsTradeStack' },
    ProProfileScreen: { in: 'ProStack' },
  });
  // Builds a navigator state with one open route: the name is that route, the key belongs to the
  // navigator holding it. So 'pro' is the key of ProStack, 'tabs' of ProMainScreen and 'drawer' of
  // ProTradeStack.
  const open = (name: string, key: string, state?: object) => ({ key, index: 0, routes: [{ name, state }] });
  const drawer = open('ProTradeScreen', 'drawer');
  const tabs = open('ProTradeStack', 'tabs', drawer);
  const root = open('Main', 'root', open('ProStack', 'main', open('ProMainScreen', 'pro', tabs))) as Parameters<
    typeof planNavigate
  >[0];
  const params = { symbol: 'ETH-IDR' };
  const same = planNavigate(root, { name: 'ProTradeScreen', params }, 'push');
  expect(same).toMatchObject({ type: 'NAVIGATE', target: 'drawer', payload: { name: 'ProTradeScreen', params } });
  // Both trade stacks share the way down to ProMainScreen, so the action targets its tabs and
  // writes the remaining step into the parameters.
  expect(planNavigate(root, { name: 'PerpsTradeScreen' })).toMatchObject({
    type: 'NAVIGATE',
    target: 'tabs',
    payload: { name: 'PerpsTradeStack', params: { screen: 'PerpsTradeScreen' } },
  });
  // Tabs and drawer are no stacks, which leaves ProStack as the innermost one: the whole
  // ProMainScreen gives way there.
  expect(planReplace(root, { name: 'ProProfileScreen' })).toMatchObject([{ type: 'REPLACE', target: 'pro' }]);
  expect(planReset(root, [{ name: 'ProMainScreen' }])).toMatchObject({ type: 'RESET', target: 'pro' });
});

test('navigating returns to a screen that is open already; pushing opens it once more', () => {
  const app = start();
  for (const name of ['SettingsScreen', 'MarketDetailScreen']) app.run((root) => planNavigate(root, { name }));
  app.run((root) => planNavigate(root, { name: 'MarketDetailScreen' }, 'push'));
  expect(app.open()).toBe('MainStack(MainScreen SettingsScreen MarketDetailScreen MarketDetailScreen)');
  app.run((root) => planNavigate(root, { name: 'MainScreen' }));
  expect(app.open()).toBe('MainStack(MainScreen)');
});

test('replacing takes the place of the screen in focus, across navigators too', () => {
  const app = start();
  app.run((root) => planNavigate(root, { name: 'SettingsScreen' }));
  app.run((root) => planReplace(root, { name: 'MarketDetailScreen' }));
  expect(app.open()).toBe('MainStack(MainScreen MarketDetailScreen)');
  // LoginScreen lies in Main, so two actions are needed: it is pushed there, then
  // MarketDetailScreen is popped from the MainStack beneath.
  app.run((root) => planReplace(root, { name: 'LoginScreen' }));
  expect(app.open()).toBe('MainStack(MainScreen) LoginScreen');
  app.run((root) => planReplace(root, { name: 'SettingsScreen' }));
  expect(app.open()).toBe('MainStack(MainScreen) MainStack(SettingsScreen)');
  // The second MainStack was opened for SettingsScreen alone and has nothing to pop, so
  // LoginScreen replaces the area itself.
  app.run((root) => planReplace(root, { name: 'LoginScreen' }));
  expect(app.open()).toBe('MainStack(MainScreen) LoginScreen');
  app.run((root) => planReplace(root, { name: 'MainScreen' }));
  expect(app.open()).toBe('MainStack(MainScreen)');
});

test('a reset rebuilds the navigator of its routes from wherever the customer is', () => {
  const app = start();
  app.run((root) => planReset(root, [{ name: 'MaintenanceScreen' }]));
  expect(app.open()).toBe('MaintenanceScreen');
  // MainStack is no longer open, so the reset targets Main and nests the two screens in a fresh
  // MainStack.
  app.run((root) => planReset(root, [{ name: 'MainScreen' }, { name: 'SettingsScreen' }], 'MainStack'));
  expect(app.open()).toBe('MainStack(MainScreen SettingsScreen)');
  // ProStack is given without a state of its own and starts on its first screen; LoginScreen, the
  // last route, gets the focus.
  app.run((root) => planReset(root, [{ name: 'ProStack' }, { name: 'LoginScreen' }], 'Main'));
  expect(app.open()).toBe('ProStack(ProSplashScreen) LoginScreen');
  app.run((root) => planReset(root, [{ name: 'MainScreen' }], 'MainStack'));
  expect(app.open()).toBe('MainStack(MainScreen)');
});
