import type { FastifyInstance } from 'fastify';
import { addAllRecords, addDeposits, addFriendTrades, addProRecords } from './allRecords.ts';
import type { Account, AccountFields, Balances, Exchange, Plan } from './exchange.ts';
import { futuresControls } from './perps/controls.ts';
import { settleWithdrawal } from './retail/withdrawals.ts';
import { toText } from './rules/amounts.ts';
import type { Coin } from './rules/coins.ts';
import { tokens } from './rules/web3/tokens.ts';
import { welcomeSari } from './sari.ts';
import type { StreamName } from './streams.ts';

/** One entry a line: a developer reads these lists in a browser. */
const byLine = (answer: unknown) =>
  Array.isArray(answer) ? `[\n${answer.map((entry) => JSON.stringify(entry)).join(',\n')}\n]` : JSON.stringify(answer);

/** What a developer reads and a test switches, under /sandbox/. */
export async function controls(server: FastifyInstance, exchange: Exchange) {
  server.setReplySerializer(byLine);
  futuresControls(server, exchange);

  server.get('/outbox', async () => exchange.outbox);
  server.get('/tickets', async () => exchange.tickets);
  server.get('/ratings', async () => exchange.ratings);
  server.get('/token-requests', async () => exchange.tokenRequests);
  server.get('/log', async () => exchange.log);
  const withBalances = (account: Account) => ({ ...account, balances: exchange.balancesOf(account) });
  server.get('/accounts', async () => [...exchange.accounts.values()].map(withBalances));

  server.post('/accounts', async (request) => {
    const fields = request.body as AccountFields;
    const known = exchange.account(fields.email);
    if (!known) return withBalances(exchange.addAccount(fields));
    const { balances, ...changes } = fields;
    if (balances) exchange.setBalances(known, balances);
    return withBalances(Object.assign(known, changes));
  });
  /**
   * `{ "email": "sari@dovra.test", "balances": { "IDR": "100000000" } }`: other currencies in Pro stay as they are. With
   * `"wallet": "futures"` it is the wallet for futures.
   */
  server.post('/pro-money', async (request) => {
    const { email, balances, wallet } = request.body as { email: string; balances: Balances; wallet?: 'futures' };
    exchange.setProBalances(exchange.account(email)!, balances, wallet);
    return {};
  });
  /** The customer that `npm start` greets with, for tests that need somebody with a past. */
  server.post('/sari', async (request) => {
    const url = `http://${request.host}`;
    return withBalances(exchange.account('sari@dovra.test') ?? (await welcomeSari({ url, exchange })));
  });
  /**
   * `{ "email": "sari@dovra.test" }` gives the customer a transaction of every kind and in every state; with
   * `"deposits": 60` that many deposits instead, one for each of the last days, and with `"friendTrades": 60` a friend whose
   * trades earn commission on each of them, and with `"isPro": true` what can happen to money in Pro.
   */
  server.post('/records', async (request) => {
    const { email, deposits, friendTrades, isPro } = request.body as {
      email: string;
      isPro?: boolean;
      deposits?: number;
      friendTrades?: number;
    };
    const account = exchange.account(email)!;
    if (deposits) addDeposits(exchange, account, deposits);
    else if (friendTrades) addFriendTrades(exchange, account, friendTrades);
    else if (isPro) addProRecords(exchange, account);
    else addAllRecords(exchange, account);
    return {};
  });
  server.post('/revoke', async (request) => {
    exchange.revoke((request.body as { email?: string } | null)?.email);
    return {};
  });
  /** What lies in customers' Google Drives; a list in its place takes it away or changes it. */
  server.get('/google-files', async () => exchange.googleFiles);
  server.put('/google-files', async (request) => {
    exchange.googleFiles.splice(0, Number.POSITIVE_INFINITY, ...(request.body as Exchange['googleFiles']));
    return {};
  });
  /** Where each token of the web3 wallet's networks is; with `?email=budi@dovra.test` also how much that customer has. */
  server.get('/web3', async (request) => {
    const { chains, addressOn } = exchange.web3;
    await chains.begin();
    const owner = exchange.account((request.query as { email?: string }).email);
    const known = tokens.filter(({ isFromMarket }) => !owner || !isFromMarket);
    return Promise.all(
      known.map(async (token) => ({
        id: token.id,
        network: token.chain,
        symbol: token.symbol,
        address: chains.contractOf(token),
        ...(owner && {
          owner: addressOn(owner, token),
          balance: toText(await chains.balance(token, addressOn(owner, token)), token.decimals),
        }),
      })),
    );
  });
  /**
   * Ends every web3 session, as happens after a while. `{ "areBlocksHeld": true }` lets no transaction into a block until it
   * is false again; `{ "baseFee": "30" }` sets what a unit of gas costs at least on Ethereum, in GWEI; `{ "suggestions":
   * [2, 7] }` offers these tokens to those who follow some already. `{ "nothingFrom": "sari@dovra.test", "to": "0x..." }` is a
   * stranger who moves 0 USDC out of her wallet, and `{ "callFrom": "sari@dovra.test" }` what she does with a dapp elsewhere.
   * `{ "poolPrices": { "KOPI": 0.9 } }` makes a token so much cheaper where it is swapped than it is on the market.
   */
  server.post('/web3', async (request) => {
    const { areBlocksHeld, suggestions, baseFee, nothingFrom, to, callFrom, poolPrices } = (request.body ?? {}) as {
      areBlocksHeld?: boolean;
      suggestions?: number[];
      baseFee?: string;
      nothingFrom?: string;
      to?: string;
      callFrom?: string;
      poolPrices?: Record<string, number>;
    };
    if (suggestions) exchange.web3.suggestions = suggestions;
    else if (poolPrices) await exchange.web3.pools.movePrices(poolPrices);
    else if (baseFee) await exchange.web3.setBaseFee(baseFee);
    else if (nothingFrom) await exchange.web3.moveNothing(exchange.account(nothingFrom)!, to!);
    else if (callFrom) await exchange.web3.useDapp(exchange.account(callFrom)!);
    else if (areBlocksHeld === undefined) exchange.web3.endSessions();
    else await exchange.web3.holdBlocks(areBlocksHeld);
    return {};
  });
  /**
   * `{ "days": 1 }` moves the exchange on, and all that falls due on the way happens. `{ "aheadMinutes": 6 }` only sets how
   * far the public clock is ahead, which stands for a device that runs late.
   */
  server.post('/clock', async (request) => {
    const { days = 0, hours = 0, minutes = 0, seconds = 0, aheadMinutes } = request.body as Record<string, number>;
    if (aheadMinutes !== undefined) exchange.clockAheadMinutes = aheadMinutes;
    exchange.clock.moveOn((((days * 24 + hours) * 60 + minutes) * 60 + seconds) * 1000);
    return { now: exchange.clock.text() };
  });
  /**
   * `{ "email": "sari@dovra.test", "channel": "MANDIRI", "amount": 250000 }` pays into the customer's number at a bank. An
   * open deposit, such as that of "bca" or "qris", needs no amount. `{ "email": "...", "currency": "USDT", "amount": "25" }`
   * sends coins to the customer's address at the exchange. `{ "address": "0x...", "network": "ethereum", "currency": "USDC",
   * "amount": "25" }` pays to any address on a chain; an email in place of the address means that customer's web3 wallet.
   */
  server.post('/till', async (request) => {
    type OnChain = { email?: string; address?: string; network: string; currency: string; amount: string };
    type Paid =
      | OnChain
      | { email: string; channel: string; amount?: number }
      | { email: string; currency: string; amount: string };
    const paid = request.body as Paid;
    const account = exchange.account(paid.email)!;
    if ('network' in paid) {
      const token = tokens.find(({ chain, symbol, isFalse }) => {
        return chain === paid.network && symbol === paid.currency && !isFalse;
      })!;
      await exchange.web3.pay(token, paid.address ?? exchange.web3.addressOn(account, token), paid.amount);
      return {};
    }
    if ('currency' in paid) exchange.deposits.receive(account, paid.currency, paid.amount);
    else exchange.deposits.pay(account, paid.channel, paid.amount);
    return {};
  });
  /** Ends a customer's latest send on its chain: `{ "email": "...", "hasArrived": false }`. */
  server.post('/chain', async (request) => {
    const { email, hasArrived } = request.body as { email: string; hasArrived?: boolean };
    const send = exchange.history.of(exchange.account(email)!.id).find(({ type }) => type === 'send');
    if (send) exchange.sends.settle(send, hasArrived);
    return {};
  });
  /** The bank pays a customer's latest withdrawal out, or refuses it: `{ "email": "...", "hasArrived": false }`. */
  server.post('/bank', async (request) => {
    const { email, hasArrived } = request.body as { email: string; hasArrived?: boolean };
    const withdrawal = exchange.history.of(exchange.account(email)!.id).find(({ type }) => type === 'withdraw');
    if (withdrawal) settleWithdrawal(exchange, withdrawal, hasArrived);
    return {};
  });
  /** The bank decides on a payout account: `{ "email": "...", "account_number": "...", "verification_status": "rejected" }`. */
  server.post('/payouts', async (request) => {
    const { email, account_number, ...decision } = request.body as { email: string; account_number: string };
    const payout = exchange.account(email)!.payouts.find((one) => one.account_number === account_number)!;
    return Object.assign(payout, decision);
  });
  /** `{ "BTC": "0.5" }` is the most that goes out in a day; an empty text is no limit. */
  server.post('/send-limits', async (request) => Object.assign(exchange.sends.limits, request.body));
  /** `{ "id": "gajian", "opensInSeconds": 60, "stock": 1 }`: what is left out stays as it is. */
  server.post('/campaigns', async (request) => {
    const { id, opensInSeconds, stock } = request.body as { id: string; opensInSeconds?: number; stock?: number };
    return exchange.campaigns.change(id, {
      ...(opensInSeconds !== undefined && { opensAt: exchange.clock.now() + opensInSeconds * 1000 }),
      ...(stock !== undefined && { stock }),
    });
  });
  server.get('/unmatched', async () => exchange.deposits.unmatched);
  /** `{ "BTC": 1000000000 }` sets a price, which then stands still; with null the market moves freely again. */
  server.post('/prices', async (request) => {
    const prices = request.body as Record<string, number | null>;
    for (const [code, price] of Object.entries(prices))
      exchange.market.hold(exchange.coin(code).code, price ?? undefined);
    return {};
  });
  /** `{ "BTC": { "isTradingEnabled": false } }`: the rest stays as it is. */
  server.post('/tokens', async (request) => Object.assign(exchange.tokenSettings, request.body));
  /** `{ "BTC": { "name": "Bitcoin Baru" } }` changes what the catalogue tells of a coin. */
  server.post('/coins', async (request) => {
    const changes = Object.entries(request.body as Record<string, Partial<Coin>>);
    return changes.map(([code, change]) => Object.assign(exchange.coin(code), change));
  });
  /** `{ "earn": { "BTC": { "is_maintenance": true } } }`: terms of a product for a coin, and everything else as usual. */
  server.post('/earn', async (request) => {
    exchange.earn.changes = request.body as Exchange['earn']['changes'];
    return {};
  });
  /** `{ "areTradesSlow": true }`: the rest stays as it is. */
  server.post('/switches', async (request) => Object.assign(exchange.switches, request.body));
  /** A customer's log-in on another device, for a test that lets them do something there. */
  server.post('/sessions', async (request) => {
    const account = exchange.account((request.body as { email: string }).email)!;
    return { token: exchange.openSession(account, 'another-device') };
  });
  /** The next `times` requests whose address contains `url` are delayed, failed, dropped or answered as given. */
  server.post('/plan', async (request) => {
    const plan = request.body as Partial<Plan> & Pick<Plan, 'url'>;
    exchange.plans.push({ times: 1, ...plan });
    return {};
  });
  server.delete('/plan', async () => {
    exchange.plans.length = 0;
    return {};
  });
  server.post('/experiments', async (request) => Object.assign(exchange.experiments, request.body));
  /** `{ "status": "MAINTENANCE" }`, `{ "features": { "trade": "OFF" } }`: the rest stays as it is. */
  server.post('/pro-status', async (request) => Object.assign(exchange.proStatus, request.body));
  /** `{ "email": "sari@dovra.test", "share": 0.5 }` fills half of what is left of the customer's latest open order in Pro. */
  server.post('/pro-trade', async (request) => {
    const { email, share } = request.body as { email: string; share?: number };
    exchange.spotTrading.tradeAgainst(exchange.account(email)!, share);
    return {};
  });
  /** `{ "USDT": { "futures": "MAINTENANCE" } }`, `{ "BTC": { "pro": "INACTIVE" } }`, `{ "SOL": { "isRetailOpen": false } }`. */
  server.post('/transfers', async (request) => Object.assign(exchange.transferStates, request.body));
  /** `{ "BTCUSDT-PERP": "MAINTENANCE", "*": "OFF" }`: what isn't named is live, unless "*" says otherwise. */
  server.post('/instruments', async (request) => Object.assign(exchange.proMarkets.states, request.body));
  /**
   * `{ "end": "pro" }` ends that stream as at a restart, `{ "cut": "perps" }` cuts it; `{ "refuse": ["pro"] }` refuses log-ins
   * on it until `{ "refuse": [] }`.
   */
  server.post('/streams', async (request) => {
    const { end, cut, refuse } = request.body as { end?: StreamName; cut?: StreamName; refuse?: StreamName[] };
    const { streams } = exchange;
    if (refuse) streams.refusing.clear();
    for (const name of refuse ?? []) streams.refusing.add(name);
    if (end) streams.end(end);
    if (cut) streams.end(cut, true);
    return { pro: streams.count('pro'), perps: streams.count('perps') };
  });
  server.post('/maintenance', async (request) => {
    exchange.maintenance = request.body as Exchange['maintenance'];
    return {};
  });
}
