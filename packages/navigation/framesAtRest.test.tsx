/*
 * Checks that a step inside a tab redraws the page but not the header of the stack around it. A
 * stack holds the tabs, and both navigators use `framesAtRest` as their layout. Header counts its
 * own renders, and Home hands its navigation functions out so that the test can move from outside.
 */
import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { NavigationContainer, type ParamListBase, useNavigation } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react';
import { tabPages } from 'packages/platform/tabPages';
import { Text } from 'react-native';
import { framesAtRest } from './framesAtRest';

const Stack = createNativeStackNavigator<ParamListBase>();
const Tab = createBottomTabNavigator<ParamListBase>();

let headers = 0;
function Header() {
  headers += 1;
  return <Text>Frame</Text>;
}
/**
 * Home fills these two while it renders, so they are usable only after the first render.
 */
let go: (name: string, params?: object) => void;
let isFocused: () => boolean;
function Home() {
  ({ navigate: go, isFocused } = useNavigation<{ navigate: typeof go; isFocused: typeof isFocused }>());
  return <Text>What is at home</Text>;
}
const Market = ({ route }: { route: { params?: { coin?: string } } }) => (
  <Text>{`Market of ${route.params?.coin}`}</Text>
);
const Tabs = () => (
  <Tab.Navigator layout={(tabs) => framesAtRest({ children: tabPages(tabs) })} screenOptions={{ headerShown: false }}>
    <Tab.Screen name="Home" component={Home} />
    <Tab.Screen name="Market" component={Market} />
  </Tab.Navigator>
);

/** As a screen reader finds it. */
const isShown = (text: string) => !screen.getByText(text).closest('[aria-hidden=true]');
const openTab = () => screen.getByRole('tab', { selected: true }).textContent;

test('a step on a page reaches the page, and leaves the frames around it alone', async () => {
  render(
    <NavigationContainer>
      <Stack.Navigator layout={framesAtRest} screenOptions={{ header: () => <Header /> }}>
        <Stack.Screen name="Main" component={Tabs} />
      </Stack.Navigator>
    </NavigationContainer>,
  );
  // Taken after the first render, so that only draws caused by the steps below would show.
  const before = headers;
  act(() => go('Market', { coin: 'BTC' }));
  // The tab is already open here and only its parameter changes, which must still reach the page.
  act(() => go('Market', { coin: 'ETH' }));
  expect([isShown('Market of ETH'), isShown('What is at home')]).toEqual([true, false]);
  expect(headers).toBe(before);

  // A page that is there shows at once, and the navigator follows.
  fireEvent.click(screen.getByRole('tab', { name: /Home/ }));
  expect([isShown('Market of ETH'), isShown('What is at home')]).toEqual([false, true]);
  // The page is already visible although the navigator has not moved yet; focus follows a little
  // later, hence the wait.
  expect(isFocused()).toBe(false);
  await waitFor(() => expect(isFocused()).toBe(true));
  // The tab bar is part of the frame, and must still follow a real change of tab.
  expect(openTab()).toMatch('Home');
});
