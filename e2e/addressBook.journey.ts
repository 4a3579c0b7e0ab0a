/*
 * Walks through the address book from adding a contact to deleting it, in a real browser against
 * the sandbox exchange. One contact is carried through the whole journey, so each step needs the
 * one before it. Changes are confirmed with the PIN, and the later ones also have to survive a
 * lost answer.
 */
import { expect } from '@playwright/test';
import { journey } from './frame/journey.ts';
import { logIn } from './frame/logIn.ts';

const ADDRESS = 'rPEPPER7kfTD9w2To4CQk6UCfuHM9c6GDY';

journey('Sari keeps an address on a network with memo', async ({ customer, exchange, context }) => {
  const { page } = customer;
  await context.grantPermissions(['clipboard-read', 'clipboard-write']);
  await logIn(customer, await exchange.hasSari());
  await customer.opens('/settings/address-book');
  await customer.sees('Tabungan');
  await customer.presses('Add contact');
  await customer.presses('Another wallet or exchange');
  await page.getByTestId('input-search-asset').fill('xrp');
  // While the search still moves the row, a press would miss it.
  await expect(page.getByTestId(/^btn-token-/)).toHaveCount(1);
  await page.getByTestId('btn-token-XRP').click();

  await page.getByTestId('input-contact-name').fill('Ibu');
  await page.getByTestId('btn-network').click();
  await page.getByTestId('btn-network-XRP').click();
  await page.getByTestId('input-address').fill('0x0000000000000000000000000000000000000000');
  await customer.sees("This isn't an address on XRP Ledger");
  // The address has to fit the chosen network before the contact can be created.
  await expect(page.getByTestId('btn-create')).toBeDisabled();
  await page.getByTestId('input-address').fill(ADDRESS);
  await page.getByTestId('btn-memo').click();
  // Once the memo is switched on it is required: a valid address alone no longer enables the
  // button.
  await expect(page.getByTestId('btn-create')).toBeDisabled();
  await page.getByTestId('input-memo').fill('4711');
  await page.getByTestId('btn-create').click();
  await customer.sees('Owner of this address');
  await page.getByTestId('input-fullname').fill('Dewi Lestari');
  await page.getByTestId('input-residential-address').fill('Jl. Kenanga 3, Bandung');
  await page.getByTestId('btn-submit').click();
  await customer.typesPin('280945');
  await customer.sees('Memo: 4711');
  await customer.sees('Dewi Lestari');
  await customer.goesBack();
  await customer.presses('Ibu');
  // Both ends show, and all of it is copied.
  await customer.presses('rPEPPE...6GDY');
  await customer.sees('Copied');
  // The row shows a shortened address, so only the clipboard can prove that the full one was
  // copied.
  expect(await page.evaluate('navigator.clipboard.readText()')).toBe(ADDRESS);

  await customer.presses('Edit contact');
  await page.getByTestId('input-contact-name').fill('Ibu Dewi');
  // It is done each time, but the answer is lost.
  await exchange.plans({ url: '/v3/contact', method: 'PATCH', loseAnswer: true });
  // Planned ahead of the edit, but it applies to the deletion at the end.
  await exchange.plans({ url: '/v3/contact', method: 'DELETE', loseAnswer: true });
  await page.getByTestId('btn-submit').click();
  await customer.typesPin('280945');
  // Screens further back can still be on the page with a label of the same id; the filter picks
  // the one in view.
  await expect(page.getByTestId('lbl-contact-name').filter({ visible: true })).toHaveText('Ibu Dewi');
  await page.getByTestId('btn-delete-contact').filter({ visible: true }).click();
  await customer.presses('Delete');
  await customer.sees('Contact deleted');
  // The older contact must still be there, which shows that only the chosen one was deleted.
  await customer.sees('Tabungan');
  await customer.doesNotSee('Ibu Dewi');
});
