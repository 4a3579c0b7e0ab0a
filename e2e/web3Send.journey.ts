/*
 * Sends tokens and an NFT from the web3 wallet, and checks on the chain that the right amount
 * arrives once. Three journeys share the way in: they set up the wallet, open the summary page
 * directly with prepared params, swipe, type the PIN and then read balances on the chain. The
 * first loses or delays answers, the second changes the fee between steps, and the third sends a
 * whole balance and one NFT of several. Within a journey the balances add up, so the order of the
 * sends matters.
 */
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
  // Opens the summary directly, without the pages before it. What is spread later wins: Budi's
  // address and the amount replace the prepared values.
  const checks = (amount: string, more: object = {}) =>
    customer.opensPage('W3WSendSummaryScreen', {
      ...paramsOf('W3WSendSummaryScreen'),
      destination: { address: owner },
      amount,
      ...more,
    });
  // Reads the text of this moment and doesn't wait for it to change, so the fee has to be on the
  // page before it is called.
  const total = () => page.getByTestId('lbl-send-total').last().innerText();

  await checks('10');
  await customer.sees(owner);
  await customer.sees('Network fee');
  const usual = await total();
  await customer.presses('Fast');
  expect(await total()).not.toBe(usual);

  // The custody refuses: its reason shows, and the PIN signs the same transaction again.
  await exchange.plans({ url: '/signature', method: 'POST', status: 400, body: { message: '{"text":"Not today."}' } });
  // The refusal wraps its reason in JSON inside the message, and the customer must see only the
  // words in it.
  await customer.swipes('Slide to confirm');
  await customer.typesPin(PIN);
  await customer.sees({ en: 'Not today.', id: 'Not today.' });
  await customer.typesPin(PIN);
  await customer.sees('USDC 10 is on its way');
  // The balance is polled because the page may speak of the transfer before the chain has it.
  // Budi's balance then grows with each send: 10, then 15 after 5 more, then 17 after 2 more.
  await expect.poll(async () => (await budi()).balance).toBe('10');
  // The browser's button brings no step of it back.
  await page.goBack();
  await customer.sees('Total web3 balance');

  // A lost answer is no failure.
  await exchange.plans({ url: '/signature', method: 'POST', loseAnswer: true });
  await checks('5');
  await customer.swipes('Slide to confirm');
  await customer.typesPin(PIN);
  await customer.sees('USDC 5 is on its way');
  await expect.poll(async () => (await budi()).balance).toBe('15');
  // Two sends, two transfers: neither the PIN typed again after the refusal nor the lost answer
  // may have started another one.
  expect(await exchange.requestsTo('/ft/transfer')).toHaveLength(2);

  // While money moves, the way back leads nowhere.
  await customer.presses('Done');
  await exchange.plans({ url: '/signature', method: 'POST', delay: 4000 });
  await checks('2');
  await customer.swipes('Slide to confirm');
  // The wait is set up before the PIN is typed, or a quick request could be missed. Once it
  // resolves, the answer is still held back for four seconds, and the step back falls into that
  // time.
  const isOnItsWay = page.waitForRequest(/\/signature$/);
  await customer.typesPin(PIN);
  await isOnItsWay;
  await page.goBack();
  await customer.sees('USDC 2 is on its way');
  await expect.poll(async () => (await budi()).balance).toBe('17');

  // A fee by hand.
  await customer.presses('Done');
  await checks('1');
  await customer.presses('Custom');
  const limit = page.getByTestId('field-limit');
  const price = page.getByTestId('field-max_fee_per_gas');
  // Comma and point both have to end up as 4,5. The keys are pressed one by one, so that the field
  // can correct the text while it is typed, as it would for a person.
  for (const typed of ['4,5', '4.5']) {
    await price.fill('');
    await price.pressSequentially(typed);
    await expect(price).toHaveValue('4,5');
  }
  const gas = await limit.inputValue();
  // With no gas limit there is nothing to confirm. The value that stood there was kept, so that
  // the send can go on with it.
  await limit.fill('');
  await customer.cannotPress('Slide to confirm');
  await limit.fill(gas);
  await customer.looksElsewhere(() => exchange.letsPass({ minutes: 1 }));
  // A minute spent elsewhere gives the page a chance to load new fees, and these must not replace
  // the price typed by hand.
  await expect(price).toHaveValue('4,5');
  await customer.swipes('Slide to confirm');
  await customer.typesPin(PIN);
  await customer.sees('USDC 1 is on its way');
});

