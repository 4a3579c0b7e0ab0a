/*
 * Declares the sign-in, PIN, one-time code and account security screens twice over: once as types,
 * once as values. The type part tells callers which parameters each route name takes. The `routes`
 * object gives each name its navigator, its flags and a loader for its component. The two are tied
 * by name alone, so adding or renaming a screen means touching both.
 */
import type { ProStepUpParams } from 'modules/pro/core/public';
import { lazy } from 'packages/navigation/lazy';
import type { Routes } from 'packages/navigation/routes';
import type { OTPChallengeParams } from 'packages/network';

/**
 * Merges these names into the shared RouteParams interface, and leaves nothing behind at run time.
 * If another module declares the same name with a different type, compilation fails.
 */
declare module 'packages/navigation/routes' {
  interface RouteParams {
    LoginScreen: undefined;
    LoginEmailScreen: undefined;
    RegisterScreen: undefined;
    RegisterEmailScreen: undefined;
    /**
     * The whole object may be absent as well as the field, so the screen has to read its
     * parameters with both cases in mind.
     */
    ForgetPasswordScreen: { email?: string } | undefined;
    ForgetChangePasswordScreen: { oobCode?: string } | undefined;
    /**
     * Both values are plain optional strings, so an unfamiliar mode or a missing code has to be
     * dealt with by the screen itself.
     */
    AuthHandlerScreen: { mode?: string; oobCode?: string } | undefined;
    VerifyEmailAddressScreen: { oobCode?: string } | undefined;
    /**
     * useAfterSignIn compares the current route with this very string to leave the lock screen
     * alone, so a rename has to reach it too.
     */
    LockPinScreen: undefined;
    /**
     * useAfterSignIn resets to this route when a signed-in customer has a verified email and no
     * PIN on the device.
     */
    CreatePinScreen: undefined;
    /**
     * No parameter carries the first entry: newPin.ts holds it in memory, which keeps it out of
     * the browser's address.
     */
    ConfirmPinScreen: undefined;
    /**
     * useGoOnAfterPin passes an async callback that marks the prompt as seen and then goes on to
     * the referral step. If it is not called, that chain stops here. It is optional, so the screen
     * must also manage without it.
     */
    ActivateBiometricScreen: { onBack?: () => unknown } | undefined;
    OTPScreen: OTPChallengeParams;
    GOTPScreen: OTPChallengeParams;
    /**
     * Differs from MFAGauthOTPScreen below only in the capital A, yet that one sits in ProStack
     * and takes ProStepUpParams. Mixing up the two names picks another screen and another
     * parameter type.
     */
    MFAGAuthOTPScreen: OTPChallengeParams & { shouldInitSendOTP?: boolean };
    GoogleAuthActivateScreen: undefined;
    GoogleAuthActivateDownloadAppScreen: undefined;
    GoogleAuthActivateSecretKeyScreen: undefined;
    GoogleAuthActivateSecretKeyConfirmationScreen: undefined;
    GoogleAuthActivateSuccessScreen: undefined;
    GoogleAuthDisableScreen: undefined;
    ChangePinScreen: undefined;
    /**
     * The outcome comes back through callbacks. A caller must say what follows a success, but may
     * leave out what follows a cancel. MFAPinScreen takes the same shape inside ProStack.
     */
    AuthenticatePinScreen: { onAuthenticate: () => unknown; onCancel?: () => void };
    AccountSecurityScreen: undefined;
    MFAOTPScreen: ProStepUpParams;
    MFAGauthScreen: ProStepUpParams;
    MFAGauthOTPScreen: ProStepUpParams;
    MFAPinScreen: { onAuthenticate: () => unknown; onCancel?: () => void };
    /**
     * Loads the same component as AccountSecurityScreen, registered in ProStack instead of
     * MainStack, so a change to that component shows under both names.
     */
    ProSecurityScreen: undefined;
  }
}

/** The pattern of a PIN page runs on behind its header. */
const overPattern = { headerTransparent: true, headerStyle: { backgroundColor: 'transparent' } };

/**
 * Each import() sits inside an arrow function, so evaluating this table does not itself load a
 * screen. `satisfies` checks the entries against Routes yet keeps the exact keys in the type of
 * the object, which an annotation would widen.
 */
