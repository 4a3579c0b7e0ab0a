/*
 * Covers the full swap page with its form, its confirmation and the PIN. The helpers log in, pick
 * tokens and fill in the amount, and the journeys go on from there: permission for a token, a
 * restart halfway, a price that moves, a scarce balance, an unchecked token and a pending
 * verification. Timing carries most of the meaning: blocks are held, pools moved or requests made
 * to fail just before the step that has to cope with it.
 */
import { expect } from '@playwright/test';
import type { Customer } from './frame/customer.ts';
import type { ExchangeDesk } from './frame/exchange.ts';
import { journey } from './frame/journey.ts';
import { logIn } from './frame/logIn.ts';
import { setsUpWallet } from './frame/ownWallet.ts';
import { pageParams } from './frame/pageParams.ts';

/**
 * Playwright refuses to click a locator that matches several elements, so hidden ones with the
 * same test id are left out.
 */
const shown = ({ page }: Customer, testID: string) => page.getByTestId(testID).filter({ visible: true });

/**
 * Waits for the explanation and closes it, so it fits a visit on which that explanation appears.
 * Journeys that come by a link press the button themselves.
 */
async function opensSwaps(customer: Customer) {
  await shown(customer, 'btn-swap-menu').click();
  await customer.sees('How swaps work');
  await customer.presses('Got it');
}

/**
 * The search takes the symbol, but the row's test id carries the name: USDC is typed, and then
 * item-spend-token-USD Coin is pressed. Several tokens may share a name, so the first match
 * counts.
 */
async function takes(customer: Customer, side: 'spend' | 'get', symbol: string, name: string) {
  await shown(customer, `btn-select-${side}-token`).click();
  await shown(customer, 'search-bar-text-input').fill(symbol);
  await shown(customer, `item-${side}-token-${name}`).first().click();
}

/**
 * Ends on the form with 100 USDC filled in and nothing sent yet. Callers decide when to continue,
 * so they can still plan failures.
 */
async function wantsLinkForDollars(customer: Customer, exchange: ExchangeDesk) {
  await logIn(customer, await exchange.hasSari());
  await setsUpWallet(customer);
  await opensSwaps(customer);
  await takes(customer, 'spend', 'USDC', 'USD Coin');
  await takes(customer, 'get', 'LINK', 'Chainlink');
  await shown(customer, 'input-spend-token-value').fill('100');
}

journey('Sari swaps dollars, which need her permission first', async ({ customer, exchange }) => {
  const { page } = customer;
  await wantsLinkForDollars(customer, exchange);
  await expect(shown(customer, 'lbl-get-token-value')).toBeVisible();
  await customer.takePicture('form');
  // A point near the top left of the box, measured from its own corner, so that the press lands on
  // the box and not on what lies in its middle.
  const corner = { position: { x: 20, y: 12 } };
  await shown(customer, 'btn-select-spend-token-wrapper').click(corner);
  await expect(shown(customer, 'input-spend-token-value')).toBeFocused();
  await shown(customer, 'btn-select-get-token-wrapper').click(corner);
  await customer.sees('Enter what you pay. We work out what you receive.');

  // However the decimals are marked, they stay decimals.
  for (const typed of ['0.5', '0,5']) {
    await shown(customer, 'btn-slippage-setting').click();
    await page.getByTestId('input-slippage').fill(typed);
    await customer.takePicture('slippage');
    await page.getByTestId('btn-save').click();
    await expect(shown(customer, 'btn-slippage-setting')).toHaveText('0,5%');
  }

  // Nothing is typed or pressed between this plan and the message, so the page has to ask for the
  // price again by itself. The message goes the same way, without a press on a retry button.
  await exchange.plans({ url: '/swap/evm/quote', status: 503 });
  await customer.sees("We couldn't load the price.");
  await expect(shown(customer, 'btn-swap-continue')).toBeDisabled();
  await customer.doesNotSee("We couldn't load the price.");
  await shown(customer, 'btn-swap-continue').click();

  const confirm = shown(customer, 'btn-confirm');
  await expect(confirm).toBeEnabled();
  await shown(customer, 'btn-slippage-setting').click();
  await page.getByTestId('input-slippage').fill('1');
  await page.getByTestId('btn-save').click();
  // Another slippage makes the shown quote stale. The button has to go off first and come back
  // with the new quote; checking just the second state would pass on the old one.
  await expect(confirm).toBeDisabled();
  await expect(confirm).toBeEnabled();
  const fee = shown(customer, 'item-est-total-blockchain-fee');
  const usual = await fee.textContent();
  await shown(customer, 'select-processing-speed').click();
  await customer.takePicture('speeds');
  // The test id contains the translated name of the speed, so either language's id will do.
  await page.getByTestId('item-fast-gas-fee').or(page.getByTestId('item-cepat-gas-fee')).click();
  await expect(fee).not.toHaveText(usual!);
  await customer.takePicture('confirmation');
  await confirm.click();
  await customer.typesPin('280945');
  // USDC is a token, so the swap contract needs an approval on the chain before it may take any.
  // The two messages have to come in this order, while ETH in the later journeys goes straight to
  // the swap.
  await customer.sees('Waiting for permission to swap USDC');
  await customer.takePicture('permission');
  await customer.sees("We're swapping USDC for LINK");
});

