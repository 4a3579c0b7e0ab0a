/*
 * Plays instant buying and selling from the customer's side, in a browser, against a sandbox
 * exchange that keeps accounts and prices. A journey first brings the exchange into a state (an
 * account, prices, a planned failure), then drives the app through `customer`. Where it matters
 * what was booked, it asks the exchange as well, because the screen alone doesn't show whether a
 * purchase went through twice. A plan for a late or lost answer has to be laid before the press
 * that sends the request.
 */
import { expect } from '@playwright/test';
import type { AccountFields } from '../sandbox/exchange.ts';
import type { Customer } from './frame/customer.ts';
import { journey } from './frame/journey.ts';
import { logIn } from './frame/logIn.ts';

/**
 * Also serves as a base for other accounts. The spread is shallow: `balances` given after it
 * replaces this one whole, so `{ ETH: '1.5' }` leaves her without rupiah.
 */
const verified: Partial<AccountFields> = {
  kyc: { status: 'approved', reason: '', data: { full_name: 'Sari Lestari' } },
  balances: { IDR: '1000000' },
};

/** On the keypad of an amount. */
async function typesAmount(customer: Customer, amount: string) {
  // Each character is pressed as a key of its own, in order, so amounts are passed ungrouped:
  // '100000', which the field then shows as 100.000. The filter leaves out keypads that are
  // mounted but hidden, since a click fails when its locator matches more than one element.
  for (const key of amount) await customer.page.getByTestId(`pin_${key}`).filter({ visible: true }).click();
}

journey('Buys Bitcoin at once', async ({ customer, exchange }) => {
  const sari = await exchange.hasCustomer(verified);
  await exchange.setsPrices({ BTC: 1_000_000_000 });
  await logIn(customer, sari);
  await customer.opens('/market');
  await customer.types('Search', 'bitc');
  await customer.presses('Bitcoin');
  await customer.sees('Rp 998.000.000');
  await customer.presses('Buy');
  await customer.sees('Buy BTC');
  await customer.sees('Rp 1.000.000');

  await typesAmount(customer, '100000');
  const amount = customer.page.getByLabel('Rp', { exact: true });
  await expect(amount).toHaveValue('100.000');
  await customer.presses('Type the amount in Bitcoin');
  // Here the whole payment is converted, tax and fee still included, so it is a little more than
  // the 0,00009967 she gets in the end.
  await expect(customer.page.getByLabel('BTC', { exact: true })).toHaveValue('0,00009981');
  await customer.presses('Type the amount in Rupiah');
  // One unit in the eighth decimal of a Bitcoin is worth about Rp 10 at this price, so converting
  // the shown figure back would hardly land on 100.000. The amount she typed has to outlive the
  // switch.
  await expect(amount).toHaveValue('100.000');

  await customer.presses('Continue');
  await customer.sees("You're buying");
  // What the coins cost, 109,85 tax and 19,97 fee make up the payment.
  await customer.sees('Rp 99.870,18');
  // The two deductions as one sum: 109,85 + 19,97 = 129,82. With the 99.870,18 above, that gives
  // the full 100.000.
  await customer.sees('- Rp 129,82');
  await customer.sees('Rp 100.000');
  await customer.presses('Tax and fee');
  await customer.sees('Tax (0,11%)');
  await customer.sees('- Rp 109,85');
  await customer.sees('- Rp 19,97');
  // Two quick presses must make one purchase; a second one would leave 800.000 instead of 900.000
  // rupiah. This locator takes the label as it stands on the screen, so it has to know it in both
  // languages.
  await customer.page.getByRole('button', { name: /Buy now|Beli sekarang/ }).dblclick();
  await customer.sees('You bought 0,00009967 Bitcoin');
  await customer.presses('Done');
  await customer.isOnTab('Wallet');
  await customer.sees('Rp 900.000');
  await customer.sees('BTC 0,00009967');
  // `toEqual` also rules out a balance in some other currency.
  expect((await exchange.accountOf(sari.email)).balances).toEqual({ IDR: '900000', BTC: '0.00009967' });

  // The way back from the wallet must not lead to the confirmation, where the same purchase could
  // be pressed again.
  await customer.goesBack();
  await customer.doesNotSee('Buy now');
});

