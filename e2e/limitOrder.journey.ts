/*
 * Takes limit orders from placing to filling, changing and canceling. Prices set at the exchange
 * decide whether an order stays open, and some orders are made there directly, so that a journey
 * can begin with an open one. Balances read from the exchange show what an order holds: its amount
 * leaves the balance when it is placed, and comes back when it is canceled. Several answers are
 * lost on purpose, and the app must still find out what became of the order.
 */
import { expect } from '@playwright/test';
import { journey } from './frame/journey.ts';
import { logIn } from './frame/logIn.ts';

/**
 * `as const` keeps 'approved' as that exact word in the type, instead of any string.
 */
const verified = { status: 'approved', reason: '', data: { full_name: 'Sari Lestari' } } as const;

journey('Sells half of her Bitcoin once the price has risen', async ({ customer, exchange }) => {
  const sari = await exchange.hasCustomer({ kyc: verified, balances: { BTC: '0.05' } });
  await exchange.setsPrices({ BTC: 1_000_000_000 });
  await logIn(customer, sari);
  await customer.opens('/limit-order/sell/BTC');
  await customer.sees('Sell at a price you choose');
  await customer.presses('Create an order');

  await customer.presses('+5%');
  await expect(customer.page.getByTestId('target-price')).toHaveValue('1.047.900.000');
  await customer.presses('50%');
  await expect(customer.page.getByTestId('order-amount')).toHaveValue('0,025');
  await customer.presses('Continue');
  await customer.sees('Check your sell order');
  await customer.sees('BTC 0,025');
  await customer.page.getByRole('button', { name: /Place order|Pasang order/ }).dblclick();
  await customer.sees('Your sell order is placed');
  // Half of 0,05 is held by the order. Had the double press placed two, the other 0,025 would be
  // gone as well.
  expect((await exchange.accountOf(sari.email)).balances).toEqual({ BTC: '0.025' });

  await customer.sees('Sell at target price');
  // A locator looks the element up anew at each use, so the same one serves before and after the
  // order is filled.
  const openOrders = customer.page.getByTestId('btn-market-open-order');
  await expect(openOrders).toContainText('(1)');
  await customer.presses('Sell');
  await customer.sees('Sell BTC');
  await customer.sees('BTC 0,025');
  await customer.goesBack();

  await exchange.setsPrices({ BTC: 1_100_000_000 });
  await customer.pullsToRefresh();
  await customer.sees('Limit sell');
  await expect(openOrders).not.toContainText('(');
  const { payload } = await exchange.does(sari, 'GET', '/v1/wallet/history/list?txType=trading');
  // The filled order is one trade in her history, not one for placing it and another for filling
  // it.
  expect(payload).toHaveLength(1);
  expect(Number((await exchange.accountOf(sari.email)).balances.IDR)).toBeGreaterThan(26_000_000);

  await customer.opens('/limit-order/sell/BTC');
  await customer.presses('100%');
  // 100% now means the half that was never in the order.
  await expect(customer.page.getByTestId('order-amount')).toHaveValue('0,025');
});

