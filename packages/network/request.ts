import { AxiosError, type AxiosResponse } from 'axios';
import { type Form, type Formed, read } from './form';
import type { Answer, AnyFetchConfig, FetchConfig, SilentFetchConfig } from './types';

/** Describes a request with what its answer looks like, as in `form.ts`. */
export const request = <const F extends Form>(config: FetchConfig & { answer: F }): FetchConfig<Formed<F>> =>
  config as FetchConfig<Formed<F>>;

/** The same request, whose failure shows nothing and resolves with `true`. */
export const silently = <Body>(config: FetchConfig<Body>): SilentFetchConfig<Body> => ({ ...config, silent: true });

/** A no that comes in an answer with status 200, or from whoever signs: nothing has moved. */
export const refusal = (reason: string, response: Answer<unknown> = { data: { reason }, status: 200, headers: {} }) =>
  new AxiosError(reason, AxiosError.ERR_BAD_REQUEST, undefined, undefined, response as AxiosResponse);

/**
 * The exchange's own answer, whole. All else has failed like an answer that never came: nobody knows what the exchange
 * has done, when a gateway or the log-in page of a public Wi-Fi answers in its place.
 */
export function readAnswer<Body>(
  config: Pick<AnyFetchConfig, 'answer' | 'refusalIn' | 'url'>,
  answer: Answer<unknown>,
): Answer<Body> {
  const reason = config.refusalIn?.(answer.data);
  if (reason !== undefined) throw refusal(reason, answer);
  const isUnchanged = answer.status === 304;
  try {
    if (config.answer && !isUnchanged) answer.data = read(config.answer, answer.data);
    else if (typeof answer.data === 'string' && answer.data) throw new Error('a text');
  } catch (error) {
    throw new AxiosError(
      `Unreadable answer of ${config.url}: ${(error as Error).message}`,
      AxiosError.ERR_BAD_RESPONSE,
    );
  }
  return answer as Answer<Body>;
}
