/*
 * Follows the second factor through its life: switching an authenticator on, asking for both
 * codes, removing it again, and confirming a new phone by text message. The codes are real ones:
 * those by SMS are read from the sandbox, and those of the authenticator are computed from its
 * key. Each journey makes its own customer, so none depends on another.
 */
import { expect } from '@playwright/test';
import type { Account } from '../sandbox/exchange.ts';
import { authenticatorCode, newAuthenticatorKey } from '../sandbox/rules/authenticator.ts';
import type { ExchangeDesk } from './frame/exchange.ts';
import { journey } from './frame/journey.ts';
import { logIn } from './frame/logIn.ts';

const kyc = { status: 'approved', reason: '', data: { full_name: 'Sari' } } as const;
let numbers = 0;
/**
 * The counter keeps two numbers apart that are made within the same millisecond.
 */
const newNumber = () => `628${Date.now()}${numbers++}`;

/** The customer's phone: it gives each code once, as soon as it has arrived. */
function phoneOf({ phone_number }: Account, exchange: ExchangeDesk) {
  // Kept between calls, so that a second call waits for a new message and does not hand out the
  // used code again. For the first call any code will do.
  let last: string | undefined;
  return async () => {
    const newest = async () => (await exchange.lastMessageTo(phone_number)).code;
    await expect.poll(newest).not.toBe(last);
    last = await newest();
    return last!;
  };
}

journey('Sari protects her account with an authenticator', async ({ customer, exchange }) => {
  const sari = await exchange.hasCustomer({ phone_number: newNumber(), kyc });
  await logIn(customer, sari, phoneOf(sari, exchange));
  // The key comes four seconds late, which leaves time to see that Continue cannot be pressed
  // without it.
  await exchange.plans({ url: '/v3/user/mfa/authenticator', delay: 4000 });

  await customer.opens('/settings');
  await customer.presses('Security');
  await customer.presses('Google Authenticator');
  await customer.presses('Start');
  await customer.presses('Continue');
  await customer.sees('Add your account');
  await customer.cannotPress('Continue');
  // The key is read from the screen as a customer would read it; the valid code further down is
  // computed from it.
  const key = (await customer.page.getByTestId('lbl-gauth-key').textContent())!;
  await customer.presses('Continue');
  await customer.sees(key);
  await customer.presses('Activate');

  await customer.types('6-digit code', '000000');
  await customer.sees("That code doesn't match");
  await customer.presses('Try again');
  // It is switched on, although no answer says so: whoever took it for off would throw the key away.
  await exchange.plans({ url: '/v3/user/mfa/authenticator/enable', loseAnswer: true });
  await customer.types('6-digit code', authenticatorCode(key));
  await customer.sees('Google Authenticator is on');
  await customer.goesBack();
  await customer.isOnTab('Home');
  await customer.presses('Profile and settings');
  await customer.sees('2 of 3 protections on');
  // With the authenticator already on, the address for activation has to lead to its removal and
  // not offer a second key.
  await customer.opens('/google-auth/activate');
  await customer.sees('Remove Google Authenticator');
});

journey('Sari asks for both codes, and later for less', async ({ customer, exchange }) => {
  const key = newAuthenticatorKey();
  const authenticator = { enabled: true, key, pendingKey: null };
  const sari = await exchange.hasCustomer({ phone_number: newNumber(), kyc, authenticator });
  // One phone serves both switches below. A new one for the second switch would accept the SMS
  // code of the first.
  const newOTP = phoneOf(sari, exchange);
  const switchBothCodes = async () => {
    await customer.presses('Ask for both codes');
    await customer.sees('Security check');
    // The label shows only the last three digits: a number that ends in 123 reads 628*******123.
    await customer.types(`SMS (628*******${sari.phone_number.slice(-3)})`, await newOTP());
    await customer.types('Google Authenticator code', authenticatorCode(key));
    await customer.presses('Confirm');
    await customer.sees('Devices');
  };
  // This account starts with the authenticator on, so the log-in asks for its code and not for one
  // by SMS.
  await logIn(customer, sari, async () => authenticatorCode(key));

  await customer.opens('/settings/security-screen');
  await switchBothCodes();
  await customer.presses('Google Authenticator');
  await customer.presses('Remove Google Authenticator');
  // The same sentence is expected in both languages.
  const refusal = 'Must disable MFA first to disable GAuth';
  await customer.sees({ en: refusal, id: refusal });
  await customer.opens('/settings');
  await customer.sees('All protection is on');

  await customer.presses('Security');
  // The same steps now switch the double check off, and only then can the authenticator be
  // removed.
  await switchBothCodes();
  await customer.presses('Google Authenticator');
  await customer.presses('Remove Google Authenticator');
  await customer.presses('Remove');
  await customer.types('6-digit code', authenticatorCode(key));
  await customer.presses('Profile and settings');
  await customer.sees('1 of 3 protections on');
});

journey('A new phone is confirmed with a code before Sari is in', async ({ customer, exchange }) => {
  const sari = await exchange.hasCustomer({ phone_number: newNumber() });
  await customer.opens('/login/email');
  await customer.types('Email', sari.email);
  await customer.types('Password', sari.password);
  await customer.presses('Log in');
  await customer.sees('Enter your OTP');
  // Whoever knows the password alone learns nothing of the number.
  await customer.presses("I can't use this number");
  await customer.sees('Registered phone number');
  await customer.doesNotSee(`+${sari.phone_number}`);
  await customer.goesBack();
  await customer.types('6-digit code', '000000');
  await customer.sees({ en: 'Invalid OTP', id: 'Invalid OTP' });
  // The wrong code used up nothing: the one sent at the log-in still works.
  await customer.types('6-digit code', await phoneOf(sari, exchange)());
  await customer.sees('Choose a 6-digit PIN');
});
