/*
 * Seeds an account with approved identity and bank details, then fills in the pages that futures
 * ask for as that customer. The two exported functions drive the browser and must run in order on
 * the same customer, because the second begins on the page that the first leaves half filled. The
 * job, account number and name in the seeded data are looked for again on the later pages, so a
 * change to one of them has to be made in both places.
 */
import { expect } from '@playwright/test';
import type { AccountFields } from '../../sandbox/exchange.ts';
import type { Customer } from './customer.ts';

/** May trade everything but futures. */
export const verifiedCustomer: Partial<AccountFields> = {
  kyc: {
    status: 'approved',
    reason: '',
    // Read while the app spoke English, whatever it speaks now.
    data: { full_name: 'Sari Lestari', id_type: 'ktp', dob: '05-08-1990', current_occupation: 'Farmer' },
  },
  payouts: [
    {
      id: 'saved-1',
      bank_id: 'BCA',
      account_number: '1234567890',
      fullname: 'Sari Lestari',
      verification_status: 'approved',
      verification_status_comment: '',
    },
  ],
};

/**
 * The field is found by a test id, which no language changes, and the choice by its words.
 * Borrowing the parameter type of `presses` lets a choice be one string or a pair of `en` and
 * `id`.
 */
async function choose(customer: Customer, field: string, choice: Parameters<typeof customer.presses>[0]) {
  await customer.page.getByTestId(field).click();
  await customer.presses(choice);
}

/** The first pages that futures ask for, up to the middle of the fourth. */
export async function tellsOfHerself(customer: Customer) {
  await choose(customer, 'dropdown-marital-status', { en: 'Married', id: 'Kawin' });
  await customer.types('Name of your spouse', 'Budi');
  await customer.types("Mother's maiden name", 'Kartini');
  await customer.presses('Continue');
  await customer.types('Place of birth', 'Bandung');
  await customer.presses({ en: 'Female', id: 'Perempuan' });
  await customer.presses('Continue');
  await customer.sees('Where do you live?');
  await choose(customer, 'dropdown-current-province', 'Jawa Barat');
  await choose(customer, 'dropdown-current-city', 'Kota Bandung');
  await choose(customer, 'dropdown-current-district', 'Coblong');
  await customer.types('Address', 'Jl. Melati 8');
  await customer.types('Postal code', '40132');
  await choose(customer, 'dropdown-house-ownership-status', { en: 'Rented', id: 'Sewa' });
  await customer.presses('Continue');
  // This page is left without its Continue: it still lacks the relation, which `tellsTheRest`
  // chooses first.
  await customer.types('Full name', 'Dewi Lestari');
  await customer.types('Phone number', '+62 812-3456-7890');
}

/** From there on up to the last button, which sends it all. */
export async function tellsTheRest(customer: Customer) {
  const { page } = customer;
  await choose(customer, 'dropdown-emergency-relation', { en: 'Sibling', id: 'Saudara kandung' });
  await customer.presses('Continue');
  // The job is not chosen here but has to arrive from the account's `current_occupation`, and the
  // assertion retries until it does. Both languages pass, as the seeded word is English whatever
  // the app speaks. `includeHidden` finds the textbox even if it is hidden from accessibility.
  await expect(
    page.getByTestId('dropdown-current-occupation').getByRole('textbox', { includeHidden: true }),
  ).toHaveValue(/Farmer|Petani/);
  await choose(customer, 'dropdown-average-annual-income', { en: 'Below Rp 60 million', id: 'Di bawah Rp 60 juta' });
  await choose(customer, 'dropdown-source-of-fund', { en: 'Savings', id: 'Tabungan' });
  await choose(customer, 'dropdown-usage-purpose', { en: 'Investment', id: 'Investasi' });
  await customer.presses('Continue');
  // This is the number in `payouts`, so the page must have taken over the saved bank account
  // before the customer goes on.
  await customer.sees('1234567890');
  await customer.presses('Continue');
  await customer.sees({
    en: 'Sari Lestari opens an account for futures at Dovra.',
    id: 'Sari Lestari membuka akun futures di Dovra.',
  });
  await page.getByTestId('checkbox-tnc').click();
}
