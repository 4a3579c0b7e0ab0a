import { K_STORAGE_KYC_LAST_STEP } from 'packages/auth/user';
import { defaultKVStore } from 'packages/storage';
import type { IdentityType } from './draft/draft';

/** The steps that share one screen, by the names under which the last one is kept. */
export const K_KYC_STEPS = {
  IdentityType: 'identity-type',
  IDPhotoUpload: 'id-photo-upload',
  SelfieUpload: 'selfie-upload',
  IdentityForm: 'identity-form',
  TnCAndLiveness: 'tnc-and-liveness',
} as const;
export type KYCStep = (typeof K_KYC_STEPS)[keyof typeof K_KYC_STEPS];

type Progress = {
  /** As it was kept: it may name a step of another screen, or none. */
  step: string | undefined;
  identityType: IdentityType | undefined;
  isPhotoDone: boolean;
  isSelfieDone: boolean;
};

/** The first step that is still owed, or the one that the customer has gone to. */
export function stepToShow({ step, identityType, isPhotoDone, isSelfieDone }: Progress): KYCStep {
  if (!identityType || step === K_KYC_STEPS.IdentityType) return K_KYC_STEPS.IdentityType;
  if (!isPhotoDone || step === K_KYC_STEPS.IDPhotoUpload) return K_KYC_STEPS.IDPhotoUpload;
  const owesSelfie = identityType === 'Passport' && !isSelfieDone;
  if (owesSelfie || step === K_KYC_STEPS.SelfieUpload) return K_KYC_STEPS.SelfieUpload;
  return step === K_KYC_STEPS.TnCAndLiveness ? step : K_KYC_STEPS.IdentityForm;
}

export const readStep = (): string | undefined => defaultKVStore.getString(K_STORAGE_KYC_LAST_STEP);
export const saveStep = (step: KYCStep): void => defaultKVStore.set(K_STORAGE_KYC_LAST_STEP, step);
