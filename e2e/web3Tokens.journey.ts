/*
 * Tries the token market: sorting, searching by pasted address, recent tokens and the watchlist
 * with its editing. Expected orders are taken from the running app, either from the exchange's
 * answer or from the options on the screen, so the journeys don't depend on fixed tickers. Lists
 * are polled, since they change some time after a press. The first journey ends with another
 * customer in the same browser, where leftovers of the first would show.
 */
import { expect } from '@playwright/test';
import type { Customer } from './frame/customer.ts';
import { journey } from './frame/journey.ts';
import { logIn } from './frame/logIn.ts';
import { setsUpWallet } from './frame/ownWallet.ts';

const opensMarket = ({ page }: Customer) => page.getByTestId('tab-W3WTokensTabScreen').click();
/**
 * A pattern matches a whole column, such as lbl-token-ticker-0 and its followers, where a string
 * names one id.
 */
const inView = ({ page }: Customer, testID: string | RegExp) => page.getByTestId(testID).filter({ visible: true });

journey('Sari finds a new token, which the next customer never hears of', async ({ context, customer, exchange }) => {
  await context.grantPermissions(['clipboard-read', 'clipboard-write']);
  const { page } = customer;
  await logIn(customer, await exchange.hasSari());
  await setsUpWallet(customer);
  await opensMarket(customer);
  await customer.sees('Ethereum');

  // The wait starts before the presses that cause the request, as an answer that came earlier
  // would be missed.
  const answered = page.waitForResponse(/trending-list\?blockchain_id=optimism/);
  await customer.presses('Ethereum');
  await customer.presses('Optimism');
  const { tokens } = (await (await answered).json()).data;
  const tickers = () => inView(customer, /^lbl-token-ticker/).allTextContents();
  // Five rows are enough to tell the orders apart, and they don't need the rest of the list to be
  // drawn.
  const asTheyCame = tokens.map(({ symbol }: { symbol: string }) => symbol).slice(0, 5);
  const begin = async () => (await tickers()).slice(0, 5);
  await expect.poll(begin).toEqual(asTheyCame);
  // The dearest first, then the cheapest.
  await customer.presses('Market cap');
  await customer.presses('Market cap');
  await expect.poll(begin).not.toContain('ETH');
  await customer.takePicture('smallest first');
  // The third press on the same heading takes the sorting away, so the exchange's own order
  // returns.
  await customer.presses('Market cap');
  await expect.poll(begin).toEqual(asTheyCame);

  // The key of another wallet is nothing to search for.
  await page.evaluate("navigator.clipboard.writeText('a'.repeat(64))");
  await inView(customer, 'field-search-token').click();
  await customer.sees('Try a code, such as BTC');
  await customer.doesNotSee('Paste the address you copied');
  const { symbol, contract_address } = tokens.at(-1);
  // The spaces around the address have to be cut off before it is recognised.
  await page.evaluate(`navigator.clipboard.writeText(' ${contract_address} ')`);
  // Writing to the clipboard raises no focus event. Sending one stands for coming back from
  // another app, on which the page looks at the clipboard again.
  await page.evaluate("window.dispatchEvent(new Event('focus'))");
  await customer.presses('Paste the address you copied');
  await customer.presses(symbol);
  await expect(page).toHaveURL(/\/web3wallet\/token\/optimism_mainnet\//);
  await customer.goesBack();
  // An emptied field brings up the recent tokens, among them the one just opened.
  await customer.types('Search name, code, address', '');
  await customer.sees('Opened recently');
  await customer.sees(symbol);

  await customer.types('Search name, code, address', 'xyzzy');
  await customer.sees('No such token on Optimism');
  // Typing may cause more than one request, so a single failure could be covered by the next
  // answer.
  await exchange.plans({ url: '/tokens', status: 503, times: 20 });
  await customer.types('Search name, code, address', 'komodo');
  await customer.sees("We couldn't load this");
  await exchange.recovers();
  await customer.presses('Try again');
  await expect(inView(customer, /^lbl-token-ticker/).first()).toContainText('KOMODO');

  await customer.opensPage('SettingsScreen');
  await customer.presses('Log out');
  await customer.sees('Log out of Dovra?');
  await customer.presses('Log out');
  await customer.sees('Log in');
  // Same browser, other account: what the device has stored about the first customer is still
  // within reach here.
  await logIn(customer, await exchange.hasCustomer({ kyc: { status: 'approved', reason: '', data: null } }));
  await setsUpWallet(customer);
  await opensMarket(customer);
  await inView(customer, 'field-search-token').click();
  await customer.sees('Try a code, such as BTC');
  await customer.doesNotSee('Opened recently');
});

journey('Sari follows tokens, and puts them in order', async ({ customer, exchange }) => {
  await logIn(customer, await exchange.hasSari());
  await setsUpWallet(customer);
  await opensMarket(customer);
  await customer.presses('Watchlist');
  await customer.sees('Pick some tokens to follow. You can change them at any time.');
  const options = customer.page.getByRole('checkbox').filter({ visible: true });
  const picked = await options.allTextContents();
  // One click turns an option over, so they have to start unticked for the watchlist to equal what
  // was read above.
  for (const option of await options.all()) await option.click();
  await customer.presses('Add to watchlist');
  const tickers = () => inView(customer, /^lbl-token-ticker/).allTextContents();
  await expect.poll(tickers).toEqual(picked);

  await customer.presses('Edit');
  await customer.drags(picked[2]!, picked[0]!);
  const moved = [picked[2]!, picked[1]!, picked[0]!, ...picked.slice(3)];
  await customer.presses({ en: `Remove ${picked[1]}`, id: `Hapus ${picked[1]}` });
  await customer.takePicture('edited');
  // Whoever only goes back leaves it as it was.
  await customer.goesBack();
  await expect.poll(tickers).toEqual(picked);

  await customer.presses('Edit');
  await customer.presses({ en: `Remove ${picked[1]}`, id: `Hapus ${picked[1]}` });
  // The arrow key does the same as dragging, for those who use a keyboard.
  await customer.page.getByRole('button', { name: new RegExp(`${picked[0]} (with|dengan)`) }).focus();
  await customer.page.keyboard.press('ArrowDown');
  await customer.presses('Done');
  // With A, B, C, D picked, removing B and moving A down gives C, A, D. The prepared order is C,
  // B, A, D, which is the same once B is left out.
  await expect.poll(tickers).toEqual(moved.filter((ticker) => ticker !== picked[1]));
});
