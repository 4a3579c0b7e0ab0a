/*
 * Describes the screens of the identity check to the navigation package in two halves that share
 * their keys. The type half merges each screen's parameters into `RouteParams`; the value half,
 * `routes`, says where each screen is mounted and, for some, what to load and how private it is. A
 * new screen needs an entry in both.
 */
import { lazy } from 'packages/navigation/lazy';
import type { Routes } from 'packages/navigation/routes';
import type { CameraScreenParams } from './camera/types';

/** What the earlier steps have collected. */
type KYCValues = { identityType?: 'KTP' | 'Passport'; [value: string]: unknown };
/**
 * Carries a callback, which cannot be serialised, so a screen opened with it cannot be rebuilt
 * from saved navigation state.
 */
type PhotoInstruction = { identity_type: string; onSubmit: () => void };

/**
 * The imports above make this file a module, so the block adds to the existing interface instead
 * of declaring the module anew.
 */
declare module 'packages/navigation/routes' {
  interface RouteParams {
    CameraScreen: CameraScreenParams;
    KYCIntroScreen: undefined;
    KYCScreen: { activeIdx?: number; isReVerification?: boolean; values?: KYCValues } | undefined;
    EKYCProcessedScreen: undefined;
    EKYCRenewalSuccessScreen: undefined;
    FaceVerificationLimitScreen: { message?: string } | undefined;
    /**
     * navigateToEKYCRenewal passes the scopes here when 'ktp' is not among them, even if the list
     * is empty.
     */
    EKYCIdentityScreen: { renewalScopes?: string[] } | undefined;
    EKYCKTPReuploadIntroScreen: undefined;
    EKYCPhoneScreen: undefined;
    EKYCRejectedScreen: undefined;
    EKYCRenewalIdentityConfirmationScreen: undefined;
    FaceVerificationErrorScreen: { onRetry: () => void };
    KYCIdentityCardInstructionScreen: PhotoInstruction;
    KYCRegistrationSuccessScreen: undefined;
    KYCSelfieInstructionScreen: PhotoInstruction;
  }
}

/**
 * `satisfies` checks the table against `Routes` and still keeps its exact keys.
 */
export const routes = {
  CameraScreen: {
    in: 'Main',
    privacy: 'secret',
    screen: lazy(() => import('./camera/CameraScreen')),
    options: { headerShown: false },
  },
  KYCIntroScreen: { in: 'Main', screen: lazy(() => import('./introduction/KYCIntroScreen')) },
  // In one stack with the introduction and the code page, which going back leads to.
  EKYCPhoneScreen: { in: 'Main', privacy: 'secret', screen: lazy(() => import('./phone/EKYCPhoneScreen')) },
  EKYCIdentityScreen: { in: 'Main', privacy: 'secret' },
  KYCScreen: { in: 'Main', privacy: 'secret' },
  EKYCProcessedScreen: { in: 'Main' },
  EKYCRenewalSuccessScreen: { in: 'Main' },
  FaceVerificationLimitScreen: { in: 'Main' },
  EKYCKTPReuploadIntroScreen: { in: 'MainStack' },
  EKYCRejectedScreen: { in: 'MainStack' },
  EKYCRenewalIdentityConfirmationScreen: { in: 'MainStack', privacy: 'secret' },
  FaceVerificationErrorScreen: { in: 'MainStack' },
  KYCIdentityCardInstructionScreen: { in: 'MainStack' },
  KYCRegistrationSuccessScreen: {
    in: 'MainStack',
    screen: lazy(() => import('./introduction/KYCRegistrationSuccessScreen')),
    options: { headerShown: false },
  },
  KYCSelfieInstructionScreen: { in: 'MainStack' },
} satisfies Routes;
