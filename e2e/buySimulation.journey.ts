import { expect } from '@playwright/test';
import { journey } from './frame/journey.ts';

journey('Four short films tell what recurring buy is', async ({ customer, exchange, language }) => {
  const { page } = customer;
  const film = page.getByTestId('lottie-view').filter({ visible: true });
  const asked: string[] = [];
  page.on('request', (request) => {
    if (request.url().includes('/dca-onboarding/')) asked.push(`${new URL(request.url()).pathname}`);
    // The file host is none of the exchange's own services: it must not learn who asks.
    if (request.url().includes('/dca-onboarding/')) expect(request.headers()).not.toHaveProperty('authorization');
  });
  await exchange.plans({ url: '-SC2.json', status: 503 });

  await customer.opens('/dca/calculator');
  await customer.presses('What is recurring buy?');
  await expect(film.first()).toBeInViewport();
  const [folder, file] = language === 'id' ? ['lottie-id', 'ID'] : ['lottie-en', 'EN'];
  expect(asked.sort()).toEqual([1, 2, 3, 4].map((page) => `/files/dca-onboarding/${folder}/${file}-SC${page}.json`));

  // Nobody has to press: the first film ends, and the second one, which did not come, says so.
  const failure = page.getByTestId('error-view');
  await expect(failure).toBeInViewport();
  await customer.takePicture('failed film');
  await failure.getByText(/Try again|Coba lagi/).click();
  await expect(failure).toHaveCount(0);
  await customer.takePicture('second film');

  const next = page.getByTestId('btn-next-story');
  await next.click();
  await customer.presses('Previous story');
  await next.click();
  await next.click();
  await customer.takePicture('last film');
  // The end of the last film leads back to where the customer came from.
  await customer.sees('What if you had bought regularly?');
  expect(new URL(page.url()).pathname).toBe('/dca/calculator');
});

journey('Sari tries out a recurring buy, and sees each purchase of it', async ({ customer, exchange }) => {
  const { page } = customer;
  const shown = (id: string) => page.getByTestId(id).filter({ visible: true });
  const amount = shown('dca_calculator_amount_input');
  const result = shown('dca_calculator_result');

  await exchange.plans({ url: '/exchange-rate/', status: 500 });
  await customer.opens('/dca/calculator');
  await expect(result).toContainText(/We couldn't load this|belum bisa dimuat/);
  await customer.takePicture('no price');
  await result.getByText(/Try again|Coba lagi/).click();
  await expect(result).toContainText('Rp 12.000.000');

  await shown('dca_calculator_token_select').getByText('Bitcoin').click();
  await customer.presses('Ethereum');
  await customer.presses('Every week');
  await amount.fill('abc');
  await expect(amount).toHaveValue('0');
  await amount.fill('0250000');
  await expect(amount).toHaveValue('250.000');
  await expect(result).toContainText('ETH');
  await expect(result).toContainText(/Rp 13\.(25|00)0\.000/);
  await customer.takePicture('result');

  await shown('btnSeeDetails').click();
  const figures = shown('dca_detail_figures');
  const capital = shown('lbl-simulated-capital');
  await expect(capital).toHaveText(/^Rp 13\.(25|00)0\.000$/);
  await customer.takePicture('detail');
  const today = await figures.textContent();

  const { x, y, width } = (await shown('dca_detail_chart').boundingBox())!;
  await page.mouse.move(x + 100, y + 60);
  await page.mouse.down();
  await page.mouse.move(x + 1, y + 60, { steps: 10 });
  await expect(capital).toHaveText('Rp 250.000');
  await page.mouse.move(x + width / 2, y + 60, { steps: 10 });
  await expect(capital).toHaveText(/^Rp 7\.\d{3}\.000$/);
  await customer.takePicture('finger');
  await page.mouse.up();
  await expect(figures).toHaveText(today!);

  // An address holds all that the page needs; with less than that there is nothing to work out.
  await customer.reloads();
  await expect(capital).toHaveText(/^Rp 13\.(25|00)0\.000$/);
  await customer.opens('/dca?amount=250000');
  await customer.sees('What if you had bought regularly?');
});

journey('A fall of the price shows as a loss', async ({ customer, exchange }) => {
  const { page } = customer;
  await exchange.setsPrices({ BTC: 1_000_000 });
  await customer.opens('/dca/calculator');
  const result = page.getByTestId('dca_calculator_result');
  await expect(result.getByTestId('lbl-price-down')).toBeVisible();
  await customer.takePicture('loss');
  await page.getByTestId('btnSeeDetails').click();
  await expect(page.getByTestId('dca_detail_figures').getByTestId('lbl-price-down')).toBeVisible();
  await customer.takePicture('loss in detail');
});
