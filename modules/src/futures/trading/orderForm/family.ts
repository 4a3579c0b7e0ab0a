import { K_PERPS_EXEC_INST_CLOSE, K_PERPS_EXEC_INST_POST_ONLY, type WantedPerpsOrder } from 'modules/pro/core/public';
import { readTypedAmount } from 'packages/utils/readAmount';
import { isMarketPriced, mayHaveTriggers, type PerpsEntry, type PerpsSide, type Trigger } from './entry';
import type { Estimate } from './estimate';

type Unsent = Omit<WantedPerpsOrder, 'clientOrderId' | 'linkId'>;

/** An order and what is to guard the position that it opens, as they are sent. */
export type Family = { order: Unsent; takeProfit?: Unsent; stopLoss?: Unsent };
export type Guard = Exclude<keyof Family, 'order'>;
/** The second key begins with a blank. */
export const guardNames: Record<Guard, string> = {
  takeProfit: 'pro.futures.tpsl.take_profit.label',
  stopLoss: ' pro.futures.tpsl.stop_loss.label',
};

const plain = (text: string | undefined) => (text ? readTypedAmount(text).toFixed() : undefined);

function orderOf(entry: PerpsEntry, { price, sizeBase }: Estimate, side: PerpsSide, symbol: string): Unsent {
  const { type, timeInForce } = entry;
  const common = { symbol, side, size: sizeBase.toFixed() };
  const atLimit = isMarketPriced(entry) ? undefined : { price: price.toFixed(), timeInForce };
  if (type === 'STOP_ORDER') {
    const stop = { execInst: entry.stopBasis, stopPrice: plain(entry.stopPrice) };
    return { ...common, ...atLimit, ...stop, type: atLimit ? 'STOP_LIMIT' : 'STOP' };
  }
  const execInst = atLimit && entry.isPostOnly ? K_PERPS_EXEC_INST_POST_ONLY : undefined;
  return { ...common, ...atLimit, execInst, type };
}

/** Closes what the order opens; without a limit of its own it repeats the price of the order. */
function guardOf(order: Unsent, { price, limit, basis }: Trigger, atMarket: 'MARKET_IF_TOUCHED' | 'STOP'): Unsent {
  const atLimit = atMarket === 'STOP' ? 'STOP_LIMIT' : 'LIMIT_IF_TOUCHED';
  return {
    ...order,
    side: order.side === 'BUY' ? 'SELL' : 'BUY',
    execInst: `${basis},${K_PERPS_EXEC_INST_CLOSE}`,
    stopPrice: plain(price),
    price: plain(limit) ?? order.price,
    type: limit ? atLimit : atMarket,
    // One that must be filled at once or whole could leave the position unguarded, whatever goes for the order.
    timeInForce: order.timeInForce && 'GTC',
  };
}

export function familyOf(entry: PerpsEntry, estimate: Estimate, side: PerpsSide, symbol: string): Family {
  const order = orderOf(entry, estimate, side, symbol);
  const { takeProfit, stopLoss } = entry;
  const isGuarded = entry.hasTriggers && mayHaveTriggers(entry);
  return {
    order,
    takeProfit: isGuarded && takeProfit.price ? guardOf(order, takeProfit, 'MARKET_IF_TOUCHED') : undefined,
    stopLoss: isGuarded && stopLoss.price ? guardOf(order, stopLoss, 'STOP') : undefined,
  };
}
