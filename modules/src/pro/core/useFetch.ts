import type { Answer } from 'packages/network';
import { currentSignIn } from 'packages/network/call/signIn';
import { currentReading } from 'packages/network/query/reading';
import { useCallback } from 'react';
import { renewKeys } from './keys';
import { send } from './send';
import { currentKeyOf, keyOf, signAgain } from './signed';
import type { PerpsFetchParams, ProAnswer, ProFetchParams } from './types';

/**
 * Sends a request to the Pro API. Keys may end at any time, by a log-in elsewhere or because the exchange wants new ones:
 * a request that was refused for them is sent once more with new ones, and nobody notices.
 */
export function sendPro<Data>(
  request: ProFetchParams<Data> | PerpsFetchParams<Data>,
): Promise<Answer<ProAnswer<Data>>> {
  const renew = async () => {
    if (keyOf(request) === currentKeyOf(request)) await renewKeys();
    return signAgain(request);
  };
  return send(request, { signIn: currentSignIn(), isQuiet: currentReading()?.isQuiet, renew });
}

/** Makes a function of a request's description that sends it. */
export const useFetch = <Args extends unknown[], Data>(
  factory: (...args: Args) => ProFetchParams<Data> | PerpsFetchParams<Data>,
) => useCallback(async (...args: Args) => sendPro(factory(...args)), [factory]);
