/*
 * Drives two dapp pages inside the app's browser tab and checks that a request is signed after a
 * swipe and a PIN, and refused otherwise. The helpers opens, asks and learns work inside the
 * visible frame, while customer works on the app around it: a request goes from the frame to the
 * app, and its outcome comes back as text in the frame. The first page asks for one thing at a
 * time, the second for two at once.
 */
import { expect } from '@playwright/test';
import { journey } from './frame/journey.ts';
import { logIn } from './frame/logIn.ts';
import { setsUpWallet } from './frame/ownWallet.ts';

const PIN = '280945';

journey('A dapp in the app gets the signatures that Sari gives, and no others', async ({ customer, exchange }) => {
  const { page } = customer;
  await logIn(customer, await exchange.hasSari());
  await setsUpWallet(customer);
  await page.getByTestId('tab-W3WBrowserTabScreen').click();
  // A frame locator is looked up anew at each use, so the same one serves the second page after
  // opens has loaded it.
  const dapp = page.frameLocator('iframe:visible');
  const asks = (name: string) => dapp.getByRole('button', { name }).click();
  const learns = (text: string) => expect(dapp.getByText(text, { exact: true })).toBeVisible();
  const opens = async (name: string) => {
    await page.getByTestId('btn-header-search').filter({ visible: true }).click();
    await customer.types('Search or type an address', `http://${name}.localhost:${new URL(exchange.url).port}`);
    await page.keyboard.press('Enter');
    await asks('Connect Dovra');
  };

  await opens('pasar');
  await asks('Sign a message here');
  await customer.sees({ en: 'Halo dari halaman ini', id: 'Halo dari halaman ini' });
  await customer.swipes('Slide to confirm');
  await customer.typesPin(PIN);
  await learns('Sign a message here: fits');
  await asks('Pay 0.01 SOL here');
  await customer.sees('What would change');
  await customer.swipes('Slide to confirm');
  await customer.typesPin(PIN);
  await learns('Pay 0.01 SOL here: fits');
  await asks('Sign a message here');
  await customer.presses('Reject');
  await learns('Sign a message here: refused, User rejected the request.');

  // It calls itself as it likes; where it is stands below.
  await opens('hadiah');
  await asks('Ask from a frame');
  await learns('Ask from a frame: asked');
  await asks('Ask twice here');
  await customer.sees({ en: 'First', id: 'First' });
  // Locators of the page don't reach into its frames, so a match here is the app's own text and
  // not something the dapp wrote.
  await expect(
    page
      .getByText(/hadiah\.localhost/)
      .filter({ visible: true })
      .last(),
  ).toBeVisible();
  // The second request has to wait until the first is settled, or one PIN could seem to stand for
  // both.
  await customer.doesNotSee({ en: 'Second', id: 'Second' });
  await customer.swipes('Slide to confirm');
  await customer.typesPin(PIN);
  await customer.sees({ en: 'Second', id: 'Second' });
  await customer.swipes('Slide to confirm');
  await customer.typesPin(PIN);
  await learns('Ask twice here: fits, fits');
  await customer.doesNotSee({ en: 'Hallo', id: 'Hallo' });

  // Whoever looks for the way out is not asked again.
  await asks('Ask twice here');
  await customer.sees({ en: 'First', id: 'First' });
  await customer.presses('Reject');
  await page.getByTestId('btn-open-tabs').filter({ visible: true }).click();
  // Only the first request was rejected by hand, yet the dapp has to get two answers, so that
  // neither is left waiting.
  await learns('Ask twice here: refused, refused');
  await customer.presses('Close all');
});