export const routes = {
  LoginScreen: { in: 'Main', screen: lazy(() => import('./signIn/LoginScreen')) },
  LoginEmailScreen: { in: 'Main', privacy: 'secret', screen: lazy(() => import('./signIn/LoginEmailScreen')) },
  RegisterScreen: { in: 'Main', screen: lazy(() => import('./signIn/RegisterScreen')) },
  RegisterEmailScreen: { in: 'Main', privacy: 'secret', screen: lazy(() => import('./signIn/RegisterEmailScreen')) },
  ForgetPasswordScreen: {
    in: 'Main',
    privacy: 'secret',
    screen: lazy(() => import('./password/ForgetPasswordScreen')),
  },
  ForgetChangePasswordScreen: {
    in: 'Main',
    privacy: 'secret',
    screen: lazy(() => import('./password/ForgetChangePasswordScreen')),
  },
  AuthHandlerScreen: { in: 'Main', privacy: 'secret', screen: lazy(() => import('./email/AuthHandlerScreen')) },
  VerifyEmailAddressScreen: {
    in: 'Main',
    privacy: 'secret',
    screen: lazy(() => import('./email/VerifyEmailAddressScreen')),
  },
  LockPinScreen: {
    in: 'Main',
    privacy: 'secret',
    screen: lazy(() => import('./lock/LockPinScreen')),
    options: { headerShown: false },
  },
  CreatePinScreen: {
    in: 'Main',
    isForCustomers: true,
    privacy: 'secret',
    screen: lazy(() => import('./pin/CreatePinScreen')),
    options: { headerShown: false },
  },
  ConfirmPinScreen: {
    in: 'Main',
    isForCustomers: true,
    privacy: 'secret',
    screen: lazy(() => import('./pin/ConfirmPinScreen')),
    options: overPattern,
  },
  ActivateBiometricScreen: {
    in: 'Main',
    screen: lazy(() => import('./biometric/ActivateBiometricScreen')),
    options: { headerShown: false },
  },
  OTPScreen: { in: 'Main', privacy: 'secret', screen: lazy(() => import('./codes/OTPScreen')) },
  GOTPScreen: { in: 'Main', privacy: 'secret', screen: lazy(() => import('./codes/GOTPScreen')) },
  MFAGAuthOTPScreen: { in: 'Main', privacy: 'secret', screen: lazy(() => import('./codes/MFAGAuthOTPScreen')) },
  GoogleAuthActivateScreen: {
    in: 'Main',
    isForCustomers: true,
    screen: lazy(() => import('./authenticator/GoogleAuthActivateScreen')),
  },
  GoogleAuthActivateDownloadAppScreen: {
    in: 'Main',
    screen: lazy(() => import('./authenticator/GoogleAuthActivateDownloadAppScreen')),
  },
  GoogleAuthActivateSecretKeyScreen: {
    in: 'Main',
    isForCustomers: true,
    privacy: 'secret',
    screen: lazy(() => import('./authenticator/GoogleAuthActivateSecretKeyScreen')),
  },
  GoogleAuthActivateSecretKeyConfirmationScreen: {
    in: 'Main',
    isForCustomers: true,
    privacy: 'secret',
    screen: lazy(() => import('./authenticator/GoogleAuthActivateSecretKeyConfirmationScreen')),
  },
  GoogleAuthActivateSuccessScreen: {
    in: 'Main',
    screen: lazy(() => import('./authenticator/GoogleAuthActivateSuccessScreen')),
    options: { headerShown: false },
  },
  GoogleAuthDisableScreen: {
    in: 'Main',
    isForCustomers: true,
    privacy: 'secret',
    screen: lazy(() => import('./authenticator/GoogleAuthDisableScreen')),
  },
  ChangePinScreen: {
    in: 'MainStack',
    isForCustomers: true,
    privacy: 'secret',
    screen: lazy(() => import('./pin/ChangePinScreen')),
    options: overPattern,
  },
  AuthenticatePinScreen: {
    in: 'MainStack',
    privacy: 'secret',
    screen: lazy(() => import('./pin/AuthenticatePinScreen')),
    options: overPattern,
  },
  AccountSecurityScreen: {
    in: 'MainStack',
    isForCustomers: true,
    screen: lazy(() => import('./level/AccountSecurityScreen')),
  },
  MFAOTPScreen: { in: 'ProStack', privacy: 'secret', screen: lazy(() => import('./codes/pro/MFAOTPScreen')) },
  MFAGauthScreen: { in: 'ProStack', privacy: 'secret', screen: lazy(() => import('./codes/pro/MFAGauthScreen')) },
  MFAGauthOTPScreen: { in: 'ProStack', privacy: 'secret', screen: lazy(() => import('./codes/pro/MFAGauthOTPScreen')) },
  MFAPinScreen: {
    in: 'ProStack',
    privacy: 'secret',
    screen: lazy(() => import('./pin/MFAPinScreen')),
    options: overPattern,
  },
  ProSecurityScreen: {
    in: 'ProStack',
    isForCustomers: true,
    screen: lazy(() => import('./level/AccountSecurityScreen')),
  },
} satisfies Routes;
