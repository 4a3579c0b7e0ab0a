export { useActivateBiometric } from './biometric/useActivateBiometric';
export { useMutateRegisterDevice } from './device/queries';
export { useQueryAccountSecurityLevel } from './level/useQueryAccountSecurityLevel';
export { AuthGuard, withAuthGuard } from './withAuthGuard';
