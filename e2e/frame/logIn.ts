import type { Account } from '../../sandbox/exchange.ts';
import type { Customer } from './customer.ts';

/**
 * Takes a customer through the log-in and a first PIN, for journeys that begin after both. Whoever has a phone number or
 * an authenticator also needs a code.
 */
export async function logIn(customer: Customer, { email, password }: Account, code?: () => Promise<string>) {
  await customer.opens('/login/email');
  await customer.types('Email', email);
  await customer.types('Password', password);
  await customer.presses('Log in');
  if (code) await customer.types('6-digit code', await code());
  await choosePin(customer);
}

export async function choosePin(customer: Customer) {
  for (const title of ['Choose a 6-digit PIN', 'Enter your PIN again']) {
    await customer.sees(title);
    await customer.typesPin('280945');
  }
  await customer.sees('Did a friend invite you?');
}
