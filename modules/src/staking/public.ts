export { BenefitTypeKey, type StakingBenefitLevel, type StakingBenefits } from './api';
export { type Benefit, BenefitSwitch, useExplainBenefit } from './BenefitSwitch';
export {
  useQueryStakingBalance,
  useQueryStakingBalanceProgress,
  useQueryStakingBenefitMinimumBalance,
  useQueryStakingBenefits,
  useQueryStakingSettledBalance,
  useQueryUnstakeTransactionDetail,
  useQueryUnstakingDurations,
} from './queries';
export { StakingLevelChip } from './StakingLevelChip';
export { StakingTransactionTypeNameText } from './StakingTransactionTypeNameText';
