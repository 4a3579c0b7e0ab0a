export { BenefitTypeKey, type StakingBenefitLevel, type StakingBenefits } from './api';
export {
  useQueryStakingBalance,
  useQueryStakingBalanceProgress,
  useQueryStakingBenefits,
  useQueryStakingSettledBalance,
  useQueryUnstakeTransactionDetail,
  useQueryUnstakingDurations,
} from './queries';
