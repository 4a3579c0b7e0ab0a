import i18n from 'packages/i18n';
import { type FetchConfig, type MoneyMove, useMoneyRequest } from 'packages/network';
import { describeReward, rewardOf } from './rewardText';

/** Decimal text, or a number. */
export type Amount = string | number;

/** What a voucher was worth, and the wallet that it went to. */
export type RedeemedVoucher = {
  asset_type?: string;
  /** 0 where the amount is in rupiah. */
  amount_in_coin?: Amount;
  amount_in_idr?: Amount;
  wallet_type?: string;
  /** The exchange's own words, in place of the app's. */
  header_en?: string;
  header_id?: string;
  message_en?: string;
  message_id?: string;
};

export const redeemCoupon = (code: string): FetchConfig<{ data?: RedeemedVoucher | null } | undefined> => ({
  method: 'POST',
  url: '/v3/benefit/coupon/redeem',
  data: { payload: { code } },
  // The reason stands below the field.
  showSnackbarOnError: false,
});

const redemption: MoneyMove<string, { data?: RedeemedVoucher | null } | undefined> = {
  what: (code) => i18n.t('money.voucher.label', { code }),
  success: (answer) => describeReward(rewardOf(answer?.data ?? {})) || i18n.t('reward.voucher.success.desc'),
  request: redeemCoupon,
  list: () => ({ name: 'TransactionHistoryScreen' }),
};

/** Redeems one code after another. */
export const useMutateCouponRedeem = () => useMoneyRequest(redemption, { isRepeatable: true });
