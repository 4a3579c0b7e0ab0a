/*
 * Plays the ways of sending money through a real browser page, against an exchange that the
 * journeys steer themselves. Each journey first gives the exchange a customer with balances, logs
 * in, and then walks from recipient to amount, check and one-time code, or stops where the app has
 * to stop her. Afterwards it compares what the page says with the balances or the history that the
 * exchange holds. The helpers cover the shared stretches and expect the page to be at their step
 * already. Failures are planned right before the step that should meet them.
 */
import { expect, type Request } from '@playwright/test';
import type { Account, AccountFields } from '../sandbox/exchange.ts';
import { Customer } from './frame/customer.ts';
import type { ExchangeDesk } from './frame/exchange.ts';
import { journey } from './frame/journey.ts';
import { logIn } from './frame/logIn.ts';

const FIELD = 'Name, username or address';
/** Exists on TRON only. */
const ADDRESS = 'TJRabPrwbZy45sbavfcjinPJC18kjpRTv8';

/**
 * Spread this first and put overrides after it: the identity journey replaces the whole `kyc` that
 * way. The first journey expects exactly this name and address to turn up in the recipient's form.
 */
const verified = (balances: AccountFields['balances']): Partial<AccountFields> => ({
  kyc: { status: 'approved', reason: '', data: { full_name: 'Sari Lestari', address: 'Jl. Melati 8, Bandung' } },
  // Codes then come where a journey can read them without a phone at the log-in.
  channel: 'email',
  balances,
});

/**
 * Takes the amount as the keypad writes it, with a decimal comma: '10,5' clicks `pin_1`, `pin_0`,
 * `pin_,` and `pin_5`. Balances at the exchange use a point instead, as in '34.5'.
 */
async function typesAmount(customer: Customer, amount: string) {
  // Playwright refuses to click a locator that matches several elements, so a hidden key with the
  // same id must not count.
  for (const key of amount) await customer.page.getByTestId(`pin_${key}`).filter({ visible: true }).click();
}

async function provesIt(customer: Customer, exchange: ExchangeDesk, { email }: Account) {
  // Wait for this screen before asking for the message: earlier, the last message could still be
  // an older one. The code then goes to whatever has the focus, so nothing may be clicked in
  // between.
  await customer.sees('Enter your OTP');
  const { code } = await exchange.lastMessageTo(email);
  await customer.page.keyboard.type(code!);
}

journey('Sari sends USDT to an address', async ({ customer, exchange }) => {
  const { page } = customer;
  await exchange.setsPrices({ USDT: 16_000 });
  const sari = await exchange.hasCustomer({ ...verified({ USDT: '45' }), freeSends: 1 });
  await logIn(customer, sari);
  await customer.opens('/send/usdt');
  await customer.types(FIELD, `${ADDRESS}\n`);
  await page.getByTestId('btn-sent-to').click();
  await customer.sees('Choose a network');
  // Since the address belongs to TRON, the network `USDT` is listed but can't be chosen, while
  // `USDT_TRX` can.
  await expect(page.getByTestId('btn-network-USDT')).toBeDisabled();
  await page.getByTestId('btn-network-USDT_TRX').click();
  await customer.presses('Continue');

  await customer.sees("Recipient's details");
  // The switch fills the form from the customer's own `kyc.data`. Those values are proven, so the
  // loop below checks that they can't be edited.
  await page.getByTestId('btn-switch').click();
  await expect(page.getByTestId('input-fullname')).toHaveValue('Sari Lestari');
  await expect(page.getByTestId('input-residential-address')).toHaveValue('Jl. Melati 8, Bandung');
  for (const field of ['input-fullname', 'input-residential-address']) {
    await expect(page.getByTestId(field)).not.toBeEditable();
  }
  await customer.presses('Save and continue');
  await customer.sees('Save this address?');
  await page.getByTestId('input-contact-name').fill('Tabungan');
  await page.getByTestId('btn-save-contact').click();

  await customer.sees('Available balance');
  // 100 is more than the 45 she has, so confirming must fail and name the balance.
  await typesAmount(customer, '100');
  await page.getByTestId('btn-confirm-amount').click();
  await customer.sees("You don't have enough Tether");
  await customer.sees('USDT 45');
  await customer.presses('Change amount');
  // Runs once for each of the three characters typed, which empties the field. With a digit left
  // over, the next amount would be appended to it.
  for (const _ of '100') await page.getByTestId('pin_←').filter({ visible: true }).click();
  await typesAmount(customer, '10,5');
  await customer.presses('Type the amount in Rupiah');
  // 10,5 × 16.000 = 168.000, with a point between the thousands.
  await expect(page.getByLabel('Rp', { exact: true })).toHaveValue('168.000');
  // What she typed stays; what it is worth follows the price.
  await exchange.setsPrices({ USDT: 17_000 });
  // 10,5 × 17.000 = 178.500. The expectation retries until the new price has reached the page.
  await expect(page.getByLabel('Rp', { exact: true })).toHaveValue('178.500');
  await customer.presses('Type the amount in Tether');
  await expect(page.getByLabel('USDT', { exact: true })).toHaveValue('10,5');
  await page.getByTestId('btn-confirm-amount').click();

  await customer.sees('Check your send');
  await customer.sees('Tabungan');
  await customer.sees('USDT 10,5');
  // Without the free send its fee comes on top.
  await page.getByTestId('btn-free-send').click();
  // The fee is 0,9: 10,5 + 0,9 = 11,4. The next click takes the free send again, and the total
  // with the fee has to disappear before she sends.
  await customer.sees('USDT 11,4');
  await page.getByTestId('btn-free-send').click();
  await expect(page.getByText('USDT 11,4')).toHaveCount(0);
  // Two quick clicks must still make one send. The balance below shows it: 45 − 10,5 = 34,5,
  // without a fee, where two sends would leave 24.
  await page.getByTestId('btn-send').dblclick();
  await provesIt(customer, exchange, sari);
  await customer.sees('USDT 10,5 is on its way');
  expect((await exchange.accountOf(sari.email)).balances.USDT).toBe('34.5');
  await customer.goesBack();
  await customer.sees('Total asset value');

  await exchange.settlesSend(sari);
  await customer.opens('/send/usdt');
  // Part of the name, in lower case, is enough to find the contact that she saved on the way to
  // her first send.
  await customer.types(FIELD, 'tabung');
  await customer.sees('Search results');
  await customer.presses('Tabungan');
  await customer.sees('Available balance');
});