journey('A restart during the permission swaps nothing, and Sari hears of it', async ({ customer, exchange }) => {
  await wantsLinkForDollars(customer, exchange);
  await shown(customer, 'btn-swap-continue').click();
  await expect(shown(customer, 'btn-confirm')).toBeEnabled();
  // Without new blocks the permission stays unconfirmed, so the reload falls between it and the
  // swap. The blocks have to be held before the confirmation, or the swap might already be on its
  // way.
  await exchange.holdsBlocks(true);
  await shown(customer, 'btn-confirm').click();
  await customer.typesPin('280945');
  await customer.sees('Waiting for permission to swap USDC');
  await customer.reloads();
  await customer.sees({ en: 'Accepted: permission to swap USDC', id: 'Diterima: izin swap USDC' });
  await exchange.holdsBlocks(false);
  // After the restart the permission goes through, but the swap is not taken up again by itself.
  await customer.sees('You gave permission for USDC, but nothing was swapped.');
  await customer.presses('Swap again');
  await expect(shown(customer, 'btn-swap-continue')).toBeVisible();
  await customer.takePicture('swaps again');
  await customer.opensPage('W3WManageApprovalScreen');
  // The permission covers the 100 USDC that were typed, not an unlimited sum.
  await customer.sees({ en: 'USDC 100', id: 'USDC 100' });
});

journey('Nothing is swapped at a price that Sari has not agreed to', async ({ customer, exchange }) => {
  await logIn(customer, await exchange.hasSari());
  await setsUpWallet(customer);
  await opensSwaps(customer);
  await takes(customer, 'get', 'LINK', 'Chainlink');
  await shown(customer, 'input-spend-token-value').fill('0,1');
  await shown(customer, 'btn-swap-continue').click();
  const received = shown(customer, 'lbl-amount-get-token');
  const confirm = shown(customer, 'btn-confirm');
  await expect(confirm).toBeEnabled();
  // Kept as the agreed amount, to be compared with what the page offers after the refusal.
  const agreed = await received.textContent();
  await confirm.click();
  await customer.sees('Enter your PIN');
  // The price stands there for so long already.
  await customer.page.clock.setSystemTime(Date.now() + 60_000);
  await exchange.movesPools({ LINK: 1.25 });
  await customer.typesPin('280945');
  await customer.sees("The price or the network fee has changed. Your ETH wasn't swapped.");
  await expect(confirm).toBeEnabled();
  await expect(received).not.toHaveText(agreed!);
  // The refusal comes before anything is sent, so the exchange has seen no swap request at all.
  expect(await exchange.requestsTo('/transaction/evm/swap')).toEqual([]);
  await customer.takePicture('the price of now');
});

