import type { Customer } from './customer.ts';

export const ACCOUNT = 'sari@mail.example';

/** Google's own window, which opens with the press: an account, or nothing and the window closed. */
export async function choosesAccount(customer: Customer, words: string, account?: string) {
  const opened = customer.page.waitForEvent('popup');
  await customer.presses(words);
  const google = await opened;
  const closed = google.waitForEvent('close');
  // The window is gone before the press is over.
  if (account)
    void google
      .getByRole('button', { name: account })
      .click()
      .catch(() => {});
  else void google.close();
  await closed;
}

/** Whoever is logged in and verified makes a web3 wallet, and stands before it. */
export async function setsUpWallet(customer: Customer) {
  await customer.opens('/web3wallet');
  await customer.presses('Set up wallet');
  await choosesAccount(customer, 'Continue', ACCOUNT);
  await customer.sees('Total web3 balance');
}
