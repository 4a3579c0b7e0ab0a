/*
 * Fills the history of the sandbox exchange with made-up records, so that a customer's lists have
 * something in them. Two of the exported functions lay out kinds and states for one account an
 * hour apart; the other two make long runs, one record a day. They write straight into the
 * exchange they are handed and return nothing. Times are counted back from the exchange's own
 * clock in milliseconds, and records go in from the oldest to the newest. Records that are
 * finished go in by one call of `add`; those that need a state are begun first, then completed,
 * cancelled or left open.
 */
import type { Account, Exchange } from './exchange.ts';
import { unknownToBank } from './retail/withdrawals.ts';
import { toUnits } from './rules/amounts.ts';
import { dealOf, sidesOf } from './rules/deals.ts';
import type { Amount, Transaction } from './rules/history.ts';
import type { Wallet } from './rules/ledger.ts';

const HOUR = 3_600_000;

/**
 * All parts are optional because many kinds have one side: a deposit has nothing paid, a
 * withdrawal nothing received.
 */
type Movement = Partial<Pick<Transaction, 'paid' | 'received' | 'more'>>;

/** One finished transaction of every kind that the app knows. */
function movements(exchange: Exchange, { preference_language }: Account): Record<string, Movement> {
  // Takes the amount as people write it and turns it into units by the coin's own decimals. A
  // `fee` in `more` isn't converted: it has to be in units already.
  const of = (amount: string, currency: string, more: Partial<Amount> = {}): Amount => ({
    currency,
    units: toUnits(amount, exchange.coin(currency).decimals),
    ...more,
  });
  // Both sides carry the same amount, so nothing is lost on the way; the wallet is named on the
  // receiving side here, and on the paying side in `outOf`.
  const into = (wallet: Wallet, amount: string, currency: string) => ({
    paid: of(amount, currency),
    received: of(amount, currency, { wallet }),
  });
  const outOf = (wallet: Wallet, amount: string, currency: string) => ({
    paid: of(amount, currency, { wallet }),
    received: of(amount, currency),
  });
  // Takes the first network, so a coin without networks throws here.
  const token = (code: string) => exchange.coin(code).networks[0]!.tokenSymbol;
  const address = '0x52ab88f1c3d94e6fa0b7c1d2e3f4a5b691fe7710';
  const explorer = 'https://explorer.example/tx/52ab88f1c3d94e6f';
  const campaign = { benefitInfo: { campaignName: { en: 'Spring gifts', id: 'Hadiah musim semi' } } };
  // The paid and received sides both come out of one deal, so they fit each other and the market's
  // price at this moment. Languages other than "id" become "en".
  const trade = (side: 'buy' | 'sell') =>
    sidesOf(
      dealOf({
        side,
        coin: exchange.coin('ETH'),
        price: exchange.market.price('ETH'),
        units: 500_000n,
        isRupiah: true,
        language: preference_language === 'id' ? 'id' : 'en',
      }),
    );
  const final_price = String(exchange.market.price('ETH'));
  const adjustment_message = {
    en: 'The makers of this coin have replaced it by a new one.',
    id: 'Pembuat koin ini menggantinya dengan koin baru.',
  };
  // The keys become the transactions' `type`, and their order becomes the order in time: `deposit`
  // ends up oldest. Where a fee is given, the paid amount includes it: 1006500 with a fee of 6500
  // leaves 1000000, and 0.105 with 0.005 leaves 0.1. The three `locked_earn` records share one
  // reference, which ties them together.
  return {
    deposit: { received: of('25000000', 'IDR'), more: { transaction_method: 'BCA' } },
    receive: {
      received: of('2', 'ETH'),
      more: { reference_tx_id: explorer, correspondent_address: { from_address: { address, currency: token('ETH') } } },
    },
    receive_adjustment: { received: of('5000', 'DVQ'), more: { correspondent_address: { adjustment_message } } },
    receive_campaign_reward: {
      received: of('100', 'USDT'),
      more: { correspondent_address: { from_address: { address, currency: token('USDT'), ...campaign } } },
    },
    reward: { received: of('50000', 'IDR') },
    referral_commission: { received: of('12500', 'IDR') },
    trading: { ...trade('buy'), more: { final_price } },
    trading_limit_order: { ...trade('sell'), more: { final_price } },
    withdraw: {
      paid: of('1006500', 'IDR', { fee: 6500n }),
      more: {
        correspondent_address: {
          bank_account: { bank_id: 'BCA', fullname: 'Sari Lestari', account_number: '1234567890' },
        },
      },
    },
    send: {
      paid: of('0.105', 'ETH', { fee: toUnits('0.005', exchange.coin('ETH').decimals) }),
      more: { reference_tx_id: explorer, correspondent_address: { to_address: { address, currency: token('ETH') } } },
    },
    send_campaign_reward: {
      paid: of('5', 'USDT'),
      more: { correspondent_address: { to_address: { address, currency: token('USDT'), ...campaign } } },
    },
    send_adjustment: { paid: of('10', 'DVQ'), more: { correspondent_address: { adjustment_message } } },
    send_pro: into('pro', '1000000', 'IDR'),
    receive_pro: outOf('pro', '250000', 'IDR'),
    send_perps: into('futures', '20', 'USDT'),
    receive_perps: outOf('futures', '5', 'USDT'),
    stake: into('staking', '1000', 'DVQ'),
    staking_interest: { received: of('2.5', 'DVQ'), more: { reference_tx_id: 'interest-1' } },
    earn_deposit: into('earn', '0.5', 'ETH'),
    earn_withdraw: outOf('earn', '0.1', 'ETH'),
    locked_earn_deposit: { ...into('earn', '0.2', 'ETH'), more: { reference_tx_id: 'LE-2026-0001' } },
    locked_earn_interest: { received: of('0.0007', 'ETH'), more: { reference_tx_id: 'LE-2026-0001' } },
    locked_earn_disburse: { ...outOf('earn', '0.2', 'ETH'), more: { reference_tx_id: 'LE-2026-0001' } },
    transfer: { paid: of('1', 'USDT') },
    earn: { received: of('1', 'USDT') },
  };
}

