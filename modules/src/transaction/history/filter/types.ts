import type { TransactionType } from 'modules/records/public';

/** The kinds of movements that the history can be narrowed down to, the most frequent first. */
export const filterTypes: TransactionType[] = [
  'trading',
  'deposit',
  'withdraw',
  'send',
  'receive',
  'stake',
  'unstake',
  'staking_interest',
  'earn_deposit',
  'earn_withdraw',
  'locked_earn_deposit',
  'locked_earn_disburse',
  'locked_earn_interest',
  'referral_commission',
  'reward',
  'send_campaign_reward',
  'receive_campaign_reward',
  'send_pro',
  'receive_pro',
  'send_perps',
  'receive_perps',
  'send_adjustment',
  'receive_adjustment',
];
