/*
 * Ties the names of the identity screens to the code and options they open with, and to the
 * parameters they take. The type half merges into the shared RouteParams, so that screens such as
 * KYCScreen read their params with the right types. The object half names the stack, the privacy
 * level and the lazily imported component. A name has to be spelled the same in both halves, since
 * navigation goes by that string.
 */
import { lazy } from 'packages/navigation/lazy';
import type { Routes } from 'packages/navigation/routes';
import type { CameraScreenParams } from './camera/types';
import type { KYCValues } from './wizard/types';

/**
 * The callback travels inside the route parameters. A function cannot be written into an address,
 * so these two screens have to be opened from code that passes one.
 */
type PhotoInstruction = { identity_type: string; onSubmit: () => void };

/**
 * The imports above make this file a module, so the block adds to the RouteParams declared there
 * instead of replacing it.
 */
declare module 'packages/navigation/routes' {
  interface RouteParams {
    CameraScreen: CameraScreenParams;
    KYCIntroScreen: undefined;
    /**
     * With values the screen shows a step directly; without them it goes through VerificationGate
     * first. activeIdx counts from 0, so the 2 in VERIFY_AGAIN opens the third step.
     */
    KYCScreen: { activeIdx?: number; isReVerification?: boolean; values?: KYCValues } | undefined;
    EKYCProcessedScreen: undefined;
    EKYCRenewalSuccessScreen: undefined;
    FaceVerificationLimitScreen: { message?: string } | undefined;
    EKYCIdentityScreen: { renewalScopes?: string[] } | undefined;
    EKYCKTPReuploadIntroScreen: undefined;
    EKYCPhoneScreen: undefined;
    EKYCRejectedScreen: undefined;
    EKYCRenewalIdentityConfirmationScreen: undefined;
    /**
     * The union with undefined is left out here on purpose of the types: a caller that passes no
     * onRetry does not compile.
     */
    FaceVerificationErrorScreen: { onRetry: () => void };
    KYCIdentityCardInstructionScreen: PhotoInstruction;
    KYCRegistrationSuccessScreen: undefined;
    KYCSelfieInstructionScreen: PhotoInstruction;
  }
}

/**
 * The closing satisfies checks each entry against Routes but keeps the exact keys in the type.
 * Each import sits inside a function, so listing a screen here does not load its code.
 */
export const routes = {
  CameraScreen: {
    in: 'Main',
    privacy: 'secret',
    screen: lazy(() => import('./camera/CameraScreen')),
    options: { headerShown: false },
  },
  KYCIntroScreen: { in: 'Main', screen: lazy(() => import('./introduction/KYCIntroScreen')) },
  // In the same stack as the introduction and the code page, so that back leads from one to the other.
  EKYCPhoneScreen: { in: 'Main', privacy: 'secret', screen: lazy(() => import('./phone/EKYCPhoneScreen')) },
  EKYCIdentityScreen: {
    in: 'Main',
    isForCustomers: true,
    privacy: 'secret',
    screen: lazy(() => import('./ekyc/EKYCIdentityScreen')),
  },
  KYCScreen: { in: 'Main', isForCustomers: true, privacy: 'secret', screen: lazy(() => import('./wizard/KYCScreen')) },
  EKYCProcessedScreen: {
    in: 'Main',
    screen: lazy(() => import('./ekyc/results/EKYCProcessedScreen')),
    options: { headerShown: false },
  },
  EKYCRenewalSuccessScreen: {
    in: 'Main',
    screen: lazy(() => import('./renewal/review/EKYCRenewalSuccessScreen')),
    options: { headerShown: false },
  },
  FaceVerificationLimitScreen: {
    in: 'Main',
    screen: lazy(() => import('./ekyc/results/FaceVerificationLimitScreen')),
    options: { headerShown: false },
  },
  // Above the step that has opened them: going there must not close it.
  FaceVerificationErrorScreen: {
    in: 'Main',
    screen: lazy(() => import('./ekyc/results/FaceVerificationErrorScreen')),
  },
  EKYCRenewalIdentityConfirmationScreen: {
    in: 'Main',
    privacy: 'secret',
    screen: lazy(() => import('./renewal/review/EKYCRenewalIdentityConfirmationScreen')),
  },
  KYCIdentityCardInstructionScreen: {
    in: 'Main',
    privacy: 'secret',
    screen: lazy(() => import('./wizard/instructions/KYCIdentityCardInstructionScreen')),
  },
  KYCSelfieInstructionScreen: {
    in: 'Main',
    privacy: 'secret',
    screen: lazy(() => import('./wizard/instructions/KYCSelfieInstructionScreen')),
  },
  EKYCKTPReuploadIntroScreen: {
    in: 'MainStack',
    screen: lazy(() => import('./renewal/EKYCKTPReuploadIntroScreen')),
  },
  EKYCRejectedScreen: {
    in: 'MainStack',
    // The reason may name what is wrong with the papers.
    privacy: 'personal',
    screen: lazy(() => import('./ekyc/results/EKYCRejectedScreen')),
  },
  KYCRegistrationSuccessScreen: {
    in: 'MainStack',
    isForCustomers: true,
    screen: lazy(() => import('./introduction/KYCRegistrationSuccessScreen')),
    options: { headerShown: false },
  },
} satisfies Routes;
