/*
 * Mounts TabPage in a real navigation stack and passes it the route's tab parameter as its first
 * tab. The test alternates between links and a tap, and reads the selected tab after each step.
 */
import { createNavigationContainerRef, NavigationContainer, useRoute } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, render, screen } from '@testing-library/react';
import { TabPage } from './TabPage';

const routes = ['open', 'done'].map((key) => ({ key, title: key }));
const Page = () => {
  // The page first mounts without params, so the fallback keeps the destructuring from throwing.
  const { tab } = (useRoute().params ?? {}) as { tab?: string };
  return <TabPage title="Orders" first={tab} routes={routes} renderScene={() => null} />;
};
const Stack = createNativeStackNavigator<{ Page: { tab?: string } }>();
const navigation = createNavigationContainerRef<{ Page: { tab?: string } }>();

const tabInView = () => screen.getByRole('tab', { selected: true }).textContent;
const follow = (tab: string) => act(async () => navigation.navigate('Page', { tab }));

test('a link opens its tab each time, whatever the customer has chosen since', async () => {
  // A function, because React can skip a rerender that is given the very same element.
  const app = () => (
    <NavigationContainer ref={navigation}>
      <Stack.Navigator>
        <Stack.Screen name="Page" component={Page} />
      </Stack.Navigator>
    </NavigationContainer>
  );
  const { rerender } = render(app());
  await follow('done');
  expect(tabInView()).toContain('done');
  fireEvent.click(screen.getAllByRole('tab')[0]!);
  // A mere rerender must not bring the link's tab back over the customer's choice.
  rerender(app());
  expect(tabInView()).toContain('open');
  // The tab's name is the same as in the first link, so comparing names alone would not notice
  // this one.
  await follow('done');
  expect(tabInView()).toContain('done');
});
