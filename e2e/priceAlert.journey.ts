/*
 * Covers price alerts from choosing a price to the message that tells of it, and from a full list
 * to an almost empty one. Prices are set on the exchange first, because suggested amounts,
 * permitted range and direction of an alert all follow from them. The second journey creates most
 * alerts directly at the exchange, so that the app itself has to make just the one that reaches
 * the limit.
 */
import { expect } from '@playwright/test';
import { journey } from './frame/journey.ts';
import { logIn } from './frame/logIn.ts';

journey('Is told when a price is reached', async ({ customer, exchange }) => {
  const sari = await exchange.hasCustomer();
  await exchange.setsPrices({ ETH: 50_000_000 });
  await logIn(customer, sari);
  await customer.opens('/market/BTC');
  await customer.page.getByTestId('PriceAlertCard').click();
  await customer.sees('Know when the price is right');
  await customer.presses('Choose a price');
  await customer.sees('No price alerts yet');

  const page = customer.page;
  const field = page.getByTestId('price_alert_amount_textinput');
  const sentence = page.getByTestId('price_alert_sentence');
  const button = page.getByTestId('create_price_alert_cta');
  await page.getByTestId('price_alert_coin').click();
  // Spaces around the word and mixed capitals must not keep the coin from being found.
  await customer.types('Search', ' ethER ');
  await customer.presses({ en: 'Ethereum', id: 'Ethereum' });
  await expect(field).toHaveValue('50.000.000');
  // Ten percent above the 50.000.000 set at the start is 55.000.000. The field keeps the focus, so
  // the customer can go on typing.
  await page.getByTestId('btn-+10%').click();
  await expect(field).toBeFocused();
  await expect(field).toHaveValue('55.000.000');
  await expect(sentence).toContainText(/rises to|naik ke/);
  // The phrase also counts as text of the elements around it; the last match is the innermost,
  // which carries the colour.
  const rise = sentence.getByText(/rises to|naik ke/).last();
  const [red, green, blue] = await rise.evaluate((text) => getComputedStyle(text).color.match(/\d+/g)!.map(Number));
  // The computed colour is split into its numbers, and a rise counts as green when that part
  // exceeds both red and blue. This holds in light and dark looks without naming a shade.
  expect(green).toBeGreaterThan(Math.max(red!, blue!));
  await customer.takePicture('a rise');
  await field.fill('1');
  // At a price of 50.000.000 the lowest amount allowed is 500.000, so 1 is far below it.
  await customer.sees("Choose a price between 1% and 100 times today's price.");
  await expect(button).toBeDisabled();
  await page.getByTestId('btn--3%').click();
  await expect(sentence).toContainText(/falls to|turun ke/);

  // Digits go where the caret stands.
  await field.fill('55000000');
  await field.press('Home');
  await field.press('ArrowRight');
  // The caret stands behind the first 5 of 55.000.000. Deleting the next digit leaves 5.000.000,
  // and a 6 typed there gives 56.000.000. If regrouping moved the caret to the end, the 6 would
  // land there.
  await field.press('Delete');
  await field.press('6');
  await expect(field).toHaveValue('56.000.000');
  // A double click must make one alert: the next check expects a single item and fails if there
  // are two.
  await button.dblclick();
  await expect(page.getByTestId('price_alert_item')).toHaveText(/1 ETH (rises to|naik ke) Rp 56\.000\.000/);

  // 57.000.000 lies above the alert's 56.000.000, so the alert is due, and is gone from the list
  // afterwards.
  await exchange.setsPrices({ ETH: 57_000_000 });
  const { text } = await exchange.lastMessageTo(sari.email);
  expect(text).toMatch(/ETH.*56\.000\.000/);
  // What covered the list while the alert was made may still be on its way out.
  await expect(async () => {
    await customer.pullsToRefresh();
    // The short limit ends a vain round soon, so the list is pulled again instead of being watched
    // for the usual minute.
    await expect(page.getByTestId('price_alert_item')).toHaveCount(0, { timeout: 2000 });
  }).toPass();
  await customer.sees('No price alerts yet');
});

journey('Has as many price alerts as there can be, and deletes them', async ({ customer, exchange }) => {
  const sari = await exchange.hasCustomer();
  await exchange.setsPrices({ BTC: 1_000_000_000, ETH: 50_000_000 });
  const has = (currency: string, amountIdr: string) =>
    exchange.does(sari, 'POST', '/v2/util/price-alert/', { currency, amountIdr, frequency: 'all', type: 'less_than' });
  // Four alerts for Bitcoin and one for Ethereum leave room for exactly one more for Bitcoin, as
  // the limit of five holds for each coin by itself.
  for (const price of ['100', '200', '300', '400']) await has('btc', price);
  await has('eth', '1000.25');
  await logIn(customer, sari);
  await customer.opens('/price-alert/onboarding');
  await customer.presses('Choose a price');
  await expect(customer.page.getByText(/(falls to|turun ke) Rp 1\.000,25/)).toBeVisible();

  // The last one that fits is made like any other.
  const add = customer.page.getByTestId('price_alert_create_new_button');
  await add.click();
  await customer.page.getByTestId('btn-+10%').click();
  await customer.page.getByTestId('create_price_alert_cta').click();
  // Six in the list are five for Bitcoin and one for Ethereum. Bitcoin is now full, though this is
  // said no earlier than at the next attempt.
  await expect(customer.page.getByTestId('price_alert_item')).toHaveCount(6);
  await customer.doesNotSee('You can have 5 alerts for each crypto. Delete one to add another.');
  await add.click();
  await customer.sees('You can have 5 alerts for each crypto. Delete one to add another.');

  await exchange.plans({ url: '/v2/util/price-alert/', method: 'DELETE', status: 500 });
  await customer.page.getByTestId('btn-delete-coin').first().click();
  // The exchange refused to delete, so the alert has to stay in the list.
  await expect(customer.page.getByTestId('price_alert_item')).toHaveCount(6);
  await customer.page.getByRole('switch').click();
  // The switch narrows the list to Bitcoin, which hides the one for Ethereum. Deleting all then
  // concerns Bitcoin alone, and switching back shows the one that is left.
  await expect(customer.page.getByTestId('price_alert_item')).toHaveCount(5);
  await customer.page.getByTestId('price_alert_clear_all').click();
  await customer.sees('Delete all BTC price alerts?');
  await customer.presses('Delete alerts');
  await customer.sees('No BTC price alerts yet');
  await customer.page.getByRole('switch').click();
  await expect(customer.page.getByTestId('price_alert_item')).toHaveCount(1);

  await add.click();
  await customer.page.getByTestId('btn-+10%').click();
  await exchange.plans({ url: '/v2/util/price-alert/', method: 'POST', loseAnswer: true });
  await customer.page.getByTestId('create_price_alert_cta').click();
  await customer.sees("We couldn't reach Dovra. Check your connection, then try again.");
  await customer.goesBack();
  // The alert was made although its answer got lost. The list therefore shows it beside the one
  // for Ethereum, despite the message about the connection.
  await expect(customer.page.getByTestId('price_alert_item')).toHaveCount(2);
});
