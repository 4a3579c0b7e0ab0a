import { expect } from '@playwright/test';
import { Customer } from './frame/customer.ts';
import { journey } from './frame/journey.ts';
import { logIn } from './frame/logIn.ts';
import { ACCOUNT, choosesAccount } from './frame/ownWallet.ts';

const HOME = 'Total web3 balance';
const NOTICE = 'Your key has no backup in Google Drive';

/** Reads there what has become of her wallet, and comes back to it. */
async function looksAtLanguages(customer: Customer, news: string) {
  await customer.presses({ en: 'Profile and settings', id: 'Profil dan pengaturan' });
  await customer.presses('Language');
  await customer.sees(news);
  await customer.goesBack();
  await customer.sees('Log out');
  await customer.goesBack();
}

journey('Sari makes a wallet of her own, and gets it back on another phone', async ({ customer, exchange }) => {
  const sari = await exchange.hasSari();
  const files = async () => (await fetch(`${exchange.url}/sandbox/google-files`)).json();
  await logIn(customer, sari);
  // An answer that comes late leads nobody away from what they look at by then.
  await exchange.plans({ url: '/web3wallet/wallets', isWhole: true, delay: 3000 });
  const isAnswered = customer.page.waitForResponse(/\/web3wallet\/wallets$/);
  await customer.opens('/web3wallet');
  await customer.presses({ en: 'Profile and settings', id: 'Profil dan pengaturan' });
  await customer.presses('Language');
  await isAnswered;
  await customer.sees('Change language');
  await customer.goesBack();
  await customer.sees('Log out');
  await customer.goesBack();
  await customer.presses('Set up wallet');
  await choosesAccount(customer, 'Continue');
  await customer.sees("We'll back up your key in your Google Drive");
  expect(await files()).toEqual([]);

  // Nothing counts as made before the key is really locked.
  await exchange.plans({ url: '/custody/backup', status: 503 });
  await choosesAccount(customer, 'Continue', ACCOUNT);
  await customer.sees("Your wallet isn't ready yet");
  expect(await files()).toEqual([]);
  // It goes on while she looks at something else.
  await exchange.plans({ url: '/custody/backup', delay: 3000 });
  await customer.presses('Try again');
  await customer.sees('Creating your wallet');
  await customer.presses('Exchange');
  await customer.sees('Your wallet is ready');
  await customer.presses('Web3');
  await customer.sees(HOME);
  // The way back offers her no second one.
  await customer.goesBack();
  await customer.sees(HOME);
  const [file] = await files();
  expect(file).toMatchObject({ owner: ACCOUNT });

  // The keys themselves, and the addresses that the exchange has worked out from their public halves.
  const wallet = async () => ({
    keys: await customer.page.evaluate(() =>
      Object.entries(localStorage).filter(([name]) => name.startsWith('key-custody/')),
    ),
    addresses: (await exchange.accountOf(sari.email)).web3Wallet?.addresses,
  });
  const before = await wallet();
  expect(before.keys).toHaveLength(1);
  expect(before.addresses?.evm).toMatch(/^0x/);

  // A backup of long ago opens nothing any more.
  const old = { ...file, id: 'old', owner: 'family@mail.example', text: `{"passphrase":"${btoa('0'.repeat(32))}"}` };
  await fetch(`${exchange.url}/sandbox/google-files`, {
    method: 'PUT',
    headers: { 'content-type': 'application/json' },
    body: JSON.stringify([file, old]),
  });

  // A browser that knows nothing stands for another phone.
  await customer.page.evaluate(() => localStorage.clear());
  await logIn(customer, sari);
  await customer.opens('/web3wallet');
  await choosesAccount(customer, 'Restore wallet', 'family@mail.example');
  await customer.sees('No backup in this account');
  expect((await wallet()).keys).toEqual([]);
  await exchange.plans({ url: '/custody/backup', delay: 3000 });
  await choosesAccount(customer, 'Choose another account', ACCOUNT);
  await looksAtLanguages(customer, 'Your wallet is back on this device');
  await customer.sees(HOME);
  expect(await wallet()).toEqual(before);
  await customer.doesNotSee(NOTICE);

  // A bad line leads nobody to a second wallet, nor to a restore.
  for (const url of ['/web3wallet/wallets', '/custody/keys']) {
    await exchange.plans({ url, isWhole: true, status: 503 });
    await customer.reloads();
    await customer.sees("We couldn't open your wallet");
    await customer.presses('Try again');
    await customer.sees(HOME);
  }

  // The backup is gone: she is told so on the next day, and saves it again with one press.
  await customer.page.evaluate(() => localStorage.removeItem('mmkv.default/WEB3_BACKUP_CHECK_HOME_LAST_DATE'));
  await fetch(`${exchange.url}/sandbox/google-files`, {
    method: 'PUT',
    headers: { 'content-type': 'application/json' },
    body: '[]',
  });
  await customer.reloads();
  await customer.sees('Back up your key first');
  await customer.presses('Not now');
  await customer.sees(NOTICE);
  await choosesAccount(customer, 'Back up now', ACCOUNT);
  await customer.sees('Your key is backed up');
  await customer.presses('Done');
  await customer.doesNotSee(NOTICE);
  expect(await files()).toEqual([expect.objectContaining({ name: file.name, text: file.text })]);

  // A dapp's link brings a key, which must not stay where others may read it.
  const pairing = encodeURIComponent('wc:7f6e504b@2?relay-protocol=irn&symKey=58a1');
  await customer.opens(`/web3wallet/wc?uri=${pairing}`);
  await customer.sees("We couldn't connect the site. Get a new code there and try again.");
  expect(customer.page.url()).not.toContain('58a1');
});

journey(
  "Sari can't finish a wallet where its key isn't",
  async ({ customer, exchange, browser, baseURL, language }) => {
    const sari = await exchange.hasSari();
    const other = new Customer(await browser.newPage({ baseURL }), language);
    for (const phone of [customer, other]) await logIn(phone, sari);
    const begins = async (phone: Customer) => {
      await phone.opens('/web3wallet');
      await phone.presses('Set up wallet');
      await choosesAccount(phone, 'Continue', ACCOUNT);
    };
    await exchange.plans({ url: '/custody/backup', status: 503, delay: 3000 });
    await begins(other);
    await other.presses('Exchange');
    await other.sees("Your wallet isn't ready yet");
    await begins(customer);
    await customer.sees('Your key is on another phone');
    await exchange.plans({ url: '/custody/backup', delay: 3000 });
    await begins(other);
    await looksAtLanguages(other, 'Your wallet is ready');
    await other.sees(HOME);
    await choosesAccount(customer, 'Try again', ACCOUNT);
    await customer.sees(HOME);
  },
);
