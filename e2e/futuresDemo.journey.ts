/*
 * Plays the futures practice trade from the offer to its end, then the application for real
 * futures, and last a real order after approval. The same long button on the trade page is the
 * thread: what it opens depends on how far the customer has come, so the journey returns to it
 * after each change of state. The exchange supplies that state and records requests, which lets
 * the journey check what the screens don't show. A second journey joins the waitlist and expects
 * that to outlast a reload.
 */
import { expect } from '@playwright/test';
import { tellsOfHerself, tellsTheRest, verifiedCustomer } from './frame/futuresForm.ts';
import { journey } from './frame/journey.ts';
import { logIn } from './frame/logIn.ts';

journey('Sari practices a futures trade, and applies for the real thing', async ({ customer, exchange }) => {
  const { page } = customer;
  // Only visible matches count, so a hidden element with the same test id can't make a locator
  // ambiguous.
  const at = (id: string) => page.getByTestId(id).filter({ visible: true });
  const wantsLong = () => at('btn-long').click();
  const sari = await exchange.hasCustomer(verifiedCustomer);
  await logIn(customer, sari);
  await customer.opens('/pro/futures/trade?symbol=BTCUSDT-PERP');
  await wantsLong();
  await customer.sees('Practice comes first');
  await customer.presses('Start practice');
  await customer.sees('Welcome to the practice trade');
  await customer.presses('Start practice');

  await expect(at('et-demo-size')).toHaveValue('0,1');
  // The wrong side comes first: it must give a hint and leave her on step 1, not open a position.
  await at('btn-demo-short').click();
  await customer.sees('This time, press Buy / Long.');
  await customer.sees('1. Open a position');
  await at('btn-demo-long').click();
  await customer.sees('2. Watch your position');
  await customer.sees('Positions (1)');
  await customer.sees('MU 4,50%');
  // The count is retried until exactly one button is visible, which the evaluate below needs,
  // since it fails on several matches.
  await expect(at('btn-demo-long')).toHaveCount(1);
  // What is dimmed can't be reached by keys either.
  expect(await at('btn-demo-long').evaluate((button) => button.closest('[inert]') !== null)).toBe(true);
  await at('btn-demo-next').click();
  await customer.sees('3. Close your position');
  await customer.sees('+500,00');
  // Going back in the middle only asks. Whoever keeps practicing finds the same step again, so the
  // next press still closes the position.
  await customer.goesBack();
  await customer.presses('Keep practicing');
  await at('btn-demo-next').click();
  await customer.sees('Position closed');
  await customer.sees("You've finished the practice trade");
  // The whole practice, opening and closing included, must not have sent a single order to the
  // exchange.
  expect(await exchange.requestsTo('place-order')).toEqual([]);

  await customer.presses('Apply for futures');
  await customer.sees('Tell us more about you');
  await tellsOfHerself(customer);
  await customer.presses('Close');
  await customer.presses('Not now');
  await customer.opens('/pro/futures/trade?symbol=BTCUSDT-PERP');
  await wantsLong();
  await customer.presses('Add my data');
  await expect(at('input-emergency-full-name')).toHaveValue('Dewi Lestari');
  await tellsTheRest(customer);
  await customer.presses('Continue');
  await customer.sees("We're checking your answers");

  await customer.opens('/pro/futures/trade?symbol=BTCUSDT-PERP');
  await wantsLong();
  await customer.sees("We're checking your answers");
  await at('btn-close').click();
  const { futuresKyc } = await exchange.accountOf(sari.email);
  // The spread keeps the answers she sent, so that the decision changes nothing but the status.
  await exchange.decidesOnFutures(sari, { ...futuresKyc, status: 'approved' });
  // The notice above the market goes by itself.
  await expect(at('btn-futures-notice')).toHaveCount(0, { timeout: 15_000 });
  await at('et-trade-price').fill('50000');
  await at('et-trade-size').fill('0,01');
  // Now the button sends a real order: 50,000 × 0.01 is worth 500, which her margin doesn't cover.
  await wantsLong();
  await customer.sees('Your margin is too low for this order');
});

journey('Sari wants to hear when futures open', async ({ customer, exchange }) => {
  await exchange.tries({ 'futures-on-retail': 'treatment_a' });
  await logIn(customer, await exchange.hasCustomer());
  await customer.opens('/dashboard');
  await customer.page.getByTestId('tab-FuturesScreen').click();
  await customer.sees('Trade both directions');
  // The cards turn by themselves.
  await customer.sees('Leverage, with its risk');
  await customer.presses('Join waitlist');
  await customer.sees("You're on the list. We'll tell you when futures open.");
  await customer.reloads();
  await customer.page.getByTestId('tab-FuturesScreen').click();
  await customer.sees("You're on the list. We'll tell you when futures open.");
  await customer.doesNotSee('Join waitlist');
});
