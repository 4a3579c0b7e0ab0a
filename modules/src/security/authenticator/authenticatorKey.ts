import { customerMemory } from 'packages/storage';

/**
 * The key on its way to the page that shows it once more. It is handed on in memory: a parameter would stand in the
 * browser's history.
 */
const authenticatorKey = customerMemory<string | undefined>(() => undefined);

export const setAuthenticatorKey = (key: string | undefined) => {
  authenticatorKey.current = key;
};
export const getAuthenticatorKey = () => authenticatorKey.current;
