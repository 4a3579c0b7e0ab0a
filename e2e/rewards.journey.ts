/*
 * Covers rewards from both sides: campaigns that a customer claims or is reminded of, and voucher
 * codes that she types or opens by link. The state of a reward has to agree between list, detail
 * page and exchange, also when an answer is lost or comes late. Balances and clipboard are read
 * back to show that a press did its work, and did it once. The order matters in the first journey,
 * where a visitor is sent to the login before anyone has logged in, and the last reward is claimed
 * before a second customer looks for it.
 */
import { expect } from '@playwright/test';
import { Customer } from './frame/customer.ts';
import { journey } from './frame/journey.ts';
import { logIn } from './frame/logIn.ts';

const payday = { en: 'Payday voucher', id: 'Voucher gajian' };
const coffee = { en: 'A morning coffee on us', id: 'Kopi pagi, kami yang traktir' };

journey(
  'Sari has herself reminded of a reward, and claims the last one of another',
  async ({ customer, exchange, context, browser, language }) => {
    const { page } = customer;
    const shown = (testID: string | RegExp) => page.getByTestId(testID).filter({ visible: true });
    // Finds a card by the test id of its button, which is the same in both languages, while its
    // title is not.
    const card = (name: string) => shown('campaign-card').filter({ has: page.getByTestId(`btn-campaign-${name}`) });
    await context.grantPermissions(['clipboard-read', 'clipboard-write']);

    await customer.opens('/campaigns/details/kopi');
    await customer.presses('Claim now');
    await page.waitForURL(/login/);
    await customer.opens('/campaigns/available');
    await customer.sees(payday);
    await customer.scrollsTo({ en: 'For DVQ stakers', id: 'Khusus staker DVQ' });
    await card('gajian').getByTestId('btn-campaign-reminder').click();
    await page.waitForURL(/login/);

    const sari = await exchange.hasSari();
    await logIn(customer, sari);
    await customer.opens('/campaigns/available');
    const bell = card('gajian').getByTestId('btn-campaign-reminder');
    // It is switched on, but the answer is lost.
    await exchange.plans({ url: '/campaigns/remind', loseAnswer: true });
    await bell.click();
    await customer.presses('Got it');
    // The bell has no text to compare, so its accessible name tells whether the reminder is on. It
    // has to say so even though the answer that confirmed it was lost.
    await expect(bell).toHaveAccessibleName(/^(Turn reminder off|Matikan pengingat)$/);
    await customer.presses(payday);
    await customer.presses('Turn reminder off');
    await customer.sees('Remind me');
    await customer.goesBack();
    // The reminder was switched off on the detail page, and the list she returns to must not show
    // its old state.
    await expect(bell).toHaveAccessibleName(/^(Remind me|Ingatkan saya)$/);
    await bell.click();
    await customer.presses('Got it');
    await expect(bell).toHaveAccessibleName(/^(Turn reminder off|Matikan pengingat)$/);

    await customer.presses(coffee);
    await customer.presses('Claim now');
    await customer.sees('The reward is yours');
    const code = (await shown('lbl-voucher-code').textContent())!;
    expect(code).toMatch(/^KOPI-/);
    const copied = () => page.evaluate('navigator.clipboard.readText()');
    await shown('btn-voucher-codes').click();
    await expect.poll(copied).toBe(code);
    await customer.goesBack();
    await customer.presses('My rewards');
    // The clipboard still holds this very code from the detail page. Without emptying it, the next
    // check would pass even if the button on the card did nothing.
    await page.evaluate("navigator.clipboard.writeText('')");
    await card('kopi').getByTestId('btn-voucher-codes').click();
    await expect.poll(copied).toBe(code);

    // A context of its own keeps Budi's login apart from Sari's. It takes the origin of the open
    // page, so that short paths lead to the same place.
    const elsewhere = await browser.newContext({ baseURL: new URL(page.url()).origin });
    const budi = new Customer(await elsewhere.newPage(), language);
    await logIn(budi, await exchange.hasCustomer());
    await budi.opens('/campaigns/details/kopi');
    await budi.cannotPress({ en: 'All taken', id: 'Sudah habis' });
  },
);

