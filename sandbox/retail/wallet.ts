/*
 * Answers a signed-in customer's questions about the exchange's own wallets: balances per coin,
 * balances per product type, and rupiah values over time. The handlers take the account from
 * signedIn, ask the ledger or valuesOf about a list of wallets, and wrap the result with v2 or v3.
 * They read and never book anything. Amounts stay bigints in smallest units until the answer is
 * built.
 */
import type { FastifyInstance } from 'fastify';
import { signedIn, v2, v3 } from '../answers.ts';
import type { Exchange } from '../exchange.ts';
import { toText } from '../rules/amounts.ts';
import type { Wallet } from '../rules/ledger.ts';
import { valuesOf } from '../rules/pastValues.ts';
import { type Interval, intervals } from './prices.ts';

/**
 * A name that is not listed gives undefined, which the value type admits, so that valueChart has
 * to choose a fallback.
 */
const timeframes: Record<string, (typeof intervals)[Interval] | undefined> = {
  ONE_DAY: intervals.day,
  ONE_WEEK: intervals.week,
  ONE_MONTH: intervals.month,
  THREE_MONTHS: intervals.three_months,
  SIX_MONTHS: intervals.six_months,
  ONE_YEAR: intervals.year,
  FIVE_YEARS: intervals.five_years,
};

/** With what open orders hold back. */
const RETAIL: Wallet[] = ['spot', 'held'];

/**
 * No wallet stands under two types, so the total in the unified balances covers the same wallets
 * as the parts listed beneath it.
 */
const products: Record<string, Wallet[]> = { SPOT: RETAIL, EARN: ['earn', 'locked'], STAKING: ['staking'] };

/** What customers hold, and what it is and was worth. */
export function wallet(server: FastifyInstance, exchange: Exchange) {
  const { ledger, market } = exchange;
  const inRupiah = (code: string, units: bigint) => toText(exchange.worth(code, units), 2);

  server.get('/v3/wallet/balances', async (request) => {
    const { id } = signedIn(exchange, request).account;
    const { hide_zero_balances } = request.query as { hide_zero_balances?: string };
    // With 3 units in spot and 2 in held, amount is "3" while summarized_balance stands for 5
    // units. The filter for zero balances looks at both wallets together, so a coin that open
    // orders hold back entirely stays in the list.
    const free = ledger.balances(id, ['spot']);
    const all = ledger.balances(id, RETAIL);
    const wallet_balances = exchange.coins
      .filter(({ code }) => hide_zero_balances !== 'true' || all.get(code))
      .map((coin) => ({
        currency: coin.code,
        // In smallest units, and less what open orders hold back.
        amount: String(free.get(coin.code) ?? 0n),
        decimal_point: coin.decimals,
        summarized_balance: toText(all.get(coin.code) ?? 0n, coin.decimals),
        exchange_rate: String(market.price(coin.code)),
      }));
    return v3({ wallet_balances, refresh_rate_seconds: exchange.switches.refreshSeconds });
  });

  server.get('/v2/wallet/values', async (request) => {
    const balances = ledger.balances(signedIn(exchange, request).account.id, RETAIL);
    return v2(
      exchange.coins.map(({ code, decimals }) => ({
        currencyGroup: code,
        amount: toText(balances.get(code) ?? 0n, decimals),
      })),
    );
  });

  server.get('/v3/wallet/unified-balances', async (request) => {
    const { id } = signedIn(exchange, request).account;
    const wallets = Object.entries(products).map(([type, own]) => ({ type, balances: ledger.balances(id, own) }));
    const all = ledger.balances(id, Object.values(products).flat());
    return v3({
      wallet_balances: [...all].map(([code, total]) => ({
        crypto_asset: code,
        total_balance_idr: inRupiah(code, total),
        wallet_types: wallets.map(({ type, balances }) => {
          // The outer list has the coins of all products together, so a single product may lack
          // one and then shows 0.
          const units = balances.get(code) ?? 0n;
          return { type, balance: toText(units, exchange.coin(code).decimals), balance_idr: inRupiah(code, units) };
        }),
      })),
      summary_balances: { commission_balance_idr: '0' },
    });
  });

  // The default covers a missing timeframe, the fallback to a day an unknown one.
  const valueChart = (account: string, timeframe = 'ONE_DAY', only?: string) => {
    const charts = valuesOf(exchange, account, RETAIL, timeframes[timeframe] ?? intervals.day, only);
    return v3({ charts: charts.map(([time, value]) => ({ at: new Date(time).toISOString(), balance_idr: value })) });
  };
  type Asked = { timeframe?: string; currency?: string };
  server.get('/v3/wallet/account-value-chart', async (request) =>
    valueChart(signedIn(exchange, request).account.id, (request.query as Asked).timeframe),
  );
  server.get('/v3/wallet/asset-value-chart', async (request) => {
    const { timeframe, currency } = request.query as Asked;
    return valueChart(signedIn(exchange, request).account.id, timeframe, exchange.coin(currency).code);
  });
}
