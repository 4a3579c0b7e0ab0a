/*
 * Has two verified customers renew their identity data, one with a KTP and one with a passport.
 * The renewal rule in the account decides the way: with the card in its scopes the journey begins
 * with a photo, with the address alone it goes straight to the form. Both ways end in a summary
 * that has to be read to its end before the declaration can be ticked and the data sent. The
 * account at the exchange is compared at the end, since the page's word alone would not prove that
 * the data arrived.
 */
import { expect } from '@playwright/test';
import { journey } from './frame/journey.ts';
import { logIn } from './frame/logIn.ts';

const data = {
  id_type: 'ktp',
  id_number: '3273014508900001',
  full_name: 'SARI LESTARI',
  pob: 'Bandung',
  dob: '05-01-1990',
  marital_status: 'BELUM KAWIN',
  country: 'INDONESIA',
  province: 'JAWA BARAT',
  city: 'KOTA BANDUNG',
  district: 'CIBEUNYING KALER',
  address: 'Jl. Melati 8',
};
const renewal_rule = { scopes: ['ktp', 'address'], block_permissions: ['send'] };

journey('Sari brings her identity data up to date', async ({ customer, exchange }) => {
  const { page } = customer;
  const choose = async (field: string, choice: Parameters<typeof customer.presses>[0]) => {
    await page.getByTestId(field).click();
    await customer.presses(choice);
  };
  const kyc = { status: 'approved' as const, reason: '', data: { ...data, additional_rule: { renewal_rule } } };
  const sari = await exchange.hasCustomer({ kyc, balances: { IDR: '500000' } });
  await logIn(customer, sari);
  await customer.opens('/settings');
  await page.getByTestId('btn-kyc-renewal-update').click();
  await customer.sees('We need a new photo of your KTP');
  await customer.presses('Take a photo');
  await customer.presses('Photograph my KTP');
  // Sets the number that is read from the card, here one digit off hers (…02 for …01). It has to
  // be in place before the photo is used, and is set back to her own before the second try.
  await exchange.switches({ cardText: { nik: '3273014508900002' } });
  await customer.presses('Take a photo');
  await customer.presses('Use photo');
  await customer.sees('This is another KTP');
  await exchange.switches({ cardText: { nik: data.id_number } });
  await customer.presses('Try again');
  await customer.presses('Take a photo');
  await customer.presses('Use photo');

  await customer.sees('05-01-1990');
  // What the account already knows is filled in beforehand, so she corrects it and does not type
  // it anew.
  await expect(page.getByTestId('input-address')).toHaveValue('Jl. Melati 8');
  await customer.presses('Continue');
  await customer.presses('Same as on my KTP');
  await customer.presses('Continue');
  await customer.types("Mother's maiden name", 'Kartini');
  await choose('input-marital-status', { en: 'Single', id: 'Belum kawin' });
  await choose('input-current-occupation', { en: 'Teacher', id: 'Guru' });
  await choose('input-source-of-fund', { en: 'Salary', id: 'Gaji' });
  await choose('input-average-annual-income', { en: 'Below Rp 60 million', id: 'Di bawah Rp 60 juta' });
  await choose('input-usage-purpose', { en: 'Investment', id: 'Investasi' });
  await customer.presses('Continue');

  await customer.sees('Is everything right?');
  await customer.sees('05 Jan 1990');
  // This press comes too early on purpose: the end of the summary has not been in view, so the
  // declaration is refused and sending stays shut.
  await customer.presses('I declare that this data is true and complete.');
  await customer.sees('Read your data to the end first.');
  await customer.cannotPress('Send data');
  await customer.scrollsTo('Purpose of your account');
  await customer.goesBack();
  // A change after reading leads through the summary again, and the later name is the one that has
  // to reach the exchange.
  await customer.types("Mother's maiden name", 'Kartini Lestari');
  await customer.presses('Continue');
  await customer.scrollsTo('Purpose of your account');
  await customer.presses('I declare that this data is true and complete.');

  // Shared by the two plans below, so that both meet the same request. The first drops it, and the
  // data must be kept on the device for another try.
  const renewals = { url: '/v3/user/kyc-renewal', isWhole: true, method: 'POST' };
  await exchange.plans({ ...renewals, drop: true });
  await customer.presses('Send data');
  await customer.sees("We couldn't send your data. It's saved on this device. Try again.");
  await exchange.plans({ ...renewals, loseAnswer: true });
  // With the answer lost and this address failing too, the page cannot learn from here how the
  // renewal went. It still has to arrive at success, which the account then bears out.
  await exchange.plans({ url: '/v1/kyc', isWhole: true, status: 500, times: 20 });
  await customer.presses('Send data');
  await customer.sees('Your data is up to date');
  // The spread brings the old data, and the two fields after it replace what she changed. The
  // marital status now has the form's spelling in place of the capitals.
  expect((await exchange.accountOf(sari.email)).kyc).toMatchObject({
    status: 'approved',
    data: { ...data, marital_status: 'Belum kawin', mother_maiden_name: 'Kartini Lestari' },
  });
  await customer.goesBack();
  await customer.isOnTab('Home');
});

journey('Ben, who was verified with his passport, brings its address up to date', async ({ customer, exchange }) => {
  const { page } = customer;
  // This birth date is stored with the year first, 1985-02-28, and is shown as 28-02-1985. Sari's
  // is stored with the day first, so the page has to cope with both.
  const passport = {
    id_type: 'Passport',
    id_number: 'X1234567',
    full_name: 'Ben Jansen',
    dob: '1985-02-28',
    country: 'NETHERLANDS',
    address: 'Keizersgracht 1, Amsterdam',
  };
  const additional_rule = { renewal_rule: { scopes: ['address'], block_permissions: ['trade'] } };
  const kyc = { status: 'approved' as const, reason: '', data: { ...passport, additional_rule } };
  const ben = await exchange.hasCustomer({ kyc, balances: { IDR: '500000' } });
  await logIn(customer, ben);
  await customer.opens('/settings');
  await page.getByTestId('btn-kyc-renewal-update').click();
  await customer.sees('X1234567');
  await customer.sees('28-02-1985');
  await page.getByTestId('input-address').fill('Jl. Melati 8, Bandung');
  await customer.presses('Continue');
  await customer.sees('Is everything right?');
  await customer.scrollsTo('Jl. Melati 8, Bandung');
  await customer.presses('I declare that this data is true and complete.');
  await customer.presses('Send data');
  await customer.sees('Your data is up to date');
  // The type comes back in small letters although the account began with a capital, while the
  // number stays as it was and the address is the new one.
  expect((await exchange.accountOf(ben.email)).kyc.data).toMatchObject({
    id_type: 'passport',
    id_number: 'X1234567',
    address: 'Jl. Melati 8, Bandung',
  });
});
