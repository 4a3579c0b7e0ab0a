/*
 * Leads a customer to the deletion of her account, past a balance that cannot be loaded, money
 * that is still there, and a request that fails to send. The exchange is changed between the steps
 * while the app stays open, so the app has to ask again instead of relying on what it knew. One
 * ticket must come out of it all.
 */
import { expect } from '@playwright/test';
import { journey } from './frame/journey.ts';
import { logIn } from './frame/logIn.ts';

journey('Sari takes out her money and asks to delete her account', async ({ customer, exchange }) => {
  const sari = await exchange.hasCustomer({
    kyc: { status: 'approved', reason: '', data: { full_name: 'Sari Lestari', id_type: 'KTP' } },
    balances: { IDR: '20000', BTC: '0.00002' },
  });
  await logIn(customer, sari);

  // Planned for so many requests that repeated tries by the app cannot outlast it; only `recovers`
  // ends it.
  await exchange.plans({ url: '/v3/wallet/balances', status: 500, times: 1000 });
  await customer.opens('/settings/account');
  await customer.presses('Delete account');
  await customer.presses('Delete my account');
  await customer.sees("We couldn't load your balance. Try again.");
  await exchange.recovers();
  await customer.presses('Delete my account');
  await customer.sees('Take your money with you');

  await customer.presses('Got it');
  // She has sold and taken out everything on another device meanwhile.
  await exchange.pays(sari, { IDR: '50000' });
  await customer.presses('Delete my account');
  await customer.presses('Another reason');
  // Four characters are too few for a reason, while the eight of the next entry are enough.
  await customer.types('Tell us in a few words', 'Bye!');
  await customer.cannotPress('Continue');
  await customer.types('Tell us in a few words', 'Good bye');
  await customer.presses('Continue');
  await customer.sees('What happens next');
  // `all` does not wait for elements, so the heading has to be seen first. Continue is tried
  // before each tick, which proves that it stays shut until the last box is ticked.
  for (const consequence of await customer.page.getByRole('checkbox').all()) {
    await customer.cannotPress('Continue');
    await consequence.click();
  }
  await customer.presses('Continue');
  await customer.presses('Take a photo');
  await customer.presses('Take a photo');
  await customer.sees('Continue');
  // The camera has given its photo, and does not open again.
  await customer.goesForward();
  await customer.presses('Continue');
  await customer.sees('Check your request');
  await exchange.plans({ url: '/api/v2/tickets', status: 503 });
  await customer.swipes('Delete account');
  await customer.sees("We couldn't send your request. Your answers and your photo are kept. Try again.");
  await customer.presses('Close');
  await customer.swipes('Delete account');
  await customer.sees('We have your request');
  await customer.goesBack();
  await customer.doesNotSee('We have your request');
  // Opened afresh, the deletion leads straight to the confirmation instead of asking everything a
  // second time.
  await customer.opens('/settings/account');
  await customer.presses('Delete account');
  await customer.sees('We have your request');

  const tickets = (await exchange.tickets()).filter(({ fields }) => fields.email === sari.email);
  expect(tickets).toHaveLength(1);
  expect(tickets[0]!.fields.description).toContain('<b>Good bye</b>');
  await customer.presses('Log out');
  await customer.sees('Log in with email');
});
