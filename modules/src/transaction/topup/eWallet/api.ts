import { request } from 'packages/network';
import { amount, type Formed, mapOf, maybe, or, soundIfThere, text } from 'packages/network/form';

const depositFee = { amount: soundIfThere(amount), percentage: soundIfThere(amount) };
/** What a deposit costs, and what arrives of it. */
const depositCalculation = { fee: soundIfThere(depositFee), total_amount: amount };
export type EWalletCharge = {
  /** Whole rupiah, digits only. */
  amount: string;
  /** The cashtag of Jenius Pay. */
  identifier?: string;
  type: string;
};

/** How a charge is to be paid; it fills up while the e-wallet prepares the payment. */
const eWalletInvoice = {
  fee: soundIfThere(depositFee),
  total_amount: maybe(amount),
  type: maybe(text),
  /** What speaks against it; empty while all is well. */
  status_info: maybe(text),
  /** Addresses of pages and apps by name. Jenius Pay has none, but is ready once anything stands here. */
  metadata: maybe(mapOf(or(text, ''))),
  identifier: maybe(text),
  expired_date: maybe(text),
};
export type EWalletInvoice = Formed<typeof eWalletInvoice>;

export const calculateDeposit = (params: { amount: string; type: string }) =>
  request({
    url: '/v3/ewallets/deposit/calculate',
    params,
    showSnackbarOnError: false,
    answer: { data: depositCalculation },
  });

export const chargeEWallet = (payload: EWalletCharge) =>
  request({
    method: 'POST',
    url: '/v3/ewallets/deposit/charge',
    data: { payload },
    answer: { data: { invoice_id: text } },
  });

export const getInvoice = (id: string) =>
  request({
    url: '/v3/ewallets/deposit/charge',
    params: { id },
    answer: { data: eWalletInvoice },
  });

/** What the pages need on which a customer reads how to pay. */
export type EWalletPayment = { amount: string; logoUrl?: string; result: EWalletInvoice };
