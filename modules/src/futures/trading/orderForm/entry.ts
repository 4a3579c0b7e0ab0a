import { countDecimals, K_PERPS_EXEC_INST_MARK, type PerpsInstrument, stepByTick } from 'modules/pro/core/public';
import { toEntry } from 'modules/shared/amount/entryForm';
import { bn } from 'packages/utils/bn';
import { readDecimalText, readTypedAmount } from 'packages/utils/readAmount';
import { typeAmount } from '../controls/PerpsAmountInput';

export type PerpsSide = 'BUY' | 'SELL';
export type PerpsOrderType = 'LIMIT' | 'MARKET' | 'STOP_ORDER';
/** The price that a trigger watches. */
export type TriggerBasis = 'MARK' | 'LAST';

/** A take profit or a stop loss, in entry form. Without a limit it is filled at the market's price. */
export type Trigger = { price?: string; limit?: string; basis: TriggerBasis };
export type Triggers = { takeProfit: Trigger; stopLoss: Trigger };

/** A futures order while it is written. Amounts are in entry form, and absent as long as nobody has filled them in. */
export type PerpsEntry = Triggers & {
  type: PerpsOrderType;
  price?: string;
  size?: string;
  /** Whether the size names the coin, or what it is worth. */
  sizeIn: 'base' | 'quote';
  stopPrice?: string;
  stopBasis: TriggerBasis;
  /** What a stop order becomes once its price has come. */
  stopType: 'LIMIT' | 'MARKET';
  hasTriggers: boolean;
  isPostOnly: boolean;
  timeInForce: 'GTC' | 'FOK' | 'IOC';
};

export const noTriggers: Triggers = {
  takeProfit: { basis: K_PERPS_EXEC_INST_MARK },
  stopLoss: { basis: K_PERPS_EXEC_INST_MARK },
};

export const emptyEntry = (type: PerpsOrderType = 'LIMIT', sizeIn: PerpsEntry['sizeIn'] = 'base'): PerpsEntry => ({
  ...noTriggers,
  type,
  sizeIn,
  stopBasis: K_PERPS_EXEC_INST_MARK,
  stopType: 'MARKET',
  hasTriggers: false,
  isPostOnly: false,
  timeInForce: 'GTC',
});

/** What a futures market takes, in decimals; what it doesn't name has no bound. */
export const rulesOf = (instrument: PerpsInstrument) => ({
  priceTick: bn(instrument.price_tick_size ?? 0),
  sizeTick: bn(instrument.quantity_tick_size ?? 0),
  priceDecimals: countDecimals(instrument.price_tick_size ?? ''),
  sizeDecimals: countDecimals(instrument.quantity_tick_size ?? ''),
  minPrice: readDecimalText(instrument.min_price) ?? bn(0),
  maxPrice: readDecimalText(instrument.max_price) ?? bn(Number.POSITIVE_INFINITY),
  minSize: readDecimalText(instrument.min_size) ?? bn(0),
  maxSize: readDecimalText(instrument.max_size) ?? bn(Number.POSITIVE_INFINITY),
});
export type Rules = ReturnType<typeof rulesOf>;

/** Filled at whatever the market offers: its typed price doesn't count. */
export const isMarketPriced = ({ type, stopType }: Pick<PerpsEntry, 'type' | 'stopType'>) =>
  type === 'MARKET' || (type === 'STOP_ORDER' && stopType === 'MARKET');

/** Only an order that opens a position by itself can bring what guards it. */
export const mayHaveTriggers = ({ type }: Pick<PerpsEntry, 'type'>) => type !== 'STOP_ORDER';

export const chooseType = (entry: PerpsEntry, type: PerpsOrderType): PerpsEntry => ({
  ...entry,
  ...(mayHaveTriggers({ type }) ? undefined : { ...withoutTriggers, isPostOnly: false }),
  type,
});

const withoutTriggers = { ...noTriggers, hasTriggers: false };

export const tickTriggers = (entry: PerpsEntry, hasTriggers: boolean): PerpsEntry => ({
  ...entry,
  ...(hasTriggers ? undefined : withoutTriggers),
  hasTriggers,
});

type PriceField = 'price' | 'stopPrice';

export const typePrice = (entry: PerpsEntry, field: PriceField, typed: string, rules: Rules): PerpsEntry => ({
  ...entry,
  [field]: typeAmount(entry[field], typed, rules.priceDecimals),
});

export function stepPrice(entry: PerpsEntry, field: PriceField, direction: 1 | -1, rules: Rules): PerpsEntry {
  const next = stepByTick(readTypedAmount(entry[field]), direction, rules.priceTick);
  return next ? { ...entry, [field]: toEntry(next.toFixed()) } : entry;
}

/** How many decimals a size has, in the coin or in what it is paid in. */
export const sizeDecimalsOf = ({ sizeIn }: Pick<PerpsEntry, 'sizeIn'>, rules: Rules) =>
  sizeIn === 'base' ? rules.sizeDecimals : rules.priceDecimals;

export const typeSize = (entry: PerpsEntry, typed: string, rules: Rules): PerpsEntry => ({
  ...entry,
  size: typeAmount(entry.size, typed, sizeDecimalsOf(entry, rules)),
});

/** 0,5 of the coin is not 0,5 of what it is paid in. */
export const chooseSizeIn = (entry: PerpsEntry, sizeIn: PerpsEntry['sizeIn']): PerpsEntry =>
  sizeIn === entry.sizeIn ? entry : { ...entry, sizeIn, size: undefined };

/** An order that only ever waits has to be allowed to wait. */
export const choosePostOnly = (entry: PerpsEntry, isPostOnly: boolean): PerpsEntry => ({
  ...entry,
  isPostOnly,
  timeInForce: isPostOnly ? 'GTC' : entry.timeInForce,
});

/** The next order begins without amounts, so that nobody sends the same one again unseen; what was typed meanwhile stays. */
export const afterPlacing = (entry: PerpsEntry, sent: PerpsEntry): PerpsEntry =>
  entry.size === sent.size && entry.sizeIn === sent.sizeIn ? { ...entry, ...withoutTriggers, size: undefined } : entry;
