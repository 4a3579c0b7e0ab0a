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
