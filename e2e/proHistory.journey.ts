/*
 * Checks what Pro's history tells of orders and deposits. The first journey places three orders
 * with different ends, then narrows the lists with filters; the second reads records that the
 * exchange was given beforehand. The row counts rest on exactly those orders, so one more at the
 * start changes what is expected later.
 */
import { expect } from '@playwright/test';
import { choosesDay } from './frame/choosesDay.ts';
import { journey } from './frame/journey.ts';
import { logIn } from './frame/logIn.ts';
import { startsTrading } from './frame/tradePage.ts';

journey('Sari looks up what became of her orders in Pro', async ({ customer, exchange }) => {
  const { trade } = await startsTrading(customer, exchange);
  const orderOf = async (price: string, total: string) => {
    await trade.writes({ price, total });
    await trade.orders();
    await customer.sees('Order placed');
  };
  // Bids high enough to be filled at once: 100 million less 5 is 95, which is under the 96
  // awaited. The wait also makes sure that this order no longer counts as open below.
  await orderOf('1100000000', '5000000');
  await expect.poll(trade.available).toBeLessThan(96_000_000);
  // Bids below the market, so it stays open and can be canceled. It is the one open order, hence
  // index 0.
  await orderOf('900000000', '9000000');
  await customer.presses('Open orders (1)');
  await trade.at('btn-cancel-0').click();
  await customer.sees('Open orders (0)');
  await trade.at('btn-change-ordertype').click();
  await trade.at('btn-order-market').click();
  await trade.writes({ total: '3000000' });
  await trade.orders();
  await customer.sees('Order placed');
  await trade.at('btn-history').click();

  await customer.presses('Order history');
  await customer.sees('Filled');
  await customer.sees('Canceled');
  // What was bought for an amount of money is done, though a fraction of the money is left.
  await expect(customer.page.getByText(/^(Partly filled|Terpenuhi sebagian)$/)).toHaveCount(0);
  await customer.presses('Filter');
  // Both ends are set to today, and today's three orders must still be listed, so the period
  // includes its ends.
  for (const end of ['btn-start-date', 'btn-end-date']) {
    await trade.at(end).click();
    await choosesDay(customer, new Date());
  }
  await customer.presses('Apply');
  const rows = customer.page.getByTestId(/^list-orderhistory-\d+$/).filter({ visible: true });
  await expect(rows).toHaveCount(3);
  await customer.presses('Hide canceled orders');
  // The locator counts afresh: three orders less the canceled one.
  await expect(rows).toHaveCount(2);
  await rows.first().click();
  await customer.sees('Order details');
  await customer.sees('Fees');
  await customer.goesBack();

  await customer.presses('Trade history');
  const trades = customer.page.getByTestId(/^list-tradehistory-\d+$/).filter({ visible: true });
  await expect(trades.first()).toBeVisible();
  await customer.presses('Filter');
  // The three orders were all buys, so a filter for sales leaves nothing.
  await customer.presses('Sell');
  await customer.presses('Apply');
  await customer.sees('Nothing in this period');
});

journey('Sari finds a deposit to Pro, and its id', async ({ customer, exchange, context }) => {
  await context.grantPermissions(['clipboard-read', 'clipboard-write']);
  const sari = await exchange.hasSari();
  await exchange.hasProRecords(sari);
  await logIn(customer, sari);
  await customer.opens('/pro');
  await customer.opensPage('HistoryScreen');
  await customer.presses('Deposits');
  const rows = customer.page.getByTestId(/^list-sendreceive-\d+$/);
  await expect(rows).toHaveCount(3);
  await rows.last().click();
  await customer.sees('BCA');
  // The id is shown shortened, as in 'ab12…9f0', with one ellipsis sign or several dots. Pressing
  // it copies the full 36 characters, which may take a moment, hence the poll.
  await customer.page.getByText(/^[\da-f]{4}[\da-f-]*(…|\.+)[\da-f]+$/).click();
  await expect.poll(() => customer.page.evaluate('navigator.clipboard.readText()')).toMatch(/^[\da-f-]{36}$/);
  await customer.goesBack();
  await expect(rows.first()).toBeVisible();
});