journey('Sari swaps almost all of her coin at the speed that she can pay', async ({ customer, exchange }) => {
  await logIn(customer, await exchange.hasSari());
  await setsUpWallet(customer);
  await exchange.asksForGas('100');
  const paramsOf = await pageParams(exchange.url);
  const params = paramsOf('W3WSwapConfirmationScreen') as { inTokenToken: object };
  // The fields after the spread win, which turns the sample token into ETH and keeps its remaining
  // fields.
  const coin = { ...params.inTokenToken, id: '1', name: 'Ethereum', symbol: 'ETH', decimal: 18, is_native_token: true };
  const swaps = (inTokenAmount: string) =>
    customer.opensPage('W3WSwapConfirmationScreen', { ...params, inTokenToken: coin, inTokenAmount });
  const confirm = shown(customer, 'btn-confirm');

  // Whether she can pay the fee is unknown, and said to be.
  await exchange.plans({ url: 'query=Ethereum', status: 503, times: 100 });
  await swaps('0.1');
  await customer.sees("We couldn't load your balance");
  await expect(confirm).toBeDisabled();
  await exchange.recovers();
  await customer.presses('Try again');
  await expect(confirm).toBeEnabled();
  await customer.doesNotSee("We couldn't load your balance");

  const speed = shown(customer, 'select-processing-speed');
  await expect(speed).toHaveText(/Medium|Sedang/);
  const fee = (await shown(customer, 'item-est-total-blockchain-fee').innerText()).match(/ETH (0,\d+)/)![1]!;
  await customer.goesBack();
  // Leaves nine tenths of the medium fee. With a fee of 0,01 the amount is 0.5 - 0.009 = 0.491,
  // and the remaining 0.009 can't pay for medium speed, so the page has to fall back to slow. The
  // comma becomes a point first, because Number gives NaN for 0,01.
  await swaps((0.5 - 0.9 * Number(fee.replace(',', '.'))).toFixed(6));
  await expect(speed).toHaveText(/Slow|Lambat/);
  await expect(confirm).toBeEnabled();
  await customer.takePicture('slow');
});

journey('A token with a false name is taken by nobody unasked', async ({ customer, exchange }) => {
  await logIn(customer, await exchange.hasSari());
  await setsUpWallet(customer);
  await opensSwaps(customer);
  await shown(customer, 'btn-select-get-token').click();
  await shown(customer, 'search-bar-text-input').fill('usdc');
  await customer.sees('Not checked');
  await customer.takePicture('the false one');
  const wayang = await exchange.contractOf('ethereum', 'KOMODO');
  const link = `/web3wallet/swap?blockchainId=ethereum_mainnet&inTokenContractAddress=native&outTokenContractAddress=${wayang}`;
  await customer.opens(link);
  await customer.sees("We haven't checked this token");
  // The pattern is anchored at both ends, so the button may show nothing but the invitation to
  // choose. The token from the link is filled in after she has pressed Continue.
  await expect(shown(customer, 'btn-select-get-token')).toHaveText(/^(Choose a token|Pilih token)$/);
  await customer.presses('Continue');
  await expect(shown(customer, 'btn-select-get-token')).toContainText('KOMODO');
});

journey('Whoever is being verified again swaps on: the keys are theirs', async ({ customer, exchange }) => {
  const sari = await exchange.hasSari();
  await logIn(customer, sari);
  await setsUpWallet(customer);
  // Comes after the login and the wallet's setup, so it is the swap that meets the pending state.
  await exchange.decides(sari, { status: 'pending', reason: '', data: { full_name: 'Sari Lestari' } });
  await customer.opens('/web3wallet/swap');
  await customer.presses('Got it');
  await shown(customer, 'input-spend-token-value').fill('0.01');
  await shown(customer, 'btn-swap-continue').click();
  await shown(customer, 'btn-confirm').click();
  await customer.typesPin('280945');
  // No token was chosen here, so USDC is what the form offers by itself.
  await customer.sees("We're swapping ETH for USDC");
});
