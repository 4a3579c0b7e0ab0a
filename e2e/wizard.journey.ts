import { expect } from '@playwright/test';
import type { Customer } from './frame/customer.ts';
import { journey } from './frame/journey.ts';
import { logIn } from './frame/logIn.ts';
import type { Words } from './frame/words.ts';

/** Instructions first, then the camera; the field shows the photo as the exchange has it. */
async function takesPhoto(customer: Customer, field: Words, instruction: Words, thanks: Words) {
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
  const { page } = customer;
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
  await customer.presses('Not now');
  await customer.reloads();
  await customer.presses('Verify your identity again');
  await customer.presses('Verify again');
  await customer.sees('3/5');

  await customer.presses({ en: 'Continue', id: 'Continue' });
  await customer.sees("This can't be empty");
  await takesPhoto(customer, 'Photograph your KTP', 'Take a clear photo of your KTP', 'We have the photo of your KTP.');
  await takesPhoto(
    customer,
    'Photograph yourself with your KTP',
    'Hold your KTP beside your face, with its photo in view',
    'We have the photo of you.',
  );
  await expect(page.getByText('Reupload').filter({ visible: true })).toHaveCount(2);
  await customer.takePicture('both photos');
  await customer.presses({ en: 'Continue', id: 'Continue' });

  await customer.sees('4/5');
  await expect(page.getByTestId('input-full-name')).toHaveValue('SARI LESTARI');
  await customer.types('Number of your KTP', '327301450890000');
  await customer.presses('Continue');
  await customer.sees('This number has 16 digits');
  await customer.types('Number of your KTP', '3273014508900001');
  await customer.presses('Continue');
  await customer.sees('5/5');
  await expect(page.getByTestId('txt-id-number')).toHaveText('3273014508900001');
  await customer.presses('Send data');
  await customer.sees('We have your data');
  await customer.goesBack();
  await customer.doesNotSee('5/5');

  const { reverification, identityPhotos } = await exchange.accountOf(sari.email);
  expect(reverification).toMatchObject({
    status: 'waiting_approval',
    data: { dob: 631195200000, fullname: 'SARI LESTARI', id_number: '3273014508900001', id_type: 'KTP' },
  });
  for (const kind of ['KYC_IMAGE_ID', 'KYC_IMAGE_SELFIE']) {
    expect((await page.request.get(identityPhotos![kind]!)).headers()['content-type']).toBe('image/jpeg');
  }
  await customer.opens('/dashboard');
  await customer.sees("We're checking your identity");
});
