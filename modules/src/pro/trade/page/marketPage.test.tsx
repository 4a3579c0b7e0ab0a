/*
 * Checks that the page keeps its scroll position when it leaves view and returns with the same
 * symbol, and goes back to the top when the symbol changes.
 */
import { act, render, screen } from '@testing-library/react';
import { DrawnInView } from 'packages/platform/rest';
import { Text } from 'react-native';
import { MarketPage } from './MarketPage';

const ignore = () => {};
const page = (symbol: string, isInView: boolean) => (
  <DrawnInView isInView={isInView}>
    <MarketPage symbol={symbol} isRefresh={false} refresh={ignore} onScrolled={ignore}>
      {() => <Text>Orders</Text>}
    </MarketPage>
  </DrawnInView>
);

test('whoever comes back to a market finds it where they left it, and another begins at its price', async () => {
  const { rerender } = render(page('BTC-IDR', true));
  // Found by its style, as the scrolling element has no test id here.
  const scroller = document.querySelector<HTMLElement>('[style*="overscroll"]')!;
  scroller.scrollTop = 300;
  await act(() => rerender(page('BTC-IDR', false)));
  await act(() => rerender(page('BTC-IDR', true)));
  screen.getByText('Orders');
  expect(scroller.scrollTop).toBe(300);
  // Same component, new symbol: only this change may reset the 300.
  await act(() => rerender(page('ETH-IDR', true)));
  expect(scroller.scrollTop).toBe(0);
});
