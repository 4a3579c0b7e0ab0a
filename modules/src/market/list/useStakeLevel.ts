import { useQueryStakingBenefits } from 'modules/staking/public';
import { useAuth } from 'packages/auth/useAuth';

/** Earn rates in lists of markets go by it; 0 until it is known, and for guests. */
export function useStakeLevel(): number {
  const { isLoggedIn } = useAuth();
  const { data: benefits } = useQueryStakingBenefits();
  return (isLoggedIn && benefits?.current_user_level) || 0;
}
