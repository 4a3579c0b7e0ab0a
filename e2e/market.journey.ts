/*
 * Walks through the market list as a customer uses it and compares what is on screen with what the
 * exchange holds or has been told to do. The `exchange` side prepares customers, refresh times and
 * failures, and the `customer` side then presses, types and looks. That order matters, because a
 * planned failure has to be in place before the request it is meant for. Numbers to compare with
 * are read from the app's own button or from the exchange's list, so they don't depend on a fixed
 * set of coins.
 */
import { expect } from '@playwright/test';
import { journey } from './frame/journey.ts';
import { logIn } from './frame/logIn.ts';

journey('Sari finds a market', async ({ customer, exchange }) => {
  await logIn(customer, await exchange.hasCustomer());
  await customer.opens('/market');
  await customer.sees('Bitcoin');

  await customer.presses('Filter');
  await customer.presses({ en: 'DeFi', id: 'DeFi' });
  await customer.presses({ en: 'Memes', id: 'Meme' });
  // The button that applies the filter names how many markets it will show, and that number is the
  // expectation for the rows. A label with 12 in it makes `count` 12, and 12 rows have to follow.
  const button = customer.page.getByRole('button', { name: /\d+/ }).filter({ visible: true }).last();
  await button.waitFor();
  const count = Number(/\d+/.exec((await button.textContent())!)![0]);
  await customer.takePicture('filter');
  await button.click();
  const rows = customer.page.getByTestId(/^lbl-percent-change-/).filter({ visible: true });
  await expect(rows).toHaveCount(count);
  await customer.takePicture('filtered');

  await customer.presses('Sort by');
  await customer.presses('Top gainers (24 hours)');
  await customer.takePicture('sort');
  await customer.presses('Apply');
  // Sorting may move rows but must neither lose nor add one, so the filter's count still holds.
  await expect(rows).toHaveCount(count);
  await customer.takePicture('sorted');

  await customer.types('Search', 'qwertz');
  await customer.presses('Ask for qwertz');
  await customer.presses('Send request');
  await customer.sees('You asked for qwertz');
});

journey.describe(() => {
  journey.use({ coins: 120 });

  journey('Each of 120 markets is there once, however they change places', async ({ customer, exchange }) => {
    const { data } = await (await fetch(`${exchange.url}/retail/v3/transaction/market/list`)).json();
    type Market = { currency_group: string; is_upcoming: boolean };
    // The rupiah itself and upcoming coins are left out of the number that the list has to reach.
    const priced = data.markets.filter((market: Market) => market.currency_group !== 'IDR' && !market.is_upcoming);
    await exchange.switches({ refreshSeconds: 1 });
    await customer.opens('/market');
    await customer.presses('Sort by');
    await customer.presses('Top gainers (24 hours)');
    await customer.presses('Apply');

    // Test ids ending in -up or -down begin with the same prefix, and would be counted as further
    // markets.
    const titles = customer.page.locator(
      '[data-testid^="lbl-price-"]:not([data-testid$="-up"], [data-testid$="-down"])',
    );
    // Codes are gathered over all looks, so the rows needn't be on the page at the same time.
    const seen = new Set<string>();
    const look = async () => {
      const shown = await titles.evaluateAll((rows) => rows.map(({ dataset }) => dataset.testid!));
      // A set drops repeats: three rows with two different codes give 2 against 3, and the look
      // fails.
      expect(new Set(shown).size).toBe(shown.length);
      for (const code of shown) seen.add(code);
    };
    await customer.scrollsUntil(async () => {
      await look();
      expect(seen.size).toBe(priced.length);
    });

    // Who looks at a coin from far down finds it in sight again. New prices may have moved it by some rows meanwhile.
    const code = (await titles.filter({ visible: true }).nth(-5).getAttribute('data-testid'))!;
    // The row is found by its code from here on, since its place in the list may belong to another
    // coin after new prices.
    const row = customer.page.getByTestId(code).filter({ visible: true });
    await exchange.switches({ refreshSeconds: 60 });
    await row.click();
    await customer.sees('News');
    await customer.goesBack();
    await expect(row).toBeInViewport();
  });
});

journey('A search that fails can be corrected', async ({ customer, exchange }) => {
  await customer.opens('/market');
  await customer.sees('Bitcoin');
  await customer.types('Search', 'qwertz');
  await customer.sees('We couldn\'t find "qwertz"');
  // With the ampersand the pattern fits a search for "sol" but not one for "sola", so the
  // corrected search gets through even if some of the nine failures are left.
  await exchange.plans({ url: 'name=sol&', status: 400, times: 9 });
  await customer.types('Search', 'sol');
  await customer.sees("We couldn't load this");
  await customer.types('Search', 'sola');
  await customer.sees('Solana');
});

journey('A guest reads what others write about a coin', async ({ customer }) => {
  await customer.opens('/market/BTC');
  await customer.presses('News');
  await customer.sees('Bitcoin news');
  await customer.sees('Bitcoin naik setelah pekan yang tenang');
});

journey('Whoever has money but never traded is shown the way to the market', async ({ customer, exchange }) => {
  const kyc = { status: 'approved', reason: '', data: { full_name: 'Sari' } } as const;
  const hint = 'Ready for your first trade? Pick a crypto here.';
  await logIn(customer, await exchange.hasCustomer({ kyc, balances: { IDR: '500000' } }));
  await customer.opens('/wallet');
  await customer.sees(hint);
  await customer.presses('Market');
  await customer.sees('Bitcoin');
  await customer.doesNotSee(hint);
  await customer.reloads();
  // Waiting for the list first keeps the next check from passing on a page that is still empty.
  await customer.sees('Bitcoin');
  await customer.doesNotSee(hint);
});