/** Her own address at another exchange. */
const savings = {
  contact_name: 'Tabungan',
  address: `bc1q${'q'.repeat(38)}`,
  currency: 'BTC',
  full_name: 'Sari Lestari',
  residential_address: 'Jl. Melati 8, Bandung',
};

/**
 * Needs a logged-in customer who has `savings` among her contacts. It stops at the check without
 * sending, so that the caller can still change the fee or plan a failure.
 */
async function reviewsBitcoin(customer: Customer, amount: string) {
  await customer.opens('/send/btc');
  await customer.presses('Tabungan');
  await customer.sees('Available balance');
  await typesAmount(customer, amount);
  await customer.page.getByTestId('btn-confirm-amount').click();
  await customer.sees('Check your send');
}

journey('Sari sends bitcoin to an address that she has saved', async ({ customer, exchange }) => {
  const { page } = customer;
  const sari = await exchange.hasCustomer({ ...verified({ BTC: '0.5' }), freeSends: 1 });
  // The contact goes straight to the exchange, before the log-in; saving one through the form is
  // part of the first journey.
  await exchange.does(sari, 'POST', '/v3/contact', savings);
  await logIn(customer, sari);
  await reviewsBitcoin(customer, '0,1');
  await customer.sees('Tabungan');
  await customer.sees(savings.address);
  await customer.sees('Bitcoin (BTC)');
  await customer.sees('Free');
  // The fee is 0,000008, so this total may only show while the free send is switched off. Both
  // directions of the switch are checked.
  await customer.doesNotSee('BTC 0,100008');
  await page.getByTestId('btn-free-send').click();
  await customer.sees('BTC 0,100008');
  await customer.doesNotSee('Free');
  await page.getByTestId('btn-free-send').click();
  await customer.sees('Free');
  await customer.doesNotSee('BTC 0,100008');

  await page.getByTestId('btn-send').click();
  await provesIt(customer, exchange, sari);
  await customer.sees('BTC 0,1 is on its way');
  await customer.sees('On Bitcoin it takes about 60 minutes. You can close this page.');
  await customer.goesBack();
  await customer.isOnTab('Home');
  await customer.opens('/wallet/btc');
  // 0,5 − 0,1 = 0,4: the free send costs nothing, and the amount leaves the balance before the
  // send is settled further down.
  await customer.sees('BTC 0,4');
  await customer.doesNotSee('BTC 0,5');

  await customer.opens('/transactions');
  await customer.sees('Processing');
  await exchange.settlesSend(sari);
  // The send was settled at the exchange, outside of the page, so the list is loaded anew.
  await customer.reloads();
  await customer.sees('- BTC 0,1');
  await expect(page.getByTestId('lbl-send-at')).toHaveText(/^\d\d:\d\d$/);
  await customer.presses('- BTC 0,1');
  const isExplorer = (request: Request) => request.url().startsWith('https://explorer.example/tx/');
  // Start waiting before the press, or a quick request could be over before anybody listens. The
  // context is watched rather than the page, because the explorer may open in a page of its own.
  const opening = page.context().waitForEvent('request', isExplorer);
  await customer.presses('See it on the blockchain');
  await opening;
  await customer.sees('Transaction details');
});

