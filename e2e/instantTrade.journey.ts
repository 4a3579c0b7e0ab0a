import { expect } from '@playwright/test';
import type { AccountFields } from '../sandbox/exchange.ts';
import type { Customer } from './frame/customer.ts';
import { journey } from './frame/journey.ts';
import { logIn } from './frame/logIn.ts';

const verified: Partial<AccountFields> = {
  kyc: { status: 'approved', reason: '', data: { full_name: 'Sari Lestari' } },
  balances: { IDR: '1000000' },
};

/** On the keypad of an amount. */
async function typesAmount(customer: Customer, amount: string) {
  for (const key of amount) await customer.page.getByTestId(`pin_${key}`).filter({ visible: true }).click();
}

journey('Buys Bitcoin at once', async ({ customer, exchange }) => {
  const sari = await exchange.hasCustomer(verified);
  await exchange.setsPrices({ BTC: 1_000_000_000 });
  await logIn(customer, sari);
  await customer.opens('/buy/btc');
  await customer.sees('Rp 1.002.000.000');
  await customer.sees('Rp 1.000.000');

  await typesAmount(customer, '100000');
  const amount = customer.page.getByLabel('Rp', { exact: true });
  await expect(amount).toHaveValue('100.000');
  await customer.presses('Type the amount in Bitcoin');
  await expect(customer.page.getByLabel('BTC', { exact: true })).toHaveValue('0,00009981');
  await customer.presses('Type the amount in Rupiah');
  await expect(amount).toHaveValue('100.000');

  await customer.presses('Continue');
  await customer.sees("You're buying");
  await customer.presses('Tax and fee');
  await customer.sees('Tax (0,11%)');
  await customer.page.getByRole('button', { name: /Buy now|Beli sekarang/ }).dblclick();
  await customer.sees('You bought 0,00009967 Bitcoin');
  await customer.presses('OK');
  await customer.isOnTab('Wallet');
  expect((await exchange.accountOf(sari.email)).balances).toEqual({ IDR: '900000', BTC: '0.00009967' });

  await customer.goesBack();
  await customer.doesNotSee('Buy now');
});
