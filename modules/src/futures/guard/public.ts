export { PerpsDepositNudgeProvider } from './PerpsDepositNudgeProvider';
export { PerpsGuardedTouchableItem } from './PerpsGuardedTouchableItem';
export { PerpsKYCNudger } from './PerpsKYCNudger';
export { usePerpsDepositNudge } from './usePerpsDepositNudge';
export { usePerpsGuardCallback } from './usePerpsGuardCallback';