journey('A send whose answer is lost goes out once', async ({ customer, exchange }) => {
  const { page } = customer;
  const sari = await exchange.hasCustomer(verified({ BTC: '0.5' }));
  await exchange.does(sari, 'POST', '/v3/contact', savings);
  // Asks the exchange itself, past the app, so it counts the sends that were really recorded.
  const sends = async () => (await exchange.does(sari, 'GET', '/v1/wallet/history/list?txType=send')).payload;
  await logIn(customer, sari);
  await reviewsBitcoin(customer, '0,1');
  await page.getByTestId('btn-send').click();
  await customer.sees('Enter your OTP');
  // Planned only once the code is asked for, so that no request made before this screen uses it
  // up.
  await exchange.plans({ url: '/v3/wallet/sendout', loseAnswer: true });
  await provesIt(customer, exchange, sari);
  // The exchange has carried out the send although its answer got lost. The history still works
  // here, so the app can find out. Sending again instead would make the count below two.
  await customer.sees('BTC 0,1 is on its way');
  expect(await sends()).toHaveLength(1);

  // The same amount to the same address again, but meant as a second send: it must not be taken
  // for a repetition of the first.
  await reviewsBitcoin(customer, '0,1');
  await page.getByTestId('btn-send').click();
  await customer.sees('Enter your OTP');
  await exchange.plans({ url: '/v3/wallet/sendout', loseAnswer: true });
  // The history fails, too, so the app can't look up what became of the send.
  await exchange.plans({ url: '/wallet/history', email: sari.email, status: 500, times: 1000 });
  await provesIt(customer, exchange, sari);
  await customer.sees("We can't confirm this yet");
  await customer.presses('Got it');
  // What she saw before it says nothing about this send.
  await customer.sees("We couldn't load this");
  // Both sends are of 0,1, so a list kept from before would show this very line and pass the first
  // send off as the second.
  await customer.doesNotSee('- BTC 0,1');
  // Has to come before `sends`, which reads the history that was planned to fail.
  await exchange.recovers();
  // One for each send that she confirmed: three would mean that the app had sent again by itself.
  expect(await sends()).toHaveLength(2);
  // The app goes on looking, and may have found it by itself.
  await customer.pullsToRefresh();
  await customer.sees('- BTC 0,1');
  await customer.goesBack();
  await customer.isOnTab('Home');
  // Going back must not lead to the check of a send that is already out, where she could press the
  // button again.
  await expect(page.getByTestId('btn-send')).toHaveCount(0);
});

journey('A send waits for fresh identity data, a trade does not', async ({ customer, exchange }) => {
  const { page } = customer;
  const record = { id_type: 'ktp', id_number: '3273014508900001', full_name: 'SARI LESTARI', dob: '05-01-1990' };
  // Only `send` is blocked, so the purchase below has to go through with the same account.
  const renewal_rule = { scopes: ['address'], block_permissions: ['send'] };
  const kyc = { status: 'approved' as const, reason: '', data: { ...record, additional_rule: { renewal_rule } } };
  const sari = await exchange.hasCustomer({ ...verified({ BTC: '0.5', IDR: '500000' }), kyc });
  await exchange.does(sari, 'POST', '/v3/contact', savings);
  // At this price 100.000 rupiah buy 0,0001 BTC, and her 500.000 cover it.
  await exchange.setsPrices({ BTC: 1_000_000_000 });
  await logIn(customer, sari);
  await customer.opens('/buy/BTC');
  await typesAmount(customer, '100000');
  await customer.presses('Continue');
  await customer.presses('Buy now');
  await customer.presses('Done');

  await reviewsBitcoin(customer, '0,1');
  await page.getByTestId('btn-send').click();
  await customer.sees('Update your data to continue');
  // The app stopped her before anything was recorded, so the history is empty, not merely
  // unsettled.
  const history = await exchange.does(sari, 'GET', '/v1/wallet/history/list?txType=send');
  expect(history.payload).toEqual([]);
  await customer.presses('Update now');
  await customer.sees('Your KTP data');
  for (const [field, value] of [
    ['input-number', record.id_number],
    ['input-full-name', record.full_name],
    ['link-date-of-birth', record.dob],
  ] as const) {
    // Read, not typed.
    await expect(page.getByTestId(field)).toHaveText(value);
  }
});

