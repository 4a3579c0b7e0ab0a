import { lazy } from 'packages/navigation/lazy';
import type { Routes } from 'packages/navigation/routes';

declare module 'packages/navigation/routes' {
  interface RouteParams {
    LoginScreen: undefined;
    LoginEmailScreen: undefined;
    RegisterScreen: undefined;
    RegisterEmailScreen: undefined;
    ForgetPasswordScreen: undefined;
    ForgetChangePasswordScreen: { oobCode?: string } | undefined;
    AuthHandlerScreen: { mode?: string; oobCode?: string } | undefined;
    VerifyEmailAddressScreen: { oobCode?: string } | undefined;
    LockPinScreen: undefined;
    CreatePinScreen: undefined;
    ConfirmPinScreen: undefined;
    ActivateBiometricScreen: { onBack?: () => unknown } | undefined;
    OTPScreen: object | undefined;
    GOTPScreen: object | undefined;
    MFAGAuthOTPScreen: object | undefined;
    GoogleAuthActivateScreen: object | undefined;
    GoogleAuthActivateDownloadAppScreen: object | undefined;
    GoogleAuthActivateSecretKeyScreen: object | undefined;
    GoogleAuthActivateSecretKeyConfirmationScreen: object | undefined;
    GoogleAuthActivateSuccessScreen: object | undefined;
    GoogleAuthDisableScreen: object | undefined;
    ChangePinScreen: undefined;
    AuthenticatePinScreen: { onAuthenticate: () => unknown; onCancel?: () => void };
    AccountSecurityScreen: object | undefined;
    MFAOTPScreen: object | undefined;
    MFAGauthScreen: object | undefined;
    MFAGauthOTPScreen: object | undefined;
    MFAPinScreen: { onAuthenticate: () => unknown; onCancel?: () => void };
    ProSecurityScreen: object | undefined;
  }
}

export const routes = {
  LoginScreen: { in: 'Main', screen: lazy(() => import('./signIn/LoginScreen')) },
  LoginEmailScreen: { in: 'Main', screen: lazy(() => import('./signIn/LoginEmailScreen')) },
  RegisterScreen: { in: 'Main', screen: lazy(() => import('./signIn/RegisterScreen')) },
  RegisterEmailScreen: { in: 'Main', screen: lazy(() => import('./signIn/RegisterEmailScreen')) },
  ForgetPasswordScreen: { in: 'Main', screen: lazy(() => import('./password/ForgetPasswordScreen')) },
  ForgetChangePasswordScreen: { in: 'Main', screen: lazy(() => import('./password/ForgetChangePasswordScreen')) },
  AuthHandlerScreen: { in: 'Main', screen: lazy(() => import('./email/AuthHandlerScreen')) },
  VerifyEmailAddressScreen: { in: 'Main', screen: lazy(() => import('./email/VerifyEmailAddressScreen')) },
  LockPinScreen: { in: 'Main', screen: lazy(() => import('./lock/LockPinScreen')), options: { headerShown: false } },
  CreatePinScreen: { in: 'Main', screen: lazy(() => import('./pin/CreatePinScreen')), options: { headerShown: false } },
  ConfirmPinScreen: { in: 'Main', screen: lazy(() => import('./pin/ConfirmPinScreen')) },
  ActivateBiometricScreen: {
    in: 'Main',
    screen: lazy(() => import('./biometric/ActivateBiometricScreen')),
    options: { headerShown: false },
  },
  OTPScreen: { in: 'Main' },
  GOTPScreen: { in: 'Main' },
  MFAGAuthOTPScreen: { in: 'Main' },
  GoogleAuthActivateScreen: { in: 'Main' },
  GoogleAuthActivateDownloadAppScreen: { in: 'Main' },
  GoogleAuthActivateSecretKeyScreen: { in: 'Main' },
  GoogleAuthActivateSecretKeyConfirmationScreen: { in: 'Main' },
  GoogleAuthActivateSuccessScreen: { in: 'Main' },
  GoogleAuthDisableScreen: { in: 'Main' },
  ChangePinScreen: { in: 'MainStack', screen: lazy(() => import('./pin/ChangePinScreen')) },
  AuthenticatePinScreen: { in: 'MainStack', screen: lazy(() => import('./pin/AuthenticatePinScreen')) },
  AccountSecurityScreen: { in: 'MainStack' },
  MFAOTPScreen: { in: 'ProStack' },
  MFAGauthScreen: { in: 'ProStack' },
  MFAGauthOTPScreen: { in: 'ProStack' },
  MFAPinScreen: { in: 'ProStack', screen: lazy(() => import('./pin/MFAPinScreen')) },
  ProSecurityScreen: { in: 'ProStack' },
} satisfies Routes;
