/*
 * Takes a customer through choosing a username: too short, already taken, then free. A second
 * customer is created first to own the taken name, and the end checks that a chosen name can't be
 * chosen again.
 */
import { journey } from './frame/journey.ts';
import { logIn } from './frame/logIn.ts';

journey('Sari chooses her own username', async ({ customer, exchange }) => {
  // Up to six random characters shared by both names keep them apart from those of other runs.
  const ending = Math.random().toString(36).slice(2, 8);
  const [taken, free] = [`budi${ending}`, `sari${ending}`];
  await exchange.hasCustomer({ username: { username: `@${taken}`, version: 2 } });
  const sari = await exchange.hasCustomer();
  await logIn(customer, sari);

  await customer.opens('/settings');
  await customer.presses(sari.username.username);
  await customer.presses('Choose username');
  await customer.types('Choose your username', 'sa');
  await customer.cannotPress('Continue');

  // Typed in capitals but shown in small letters, so BUDI and budi count as one name. The refusal
  // comes only after the name is confirmed.
  await customer.types('Choose your username', taken.toUpperCase());
  await customer.presses('Continue');
  await customer.sees(`@${taken}`);
  await customer.presses('Use this name');
  await customer.sees({
    en: `@${taken} is already taken. Try another one.`,
    id: `@${taken} sudah dipakai. Coba yang lain.`,
  });

  await customer.types('Choose your username', free);
  await customer.presses('Continue');
  await customer.presses('Use this name');
  await customer.sees(`You're @${free} now`);
  await customer.presses('Back to home');

  await customer.presses('Profile and settings');
  await customer.presses(`@${free}`);
  await customer.sees('Full name');
  await customer.sees(`@${free}`);
  await customer.doesNotSee('Choose username');
});