journey('Sari redeems voucher codes, and mistypes a few', async ({ customer, exchange }) => {
  const { page } = customer;
  const sari = await exchange.hasCustomer({
    kyc: { status: 'approved', reason: '', data: { full_name: 'Sari Lestari' } },
    balances: { IDR: '100000' },
  });
  const rupiah = async () => (await exchange.accountOf(sari.email)).balances.IDR;
  const field = page.getByTestId('input-voucher-code').filter({ visible: true });
  const redeem = page.getByTestId('btn-redeem').filter({ visible: true });
  const unknown = {
    en: "We don't know this code. Check its letters.",
    id: 'Kode ini tidak ditemukan. Cek lagi hurufnya.',
  };
  const tooMany = {
    en: "That's a lot of wrong codes. Try again in 10 minutes.",
    id: 'Kodenya sudah beberapa kali salah. Coba lagi dalam 10 menit.',
  };
  await logIn(customer, sari);
  await customer.opens('/campaigns/available');
  await customer.presses('Got a voucher code?');
  await customer.cannotPress('Redeem voucher');
  await field.pressSequentially('dovra 52');
  // Typed key by key, the code turns into capitals and loses its space. It is DOVRA25 with its
  // digits swapped, which the exchange does not know.
  await expect(field).toHaveValue('DOVRA52');
  await customer.presses('Redeem voucher');
  await customer.sees(unknown);

  await field.fill('dovra25');
  // The double click must redeem once: 100,000 and 25,000 make 125,000, where a second time would
  // make 150,000.
  await redeem.dblclick();
  await customer.sees('Your reward of Rp 25.000 is in your wallet now.');
  expect(await rupiah()).toBe('125000');
  await customer.presses('Open wallet');
  await customer.sees('Rp 125.000');
  await customer.goesBack();
  // The way back from the wallet must not lead to the form with the used code in it.
  await expect(field).toHaveCount(0);

  // A code in the address fills the field by itself, so the button can be pressed straight away.
  // This code exists but is not for her, and gets another answer than an unknown one.
  await customer.opens('/redeem-voucher-code/UNDANGAN');
  await customer.presses('Redeem voucher');
  await customer.sees('See who can use it');
  // Four wrong codes get the usual answer, and the fifth brings the wait. DOVRA52 from before does
  // not count towards it, as a code was redeemed in between.
  for (let tries = 1; tries <= 5; tries += 1) {
    await field.fill(`salah${tries}`);
    await redeem.click();
    await customer.sees(tries < 5 ? unknown : tooMany);
  }
  await expect(redeem).toHaveCount(0);
  // The button is gone while the wait is announced, and changing the code brings it back.
  await field.press('A');
  await expect(redeem).toBeVisible();
});

journey(
  'A voucher for another wallet says where it went, and a lost answer that nobody knows yet',
  async ({ customer, exchange }) => {
    const { page } = customer;
    await logIn(customer, await exchange.hasSari());
    const redeem = async (code: string) => {
      await customer.opens(`/redeem-voucher-code/${code}`);
      await customer.presses('Redeem voucher');
    };
    // The button offered after redeeming has to name the wallet that the reward went to, and lead
    // there.
    for (const [code, cta, there] of [
      ['PROUSDT', 'Open Pro wallet', 'Spot wallet value'],
      ['WEB3SOL', 'Open web3 wallet', 'Set up wallet'],
    ] as const) {
      await redeem(code);
      await customer.presses(cta);
      await customer.sees(there);
    }

    await exchange.plans({ url: '/coupon/redeem', loseAnswer: true });
    await redeem('DOVRA25');
    // The reward may have been paid or not, so the page must claim neither. Once the message is
    // closed, the payment can be seen.
    await customer.sees("We can't confirm this yet");
    await page.keyboard.press('Escape');
    await customer.sees('+ Rp 25.000');

    // Whoever has gone on to something else reads of it there, and is not taken away.
    await exchange.plans({ url: '/coupon/redeem', delay: 3000 });
    await customer.opens('/campaigns/available');
    await customer.presses('Got a voucher code?');
    await page.getByTestId('input-voucher-code').fill('DVQ10');
    await customer.presses('Redeem voucher');
    // She leaves within the three seconds before the answer comes. The message has to find her on
    // the page she went to, without the button that belongs to the form.
    await customer.goesBack();
    await customer.sees('10,5 DVQ is in your wallet now.');
    await customer.doesNotSee('Open wallet');
  },
);
