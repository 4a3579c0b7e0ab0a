import { bn, type Decimal } from 'packages/utils/bn';

/** What the exchange allows for one send, in whole units. What isn't known allows everything: its own answer counts. */
export type SendRules = {
  minimum: string;
  /** The smallest part of a coin that its network can carry. */
  unit: Decimal;
  /** What may still leave today; absent without a limit. */
  remaining?: string;
  /** The fees of the rupiah token, which no smaller amount covers. */
  grossMinimum?: Decimal;
  isFree: boolean;
};

export type Breach = 'minimum' | 'unit' | 'limit' | 'gross';

/** The first rule that an amount breaks. The whole balance is rounded as it has to be. */
export function findBreach(amount: Decimal, rules: SendRules, isAll = false): Breach | undefined {
  const { minimum, unit, remaining, grossMinimum, isFree } = rules;
  if (amount.lte(0) || amount.lt(minimum || 0)) return 'minimum';
  if (!isAll && !isFree && amount.lt(unit)) return 'unit';
  if (remaining && amount.gt(bn(remaining))) return 'limit';
  return grossMinimum && amount.lt(grossMinimum) ? 'gross' : undefined;
}
