import { expect } from '@playwright/test';
import type { LoggedRequest } from '../sandbox/exchange.ts';
import { journey } from './frame/journey.ts';
import { logIn } from './frame/logIn.ts';

journey('Sari unlocks the app and is back at the page she opened, once', async ({ customer, exchange }) => {
  const sari = await exchange.hasCustomer();
  const types = async (pin: string) => {
    for (const digit of pin) await customer.presses(digit);
  };
  const unlocksAtExchange = async () => {
    const log: LoggedRequest[] = await (await fetch(`${exchange.url}/sandbox/log`)).json();
    return log.filter(({ url }) => url.includes('/v3/user/login/pin')).length;
  };
  await logIn(customer, sari);

  await exchange.logsOut(sari);
  await customer.opens('/user/devices');
  await customer.sees('Enter your PIN');
  const before = await unlocksAtExchange();
  await types('111111');
  await customer.sees("That PIN doesn't match. Try again.");
  expect(await unlocksAtExchange()).toBe(before);
  await customer.doesNotSee("That PIN doesn't match. Try again.");
  await types('280945');
  await customer.sees('This device');

  await exchange.logsOut(sari);
  await customer.presses('Back');
  await customer.presses('Profile and settings');
  await customer.presses('Security');
  await customer.sees('Enter your PIN');
  await types('280945');
  await customer.sees('Explore');
  await customer.doesNotSee('This device');
});