/** How a withdrawal can stand or end besides having gone well, with what the customer is told about it. */
const open = ['pending', 'inprocess', 'under_review', 'frozen'];
/**
 * The keys are the states to cancel with, the values what `cancel` gets as its third argument. A
 * state must stand either here or in `open`, or it would be added twice.
 */
const over: Record<string, string | typeof unknownToBank> = {
  failed: unknownToBank,
  canceled: 'reversal',
  rejected: 'rejected',
  reversed: '',
};

/** Gives a customer a transaction of every kind and in every state, the last of them an unstake that can be called off. */
export function addAllRecords(exchange: Exchange, account: Account): void {
  const { history, clock } = exchange;
  const kinds = Object.entries(movements(exchange, account));
  const states = [...open, ...Object.keys(over)];
  // One hour more than there are kinds and states, because `next` adds an hour before it answers.
  // With 25 kinds and 8 states this starts 34 hours back: the first record is 33 hours old, the
  // last state 1 hour, and the unstake falls on the present.
  let time = clock.now() - (kinds.length + states.length + 1) * HOUR;
  const next = () => {
    time += HOUR;
    return time;
  };
  for (const [type, movement] of kinds) history.add({ account: account.id, type, time: next(), ...movement });
  for (const status of states) {
    const paid = { currency: 'IDR', units: 50_000n };
    const withdrawal = history.begin({ account: account.id, type: 'withdraw', status, time: next(), paid });
    // States from `open` stay as they were begun; the others are ended through `cancel` as well.
    if (status in over) history.cancel(withdrawal, status, over[status]);
  }
  exchange.staking.unstake(account, { amount: '200', days: 14, time: next() });
}

