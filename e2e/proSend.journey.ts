/*
 * Takes money out of Pro: USDT to an outside address or to a username, and rupiah to a bank
 * account. Each journey pays into Pro before logging in, so the sums can be worked out exactly and
 * checked after each send. Confirming leads to a code, which provesIt reads from the exchange's
 * last message once the field is on the page. Lost and late answers are planned just before the
 * step that they should hit.
 */
import { expect } from '@playwright/test';
import type { Customer } from './frame/customer.ts';
import type { ExchangeDesk } from './frame/exchange.ts';
import { journey } from './frame/journey.ts';
import { logIn } from './frame/logIn.ts';

/** Exists on TRON only. */
const ADDRESS = 'TJRabPrwbZy45sbavfcjinPJC18kjpRTv8';
/**
 * A second address on the same network, to see that the details of one recipient don't turn up for
 * another.
 */
const OTHER_ADDRESS = 'TR7NHqjeKQxGTCi8q8ZY4pL8otSzgjLj6t';

/**
 * Takes the customer first and gives back a lookup by test id, so each journey names its page just
 * once.
 */
const shownIn =
  ({ page }: Customer) =>
  (testID: string) =>
    page.getByTestId(testID).filter({ visible: true });

/** Types the code that the exchange has sent. */
async function provesIt(customer: Customer, exchange: ExchangeDesk, { email }: { email: string }) {
  const field = shownIn(customer)('pin_input');
  await field.waitFor();
  await field.fill((await exchange.lastMessageTo(email)).code!);
}

journey('Sari sends USDT out of Pro', async ({ customer, exchange }) => {
  const shown = shownIn(customer);
  const sari = await exchange.hasSari();
  await exchange.paysIntoPro(sari, { USDT: '2000', IDR: '1000000' });
  await logIn(customer, sari);
  await customer.opens('/pro/wallet');
  await shown('btn-send').click();
  await shown('btn-withdraw-crypto').click();
  // Several matches may be visible, and Playwright would refuse to choose, so the last one is
  // taken.
  await expect(shown('lbl-available-USDT').last()).toHaveText('2.000');
  await shown('et-search').fill('usdt');
  await customer.presses('Tether');

  await shown('input-recipient').fill(ADDRESS);
  await shown('btn-network').click();
  await customer.presses('Ethereum');
  // The address stays in the field while the network changes, and is judged anew for each network.
  await customer.sees("This isn't an address on Ethereum");
  await shown('btn-network').click();
  await customer.presses('TRON');
  await shown('et-amount').fill('2000');
  // 2,000 less the fee of 0.9 leaves 1,999.1.
  await customer.sees('With the fee, you can send up to USDT 1.999,1.');
  await shown('et-amount').fill('100,5');
  await shown('btn-continue').click();
  await customer.sees("Recipient's details");
  await shown('input-fullname').fill('Dewi Lestari');
  await shown('input-residential-address').fill('Jl. Kenanga 3, Bandung');
  await shown('btn-submit').click();
  await customer.sees('Check your send');
  // Another address has another owner.
  await shown('btn-cancel').click();
  await shown('input-recipient').fill(OTHER_ADDRESS);
  await shown('btn-continue').click();
  await expect(shown('input-fullname')).toHaveValue('');
  await customer.goesBack();
  await shown('input-recipient').fill(ADDRESS);
  await shown('btn-continue').click();
  // The details are kept by address: empty for the new one, back again for the first.
  await expect(shown('input-fullname')).toHaveValue('Dewi Lestari');
  await shown('btn-submit').click();
  await expect(shown('lbl-confirm-amount')).toHaveText('USDT 100,5');
  await customer.sees('USDT 0,9');
  // The fee comes on top of the amount: 100.5 + 0.9 = 101.4.
  await expect(shown('lbl-total')).toContainText('USDT 101,4');
  // A double press must not send twice. The balance shows it below: 2,000 − 101.4 = 1,898.6.
  await shown('btn-confirm').dblclick();

  // A wrong code must leave the field open for the right one.
  await shown('pin_input').fill('000000');
  await customer.sees("That code doesn't match. Check the latest message.");
  await provesIt(customer, exchange, sari);
  await customer.sees('USDT 100,5 is on its way');
  await shown('btn-ok').click();
  await customer.doesNotSee('USDT 100,5 is on its way');
  await customer.goesBack();
  // Back after a finished send must not lead into its form again.
  await customer.doesNotSee('Send crypto');
  await customer.opens('/pro/wallet');
  await expect(shown('lbl-total-USDT')).toHaveText('1.898,6');
  await shown('btn-send').click();
  await shown('btn-withdraw-crypto').click();

  // To a friend it costs nothing, and it happens once although the answer is lost.
  await customer.presses('Tether');
  await shown('input-recipient').fill('@budi');
  await customer.sees('Budi Santoso');
  await shown('btn-max').click();
  await shown('btn-personal-message').click();
  // The double space and the line break each become one space, as the check screen shows.
  await shown('input-message').fill('Makasih  ya,\nBudi!');
  await shown('btn-save-message').click();
  await shown('btn-continue').click();
  await customer.sees('Makasih ya, Budi!');
  // With no fee to set aside, the maximum is the whole balance.
  await expect(shown('lbl-confirm-amount')).toHaveText('USDT 1.898,6');
  await shown('btn-confirm').click();
  // Planned before the code goes in, because that is what confirms the withdrawal.
  await exchange.plans({ url: 'confirm-withdrawal', loseAnswer: true });
  await provesIt(customer, exchange, sari);
  await customer.sees('USDT 1.898,6 is on its way');
  await customer.presses('See history');
  // One row with this amount means one send. The exact match passes over texts that have the
  // currency in them.
  await expect(customer.page.getByText('1.898,6', { exact: true })).toHaveCount(1);
  await customer.sees('100,5');
});

