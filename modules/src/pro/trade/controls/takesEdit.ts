import { ProPopupService } from 'modules/pro/core/public';
import { isPasteRefused } from 'modules/shared/amount/entry';
import i18n from 'packages/i18n';

/** Whether a field takes over what it holds after an edit. A pasted number that doesn't fit is refused aloud. */
export function takesEdit(amount: string | undefined, typed: string, decimals: number): boolean {
  if (!isPasteRefused(amount ?? '0', typed, decimals)) return true;
  ProPopupService.show({
    text: i18n.t('pro.order_form.paste.error', { value: decimals }),
    iconType: 'warning',
    withPortal: true,
  });
  return false;
}
