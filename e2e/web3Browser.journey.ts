/*
 * Visits pages of others in the browser inside the app, where each page stands in an iframe. An
 * address is first checked with the exchange, and the outcome decides whether the page opens, a
 * warning comes or nothing happens. The journeys also cover tabs, favorites and what survives a
 * reload, and watch the network to see that the key to a wallet never leaves the device. All need
 * a wallet that has been set up.
 */
import { expect } from '@playwright/test';
import type { Customer } from './frame/customer.ts';
import type { ExchangeDesk } from './frame/exchange.ts';
import { journey } from './frame/journey.ts';
import { logIn } from './frame/logIn.ts';
import { setsUpWallet } from './frame/ownWallet.ts';

const PROMPT = 'Search or type an address';

/** Pages of others stand on this machine under names of their own. */
const pageOf = (exchange: ExchangeDesk, path: string, host = 'localhost') =>
  `${host}:${new URL(exchange.url).port}/strangers/${path}`;

/**
 * Looks only into visible iframes, as a tab in the background may keep its own in the page.
 */
const inPage = ({ page }: Customer, text: string) =>
  expect(page.frameLocator('iframe:visible').getByRole('heading', { name: text })).toBeVisible();

async function opensBrowser(customer: Customer) {
  await customer.page.getByTestId('tab-W3WBrowserTabScreen').click();
  await customer.sees(PROMPT);
}

async function goesTo(customer: Customer, address: string) {
  // Opens the address field from the header, so a header must be on the screen already. Enter then
  // sends what was typed.
  await customer.page.getByTestId('btn-header-search').filter({ visible: true }).click();
  await customer.types(PROMPT, address);
  await customer.page.keyboard.press('Enter');
}

journey('Sari keeps a dapp among her favorites, and looks after her tabs', async ({ customer, exchange }) => {
  const { page } = customer;
  await logIn(customer, await exchange.hasSari());
  await setsUpWallet(customer);
  await opensBrowser(customer);
  await customer.sees('No favorites yet');

  // The exchange says nothing of it: then nothing opens.
  const swap = pageOf(exchange, 'nusa-swap');
  // Must be planned before the address is entered, as the check is asked for at once.
  await exchange.plans({ url: '/sites/verify', status: 503 });
  await goesTo(customer, `http://${swap}`);
  await customer.takePicture('no answer');
  await expect(page.locator('iframe:visible')).toHaveCount(0);
  // The address still stands in the field, so Enter simply tries again. The planned failure is
  // used up, and the page opens.
  await page.keyboard.press('Enter');
  await inPage(customer, 'Nusa swap');
  await customer.takePicture('page');
  await customer.presses('More for this page');
  await customer.presses('Add to favorites');
  await customer.presses('More for this page');
  await customer.sees('Remove from favorites');
  await page.keyboard.press('Escape');

  await page.getByTestId('btn-open-tabs').filter({ visible: true }).click();
  await customer.presses('New tab');
  await customer.presses('Nusa swap');
  await inPage(customer, 'Nusa swap');
  await page.getByTestId('btn-open-tabs').filter({ visible: true }).click();
  await expect(page.getByTestId(/^btn-tab-/)).toHaveCount(2);
  await customer.sees('Nusa swap');
  await customer.presses('Close all');
  // The tabs close only after a second press of the same words.
  await customer.presses('Close all');
  await customer.sees({ en: '2 tabs closed', id: '2 tab ditutup' });
  // Closing all leaves one fresh tab, so the count is 1 and not 0.
  await expect(page.getByTestId('btn-open-tabs').filter({ visible: true })).toHaveText('1');
  await customer.presses('Nusa swap');
  await inPage(customer, 'Nusa swap');

  // What was open is there again, and a page without one before it leads back to the start.
  await customer.reloads();
  await inPage(customer, 'Nusa swap');
  await goesTo(customer, 'what is a dapp');
  await inPage(customer, 'Search: what is a dapp');
  await customer.presses('Previous page');
  await inPage(customer, 'Nusa swap');
  // The history outlives the reload: one step back leads from the search to the swap page, the
  // next to the start.
  await customer.presses('Previous page');
  await customer.sees(PROMPT);
});

journey('A site that may not be safe opens only for those who insist', async ({ customer, exchange }) => {
  const { page } = customer;
  await logIn(customer, await exchange.hasSari());
  await setsUpWallet(customer);
  const thief = `http://${pageOf(exchange, 'free-eth', 'airdrop.localhost')}`;
  // The address is encoded because it has colons and slashes of its own, and here it is the value
  // of a parameter.
  await customer.opens(`/web3wallet/browser?link=${encodeURIComponent(thief)}`);
  await customer.sees('This site may not be safe');
  await customer.presses("Don't open");
  // The link has had its turn.
  await customer.reloads();
  await customer.sees('No favorites yet');
  await customer.doesNotSee('This site may not be safe');

  await goesTo(customer, thief);
  await customer.presses('Open anyway');
  // Pressing on without the box ticked brings this hint instead of the page.
  await customer.sees('Check the box first');
  await customer.presses('I understand that I can lose my money there.');
  await customer.presses('Open anyway');
  await inPage(customer, 'Free eth');
  // Neither the refusal nor the insistence leaves an additional tab behind.
  await expect(page.getByTestId('btn-open-tabs').filter({ visible: true })).toHaveText('1');
});

