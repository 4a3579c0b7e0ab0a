import i18n from 'packages/i18n';
import { formatNumber } from 'packages/utils/formatAmount';
import { readDecimalText } from 'packages/utils/readAmount';
import type { Amount, RedeemedVoucher } from './useMutateCouponRedeem';

const words = {
  RETAIL: { inRupiah: 'reward.voucher.token_rp_success.desc', inCoins: 'reward.voucher.token_success.desc' },
  PRO: { inRupiah: 'reward.voucher.pro.token_rp_success.desc', inCoins: 'reward.voucher.pro.token_success.desc' },
  WEB3: { inRupiah: 'reward.web3.claim.rp_success.desc', inCoins: 'reward.web3.claim.success.desc' },
};

/** What a voucher has brought. */
export type Reward = {
  amountInCoin?: Amount;
  amountInIdr?: Amount;
  /** In the exchange's own words, even if it has none. */
  description?: string;
  tokenName: string;
  walletType?: string;
};

/** The wallet that a reward went to: the exchange may name none, or one that came later than this app. */
export const walletOf = ({ walletType = '' }: Reward): keyof typeof words =>
  walletType in words ? (walletType as keyof typeof words) : 'RETAIL';

export const rewardOf = (voucher: RedeemedVoucher): Reward => ({
  amountInCoin: voucher.amount_in_coin,
  amountInIdr: voucher.amount_in_idr,
  description: i18n.language === 'id' ? voucher.message_id : voucher.message_en,
  tokenName: voucher.asset_type ?? '',
  walletType: voucher.wallet_type,
});

/** Says how much there is now, and in which wallet. */
export function describeReward(reward: Reward): string {
  const { amountInCoin, amountInIdr, description, tokenName } = reward;
  if (description !== undefined) return description;
  const wallet = walletOf(reward);
  const [coins, rupiah] = [readDecimalText(amountInCoin), readDecimalText(amountInIdr)];
  // Where both are told, the coins are what the customer finds in the wallet.
  const [amount, key] = coins?.gt(0) ? [coins, words[wallet].inCoins] : [rupiah, words[wallet].inRupiah];
  if (!amount?.gt(0)) return i18n.t('reward.voucher.success.desc');
  const name = wallet === 'WEB3' ? 'currency' : 'token_name';
  return i18n.t(key, { amount: formatNumber(amount), [name]: tokenName.toUpperCase() });
}
