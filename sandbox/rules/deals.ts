import { Refusal } from '../answers.ts';
import type { Exchange } from '../exchange.ts';
import { boughtFor, toRupiahText, worthOf } from './amounts.ts';
import type { Coin } from './coins.ts';
import type { Amount } from './history.ts';

export type Side = 'buy' | 'sell';

/** Shares of the traded value, in hundred-thousandths. */
const WHOLE = 100_000n;
const TAX = { buy: 110n, sell: 100n };
const LEVY = 20n;
export const taxPercentage = (side: Side) => String(Number(TAX[side]) / 1000);

/** The smallest and the largest trade, in rupiah. */
export const TRADE_LIMITS = { min: 10_000n, max: 5_000_000_000n };

export type Deal = {
  side: Side;
  coin: Coin;
  price: number;
  coins: bigint;
  /** What the customer pays or gets, in whole rupiah. */
  rupiah: bigint;
  /** Parts of it, in hundredths of a rupiah. */
  tax: bigint;
  levy: bigint;
  /** The language of the names in it. */
  language: 'en' | 'id';
};

/** Coins trade for rupiah, and only while they are open. */
export function checkTrading(exchange: Exchange, coin: Coin, quote: unknown): void {
  const { isTradingEnabled = !exchange.isUpcoming(coin) } = exchange.tokenSettings[coin.code] ?? {};
  if (isTradingEnabled && quote === 'IDR' && coin.code !== 'IDR') return;
  throw new Refusal(400, 'err_trading_closed', {
    en: `${coin.code} can't be traded right now.`,
    id: `${coin.code} belum bisa ditransaksikan sekarang.`,
  });
}

type Terms = Pick<Deal, 'side' | 'coin' | 'price' | 'language'> & { units: bigint; isRupiah: boolean };

/** What a trade comes to. An amount in rupiah is what a buyer pays in all, and what a seller's coins are worth. */
export function dealOf({ units, isRupiah, ...terms }: Terms): Deal {
  const { side, coin, price } = terms;
  const shares = WHOLE + TAX[side] + LEVY;
  let value = isRupiah ? units * 100n : worthOf(units, coin.decimals, price);
  if (side === 'buy' && isRupiah) value = (value * WHOLE) / shares;
  const tax = (value * TAX[side]) / WHOLE;
  const levy = (value * LEVY) / WHOLE;
  const total = side === 'buy' ? value + tax + levy + 99n : value - tax - levy;
  const deal: Deal = {
    ...terms,
    coins: isRupiah ? boughtFor(value, coin.decimals, price) : units,
    rupiah: side === 'buy' && isRupiah ? units : total / 100n,
    tax,
    levy,
  };
  // With tax for a buyer, before tax for a seller: the amount that they see as theirs.
  const size = side === 'buy' ? deal.rupiah : value / 100n;
  if (deal.coins > 0n && size >= TRADE_LIMITS.min && size <= TRADE_LIMITS.max) return deal;
  throw new Refusal(400, 'err_trade_amount', {
    en: 'Trade between Rp 10.000 and Rp 5.000.000.000.',
    id: 'Jumlah transaksi dari Rp 10.000 sampai Rp 5.000.000.000.',
  });
}

/** The traded value: the rupiah that changed hands without tax and levy. */
export const tradedValue = ({ side, rupiah, tax, levy }: Deal): bigint =>
  side === 'buy' ? rupiah * 100n - tax - levy : rupiah * 100n + tax + levy;

export const levyOf = ({ levy, language }: Deal) => ({
  name: { en: 'Bourse fee', id: 'Biaya bursa' }[language],
  amount: toRupiahText(levy),
});

/** The two sides of a trade for its customer. */
export function sidesOf(deal: Deal): { paid: Amount; received: Amount } {
  const more = {
    purchase_amount: toRupiahText(tradedValue(deal)),
    tax_amount: toRupiahText(deal.tax),
    tax_percentage: taxPercentage(deal.side),
    bourse_fee: levyOf(deal),
  };
  const rupiah = { currency: 'IDR', units: deal.rupiah, more };
  const coins = { currency: deal.coin.code, units: deal.coins };
  return deal.side === 'buy' ? { paid: rupiah, received: coins } : { paid: coins, received: rupiah };
}
