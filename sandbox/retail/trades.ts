/*
 * Trades rupiah against coins in two steps: a lock request works out a quote and keeps it with its
 * deal, and a second request carrying the same quote books that deal. The quotes map joins the two
 * by quoteId. What is booked comes from the stored deal, and the quote sent back serves only as
 * proof of what was agreed. Two more routes tell the smallest and largest trade.
 */
import { randomUUID } from 'node:crypto';
import { isDeepStrictEqual } from 'node:util';
import type { FastifyInstance, FastifyRequest } from 'fastify';
import { languageOf, payload, Refusal, v2, v3, verified } from '../answers.ts';
import type { Exchange } from '../exchange.ts';
import { toRupiahText, toText, toUnits } from '../rules/amounts.ts';
import {
  checkTrading,
  type Deal,
  dealOf,
  levyOf,
  type Side,
  sidesOf,
  TRADE_LIMITS,
  taxPercentage,
} from '../rules/deals.ts';

const VALID_MS = 30_000;
const HOUR = 3_600_000;

/** The quote as the app shows it and sends it back. */
function quoteOf(deal: Deal, validUntil: string) {
  const { side, coin, price, coins, rupiah, tax } = deal;
  // The amount is in whole rupiah while toRupiahText takes hundredths, hence the factor: 50000n
  // goes in as 5000000n.
  const inRupiah = {
    currency: 'IDR',
    amount: String(rupiah),
    totalAmountDecimal: toRupiahText(rupiah * 100n),
    taxAmount: toRupiahText(tax),
    taxPercentage: taxPercentage(side),
    bourseFee: levyOf(deal),
  };
  const inCoins = { currency: coin.code, amount: String(coins), totalAmountDecimal: toText(coins, coin.decimals) };
  return {
    quoteId: randomUUID(),
    validUntil,
    finalPrice: String(price),
    debit: side === 'buy' ? inRupiah : inCoins,
    credit: side === 'buy' ? inCoins : inRupiah,
  };
}

/** Trades at once: a price is promised for a while, and kept for whoever sends the same quote back. */
export function trades(server: FastifyInstance, exchange: Exchange) {
  const { clock, market, history } = exchange;
  const quotes = new Map<string, { account: string; deal: Deal; quote: ReturnType<typeof quoteOf> }>();

  server.post('/v2/trade/lock', async (request) => {
    const { id: account } = verified(exchange, request);
    const { amount, currencyAmount, fromCurrency, toCurrency } = payload(request);
    // Whatever is not paid in IDR counts as a sale. The coin is then the side that isn't rupiah,
    // and checkTrading gets the opposite side to judge.
    const side: Side = fromCurrency === 'IDR' ? 'buy' : 'sell';
    const coin = exchange.coin(side === 'buy' ? toCurrency : fromCurrency);
    checkTrading(exchange, coin, side === 'buy' ? fromCurrency : toCurrency);
    const price = side === 'buy' ? market.buyPrice(coin.code) : market.sellPrice(coin.code);
    // The customer may type either side of the trade; this tells dealOf whether the units are
    // rupiah or coins.
    const isRupiah = currencyAmount === 'IDR';
    const deal = dealOf({ side, coin, price, units: toUnits(amount, 0), isRupiah, language: languageOf(request) });
    const quote = quoteOf(deal, new Date(clock.now() + VALID_MS).toISOString());
    quotes.set(quote.quoteId, { account, deal, quote });
    return v2(quote);
  });

  server.post('/v2/trade', async (request) => {
    const { id: account } = verified(exchange, request);
    const sent = payload(request);
    const known = quotes.get(String(sent.quoteId));
    // A quote belongs to the account that asked for it and ends at validUntil itself. Without a
    // known quote the first comparison fails, so its date is never read.
    const isKept = known?.account === account && clock.now() < Date.parse(known.quote.validUntil);
    // Every field must come back as it was sent; a changed, missing or added one is refused like
    // an expired quote.
    if (!known || !isKept || !isDeepStrictEqual(sent, known.quote)) {
      throw new Refusal(400, 'err_price_changed', {
        en: 'The price has changed. Take a new one.',
        id: 'Harganya sudah berubah. Ambil harga baru.',
      });
    }
    // Removed before the trade begins, so sending the same quote twice trades once and is refused
    // the second time.
    quotes.delete(known.quote.quoteId);
    const more = { final_price: known.quote.finalPrice };
    const trade = history.begin({ account, type: 'trading', more, ...sidesOf(known.deal) });
    // When trades are slow, completion waits an hour on the exchange's clock. The customer gets
    // the transaction id at once either way.
    if (exchange.switches.areTradesSlow) clock.at(clock.now() + HOUR, () => history.complete(trade));
    else history.complete(trade);
    return v2({ transactionId: trade.id });
  });

  // Takes a coin or a pair in upper or lower case: "btc-idr" is looked up as "btc", and the answer
  // uses the coin's own code.
  const asked = (request: FastifyRequest, name: string) =>
    exchange.coin(String((request.query as Record<string, string>)[name]).replace(/-IDR$/i, '')).code;
  server.get('/v2/trade/minimum-trade/', async (request) =>
    v2({ minTrade: [{ pair: `${asked(request, 'currency')}-IDR`, minTradingAmount: String(TRADE_LIMITS.min) }] }),
  );
  server.get('/v3/trade/rules', async (request) =>
    v3([
      {
        base: asked(request, 'base'),
        quote: 'IDR',
        min_trading_amount: toRupiahText(TRADE_LIMITS.min * 100n),
        max_trading_amount: toRupiahText(TRADE_LIMITS.max * 100n),
      },
    ]),
  );
}
