import type { Account } from '../../exchange.ts';
import { toText, worthOf } from '../amounts.ts';
import type { Side } from '../orderBook.ts';
import type { Pair } from '../proMarkets.ts';
import { DOLLAR_DECIMALS } from './positions.ts';

type OrderType = 'LIMIT' | 'MARKET' | 'STOP' | 'STOP_LIMIT' | 'LIMIT_IF_TOUCHED' | 'MARKET_IF_TOUCHED';

export type Wanted = {
  client_order_id: string;
  /** Joins an order with the take profit and the stop loss of its position. */
  client_order_link_id?: string;
  /** Some of "POST_ONLY", "CLOSE", and "MARK" or "LAST" for what sets a trigger off. */
  exec_inst?: string;
  price?: string;
  side: Side;
  size: string;
  stop_price?: string;
  symbol: string;
  time_in_force?: 'GTC' | 'IOC' | 'FOK';
  type: OrderType;
};

export type Order = Wanted & {
  id: string;
  account: Account;
  contract: Pair;
  status: 'PLACED' | 'PARTIALLY_FILLED' | 'FILLED' | 'CANCELED' | 'REJECTED';
  /** In the coin's smallest units: what was ordered, and what was filled of it; and what that came to. */
  units: bigint;
  filled: bigint;
  value: bigint;
  /** Its trigger price was reached. */
  isTriggered: boolean;
  created: number;
  updated: number;
  /** Ends its waiting for a price. */
  forget: () => void;
};

export type Fill = {
  trade_id: string;
  order_id?: string;
  account: Account;
  symbol: string;
  side: Side;
  price: string;
  traded_size: string;
  stop_price?: string;
  traded_at: number;
  /** After fees; funding has none. */
  realised_pnl?: string;
  broker_fee?: string;
  cfx_fee?: string;
  fee: string;
  fee_type: 'Maker' | 'Taker' | 'Funding';
  trade_type?: 'Trades' | 'Liquidation' | 'ADL' | 'Settlement';
};

export const isOpen = ({ status }: Order) => status === 'PLACED' || status === 'PARTIALLY_FILLED';
/** Only ever makes a position smaller. */
export const isClosing = ({ exec_inst = '' }: Wanted) => exec_inst.includes('CLOSE');
export const isTrigger = ({ type }: Wanted) => type !== 'LIMIT' && type !== 'MARKET';
/** Takes whatever price there is. */
export const isAtMarket = ({ type }: Wanted) => ['MARKET', 'STOP', 'MARKET_IF_TOUCHED'].includes(type);
export const isTakeProfit = ({ type }: Wanted) => type.endsWith('_IF_TOUCHED');

export const isSameFamily = (one: Order, other: Order) =>
  one !== other &&
  one.account === other.account &&
  one.client_order_link_id !== undefined &&
  one.client_order_link_id === other.client_order_link_id;

/** An order as the app reads it. */
export function recordOf(order: Order) {
  const { contract, filled, value } = order;
  const { decimals } = contract.coin;
  const average = filled ? toText((value * 10n ** BigInt(decimals + 8 - DOLLAR_DECIMALS)) / filled, 8) : undefined;
  return {
    order_id: order.id,
    client_order_id: order.client_order_id,
    client_order_link_id: order.client_order_link_id,
    symbol: order.symbol,
    side: order.side,
    type: order.type,
    price: isAtMarket(order) ? undefined : order.price,
    trigger_price: order.stop_price,
    stop_price: order.stop_price,
    size: toText(order.units, decimals),
    cum_size: toText(filled, decimals),
    cum_value: toText(value, DOLLAR_DECIMALS),
    cum_price: average,
    avg_price: average,
    exec_inst: order.exec_inst,
    time_in_force: order.time_in_force,
    status: order.status,
    created_at: order.created,
    updated_at: order.updated,
  };
}

export const dollars = (contract: Pair, units: bigint, price: number): bigint =>
  worthOf(units, contract.coin.decimals, price, DOLLAR_DECIMALS);

/** Whether a price or a size has more decimals than the market's step. */
export const isOff = (text: string, step: string): boolean => {
  const decimals = step.split('.')[1]?.length ?? 0;
  return !/^\d+(\.\d+)?$/.test(text) || (text.replace(/0+$/, '').split('.')[1]?.length ?? 0) > decimals;
};
