/*
 * Exercises Pro, the second side of the app with its own tabs, wallet and home. The journeys
 * prepare a verified customer, mostly with money already in Pro, then change prices, payments or
 * the state of Pro at the exchange while the app is open. They check that the app follows without
 * a new log-in, and that links, reloads and steps back end on the right tab. The introduction has
 * to be dismissed with "Got it" before the home can be used.
 */
import { expect } from '@playwright/test';
import type { ExchangeDesk } from './frame/exchange.ts';
import { journey } from './frame/journey.ts';
import { logIn } from './frame/logIn.ts';

/**
 * Shared by several journeys, and spread into a new object where one of them needs another status,
 * so the original stays as it is.
 */
const verified = {
  kyc: { status: 'approved', reason: '', data: { id_type: 'ktp', full_name: 'Sari Lestari' } },
} as const;

/** Somebody with nothing in Pro is offered to bring money there. */
const hasProCustomer = async (exchange: ExchangeDesk) => {
  const customer = await exchange.hasCustomer(verified);
  await exchange.paysIntoPro(customer, { IDR: '1000000' });
  return customer;
};

journey('Sari steps into Pro and sees what she has there', async ({ customer, exchange }) => {
  await logIn(customer, await exchange.hasSari());
  await customer.opens('/dashboard');
  await customer.presses('Pro');
  await customer.sees('Deposit straight to Pro');
  await customer.presses('Got it');
  await customer.isOnTab('Pro');

  const total = customer.page.getByTestId('lbl-total-asset');
  // At least seven digits and dots have to follow, so a balance of zero or a placeholder doesn't
  // pass.
  await expect(total).toHaveText(/^Rp\s[\d.]{7,}$/);
  await customer.presses('Hide balances');
  await expect(total).toHaveText(/^[Rp\s]*•+$/);
  // Both the hidden balances and the dismissed introduction have to outlast a reload.
  await customer.reloads();
  await customer.isOnTab('Pro');
  await expect(total).toHaveText(/•/);
  await customer.doesNotSee('Deposit straight to Pro');
  await customer.presses('Exchange');
  // Two tabs are current at once: the side of the app, Exchange or Pro, and the page within it.
  await customer.isOnTab('Exchange');
  await customer.isOnTab('Home');
});

journey(
  'Prices go on after the exchange has restarted its streams, and so does the money',
  async ({ customer, exchange }) => {
    const sari = await exchange.hasCustomer(verified);
    await exchange.setsPrices({ USDT: 16_000 });
    await exchange.paysIntoPro(sari, { IDR: '1000000', USDT: '100' });
    await logIn(customer, sari);
    await customer.opens('/pro');
    await customer.presses('Got it');
    // 100 USDT at 16.000 make 1.600.000, and the rupiah add 1.000.000. At 17.000 the sum is
    // 2.700.000.
    await customer.sees('Rp 2.600.000');
    await exchange.setsPrices({ USDT: 17_000 });
    await customer.sees('Rp 2.700.000');
    await customer.presses('Markets');
    await customer.sees('BTC/IDR');

    // The streams end before the price changes, so the new price has to arrive after the break.
    // Ten seconds are allowed for it, far less than the usual minute.
    await exchange.endsStreams();
    await exchange.setsPrices({ BTC: 1_234_567_890 });
    await expect(customer.page.getByText('1.234.567.890').first()).toBeVisible({ timeout: 10_000 });

    await customer.presses('Home');
    await exchange.paysIntoPro(sari, { IDR: '3000000' });
    // The payment is added to what was there: 4.000.000 in rupiah and 1.700.000 in USDT would be
    // 5.700.000, so the new rupiah amount of 3.000.000 replaces the old one to give 4.700.000.
    await customer.sees('Rp 4.700.000');
  },
);

journey('During a maintenance Pro says so, and is back without a log-in', async ({ customer, exchange }) => {
  await logIn(customer, await hasProCustomer(exchange));
  await customer.opens('/dashboard');
  await customer.presses('Pro');
  await customer.presses('Got it');
  await customer.presses('Markets');
  await customer.isOnTab('Markets');

  // Whatever the customer is looking at, the home tells them, and leads out.
  await exchange.offersInPro({ status: 'MAINTENANCE' });
  // Nothing happens while the customer is away; leaving and coming back is enough to bring the
  // news.
  await customer.looksElsewhere(async () => {});
  await customer.sees("We're improving Dovra Pro");
  await customer.doesNotSee('Markets');
  await customer.presses('Exchange');
  await customer.isOnTab('Home');
  await customer.presses('Pro');
  await customer.sees("We're improving Dovra Pro");

  // Counted during the maintenance, to show after it that no further log-in was sent.
  const logIns = (await exchange.requestsTo('fe-api/login')).length;
  await exchange.offersInPro({ status: 'LIVE' });
  await customer.pullsToRefresh();
  await customer.sees('Markets');
  await customer.sees('Total Pro wallet value');
  expect((await exchange.requestsTo('fe-api/login')).length).toBe(logIns);

  await exchange.offersInPro({ status: 'OFF' });
  await customer.pullsToRefresh();
  // Unlike during a maintenance, where Pro can still be pressed and explains itself, switching it
  // off takes the tab away and leads to the other side.
  await customer.isOnTab('Exchange');
  await customer.isOnTab('Home');
  await customer.doesNotSee('Pro');
});

