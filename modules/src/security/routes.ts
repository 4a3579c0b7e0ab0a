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
    LockPinScreen: object | undefined;
    CreatePinScreen: object | undefined;
    ConfirmPinScreen: object | undefined;
    ActivateBiometricScreen: object | undefined;
    OTPScreen: object | undefined;
    GOTPScreen: object | undefined;
    MFAGAuthOTPScreen: object | undefined;
    GoogleAuthActivateScreen: object | undefined;
    GoogleAuthActivateDownloadAppScreen: object | undefined;
    GoogleAuthActivateSecretKeyScreen: object | undefined;
    GoogleAuthActivateSecretKeyConfirmationScreen: object | undefined;
    GoogleAuthActivateSuccessScreen: object | undefined;
    GoogleAuthDisableScreen: object | undefined;
    ChangePinScreen: object | undefined;
    AuthenticatePinScreen: object | undefined;
    AccountSecurityScreen: object | undefined;
    MFAOTPScreen: object | undefined;
    MFAGauthScreen: object | undefined;
    MFAGauthOTPScreen: object | undefined;
    MFAPinScreen: object | undefined;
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
  LockPinScreen: { in: 'Main' },
  CreatePinScreen: { in: 'Main' },
  ConfirmPinScreen: { in: 'Main' },
  ActivateBiometricScreen: { in: 'Main' },
  OTPScreen: { in: 'Main' },
  GOTPScreen: { in: 'Main' },
  MFAGAuthOTPScreen: { in: 'Main' },
  GoogleAuthActivateScreen: { in: 'Main' },
  GoogleAuthActivateDownloadAppScreen: { in: 'Main' },
  GoogleAuthActivateSecretKeyScreen: { in: 'Main' },
  GoogleAuthActivateSecretKeyConfirmationScreen: { in: 'Main' },
  GoogleAuthActivateSuccessScreen: { in: 'Main' },
  GoogleAuthDisableScreen: { in: 'Main' },
  ChangePinScreen: { in: 'MainStack' },
  AuthenticatePinScreen: { in: 'MainStack' },
  AccountSecurityScreen: { in: 'MainStack' },
  MFAOTPScreen: { in: 'ProStack' },
  MFAGauthScreen: { in: 'ProStack' },
  MFAGauthOTPScreen: { in: 'ProStack' },
  MFAPinScreen: { in: 'ProStack' },
  ProSecurityScreen: { in: 'ProStack' },
} satisfies Routes;
