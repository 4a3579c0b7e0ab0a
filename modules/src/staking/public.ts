export { BenefitTypeKey } from './api';
export { type Benefit, BenefitSwitch, useExplainBenefit } from './BenefitSwitch';
export { StakingLevelChip } from './levels/StakingLevelChip';
export { StakingLevelSlider } from './levels/StakingLevelSlider';
export {
  useQueryStakingBalance,
  useQueryStakingBenefitMinimumBalance,
  useQueryStakingBenefits,
  useQueryStakingSettledBalance,
  useQueryUnstakeTransactionDetail,
  useQueryUnstakingDurations,
} from './queries';
export { StakingTransactionTypeNameText } from './StakingTransactionTypeNameText';
