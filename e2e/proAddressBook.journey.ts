/*
 * Drives a browser through Pro's address book: a contact is added, renamed and deleted, and in the
 * second journey a recipient is saved from the screen that follows a send. Words on the page go
 * through `customer`, test ids through a local `shown`. Saving takes the PIN first and then a
 * code, which provesIt fetches from the exchange by the account's email. The steps build on one
 * another, so the contact named early is the one that later steps edit, look for or collide with.
 */
import { expect, type Page } from '@playwright/test';
import type { Account } from '../sandbox/exchange.ts';
import type { Customer } from './frame/customer.ts';
import type { ExchangeDesk } from './frame/exchange.ts';
import { journey } from './frame/journey.ts';
import { logIn } from './frame/logIn.ts';

/**
 * Has to pass as an address on Ripple, since the form lets the contact be created with it.
 */
const ADDRESS = 'rPEPPER7kfTD9w2To4CQk6UCfuHM9c6GDY';

/** Types the code that the exchange has sent. */
async function provesIt({ page }: Customer, exchange: ExchangeDesk, { email }: Pick<Account, 'email'>) {
  // Narrowed to the code screen and to what is visible, because Playwright refuses to fill a
  // locator that matches two elements.
  const field = page.getByTestId('mfa_otp_screen').getByTestId('pin_input').filter({ visible: true });
  await field.waitFor();
  // Read once the field is there, as an earlier look could find an older message. Without a code,
  // fill would get undefined and throw.
  await field.fill((await exchange.lastMessageTo(email)).code!);
}

/** Draws a row aside, which uncovers what lies behind its end. */
async function drawsAside(page: Page, row: string) {
  // This is the box of the text, not of the whole row. boundingBox gives null for an element that
  // isn't visible, and taking it apart would then throw.
  const { x, y, width, height } = (await page.getByText(row).filter({ visible: true }).first().boundingBox())!;
  await page.mouse.move(x + width, y + height / 2);
  await page.mouse.down();
  // Ten moves in between make it a drag instead of a jump: a text ending at x = 200 is pulled from
  // there to 80.
  await page.mouse.move(x + width - 120, y + height / 2, { steps: 10 });
  await page.mouse.up();
}

journey('Sari keeps an address in Pro', async ({ customer, exchange }) => {
  const { page } = customer;
  // Locators are looked up anew at each use, so hidden copies of an element drop out even when
  // screens change in between.
  const shown = (testID: string) => page.getByTestId(testID).filter({ visible: true });
  const sari = await exchange.hasSari();
  await logIn(customer, sari);
  await customer.opens('/pro/setting');
  await customer.presses('Address book');
  await customer.sees('No contacts yet');
  await customer.presses('Add contact');
  await customer.presses('Another wallet or exchange');
  await shown('input-search-asset').fill('xrp');
  // While the search still moves the row, a press would miss it.
  await expect(page.getByTestId(/^img-/).filter({ visible: true })).toHaveCount(1);
  await customer.presses('XRP');

  await shown('input-contact-name').fill('Ibu');
  await shown('btn-network').click();
  await customer.presses('Ripple');
  // An address of another form is refused for the network chosen just before, and the contact
  // can't be created with it. The next fill replaces it whole.
  await shown('input-address').fill('0x0000000000000000000000000000000000000000');
  await customer.sees("This isn't an address on Ripple");
  await expect(shown('btn-create')).toBeDisabled();
  await shown('input-address').fill(ADDRESS);
  await shown('btn-memo').click();
  await shown('input-memo').fill('4711');
  await shown('btn-create').click();
  await customer.sees("Recipient's details");
  await shown('btn-switch').click();
  // The switch fills in the customer's own name. Waiting for it keeps the form from being
  // submitted empty.
  await expect(shown('input-fullname')).toHaveValue('Sari Lestari');
  await shown('btn-submit').click();
  await customer.typesPin('280945');
  await provesIt(customer, exchange, sari);
  await customer.sees('Memo: 4711');
  await customer.sees('Sari Lestari');
  await customer.goesBack();
  await customer.sees('Add contact');

  await customer.presses('Ibu');
  await customer.presses('Edit contact');
  await shown('input-contact-name').fill('Ibu Dewi');
  await shown('btn-submit').click();
  await customer.typesPin('280945');
  // The first attempt is given up at the code. Going back has to lead to the form with the new
  // name still in it.
  await shown('mfa_otp_screen').waitFor();
  await customer.goesBack();
  await expect(shown('input-contact-name')).toHaveValue('Ibu Dewi');
  await shown('btn-submit').click();
  await customer.typesPin('280945');
  // It is done each time, but the answer is lost.
  await shown('mfa_otp_screen').waitFor();
  // Has to be planned before the code goes in. The new name must show afterwards although no
  // answer came.
  await exchange.plans({ url: 'update-withdrawal-address', email: sari.email, loseAnswer: true });
  await provesIt(customer, exchange, sari);
  await expect(shown('lbl-contact-name')).toHaveText('Ibu Dewi');
  await customer.goesBack();
  await customer.sees('Ibu Dewi');
  await exchange.plans({ url: 'delete-withdrawal-address', email: sari.email, loseAnswer: true });
  // Delete lies behind the row's end, so the drag must come before the press. The deletion's
  // answer is lost too, and still the list has to end up empty.
  await drawsAside(page, 'Ibu Dewi');
  await customer.presses('Delete');
  await customer.sees('Delete Ibu Dewi?');
  await shown('btn-delete').click();
  await customer.sees('No contacts yet');
});

