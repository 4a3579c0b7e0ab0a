import type { EWalletInvoice } from '../api';

export type NextStep =
  /** The payment waits for a yes in the e-wallet's own app. */
  | { is: 'approval'; type: 'ovo' | 'jenius_pay' }
  | { is: 'page'; link: string }
  | { is: 'app'; link: string }
  | { is: 'refused'; why: 'account' | 'balance' | 'other' };

const K_EWALLET_CHARGE_STATUS_INFO_ERROR_ACCOUNT = 'account_error';
const K_EWALLET_CHARGE_STATUS_INFO_ERROR_BALANCE = 'balance_error';

const reasons: Record<string, 'account' | 'balance' | undefined> = {
  [K_EWALLET_CHARGE_STATUS_INFO_ERROR_ACCOUNT]: 'account',
  [K_EWALLET_CHARGE_STATUS_INFO_ERROR_BALANCE]: 'balance',
};

/** Where an invoice leads its customer; nowhere as long as the e-wallet prepares the payment. */
export function nextStep({ type, status_info, metadata }: EWalletInvoice): NextStep | undefined {
  if (status_info) return { is: 'refused', why: reasons[status_info] ?? 'other' };
  if (type === 'ovo') return { is: 'approval', type };
  if (type === 'jenius_pay') {
    return Object.keys(metadata).length ? { is: 'approval', type } : undefined;
  }
  const { desktop_web_checkout_url, mobile_web_checkout_url, mobile_deeplink_checkout_url } = metadata;
  const page = desktop_web_checkout_url || mobile_web_checkout_url;
  if (page) return { is: 'page', link: page };
  return mobile_deeplink_checkout_url ? { is: 'app', link: mobile_deeplink_checkout_url } : undefined;
}
