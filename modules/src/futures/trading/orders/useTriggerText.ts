/*
 * Puts into words what a waiting order watches: which price, the direction of the comparison, the
 * currency and the amount. Parts that don't apply are dropped before the rest is joined with
 * spaces.
 */
import {
  formatSettlementAsset,
  getTriggerPriceComparisonSymbol,
  isStopLossTrigger,
  isStopOrderTrigger,
  isTakeProfitTrigger,
  isTriggerOrder,
  K_ORDER_SIDE_BUY,
  K_PERPS_EXEC_INST_LAST,
  K_PERPS_EXEC_INST_MARK,
  type PerpsOrder,
  usePerpsFormatter,
  usePerpsInstrument,
} from 'modules/pro/core/public';
import { useTranslation } from 'packages/i18n';

/**
 * Checks in the same order as `getSideLabel`, so badge and trigger text agree on the kind. An
 * empty string means none of the three.
 */
function kindOf({ type, client_order_link_id: linkId }: PerpsOrder): string {
  if (isStopOrderTrigger(type, linkId)) return 'STOP_ORDER';
  if (isStopLossTrigger(type, linkId)) return 'STOP_LOSS';
  return isTakeProfitTrigger(type) ? 'TAKE_PROFIT' : '';
}

/** What an order waits for: "Mark >= USDT 65.000,0". Nothing for one that doesn't wait. */
export function useTriggerText(order: PerpsOrder): string | undefined {
  const { t } = useTranslation();
  const { settlement_asset } = usePerpsInstrument(order.symbol);
  const { formatPrice } = usePerpsFormatter();
  // Has to stay below the hooks, which must run for orders of each type.
  if (!isTriggerOrder(order.type)) return undefined;
  const watched = order.exec_inst ?? '';
  // `stop_price` counts only where `trigger_price` is null or undefined.
  const price = order.trigger_price ?? order.stop_price;
  // Last price is looked for before mark price. With neither, the first part is `false` and the
  // filter removes it, so no stray space is left.
  return [
    watched.includes(K_PERPS_EXEC_INST_LAST)
      ? t('pro.futures.tpsl.advanced.dropdown.last')
      : watched.includes(K_PERPS_EXEC_INST_MARK) && t('pro.futures.tpsl.advanced.dropdown.mark'),
    getTriggerPriceComparisonSymbol(kindOf(order), order.side === K_ORDER_SIDE_BUY),
    formatSettlementAsset(settlement_asset),
    price === undefined ? '-' : formatPrice(order.symbol, price),
  ]
    .filter(Boolean)
    .join(' ');
}
