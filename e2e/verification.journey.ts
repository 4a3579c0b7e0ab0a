/*
 * Leads two customers through the identity check, one with an identity card and one with a
 * passport, up to the state that the exchange stores. Switches on the exchange decide beforehand
 * what a photo yields, so each has to be set before the photo it is meant for. The screen shows
 * how the app reacts, while the account read from the exchange proves what was really sent.
 */
import { expect, type Response } from '@playwright/test';
import { journey } from './frame/journey.ts';
import { logIn } from './frame/logIn.ts';

const phone_number = '+6281234567890';

journey('Sari proves who she is with her identity card and her face', async ({ customer, exchange }) => {
  // Without this the request might not stay pending, which the checks near the end need.
  await exchange.switches({ areIdentitiesApproved: false });
  const { page } = customer;
  // Opens the field by its test id and then presses one of the choices it offers, so it fits only
  // fields that open a list.
  const choose = async (field: string, choice: Parameters<typeof customer.presses>[0]) => {
    await page.getByTestId(field).click();
    await customer.presses(choice);
  };
  const sari = await exchange.hasCustomer({ phone_number, balances: { IDR: '500000' } });
  // Passed as a function, so that the last message is looked up when logIn needs the code and not
  // before.
  await logIn(customer, sari, async () => (await exchange.lastMessageTo(phone_number)).code!);
  await customer.opens('/dashboard');
  await customer.presses('Continue');
  await customer.sees("What's your citizenship?");

  await customer.presses('Continue');
  await customer.presses('Photograph my KTP');
  // No text on the card leads to the page for an unreadable photo; the full card text set below
  // lets the second try succeed.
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
  // Pressed too early on purpose: the card text has no place of birth, city, district or address,
  // so the form must hold her back until these are filled in.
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
  // Reloads in the middle of the second address, to prove that half-finished answers are kept.
  // Going back then shows that the earlier page has kept its answers too.
  await customer.reloads();
  await customer.sees('Where do you live now?');
  await expect(page.getByTestId('input-address')).toHaveValue('Jl. Melati 8');
  await customer.goesBack();
  await expect(page.getByTestId('input-full-name')).toHaveValue('SARI LESTARI');
  await customer.presses('Continue');
  await customer.sees('Where do you live now?');
  // Replaces the address begun above: Jl. Melati 8 gives way to the one from the card page. BALI
  // stands in capitals because it came from the card text, while city and district were picked
  // from lists.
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
  // One face fails, so the first photo brings the error and the second one passes.
  await exchange.switches({ facesToFail: 1 });
  await customer.presses('Continue');
  await customer.presses('Take a photo');
  await customer.sees("We couldn't see your face well");
  await customer.presses('Try again');
  // The answer to the final request gets lost. The app must still reach the page that says the
  // check is running, and the exchange must hold her data.
  await exchange.plans({ url: '/v3/user/kyc', isWhole: true, method: 'POST', loseAnswer: true });
  await customer.presses('Take a photo');
  await customer.sees("We're checking your identity");
  await customer.presses('Got it');
  await customer.isOnTab('Home');
  // Read from the exchange and kept, since the decision further down reuses the same data.
  const { kyc } = await exchange.accountOf(sari.email);
  expect(kyc).toMatchObject({ status: 'pending', data: { mother_maiden_name: 'Kartini' } });

  await customer.opens('/market/btc');
  // The same press has two outcomes: a notice while the check is pending, and the order page once
  // it is approved.
  await customer.presses('Buy');
  await customer.sees("This usually takes less than a day. We'll tell you when it's done.");
  await customer.presses('Got it');
  // The app asks by itself how far it is.
  const isApproved = async (answer: Response) =>
    answer.url().endsWith('/v1/kyc') && (await answer.text()).includes('approved');
  // Starts listening before the decision is made, so the answer can't be missed. Waiting for it
  // ensures that the app has been told before Buy is pressed again.
  const approval = page.waitForResponse(isApproved);
  // Spreads the stored request, so only the status changes and her data stays.
  await exchange.decides(sari, { ...kyc, status: 'approved' });
  await approval;
  await customer.presses('Buy');
  await customer.sees('Buy BTC');
});

journey('John proves who he is with his passport', async ({ customer, exchange }) => {
  await exchange.switches({ areIdentitiesApproved: false });
  const { page } = customer;
  const john = await exchange.hasCustomer({ phone_number });
  await logIn(customer, john, async () => (await exchange.lastMessageTo(phone_number)).code!);
  await customer.opens('/dashboard');
  await customer.presses('Continue');
  // Whoever has begun with the wrong paper begins anew.
  await customer.presses('Continue');
  await customer.presses('Photograph my KTP');
  await customer.presses('Take a photo');
  await customer.presses('Use photo');
  await expect(page.getByTestId('input-full-name')).toHaveValue('SARI LESTARI');
  // Walks back through three steps, last one first. Inside the loop page is the text expected on
  // the screen and hides the browser page of the same name.
  for (const page of ['Can you read all of your KTP?', 'Take a clear photo', "What's your citizenship?"]) {
    await customer.goesBack();
    await customer.sees(page);
  }
  await customer.presses('Another country (passport)');
  await customer.presses('Continue');

  await customer.presses('Photograph my passport');
  await customer.presses('Take a photo');
  await customer.sees({ en: 'Can you read all of your passport?', id: 'Apakah paspor terbaca jelas?' });
  await customer.presses('Use photo');
  await customer.sees({ en: 'Take a photo with your passport', id: 'Foto diri dengan paspor' });
  await customer.presses('Take a photo');
  await customer.sees({ en: 'Hold your passport inside the frame', id: 'Posisikan paspor di dalam bingkai' });
  await customer.presses('Take a photo');
  await customer.presses('Use photo');

  await customer.sees("Your passport's data");
  // The name read from the KTP must not follow him into the passport form.
  await expect(page.getByTestId('input-full-name')).toHaveValue('');
  await page.getByTestId('input-document-number').fill('C01X00T47');
  await page.getByTestId('input-full-name').fill('John Miller');
  await page.getByTestId('link-date-of-birth').click();
  // Applied without picking a day, so the date at which the picker opens is taken: 01-01-1990 in
  // the data checked at the end.
  await customer.presses('Apply');
  await customer.presses('Continue');
  // Nobody is taken for an Indonesian.
  await customer.sees('Some answers are missing or need a look.');
  await page.getByTestId('dropdown-country').click();
  await customer.presses('AUSTRALIA');
  await customer.types('Address', '1 George Street, Sydney');
  await customer.presses('Continue');
  await page.getByTestId('checkbox-tnc').click();
  await customer.presses('Continue');
  await customer.sees("We're checking your identity");
  // Confirms that the passport replaced the card in what was sent, and not only on the screen.
  expect((await exchange.accountOf(john.email)).kyc).toMatchObject({
    status: 'pending',
    data: { id_type: 'passport', id_number: 'C01X00T47', full_name: 'John Miller', dob: '01-01-1990' },
  });
});
