/*
 * Takes new customers from the first form to the question about their identity. One signs up by
 * email and sets a PIN; the other has an account and comes by a friend's link. What the page shows
 * is checked against the account at the exchange: the registered device in one case, the referrer
 * in the other.
 */
import { expect } from '@playwright/test';
import { Customer } from './frame/customer.ts';
import { journey } from './frame/journey.ts';
import { choosePin, logIn } from './frame/logIn.ts';

/**
 * A fresh address for every run, so that signing up never meets an account left by an earlier one.
 */
const newEmail = () => `sari.${crypto.randomUUID().slice(0, 8)}@dovra.test`;

journey('Sari signs up, proves her email and protects her phone', async ({ customer, exchange }) => {
  const email = newEmail();
  const addresses: string[] = [];
  // Listens before the first page opens, so that no address is missed. The last check looks for
  // '28094', the start of both PINs typed here, because a PIN must not end up in an address.
  customer.page.on('framenavigated', (frame) => addresses.push(frame.url()));

  await customer.opens('/register');
  await customer.presses('Sign up with email');
  await customer.types('Email', email);
  // Six lower-case letters meet one of the four rules, so one is ticked and three are crossed.
  await customer.types('Password', 'kawung');
  await customer.sees({ en: 'A lowercase letter ✓', id: 'Huruf kecil ✓' });
  for (const unmet of [
    { en: '8 characters ✕', id: '8 karakter ✕' },
    { en: 'An uppercase letter ✕', id: 'Huruf besar ✕' },
    { en: 'A number ✕', id: 'Angka ✕' },
  ])
    await customer.sees(unmet);
  await customer.types('Password', 'Kawung-2026');
  await customer.types('Repeat password', 'Kawung-2026');
  await customer.presses('Create account');
  await customer.sees('Check your email');

  const { link } = await exchange.lastMessageTo(email);
  await customer.opens(link);
  await customer.sees('Email verified');
  await customer.presses('Continue');
  await customer.sees('Choose a 6-digit PIN');
  await customer.typesPin('280945');
  await customer.sees('Enter your PIN again');
  await customer.typesPin('280946');
  await customer.sees("That PIN doesn't match. Try again.");
  await customer.doesNotSee("That PIN doesn't match. Try again.");
  // Once the PIN is on its way to the exchange, nobody goes back to choose another.
  await exchange.plans({ url: '/v3/user/device', delay: 2000 });
  await customer.typesPin('280945');
  await customer.sees('Loading...');
  // The planned delay of two seconds keeps the request open, so this step back falls right into
  // it. The journey must go on to the next question all the same.
  await customer.page.goBack();

  await customer.sees('Did a friend invite you?');
  await customer.presses('Not now');
  await customer.sees('Verify your identity in a few minutes');

  const { devices } = await exchange.accountOf(email);
  // Exactly one device, with a public key of at least 50 characters: neither the mistyped PIN nor
  // the step back may register another.
  expect(devices).toEqual([expect.objectContaining({ pin_public_key: expect.stringMatching(/.{50}/) })]);
  expect(addresses.filter((address) => /28094/.test(address))).toEqual([]);
});

journey('Sari came by a link of Budi and names him', async ({ customer, exchange, browser, baseURL, language }) => {
  // Up to eight digits from the clock keep the username apart from those of other runs.
  const budi = await exchange.hasCustomer({ username: { username: `@budi${Date.now() % 1e8}`, version: 2 } });
  const code = budi.username.username;
  const sari = await exchange.hasCustomer();

  await customer.opens(`/referral-v2/${code}`);
  await customer.presses('Log in');
  await customer.presses('Log in with email');
  await customer.types('Email', sari.email);
  await customer.types('Password', sari.password);
  await customer.presses('Log in');
  await choosePin(customer);

  await customer.sees('Did a friend invite you?');
  // The field is filled from the link; the pattern leaves out the '@' and so accepts the code with
  // or without it.
  await expect(customer.page.getByTestId('input-referral-code')).toHaveValue(new RegExp(code.slice(1)));
  await customer.types('Referral code', 'nobody');
  await customer.presses('Continue');
  await customer.sees("We couldn't find this code. Check it and try again.");
  // She types it from memory.
  await customer.types('Referral code', code.slice(1).toUpperCase());
  await customer.presses('Continue');
  await customer.sees(code.toUpperCase());
  await customer.presses('Use this code');
  await customer.sees('Verify your identity in a few minutes');
  // She typed capitals, but the exchange has to store the code as Budi's username spells it.
  expect(await exchange.accountOf(sari.email)).toMatchObject({ referrer: code });

  const phone = await browser.newContext({ baseURL });
  const friend = new Customer(await phone.newPage(), language);
  await logIn(friend, budi);
  await friend.opens('/referralv2/friends-list');
  await expect(friend.page.getByTestId('lbl-referral-detail-fr-cnt-level1')).toHaveText('1');
  await phone.close();
});
