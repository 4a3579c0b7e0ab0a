/*
 * Covers two things a customer manages by herself: which tokens her wallet shows, and whether her
 * key is backed up. The first journey looks up a token by address from two pages, through a failed
 * lookup, a wrong network and a pasted key, then saves and hides it. The second empties the Google
 * Drive of the sandbox, makes the backup again and logs out. Both change what the exchange or the
 * sandbox keeps, so each step counts on the ones before it.
 */
import { expect } from '@playwright/test';
import { journey } from './frame/journey.ts';
import { logIn } from './frame/logIn.ts';
import { ACCOUNT, choosesAccount, setsUpWallet } from './frame/ownWallet.ts';

journey('Sari adds a token by its address, and hides it again', async ({ customer, exchange }) => {
  const sari = await exchange.hasSari();
  await logIn(customer, sari);
  await setsUpWallet(customer);
  const { page } = customer;
  const batik = await exchange.contractOf('ethereum', 'BATIK');

  const wrong = {
    en: 'There is no token at this address on Optimism. Check the address and the network.',
    id: 'Tidak ada token di alamat ini di Optimism. Cek lagi alamat dan jaringannya.',
  };

  // An address that nobody could look up isn't that of no token.
  await exchange.plans({ url: '/token-settings/info', status: 503 });
  // The plan names no number of times and is used up by the first lookup, so that trying again
  // finds the token.
  await customer.opensPage('W3WTokenSearchScreen', { network: { id: 'ethereum_mainnet', name: 'Ethereum' } });
  await customer.types('Search name, code, address', batik);
  await customer.sees("We couldn't load this");
  await customer.presses('Try again');
  await customer.sees("We haven't checked this token. Its name proves nothing.");
  await customer.presses('Cancel');

  await customer.presses('Manage tokens');
  await customer.sees('Choose what your wallet shows');
  await customer.presses('Add');
  const network = page.getByTestId('btn-select-network');
  await network.click();
  await customer.presses('Optimism');
  await expect(network).toHaveText('Optimism');
  const address = page.getByTestId('input-contact-address').filter({ visible: true });
  // The contract is the one on Ethereum, so with Optimism chosen the same address has to lead to
  // no token.
  await address.fill(batik);
  await customer.presses('Check address');
  await customer.sees(wrong);
  await network.click();
  await customer.presses('Ethereum');
  // The message names Optimism, so it must go as soon as another network is chosen, before the
  // next check is made.
  await customer.doesNotSee(wrong);
  await customer.presses('Check address');
  await customer.sees('BATIK');
  await customer.sees('18');

  // A key that was copied a moment ago goes nowhere.
  await address.fill('4c0883a69102937d6231471b5dbb6204fe5129617082792ae468d01a3f362318');
  await customer.presses('Check address');
  await customer.sees("This isn't the address of a token. Never paste the key of a wallet here.");
  // The text has to be turned down in the app itself. Its first eight characters are enough to
  // tell whether a request to the exchange carried it along.
  expect(await exchange.requestsTo('4c0883a6')).toEqual([]);
  await address.fill(batik);
  await customer.presses('Check address');
  await customer.sees('BATIK');
  await customer.presses('Save token');
  await customer.sees('BATIK is in your wallet now');

  const search = page.getByTestId('search-bar-text-input').filter({ visible: true });
  await search.fill('batik');
  // The switch was turned on by saving the token, so this press asks to hide it, and nothing is
  // hidden until that is confirmed.
  await page.getByRole('switch', { name: 'Batik' }).click();
  await customer.sees('Hide Batik?');
  await customer.presses('Hide Batik');
  await customer.sees('Batik on Ethereum is hidden now');
});

journey('Sari looks whether her key is safe, and makes it so', async ({ customer, exchange }) => {
  const sari = await exchange.hasSari();
  // Reads what the sandbox holds in place of Google Drive, so the backup can be checked without
  // relying on what the page claims.
  const files = async () => (await fetch(`${exchange.url}/sandbox/google-files`)).json();
  await logIn(customer, sari);
  await setsUpWallet(customer);
  const open = async () => {
    await customer.presses({ en: 'Profile and settings', id: 'Profil dan pengaturan' });
    await customer.presses('Cloud backup');
  };
  await open();
  await customer.page.getByLabel(/^(Backed up|Sudah dicadangkan)$/).waitFor();
  await customer.sees(ACCOUNT);

  // An empty list replaces all files, so the backup is gone without the app having had a part in
  // it.
  await fetch(`${exchange.url}/sandbox/google-files`, {
    method: 'PUT',
    headers: { 'content-type': 'application/json' },
    body: '[]',
  });
  // The page is left and opened again, so that it looks for the backup anew and offers to make
  // one.
  await customer.opens('/web3wallet');
  await customer.sees('Total web3 balance');
  await open();
  await choosesAccount(customer, 'Back up', ACCOUNT);
  await customer.sees('Your key is backed up in Google Drive');
  await customer.page.getByLabel(/^(Backed up|Sudah dicadangkan)$/).waitFor();
  // The list was empty before, so one file means that the backup was written, and written once.
  expect(await files()).toHaveLength(1);
  await customer.goesBack();

  // Logged out, she is on the same page, and the web3 area lies beneath it without a trace of her wallet.
  await customer.presses('Log out');
  // Logging out takes two presses on the same words: the first one alone doesn't do it.
  await customer.presses('Log out');
  await customer.sees('Sign up');
  await customer.goesBack();
  await customer.doesNotSee('Total web3 balance');
});
