import { type FetchConfig, request } from 'packages/network';
import { text } from 'packages/network/form';

type Wire = string | number;

export type DepositFee = { amount?: Wire; percentage?: Wire };

/** What a deposit costs, and what arrives of it. */
export type DepositCalculation = { fee?: DepositFee; total_amount?: Wire };

export type EWalletCharge = {
  /** Whole rupiah, digits only. */
  amount: string;
  /** The cashtag of Jenius Pay. */
  identifier?: string;
  type: string;
};

/** How a charge is to be paid; it fills up while the e-wallet prepares the payment. */
export type EWalletInvoice = DepositCalculation & {
  type?: string;
  /** What speaks against it; empty while all is well. */
  status_info?: string;
  metadata?: {
    desktop_web_checkout_url?: string;
    mobile_web_checkout_url?: string;
    mobile_deeplink_checkout_url?: string;
  };
  identifier?: string;
  expired_date?: string;
};

export const calculateDeposit = (params: {
  amount: string;
  type: string;
}): FetchConfig<{ data: DepositCalculation }> => ({
  url: '/v3/ewallets/deposit/calculate',
  params,
  showSnackbarOnError: false,
});

export const chargeEWallet = (payload: EWalletCharge) =>
  request({
    method: 'POST',
    url: '/v3/ewallets/deposit/charge',
    data: { payload },
    answer: { data: { invoice_id: text } },
  });

export const getInvoice = (id: string): FetchConfig<{ data?: EWalletInvoice }> => ({
  url: '/v3/ewallets/deposit/charge',
  params: { id },
});

/** What the pages need on which a customer reads how to pay. */
export type EWalletPayment = { amount: string; logoUrl?: string; result: EWalletInvoice };
