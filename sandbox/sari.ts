/*
 * Gives an exchange a customer with 200 days of past, by turning its clock back and playing her
 * life forward in steps. Trades, limit orders, contacts and the price alert go over HTTP to the
 * server at `url`, which must be listening; the rest calls the exchange's own parts directly. What
 * is done falls at the time that the clock shows just then, so the order of the lines is the order
 * of events, and later steps spend what earlier ones brought in. At the end the clock returns to
 * the present and the log is emptied.
 */
import type { Account, AccountFields } from './exchange.ts';
import { web3Address } from './retail/addresses.ts';
import { toUnits } from './rules/amounts.ts';
import type { Wallet } from './rules/ledger.ts';
import type { Sandbox } from './server.ts';

const DAY = 86_400_000;

const customer = (name: string, fields: Partial<AccountFields> = {}): AccountFields => {
  const first = name.split(' ')[0]!.toLowerCase();
  return {
    email: `${first}@dovra.test`,
    password: 'Kawung-2026',
    email_verified: true,
    username: { username: `@${first}`, version: 2 },
    kyc: { status: 'approved', reason: '', data: { full_name: name, address: 'Jl. Melati 8, Bandung' } },
    ...fields,
  };
};

/** Somebody with money, coins, friends and half a year behind her, which the exchange really goes through. */
export async function welcomeSari({ url, exchange }: Pick<Sandbox, 'url' | 'exchange'>): Promise<Account> {
  const { clock, history, market } = exchange;
  // Comes before any account is added, so that the accounts too begin in the past.
  clock.moveOn(-200 * DAY);

  const friend = (name: string, referrer: string) =>
    exchange.addAccount(customer(name, { referrer, balances: { IDR: '2500000', USDT: '400', SOL: '3' } }));
  const budi = friend('Budi Santoso', '@sari');
  const citra = friend('Citra Dewi', '@sari');
  const agus = friend('Agus Wijaya', '@budi');
  const wayan = friend('Wayan Putra', '@agus');
  const sari = exchange.addAccount(
    customer('Sari Lestari', { freeSends: 3, freeWithdrawals: 2, futuresKyc: { status: 'approved' } }),
  );
  // This one session serves all her requests, although the clock moves on by months between them.
  const token = exchange.openSession(sari, 'sari-phone');
  sari.devices.push({
    device_id: 'sari-phone',
    device_name: 'Samsung Galaxy A54',
    device_os: 'Android',
    device_type: 'Handset',
    device_model: 'samsung',
    pin_public_key: '',
    fcm_token: '',
    last_login: clock.text(),
  });

  const askAs = async (token: string, path: string, payload: object) => {
    const answer = await fetch(`${url}/retail${path}`, {
      method: 'POST',
      headers: { authorization: `Bearer ${token}`, 'content-type': 'application/json', 'accept-language': 'id' },
      body: JSON.stringify({ payload }),
    });
    // Stops at the first refusal and names the path, as later steps build on earlier ones and
    // would otherwise fail in less obvious places.
    if (!answer.ok) throw new Error(`Sari's past fails at ${path}: ${await answer.text()}`);
    return (await answer.json()).payload;
  };
  const ask = (path: string, payload: object) => askAs(token, path, payload);
  // First locks a quote, then sends the whole answer back to carry the trade out. The amount is in
  // rupiah in both directions: `trade('ETH', 'IDR', 800_000)` sells ether worth 800,000 rupiah.
  // `own` lets friends trade in their own session.
  const trade = async (fromCurrency: string, toCurrency: string, amount: number, own = token) => {
    const fields = { amount: String(amount), currencyAmount: 'IDR', fromCurrency, toCurrency };
    await askAs(own, '/v2/trade', await askAs(own, '/v2/trade/lock', fields));
  };
  const order = (side: 'buy' | 'sell', base: string, amount: string, amount_currency: string, distance: number) => {
    // The distance is a fraction of the price at that moment: at 1,000 rupiah, -0.02 gives a
    // target of 980. It is rounded to whole rupiah.
    const target_price = String(Math.round(market.price(base) * (1 + distance)));
    return ask('/v3/limit-order/create', { side, base, quote: 'IDR', amount, amount_currency, target_price });
  };
  const deposit = (rupiah: bigint) =>
    history.add({
      account: sari.id,
      type: 'deposit',
      received: { currency: 'IDR', units: rupiah },
      more: { transaction_method: 'Virtual account' },
    });
  const send = (from: Account, to: Account, currency: string, units: bigint, message: string) => {
    // Inside this function `token` is the symbol of the coin on its first network, not the
    // session.
    const token = exchange.coin(currency).networks[0]!.tokenSymbol;
    const correspondent_address = {
      from_address: { username: from.username.username, currency: token },
      to_address: { username: to.username.username, currency: token },
    };
    const more = { message, correspondent_address };
    // A transfer needs both entries, with equal units: one takes from the sender, the other gives
    // to the receiver.
    history.add({ account: from.id, type: 'send', paid: { currency, units }, more });
    history.add({ account: to.id, type: 'receive', received: { currency, units }, more });
  };

  /** Between her own wallets. */
  const move = (type: string, currency: string, amount: string, wallet: Wallet) => {
    const units = toUnits(amount, exchange.coin(currency).decimals);
    // Paid and received stand in one entry, so the sum over all wallets stays the same. The side
    // that pays names no wallet; only the receiving side does.
    history.add({ account: sari.id, type, paid: { currency, units }, received: { currency, units, wallet } });
  };

  /** A recurring buy, on the clock of Jakarta. */
  const buyEach = (
    { assets, ...plan }: { title: string; amount: number; assets: Record<string, number> },
    schedule: object,
  ) => {
    const shares = Object.entries(assets).map(([code, allocation]) => ({ id: exchange.coin(code).id, allocation }));
    // Fills in what a plan leaves out. The weekly one below replaces day and hour, while the
    // monthly one keeps the 25th at ten.
    const standard = { hour: 10, interval: 0, day: 0, date: 25 };
    const sent = { ...plan, assets: shares, payment_method: 'IDRT', schedule: { ...standard, ...schedule } };
    exchange.recurringBuys.create(sari, exchange.recurringBuys.read(sent, 7));
  };

  // Ten million has to come first: the two trades after it take 6,500,000, which leaves 3,500,000
  // before any fees.
  deposit(10_000_000n);
  await trade('IDR', 'BTC', 4_000_000);
  await trade('IDR', 'ETH', 2_500_000);
  // The steps add up to 199.2 days, less than the 200 turned back, so the clock doesn't run past
  // the present. Whoever lengthens one must shorten another.
  clock.moveOn(30.3 * DAY);
  deposit(5_000_000n);
  await trade('IDR', 'SOL', 2_000_000);
  await trade('IDR', 'DVQ', 1_500_000);
  clock.moveOn(34.6 * DAY);
  send(budi, sari, 'USDT', 75_000_000n, 'Makasih udah traktir!');
  await trade('ETH', 'IDR', 800_000);
  // Each of them began with 2,500,000 rupiah, enough for this one purchase.
  for (const account of [budi, agus, wayan]) {
    await trade('IDR', 'BTC', 2_000_000, exchange.openSession(account, 'phone'));
  }
  // With the 75 from Budi this makes 6,000 USDT. Moving 2,000 to pro and 2,000 to futures later
  // leaves 2,000 in each wallet, which `sari.test.ts` checks.
  exchange.deposits.receive(sari, 'USDT', '5925');
  for (const id of ['kemarau', 'musim']) exchange.campaigns.claim(exchange.campaigns.find(id), sari);
  clock.moveOn(40.2 * DAY);
  deposit(7_500_000n);
  move('send_pro', 'USDT', '2000', 'pro');
  await trade('IDR', 'DOGE', 600_000);
  // Only two per cent below the price, with 94.1 days of steps still to follow.
  await order('buy', 'BTC', '2500000', 'IDR', -0.02);
  buyEach({ title: '', amount: 100_000, assets: { BTC: 100 } }, { plan: 'weekly', day: 3, hour: 9 });
  // The shares are percentages and add up to 100: of 200,000 rupiah, 100,000 go to BTC, 60,000 to
  // ETH and 40,000 to SOL.
  buyEach({ title: 'Tabungan kripto', amount: 200_000, assets: { BTC: 50, ETH: 30, SOL: 20 } }, { plan: 'monthly' });
  clock.moveOn(44.8 * DAY);
  send(sari, citra, 'SOL', 5_000_000n, 'Selamat ulang tahun, Citra!');
  history.add({
    account: sari.id,
    type: 'withdraw',
    paid: { currency: 'IDR', units: 1_500_000n },
    more: { correspondent_address: { bank_account: { fullname: 'Sari Lestari', account_number: '1234567890' } } },
  });
  await ask('/v3/contact', { contact_name: 'Citra', username: citra.username.username });
  await ask('/v3/contact', {
    contact_name: 'Tabungan',
    address: web3Address(sari, 'tron'),
    currency: 'USDT_TRX',
    full_name: 'Sari Lestari',
    residential_address: 'Jl. Melati 8, Bandung',
  });
  clock.moveOn(40.4 * DAY);
  deposit(6_000_000n);
  move('send_pro', 'IDR', '1000000', 'pro');
  move('send_perps', 'USDT', '2000', 'futures');
  // Together with the sell order below, this asks for 900 DVQ.
  exchange.staking.stake(sari, 'DVQ', '400');
  exchange.earn.deposit(sari, 'SOL', '0.2');
  // Locking takes the terms that the preview has just worked out, with her choice for the rollover
  // added.
  const terms = exchange.earn.preview(sari, 'SOL', '0.05', 90);
  exchange.earn.lock(sari, 'SOL', { ...terms, rollover_options: 'principal' });
  // This order and the two after it lie 25 to 60 per cent away from the price, with few days left
  // to reach them.
  await order('buy', 'ETH', '1500000', 'IDR', -0.25);
  await order('buy', 'BTC', '1000000', 'IDR', -0.3);
  await order('sell', 'DVQ', '500', 'DVQ', 0.6);
  await ask('/v2/util/price-alert/', {
    amountIdr: String(Math.round(market.price('BTC') * 1.4)),
    currency: 'btc',
    frequency: 'once',
    type: 'greater_than',
  });
  clock.moveOn(8.9 * DAY);
  await trade('IDR', 'BTC', 500_000);
  clock.toPresent();
  // Empties the array in place, so whoever already holds it sees it empty too. Her past thus
  // leaves no entries from its own requests.
  exchange.log.length = 0;
  return sari;
}
