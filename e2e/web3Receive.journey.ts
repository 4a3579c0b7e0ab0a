/*
 * Reads and copies the addresses of her own wallet, then starts a top-up of it from her balance at
 * the exchange. What the pages show is held against the addresses that the exchange has on her
 * account. The top-up is tried with a coin the wallet can't take, with a network that is closed,
 * and with a balance that can't be loaded.
 */
import { expect } from '@playwright/test';
import { journey } from './frame/journey.ts';
import { logIn } from './frame/logIn.ts';
import { setsUpWallet } from './frame/ownWallet.ts';

journey(
  'Sari receives on her own addresses, and tops her wallet up from the exchange',
  async ({ customer, exchange }) => {
    const sari = await exchange.hasSari();
    // Bitcoin needs a balance here as well: she has some to send, and is still told that the
    // wallet doesn't support its networks.
    await exchange.pays(sari, { ETH: '1.5', USDC: '0', BTC: '0.1' });
    await logIn(customer, sari);
    await setsUpWallet(customer);
    const { page } = customer;
    // Without these permissions the browser may refuse to let the test read the clipboard back.
    await page.context().grantPermissions(['clipboard-read', 'clipboard-write']);
    // The account has these addresses only once the wallet is set up, so this can't move above
    // setsUpWallet.
    const { evm, solana } = (await exchange.accountOf(sari.email)).web3Wallet!.addresses!;

    await customer.presses('Receive');
    await customer.sees('Your Ethereum address');
    await customer.sees(solana);
    await customer.presses('Copy Ethereum address');
    await customer.sees('Your Ethereum address is copied');
    expect(await page.evaluate(() => navigator.clipboard.readText())).toBe(evm);
    await customer.presses('Show Solana code');
    await customer.sees('Receive on Solana');
    await expect(page.getByTestId('lbl-wallet-address').filter({ visible: true })).toHaveText(solana);
    await customer.goesBack();

    await customer.presses('Top up from Dovra');
    await customer.sees('From your wallet at Dovra');
    await customer.presses('Bitcoin');
    await customer.sees("Your web3 wallet doesn't support BTC's networks yet.");
    await page.keyboard.press('Escape');
    // Only Optimism is closed for ETH, and before the coin is pressed: its button must be disabled
    // while the one for Ethereum still works.
    await exchange.opensTokens({ ETH_OP: { isSendBlockchainEnabled: false } });
    await customer.presses('Ethereum');
    await expect(page.getByTestId('btn-network-Optimism')).toBeDisabled();
    await page.getByTestId('btn-network-Ethereum').click();
    await customer.sees('Available balance');
    await page.getByTestId('pin_1').filter({ visible: true }).click();
    await page.getByTestId('btn-confirm-amount').click();
    await customer.sees('Check your send');

    // Each press is answered, also when the answer is that nobody knows.
    await exchange.plans({ url: '/retail-wallet/', status: 503, times: 100 });
    await customer.opensPage('W3WReceiveAddressScreen', { tokenId: '1' });
    // The message has to be gone before the second press; otherwise the first one, still standing
    // there, would pass for the second answer.
    for (let press = 1; press <= 2; press += 1) {
      await customer.presses('Top up from Dovra');
      await customer.sees("We couldn't load your balance. Try again.");
      await customer.doesNotSee("We couldn't load your balance. Try again.");
    }
    await exchange.recovers();
    await customer.presses('Top up from Dovra');
    await customer.sees('Available balance');
  },
);
