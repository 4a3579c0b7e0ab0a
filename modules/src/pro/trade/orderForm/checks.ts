import type { ProSymbolReference } from 'modules/pro/core/public';
import i18n from 'packages/i18n';
import { bn, type Decimal } from 'packages/utils/bn';
import type { Balances, ReadOrder } from './entry';

type Limits = Pick<
  ProSymbolReference,
  'baseAsset' | 'quoteAsset' | 'minSize' | 'maxSize' | 'minValue' | 'maxValue' | 'priceTickSize'
>;

/** Stands for an order without an amount: the customer sees by themselves what is missing. */
export const NO_AMOUNT = 'amount';

/** The first thing that speaks against an order, as a sentence. The borders themselves are allowed. */
export function findProblem(order: ReadOrder, limits: Limits, balances: Balances): string | undefined {
  const { side, type, price, amount, value, cost } = order;
  const { baseAsset: base, quoteAsset: quote } = limits;
  const isBuy = side === 'BUY';
  const isLimit = type === 'LIMIT';
  const write = (figure: Decimal) => figure.toFormat();

  if ((isLimit || !isBuy ? amount : value).lte(0)) return NO_AMOUNT;
  // Without known balances the exchange decides.
  if (isBuy ? balances.quote?.lt(cost) : balances.base?.lt(amount)) return i18n.t('pro.insufficient_balance.error');
  if (isLimit || isBuy) {
    const { minValue, maxValue } = limits;
    if (value.lt(minValue)) return i18n.t('pro.min_amount.error', { currency: quote, value: write(minValue) });
    if (value.gt(maxValue)) {
      return i18n.t('pro.max_order_amount.error', { currency: quote, max_amount: write(maxValue) });
    }
  }
  if (isLimit || !isBuy) {
    const { minSize, maxSize } = limits;
    if (amount.lt(minSize)) return i18n.t('pro.min_order.error', { currency: base, value: write(minSize) });
    if (amount.gt(maxSize)) return i18n.t('pro.max_order_amount.error', { currency: base, max_amount: write(maxSize) });
  }
  const tick = limits.priceTickSize.gt(0) ? limits.priceTickSize : bn(1);
  const isOnTick = price.gt(0) && price.mod(tick).isZero();
  return isLimit && !isOnTick ? `Minimum price tick is ${write(tick)} ${quote}` : undefined;
}