/** The same for the Pro wallet: all ten kinds of movements, and each state. */
export function addProRecords(exchange: Exchange, account: Account): void {
  const { history, clock } = exchange;
  // `more` is spread last, so it can replace the units too: the sends to a chain below pay
  // 1,000,000 units instead of 25,000,000.
  const usdt = (more: Partial<Amount> = {}): Amount => ({ currency: 'USDT', units: 25_000_000n, ...more });
  const rupiah = (more: Partial<Amount> = {}): Amount => ({ currency: 'IDR', units: 500_000n, ...more });
  // Without `as const` the wallet would widen to a plain string.
  const pro = { wallet: 'pro' } as const;
  const futures = { wallet: 'futures' } as const;
  const token = exchange.coin('USDT').networks[0]!.tokenSymbol;
  const chain = { address: '0x52ab88f1c3d94e6fa0b7c1d2e3f4a5b691fe7710', currency: token };
  const friend = { username: '@budi', currency: token };
  const reference_tx_id = 'https://explorer.example/tx/52ab88f1c3d94e6f';
  const bank_account = { bank_id: 'BCA', fullname: 'Sari Lestari', account_number: '1234567890' };
  const moved: ({ type: string; status?: string } & Movement)[] = [
    { type: 'deposit', received: rupiah(pro), more: { transaction_method: 'BCA' } },
    { type: 'receive', received: usdt(pro), more: { reference_tx_id, correspondent_address: { from_address: chain } } },
    { type: 'receive', received: usdt(pro), more: { correspondent_address: { from_address: friend } } },
    { type: 'send_pro', paid: usdt(), received: usdt(pro) },
    { type: 'receive_pro', paid: usdt(pro), received: usdt() },
    { type: 'send_perps', paid: usdt(), received: usdt(futures) },
    { type: 'receive_perps', paid: usdt(futures), received: usdt() },
    { type: 'withdraw', paid: rupiah({ ...pro, fee: 6500n }), more: { correspondent_address: { bank_account } } },
    { type: 'send', paid: usdt(pro), more: { correspondent_address: { to_address: friend } } },
    ...['success', 'inprocess', 'under_review', 'frozen', 'failed'].map((status) => ({
      type: 'send',
      status,
      paid: usdt({ ...pro, units: 1_000_000n, fee: 100_000n }),
      more: { reference_tx_id, correspondent_address: { to_address: chain } },
    })),
  ];
  // A state left out counts as success and is completed at the time it began. Besides "success"
  // and "failed", a state leaves the transaction open.
  moved.forEach(({ status = 'success', ...movement }, place) => {
    // The list has 14 entries, so the first is 14 hours old and the last 1 hour.
    const time = clock.now() - (moved.length - place) * HOUR;
    const transaction = history.begin({ account: account.id, status, time, ...movement });
    if (status === 'success') history.complete(transaction, time);
    if (status === 'failed') history.cancel(transaction, status);
  });
}

/** Gives a customer a long history: a deposit for each of the last days. */
export function addDeposits(exchange: Exchange, account: Account, count: number): void {
  // Counts down, so the oldest goes in first, and the day is added to the amount to tell the
  // deposits apart: a count of 3 gives 10003, 10002 and 10001 units. Zero adds nothing; a fraction
  // makes `BigInt` throw.
  for (let days = count; days > 0; days -= 1) {
    exchange.history.add({
      account: account.id,
      type: 'deposit',
      time: exchange.clock.now() - days * 24 * HOUR,
      received: { currency: 'IDR', units: BigInt(10_000 + days) },
      more: { transaction_method: 'BCA' },
    });
  }
}

/** Gives a customer a friend who trades once on each of the last days. Each trade earns the customer 10,000 rupiah. */
export function addFriendTrades(exchange: Exchange, account: Account, count: number): void {
  // What one trade pays in rupiah, not the rate of the coin.
  const price = 25_000_000n;
  // A day before the first trade, so that the friend's account is older than its trades. With a
  // count of 3 it opens 4 days back, and the trades are 3, 2 and 1 days old.
  const start = exchange.clock.now() - (count + 1) * 24 * HOUR;
  // `referrer` is what links the friend to the customer. The balance is the sum of what the trades
  // pay: 75,000,000 for 3 of them. Email and username derive from the customer, so a second call
  // for the same one would ask for the same names again.
  const friend = exchange.addAccount({
    email: `friend-of-${account.email}`,
    password: account.password,
    username: { username: `@friend.${account.id}`, version: 2 },
    referrer: account.username.username,
    created_at: new Date(start).toISOString(),
    balances: { IDR: String(price * BigInt(count)) },
  });
  for (let day = 1; day <= count; day += 1) {
    exchange.history.add({
      account: friend.id,
      type: 'trading',
      time: start + day * 24 * HOUR,
      paid: { currency: 'IDR', units: price },
      received: { currency: 'BTC', units: 1_500_000n },
    });
  }
}