journey('Sari goes on before the codes for a send are asked for', async ({ customer, exchange }) => {
  const shown = shownIn(customer);
  const sari = await exchange.hasSari();
  await exchange.paysIntoPro(sari, { USDT: '2000' });
  await logIn(customer, sari);
  await customer.opens('/pro/wallet');
  await customer.opensPage('ProSendAssetFormScreen', { symbol: 'USDT' });
  await shown('input-recipient').fill('@budi');
  await customer.sees('Budi Santoso');
  await shown('et-amount').fill('50');
  await shown('btn-continue').click();
  // Holds the answer back for three seconds, long enough to leave the check screen and type a
  // price in Trade before the code is asked for.
  await exchange.plans({ url: 'create-offchain-withdrawal', delay: 3000 });
  await shown('btn-confirm').click();
  await customer.goesBack();
  await customer.presses('Trade');
  await shown('et-trade-price').fill('1000000');
  await shown('pin_input').waitFor();
  // The code screen came up over Trade, so going back has to uncover the form as it was.
  await customer.goesBack();
  // What she was about to order is still there.
  await expect(shown('et-trade-price')).toHaveValue('1.000.000');
});

journey('Sari withdraws rupiah out of Pro', async ({ customer, exchange }) => {
  const shown = shownIn(customer);
  const { email } = await exchange.hasSari();
  const account = { bank_id: 'BRI', account_number: '1234567890', fullname: 'Sari Lestari' };
  const approved = { id: 'account-1', verification_status: 'approved' as const, verification_status_comment: '' };
  // The same email again, now with a bank account that is already approved, so the withdrawal can
  // go to it at once.
  const sari = await exchange.hasCustomer({ email, payouts: [{ ...account, ...approved }] });
  await exchange.paysIntoPro(sari, { USDT: '2000', IDR: '1000000' });
  await logIn(customer, sari);
  // The wallet outside Pro has its own rupiah. They must be the same at the end, since this money
  // leaves from Pro.
  const before = (await exchange.accountOf(email)).balances.IDR;
  await customer.opens('/pro/wallet');
  await shown('btn-send').click();
  await shown('btn-withdraw-idr').click();
  await customer.presses('Got it');
  await shown('card-bank-BRI').click();
  await expect(shown('lbl-balance')).toHaveText('Rp 1.000.000');
  // Goes through the string one character at a time, pressing 1 and then 0 five times.
  for (const key of '100000') await shown(`pin_${key}`).click();
  await shown('btn-confirm-amount').click();
  // Here the fee comes out of the amount: 100,000 − 6,500 = 93,500. Pro's balance falls by the
  // full 100,000, to 900,000.
  await expect(shown('lbl-received')).toHaveText('Rp 93.500');
  await shown('btn-withdraw-now').click();
  await provesIt(customer, exchange, sari);
  await customer.sees('Your rupiah are on their way');
  await shown('btn-status').click();
  await customer.sees('93.500');
  await customer.goesBack();
  await customer.isOnTab('Home');
  expect((await exchange.accountOf(email)).balances.IDR).toBe(before);
  await customer.opens('/pro/wallet');
  await expect(shown('lbl-total-IDR')).toHaveText('900.000');
});
