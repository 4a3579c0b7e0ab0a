/*
 * Compares the figures of the portfolio and of the wallet's allocation ring with each other and
 * with sums that can be worked out by hand. The first journey lets one source after another fail
 * before it adds up the wallets, since an unknown part must not pass for a total. The second sets
 * prices itself, so the shares are exact and can be followed through a price change.
 */
import { expect } from '@playwright/test';
import { journey } from './frame/journey.ts';
import { logIn } from './frame/logIn.ts';

/**
 * Reads "Rp 1.234.567" as 1234567, taking the dots as thousands separators. Text without an
 * amount, such as hidden balances, makes it throw.
 */
const rupiahIn = (text: string) => Number(/Rp ([\d.]+)/.exec(text)![1]!.replaceAll('.', ''));

journey('What Sari holds across all wallets is added up, or said to be unknown', async ({ customer, exchange }) => {
  const { page } = customer;
  // The wallet's own page lies beside this one.
  const total = page.getByTestId('lbl-total-asset').last();
  const values = page.getByTestId(/^lbl-value-/);
  const sari = await exchange.hasSari();
  await logIn(customer, sari);

  await exchange.plans({ url: '/v1/fe-api/login', status: 500 });
  await customer.opens('/wallet');
  await customer.presses('Overview');
  await customer.sees("We couldn't load your portfolio");
  // No single value may stand beside the message, or it could be taken for the whole.
  await expect(values).toHaveCount(0);

  await customer.presses('Try again');
  await customer.sees('Portfolio value');

  await exchange.plans({ url: '/v3/wallet/unified-balances', status: 500 });
  await customer.opens('/wallet');
  await customer.presses('Overview');
  await customer.sees("We couldn't load your balance");
  // Here one source is missing: the total must show no amount, while the Pro wallet still shows
  // its own.
  await expect(total).not.toContainText('Rp');
  await expect(page.getByTestId('lbl-value-PRO_SPOT')).toContainText('Rp');
  await customer.presses('Try again');
  await expect(total).toContainText('Rp');
  const products = (await values.allTextContents()).map(rupiahIn);
  expect(Math.min(...products)).toBeGreaterThan(0);
  // Each is rounded down by itself.
  const sum = products.reduce((one, other) => one + other, 0);
  // Rounding down takes less than one rupiah from each value. Three values of 10,9 show as 10 and
  // add up to 30, while their total of 32,7 shows as 32: a gap of 2, below the 3 products.
  expect(Math.abs(rupiahIn((await total.textContent())!) - sum)).toBeLessThan(products.length);
  // The ring's legend tells the same of them.
  const shares = await page.getByTestId(/^lbl-share-/).allTextContents();
  // Shares and values are paired by place, so the legend has to list the wallets in the same
  // order. "33,3%" is read as 33.3 and compared to one decimal.
  for (const [place, share] of shares.entries()) {
    expect(Number(share.replace('%', '').replace(',', '.'))).toBeCloseTo((products[place]! / sum) * 100, 1);
  }

  await customer.presses('Assets');
  const rows = page.getByTestId(/^asset-/);
  const leaders = async () => [
    await rows.nth(0).getAttribute('data-testid'),
    await rows.nth(1).getAttribute('data-testid'),
  ];
  // The order is looked at before each press: as opened, after Total, and after the first press on
  // Asset. The same two lead each time.
  for (const column of ['Total', 'Asset', 'Asset']) {
    expect(await leaders()).toEqual(['asset-IDR', 'asset-USDT']);
    await customer.presses(column);
  }
  await page.getByTestId('asset-USDT').click();
  await expect(page.getByTestId('asset-USDT').locator('..')).toContainText('Futures');
});

journey('A wallet is shared out among its assets, and hides with the balances', async ({ customer, exchange }) => {
  const { page } = customer;
  await exchange.setsPrices({ BTC: 1_000_000_000, ADA: 10_000, XLM: 5000 });
  const rina = await exchange.hasCustomer({
    kyc: { status: 'approved', reason: '', data: {} },
    balances: { IDR: '1000000', BTC: '0.003', ADA: '1', XLM: '1' },
  });
  await logIn(customer, rina);
  await customer.opens('/wallet');
  await customer.presses('Asset allocation');
  const middle = page.getByTestId('lbl-chart-percent-asset');
  const ring = page.getByTestId('chart-segment');
  // The wallet below this page lists it as well.
  const stellar = page.getByTestId('lbl-idr-XLM').last();

  // Bitcoin begins at the top, and fills three quarters of the ring.
  await ring.click({ position: { x: 225, y: 132 } });
  // 0,003 BTC is worth 3.000.000 of 4.015.000 in all, which gives 74,7%.
  await expect(middle).toHaveText('74,7%');
  await customer.sees('BTC price');
  await exchange.setsPrices({ BTC: 100_000_000 });
  // The chosen segment stays chosen and follows the new price: 300.000 of 1.315.000 is 22,8%.
  await expect(middle).toHaveText('22,8%');
  await customer.presses('2 other assets');
  // ADA and XLM share one segment. Their 15.000 of 1.315.000 would round to 1,1 alone, but 76,0
  // and 22,8 for the other two leave 1,2 to make 100.
  await expect(middle).toHaveText('1,2%');
  await customer.doesNotSee('BTC price');
  await expect(stellar).toHaveText('Rp 5.000');

  await customer.presses('Hide balances');
  await expect(stellar).toHaveText('••••••');
  await expect(middle).toHaveText('•••');
});
