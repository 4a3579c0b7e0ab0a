/*
 * Follows one customer as she receives USDT in Pro: she picks coin and network, copies the
 * address, switches networks and directs incoming money to Pro. The TRON address is kept, because
 * it must vanish while another network's is loading and be the same again at the end.
 */
import { expect } from '@playwright/test';
import { journey } from './frame/journey.ts';
import { logIn } from './frame/logIn.ts';

journey('Sari receives USDT in Pro', async ({ customer, exchange, context }) => {
  const { page } = customer;
  await context.grantPermissions(['clipboard-read', 'clipboard-write']);
  const shown = (testID: string) => page.getByTestId(testID).filter({ visible: true });
  const sari = await exchange.hasSari();
  await logIn(customer, sari);
  await customer.opens('/pro/receive');
  await shown('input-search-asset').fill('usd');
  // Waits until the search has narrowed the list. The match is exact, so longer texts with BTC in
  // them don't count.
  await expect(page.getByText('BTC', { exact: true }).filter({ visible: true })).toHaveCount(0);
  await customer.presses('USDT');
  await customer.presses('TRON');
  // A T and 33 more characters, 34 in all. textContent doesn't wait for the right text, so this
  // check has to come before it.
  await expect(shown('lbl-full-contract')).toHaveText(/^T\w{33}$/);
  const address = (await shown('lbl-full-contract').textContent())!;
  await shown('btn-copy').first().click();
  await customer.sees('Copied');
  await expect.poll(() => page.evaluate('navigator.clipboard.readText()')).toBe(address);

  // The next address is long on its way: until then none is shown, least of all the last one.
  await exchange.plans({ url: 'get-deposit-address', email: sari.email, delay: 3000 });
  await customer.presses('TRON');
  await shown('btn-choose-network-Ton Network').click();
  await expect(shown('btn-choose-asset-Ton Network')).toBeVisible();
  // Comes after the new network's name is up but within the three seconds of delay, when an old
  // address would do harm.
  await expect(page.getByText(address)).toHaveCount(0);
  await expect(shown('lbl-full-contract')).toHaveText(/^UQ/);
  await customer.sees('The sender has to enter this memo. Without it, your USDT can get lost.');

  await customer.presses('Dovra wallet');
  await customer.presses('Pro spot');
  await customer.sees('Incoming money now goes to Pro spot.');
  // Arrives after the switch to Pro, so it counts in the balance read below, where '2.025' means
  // 2,025 with a point for thousands.
  await exchange.receivesCrypto(sari, 'USDT', '25');

  await customer.goesBack();
  await customer.sees('Recent searches');
  await shown('btn-history-USDT').click();
  await customer.presses('My username');
  await customer.sees(sari.username.username);

  // The market's own coin comes first there.
  await customer.opens('/pro/trade?symbol=USDT-IDR');
  await expect(shown('lbl-total-USDT')).toHaveText('2.025');
  await shown('btn-trade-menu').click();
  await customer.presses('Receive');
  await customer.sees('Receive USDT');
  await customer.presses('TRON');
  await expect(shown('lbl-full-contract')).toHaveText(address);
});
