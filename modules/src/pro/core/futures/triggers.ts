import i18n from 'packages/i18n';
import type { Decimal } from 'packages/utils/bn';

type Price = Decimal | '';
type Side = {
  isLong: boolean;
  /** Take profit or stop loss. */
  type: 'TP' | 'SL';
};
type Verdict = { isValid: boolean; errorMessage: string };

const ZERO = 'pro.futures.tpsl.advanced.zero.error';

const judge = (isValid: boolean, message: string): Verdict => ({
  isValid,
  errorMessage: isValid ? '' : i18n.t(message),
});

/** A gain lies above the entry price of a long position and below that of a short one; a loss the other way round. */
const liesAbove = ({ isLong, type }: Side) => isLong === (type === 'TP');

/** Whether a take profit or stop loss can be reached from the price at which the position opens. */
export function validateTrigger({
  entryPrice,
  triggerPrice,
  ...side
}: Side & { entryPrice: Price; triggerPrice: Price }): Verdict {
  if (triggerPrice === '') return { isValid: false, errorMessage: '' };
  if (liesAbove(side)) {
    const isValid = triggerPrice.gt(entryPrice) && !triggerPrice.isZero();
    return judge(isValid, 'pro.futures.tpsl.trigger_price.too_low.error');
  }
  if (triggerPrice.isZero()) return judge(false, ZERO);
  return judge(triggerPrice.lt(entryPrice), 'pro.futures.tpsl.trigger_price.too_high.error');
}

/** Whether an order at its limit price can still be filled once its trigger price, which is valid, has been reached. */
export function validateTriggerLimitPrice({
  limitPrice,
  triggerPrice,
  ...side
}: Side & { limitPrice: Price; triggerPrice: Price }): Verdict {
  if (limitPrice === '') return { isValid: false, errorMessage: '' };
  if (liesAbove(side)) return judge(limitPrice.gte(triggerPrice), 'pro.futures.limit_price.too_low.error');
  if (limitPrice.isZero()) return judge(false, ZERO);
  return judge(limitPrice.lte(triggerPrice), 'pro.futures.limit_price.too_high.error');
}
