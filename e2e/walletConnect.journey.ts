/*
 * Connects dapps to the customer's own wallet by a copied link, and checks what each request shows
 * her and what the dapp hears back. The dapp runs in a second page of the same browser context:
 * the test presses a button there, answers in the app, then reads the dapp's list of answers. A
 * dapp has to be connected before it can ask, and the wallet has to be set up before that. The
 * first journey covers honest requests, the second those that try to mislead.
 */
import { expect, type Page } from '@playwright/test';
import type { Customer } from './frame/customer.ts';
import type { ExchangeDesk } from './frame/exchange.ts';
import { journey } from './frame/journey.ts';
import { logIn } from './frame/logIn.ts';
import { setsUpWallet } from './frame/ownWallet.ts';

const PIN = '280945';

/** A dapp in a window of its own, as on another screen. */
async function opensDapp({ page }: Customer, { url }: ExchangeDesk, name: string): Promise<Page> {
  const dapp = await page.context().newPage();
  await dapp.goto(url.replace('127.0.0.1', `${name}.localhost`));
  await dapp.locator('[data-is-ready]').waitFor();
  return dapp;
}

/** Copies the dapp's link there, and pastes it in the app. */
async function pastesLink(customer: Customer, dapp: Page) {
  await dapp.getByRole('button', { name: 'Connect by WalletConnect' }).click();
  // Waits until the link is there; reading the field straight after the press could give an empty
  // text.
  await expect(dapp.getByLabel('Link')).toHaveValue(/^wc:/);
  const link = await dapp.getByLabel('Link').inputValue();
  // The browser lets only a focused page write to the clipboard, and the dapp's page was in front
  // until now.
  await customer.page.bringToFront();
  await customer.presses('Connect a dapp');
  await customer.page.evaluate((text) => navigator.clipboard.writeText(text), link);
  await customer.presses('Paste link');
}

const asks = (dapp: Page, what: string) => dapp.getByRole('button', { name: what, exact: true }).click();
/**
 * Finds the answer as part of a list item, and takes the last one that fits. The long wait leaves
 * time for the way between the two pages.
 */
const hears = (dapp: Page, answer: RegExp | string) =>
  expect(dapp.getByRole('listitem').filter({ hasText: answer }).last()).toBeVisible({ timeout: 30_000 });

/**
 * Expects a request to be open in the app. The slide alone signs nothing: the PIN has to follow.
 */
async function confirms(customer: Customer) {
  await customer.swipes('Slide to confirm');
  await customer.typesPin(PIN);
}

