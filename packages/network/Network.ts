import { ErrorHandlerRegistry } from './errors/ErrorHandlerRegistry';

/** How the app's own packages reach what start-up puts together. */
export const Network = {
  errorHandlers: new ErrorHandlerRegistry(),
};
