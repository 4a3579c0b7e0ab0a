import { lazy } from 'packages/navigation/lazy';
import type { Routes } from 'packages/navigation/routes';
import type { CameraScreenParams } from './camera/types';

declare module 'packages/navigation/routes' {
  interface RouteParams {
    CameraScreen: CameraScreenParams;
    KYCIntroScreen: undefined;
    KYCScreen: object | undefined;
    EKYCProcessedScreen: object | undefined;
    EKYCRenewalSuccessScreen: object | undefined;
    FaceVerificationLimitScreen: object | undefined;
    EKYCIdentityScreen: object | undefined;
    EKYCKTPReuploadIntroScreen: object | undefined;
    EKYCPhoneScreen: object | undefined;
    EKYCRejectedScreen: object | undefined;
    EKYCRenewalIdentityConfirmationScreen: object | undefined;
    FaceVerificationErrorScreen: object | undefined;
    KYCIdentityCardInstructionScreen: object | undefined;
    KYCRegistrationSuccessScreen: undefined;
    KYCSelfieInstructionScreen: object | undefined;
  }
}

export const routes = {
  CameraScreen: {
    in: 'Main',
    screen: lazy(() => import('./camera/CameraScreen')),
    options: { headerShown: false },
  },
  KYCIntroScreen: { in: 'Main', screen: lazy(() => import('./introduction/KYCIntroScreen')) },
  KYCScreen: { in: 'Main' },
  EKYCProcessedScreen: { in: 'Main' },
  EKYCRenewalSuccessScreen: { in: 'Main' },
  FaceVerificationLimitScreen: { in: 'Main' },
  EKYCIdentityScreen: { in: 'MainStack' },
  EKYCKTPReuploadIntroScreen: { in: 'MainStack' },
  EKYCPhoneScreen: { in: 'MainStack' },
  EKYCRejectedScreen: { in: 'MainStack' },
  EKYCRenewalIdentityConfirmationScreen: { in: 'MainStack' },
  FaceVerificationErrorScreen: { in: 'MainStack' },
  KYCIdentityCardInstructionScreen: { in: 'MainStack' },
  KYCRegistrationSuccessScreen: {
    in: 'MainStack',
    screen: lazy(() => import('./introduction/KYCRegistrationSuccessScreen')),
    options: { headerShown: false },
  },
  KYCSelfieInstructionScreen: { in: 'MainStack' },
} satisfies Routes;
