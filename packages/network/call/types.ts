import type { AnyFetchConfig } from '../types';
import type { currentSignIn } from './signIn';

/** One request on its way, with what it may need before it settles. */
export type Call = {
  config: AnyFetchConfig;
  signIn: ReturnType<typeof currentSignIn>;
  skipBadTokenErrorHandling?: boolean;
  /** Nobody waits for the answer, so its failure tells nobody. */
  isQuiet?: boolean;
};
