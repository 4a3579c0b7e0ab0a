import { expect } from '@playwright/test';
import { journey } from './frame/journey.ts';
import { logIn } from './frame/logIn.ts';
import { setsUpWallet } from './frame/ownWallet.ts';
import { pageParams } from './frame/pageParams.ts';

const BUDI = 'budi@dovra.test';
const PIN = '280945';

journey('Sari sends from her web3 wallet, once, whatever gets lost on the way', async ({ customer, exchange }) => {
  const sari = await exchange.hasSari();
  await exchange.setsPrices({ ETH: 60_000_000, USDC: 16_000 });
  await logIn(customer, sari);
  await setsUpWallet(customer);
  const { page } = customer;
  const paramsOf = await pageParams(exchange.url);
  const budi = () => exchange.holdsOnChain(BUDI, 'ethereum', 'USDC');
  const { owner } = await budi();
  const checks = (amount: string, more: object = {}) =>
    customer.opensPage('W3WSendSummaryScreen', {
      ...paramsOf('W3WSendSummaryScreen'),
      destination: { address: owner },
      amount,
      ...more,
    });
  const total = () => page.getByTestId('lbl-send-total').last().innerText();

  await checks('10');
  await customer.sees(owner);
  await customer.sees('Network fee');
  const usual = await total();
  await customer.presses('Fast');
  expect(await total()).not.toBe(usual);

  // The custody refuses: its reason shows, and the PIN signs the same transaction again.
  await exchange.plans({ url: '/signature', method: 'POST', status: 400, body: { message: '{"text":"Not today."}' } });
  await customer.swipes('Slide to confirm');
  await customer.typesPin(PIN);
  await customer.sees({ en: 'Not today.', id: 'Not today.' });
  await customer.typesPin(PIN);
  await customer.sees('USDC 10 is on its way');
  await expect.poll(async () => (await budi()).balance).toBe('10');
  await customer.presses('Done');
  await customer.sees('Total web3 balance');

  // A lost answer is no failure.
  await exchange.plans({ url: '/signature', method: 'POST', loseAnswer: true });
  await checks('5');
  await customer.swipes('Slide to confirm');
  await customer.typesPin(PIN);
  await customer.sees('USDC 5 is on its way');
  await expect.poll(async () => (await budi()).balance).toBe('15');
  expect(await exchange.requestsTo('/ft/transfer')).toHaveLength(2);

  // A fee by hand.
  await customer.presses('Done');
  await checks('1');
  await customer.presses('Set by hand');
  const limit = page.getByTestId('field-limit');
  const price = page.getByTestId('field-max_fee_per_gas');
  for (const typed of ['4,5', '4.5']) {
    await price.fill('');
    await price.pressSequentially(typed);
    await expect(price).toHaveValue('4,5');
  }
  const gas = await limit.inputValue();
  await limit.fill('');
  await customer.cannotPress('Slide to confirm');
  await limit.fill(gas);
  await customer.looksElsewhere(() => exchange.letsPass({ minutes: 1 }));
  await expect(price).toHaveValue('4,5');
  await customer.swipes('Slide to confirm');
  await customer.typesPin(PIN);
  await customer.sees('USDC 1 is on its way');
});
