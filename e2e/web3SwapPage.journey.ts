import { expect } from '@playwright/test';
import type { Customer } from './frame/customer.ts';
import { journey } from './frame/journey.ts';
import { logIn } from './frame/logIn.ts';
import { setsUpWallet } from './frame/ownWallet.ts';

const shown = ({ page }: Customer, testID: string) => page.getByTestId(testID).filter({ visible: true });

async function opensSwaps(customer: Customer) {
  await shown(customer, 'btn-swap-menu').click();
  await customer.sees('How swaps work');
  await customer.presses('Got it');
}

async function takes(customer: Customer, side: 'spend' | 'get', symbol: string, name: string) {
  await shown(customer, `btn-select-${side}-token`).click();
  await shown(customer, 'search-bar-text-input').fill(symbol);
  await shown(customer, `item-${side}-token-${name}`).first().click();
}

journey('Sari swaps dollars, which need her permission first', async ({ customer, exchange }) => {
  const { page } = customer;
  await logIn(customer, await exchange.hasSari());
  await setsUpWallet(customer);
  await opensSwaps(customer);
  await takes(customer, 'spend', 'USDC', 'USD Coin');
  await takes(customer, 'get', 'LINK', 'Chainlink');
  await shown(customer, 'input-spend-token-value').fill('100');
  await expect(shown(customer, 'lbl-get-token-value')).toBeVisible();
  await customer.takePicture('form');

  // However the decimals are marked, they stay decimals.
  for (const typed of ['0.5', '0,5']) {
    await shown(customer, 'btn-slippage-setting').click();
    await page.getByTestId('input-slippage').fill(typed);
    await customer.takePicture('slippage');
    await page.getByTestId('btn-save').click();
    await expect(shown(customer, 'btn-slippage-setting')).toHaveText('0,5%');
  }

  await exchange.plans({ url: '/swap/evm/quote', status: 503 });
  await customer.sees("We couldn't load the price.");
  await expect(shown(customer, 'btn-swap-continue')).toBeDisabled();
  await customer.doesNotSee("We couldn't load the price.");
  await shown(customer, 'btn-swap-continue').click();

  const confirm = shown(customer, 'btn-confirm');
  await expect(confirm).toBeEnabled();
  await shown(customer, 'btn-slippage-setting').click();
  await page.getByTestId('input-slippage').fill('1');
  await page.getByTestId('btn-save').click();
  await expect(confirm).toBeDisabled();
  await expect(confirm).toBeEnabled();
  const fee = shown(customer, 'item-est-total-blockchain-fee');
  const usual = await fee.textContent();
  await shown(customer, 'select-processing-speed').click();
  await customer.takePicture('speeds');
  await page.getByTestId('item-fast-gas-fee').or(page.getByTestId('item-cepat-gas-fee')).click();
  await expect(fee).not.toHaveText(usual!);
  await customer.takePicture('confirmation');
  await confirm.click();
  await customer.typesPin('280945');
  await customer.sees('Waiting for permission to swap USDC');
  await customer.takePicture('permission');
  await customer.sees("We're swapping USDC for LINK");
});
