import { useCallback } from 'react';
import { appHeaders } from './call/appHeaders';
import { settleAnswer } from './call/settleAnswer';
import { settleRefusal } from './call/settleRefusal';
import { currentSignIn } from './call/signIn';
import { withDefaults } from './call/withDefaults';
import { fetch } from './client';
import { currentReading } from './query/reading';
import { readAnswer } from './request';
import type { Answer, AnyFetchConfig, ApiError, BodyOf, RequestHeaders, Result } from './types';

type Handlers = { onError?: (error: ApiError) => void };

type Options = {
  additionalHeaders?: RequestHeaders;
  /** For requests that carry a token of their own, which the app's lock would not renew. */
  skipBadTokenErrorHandling?: boolean;
};

/**
 * The one road to the retail API. Makes a function of a request's description that sends it in the customer's name, asks
 * for a code where the server wants one, and tells the customer what went wrong.
 */
export function useFetch<Args extends unknown[], Config extends AnyFetchConfig>(
  factory: (...args: Args) => Config | Promise<Config>,
  { onError }: Handlers = {},
  { additionalHeaders, skipBadTokenErrorHandling }: Options = {},
): (...args: Args) => Promise<Result<Config>> {
  return useCallback(
    async (...args: Args) => {
      const signIn = currentSignIn();
      const reading = currentReading();
      const headers = { ...appHeaders(signIn.token), ...additionalHeaders };
      const config = withDefaults(await factory(...args));
      const call = { config, signIn, skipBadTokenErrorHandling, isQuiet: reading?.isQuiet };

      const fail = async (error: ApiError) => {
        onError?.(error);
        signIn.renewToken(error?.response);
        const outcome = await settleRefusal(call, error);
        // A silent request resolves with this in place of an answer, which a query would keep for one.
        if (reading && outcome === true) throw error;
        return outcome as Result<Config>;
      };

      let answer: Answer;
      try {
        answer = withoutRequest(await fetch(config, headers));
        signIn.renewToken(answer);
      } catch (error) {
        return fail(error as ApiError);
      }
      const settled = await settleAnswer(call, answer);
      // What a code has brought was read where it came in.
      if (settled !== answer) return settled as Result<Config>;
      try {
        return readAnswer<BodyOf<Config>>(config, answer) as Result<Config>;
      } catch (error) {
        return fail(error as ApiError);
      }
    },
    [factory, onError, additionalHeaders, skipBadTokenErrorHandling],
  );
}

/** A query keeps its answer, some of them on the device: the request, which holds the token, is no part of it. */
export function withoutRequest<Body>({ data, status, headers }: Answer<Body>): Answer<Body> {
  return Object.defineProperty({ data, status, headers }, 'headers', { enumerable: false });
}
