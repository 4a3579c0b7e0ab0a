/*
 * Judges an order before it is sent and returns the first objection as a translated sentence, or
 * undefined when there is none. findEmptyField looks only at whether texts are there; findProblem
 * works with the numbers of the estimate, going from price and size to the stop price and then to
 * the triggers. The checks for price, size and missing triggers are exported by themselves,
 * because the trigger section and its sheet ask them too. Nothing here changes the entry.
 */
import { validateTrigger, validateTriggerLimitPrice } from 'modules/pro/core/public';
import i18n from 'packages/i18n';
import type { Decimal } from 'packages/utils/bn';
import { readTypedAmount } from 'packages/utils/readAmount';
import { isMarketPriced, type PerpsEntry, type PerpsSide, type Rules, type Triggers } from './entry';
import type { BestPrices, Estimate } from './estimate';

export type Assets = { base: string; quote: string };

type Order = {
  entry: PerpsEntry;
  estimate: Estimate;
  side: PerpsSide;
  best: BestPrices;
  rules: Rules;
  assets: Assets;
};

/** The first field that nobody has filled: customers see by themselves what is missing. */
export function findEmptyField(entry: PerpsEntry): 'stopPrice' | 'price' | 'size' | undefined {
  // Asked from the top of the form to the bottom. A typed "0" counts as filled, since it is a
  // text; the checks of the numbers deal with it.
  if (entry.type === 'STOP_ORDER' && !entry.stopPrice) return 'stopPrice';
  if (!isMarketPriced(entry) && !entry.price) return 'price';
  return entry.size ? undefined : 'size';
}

/** The first thing that speaks against an order, as a sentence. The borders themselves are allowed. */
export function findProblem(order: Order): string | undefined {
  // Each step runs only if those before it found nothing, so the order decides which sentence is
  // seen. Stop price and triggers are asked only where the order has them; triggers left behind an
  // unticked box are ignored.
  const { entry, estimate, rules, assets } = order;
  return (
    findPriceProblem(entry, estimate.price, rules, assets) ??
    findSizeProblem(estimate.sizeBase, rules, assets) ??
    (entry.type === 'STOP_ORDER' ? findStopProblem(order) : undefined) ??
    (entry.hasTriggers ? findTriggerProblem(entry, estimate.price, order.side) : undefined)
  );
}

const say = (key: string, currency: string, value: Decimal) => i18n.t(key, { currency, value: value.toFormat() });

export function findPriceProblem(
  entry: Pick<PerpsEntry, 'type' | 'stopType'>,
  price: Decimal,
  { minPrice, maxPrice }: Rules,
  { quote }: Assets,
) {
  // Nobody has typed this price, so it isn't held against the range. It only has to exist: without
  // one, neither worth nor margin could be worked out.
  if (isMarketPriced(entry)) return price.gt(0) ? undefined : i18n.t('pro.futures.no_price.error');
  if (entry.type !== 'LIMIT') return undefined;
  if (price.lt(minPrice)) return say('pro.futures.min_price.error', quote, minPrice);
  return price.gt(maxPrice) ? say('pro.futures.max_price.error', quote, maxPrice) : undefined;
}

/**
 * The size is in the base asset, whatever unit was typed, so callers convert it first. With a
 * minimum of 0.01, a size of 0.01 passes and 0.009 doesn't.
 */
export function findSizeProblem(size: Decimal, { minSize, maxSize }: Rules, { base }: Assets): string | undefined {
  if (size.lt(minSize)) return say('pro.min_order.error', base, minSize);
  return size.gt(maxSize)
    ? i18n.t('pro.max_order_amount.error', { currency: base, max_amount: maxSize.toFormat() })
    : undefined;
}