// A fee must be fresh at three moments: when the page opens, at the swipe and at the PIN. Each is
// tested by making the known fee outdated just before it.
journey('Sari sends at the fee of the moment, and at no other', async ({ customer, exchange }) => {
  await logIn(customer, await exchange.hasSari());
  await setsUpWallet(customer);
  await exchange.asksForGas('10');
  const paramsOf = await pageParams(exchange.url);
  const { owner } = await exchange.holdsOnChain(BUDI, 'ethereum', 'USDC');
  const params = { ...paramsOf('W3WSendSummaryScreen'), destination: { address: owner }, amount: '10' };
  const total = () => customer.page.getByTestId('lbl-send-total').last().innerText();

  // This first visit gives the app a fee that it could remember. On the second visit the fees
  // can't be loaded, and the remembered one must not fill the gap.
  await customer.opensPage('W3WSendSummaryScreen', params);
  await customer.sees('Network fee');
  await customer.goesBack();
  // What it has cost a while ago is no fee for now.
  await exchange.plans({ url: '/fees/evm', status: 503, times: 100 });
  await customer.opensPage('W3WSendSummaryScreen', params);
  await customer.sees("We couldn't load this");
  await customer.cannotPress('Slide to confirm');
  await exchange.recovers();
  await customer.presses('Try again');
  await customer.sees('Network fee');
  // Nor is what the page has shown since the phone went to sleep.
  await customer.page.clock.setSystemTime(Date.now() + 180_000);
  // The page's clock was set three minutes ahead without its timers running, so nothing has
  // refreshed the fee on show. The swipe has to notice its age and not go on to the PIN.
  await customer.swipes('Slide to confirm');
  await customer.sees('Network fees may have changed since. Check the fee, and confirm again.');
  await customer.doesNotSee('Enter your PIN');

  const agreed = await total();
  await customer.swipes('Slide to confirm');
  await customer.sees('Enter your PIN');
  // Gas rises from 10 to 40 after the swipe, when she has already agreed to a total. The PIN must
  // then send nothing and lead back to the summary, where the new total needs a swipe and a PIN of
  // its own.
  await exchange.asksForGas('40');
  await customer.typesPin(PIN);
  await customer.sees('Network fees have risen, and nothing has left your wallet. Check the new fee.');
  await customer.sees('Check your send');
  expect(await total()).not.toBe(agreed);
  await customer.takePicture('the new fee');
  await customer.swipes('Slide to confirm');
  await customer.typesPin(PIN);
  await customer.sees('USDC 10 is on its way');
  await expect.poll(async () => (await exchange.holdsOnChain(BUDI, 'ethereum', 'USDC')).balance).toBe('10');
});

journey('Sari sends all that she has of a coin, and one of three NFTs', async ({ customer, exchange }) => {
  const sari = await exchange.hasSari();
  await logIn(customer, sari);
  await setsUpWallet(customer);
  const shown = (testID: string) => customer.page.getByTestId(testID).filter({ visible: true });
  const paramsOf = await pageParams(exchange.url);
  const held = (email: string) => exchange.holdsOnChain(email, 'optimism', 'ETH');
  const destination = { address: (await held(BUDI)).owner };

  // The list said more than there is by now: only what is really there can go.
  const coin = { id: '101', symbol: 'ETH' };
  // The token is written out by hand because the coin is ETH on Optimism, with the fee paid in
  // that same coin.
  const optimism = { id: 'optimism_mainnet', name: 'Optimism', chain_type: 'evm', native_token: coin };
  const token = { ...coin, name: 'Ethereum', is_native_token: true, native_token: coin, blockchain: optimism };
  await customer.opensPage('W3WSendSummaryScreen', {
    type: 'token',
    token,
    destination,
    amount: '0.3',
    isSendAll: true,
  });
  await customer.sees('Optimism');
  const amount = () => shown('lbl-send-amount').innerText();
  const usual = await amount();
  // Of the 0.3 asked for, only 0,2499 and some more digits are left. The amount also moves when
  // the fee is changed to Fast, since both come out of one balance.
  expect(usual).toMatch(/^ETH 0,2499/);
  await customer.presses('Fast');
  await expect.poll(amount).not.toBe(usual);
  // Turns the text on the page into something Number can read: "ETH 0,2499" becomes "0.2499".
  const sent = (await amount()).replace('ETH ', '').replace(',', '.');
  await customer.swipes('Slide to confirm');
  await customer.typesPin(PIN);
  await customer.sees('Done');
  // Both sides are cut to eight decimals, so that finer digits on the chain don't fail the
  // comparison.
  await expect.poll(async () => Number((await held(BUDI)).balance).toFixed(8)).toBe(Number(sent).toFixed(8));
  // Sending all may leave dust, but less than a millionth of an ETH.
  expect(Number((await held(sari.email)).balance)).toBeLessThan(0.000001);
  await customer.presses('Done');

  const { nft } = paramsOf('W3WSendNFTSuccessScreen') as { nft: object };
  // The params ask for 3, yet the page must offer just one.
  await customer.opensPage('W3WSendSummaryScreen', { type: 'nft', nftDetail: nft, destination, amount: '3' });
  await customer.sees({ en: 'Truntum (x1)', id: 'Truntum (x1)' });
  await customer.sees('Network fee');
  // Blocks are held so that the NFT is still on its way when that page is checked, and let go
  // before the details are opened.
  await exchange.holdsBlocks(true);
  await customer.swipes('Slide to confirm');
  await customer.typesPin(PIN);
  await customer.sees('Truntum #3 is on its way');
  await exchange.holdsBlocks(false);
  await customer.presses('See details');
  await customer.sees({ en: 'Truntum', id: 'Truntum' });

  // Budi is offered for others of that collection, and for no other: a stranger's may tell of sends that never were.
  const recipient = shown('lbl-recipient-address');
  await customer.opensPage('W3WSelectRecipientScreen', { nft });
  await expect(recipient).toHaveText(destination.address);
  const { collection } = nft as { collection: object };
  // A copy of the same NFT with another id and another collection id; all else is equal, so
  // nothing else can explain a different result.
  const stranger = { ...nft, id: '1', collection: { ...collection, id: 'free-airdrop' } };
  const addressField = shown('address-search-bar-input');
  await customer.goesBack();
  // The field of the page just left has to be gone first. Otherwise the wait below could find that
  // one, and the check for no recipient would run before the new page is there.
  await expect(addressField).toHaveCount(0);
  await customer.opensPage('W3WSelectRecipientScreen', { nft: stranger });
  await addressField.waitFor();
  await expect(recipient).toHaveCount(0);
  await customer.opensPage('W3WNFTDetailScreen', { collectionId: 'batik-blocks', tokenId: '3' });
  // She had three and sent one.
  await customer.sees('(2x)');
});
