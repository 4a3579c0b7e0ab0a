export { BenefitTypeKey, type StakingBenefitLevel, type StakingBenefits } from './api';
export {
  useQueryStakingBalance,
  useQueryStakingBalanceProgress,
  useQueryStakingBenefits,
  useQueryUnstakeTransactionDetail,
  useQueryUnstakingDurations,
} from './queries';