function findStopProblem({ entry, estimate, side, best, rules, assets }: Order): string | undefined {
  const stop = readTypedAmount(entry.stopPrice);
  const { minPrice, maxPrice } = rules;
  const { quote: settlement_asset } = assets;
  const isBuy = side === 'BUY';
  // Zero would mostly be caught by the minimum as well, but gets a sentence of its own by being
  // asked first.
  if (stop.lte(0)) return i18n.t('pro.futures.stop_order.input_0.error');
  if (stop.lt(minPrice)) {
    return i18n.t('pro.futures.stop_order.range_min.error', { min_price: minPrice.toFormat(), settlement_asset });
  }
  if (stop.gt(maxPrice)) {
    return i18n.t('pro.futures.stop_order.range_max.error', { max_price: maxPrice.toFormat(), settlement_asset });
  }
  // It would start at once, or never.
  if (isMarketPriced(entry)) {
    // A buy is measured by the ask and a sell by the bid, the prices at which they would be
    // filled. With an ask of 100 a buy stop at 100 is refused and one at 101 accepted; with a bid
    // of 99 a sell stop has to lie below 99.
    if (isBuy) return stop.lte(best.ask) ? i18n.t('pro.futures.stop_order.market_order.buy_ask.error') : undefined;
    return stop.gte(best.bid) ? i18n.t('pro.futures.stop_order.market_order.sell_bid.error') : undefined;
  }
  // Here the stop is compared with the order's own limit: a buy that starts at 100 may have a
  // limit of 101, but not 100 or 99. For a sell it is the other way round.
  if (isBuy) {
    return stop.gte(estimate.price) ? i18n.t('pro.futures.stop_order.limit_order.buy_current.error') : undefined;
  }
  return stop.lte(estimate.price) ? i18n.t('pro.futures.stop_order.limit_order.sell_current.error') : undefined;
}

/** A limit alone would guard nothing: it is sent once the trigger price is reached. */
export const findMissingTrigger = ({ takeProfit, stopLoss }: Triggers): string | undefined =>
  [takeProfit, stopLoss].some(({ price, limit }) => limit && !price)
    ? i18n.t('pro.futures.tpsl.no_trigger.error')
    : undefined;

/** Whether take profit and stop loss can do their work for an order on this side. */
function findTriggerProblem(
  { takeProfit, stopLoss }: Triggers,
  entryPrice: Decimal,
  side: PerpsSide,
): string | undefined {
  // Asked before the check for two empty prices, as a limit without its trigger price deserves the
  // more exact sentence.
  const missing = findMissingTrigger({ takeProfit, stopLoss });
  if (missing) return missing;
  // Whoever has ticked the box believes that something guards the position.
  if (!takeProfit.price && !stopLoss.price) return i18n.t('pro.futures.tpsl.empty.error');
  const isLong = side === 'BUY';
  // An empty trigger becomes undefined and is passed over by the checks below, while a typed 0
  // becomes a number and is judged.
  const read = (text: string | undefined) => (text ? readTypedAmount(text) : undefined);
  const profit = read(takeProfit.price);
  const loss = read(stopLoss.price);
  const error = (name: string) => i18n.t(`pro.futures.tpsl.${name}.error`);

  if (profit?.isZero() && loss?.isZero()) return error('advanced.zero');
  // A trigger at the entry price is neither a gain nor a loss. It is caught before the check of
  // the direction, which could only call it too high or too low.
  if (profit?.eq(entryPrice) || loss?.eq(entryPrice)) return error('same_price');
  const isWrong = (type: 'TP' | 'SL', triggerPrice: Decimal | undefined) =>
    triggerPrice !== undefined && !validateTrigger({ entryPrice, isLong, triggerPrice, type }).isValid;
  // Both are judged before either is reported, because two wrong prices get one common sentence.
  const isProfitWrong = isWrong('TP', profit);
  const isLossWrong = isWrong('SL', loss);
  if (isProfitWrong && isLossWrong) return error(isLong ? 'long.tp_price.sl_price' : 'long.tp_price.sl_price_short');
  if (isProfitWrong) {
    if (isLong) return error('tp_price_too_low');
    // For a short with an entry at 100, a take profit at 120 is too high. One at 0 lies on the
    // right side of 100, so "too high" would be untrue and zero has its own sentence.
    return error(profit?.isZero() ? 'advanced.zero' : 'tp_price_too_high');
  }
  if (isLossWrong) {
    if (!isLong) return error('sl_price_too_low');
    // The mirror of the take profit: for a long from 100 a stop loss at 105 is too high, and one
    // at 0 gets the sentence for zero. For a short a wrong one, such as 90, is too low.
    return error(loss?.isZero() ? 'advanced.zero' : 'sl_price_too_high');
  }
  // A stop loss that sells at 95 once the price has come to 90 would never be filled.
  const limitProblem = (type: 'TP' | 'SL', triggerPrice: Decimal | undefined, limit: string | undefined) =>
    triggerPrice && limit
      ? validateTriggerLimitPrice({ isLong, limitPrice: readTypedAmount(limit), triggerPrice, type }).errorMessage
      : '';
  // No problem is an empty text here, not undefined. Hence || and not ??, which would stop at the
  // empty text of the take profit and never reach the stop loss. The last step turns an empty text
  // into the undefined that callers expect.
  return limitProblem('TP', profit, takeProfit.limit) || limitProblem('SL', loss, stopLoss.limit) || undefined;
}
