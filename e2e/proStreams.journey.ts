/*
 * Two rounds of the same check, first with a price and then with a balance: the exchange ends its
 * streams, the figure changes there, and the page has ten seconds to show it without a reload.
 */
import { expect } from '@playwright/test';
import { journey } from './frame/journey.ts';
import { logIn } from './frame/logIn.ts';

journey('Prices and money in Pro go on after the exchange has ended its streams', async ({ customer, exchange }) => {
  const { page } = customer;
  const sari = await exchange.hasSari();
  await exchange.setsPrices({ BTC: 1_500_000_000, ETH: 50_000_000, USDT: 16_000 });
  await logIn(customer, sari);
  await customer.opens('/pro/market/spot');
  const price = page.getByTestId('lbl-market-price-BTC-IDR').filter({ visible: true }).first();
  await expect(price).toHaveText('1.500.000.000');

  await exchange.endsStreams();
  await exchange.setsPrices({ BTC: 1_600_000_000 });
  await expect(price).toHaveText('1.600.000.000', { timeout: 10_000 });

  await customer.opens('/pro');
  await customer.sees('Total Pro wallet value');
  await exchange.endsStreams();
  // 2,000 USDT at 16,000 are 32,000,000, twice that is 64,000,000, and 987,000,000 on top gives
  // 1,051,000,000.
  await exchange.paysIntoPro(sari, { IDR: '987000000' });
  // With 2,000 USDT beside them, and as many in futures.
  await expect(page.getByText('Rp 1.051.000.000').first()).toBeVisible({ timeout: 10_000 });
});
