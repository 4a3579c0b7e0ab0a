/*
 * Tests the transaction history: loading it page by page, filtering it, opening its details and
 * canceling an unstake from it. The exchange is given a set of records before each log-in, and the
 * journeys compare the screen with what is known of that set. Requests for the list are counted
 * where the point is what the app does not ask for. One journey reads the list straight from the
 * server first, to learn which details there are to open.
 */
import { expect, type Page } from '@playwright/test';
import { choosesDay } from './frame/choosesDay.ts';
import { journey } from './frame/journey.ts';
import { logIn } from './frame/logIn.ts';
import type { Words } from './frame/words.ts';

/**
 * The status is kept as a literal type; as a plain string it might not fit the type that the
 * exchange takes.
 */
const verified = { kyc: { status: 'approved' as const, reason: '', data: {} } };

/** How often the app has asked for the history. */
function countRequests(page: Page) {
  // The array is returned while still empty and fills as requests go out, so a caller reads its
  // length whenever it needs the count.
  const asked: string[] = [];
  page.on('request', (request) => request.url().includes('/v1/wallet/history/list') && asked.push(request.url()));
  return asked;
}

journey('A guest is invited, and a customer finds each of 60 deposits once', async ({ customer, exchange }) => {
  const { page } = customer;
  const asked = countRequests(page);
  await customer.opens('/transactions');
  await customer.sees('Your transactions, in one place');
  await customer.presses('Sign up');
  await customer.goesBack();
  await customer.presses('Log in');
  // A guest has no history, so neither the page nor the way to sign up and back may ask for one.
  expect(asked).toEqual([]);

  const rina = await exchange.hasCustomer(verified);
  await exchange.hasRecords(rina, 60);
  await logIn(customer, rina);
  await customer.opens('/transactions');
  const amounts = page.getByTestId('lbl-deposit-amount-coin');
  // Amounts are gathered over all scroll positions, so the rows needn't be on the page together.
  // The set drops repeats, which works because every deposit has its own amount.
  const seen = new Set<string>();
  await customer.scrollsUntil(async () => {
    for (const amount of await amounts.allTextContents()) seen.add(amount);
    expect(seen.size).toBe(60);
  });
  // The short timeout lets the check fail fast, so that scrolling goes on instead of waiting at
  // each stop.
  const oldest = async () => expect(page.getByText('+ Rp 10.060')).toBeInViewport({ timeout: 100 });
  await customer.scrollsUntil(oldest);
  // Each page but the last brings twenty, and one that they have: the server counts the moment of the last one in.
  const pages = asked.length;
  // The negative step scrolls back up to the newest deposit. Going up and down again must cost no
  // further request.
  await customer.scrollsUntil(() => expect(page.getByText('+ Rp 10.001')).toBeInViewport({ timeout: 100 }), -500);
  await customer.scrollsUntil(oldest);
  expect(asked.length).toBe(pages);
});

journey('Sari narrows her history down, and widens it again', async ({ customer, exchange }) => {
  const { page } = customer;
  const sari = await exchange.hasCustomer(verified);
  await exchange.hasRecords(sari);
  // Sold and forgotten since: her purchase stays one.
  await exchange.delists('ETH');
  await logIn(customer, sari);
  await customer.opens('/transactions');
  await customer.sees('Days left: 13');

  const chooseDay = async (field: Words, day: Date) => {
    await customer.presses(field);
    await choosesDay(customer, day);
  };
  await customer.presses('Filter');
  // The name of a field includes its present value, so it reads "Any day" only until a day is
  // chosen. Six days are 6 × 86,400,000 ms.
  await chooseDay({ en: 'From, Any day', id: 'Dari, Semua hari' }, new Date(Date.now() - 6 * 86_400_000));
  await chooseDay({ en: 'To, Any day', id: 'Sampai, Semua hari' }, new Date());
  await customer.presses({ en: 'Type, All types', id: 'Jenis, Semua jenis' });
  await customer.presses('Send');
  await customer.sees('Apply');
  await customer.presses('Apply');
  // First day, last day and type make 3; once the last day is cleared, 2 remain.
  await expect(page.getByTestId('icon-filter-transaction-history').last()).toHaveText('3');
  await customer.sees('- ETH 0,1');
  await customer.doesNotSee('Reward');

  await customer.presses('Filter 3');
  // The field now shows a date, so it is found by its label followed by a digit.
  await page.getByRole('button', { name: /^(To|Sampai), \d/ }).click();
  await customer.presses({ en: 'Any day', id: 'Semua hari' });
  await customer.presses('Apply');
  await expect(page.getByTestId('icon-filter-transaction-history').last()).toHaveText('2');
  await customer.presses('Filter 2');
  await customer.presses('Reset');
  await customer.scrollsUntil(() => expect(page.getByTestId('lbl-purchase')).toBeInViewport({ timeout: 100 }));
  await customer.presses('Instant buy (ETH)');
  await customer.sees('Total paid');
  await customer.reloads();
  await customer.sees('Total paid');
  await customer.sees('- Rp 500.000');
});

journey('Each kind of movement tells its own story', async ({ customer, exchange }) => {
  const sari = await exchange.hasCustomer(verified);
  await exchange.hasRecords(sari);
  await logIn(customer, sari);
  const ids = new Map<string, string>();
  // Walks back through the pages: each request ends at the time of the oldest record so far. Pages
  // may overlap, and the map counts a repeated id once. A page without a new id ends the loop, and
  // an empty one does so too, before its last record would be read.
  for (let end = ''; ; ) {
    const { payload } = await exchange.does(sari, 'GET', `/v1/wallet/history/list${end}`);
    const known = ids.size;
    for (const { transaction_id, transaction_type, status } of payload) {
      ids.set(transaction_id, `${transaction_type} ${status}`);
    }
    if (ids.size === known) break;
    end = `?endTimestamp=${Date.parse(payload.at(-1).created_at)}`;
  }
  // Each name is "type status", so the first word is the type. All 26 types must occur, or some
  // story would go untested.
  expect(new Set([...ids.values()].map((name) => name.split(' ')[0])).size).toBe(26);
  for (const [transactionId, name] of ids) {
    await customer.opensPage('TransactionDetailScreen', { transactionId });
    // The page shows a shortened id: abcdef123456 becomes abcdef...3456.
    const shortId = `${transactionId.slice(0, 6)}...${transactionId.slice(-4)}`;
    await customer.page.getByText(shortId).filter({ visible: true }).last().waitFor();
    // Nothing may still be loading when the picture is taken.
    await expect(customer.page.locator('[aria-busy=true]:visible')).toHaveCount(0);
    await customer.takePicture(name);
    await customer.goesBack();
  }
});

journey('Sari calls off an unstake, once', async ({ customer, exchange }) => {
  const sari = await exchange.hasCustomer(verified);
  await exchange.hasRecords(sari);
  await logIn(customer, sari);
  await customer.opens('/transactions');
  await customer.presses('Days left: 13');
  await customer.presses('Cancel unstake');
  await customer.sees('Cancel this unstake?');
  // It is called off, but the answer is lost.
  await exchange.plans({ url: '/cancel', loseAnswer: true });
  // The first press opened the question and this one answers it. Despite the lost reply the
  // question must close, and the list must show the unstake as canceled.
  await customer.presses('Cancel unstake');
  await customer.doesNotSee('Cancel this unstake?');
  await customer.opens('/transactions');
  await customer.sees('Canceled');
  await customer.doesNotSee('Days left: 13');
});
