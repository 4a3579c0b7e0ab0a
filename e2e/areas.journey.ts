/*
 * Checks that the app reopens in the area the customer chose last, and that a link into another
 * area does not change that choice.
 */
import { journey } from './frame/journey.ts';

journey('A customer changes between the areas and finds the app where it was left', async ({ customer }) => {
  await customer.opens();
  await customer.presses('Skip');
  await customer.isOnTab('Exchange');
  // Exchange comes last on purpose: the link checks below expect it to be the area to which the
  // app returns.
  for (const area of ['Pro', 'Web3', 'Exchange']) {
    await customer.presses(area);
    await customer.isOnTab(area);
    await customer.reloads();
    await customer.isOnTab(area);
    await customer.opens();
    await customer.isOnTab(area);
  }
  await customer.isOnTab('Home');

  // A link is a visit: the area in which the customer lives stays the same.
  await customer.opens('/pro/market');
  await customer.isOnTab('Markets');
  await customer.presses('Home');
  await customer.presses('Exchange');
  await customer.isOnTab('Home');
  await customer.opens('/web3wallet');
  await customer.isOnTab('Web3');
  await customer.presses('Inbox');
  await customer.presses('Back');
  await customer.isOnTab('Web3');
  await customer.opens();
  await customer.isOnTab('Exchange');
});
