/** Screens for guests: a signed-in customer is led off them. */
export const guestOnlyRoutes = new Set([
  'SplashScreen',
  'RegisterScreen',
  'RegisterEmailScreen',
  'LoginScreen',
  'LoginEmailScreen',
  'ForgetPasswordScreen',
  'LockPinScreen',
]);

/** What a customer who has forgotten the PIN, or the password, still has to reach. */
export const routesOpenWhileLocked = new Set([
  'LoginScreen',
  'LoginEmailScreen',
  'ForgetPasswordScreen',
  'ForgetChangePasswordScreen',
  'AuthHandlerScreen',
  'VerifyEmailAddressScreen',
  'MaintenanceScreen',
  'AppForceUpdateScreen',
]);
