/**
 * The key on its way to the page that shows it once more. It is handed on in memory: a parameter would stand in the
 * browser's history.
 */
let authenticatorKey: string | undefined;

export const setAuthenticatorKey = (key: string | undefined) => {
  authenticatorKey = key;
};
export const getAuthenticatorKey = () => authenticatorKey;
