/*
 * Journeys through futures trading, from an order to the closed position. Orders go through the
 * page where the form matters, and straight to the exchange where a position is only the starting
 * point. The market is then moved with priceGetsTo, and futures.has checks two counts: open
 * positions first, waiting orders second. Where a double click or a lost answer could repeat a
 * request, sent tells how many reached the exchange.
 */
import { expect } from '@playwright/test';
import { startsFutures } from './frame/futuresPage.ts';
import { journey } from './frame/journey.ts';
import { numberIn } from './frame/tradePage.ts';

journey('Sari opens a position that closes itself with a gain', async ({ customer, exchange }) => {
  const { futures } = await startsFutures(customer, exchange);
  const price = await futures.number('lbl-bid-price-2');
  await futures.at('lbl-bid-price-2').click();
  // Both sides are compared as numbers, because the field and the list may write the same price
  // differently. The poll gives the field time to take it over.
  await expect.poll(async () => numberIn(await futures.field('price').inputValue())).toBe(price);

  await futures.chooses('dd-size-currency', 'USDT');
  await futures.writes({ size: '1000' });
  // At a price near 100,000, 1,000 USDT buy a hundredth of a bitcoin.
  await expect(futures.at('btn-long')).toContainText('BTC 0,01');
  await futures.at('rb-tpsl').click();
  // A take profit of 90,000 lies below the price of the order, where a long position would lose.
  // The order has to be stopped before the sheet opens; only the take profit is corrected then,
  // and the stop loss stays.
  await futures.writes({ takeProfit: '90000', stopLoss: '95000' });
  await futures.at('btn-long').click();
  await customer.sees('To go long, take profit has to be above the price of the order.');
  await futures.writes({ takeProfit: '105000' });
  await futures.at('btn-long').click();
  await customer.sees('Check your order');
  for (const figure of [/BTC 0,01/, /105\.000/, /95\.000/]) await expect(futures.sheet()).toContainText(figure);
  await futures.at('btn-confirm').click();
  await customer.sees('Order placed');
  // Nothing is bought yet: the order itself, its take profit and its stop loss are waiting.
  await futures.has(0, 3);

  // The price falls under that of the order, which fills and becomes a position; the two closing
  // orders remain.
  await futures.priceGetsTo(price - 100);
  await futures.has(1, 2);
  // This is past the take profit of 105,000. It closes the position, and the stop loss must go
  // with it.
  await futures.priceGetsTo(105_100);
  await futures.has(0, 0);
  // A hundredth of a bitcoin has gained 5,000 dollars for each, less what the price strays and the fees.
  await futures.at('btn-tab-margin').click();
  // With -1 for the digits, the result may be off by less than 5. The margin starts at 2,000 and
  // gains 0.01 × 5,000 = 50.
  expect(await futures.number('lbl-margin-wallet')).toBeCloseTo(2050, -1);
});

journey('A stop loss that the exchange refuses is missed aloud', async ({ customer, exchange }) => {
  const { futures } = await startsFutures(customer, exchange);
  await futures.chooses('btn-change-ordertype', 'btn-order-market');
  await futures.writes({ size: '0,01' });
  await futures.at('rb-tpsl').click();
  await futures.writes({ takeProfit: '110000', stopLoss: '90000' });
  // The refusal has to be planned before the order is sent. It concerns the stop loss alone, so
  // the position and its take profit are there at the end.
  await exchange.refusesNext('STOP_LOSS');
  await futures.at('btn-long').click();
  await futures.at('btn-confirm').click();
  await customer.sees({
    en: 'Your order is placed, but without the stop loss',
    id: 'Order kamu sudah dipasang, tapi tanpa stop loss',
  });
  await futures.at('btn-close').click();
  await futures.has(1, 1);
});

journey('A position whose answer is lost is opened once', async ({ customer, exchange }) => {
  const { sari, futures, sent } = await startsFutures(customer, exchange);
  await futures.chooses('btn-change-ordertype', 'btn-order-market');
  await futures.writes({ size: '0,01' });
  // The order is carried out although the page never hears of it. Neither that nor the double
  // click may lead to a second one, which the count of requests shows.
  await exchange.plans({ url: 'place-order', email: sari.email, loseAnswer: true });
  await futures.at('btn-short').click();
  await futures.at('btn-confirm').dblclick();
  await customer.sees('Order placed');
  await futures.has(1, 0);
  expect(await sent('place-order')).toBe(1);
});

