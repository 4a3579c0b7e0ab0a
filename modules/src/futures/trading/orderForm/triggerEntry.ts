import { K_PERPS_MAX_DP_PERCENTAGE, roundToTickSize } from 'modules/pro/core/public';
import { toEntry } from 'modules/shared/amount/entryForm';
import type { Decimal } from 'packages/utils/bn';
import { readTypedAmount } from 'packages/utils/readAmount';
import { typeAmount } from '../controls/PerpsAmountInput';
import type { Rules, Trigger } from './entry';
import {
  calculateAdjustedPriceByDecreasePercentage,
  calculateAdjustedPriceByIncreasePercentage,
  calculateEstimatedLossPercentage,
  calculateEstimatedProfitPercentage,
} from './triggerPrices';

/** What a trigger is measured by. */
export type TriggerSide = { type: 'TP' | 'SL'; isLong: boolean; entryPrice: Decimal };

/** A trigger beside how far it lies from the price of the order. Each of the two follows the one that was typed last. */
export type TriggerEntry = Trigger & {
  percent?: string;
  /** A take profit that would bring a loss. */
  isBelowZero?: boolean;
  hasLimit: boolean;
};

/** Whether the trigger lies below the price of the order: it can't fall by more than all of it. */
const liesBelow = ({ type, isLong }: Pick<TriggerSide, 'type' | 'isLong'>) => isLong === (type === 'SL');

/** The percentage that belongs to the price. Without a price to measure by there is none. */
export function measure(trigger: TriggerEntry, { type, isLong, entryPrice }: TriggerSide): TriggerEntry {
  if (!trigger.price || !entryPrice.gt(0)) return { ...trigger, percent: undefined, isBelowZero: false };
  const calculate = type === 'TP' ? calculateEstimatedProfitPercentage : calculateEstimatedLossPercentage;
  const percent = calculate(readTypedAmount(trigger.price), entryPrice, isLong).dp(K_PERPS_MAX_DP_PERCENTAGE);
  return { ...trigger, percent: toEntry(percent.abs().toFixed()), isBelowZero: percent.lt(0) };
}

// A key that was refused must not work out the other field anew: rounding would move it.

export function typeTriggerPrice(trigger: TriggerEntry, typed: string, side: TriggerSide, rules: Rules): TriggerEntry {
  const price = typeAmount(trigger.price, typed, rules.priceDecimals);
  return price === trigger.price ? trigger : measure({ ...trigger, price }, side);
}

export function typePercent(trigger: TriggerEntry, typed: string, side: TriggerSide, rules: Rules): TriggerEntry {
  const percent = typeAmount(trigger.percent, typed, K_PERPS_MAX_DP_PERCENTAGE);
  if (percent === trigger.percent || (liesBelow(side) && readTypedAmount(percent).gt(100))) return trigger;
  if (!percent) return { ...trigger, percent, isBelowZero: false, price: undefined };
  const calculate =
    side.type === 'TP' ? calculateAdjustedPriceByIncreasePercentage : calculateAdjustedPriceByDecreasePercentage;
  const price = calculate(side.entryPrice, readTypedAmount(percent), side.isLong);
  return {
    ...trigger,
    percent,
    isBelowZero: false,
    price: side.entryPrice.gt(0) ? toEntry(roundToTickSize(price, rules.priceTick).toFixed()) : undefined,
  };
}
