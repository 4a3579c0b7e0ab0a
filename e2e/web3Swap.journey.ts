/*
 * Drives the quick swap sheet in the browser, first on Ethereum and then on Solana. Both journeys
 * log in, set up a wallet and open the sheet from the token list, then change the amount or the
 * price and watch whether the confirm button follows the quote. The exchange fixture is told
 * beforehand which request fails or loses its answer, so a plan has to stand before the step that
 * sends that request.
 */
import { expect } from '@playwright/test';
import { journey } from './frame/journey.ts';
import { logIn } from './frame/logIn.ts';
import { setsUpWallet } from './frame/ownWallet.ts';

journey('Sari buys a token in one sheet', async ({ customer, exchange }) => {
  const { page } = customer;
  await logIn(customer, await exchange.hasSari());
  await setsUpWallet(customer);
  await page.getByTestId('tab-W3WTokensTabScreen').click();
  const confirm = page.getByTestId('btn-confirm-swap');
  const amount = page.getByTestId('txt-amount');
  const received = page.getByTestId('lbl-get-token-amount');
  await page.getByTestId('btn-quick-swap-1').click();
  await customer.sees('Quick swap');
  await expect(amount).toHaveValue('0,01');
  await expect(confirm).toBeEnabled();
  const first = await received.textContent();
  await customer.takePicture('quote');

  // The price of one amount is none for another, also where no newer one comes.
  await exchange.plans({ url: '/swap/evm/quote', status: 503 });
  // A new amount needs a new quote, and this one meets the planned 503. The button has to be off
  // both while the price is awaited and after it has failed, hence the same check on either side
  // of the message.
  await amount.fill('0,02');
  await expect(confirm).toBeDisabled();
  await customer.sees("We couldn't load the price.");
  await expect(confirm).toBeDisabled();
  await customer.presses('Try again');
  await expect(confirm).toBeEnabled();
  await expect(received).not.toHaveText(first!);

  // More than there is can't be spent, and all of it leaves room for the fee.
  await page.getByTestId('btn-amount-preset-3').click();
  await customer.sees('This is more than you have');
  await expect(confirm).toBeDisabled();
  await customer.presses('Max');
  // The pattern takes 0,49 or 0,4987 but not 0,5, so something must have been held back for the
  // fee.
  await expect(amount).toHaveValue(/^0,49/);
  await expect(confirm).toBeEnabled();
  await customer.takePicture('all of it');
  await amount.fill('0,02');
  await expect(confirm).toBeDisabled();

  // The signature has done its work, although its answer is lost.
  const symbol = await page.getByTestId('lbl-get-token-ticker').textContent();
  await exchange.plans({ url: '/signature', loseAnswer: true });
  await expect(confirm).toBeEnabled();
  await confirm.click();
  await customer.sees(`We're swapping ETH for ${symbol}`);
  await customer.doesNotSee('Quick swap');
  // The lost answer must not lead to a second swap: one request has reached the exchange, no
  // matter how the app recovered.
  expect(await exchange.requestsTo('/transaction/evm/swap')).toHaveLength(1);

  // One entry, and a block later it is through.
  await customer.opensPage('W3WTransactionHistoryScreen');
  await customer.presses('All transactions');
  await customer.presses('Swap');
  const entry = { en: `ETH → ${symbol}`, id: `ETH → ${symbol}` };
  await customer.sees(entry);
  await expect(page.getByText(entry.en).filter({ visible: true })).toHaveCount(1);
  await customer.presses(entry);
  // Each round refreshes and then waits two seconds at most. The short inner wait lets the refresh
  // be repeated until the swap is through or a minute is over.
  await expect(async () => {
    await customer.pullsToRefresh();
    await expect(page.getByText(/Swap successful|Swap berhasil/).filter({ visible: true })).toBeVisible({
      timeout: 2000,
    });
  }).toPass({ timeout: 60_000 });
  await customer.takePicture('details');
});

journey('On Solana Sari swaps at the price that she has seen', async ({ customer, exchange }) => {
  const { page } = customer;
  const shortcuts = { solana_mainnet: ['0,02', '0,03', '0,04', '0,05'] };
  await exchange.tries({ 'web3-swap-amount-template': { value: 'on', payload: shortcuts } });
  await logIn(customer, await exchange.hasSari());
  await setsUpWallet(customer);
  await page.getByTestId('tab-W3WTokensTabScreen').click();
  await customer.presses({ en: 'Ethereum', id: 'Ethereum' });
  await customer.presses({ en: 'Solana', id: 'Solana' });
  // SOL in the first row shows that the list has changed network. Pressed earlier, the quick swap
  // button could still belong to an Ethereum token.
  await expect(page.getByTestId('lbl-token-ticker-0')).toHaveText('SOL');
  const quickSwap = page.getByTestId('btn-quick-swap-1');
  const confirm = page.getByTestId('btn-confirm-swap');
  await quickSwap.click();
  // Buttons count from zero, so quick swap 1 takes the second shortcut, 0,03.
  await expect(page.getByTestId('txt-amount')).toHaveValue('0,03');
  const slider = page.getByRole('slider');
  await slider.press('ArrowRight');
  await expect(slider).toHaveAttribute('aria-valuetext', '4%');
  await page.keyboard.press('Escape');
  await customer.doesNotSee('Quick swap');

  // What she gets is far below the market's price by now, and she is told so.
  await quickSwap.click();
  const symbol = (await page.getByTestId('lbl-get-token-ticker').textContent())!;
  await exchange.movesPools({ [symbol]: 1.2 });
  // Choosing another amount after the pools have moved asks for a quote at the new price.
  await page.getByTestId('btn-amount-preset-0').click();
  // The percentage stands beside the amount, so the parent element is read. The pattern takes
  // losses from 10 up to just under 20 percent, such as (-16,7%), but not (-9%).
  await expect(page.getByTestId('lbl-get-token-amount').locator('..')).toContainText(/\(-1\d(,\d+)?%\)/);
  // The 4% was set before the sheet was closed, so it has to outlast closing and opening again.
  await expect(slider).toHaveAttribute('aria-valuetext', '4%');
  await expect(confirm).toBeEnabled();
  await customer.takePicture('far from the market');
  await confirm.click();
  await customer.sees(`We're swapping SOL for ${symbol}`);
});