journey(
  'Sari connects a dapp on another screen, and signs only what she has read',
  async ({ customer, exchange, context }) => {
    await context.grantPermissions(['clipboard-read', 'clipboard-write']);
    const sari = await exchange.hasSari();
    await logIn(customer, sari);
    await setsUpWallet(customer);
    // Read after the setup, as the account has no addresses before it. The dapp must later show
    // this very address.
    const { evm } = (await exchange.accountOf(sari.email)).web3Wallet!.addresses!;

    const dapp = await opensDapp(customer, exchange, 'pasar');
    await pastesLink(customer, dapp);
    await customer.sees('Connect to Pasar Seni?');
    await customer.sees(new URL(dapp.url()).host);
    await customer.presses('Connect');
    await customer.typesPin(PIN);
    await customer.sees('Total web3 balance');
    await expect(dapp.getByText(`Connected: ${evm}`)).toBeVisible();

    await asks(dapp, 'Sign a message');
    await customer.sees('Halo! This only shows that the wallet is yours.');
    await confirms(customer);
    await hears(dapp, 'Sign a message: Signature fits');
    await asks(dapp, 'Sign an offer');
    await customer.sees('Message');
    await confirms(customer);
    await hears(dapp, 'Sign an offer: Signature fits');

    // Asked twice, to see both ends: a rejection reaches the dapp as a refusal, and only the
    // confirmed payment yields a hash.
    await asks(dapp, 'Pay 0.01 ETH');
    await customer.sees('- ETH 0,01');
    await customer.presses('Reject');
    await hears(dapp, 'Pay 0.01 ETH: refused');
    await asks(dapp, 'Pay 0.01 ETH');
    await customer.sees('- ETH 0,01');
    await confirms(customer);
    await customer.sees('Signed. The transaction is on its way.');
    await hears(dapp, /Pay 0.01 ETH: Hash 0x[\da-f]{64}/);

    await asks(dapp, 'Sign on Solana');
    await customer.sees('Halo dari Solana');
    await confirms(customer);
    await hears(dapp, 'Sign on Solana: Signature fits');
    // Here she confirms nothing: the dapp hears of the new chain and gets its answer by itself.
    // The unknown request below is likewise refused without her.
    await asks(dapp, 'Change the network');
    await hears(dapp, 'chainChanged: 10');
    await hears(dapp, 'Network changed');
    await asks(dapp, 'Ask for something unknown');
    await hears(dapp, 'Ask for something unknown: refused');

    // She finds it again after a start of the app, and sends it away.
    await customer.reloads();
    await customer.presses('Connect a dapp');
    await customer.presses('Connected sites: 1');
    await customer.sees('These sites see your wallet addresses. Disconnect those that you no longer use.');
    await customer.presses('Disconnect Pasar Seni');
    await customer.sees('Pasar Seni is disconnected');
    // The end of the connection must reach the dapp too, and not only vanish from the list in the
    // app.
    await expect(dapp.getByText('Not connected')).toBeVisible();
  },
);

journey('A thief gets no signature by a trick', async ({ customer, exchange, context }) => {
  await context.grantPermissions(['clipboard-read', 'clipboard-write']);
  await logIn(customer, await exchange.hasSari());
  await setsUpWallet(customer);
  const thief = await opensDapp(customer, exchange, 'hadiah');
  // Planned before the link is pasted, since the answer is needed while connecting. It names
  // another origin than the dapp's own and still says it is no scam, so the warning below must not
  // hang on isScam alone.
  await exchange.plans({
    url: '/verify/attestation',
    status: 200,
    body: { origin: 'http://elsewhere.example', isScam: false },
  });
  await pastesLink(customer, thief);
  await customer.sees('Connect to Dovra?');
  await customer.sees('elsewhere.example');
  await customer.sees('This site may be after your money');
  // The warning doesn't forbid the connection, and the requests that follow need it.
  await customer.presses('Connect');
  await customer.typesPin(PIN);
  await customer.sees('Total web3 balance');

  await asks(thief, 'Ask twice');
  await customer.sees('First');
  // Two requests arrive together, but the second must wait unseen until the first is answered.
  // Otherwise a confirmation could land on the wrong one.
  await customer.doesNotSee('Second');
  await customer.presses('Reject');
  await customer.sees('Second');
  await hears(thief, 'Ask twice: refused');
  await confirms(customer);

  await asks(thief, 'Ask for all USDC');
  await customer.sees({ en: 'It could take everything', id: 'Semuanya bisa diambil' });
  await customer.presses('Reject');
  await asks(thief, 'Sell everything for nothing');
  await customer.sees('Tokens may leave your wallet');
  await customer.presses('Reject');
  await asks(thief, 'Send an endless word');
  await customer.sees('Read on to sign');
  await customer.presses('Reject');
  // This one is never put before her: the dapp hears the refusal although she pressed nothing.
  await asks(thief, 'Hide a transaction in a message');
  await hears(thief, 'Hide a transaction in a message: refused');
  await asks(thief, 'Log in elsewhere');
  // The message names another host than the site that asks, and she must be told before she can
  // sign.
  await customer.sees('This message is for pasar.localhost');
  await customer.presses('Reject');
  await hears(thief, 'Log in elsewhere: refused');
});
