import i18n from 'packages/i18n';
import { type MoneyMove, request, useMoneyRequest } from 'packages/network';
import { amount, type Formed, maybe, text } from 'packages/network/form';
import { describeReward, rewardOf } from './rewardText';

/** Decimal text, or a number. */
export type Amount = string | number;

/** What a voucher was worth, and the wallet that it went to. */
const redeemedVoucher = {
  asset_type: maybe(text),
  /** 0 where the amount is in rupiah. */
  amount_in_coin: maybe(amount),
  amount_in_idr: maybe(amount),
  wallet_type: maybe(text),
  /** The exchange's own words, in place of the app's. */
  header_en: maybe(text),
  header_id: maybe(text),
  message_en: maybe(text),
  message_id: maybe(text),
};
export type RedeemedVoucher = Formed<typeof redeemedVoucher>;

const redeemCoupon = (code: string) =>
  request({
    method: 'POST',
    url: '/v3/benefit/coupon/redeem',
    data: { payload: { code } },
    // The reason stands below the field.
    showSnackbarOnError: false,
    answer: { data: maybe(redeemedVoucher) },
  });

const redemption: MoneyMove<string, { data?: RedeemedVoucher }> = {
  what: (code) => i18n.t('money.voucher.label', { code }),
  success: (answer) => describeReward(rewardOf(answer.data ?? {})) || i18n.t('reward.voucher.success.desc'),
  request: redeemCoupon,
  list: () => ({ name: 'TransactionHistoryScreen' }),
};

/** Redeems one code after another. */
export const useMutateCouponRedeem = () => useMoneyRequest(redemption, { isRepeatable: true });
