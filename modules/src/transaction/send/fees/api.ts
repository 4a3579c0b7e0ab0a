/*
 * Holds the requests behind a send's fees and limits, each with the shape its answer is declared
 * to have. The types are derived from those shapes, so a field is added or changed in one place
 * for both. The three reads switch the error snackbar off; the fee question leaves that setting
 * alone.
 */
import { additionalFee } from 'modules/records/public';
import i18n from 'packages/i18n';
import { request } from 'packages/network';
import { allOf, amount, type Formed, maybe, number, soundIfThere, text } from 'packages/network/form';

/**
 * The fee has to be converted before it meets amountInDecimal: useSendRules shifts the one by the
 * token's decimals and reads the other as it stands.
 */
const transferFeeEntry = {
  tokenSymbol: text,
  /** In smallest units of the network. */
  fee: amount,
  additionalFees: maybe(
    allOf({ cryptoAsset: text, name: text, percentage: amount, amountInDecimal: soundIfThere(amount) }),
  ),
};
export type TransferFeeEntry = Formed<typeof transferFeeEntry>;

/** In whole units; left out where there is no limit. */
const sendLimit = { daily_quota: maybe(amount), remaining_quota: maybe(amount) };
export type SendLimit = Formed<typeof sendLimit>;

/**
 * These count sends, not money. Where quota_left is missing, useSendRules takes it as none left.
 */
const freeSendQuota = { quota_daily: maybe(number), quota_left: maybe(number) };
export type FreeSendQuota = Formed<typeof freeSendQuota>;

/**
 * The whole question is part of the query key in useQueryWalletFee, so a change in any field asks
 * anew.
 */
export type FeeQuestion = {
  /** The token's symbol on its network. */
  currency: string;
  toAddress: { address?: string; currency: string; memo: string | null; username?: string };
  /** In smallest units. */
  transferAmount: string | 0;
  useMax: boolean;
  isUseStakingBenefitQuota?: boolean;
};

/** In smallest units too. */
const feeQuote = {
  feeAmount: amount,
  totalAmount: amount,
  additional_fees: maybe(allOf(additionalFee)),
};
export type FeeQuote = Formed<typeof feeQuote>;

export const getTransferFees = () =>
  request({
    url: '/v2/wallet/transfer/fees',
    showSnackbarOnError: false,
    answer: { payload: [{ wallets: maybe([transferFeeEntry]) }] },
  });

/**
 * The symbol becomes part of the path, so characters such as a slash have to be encoded.
 */
export const getSendLimit = (tokenSymbol: string) =>
  request({
    url: `/v2/wallet/send-limit/${encodeURIComponent(tokenSymbol)}`,
    showSnackbarOnError: false,
    answer: { payload: maybe(sendLimit) },
  });

export const getFreeSends = () =>
  request({
    url: '/v2/staking/benefits/free-send',
    showSnackbarOnError: false,
    answer: { payload: freeSendQuota },
  });

/**
 * The language is read at the moment of the call, so a later change of language counts for the
 * next question.
 */
export const askFee = (payload: FeeQuestion) =>
  request({
    method: 'POST',
    url: '/v2/wallet/fee',
    headers: { 'Accept-Language': i18n.language },
    data: { payload },
    answer: { payload: feeQuote },
  });
