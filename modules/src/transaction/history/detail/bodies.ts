import type { TransactionType } from 'modules/records/public';
import type { ComponentType } from 'react';
import type { BodyProps } from './BodyProps';
import { CommissionTransactionDetailScreen } from './products/CommissionTransactionDetailScreen';
import {
  EarnTransactionDetail,
  LockedEarnDepositTransactionDetailScreen,
  LockedEarnDisburseTransactionDetailScreen,
  LockedEarnInterestTransactionDetailScreen,
} from './products/earnDetails';
import {
  StakeInterestTransactionDetailScreen,
  StakeTransactionDetailScreen,
  UnstakeTransactionDetailScreen,
} from './products/stakingDetails';
import { TradingTransactionDetailScreen } from './products/TradingTransactionDetailScreen';
import { AdjustmentTransactionDetailScreen } from './transfers/AdjustmentTransactionDetailScreen';
import { InternalTransferTransactionDetailScreen } from './transfers/InternalTransferTransactionDetailScreen';
import { ReceiveTransactionDetailScreen } from './transfers/ReceiveTransactionDetailScreen';
import { RewardTransactionDetailScreen } from './transfers/RewardTransactionDetailScreen';
import { SendTransactionDetailScreen } from './transfers/SendTransactionDetailScreen';
import { TopupTransactionDetailScreen } from './transfers/TopupTransactionDetailScreen';
import { WithdrawTransactionDetailScreen } from './transfers/WithdrawTransactionDetailScreen';

/** What the details tell of each kind of record. */
export const bodies: Partial<Record<TransactionType, ComponentType<BodyProps>>> = {
  deposit: TopupTransactionDetailScreen,
  earn_deposit: EarnTransactionDetail,
  earn_withdraw: EarnTransactionDetail,
  locked_earn_deposit: LockedEarnDepositTransactionDetailScreen,
  locked_earn_disburse: LockedEarnDisburseTransactionDetailScreen,
  locked_earn_interest: LockedEarnInterestTransactionDetailScreen,
  receive: ReceiveTransactionDetailScreen,
  receive_adjustment: AdjustmentTransactionDetailScreen,
  receive_campaign_reward: ReceiveTransactionDetailScreen,
  receive_perps: InternalTransferTransactionDetailScreen,
  receive_pro: InternalTransferTransactionDetailScreen,
  referral_commission: CommissionTransactionDetailScreen,
  reward: RewardTransactionDetailScreen,
  send: SendTransactionDetailScreen,
  send_adjustment: AdjustmentTransactionDetailScreen,
  send_campaign_reward: SendTransactionDetailScreen,
  send_perps: InternalTransferTransactionDetailScreen,
  send_pro: InternalTransferTransactionDetailScreen,
  stake: StakeTransactionDetailScreen,
  staking_interest: StakeInterestTransactionDetailScreen,
  trading: TradingTransactionDetailScreen,
  trading_limit_order: TradingTransactionDetailScreen,
  unstake: UnstakeTransactionDetailScreen,
  withdraw: WithdrawTransactionDetailScreen,
};
