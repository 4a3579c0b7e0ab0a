/*
 * Sets the order of the wizard's steps, each with the translation key of its title.
 */
import type { ComponentType } from 'react';
import type { StepProps } from '../types';
import { Identity } from './Identity';
import { IdentityType } from './IdentityType';
import { PhoneRegistration } from './PhoneRegistration';
import { PhotoUpload } from './PhotoUpload';
import { Review } from './Review';

/**
 * Order matters: PhotoUpload reads values.identityType and Review shows values.identityNumber, so
 * the steps that collect them must come earlier. Titles can repeat, so they do not identify a
 * step.
 */
export const STEPS: { Step: ComponentType<StepProps>; title: string }[] = [
  { Step: PhoneRegistration, title: 'kyc.verification.label.step_1' },
  { Step: IdentityType, title: 'kyc.verification.label.step_2' },
  { Step: PhotoUpload, title: 'kyc.verification.label.step_3' },
  { Step: Identity, title: 'kyc.verification.label.step_2' },
  { Step: Review, title: 'kyc.verification.label.step_4' },
];