journey('Whoever sent from Pro can save the recipient, and goes back to Pro', async ({ customer, exchange }) => {
  const { page } = customer;
  const shown = (testID: string) => page.getByTestId(testID).filter({ visible: true });
  const sari = await exchange.hasSari();
  await logIn(customer, sari);
  await customer.opens('/pro/home');
  // Starts at the end of a send without making one. In the params a space groups thousands and a
  // point marks decimals, while the page shows it the Indonesian way: '1 250.5' becomes 1.250,5
  // and '0.25' becomes 0,25.
  await customer.opensPage('ProSendAssetConfirmScreen', {
    amount: '1 250.5',
    asset: 'XRP',
    fee: '0.25',
    isOffChain: false,
    address: ADDRESS,
    network: 'Ripple',
    memo: '4711',
    travelRule: { fullName: 'Dewi Lestari', residentialAddress: 'Jl. Kenanga 3, Bandung' },
  });
  await customer.sees('XRP 1.250,5 is on its way');
  await expect(shown('lbl-fee')).toContainText('XRP 0,25');
  await customer.presses('Save to address book');
  await shown('input-contact-name').fill('Ibu');
  // Goes straight to the PIN, without the form for the recipient's details: the params already
  // carry them.
  await shown('btn-save-contact').click();
  await customer.typesPin('280945');
  await provesIt(customer, exchange, sari);
  await customer.sees('Contact saved');
  await customer.sees('Ibu');
  // Once the contact is saved, the offer has to go, so that it can't be saved twice.
  await customer.doesNotSee('Save to address book');
  await shown('btn-ok').click();
  await customer.doesNotSee('XRP 1.250,5 is on its way');
  await customer.opens('/pro/setting');
  await customer.presses('Address book');
  await customer.sees('Ibu');

  await customer.presses('Add contact');
  await customer.presses('Somebody on Dovra');
  // A name is taken whatever kind of contact holds it: Ibu is an outside address, and a username
  // can't be saved under that name either.
  await shown('input-name').fill('Ibu');
  await customer.sees('You already have a contact named Ibu.');
  await shown('input-name').fill('Teman');
  await shown('input-dovra-username').fill('@budi');
  await shown('btn-check').click();
  await customer.sees('Budi Santoso');
  await shown('btn-save').click();
  await customer.typesPin('280945');
  await provesIt(customer, exchange, sari);
  await customer.sees('On Dovra');
  await expect(shown('lbl-contact-name')).toHaveText('Teman');
  await customer.goesBack();
  await customer.sees('@budi');
});