journey('Links lead to pages of Pro, and back to its home', async ({ customer, exchange }) => {
  // A guest has nothing to transfer.
  await customer.opens('/pro/transfer');
  await customer.isOnTab('Pro');
  await customer.isOnTab('Home');

  const sari = await hasProCustomer(exchange);
  await logIn(customer, sari);
  await customer.opens('/pro/market/futures');
  await customer.isOnTab('Markets');
  await customer.isOnTab('Futures');
  // The link opened the markets directly, yet a step back leads to the home of Pro, where the
  // introduction is waiting.
  await customer.goesBack();
  await customer.isOnTab('Pro');
  await customer.presses('Got it');
  await customer.opens('/pro/setting');
  await customer.sees('Switch to Dovra');
  await customer.presses('Back');
  await customer.isOnTab('Pro');
  await customer.isOnTab('Home');

  // Whoever is being verified again moves no money, but has a past.
  await exchange.decides(sari, { ...verified.kyc, status: 'pending' });
  // The same customer is turned away from transfers while the verification is pending, but can
  // still open the order history.
  await customer.opens('/pro/transfer');
  await customer.isOnTab('Home');
  await customer.opens('/pro/history-order');
  await customer.sees('No open orders');
});

journey('A customer of Pro chooses a username', async ({ customer, exchange }) => {
  // In base 36 the random number starts with "0.", which the slice skips. Up to six characters
  // remain, so names from different runs hardly ever meet.
  const ending = Math.random().toString(36).slice(2, 8);
  const [taken, free] = [`budi${ending}`, `sari${ending}`];
  await exchange.hasCustomer({ username: { username: `@${taken}`, version: 2 } });
  const sari = await hasProCustomer(exchange);
  await logIn(customer, sari);
  await customer.opens('/pro');
  await customer.presses('Got it');

  await customer.presses('Profile and settings');
  await customer.presses('Sari Lestari');
  await customer.presses('Choose a username');
  // One is too short and the other has digits alone; neither may get as far as asking the
  // exchange.
  for (const tooLittle of ['sa', '12345']) {
    await customer.types('Choose your username', tooLittle);
    await customer.cannotPress('Continue');
  }
  await customer.types('Choose your username', taken);
  await customer.presses('Continue');
  await customer.presses('Use this name');
  await customer.sees({
    en: `@${taken} is already taken. Try another one.`,
    id: `@${taken} sudah dipakai. Coba yang lain.`,
  });
  // The refused name stays in the field, so the customer can change it instead of starting over.
  await expect(customer.page.getByTestId('input-username')).toHaveValue(taken);

  await customer.types('Choose your username', free);
  await customer.presses('Continue');
  await customer.presses('Use this name');
  await customer.sees(`You're @${free} now`);
  await customer.presses('Back to home');
  await customer.isOnTab('Home');

  await customer.presses('Profile and settings');
  await customer.presses('Sari Lestari');
  await customer.sees(`@${free}`);
  await customer.doesNotSee('Choose a username');
});

journey('The way back from a tab of Pro is the same after a reload', async ({ customer, exchange }) => {
  // Has to start on the home of Pro. The reload drops what the page remembers, and a single step
  // back must still lead to that home rather than out of Pro.
  const leadsHome = async (tab: string) => {
    await customer.presses(tab);
    await customer.isOnTab(tab);
    await customer.reloads();
    await customer.isOnTab(tab);
    await customer.goesBack();
    await customer.isOnTab('Home');
    await customer.isOnTab('Pro');
  };
  await customer.opens();
  await customer.presses('Skip');
  await customer.presses('Pro');
  await customer.isOnTab('Home');
  await leadsHome('Trade');
  // The next step leaves the app, and isn't lost.
  await customer.goesBack();
  // The blank page is where the browser stood before the app was opened. Reaching it in one step
  // shows that the reload left no extra entries in the history.
  await expect(customer.page).toHaveURL('about:blank');

  await logIn(customer, await hasProCustomer(exchange));
  await customer.opens();
  await customer.presses('Got it');
  await leadsHome('Wallet');
});
