/*
 * Follows a customer through the ways of receiving USDT: over a network with an address, over one
 * that also needs a memo, and by username. The clipboard is compared with what the page shows, so
 * it needs its permissions before the first copy. One network is closed at the exchange before she
 * logs in, and its button has to be disabled.
 */
import { expect } from '@playwright/test';
import { journey } from './frame/journey.ts';
import { logIn } from './frame/logIn.ts';

journey('Sari receives USDT', async ({ customer, exchange, context }) => {
  const { page } = customer;
  await context.grantPermissions(['clipboard-read', 'clipboard-write']);
  const shown = (testID: string) => page.getByTestId(testID).filter({ visible: true });
  const copies = async (testID: string) => {
    const text = await shown(testID).textContent();
    // Elements that hold both the value and a copy button lie inside one another, and the last in
    // document order is the innermost. Its button is therefore the one that belongs to this value.
    const section = page
      .locator('*')
      .filter({ has: shown(testID) })
      .filter({ has: page.getByTestId('btn-copy') });
    await section.last().getByTestId('btn-copy').click();
    // Writing to the clipboard takes a moment after the click, so the comparison is repeated until
    // it holds.
    await expect(async () => expect(await page.evaluate('navigator.clipboard.readText()')).toBe(text)).toPass();
    return text;
  };
  await exchange.opensTokens({ USDT_BSC: { isReceiveBlockchainEnabled: false } });
  const sari = await exchange.hasCustomer({
    balances: { USDT: '45' },
    kyc: { status: 'approved', reason: '', data: { full_name: 'Sari Lestari' } },
  });
  await logIn(customer, sari);

  await customer.opens('/wallet/usdt');
  await customer.presses('Deposit');
  await customer.sees('Receive USDT');
  await expect(shown('btn-network-USDT_BSC')).toBeDisabled();
  await customer.presses('TRON (TRC-20)');
  await expect(shown('lbl-address-value')).toHaveText(/^T\w{33}$/);
  const address = await copies('lbl-address-value');
  await customer.sees('Copied');

  // The next address is long on its way: until then none is shown, least of all the last one.
  await exchange.plans({ url: '/wallet/address/USDT_TON', delay: 3000 });
  await customer.presses('TRON (TRC-20)');
  await customer.presses('TON');
  await customer.sees('TON');
  // This has to be checked within the three seconds of delay, and the line after it then waits for
  // the new address to arrive.
  await expect(page.getByText(address!)).toHaveCount(0);
  await expect(shown('lbl-address-value')).toHaveText(/^UQ/);
  await customer.sees('The sender has to enter this memo. Without it, your USDT can get lost.');
  expect(await copies('lbl-memo-value')).toMatch(/^[A-Z]{9}$/);

  await customer.presses('TON');
  await customer.presses('My username');
  await shown('btn-copy-username').click();
  await customer.sees('Username copied');
  expect(await page.evaluate('navigator.clipboard.readText()')).toBe(sari.username.username);
  await customer.presses('Dovra wallet');
  await customer.presses('Pro spot');
  await customer.sees('Incoming money now goes to Pro spot.');
  // One step back leads to where she came from.
  await customer.goesBack();
  await customer.sees('Available balance');
  await customer.presses('Deposit');
  await customer.presses('My username');
  await customer.presses('Change username');
  await customer.sees('Choose username');
});
