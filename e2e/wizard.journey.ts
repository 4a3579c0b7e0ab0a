/*
 * Takes two customers through the five steps of identity verification, against an exchange whose
 * accounts and answers the journeys set up themselves. Each journey prepares an account, logs in,
 * works the screens by the words on them, and at the end reads the account back to see what was
 * really stored. The first repeats an earlier verification and begins at the photos; the second
 * begins from nothing, with a passport. Both take their photos through the same helper, and each
 * step relies on the screen that the one before it left open.
 */
import { expect } from '@playwright/test';
import type { Customer } from './frame/customer.ts';
import { journey } from './frame/journey.ts';
import { logIn } from './frame/logIn.ts';
import type { Words } from './frame/words.ts';

/** Instructions first, then the camera; the field shows the photo as the exchange has it. */
async function takesPhoto(customer: Customer, field: Words, instruction: Words, thanks: Words) {
  // The same words are pressed twice on purpose: once to leave the instructions, once to work the
  // camera. The answer is a parameter, so a refused upload can be walked through in the same way
  // as a successful one.
  await customer.presses(field);
  await customer.sees(instruction);
  await customer.presses('Take a photo');
  await customer.presses('Take a photo');
  await customer.presses('Use photo');
  await customer.sees(thanks);
}

// With photos to take, to send and to load again these are the longest ways through the app.
journey.slow();

journey('Sari verifies again, as the exchange wants', async ({ customer, exchange }) => {
  // With approval off, what is sent stays waiting, and the status checked at the end depends on
  // that.
  await exchange.switches({ areIdentitiesApproved: false });
  const { page } = customer;
  // The account has an approved verification and a request for a new one. The old data matters
  // later: the full name is expected to stand in the form already at step four.
  const sari = await exchange.hasCustomer({
    kyc: {
      status: 'approved',
      reason: '',
      data: { id_type: 'ktp', id_number: '3273014508900001', full_name: 'SARI LESTARI', dob: '01-01-1990' },
    },
    reverification: { status: 'need_update' },
    balances: { IDR: '500000' },
  });
  await logIn(customer, sari);
  await customer.opens('/dashboard');
  // The sheet opens by itself until it has been put off once.
  await customer.sees('We need a new photo of your KTP');
  // Putting the sheet off must not close the way in: after the reload the customer starts from the
  // dashboard's own button instead.
  await customer.presses('Not now');
  await customer.doesNotSee('We need a new photo of your KTP');
  await customer.reloads();
  await customer.presses('Verify your identity again');
  await customer.presses('Verify again');
  // Steps one and two, the phone number and the choice of a document, are passed over when a
  // customer verifies again.
  await customer.sees('3/5');
  // The exchange says where a reload begins.
  await customer.reloads();
  await customer.sees('3/5');

  // Pressed before any photo is taken, so the step has to refuse.
  await customer.presses({ en: 'Continue', id: 'Continue' });
  await customer.sees("This can't be empty");
  const photographsKtp = (answer: Words) =>
    takesPhoto(customer, 'Photograph your KTP', 'Take a clear photo of your KTP', answer);
  // Has to be planned before the upload it spoils. The second attempt below succeeds without
  // another plan, so this one covers a single answer.
  await exchange.plans({ url: '/kyc/upload-photo', status: 500 });
  await photographsKtp("Our service isn't answering right now. Try again in a moment.");
  // A photo the exchange refused must not be shown as sent.
  await expect(page.getByTestId('photo-identity-card-sent')).toHaveCount(0);
  await photographsKtp('We have the photo of your KTP.');
  await takesPhoto(
    customer,
    'Photograph yourself with your KTP',
    'Hold your KTP below your face, with its photo in view',
    'We have the photo of you.',
  );
  // One for each photo; the filter leaves out matches that are in the page but hidden.
  await expect(page.getByText('Reupload').filter({ visible: true })).toHaveCount(2);
  await customer.takePicture('both photos');
  await customer.presses({ en: 'Continue', id: 'Continue' });

  await customer.sees('4/5');
  await expect(page.getByTestId('input-full-name')).toHaveValue('SARI LESTARI');
  // One digit short: 15 instead of 16, so the form has to stop here.
  await customer.types('Number of your KTP', '327301450890000');
  await customer.presses('Continue');
  await customer.sees('This number has 16 digits');
  await customer.types('Number of your KTP', '3273014508900001');
  await customer.presses('Continue');
  await customer.sees('5/5');
  await expect(page.getByTestId('txt-id-number')).toHaveText('3273014508900001');
  await customer.presses('Send data');
  await customer.sees('We have your data');
  // Once the data is sent, going back must not lead into the last step again, where it could be
  // sent twice.
  await customer.goesBack();
  await customer.doesNotSee('5/5');

  const { reverification, identityPhotos } = await exchange.accountOf(sari.email);
  // The date of birth is expected as milliseconds: 631152000 seconds is midnight UTC on 1 January
  // 1990, and another 43200 make it noon, hence 631195200000. Fields that aren't listed here are
  // not compared.
  expect(reverification).toMatchObject({
    status: 'waiting_approval',
    data: { dob: 631195200000, fullname: 'SARI LESTARI', id_number: '3273014508900001', id_type: 'KTP' },
  });
  // Fetches both stored photos, which shows that they can be loaded again and are still JPEG
  // pictures.
  for (const kind of ['KYC_IMAGE_ID', 'KYC_IMAGE_SELFIE']) {
    expect((await page.request.get(identityPhotos![kind]!)).headers()['content-type']).toBe('image/jpeg');
  }
  await customer.opens('/dashboard');
  await customer.sees("We're checking your identity");
  // Until then nobody begins anew.
  for (const address of ['/old-kyc', '/kyc/identity']) {
    await customer.opens(address);
    await customer.sees("This usually takes less than a day. We'll tell you when it's done.");
  }
});

