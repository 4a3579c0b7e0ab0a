/*
 * Takes the futures application through being broken off, sent, rejected, corrected and sent
 * again, and through a second phone that was faster. The form is filled in by shared helpers,
 * while the exchange plays the one who decides. What arrived is read from the account on the
 * exchange, because the screen only says that the answers are being checked. The rejections also
 * show where a reopened form takes its answers from: what was sent counts for more than what was
 * written on this phone.
 */
import { expect } from '@playwright/test';
import { tellsOfHerself, tellsTheRest, verifiedCustomer } from './frame/futuresForm.ts';
import { journey } from './frame/journey.ts';
import { logIn } from './frame/logIn.ts';

journey(
  'Sari gives the data that futures need, and corrects them after a rejection',
  async ({ customer, exchange }) => {
    const { page } = customer;
    const sari = await exchange.hasCustomer(verifiedCustomer);
    await logIn(customer, sari);
    await customer.opens('/kyc/futures');

    await customer.sees('Tell us more about you');
    await expect(page.getByTestId('btn-continue')).toBeDisabled();
    await tellsOfHerself(customer);
    await customer.presses('Close');
    await customer.presses('Not now');
    await customer.isOnTab('Home');

    await customer.opens('/kyc/futures');
    // Reopening leads to the page where she stopped, with her answers still there, though nothing
    // has been sent yet.
    await expect(page.getByTestId('input-emergency-full-name')).toHaveValue('Dewi Lestari');
    await expect(page.getByTestId('input-emergency_phone_number')).toHaveValue('81234567890');
    await customer.goesBack();
    await customer.sees('Jl. Melati 8');
    await customer.presses('Continue');
    await tellsTheRest(customer);
    // The answers reach the exchange but the reply doesn't reach the app, which must still end on
    // the notice that they are being checked.
    await exchange.plans({ url: '/v3/user/kyc-futures', isWhole: true, method: 'POST', loseAnswer: true });
    await customer.presses('Continue');
    await customer.sees("We're checking your answers");

    const { futuresKyc, kyc } = await exchange.accountOf(sari.email);
    // The form showed 81234567890 for the emergency contact; the number is stored with its country
    // code, as +6281234567890.
    expect(futuresKyc).toMatchObject({
      status: 'pending',
      bank_id: 'saved-1',
      bank_account_number: '1234567890',
      emergency_phone_number: '+6281234567890',
      investment_experience: true,
      have_bankrupt_before: false,
      spouse_name: 'Budi',
    });
    // Occupation, marital status and date of birth belong to the general identity record, not to
    // the futures one.
    expect(kyc.data).toMatchObject({ current_occupation: 'Petani', marital_status: 'Kawin', dob: '05-08-1990' });
    await customer.opens('/kyc/futures');
    await customer.sees("We're checking your answers");

    // The old answers are kept in the rejected record, because the form is expected to come back
    // filled in from them.
    await exchange.decidesOnFutures(sari, {
      ...futuresKyc,
      status: 'rejected',
      verification_notes: 'The bank account is closed.',
    });
    await customer.opens('/pro/futures/trade');
    await page.getByTestId('btn-long').click();
    await customer.sees('The bank account is closed.');
    await customer.presses('Not now');
    // No journey reaches the site that shows the video.
    const picture = { contentType: 'image/svg+xml', body: '<svg xmlns="http://www.w3.org/2000/svg"/>' };
    await page.route('https://i.ytimg.com/**', (route) => route.fulfill(picture));
    await customer.opens('/dashboard');
    await customer.opensPage('PerpsKYCResultScreen', { bankStatus: 'rejected' });
    await customer.presses('Check my answers');
    await page.getByTestId('checkbox-introduction').click();
    await customer.presses('Get started');
    await customer.presses('Add my data');
    await customer.sees('The bank account is closed.');
    await expect(page.getByTestId('input-mother-maiden-name')).toHaveValue('Kartini');
    // No page is filled in on the way: Continue works on each only because the earlier answers are
    // already in place. Waiting for the next heading keeps a press from landing on the page
    // before.
    for (const next of [
      'Where do you live?',
      "Whom can we call if we can't reach you?",
      'What do you do for a living?',
      'Choose a bank account',
    ]) {
      await customer.presses('Continue');
      await customer.sees(next);
    }
    await customer.presses('Enter another account');
    // Another account starts from an empty field, and choosing the saved bank afterwards brings
    // its number back.
    await expect(page.getByTestId('input-bank-account-number')).toHaveValue('');
    await expect(page.getByTestId('btn-continue')).toBeDisabled();
    await customer.goesBack();
    await page.getByTestId('card-bank-BCA').click();
    await expect(page.getByTestId('input-bank-account-number')).toHaveValue('1234567890');
    // The hyphen is typed on purpose: 987-654 must arrive as 987654.
    await customer.types('Account number', '987-654');
    await customer.presses('Continue');
    await page.getByTestId('checkbox-tnc').click();
    await customer.presses('Continue');
    await customer.sees("We're checking your answers");
    // Another number is no longer the account that was saved.
    const corrected = (await exchange.accountOf(sari.email)).futuresKyc;
    expect(corrected).toMatchObject({
      status: 'pending',
      bank_code: 'BCA',
      bank_account_number: '987654',
      bank_id: '',
    });
  },
);

journey('Sari has given the data that futures need on another phone as well', async ({ customer, exchange }) => {
  const sari = await exchange.hasCustomer(verifiedCustomer);
  await logIn(customer, sari);
  await customer.opens('/kyc/futures');
  await tellsOfHerself(customer);
  await tellsTheRest(customer);
  // The status changes on the exchange while the form is open here, just as if another phone had
  // sent it.
  await exchange.decidesOnFutures(sari, { status: 'pending' });
  const sentAgain: string[] = [];
  // The listener has to be in place before Continue is pressed, or a request sent at once would be
  // missed.
  customer.page.on('request', (request) => {
    if (request.method() === 'POST' && request.url().endsWith('/kyc-futures')) sentAgain.push(request.url());
  });
  await customer.presses('Continue');
  await customer.sees("We're checking your answers");
  // Checked only after the notice is visible, when the app has already decided what to do with the
  // press.
  expect(sentAgain).toEqual([]);

  // What she had written here is older than what was sent.
  await exchange.decidesOnFutures(sari, { status: 'rejected' });
  await customer.opens('/kyc/futures');
  await expect(customer.page.getByTestId('input-mother-maiden-name')).toHaveValue('');
});
