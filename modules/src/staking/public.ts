export { BenefitTypeKey, type StakingBenefitLevel, type StakingBenefits } from './api';
export {
  useQueryStakingBalance,
  useQueryStakingBalanceProgress,
  useQueryStakingBenefits,
  useQueryStakingSettledBalance,
  useQueryUnstakeTransactionDetail,
  useQueryUnstakingDurations,
} from './queries';
export { StakingLevelChip } from './StakingLevelChip';
export { StakingTransactionTypeNameText } from './StakingTransactionTypeNameText';
