/*
 * Draws the tabs and checks what can be read and pressed, and runs the two hooks behind them on
 * their own. The shown tab belongs to the caller: a press only reports an index, so a test opens
 * another tab by rendering again with a new one. The tests that draw tabs share the routes and
 * scenes at the top.
 */
import { act, fireEvent, render, renderHook, screen } from '@testing-library/react';
import { SceneMap, Text } from '..';
import { TabsUnderHead } from './TabsUnderHead';
import { TabViewContainer } from './TabViewContainer';
import { useOpenTab } from './useOpenTab';
import { useTabBarIndicatorStyle } from './useTabBarIndicatorStyle';

const routes = [
  { key: 'inbox', title: 'snackbar.button.close', testID: 'tab-inbox', badge: <Text>3</Text> },
  { key: 'news', title: 'News', testID: 'tab-news' },
];
const renderScene = SceneMap({ inbox: () => <Text>Letters</Text>, news: () => <Text>Papers</Text> });

test('tabs speak the customer’s language, carry their badge and tell which one is wanted', () => {
  const change = jest.fn();
  render(
    <TabViewContainer
      routes={routes}
      currentIndex={0}
      onIndexChange={change}
      renderScene={renderScene}
      initialLayout={{ width: 375, height: 600 }}
    />,
  );
  // The title has gone through translation, and the badge stands right behind it, hence one run of
  // text.
  expect(screen.getByTestId('tab-inbox').textContent).toContain('Close3');
  expect(screen.getByTestId('tab-news').textContent).not.toContain('3');
  expect(screen.getByText('Letters')).toBeTruthy();
  fireEvent.click(screen.getByTestId('tab-news'));
  expect(change).toHaveBeenCalledWith(1);
});

test('the indicator leaves air on both sides of its tab, and none in a scrolling bar', () => {
  // Nothing is laid out here, so the width is set by hand, and the resize event has it read again.
  Object.defineProperty(document.documentElement, 'clientWidth', { value: 375 });
  fireEvent(window, new Event('resize'));
  const style = (tabs: number, scrollEnabled: boolean) =>
    renderHook(() => useTabBarIndicatorStyle({ color: 'productPrimary', tabs, scrollEnabled })).result.current;
  // A tab is 375 / 4 = 93.75 wide; 16 off either side leaves 61.75.
  expect(style(4, false)).toMatchObject({ width: 61.75, marginLeft: 16 });
  expect(style(4, true)).not.toHaveProperty('width');
});

test('a tab under a head that scrolls away is made when it first opens, and stays', () => {
  const page = (currentIndex: number) => (
    <TabsUnderHead
      head={<Text>Rp1.000.000</Text>}
      routes={routes}
      currentIndex={currentIndex}
      onIndexChange={jest.fn()}
      renderScene={renderScene}
    />
  );
  const { rerender } = render(page(0));
  expect(screen.getByText('Rp1.000.000')).toBeTruthy();
  // Not hidden but absent: its key isn't among the made ones yet.
  expect(screen.queryByText('Papers')).toBeNull();
  rerender(page(1));
  expect(screen.getByText('Papers')).toBeTruthy();
  expect(screen.getByText('Letters').closest('[aria-hidden=true]')).toBeTruthy();
});

test('the open tab stays open when others go, and the first one takes its place when it goes itself', () => {
  const { result, rerender } = renderHook(({ keys }) => useOpenTab(keys), {
    initialProps: { keys: ['flexible', 'locked', 'promo'] },
  });
  // Keeps the key "locked", so the place below follows that tab from 1 to 0 and back to 1.
  act(() => result.current[1](1));
  rerender({ keys: ['locked', 'promo'] });
  expect(result.current[0]).toBe(0);
  rerender({ keys: ['flexible', 'locked'] });
  expect(result.current[0]).toBe(1);
  // The kept key is no longer found, and the -1 is raised to 0.
  rerender({ keys: ['flexible'] });
  expect(result.current[0]).toBe(0);
});