journey('A friend gets money with a card', async ({ customer, exchange, browser, baseURL, language }) => {
  const { page } = customer;
  // `hasCustomer` is given the same email to set the channel, since `provesIt` reads the code from
  // her messages.
  const { email } = await exchange.hasSari();
  const sari = await exchange.hasCustomer({ email, channel: 'email' });
  const dewi = await exchange.hasCustomer({ ...verified({}), username: { username: '@dewi', version: 2 } });
  await logIn(customer, sari);
  await customer.opens('/send/usdt');
  await customer.types(FIELD, '@Dewi');
  await customer.presses('Send to @Dewi');
  await customer.sees('Available balance');
  await typesAmount(customer, '5');
  await page.getByTestId('btn-confirm-amount').click();
  await customer.presses('Add a greeting card');
  await customer.sees({ en: 'Happy birthday', id: 'Selamat ulang tahun' });
  await customer.presses('Next picture');
  await customer.sees({ en: 'Thank you', id: 'Terima kasih' });
  await page.getByTestId('input-message').fill('Makasih ya!');
  await customer.presses('Save card');
  await customer.sees({ en: 'Thank you', id: 'Terima kasih' });
  // The card is changed after it was saved. Dewi must get the second message with the picture
  // chosen earlier, which is checked on her side below.
  await customer.presses('Change card');
  await page.getByTestId('input-message').fill('Makasih ya, Dewi!');
  await customer.presses('Save card');
  await customer.sees('Makasih ya, Dewi!');
  await page.getByTestId('btn-send').click();
  await provesIt(customer, exchange, sari);
  await customer.sees('USDT 5 sent');

  // A context of its own shares no cookies or storage with Sari's, so both stay logged in. It is
  // opened by hand here and closed by hand at the end.
  const phone = await browser.newContext({ baseURL });
  const friend = new Customer(await phone.newPage(), language);
  await logIn(friend, dewi);
  await friend.opens('/transactions');
  await friend.presses('+ USDT 5');
  await friend.sees('Makasih ya, Dewi!');
  await friend.presses('Share this card');
  await friend.sees('Share your card');
  await friend.sees({ en: 'Thank you', id: 'Terima kasih' });
  await friend.sees({ en: 'USDT from @sari for @dewi', id: 'USDT dari @sari untuk @dewi' });
  await phone.close();
});

journey("The camera reads an address from another phone's code", async ({ customer, exchange }) => {
  const { page } = customer;
  await logIn(customer, await exchange.hasCustomer(verified({ BTC: '0.5' })));
  await customer.opens('/wallet/btc');
  await customer.presses('Deposit');
  await customer.presses('Bitcoin (BTC)');
  const address = page.getByTestId('lbl-address-value').filter({ visible: true });
  // Wait for the address first: `textContent` reads once and would take whatever stands there at
  // that moment.
  await expect(address).toHaveText(/^bc1q/);
  const text = await address.textContent();
  const code = await page.screenshot({ clip: { x: 0, y: 0, width: 390, height: 420 } });

  // What the camera sees from now on.
  await page.addInitScript(
    (picture) => {
      // An init script runs in documents loaded after it was added, so the page has to be opened
      // again below. It runs inside the page and can't reach variables of the journey; that's why
      // the picture comes in as an argument.
      navigator.mediaDevices.getUserMedia = async () => {
        const canvas = Object.assign(document.createElement('canvas'), { width: 1280, height: 720 });
        const pen = canvas.getContext('2d')!;
        const image = Object.assign(new Image(), { src: picture });
        // The picture loads in the background, so the first rounds may draw only white. Drawing
        // again and again also keeps frames coming, because a captured canvas yields a new one
        // only when it is painted.
        setInterval(() => {
          pen.fillStyle = 'white';
          pen.fillRect(0, 0, 1280, 720);
          // The cut-out of 390 × 420 is scaled to the full height: 390 × 720 / 420 is about 668.
          // That keeps the code's proportions, and 300 from the left puts it near the middle.
          pen.drawImage(image, 300, 0, 668, 720);
        }, 100);
        return canvas.captureStream();
      };
    },
    `data:image/png;base64,${code.toString('base64')}`,
  );
  await customer.opens('/send/btc');
  await page.getByTestId('btn-barcode').click();
  await expect(page.getByTestId('input-search-username-walletaddress')).toHaveValue(text!);
  // Reading a code only fills the field: she stays on this screen and can check the address.
  await customer.sees('Who do you want to send to?');
});
