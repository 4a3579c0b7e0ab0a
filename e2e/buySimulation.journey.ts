/*
 * Three journeys about recurring buy: the films that explain it, a simulation with its detail
 * chart, and a fall of the price. Failures are planned at the exchange before the page that meets
 * them opens, and the customer gets over them with the retry button. Texts that are matched
 * directly on the page use patterns with both English and Indonesian wording.
 */
import { expect } from '@playwright/test';
import { journey } from './frame/journey.ts';

journey('Four short films tell what recurring buy is', async ({ customer, exchange, language }) => {
  const { page } = customer;
  const films = page.getByTestId('lottie-view');
  const asked = new Set<string>();
  // The route has to stand before the page opens, or the first requests for films would go by
  // unrecorded.
  await page.route('**/dca-onboarding/**', async (route) => {
    // The file host is none of the exchange's own services: it must not learn who asks.
    expect(route.request().headers()).not.toHaveProperty('authorization');
    const { pathname } = new URL(route.request().url());
    asked.add(pathname);
    const response = await route.fetch();
    // Films in the middle last for minutes: a busy machine may take its time with them.
    if (!/SC[23]/.test(pathname)) return route.fulfill({ response });
    const film = await response.json();
    // `fr` is the frame rate of a Lottie film. A hundredth of it makes the film last a hundred
    // times as long: 30 frames per second become 0.3. The first and the fourth keep their speed,
    // because the journey waits for their ends.
    return route.fulfill({ response, json: { ...film, fr: film.fr / 100 } });
  });
  // All four films have been asked for by the time the second one shows, so the failure of the
  // fourth must be planned this early.
  await exchange.plans({ url: '-SC4.json', status: 503 });

  await customer.opens('/dca/calculator');
  await customer.presses('What is recurring buy?');
  // Nobody has to press: the first film ends.
  await expect(films.nth(1)).toBeInViewport();
  const [folder, file] = language === 'id' ? ['lottie-id', 'ID'] : ['lottie-en', 'EN'];
  // Requests may come in any order, hence the sorting; the set has already dropped repeated ones.
  expect([...asked].sort()).toEqual([1, 2, 3, 4].map((n) => `/files/dca-onboarding/${folder}/${file}-SC${n}.json`));

  const next = page.getByTestId('btn-next-story');
  await next.click();
  await expect(films.nth(2)).toBeInViewport();
  await customer.presses('Previous story');
  await expect(films.nth(1)).toBeInViewport();
  // She is back at the second film, so two steps lead to the fourth, the one that fails to load.
  await next.click();
  await next.click();

  const failure = page.getByTestId('error-view');
  await expect(failure).toBeInViewport();
  await customer.takePicture('failed film');
  await failure.getByText(/Try again|Coba lagi/).click();
  // Its end leads back to where the customer came from.
  await expect(page).toHaveURL(/\/dca\/calculator$/);
  await customer.sees('What if you had bought regularly?');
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
  // Letters leave 1.000.000 in the field. The next entry loses its leading zero: 0250000 becomes
  // 250.000.
  await expect(amount).toHaveValue('1.000.000');
  await amount.fill('0250000');
  await expect(amount).toHaveValue('250.000');
  await expect(result).toContainText('ETH');
  // A year holds 52 or 53 weekly purchases, depending on the day: 52 × 250.000 is 13.000.000, and
  // 53 × 250.000 is 13.250.000.
  await expect(result).toContainText(/Rp 13\.(25|00)0\.000/);
  await customer.takePicture('result');

  await shown('btnSeeDetails').click();
  const figures = shown('dca_detail_figures');
  const capital = shown('lbl-simulated-capital');
  await expect(capital).toHaveText(/^Rp 13\.(25|00)0\.000$/);
  await customer.takePicture('detail');
  // Kept for comparison, since the figures have to return to these once the chart is let go.
  const today = await figures.textContent();

  const { x, y, width } = (await shown('dca_detail_chart').boundingBox())!;
  await page.mouse.move(x + 100, y + 60);
  await page.mouse.down();
  // At the left edge only the first purchase has been made, so the capital is 250.000. Halfway,
  // anything from 28 to 31 purchases fits the pattern, 7.000.000 to 7.750.000.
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
  // Set before the page opens, so that the simulation values the earlier purchases at this low
  // price from the start.
  await exchange.setsPrices({ BTC: 1_000_000 });
  await customer.opens('/dca/calculator');
  const result = page.getByTestId('dca_calculator_result');
  await expect(result.getByTestId('lbl-price-down')).toBeVisible();
  await customer.takePicture('loss');
  await page.getByTestId('btnSeeDetails').click();
  await expect(page.getByTestId('dca_detail_figures').getByTestId('lbl-price-down')).toBeVisible();
  await customer.takePicture('loss in detail');
});
