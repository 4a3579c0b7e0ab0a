/*
 * Stacks four pages with Trade on top, changes the price once, and measures how busy the process
 * is afterwards. The change travels in two steps: Trade draws the new price, then its layout
 * effect writes the total that Wallet, at the bottom, reads. Pages that kept redrawing would show
 * as processor time.
 */
import { NavigationContainer, type ParamListBase } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, cleanup, render } from '@testing-library/react-native/pure';
import { useLayoutEffect } from 'react';
import { Text } from 'react-native';
import { enableFreeze } from 'react-native-screens';
import { create } from 'zustand';

const Stack = createNativeStackNavigator<ParamListBase>();
const pause = (ms: number) => new Promise((resolve) => setTimeout(resolve, ms));

const usePrice = create(() => 1);
const useTotal = create(() => 1);

const Wallet = () => <Text>{useTotal()}</Text>;
const Market = () => <Text>{usePrice()}</Text>;
function Trade() {
  const price = usePrice();
  useLayoutEffect(() => useTotal.setState(price * 2), [price]);
  return <Text>{price}</Text>;
}

afterAll(cleanup);

test('the processor rests when covered pages have heard their news one after another', async () => {
  enableFreeze();
  const pages = { Wallet, Market, Order: Text, Trade };
  const routes = Object.keys(pages).map((name) => ({ name }));
  await render(
    <NavigationContainer initialState={{ index: routes.length - 1, routes }}>
      <Stack.Navigator>
        {Object.entries(pages).map(([name, page]) => (
          <Stack.Screen key={name} name={name} component={page} />
        ))}
      </Stack.Navigator>
    </NavigationContainer>,
  );
  await act(() => pause(100));
  usePrice.setState(2);
  await pause(100);
  // Taken 100 ms after the change, so that the work of the update itself hardly counts.
  const before = process.cpuUsage();
  await pause(400);
  // `cpuUsage` counts in microseconds, so this allows 100 ms of work in a pause of 400.
  expect(process.cpuUsage(before).user / 1000).toBeLessThan(100);
});