journey('Changes an open order, which stays one, and calls it off', async ({ customer, exchange }) => {
  const sari = await exchange.hasCustomer({ kyc: verified, balances: { IDR: '5000000' } });
  await exchange.setsPrices({ ETH: 50_000_000 });
  const order = { amount: '1000000', amount_currency: 'IDR', base: 'ETH', quote: 'IDR', side: 'buy' };
  // The target is below the price of 50.000.000, so this buy order stays open.
  await exchange.does(sari, 'POST', '/v3/limit-order/create', { ...order, target_price: '40000000' });
  await logIn(customer, sari);
  await customer.opens('/wallet/IDR');
  await customer.presses('Open Order');
  await customer.presses('Buy at target price');
  await customer.presses('Change order');
  await customer.presses('Create an order');
  await expect(customer.page.getByTestId('target-price')).toHaveValue('40.000.000');
  await expect(customer.page.getByTestId('order-amount')).toHaveValue('1.000.000');
  await customer.page.getByTestId('target-price').fill('45000000');
  await customer.presses('Continue');
  await customer.sees('Rp 45.000.000');
  // The change reaches the exchange but its answer doesn't, so the app must find out by itself
  // that it went through.
  await exchange.plans({ url: '/v3/limit-order/', method: 'PUT', loseAnswer: true });
  await customer.presses('Place order');
  await customer.sees('Your buy order is placed');
  const { data } = await exchange.does(sari, 'GET', '/v3/limit-order/history?currency=ETH');
  // Matching against an array also checks its length: one order with the new target, and not the
  // old one beside it.
  expect(data).toMatchObject([{ target_price: '45000000' }]);
  await customer.goesBack();
  await customer.doesNotSee('Place order');

  await customer.opens('/market/ETH?tabRoute=order');
  await customer.sees('Rp 45.000.000');
  await customer.presses('Cancel the order for ETH');
  await customer.sees('Your order to buy ETH is canceled');
  await customer.doesNotSee('Change order');
  await customer.opens('/limit-order/buy/ETH');
  // The 1.000.000 that the order held is back: 4.000.000 + 1.000.000.
  await customer.sees('Rp 5.000.000');

  // The same order once more, this time canceled from the wallet instead of the market page.
  await exchange.does(sari, 'POST', '/v3/limit-order/create', { ...order, target_price: '40000000' });
  await customer.opens('/wallet/IDR');
  await customer.presses('Open Order');
  await customer.presses('Buy at target price');
  await customer.presses('Cancel order');
  await customer.sees('Your order to buy ETH is canceled');
  expect((await exchange.accountOf(sari.email)).balances).toEqual({ IDR: '5000000' });

  // Two targets, so that each order can be told by its price on the screen. Together they hold
  // 2.000.000 of her 5.000.000.
  for (const target_price of ['40000000', '41000000']) {
    await exchange.does(sari, 'POST', '/v3/limit-order/create', { ...order, target_price });
  }
  await customer.opens('/market/ETH?tabRoute=order');
  await customer.presses('Cancel all orders');
  await exchange.plans({ url: '/v3/limit-order/open-orders', method: 'DELETE', loseAnswer: true });
  await customer.presses('Cancel all');
  // The answer to the cancellation was lost, yet both orders must go from the list, and the
  // exchange must have given the money back.
  await customer.doesNotSee('Rp 41.000.000');
  await customer.doesNotSee('Rp 40.000.000');
  expect((await exchange.accountOf(sari.email)).balances).toEqual({ IDR: '5000000' });
});

journey('Learns where to look when nobody can tell whether her buy order stands', async ({ customer, exchange }) => {
  const sari = await exchange.hasCustomer({ kyc: verified, balances: { IDR: '5000000' } });
  await exchange.setsPrices({ ETH: 50_000_000 });
  // For Bitcoin, while the order she tries to place below is for Ethereum: the place she is sent
  // to must show orders of other coins too.
  const order = { amount: '1000000', amount_currency: 'IDR', base: 'BTC', quote: 'IDR', side: 'buy' };
  await exchange.does(sari, 'POST', '/v3/limit-order/create', { ...order, target_price: '900000000' });
  await logIn(customer, sari);
  await customer.opens('/limit-order/buy/ETH');
  await customer.presses('Create an order');
  await customer.page.getByTestId('order-amount').fill('500000');
  await customer.presses('Continue');
  // Unlike a refusal, a 502 doesn't tell whether the order was taken, so the app may claim neither
  // success nor failure.
  await exchange.plans({ url: '/v3/limit-order/create', status: 502 });
  await customer.presses('Place order');
  await customer.sees("We can't confirm this yet");
  await customer.presses('Got it');
  await customer.sees('Held by open orders');
  // With the other orders that hold rupiah.
  await customer.sees('Buy at target price');
});

journey('Reads her trades of a coin, and shows one to friends', async ({ customer, exchange }) => {
  const sari = await exchange.hasSari();
  await logIn(customer, sari);
  await customer.opens('/market/BTC?tabRoute=order');
  await customer.sees('To buy');
  await customer.presses('Learn more');
  await customer.sees('How limit orders work');
  await customer.presses('Got it');
  await customer.page.getByTestId('btn-market-history').click();
  await customer.sees('Bought in all');
  // Fails often enough to outlast attempts the app may repeat by itself; `recovers` ends it below.
  await exchange.plans({ url: '/v3/trade/price-changes', status: 500, times: 99 });
  // She shares her latest trade, which stands first: the list goes on growing below.
  await customer.page
    .getByRole('button', { name: /Share a picture|Bagikan gambar/ })
    .first()
    .click();
  await customer.sees("We couldn't load this");
  // Without the price change the picture would be unfinished, so it can't be saved yet.
  await customer.cannotPress('Save');
  await exchange.recovers();
  // The message itself is what she presses to load it again.
  await customer.presses("We couldn't load this");
  await customer.sees('since I bought');
  await customer.presses('Show');
  await customer.sees('Hide');
});
