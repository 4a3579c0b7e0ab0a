/*
 * Walks through the whole way of a send, from the choice of a token or NFT to the recipient, the
 * amount and the summary, without confirming anything. The token is taken first, and its steps
 * test wrong addresses and amounts beyond reach. The NFT then goes the same way without an amount
 * page, and must not inherit the recipient. The price of USDC is fixed before the login, as the
 * amounts typed in rupiah depend on it.
 */
import { expect } from '@playwright/test';
import { journey } from './frame/journey.ts';
import { logIn } from './frame/logIn.ts';
import { setsUpWallet } from './frame/ownWallet.ts';

journey('Sari chooses what she sends from her web3 wallet, to whom, and how much', async ({ customer, exchange }) => {
  const sari = await exchange.hasSari();
  await exchange.setsPrices({ ETH: 60_000_000, USDC: 16_000 });
  await logIn(customer, sari);
  await setsUpWallet(customer);
  const { page } = customer;
  const addressOf = async (email: string) => (await exchange.accountOf(email)).web3Wallet!.addresses!.evm;
  const [own, friend] = [await addressOf(sari.email), await addressOf('budi@dovra.test')];
  const shown = (testID: string | RegExp) => page.getByTestId(testID).filter({ visible: true });
  const field = shown('address-search-bar-input');

  await customer.presses('Send');
  await customer.takePicture('tokens to send');
  await shown('lbl-USDC-Ethereum').click();
  await customer.sees('Who gets it?');
  await customer.sees('Your own wallet');

  // The case of letters in an EVM address is only a checksum, so her own address in small letters
  // is still her own.
  await field.fill(own.toLowerCase());
  await shown('btn-sent-to').click();
  await customer.sees('This is your own address. Choose another one.');
  // One character too many: 43 where an address has 42.
  await field.fill(`${friend}0`);
  await shown('btn-sent-to').click();
  await customer.sees("This address doesn't work on this network. Check it, letter by letter.");

  // What stands in the field at the press is checked, and nothing else can get there meanwhile.
  await exchange.plans({ url: '/address/validate', delay: 1500 });
  // The spaces around the address have to be dropped, as the next page shows it without them.
  await field.fill(` ${friend} `);
  await shown('btn-sent-to').click();
  await expect(field).not.toBeEditable();
  await expect(shown('lbl-recipient-address')).toHaveText(friend);

  await shown('currency-toggler').click();
  // The amount is now typed in rupiah: 100.000 at 16.000 for one USDC makes 6,25.
  for (const key of '100000') await shown(`pin_${key}`).click();
  await expect(shown('lbl-other-currency')).toHaveText('USDC 6,25');
  await customer.takePicture('amount');
  await shown('btn-confirm-amount').click();
  await expect(shown('lbl-send-amount')).toHaveText('USDC 6,25');
  await expect(shown('lbl-send-address')).toHaveText(friend);

  await customer.goesBack();
  for (const key of '00000') await shown(`pin_${key}`).click();
  await expect(shown('btn-confirm-amount')).toBeDisabled();
  // Sending all doesn't depend on what was typed: that amount can't be confirmed, yet this button
  // leads on with the full 500.
  await shown('btn-send-all').click();
  await expect(shown('lbl-send-amount')).toHaveText('USDC 500');

  // One of three.
  await customer.opensPage('W3WSendScreen');
  await page.getByRole('tab', { name: /^NFT/ }).filter({ visible: true }).last().click();
  await page
    .getByPlaceholder(/Search name or collection|Cari nama atau koleksi/)
    .filter({ visible: true })
    .fill('truntum');
  // The test id is matched by its beginning, so the text is needed to pick the right NFT.
  await shown(/^web3_nft_item/)
    .filter({ hasText: 'Truntum' })
    .click();
  await customer.sees('Who gets it?');
  await customer.doesNotSee('Your own wallet');
  // An address left over from the token could send the NFT to someone she didn't choose for it.
  // The second argument of expect is what the report shows if this fails.
  await expect(field, 'whom the tokens were for').toHaveValue('');
  await field.fill(friend);
  await shown('btn-sent-to').click();
  await customer.sees({ en: 'Truntum (x1)', id: 'Truntum (x1)' });
});