journey('Sari is warned before her margin runs out, and adds some', async ({ customer, exchange }) => {
  const { sari, futures } = await startsFutures(customer, exchange);
  const wanted = { symbol: 'BTCUSDT-PERP', side: 'BUY', type: 'MARKET', size: '0.9' } as const;
  // The price at which the order really filled, since the calculation below would be off with a
  // rounded one.
  const entry = Number((await exchange.placesInFutures(sari, wanted)).order.avg_price);
  // A hundredth of the position has to stay of 2,000 dollars, less the fee and what the price has taken.
  const priceAt = (usage: number) => (0.9 * entry + 0.00045 * entry - 2000) / (0.9 - 0.009 / usage);
  await futures.has(1, 0);
  const usage = () => futures.number('btn-mu');
  const alert = futures.at('liquidation-alert');
  await expect(alert).toHaveCount(0);
  const color = () => alert.first().evaluate((element) => getComputedStyle(element).backgroundColor);

  // With an entry at 100,000, the dividend is 90,000 + 45 − 2,000 = 88,045. For a usage of 0.8 the
  // divisor is 0.9 − 0.01125 = 0.88875, so the price is about 99,066; for 0.9 it is 0.89, which
  // gives about 98,927. The checks ask for 75 and 85, five points less, because the price can
  // stray a little.
  await futures.priceGetsTo(priceAt(0.8));
  await expect.poll(usage).toBeGreaterThan(75);
  await customer.sees('Your positions are close to liquidation');
  // The colour is kept before the price falls further, to show that the second stage of the
  // warning looks different.
  const yellow = await color();
  await futures.priceGetsTo(priceAt(0.9));
  await expect.poll(usage).toBeGreaterThan(85);
  await expect.poll(color).not.toBe(yellow);
  // The warning has to follow her to other pages, with a usage that is still up to date.
  await customer.opens('/pro');
  await alert.waitFor();
  await expect.poll(usage).toBeGreaterThan(85);
  await customer.opens('/pro/wallet');
  await futures.at('tab-futures').click();
  await alert.waitFor();
  await expect.poll(usage).toBeGreaterThan(85);

  const before = await usage();
  await futures.at('btn-mu').last().click();
  const figures = ['wallet', 'profit', 'balance', 'maintenance', 'orders', 'available'];
  const [wallet, profit, balance, maintenance, orders, available] = await Promise.all(
    figures.map((name) => futures.number(`lbl-margin-${name}`)),
  );
  // The figures must add up as shown, to within 0.05: wallet and profit make the balance, and what
  // maintenance and orders take from it leaves the available part.
  expect(wallet! + profit!).toBeCloseTo(balance!, 1);
  expect(balance! - maintenance! - orders!).toBeCloseTo(available!, 1);
  await futures.at('btn-add-margin').click();
  // The keypad has a key for each digit, so 500 is pressed as 5, 0 and 0.
  for (const digit of '500') await futures.at(`pin_${digit}`).click();
  await futures.at('btn-transfer').last().click();
  await customer.presses('Done');
  // At about 98,927 the position needs 890 of a balance of 989. Another 500 brings the usage from
  // 90 down to about 60, so a fall of more than 20 leaves room for the price to stray.
  await expect.poll(usage).toBeLessThan(before - 20);
});

journey(
  'Sari closes a position in a falling market while another order has no answer',
  async ({ customer, exchange }) => {
    const { sari, futures, sent } = await startsFutures(customer, exchange);
    const wanted = { symbol: 'BTCUSDT-PERP', side: 'BUY', size: '0.01' } as const;
    await exchange.placesInFutures(sari, { ...wanted, type: 'MARKET' });
    // Far enough below the market to stay open, so that there is an order to cancel beside the
    // position.
    await exchange.placesInFutures(sari, { ...wanted, type: 'LIMIT', price: '90000' });
    await futures.has(1, 1);
    await futures.chooses('btn-change-ordertype', 'btn-order-market');
    await futures.writes({ size: '0,01' });
    // The answer takes a minute, so the steps that follow happen while this order is still under
    // way.
    await exchange.plans({ url: 'place-order', email: sari.email, delay: 60_000 });
    await futures.at('btn-long').click();
    await futures.at('btn-confirm').click();

    await futures.at('btn-tab-openorder').click();
    await futures.at('btn-cancel-order').click();
    await customer.sees('Order canceled');
    await futures.at('btn-tab-position').click();
    await futures.at('btn-market-close').click();
    // Planned just before the confirmation: the position closes, but the page has to find that out
    // without an answer.
    await exchange.plans({ url: 'close-position', email: sari.email, loseAnswer: true });
    await futures.at('btn-confirm-close').dblclick();
    await customer.sees('Position closed');
    await futures.has(0, 0);
    expect(await sent('close-position')).toBe(1);
    // Nothing that opens a position slips through with them.
    await expect(futures.at('btn-long')).toBeDisabled();
    await expect(futures.at('btn-short')).toBeDisabled();
  },
);

