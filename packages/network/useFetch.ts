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
  /**
   * Gets such a token anew when the server refuses with 401: the request, which has done nothing yet, is then described
   * and sent once more.
   */
  renewOwnToken?: (refused: AnyFetchConfig) => Promise<unknown>;
};

/**
 * The one road to the retail API. Makes a function of a request's description that sends it in the customer's name, asks
 * for a code where the server wants one, and tells the customer what went wrong.
 */
export function useFetch<Args extends unknown[], Config extends AnyFetchConfig>(
  factory: (...args: Args) => Config | Promise<Config>,
  { onError }: Handlers = {},
  { additionalHeaders, skipBadTokenErrorHandling, renewOwnToken }: Options = {},
): (...args: Args) => Promise<Result<Config>> {
  return useCallback(
    async (...args: Args) =>
      sendRetail(() => factory(...args), { onError }, { additionalHeaders, skipBadTokenErrorHandling, renewOwnToken }),
    [factory, onError, additionalHeaders, skipBadTokenErrorHandling, renewOwnToken],
  );
}

/** The same road for whoever is no screen. */
export async function sendRetail<Config extends AnyFetchConfig>(
  describe: () => Config | Promise<Config>,
  { onError }: Handlers = {},
  { renewOwnToken, ...options }: Options = {},
  reading = currentReading(),
): Promise<Result<Config>> {
  const { additionalHeaders, skipBadTokenErrorHandling } = options;
  const signIn = currentSignIn();
  const headers = { ...appHeaders(signIn.token), ...additionalHeaders };
  const config = withDefaults(await describe());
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
  } catch (thrown) {
    const error = thrown as ApiError;
    if (!renewOwnToken || error.response?.status !== 401 || signIn.isOver()) return fail(error);
    await renewOwnToken(config);
    return sendRetail(describe, { onError }, options, reading);
  }
  const settled = await settleAnswer(call, answer);
  // An answer that came after a code was read by the request that brought it.
  if (settled !== answer) return settled as Result<Config>;
  try {
    return readAnswer<BodyOf<Config>>(config, answer) as Result<Config>;
  } catch (error) {
    return fail(error as ApiError);
  }
}

/** A query keeps its answer, some of them on the device: the request, which holds the token, is no part of it. */
export function withoutRequest<Body>({ data, status, headers }: Answer<Body>): Answer<Body> {
  return Object.defineProperty({ data, status, headers }, 'headers', { enumerable: false });
}
