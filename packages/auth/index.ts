/** By file: `credentials` (PIN, device key, biometrics) and `user` (account constants, user and device functions). */
export { Auth } from './Auth';
export { AuthActions, lock } from './AuthActions';
export { authInit } from './authInit';
export { createAuthSlice } from './createAuthSlice';
export { returningValue } from './returningValue';
export type { KYCAnswer, KYCData, KYCStatus, LockFunction, UserDetail } from './types';
export { useAuth } from './useAuth';
export { AuthActionsContext, useAuthActions } from './useAuthActions';
export { forgetUnusedToken, presentCustomer, useAuthBoundStore } from './useAuthBoundStore';
export { isAppLocked, useIsAppLocked } from './useIsAppLocked';
export { KYCContext, unknownKYC, useKYC } from './useKYC';
