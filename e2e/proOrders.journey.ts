/*
 * Places, fills, refuses and cancels orders on Pro's trade page, and follows the money through
 * each step. startsTrading gives `trade`, which works the form, and `sent`, which counts the
 * orders that went out; that count tells a refusal on the page from one by the exchange. The sums
 * rest on a start with 100 million rupiah and half a bitcoin. Balances are polled, since they
 * change a little after the words appear.
 */
import { expect } from '@playwright/test';
import { journey } from './frame/journey.ts';
import { numberIn, startsTrading } from './frame/tradePage.ts';
import type { Words } from './frame/words.ts';

journey('Sari bids for bitcoin in Pro, and gets it when the price falls', async ({ customer, exchange }) => {
  const { trade, sent } = await startsTrading(customer, exchange);
  const bid = trade.at('lbl-bid-price-2');
  await bid.click();
  // A press on a price in the book puts it into the form, written just as the book shows it.
  await expect(trade.field('price')).toHaveValue((await bid.textContent())!);
  await trade.at('btn-amount-25').click();
  const total = numberIn(await trade.field('total').inputValue());
  // A quarter of 100 million is 25 million. The total may fall short of that by less than 1,000,
  // but must not go over it.
  expect(total).toBeGreaterThan(24_999_000);
  expect(total).toBeLessThanOrEqual(25_000_000);

  // Pressed twice in a row, yet one order may go out, as the count below confirms.
  await trade.at('btn-place-order').dblclick();
  await customer.sees('Order placed');
  await customer.sees('Open orders (1)');
  // An open bid already holds its money back.
  await expect.poll(trade.available).toBe(100_000_000 - total);
  expect(await sent()).toBe(1);

  // The price drops below the bid, which fills it. 25 million at about a billion each buys some
  // 0.025 bitcoin on top of the 0.5 she had.
  await exchange.setsPrices({ BTC: 980_000_000 });
  await customer.sees('Open orders (0)');
  await expect.poll(async () => numberIn((await trade.at('lbl-total-BTC').textContent())!)).toBeGreaterThan(0.524);
});

journey('A market order in Pro whose answer is lost is no failure', async ({ customer, exchange }) => {
  const { sari, trade, sent } = await startsTrading(customer, exchange);
  await trade.at('btn-switch-sell').click();
  await trade.at('btn-change-ordertype').click();
  await trade.at('btn-order-market').click();
  await trade.writes({ amount: '0,1' });
  await exchange.plans({ url: 'place-order', email: sari.email, loseAnswer: true });
  await trade.orders();
  await customer.sees('Order placed');
  // 0.5 less 0.1, and one order sent: the lost answer must not lead to a second sale.
  await expect.poll(trade.available).toBe(0.4);
  expect(await sent()).toBe(1);
});

journey('Another market in Pro has its own prices, and an empty form', async ({ customer, exchange }) => {
  const { trade } = await startsTrading(customer, exchange);
  await trade.writes({ price: '900000000', amount: '0,01' });
  // Leaves the chart, so that its being selected again below shows that the change of market did
  // it.
  await trade.at('btn-market-trades').click();
  await exchange.plans({ url: 'get-book', delay: 3000 });
  await trade.changesTo('DOGE-IDR');
  await trade.isEmpty();
  // Read once, without waiting, while the new book is still held up for three seconds. A price
  // above a million could only be left over from bitcoin.
  const shown = await customer.page.getByTestId(/^lbl-(ask|bid)-price-/).allTextContents();
  expect(shown.filter((price) => numberIn(price) > 1_000_000)).toEqual([]);
  await expect(trade.at('btn-market-chart')).toHaveAttribute('aria-selected', 'true');

  await trade.changesTo('BTC-IDR');
  await expect.poll(async () => numberIn((await trade.at('lbl-bid-price-0').textContent())!)).toBeGreaterThan(9e8);
  // What was typed for bitcoin before must not come back with its market.
  await trade.isEmpty();
});

journey('Sari cancels her orders in Pro, one by one and all at once', async ({ customer, exchange }) => {
  const { sari, trade } = await startsTrading(customer, exchange);
  const bids = async (price: string, total: string, count: number) => {
    await trade.writes({ price, total });
    await trade.orders();
    await customer.sees(`Open orders (${count})`);
  };
  await bids('900000000', '9000000', 1);
  await bids('800000000', '8000000', 2);
  await trade.changesTo('ETH-IDR');
  // Takes its price from further down the bids, so the order stays open instead of being filled.
  await trade.at('lbl-bid-price-6').click();
  await trade.writes({ total: '5000000' });
  await trade.orders();
  await customer.sees('Open orders (3)');
  // The first two bids hold 17 million, leaving exactly 83. Less than that means that the third is
  // counted too, and `left` can be relied on.
  await expect.poll(trade.available).toBeLessThan(83_000_000);
  const left = await trade.available();

  await customer.presses('Open orders (3)');
  await exchange.plans({ url: 'cancel-order', email: sari.email, status: 400, body: { message: 'Try later' } });
  // The newest order comes first, so index 2 is the oldest, the one for 9 million. The exchange
  // refuses the first try and the order must stay; the second try frees the 9 million.
  await trade.at('btn-cancel-2').click();
  await customer.sees('Try later');
  await customer.sees('Open orders (3)');
  await trade.at('btn-cancel-2').click();
  await customer.sees('Order canceled');
  await expect.poll(trade.available).toBe(left + 9_000_000);

  await customer.presses('Cancel all (2)');
  await customer.sees('No open orders');
  await expect.poll(trade.available).toBe(100_000_000);
  await trade.at('btn-history').click();
  await customer.isOnTab('Open orders');
  await customer.sees('No open orders');
});

journey('What is wrong with an order in Pro is said before it is sent', async ({ customer, exchange }) => {
  const { trade, sent } = await startsTrading(customer, exchange);
  const isRefused = async (order: { price: string; amount: string }, words: Words) => {
    await trade.writes(order);
    await trade.orders();
    await customer.sees(words);
  };
  // Half a rupiah doesn't fit a tick of 1.
  await isRefused({ price: '900000000,5', amount: '0,01' }, 'Minimum price tick is 1 IDR');
  // 900,000,000 × 0.00001 is 9,000, just under the 10,000 required.
  await isRefused({ price: '900000000', amount: '0,00001' }, 'The smallest order is IDR 10.000.');
  // 900,000,000 × 0.2 is 180 million, more than the 100 million she has. None of these three may
  // reach the exchange.
  await isRefused({ price: '900000000', amount: '0,2' }, 'Your balance is too low.');
  expect(await sent()).toBe(0);

  await trade.at('rb-postonly').click();
  await isRefused(
    { price: '1100000000', amount: '0,01' },
    {
      en: 'A post-only order would be filled at once.',
      id: 'Order post-only akan langsung terpenuhi.',
    },
  );
  await expect(trade.field('amount')).toHaveValue('0,01');
  await expect(trade.field('price')).toHaveValue('1.100.000.000');
  // This one did go out, so the refusal came from the exchange. The form keeps what was typed,
  // ready to be corrected.
  expect(await sent()).toBe(1);

  // What may not wait, and finds nobody at its price, is no order.
  await trade.at('rb-postonly').click();
  await trade.at('btn-change-tic').click();
  await trade.at('btn-order-fok').click();
  await isRefused(
    { price: '900000000', amount: '0,01' },
    {
      en: "Your order couldn't be filled at your price right now, so it was canceled.",
      id: 'Order kamu belum bisa terpenuhi di harga itu, jadi dibatalkan.',
    },
  );
  await expect(trade.field('amount')).toHaveValue('0,01');
});
