import i18n from 'packages/i18n';
import { whatIsMissing } from '../orderStatus';
import { ProPopupService } from './ProPopupService';

/** Says that an order stands, or that it has brought less than was ordered. */
export function tellPlaced(order: Parameters<typeof whatIsMissing>[0]): void {
  const missing = whatIsMissing(order);
  if (missing) ProPopupService.show({ text: missing, iconType: 'warning' });
  else ProPopupService.show({ text: i18n.t('pro.order_placed.success'), iconType: 'check' });
}
