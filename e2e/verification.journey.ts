import { expect, type Response } from '@playwright/test';
import { journey } from './frame/journey.ts';
import { logIn } from './frame/logIn.ts';

const phone_number = '+6281234567890';

journey('Sari proves who she is with her identity card and her face', async ({ customer, exchange }) => {
  const { page } = customer;
  const choose = async (field: string, choice: Parameters<typeof customer.presses>[0]) => {
    await page.getByTestId(field).click();
    await customer.presses(choice);
  };
  const sari = await exchange.hasCustomer({ phone_number, balances: { IDR: '500000' } });
  await logIn(customer, sari, async () => (await exchange.lastMessageTo(phone_number)).code!);
  await customer.opens('/dashboard');
  await customer.presses('Continue');
  await customer.sees("What's your citizenship?");

  await customer.presses('Continue');
  await customer.presses('Photograph my KTP');
  await exchange.switches({ cardText: null });
  await customer.presses('Take a photo');
  await customer.presses('Use photo');
  await customer.sees("We couldn't read your KTP");
  await exchange.switches({
    cardText: {
      nik: '3273014508900001',
      full_name: 'SARI LESTARI',
      dob: '05-08-1990',
      province: 'BALI',
      marital_status: 'BELUM KAWIN',
    },
  });
  await customer.presses('Try again');
  await customer.presses('Take a photo');
  await customer.presses('Use photo');
  await expect(page.getByTestId('input-full-name')).toHaveValue('SARI LESTARI');
  await customer.presses('Continue');
  await customer.sees('Some answers are missing or need a look.');
  await customer.types('Place of birth', 'Bandung');
  await page.getByTestId('link-date-of-birth').click();
  await customer.presses('Apply');
  await choose('dropdown-city', 'Kota Denpasar');
  await choose('dropdown-district', 'Denpasar Barat');
  await customer.types('Address', 'Jl. Kenari 3');
  await customer.presses('Continue');

  await choose('dropdown-province', 'Jawa Barat');
  await customer.types('Address', 'Jl. Melati 8');
  await customer.reloads();
  await customer.sees('Where do you live now?');
  await expect(page.getByTestId('input-address')).toHaveValue('Jl. Melati 8');
  await customer.presses('Same as on my KTP');
  await customer.sees('Jl. Kenari 3, Denpasar Barat, Kota Denpasar, BALI, INDONESIA');
  await customer.presses('Continue');

  await customer.types("Mother's maiden name", 'Kartini');
  await choose('input-current-occupation', { en: 'Teacher', id: 'Guru' });
  await choose('input-source-of-fund', { en: 'Salary', id: 'Gaji' });
  await choose('input-average-annual-income', { en: 'Below Rp 60 million', id: 'Di bawah Rp 60 juta' });
  await choose('input-usage-purpose', { en: 'Investment', id: 'Investasi' });
  await customer.presses('Continue');

  await page.getByTestId('checkbox-tnc').click();
  await exchange.switches({ facesToFail: 1 });
  await customer.presses('Continue');
  await customer.presses('Take a photo');
  await customer.sees("We couldn't see your face well");
  await customer.presses('Try again');
  await exchange.plans({ url: '/v3/user/kyc', isWhole: true, method: 'POST', loseAnswer: true });
  await customer.presses('Take a photo');
  await customer.sees("We're checking your identity");
  await customer.presses('Got it');
  await customer.isOnTab('Home');
  const { kyc } = await exchange.accountOf(sari.email);
  expect(kyc).toMatchObject({ status: 'pending', data: { mother_maiden_name: 'Kartini' } });

  await customer.opens('/market/btc');
  await customer.presses('Buy');
  await customer.sees("This usually takes less than a day. We'll tell you when it's done.");
  await customer.presses('Got it');
  // The app asks by itself how far it is.
  const isApproved = async (answer: Response) =>
    answer.url().endsWith('/v1/kyc') && (await answer.text()).includes('approved');
  const approval = page.waitForResponse(isApproved);
  await exchange.decides(sari, { ...kyc, status: 'approved' });
  await approval;
  await customer.presses('Buy');
  await customer.sees('Buy BTC');
});
