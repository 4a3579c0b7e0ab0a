/** How a request that needs a code is sent again. */
export const OTPStrategies = {
  /** To the address that completes a log-in; afterwards the app signs the customer in. */
  LOGIN_API: 'use_login_api',
  /** As it was, with the code added. */
  SAME_API: 'use_same_api',
} as const;
