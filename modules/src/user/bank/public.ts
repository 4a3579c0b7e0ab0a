export { K_WITHDRAW_TYPE_EWALLET, type Payout } from './api';
export { isWeekendOnGMT7 } from './openingHours';
export { PayoutCard } from './PayoutCard';
export { useProvider } from './queries';
export { UserBankList } from './UserBankList';
