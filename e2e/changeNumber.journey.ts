/*
 * Follows a request for a new phone number through a refused entry, a photo, a failed sending and
 * a second try, up to the ticket that support receives. The customer logs in with a code read from
 * the last message to her registered number, so that number must be her own.
 */
import { expect } from '@playwright/test';
import { journey } from './frame/journey.ts';
import { logIn } from './frame/logIn.ts';

journey('Sari asks for a new phone number', async ({ customer, exchange, language }) => {
  // The milliseconds of the clock give each run its own number, so the last message to it is not
  // one from an earlier run.
  const registered = `628${Date.now()}`;
  const sari = await exchange.hasCustomer({
    phone_number: registered,
    kyc: { status: 'approved', reason: '', data: { full_name: 'Sari Lestari', id_type: 'KTP' } },
  });
  await logIn(customer, sari, async () => (await exchange.lastMessageTo(registered)).code!);

  await customer.opens('/settings/account');
  await customer.presses('Change phone number');
  await customer.sees(`+${registered}`);
  await customer.types('New phone number', '0812');
  await customer.types('Why do you want to change it?', 'My old phone was STOLEN <img src=x>');
  await customer.sees('Check the phone number');
  await customer.cannotPress('Continue');
  await customer.types('New phone number', '+62 813-1234-5678');
  await customer.presses('Continue');

  await customer.presses('Take a photo');
  await customer.presses('Take a photo');
  await exchange.plans({ url: '/api/v2/tickets', status: 500 });
  await customer.presses('Continue');
  await customer.sees("We couldn't send your request. Your answers and your photo are kept. Try again.");
  await customer.goesBack();
  await customer.sees(`+${registered}`);
  // The message lies over the button.
  await customer.doesNotSee("We couldn't send your request. Your answers and your photo are kept. Try again.");
  await customer.presses('Continue');
  await customer.presses('Continue');
  await customer.sees('We have your request');

  // Her email keeps out the tickets of other customers. An empty `others` shows that the failed
  // sending and its repeat made one ticket between them.
  const [ticket, ...others] = (await exchange.tickets()).filter(({ fields }) => fields.email === sari.email);
  expect(others).toEqual([]);
  expect(ticket!.subject).toBe(
    {
      en: '[DOVRA] CHANGE PHONE NUMBER REQUEST',
      id: '[DOVRA] PERMINTAAN PENGGANTIAN NOMOR TELEPON',
    }[language],
  );
  // The ticket holds the new number as bare digits with 62 in front. The reason arrives in lower
  // case and without its image tag; the space before the tag stays, which is why the expected text
  // ends in one.
  for (const part of ['Sari Lestari', registered, '<b>6281312345678</b>', '<b>my old phone was stolen </b>']) {
    expect(ticket!.fields.description).toContain(part);
  }
  expect(ticket!.attachments).toHaveLength(1);

  await customer.presses('Done');
  await customer.opens('/settings/account');
  await customer.presses('Change phone number');
  await customer.sees("You've just asked for a new number. You can ask again after 24 hours.");
});