journey('Ben proves who he is with a passport', async ({ customer, exchange }) => {
  await exchange.switches({ areIdentitiesApproved: false });
  const { page } = customer;
  const ben = await exchange.hasCustomer({ kyc: { status: null, reason: '', data: null } });
  await logIn(customer, ben);
  // Nothing that stands in an address counts as collected.
  await customer.opens('/old-kyc?activeIdx=4&isReVerification=false&onSubmit=x');
  await customer.sees('1/5');
  // Typed the local way; the message goes to +6281234567891, and the last step shows +62 812 3456
  // 7891. The leading 0 gives way to the country code.
  await page.getByTestId('input-phone-number').fill('0812 3456 7891');
  await customer.presses('Send code');
  await customer.types('6-digit code', (await exchange.lastMessageTo('+6281234567891')).code!);

  await customer.sees('2/5');
  // A number that has been confirmed stays as it is: on the way back it can be seen but no longer
  // edited, and no second code is needed to go on.
  await customer.goesBack();
  await customer.sees('1/5');
  await expect(page.getByTestId('input-phone-number').filter({ visible: true })).not.toBeEditable();
  await customer.presses({ en: 'Next', id: 'Next' });
  // No document is chosen yet, so the button stays blocked until the next press.
  await customer.cannotPress('Continue');
  await customer.presses('Passport');
  await customer.presses('Continue');

  await takesPhoto(
    customer,
    { en: 'Photograph your passport', id: 'Foto paspor kamu' },
    { en: 'Take a clear photo of your passport', id: 'Ambil foto paspor yang jelas' },
    { en: 'We have the photo of your passport.', id: 'Foto paspor sudah kami terima.' },
  );
  await takesPhoto(
    customer,
    { en: 'Photograph yourself with your passport', id: 'Foto diri kamu sambil memegang paspor' },
    {
      en: 'Hold your passport below your face, with its photo in view',
      id: 'Pegang paspor di bawah wajah, dengan fotonya terlihat',
    },
    'We have the photo of you.',
  );
  await customer.presses({ en: 'Continue', id: 'Continue' });

  await customer.sees('4/5');
  await customer.presses('Continue');
  await customer.sees("This can't be empty");
  // The spaces around the number are deliberate: the account must hold C1234567 without them.
  await customer.types({ en: 'Number of your passport', id: 'Nomor paspor' }, ' C1234567 ');
  await page.getByTestId('input-full-name').fill('Ben Okafor');
  // The date is applied just as the picker offers it, so the 01-01-1990 expected at the end is its
  // starting value.
  await page.getByTestId('link-date-of-birth').click();
  await customer.presses('Apply');
  await page.getByTestId('input-address').fill('Jl. Melati 8');
  await page.getByTestId('input-city').fill('Bandung');
  await page.getByTestId('input-postal-code').fill('40123');
  await page.getByTestId('input-occupation').fill('Teacher');
  await page.getByTestId('input-country').click();
  // Waits for a country that is in the list before checking that another is missing; on a list
  // still loading, the second check would pass for nothing.
  await customer.sees({ en: 'Australia', id: 'Australia' });
  await customer.doesNotSee({ en: 'Indonesia', id: 'Indonesia' });
  await customer.presses({ en: 'Australia', id: 'Australia' });
  await customer.presses('Continue');

  await customer.sees('+62 812 3456 7891');
  // The exchange's answer gets lost on the way, yet the customer must still be thanked and the
  // account must hold the data.
  await exchange.plans({ url: '/v1/kyc', isWhole: true, method: 'POST', loseAnswer: true });
  await customer.presses('Send data');
  await customer.sees('We have your data');
  await customer.presses('Back to home');
  await customer.sees("We're checking your identity");
  // Here the date of birth is kept as text, unlike the milliseconds of a repeated verification.
  expect((await exchange.accountOf(ben.email)).kyc).toMatchObject({
    status: 'pending',
    data: { id_type: 'Passport', id_number: 'C1234567', full_name: 'Ben Okafor', dob: '01-01-1990' },
  });
});
