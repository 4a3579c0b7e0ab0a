import type { Account } from '../../sandbox/exchange.ts';
import type { Customer } from './customer.ts';

/** Takes a customer through the log-in and a first PIN, for journeys that begin after both. */
export async function logIn(customer: Customer, { email, password }: Account) {
  await customer.opens('/login/email');
  await customer.types('Email', email);
  await customer.types('Password', password);
  await customer.presses('Log in');
  await customer.sees('Choose a 6-digit PIN');
  for (const digit of '280945280945') await customer.presses(digit);
  await customer.sees('This device is protected');
  await customer.doesNotSee('This device is protected');
}
