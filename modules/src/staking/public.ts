export { BenefitTypeKey, type StakingBenefitLevel, type StakingBenefits } from './api';
export { type Benefit, BenefitSwitch, useExplainBenefit } from './BenefitSwitch';
export { StakingLevelChip } from './levels/StakingLevelChip';
export { StakingLevelSlider } from './levels/StakingLevelSlider';
export {
  useQueryStakingBalance,
  useQueryStakingBalanceProgress,
  useQueryStakingBenefitMinimumBalance,
  useQueryStakingBenefits,
  useQueryStakingSettledBalance,
  useQueryUnstakeTransactionDetail,
  useQueryUnstakingDurations,
} from './queries';
export { StakingTransactionTypeNameText } from './StakingTransactionTypeNameText';