journey('A press right behind the last digit counts that digit', async ({ customer, exchange }) => {
  await logIn(customer, await exchange.hasCustomer(verified));
  const { page } = customer;
  await customer.opens('/buy/BTC');
  await typesAmount(customer, '10000');
  await expect(page.getByLabel('Rp', { exact: true })).toHaveValue('10.000');
  // As if the press came before the next frame.
  const frames = await page.evaluateHandle(() => {
    const { requestAnimationFrame } = window;
    window.requestAnimationFrame = () => 0;
    return { goOn: () => Object.assign(window, { requestAnimationFrame }) };
  });
  await typesAmount(customer, '0');
  // The field has to show the digit without a frame. The payment below must then be 100.000 and
  // not the 10.000 from before the last key.
  await expect(page.getByLabel('Rp', { exact: true })).toHaveValue('100.000');
  await customer.presses('Continue');
  // `void` drops what `goOn` returns, which is the window itself, so that it isn't passed back as
  // a result.
  await frames.evaluate(({ goOn }) => void goOn());
  await customer.sees("You're buying");
  await customer.sees('Rp 100.000');
});

journey('A price that has moved buys nothing, and an answer that is lost buys once', async ({ customer, exchange }) => {
  const sari = await exchange.hasCustomer(verified);
  await logIn(customer, sari);
  await customer.opens('/buy/BTC');
  await typesAmount(customer, '250000');
  await customer.presses('Continue');
  await customer.sees('Buy now');
  // The price on the confirmation gets a minute old, and the next press must be refused rather
  // than booked at another price.
  await exchange.letsPass({ minutes: 1 });
  await customer.presses('Buy now');
  await customer.sees('The price of BTC has changed');
  await customer.presses('Got it');
  // Continuing again fetches a confirmation that is valid now; the amount doesn't have to be typed
  // anew.
  await customer.presses('Continue');

  await customer.sees('Buy now');
  // Laid only after the refused attempt, so that it meets the second purchase: the trade is made,
  // but the app doesn't hear of it.
  await exchange.plans({ url: '/v2/trade', loseAnswer: true });
  await customer.presses('Buy now');
  await customer.sees('Done');
  const { payload } = await exchange.does(sari, 'GET', '/v1/wallet/history/list?txType=trading');
  // One entry proves two things: the refused attempt booked nothing, and the lost answer didn't
  // lead to a second trade.
  expect(payload).toHaveLength(1);

  await customer.presses('Put BTC in Earn');
  await customer.sees('Total in Earn');
  await customer.goesBack();
  // Back from Earn lies the wallet of the coin, not the finished purchase, and one more step leads
  // home.
  await customer.page.waitForURL(/\/wallet\/BTC$/);
  await customer.doesNotSee('Total in Earn');
  await customer.goesBack();
  await customer.isOnTab('Home');
});

journey(
  'A purchase on its way when the app is started anew is told of, and not repeated unseen',
  async ({ customer, exchange }) => {
    const sari = await exchange.hasCustomer(verified);
    await exchange.setsPrices({ BTC: 1_000_000_000 });
    await logIn(customer, sari);
    const buy = async () => {
      await typesAmount(customer, '100000');
      await customer.presses('Continue');
      await customer.presses('Buy now');
    };
    await customer.opens('/buy/BTC');
    await exchange.plans({ url: '/v2/trade', isWhole: true, delay: 15_000 });
    // Listening starts before the press, or the request could be gone before anyone waits for it.
    // It is awaited only after `buy`, which makes sure that the purchase has left the app before
    // the app is opened anew.
    const request = customer.page.waitForRequest(/trade$/);
    await buy();
    await request;

    // The answer is still held back for up to 15 seconds, so the app has to remember by itself
    // that a purchase was sent.
    await customer.opens('/buy/BTC');
    await buy();
    await customer.sees('Do this again?');
    await customer.presses('Check first');
    await customer.sees({ en: 'Accepted: buy BTC 0,00009967', id: 'Diterima: beli BTC 0,00009967' });
    // The second attempt ended at the question: 1.000.000 − 100.000 is left, not 800.000.
    expect((await exchange.accountOf(sari.email)).balances).toMatchObject({ IDR: '900000' });
  },
);

