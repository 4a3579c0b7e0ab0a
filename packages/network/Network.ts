import { ErrorHandlerRegistry } from './errors/ErrorHandlerRegistry';
import type { useFetch } from './useFetch';

/** How the app's own packages reach what start-up puts together. */
export const Network = {
  /** Filled by `networkInit`. */
  hooks: {} as { useFetch: typeof useFetch },
  errorHandlers: new ErrorHandlerRegistry(),
};
