/*
 * Sends 50 USDC while no block is made, takes the transaction back, and follows it as canceled
 * through its details and the history. Blocks are held before the send and let go after the
 * cancel, because a transaction already in a block can't be taken back. Budi's balance on the
 * chain, read before the send, is the measure at the end that nothing reached him.
 */
import { expect } from '@playwright/test';
import { journey } from './frame/journey.ts';
import { logIn } from './frame/logIn.ts';
import { setsUpWallet } from './frame/ownWallet.ts';
import { pageParams } from './frame/pageParams.ts';

const BUDI = 'budi@dovra.test';
const PIN = '280945';

journey('Sari takes a transaction back while it waits', async ({ customer, exchange }) => {
  const sari = await exchange.hasSari();
  await exchange.setsPrices({ ETH: 60_000_000, USDC: 16_000 });
  await logIn(customer, sari);
  await setsUpWallet(customer);
  const paramsOf = await pageParams(exchange.url);
  const budi = () => exchange.holdsOnChain(BUDI, 'ethereum', 'USDC');
  const { owner: address, balance } = await budi();

  await exchange.holdsBlocks(true);
  // The spread comes first, so that Budi's address and the 50 replace whatever the prepared params
  // hold under those names.
  await customer.opensPage('W3WSendSummaryScreen', {
    ...paramsOf('W3WSendSummaryScreen'),
    destination: { address },
    amount: '50',
  });
  // Its fee is known by then.
  await customer.presses('Fast');
  await customer.swipes('Slide to confirm');
  await customer.typesPin(PIN);
  await customer.presses('See details');
  await customer.sees('Processing');
  await customer.sees(address);

  // The custody refuses at first: nothing is taken back, and the PIN tries again.
  await customer.presses('Cancel');
  await customer.sees('This transaction');
  await customer.sees('To cancel it');
  await exchange.plans({ url: '/signature', method: 'POST', status: 400, body: { message: 'Not now' } });
  await customer.swipes('Swipe to cancel it');
  await customer.typesPin(PIN);
  await customer.sees("We couldn't cancel it. Try again.");
  // There is no second swipe: the PIN entry has to stay open after the refusal and take the PIN
  // once more.
  await customer.typesPin(PIN);
  await customer.sees("We're canceling your transaction");
  await customer.sees('Canceling');

  await exchange.holdsBlocks(false);
  await customer.pullsToRefresh();
  await customer.sees('Canceled');
  expect((await budi()).balance).toBe(balance);

  await customer.opens('/web3wallet');
  await customer.presses({ en: 'History', id: 'Riwayat' });
  await customer.sees('Canceled');
  await customer.presses('All transactions');
  await customer.presses({ en: 'Swap', id: 'Swap' });
  // A send is no swap, so this filter leaves it out; the way back to all transactions must bring
  // the canceled one back.
  await customer.presses('Show all transactions');
  await customer.sees('Canceled');
});