journey('All of her rupiah can be spent, whichever way the amount is shown', async ({ customer, exchange }) => {
  await exchange.setsPrices({ BTC: 1_000_000_000 });
  await logIn(customer, await exchange.hasCustomer({ ...verified, balances: { IDR: '1000000', BTC: '0.05' } }));
  await customer.opens('/buy/BTC');
  await customer.presses('100%');
  // Bitcoin has eight decimals, so 100% of the rupiah rarely makes a round number of coins.
  // Showing it in Bitcoin must not shave anything off the 1.000.000 that is paid.
  await customer.presses('Type the amount in Bitcoin');
  await customer.presses('Continue');
  await customer.sees("You're buying");
  await customer.sees('Rp 1.000.000');

  await customer.opens('/limit-order/buy/BTC');
  await customer.presses('Create an order');
  await customer.presses('100%');
  await customer.presses('Type the amount in Bitcoin');
  await customer.presses('Continue');
  // It is filled at once, but the answer is lost.
  await exchange.plans({ url: '/v3/limit-order/create', delay: 1500, loseAnswer: true });
  // As above, the wait is set up before the press. The price moves only once the order has left
  // with the old one, and the delay of 1500 ms leaves time for that.
  const request = customer.page.waitForRequest(/limit-order\/create$/);
  await customer.presses('Place order');
  await request;
  await exchange.setsPrices({ BTC: 900_000_000 });
  await customer.sees('Your buy order is placed');

  // An order whose answer is lost is known by what the exchange has made of the amount.
  await customer.opens('/limit-order/sell/BTC');
  await customer.presses('Create an order');
  await customer.presses('50%');
  // The same from the other side: coins are sold while the amount is shown in rupiah.
  await customer.presses('Type the amount in Rupiah');
  await customer.presses('Continue');
  await exchange.plans({ url: '/v3/limit-order/create', loseAnswer: true });
  await customer.presses('Place order');
  await customer.sees('Your sell order is placed');
});

journey('Sells all of a coin, and says what could be better', async ({ customer, exchange }) => {
  const sari = await exchange.hasCustomer({ ...verified, balances: { ETH: '1.5' } });
  await exchange.setsPrices({ ETH: 50_000_000 });
  // Switches on the question whether she likes the app, which follows the sale below.
  await exchange.tries({ 'in-app-rating-experiment': 'on', 'in-app-rating-feature-sell-crypto': 'on' });
  await logIn(customer, sari);
  await customer.opens('/sell/ETH');
  await customer.presses('100%');
  await customer.presses('Type the amount in Rupiah');
  // 1,5 × 50.000.000 × 0,998 = 74.850.000.
  await expect(customer.page.getByLabel('Rp', { exact: true })).toHaveValue('74.850.000');
  // One more zero makes it ten times as much, 748.500.000, far above what her coins are worth.
  await typesAmount(customer, '0');
  await customer.presses('Continue');
  await customer.sees("You don't have that much");
  await customer.presses('Change amount');
  await customer.presses('Type the amount in Ethereum');
  // Pressing 100% replaces the amount that was too high, so nothing has to be deleted first.
  await customer.presses('100%');
  await customer.presses('Continue');
  await customer.sees("You're selling");
  await customer.presses('Sell now');

  await customer.sees('Do you like Dovra?');
  await customer.presses('Not yet');
  await customer.types('Write a review', 'Grafiknya kecil');
  await customer.presses('Send');
  await customer.sees('Thank you for telling us');
  await customer.presses('Done');
  await customer.isOnTab('Wallet');
});

journey('A guest may look at a price, and is asked to sign up for it', async ({ customer, exchange }) => {
  await customer.opens('/buy/BTC');
  await typesAmount(customer, '50000');
  await customer.presses('Continue');
  // The keypad works without an account; only Continue asks for one.
  await customer.sees('Sign up with email');

  const sari = await exchange.hasCustomer(verified);
  // Done at the exchange before she logs in, so the filled star can only come from her account and
  // not from a press in this browser.
  await exchange.does(sari, 'PUT', '/v2/retail-tools/watchlists', { currencies: ['SOL'] });
  await logIn(customer, sari);
  await customer.opens('/market/SOL');
  await customer.page.getByTestId('starFilledIcon').waitFor();
  await customer.opens('/buy/NOPE');
  await customer.sees(`We couldn't find "NOPE"`);
});

journey('Whoever is to verify once more may trade first', async ({ customer, exchange }) => {
  // With this setting, Sell on the market page leads to the limit order first, and the instant
  // trade is one tab further.
  await exchange.tries({ 'trading-default-type': 'limit-order' });
  await logIn(customer, await exchange.hasCustomer({ ...verified, reverification: { status: 'need_update' } }));
  await customer.opens('/market/BTC');
  await customer.presses('Sell');
  await customer.sees('We need a new photo of your KTP');
  await customer.presses('Trade first');
  await customer.sees('Sell at a price you choose');
  await customer.presses('Create an order');
  await customer.presses('Instant');
  await customer.sees('Sell BTC');
  await customer.isOnTab('Instant');
});
