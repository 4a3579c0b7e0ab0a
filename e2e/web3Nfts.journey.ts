/*
 * Hides a collection of NFTs, brings it back, and searches among the NFTs by name. The hiding is
 * tried twice, first against a refusal and then with its answer lost, and the second try has to
 * count. Later steps build on that: the collection must be hidden before it can be found below the
 * others and shown again by the same button.
 */
import { expect } from '@playwright/test';
import { journey } from './frame/journey.ts';
import { logIn } from './frame/logIn.ts';
import { setsUpWallet } from './frame/ownWallet.ts';

journey('Sari tidies her NFTs, and finds the last one again', async ({ customer, exchange }) => {
  const sari = await exchange.hasSari();
  await logIn(customer, sari);
  await setsUpWallet(customer);
  await customer.presses({ en: 'NFTs', id: 'NFT' });
  await customer.sees('Little Gatotkaca');

  await customer.presses('Show by collection');
  await customer.presses('Batik Blocks');
  await customer.sees('Verified');
  await customer.presses('Truntum');
  await customer.sees('(3x)');
  await customer.sees('About Batik Blocks');
  await customer.presses('See more');
  await customer.sees('See less');
  await customer.goesBack();

  const refusal = { en: 'Not today.', id: 'Not today.' };
  // The plan has to stand before the press that it answers. The server's own words are to be
  // shown, and the customer stays on the collection's page, where Verified is still to be seen.
  await exchange.plans({ url: '/show', method: 'POST', status: 400, body: { message: refusal.en } });
  await customer.presses('Hide or show');
  await customer.presses('Hide this collection');
  await customer.sees(refusal);
  await customer.sees('Verified');

  // Only its answer is lost.
  await exchange.plans({ url: '/show', method: 'POST', loseAnswer: true });
  await customer.presses('Hide or show');
  await customer.presses('Hide this collection');
  // No reply told the app that it worked, so it has to find out by itself before it may say this.
  await customer.sees("Batik Blocks is hidden now. You'll find it below your other collections.");
  await customer.sees('Hidden collections');
  // The hidden ones stay folded away until their heading is pressed, so the name is looked for
  // both before and after that press.
  await customer.doesNotSee('Batik Blocks');
  await customer.presses('Hidden collections');
  await customer.sees('Batik Blocks');

  // Hidden is the collection: what it holds is still hers.
  await customer.presses('Show by collection');
  await customer.presses('Truntum');
  await customer.sees('(3x)');
  await customer.presses({ en: 'Batik Blocks', id: 'Batik Blocks' });
  await customer.presses('Hide or show');
  await customer.presses('Hide this collection');
  await customer.sees('Batik Blocks is among your collections again');

  await customer.page.getByTestId('field-search-token').filter({ visible: true }).click();
  // The label is matched in both languages, and the word is typed in small letters to find a name
  // written with a capital.
  await customer.page.getByLabel(/Search name or collection|Cari nama atau koleksi/).fill('surabaya');
  await customer.sees('Last Stop Surabaya');
  await customer.page.getByLabel(/Search name or collection|Cari nama atau koleksi/).fill('borobudur');
  await customer.sees('No NFT called "borobudur"');

  // A stranger's texts do nothing but stand there.
  expect(await customer.page.locator('b').count()).toBe(0);
});
