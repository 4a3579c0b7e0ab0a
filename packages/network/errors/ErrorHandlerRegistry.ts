import type { AnyFetchConfig, ApiError } from '../types';

export type ErrorContext = {
  fetchConfig: AnyFetchConfig;
  /** Set by requests that carry a token of their own, which the app's lock would not renew. */
  skipBadTokenErrorHandling?: boolean;
  /** Nobody waits for the answer, so its failure tells nobody. */
  isQuiet?: boolean;
};

export interface ErrorHandler {
  id: string;
  canHandle(error: ApiError, context: ErrorContext): boolean;
  /** Returns what the failed call resolves with, or throws what it rejects with. */
  handle(error: ApiError, context: ErrorContext): unknown;
}

type ErrorOutcome = { handled: boolean; result?: unknown };

/** An ordered chain: the first handler that claims an error takes it alone. */
export class ErrorHandlerRegistry {
  private handlers: ErrorHandler[] = [];

  registerBulk(handlers: ErrorHandler[]): void {
    this.handlers.push(...handlers);
  }

  async processError(error: ApiError, context: ErrorContext): Promise<ErrorOutcome> {
    const handler = this.handlers.find((candidate) => candidate.canHandle(error, context));
    return handler ? { handled: true, result: await handler.handle(error, context) } : { handled: false };
  }
}
