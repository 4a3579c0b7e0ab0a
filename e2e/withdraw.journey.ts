/*
 * Follows rupiah out of the exchange, from adding a bank account to the code that releases the
 * money, and then through answers that get lost. What the screen says is compared with the
 * exchange's own books, since a withdrawal may have happened although the app heard nothing.
 * Failures are planned after the code has been asked for, so that they meet the request that
 * carries it. Each journey starts with a million rupiah, which makes the sums easy to follow.
 */
import { expect } from '@playwright/test';
import type { Customer } from './frame/customer.ts';
import { journey } from './frame/journey.ts';
import { logIn } from './frame/logIn.ts';

/**
 * The amount is entered on the app's own keypad, one press for each character: 200000 is pin_2 and
 * then pin_0 five times. Separators have no place in it.
 */
async function typesAmount(customer: Customer, amount: string) {
  for (const key of amount) await customer.page.getByTestId(`pin_${key}`).filter({ visible: true }).click();
}

journey('Sari adds a bank account and withdraws', async ({ customer, exchange }) => {
  const { page } = customer;
  const sari = await exchange.hasCustomer({
    kyc: { status: 'approved', reason: '', data: { full_name: 'Sari Lestari' } },
    channel: 'email',
    freeWithdrawals: 1,
    balances: { IDR: '1000000' },
  });
  await logIn(customer, sari);
  await customer.opens('/wallet/idr');
  await customer.presses('Withdraw');
  await customer.presses('Withdraw rupiah');
  await customer.sees('Good to know');
  await customer.presses('Got it');
  await customer.sees('No account yet');
  await customer.sees('You can withdraw to an e-wallet too');

  await customer.presses('Add account');
  await page.getByTestId('input-search-bank-name').fill('mandiri');
  await page.getByTestId('btn-MANDIRI').click();
  // The holder is filled in from the verified name, not typed.
  await expect(page.getByTestId('input-account-holder-name')).toHaveValue('Sari Lestari');
  // The number begins with 08 as Indonesian mobile numbers do, which is why the app asks before it
  // saves.
  await page.getByTestId('input-account-number').fill('0812-3456-7890');
  await customer.presses('Save account');
  await customer.sees('Is this a phone number?');
  await customer.presses("It's an account number");
  await customer.sees('Account saved');
  await customer.presses('Got it');
  await customer.sees('Being checked');
  await page.getByTestId('card-bank-MANDIRI').click();
  await customer.sees('The bank is still checking this account');

  // Time passes at the exchange, not on the page, so the page needs a refresh to learn of the
  // approval.
  await exchange.letsPass({ minutes: 1 });
  await customer.pullsToRefresh();
  await customer.doesNotSee('Being checked');
  await page.getByTestId('card-bank-MANDIRI').click();
  await customer.presses('100%');
  await page.getByTestId('btn-confirm-amount').click();
  const received = page.getByTestId('lbl-received');
  // The free withdrawal is in use from the start: the fee is struck through and the whole amount
  // arrives. Without it, 1.000.000 - 6.500 = 993.500.
  await expect(received).toHaveText('Rp 1.000.000');
  const fee = page.getByText('- Rp 6.500');
  await expect(fee).toHaveCSS('text-decoration-line', 'line-through');
  await page.getByTestId('toggleFreeWithdrawal').click();
  await expect(received).toHaveText('Rp 993.500');
  await expect(fee).toHaveCSS('text-decoration-line', 'none');

  // Two quick presses have to count as one withdrawal.
  await page.getByTestId('btn-withdraw-now').dblclick();
  await customer.sees('Enter your OTP');
  await page.keyboard.type((await exchange.lastMessageTo(sari.email)).code!);
  await customer.sees('Your rupiah are on their way');
  // The fee comes out of the amount, not on top of it, so the whole million is gone. An empty
  // balance has no entry, rather than one of 0.
  expect((await exchange.accountOf(sari.email)).balances.IDR).toBeUndefined();
  await customer.goesBack();
  await customer.sees('Total asset value');

  // The bank's refusal brings back the full million, fee included.
  await exchange.settlesWithdrawal(sari, false);
  expect((await exchange.accountOf(sari.email)).balances.IDR).toBe('1000000');
  await customer.opens('/transactions');
  await customer.sees('Balance not deducted');
});

journey('A withdrawal whose answer is lost happens once', async ({ customer, exchange }) => {
  const { page } = customer;
  const sari = await exchange.hasCustomer({
    kyc: { status: 'approved', reason: '', data: { full_name: 'Sari Lestari' } },
    channel: 'email',
    balances: { IDR: '1000000' },
    payouts: [
      {
        id: 'account-1',
        bank_id: 'BRI',
        account_number: '1234567890',
        fullname: 'Sari Lestari',
        verification_status: 'approved',
        verification_status_comment: '',
      },
    ],
  });
  await logIn(customer, sari);
  await customer.opensPage('WithdrawScreenV2');
  await customer.presses('Got it');
  await page.getByTestId('card-bank-BRI').click();
  await typesAmount(customer, '200000');
  await page.getByTestId('btn-confirm-amount').click();
  await page.getByTestId('btn-withdraw-now').click();
  await customer.sees('Enter your OTP');
  await exchange.plans({ url: '/v3/fund/withdraw', loseAnswer: true });
  await page.keyboard.type((await exchange.lastMessageTo(sari.email)).code!);
  await customer.sees('Your rupiah are on their way');
  await customer.doesNotSee('No internet connection');
  // Taken once: 1.000.000 - 200.000 = 800.000. A repeated request would have left 600.000.
  expect((await exchange.accountOf(sari.email)).balances.IDR).toBe('800000');
  const withdrawals = async () => (await exchange.does(sari, 'GET', '/v1/wallet/history/list?txType=withdraw')).payload;
  expect(await withdrawals()).toHaveLength(1);
  await customer.goesBack();
  await customer.isOnTab('Home');

  // This time nobody can look it up either.
  await customer.opensPage('WithdrawScreenV2');
  await page.getByTestId('card-bank-BRI').click();
  await typesAmount(customer, '100000');
  await page.getByTestId('btn-confirm-amount').click();
  await page.getByTestId('btn-withdraw-now').click();
  await customer.sees('Enter your OTP');
  await exchange.plans({ url: '/v3/fund/withdraw', isWhole: true, loseAnswer: true });
  // The app looks in the history when an answer is missing. With that closed too, it has to admit
  // that it doesn't know, and claim neither success nor failure.
  await exchange.plans({ url: '/wallet/history', email: sari.email, status: 500, times: 1000 });
  await page.keyboard.type((await exchange.lastMessageTo(sari.email)).code!);
  await customer.sees("We can't confirm this yet");
  await customer.presses('Got it');
  // The check below reads the same history for the same customer, so the failures have to end
  // first.
  await exchange.recovers();
  // One from before and one from now: the uncertain withdrawal did happen, and just once.
  expect(await withdrawals()).toHaveLength(2);
  await customer.goesBack();
  await customer.isOnTab('Home');
  // The form is gone, so there is no button left with which to send the same withdrawal again.
  await expect(page.getByTestId('btn-withdraw-now')).toHaveCount(0);
});