journey('Sari cancels all her futures orders at once', async ({ customer, exchange }) => {
  const { sari, futures, sent } = await startsFutures(customer, exchange);
  const bid = { side: 'BUY', type: 'LIMIT', size: '0.01' } as const;
  for (const price of ['90000', '91000'])
    await exchange.placesInFutures(sari, { symbol: 'BTCUSDT-PERP', price, ...bid });
  await exchange.placesInFutures(sari, { symbol: 'ETHUSDT-PERP', price: '3500', ...bid });
  await futures.has(0, 3);
  await futures.at('btn-tab-openorder').click();
  await expect(futures.at('card-open-order')).toHaveCount(3);
  await customer.presses('Cancel all (3)');
  await futures.at('btn-confirm-cancel-all').click();
  await customer.sees('Orders canceled');
  await futures.has(0, 0);
  // Three orders take two requests, one for each market.
  expect(await sent('cancel-all-orders')).toBe(2);
});

journey('Sari closes her futures positions, with a question and without', async ({ customer, exchange }) => {
  const { sari, futures, sent } = await startsFutures(customer, exchange);
  const opens = () =>
    exchange.placesInFutures(sari, { symbol: 'BTCUSDT-PERP', side: 'BUY', type: 'MARKET', size: '0.01' });
  await opens();
  await futures.has(1, 0);

  await futures.at('btn-share-pnl').click();
  await expect(futures.at('shared-picture')).toContainText('@sari');
  // The wait for the download and the press start together, so that the file can't come before
  // anyone waits for it.
  const [picture] = await Promise.all([customer.page.waitForEvent('download'), customer.presses('Save')]);
  expect(picture.suggestedFilename()).toContain('BTCUSDT-PERP');
  await customer.page.keyboard.press('Escape');

  await futures.at('btn-limit-close').click();
  await customer.sees('Close at your price');
  await futures.at('et-close-price').fill('110000');
  // A hundredth of a bitcoin gains 10,000 dollars for each, less the fees.
  await expect.poll(() => futures.number('lbl-estimated-net-pnl')).toBeGreaterThan(95);
  // As far below as the other price was above: a loss of 100, to which the fees add.
  await futures.at('et-close-price').fill('90000');
  await expect.poll(() => futures.number('lbl-estimated-net-pnl')).toBeLessThan(-95);
  await futures.at('et-close-price').fill('110000');
  await futures.at('btn-confirm-close').click();
  // Closing at a price only places an order. Until the market gets there the position stays open,
  // and canceling the order leaves it as it was.
  await futures.has(1, 1);
  await expect(futures.at('card-open-order')).toContainText('110.000');
  await futures.at('btn-cancel-order').click();
  await customer.sees('Order canceled');
  await futures.has(1, 0);

  await futures.at('btn-tab-position').click();
  await futures.at('btn-market-close').click();
  await customer.sees("Close at the market's price?");
  // Ticked before confirming, so this is the last time that the question appears.
  await futures.at('checkbox-dont-ask').click();
  await futures.at('btn-confirm-close').dblclick();
  await customer.sees('Position closed');
  await futures.has(0, 0);

  await opens();
  await futures.has(1, 0);
  // The button now closes at once, so both clicks fall on it and the second must not send
  // anything.
  await futures.at('btn-market-close').dblclick();
  await futures.has(0, 0);
  // One request for the order at her price, one for the confirmed closing and one for that without
  // a question; the double clicks add none.
  expect(await sent('close-position')).toBe(3);
  await customer.opensPage('PerpsTradePreferencesScreen');
  // The tick in the sheet is the same setting as this switch, so the question can be turned on
  // again here.
  await expect(futures.at('switch-confirmation')).not.toBeChecked();
});
