/*
 * Follows futures orders through the order, funding and trade histories. Orders are placed and
 * funding is created on the exchange before the log-in, so the pages open on known data. From
 * there the journey checks three things: a failed load can be retried, the fees of the single
 * fills add up to the fee of the order, and a new fill doesn't disturb a list that is being read.
 */
import { expect, type Locator } from '@playwright/test';
import { journey } from './frame/journey.ts';
import { logIn } from './frame/logIn.ts';
import { numberIn } from './frame/tradePage.ts';

/**
 * Reads what is there at once, without waiting, so a caller must first see that the figures are
 * shown.
 */
const amounts = async (figures: Locator) => (await figures.allTextContents()).map(numberIn);

journey('Sari finds what became of her futures orders, and what they cost', async ({ customer, exchange }) => {
  const sari = await exchange.hasSari();
  await exchange.setsPrices({ USDT: 16_000, SOL: 2_400_000, XRP: 32_000 });
  await exchange.changesFutures(sari, { pastFunding: { days: 3 } });
  await exchange.placesInFutures(sari, { symbol: 'SOLUSDT-PERP', side: 'BUY', type: 'MARKET', size: '3' });
  const waiting = { symbol: 'XRPUSDT-PERP', side: 'BUY', type: 'LIMIT', price: '1.5', size: '10' } as const;
  await exchange.placesInFutures(sari, waiting);
  const rows = (kind: string) => customer.page.getByTestId(`row-futures-${kind}`).filter({ visible: true });
  await logIn(customer, sari);
  await customer.opens('/pro/futures/history-order');
  // Two orders were placed but one row is expected: the limit order still waits and isn't history
  // yet.
  await expect(rows('order')).toHaveCount(1);

  // A history that can't be read isn't an empty one.
  await exchange.plans({ url: 'get-trade-history', status: 503 });
  await customer.presses('Funding');
  await customer.sees("We couldn't load this");
  await customer.presses('Try again');
  await expect(rows('funding').first()).toBeVisible();

  await customer.presses('Order history');
  await customer.presses('Filter');
  await customer.presses('Market');
  await customer.presses('SOLUSDT-PERP');
  await customer.presses('1 month');
  await customer.presses('Apply');
  await expect(rows('order')).toHaveCount(1);
  await rows('order').click();
  const fills = customer.page.getByTestId('lbl-fill-fee');
  await expect(fills.first()).toBeVisible();
  const [total] = await amounts(customer.page.getByTestId('lbl-fee'));
  expect(total).toBeGreaterThan(0);
  // Without a start value, reduce throws on an empty list; the visible first fill above rules that
  // out.
  const sum = (await amounts(fills)).reduce((sum, fee) => sum + fee);
  // In whole cents.
  expect(Math.abs(sum - total!)).toBeLessThan(0.01);
  await customer.goesBack();

  // An order that waits is filled: she isn't taken away from what she reads.
  await customer.presses('Trade history');
  await expect(rows('trade').first()).toBeVisible();
  const before = await rows('trade').count();
  await customer.sees('Open orders (1)');
  await exchange.changesFutures(sari, { fillShare: 1 });
  await customer.sees('Open orders (0)');
  // The open orders have already dropped to 0, so the app knows of the fill; the list must still
  // keep its length until she pulls to refresh.
  await expect(rows('trade')).toHaveCount(before);
  await customer.pullsToRefresh();
  await expect(rows('trade').filter({ hasText: 'XRP' }).first()).toBeVisible();
});
