/*
 * Follows a password reset through the links in the customer's mail, including an answer that gets
 * lost, a mistyped repetition and a link used twice. The second link is asked for because the
 * outcome of the first is unknown to the app. At the end the old password has to fail and the
 * newest one has to work.
 */
import { journey } from './frame/journey.ts';

journey('Sari has forgotten her password and chooses a new one', async ({ customer, exchange }) => {
  const sari = await exchange.hasCustomer();
  // Expects the email form to be open already, and leaves judging the outcome to the caller, as
  // one password must fail and another succeed.
  const logsInWith = async (password: string) => {
    await customer.types('Email', sari.email);
    await customer.types('Password', password);
    await customer.presses('Log in');
  };

  await customer.opens('/login/email');
  await customer.types('Email', sari.email);
  await customer.presses('Forgot password?');
  await customer.sees('Forgot your password?');
  await customer.presses('Send link');
  await customer.sees("We've sent you a link. Check your email.");

  const { link: first } = await exchange.lastMessageTo(sari.email);
  await customer.opens(first);
  await customer.types('New password', 'Kawung-2028');
  await customer.types('Repeat password', 'Kawung-2028');
  // Planned before the button is pressed, so that the app gets no answer and can claim neither
  // success nor failure.
  await exchange.plans({ url: '/password/change', loseAnswer: true });
  await customer.presses('Save new password');
  await customer.sees("We don't know yet whether your new password is saved. Try logging in with it.");
  await customer.presses('Get a new link');
  await customer.types('Email', sari.email);
  await customer.presses('Send link');
  await customer.sees("We've sent you a link. Check your email.");

  // Read after the second request was confirmed on screen, or the message found could still be the
  // first one.
  const { link } = await exchange.lastMessageTo(sari.email);
  await customer.opens(link);
  await customer.types('New password', 'Truntum-2026');
  await customer.types('Repeat password', 'Truntum-2027');
  await customer.presses('Save new password');
  await customer.sees("The two passwords don't match");
  await customer.types('Repeat password', 'Truntum-2026');
  await customer.presses('Save new password');

  await customer.sees('Your new password is saved. Log in with it.');

  // This link has already changed the password once, so a valid pair of entries must now be
  // refused.
  await customer.opens(link);
  await customer.types('New password', 'Kawung-2027');
  await customer.types('Repeat password', 'Kawung-2027');
  await customer.presses('Save new password');
  await customer.sees({
    en: 'This link no longer works. Ask for a new one.',
    id: 'Tautan ini sudah tidak berlaku. Minta yang baru, ya.',
  });
  await customer.presses('Get a new link');
  await customer.sees('Forgot your password?');
  await customer.presses('Back to log in');
  await customer.presses('Log in with email');
  await logsInWith(sari.password);
  await customer.sees({ en: "That email or password doesn't match.", id: 'Email atau kata sandi belum cocok.' });
  await logsInWith('Truntum-2026');
  await customer.sees('Choose a 6-digit PIN');
});
