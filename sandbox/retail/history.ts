import type { FastifyInstance, FastifyRequest } from 'fastify';
import { languageOf, Refusal, signedIn, v2 } from '../answers.ts';
import type { Exchange } from '../exchange.ts';
import { toText } from '../rules/amounts.ts';
import type { Coin } from '../rules/coins.ts';
import type { Amount, Transaction } from '../rules/history.ts';
import { currencyRecord } from './catalogue.ts';

const PAGE = 20;
/** A coin may cost less than a hundredth of a rupiah, and whoever multiplies by its price needs the sum again. */
const PRICE_DECIMALS = 18;
const isTrade = ({ type }: Transaction) => type === 'trading' || type === 'trading_limit_order';

/** The rupiah only has a token's name while it is on a network. */
const symbolOf = ({ code, networks }: Coin) => (code === 'IDR' ? code : networks[0]!.tokenSymbol);

/** A transaction as the app reads it. Amounts count smallest units, and name their currency by its token. */
function record(exchange: Exchange, request: FastifyRequest, transaction: Transaction) {
  const { id, type, status, time, paid, received, more } = transaction;
  const side = ({ currency, units, fee = 0n, more }: Amount) => ({
    currency: symbolOf(exchange.coin(currency)),
    total_amount: String(units),
    transfer_amount: String(units - fee),
    fee_amount: String(fee),
    exchange_rate: String(exchange.market.price(currency, time)),
    exchange_currency: 'IDR',
    ...more,
  });
  const sides = [paid, received].filter((amount) => amount !== undefined).map(side);
  const reason = more?.status_info as string | Record<'en' | 'id', string> | undefined;
  const codes = new Set([paid, received].flatMap((amount) => amount?.currency ?? []));
  return {
    transaction_id: id,
    transaction_type: type,
    status,
    created_at: new Date(time).toISOString(),
    transaction_amount: sides[0],
    trading_payout_amount: isTrade(transaction) ? sides[1] : undefined,
    currency_metadata: [...codes].map((code) => {
      const coin = exchange.coin(code);
      const sent = sides.find(({ currency }) => coin.networks.some(({ tokenSymbol }) => tokenSymbol === currency));
      return { currency: sent?.currency ?? code, ...currencyRecord(exchange, request, coin) };
    }),
    ...more,
    status_info: typeof reason === 'object' ? reason[languageOf(request)] : (reason ?? ''),
  };
}

/** What a customer did with their money. */
export function history(server: FastifyInstance, exchange: Exchange) {
  server.get('/v1/wallet/history/list', async (request) => {
    const { account } = signedIn(exchange, request);
    const { currency, startTimestamp, endTimestamp, txType } = request.query as Record<string, string | undefined>;
    const transactions = exchange.history
      .of(account.id)
      // What leaves from Pro, or stays there, is in the history there.
      .filter(({ type, paid, received }) => type !== 'transfer_pro' && (paid?.wallet !== 'pro' || received))
      // Orders are on their own list until they are filled or called off.
      .filter(({ type, status }) => type !== 'trading_limit_order' || status !== 'open')
      .filter(({ paid, received }) => !currency || paid?.currency === currency || received?.currency === currency)
      .filter((transaction) => !txType || transaction.type === txType || (txType === 'trading' && isTrade(transaction)))
      .filter(({ time }) => time >= Number(startTimestamp ?? 0) && time <= Number(endTimestamp ?? Infinity));
    return v2(transactions.slice(0, PAGE).map((transaction) => record(exchange, request, transaction)));
  });

  server.get('/v1/wallet/history/:id', async (request) => {
    const { account } = signedIn(exchange, request);
    const { id } = request.params as { id: string };
    const transaction = exchange.history.of(account.id).find((own) => own.id === id);
    if (transaction) return v2(record(exchange, request, transaction));
    throw new Refusal(404, 'err_not_found', {
      en: "We couldn't find this transaction.",
      id: 'Transaksi tidak ditemukan.',
    });
  });

  /** What a customer bought and sold of a coin in all. */
  server.get('/v2/trade/history/summary/:code', async (request) => {
    const { account } = signedIn(exchange, request);
    const { code, decimals } = exchange.coin((request.params as { code: string }).code);
    const trades = exchange.history.of(account.id).filter((one) => isTrade(one) && one.status === 'success');
    const sum = (
      pick: (trade: Transaction) => Amount | undefined,
      other: (trade: Transaction) => Amount | undefined,
    ) => {
      const own = trades.filter((trade) => pick(trade)?.currency === code);
      const coins = own.reduce((total, trade) => total + pick(trade)!.units, 0n);
      const rupiah = own.reduce((total, trade) => total + other(trade)!.units, 0n);
      const average = coins ? toText((rupiah * 10n ** BigInt(PRICE_DECIMALS + decimals)) / coins, PRICE_DECIMALS) : '0';
      return [String(coins), average] as const;
    };
    const [totalBuy, buyAvgPrice] = sum(
      ({ received }) => received,
      ({ paid }) => paid,
    );
    const [totalSell, sellAvgPrice] = sum(
      ({ paid }) => paid,
      ({ received }) => received,
    );
    return v2({ totalBuy, totalSell, buyAvgPrice, sellAvgPrice });
  });
}