journey('The key to a wallet that Sari enters as an address stays on her device', async ({ customer, exchange }) => {
  const { page } = customer;
  await logIn(customer, await exchange.hasSari());
  await setsUpWallet(customer);
  await opensBrowser(customer);
  await goesTo(customer, 'what is a dapp');
  await inPage(customer, 'Search: what is a dapp');

  const sent: string[] = [];
  // Listens only from here on, after the ordinary search. Addresses are decoded so that a secret
  // is found in plain form, and the body is joined on, as it could travel there too.
  page.on('request', (request) => sent.push(decodeURIComponent(request.url()) + request.postData()));
  const phrase = 'legal winner thank year wave sausage worth useful legal winner thank yellow';
  const field = page.getByPlaceholder(/^(Search or type an address|Cari atau ketik alamat)$/);
  // Gives 64 hexadecimal digits, the length of an Ethereum private key. It is tried with and
  // without 0x.
  const digits = '4f'.repeat(32);
  await page.getByTestId('btn-header-search').filter({ visible: true }).click();
  // Also where it lands behind the address of the page that is open.
  const address = await field.inputValue();
  for (const secret of [phrase, address + phrase, digits, `0x${digits}`]) {
    await field.fill(secret);
    await customer.sees("We won't search for this");
    await page.keyboard.press('Enter');
    // Longer than the pause after which results for a typed text appear.
    await page.waitForTimeout(1000);
    await expect(page.getByTestId(/^btn-search-result-/)).toHaveCount(0);
  }
  // One word of the phrase or a short run of the digits is enough to count, so a secret sent only
  // in part is found as well.
  expect(sent.filter((request) => /sausage|4f4f/.test(request))).toEqual([]);
  // An ordinary word must work again right away: the refusal belongs to the text and not to the
  // field.
  await field.fill('wallet');
  await customer.doesNotSee("We won't search for this");
  await page.keyboard.press('Enter');
  await inPage(customer, 'Search: wallet');
});

journey('Sari puts her favorites in order', async ({ customer, exchange }) => {
  const { page } = customer;
  await logIn(customer, await exchange.hasSari());
  await setsUpWallet(customer);
  await opensBrowser(customer);
  const add = async (name: string) => {
    await customer.types('Address', `http://${pageOf(exchange, name, `${name}.localhost`)}`);
    await customer.presses('Add site');
    // Waits until the form is gone, so that the next site isn't typed into the old one.
    await expect(page.getByTestId('input-add-favorite-site')).toHaveCount(0);
    await customer.sees({ en: name, id: name });
  };
  await customer.presses('Add a site');
  await add('Anggrek');
  for (const name of ['Bambu', 'Cendana']) {
    // The tools of a test build lie over its middle.
    await page.getByRole('button', { name: /^(Add more|Tambah lagi)$/ }).press('Enter');
    await add(name);
  }
  const names = ['Anggrek', 'Bambu', 'Cendana'];
  const order = async () => {
    // Reads the order from where the names stand, left to right, so it holds only while they share
    // one row. A name not on the screen counts as 0.
    const places = await Promise.all(
      names.map(async (name) => (await page.getByText(name, { exact: true }).boundingBox())?.x ?? 0),
    );
    return names.toSorted((one, other) => places[names.indexOf(one)]! - places[names.indexOf(other)]!).join();
  };
  const [first, last] = await Promise.all(
    ['Anggrek', 'Cendana'].map(async (name) => (await page.getByText(name, { exact: true }).boundingBox())!),
  );
  // Takes hold a little above the name and rests 400 milliseconds before moving, so that the press
  // is taken for a drag. The move goes in ten steps, which gives the app positions in between.
  await page.mouse.move(first!.x + 10, first!.y - 20);
  await page.mouse.down();
  await page.waitForTimeout(400);
  await page.mouse.move(last!.x + 10, last!.y - 20, { steps: 10 });
  await customer.takePicture('dragged');
  await page.mouse.up();
  await expect.poll(order).toBe('Bambu,Cendana,Anggrek');
  await page.getByRole('button', { name: /Anggrek/ }).focus();
  // The keyboard can sort too: one press moves Anggrek from the last place to the middle.
  await page.keyboard.press('ArrowLeft');
  await expect.poll(order).toBe('Bambu,Anggrek,Cendana');
  await customer.presses('Done');
  await customer.reloads();
  await customer.sees({ en: 'Cendana', id: 'Cendana' });
  await expect.poll(order).toBe('Bambu,Anggrek,Cendana');
});
