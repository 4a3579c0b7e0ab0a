export { type Bank, K_WITHDRAW_TYPE_BANK, K_WITHDRAW_TYPE_EWALLET, type Payout, type UserBank } from './api';
export { isWeekendOnGMT7 } from './openingHours';
export { PayoutCard } from './PayoutCard';
export { filterNotRejectedBanks, useProvider, useQueryBanks, useQueryUserBanks } from './queries';
export { UserBankList } from './UserBankList';
