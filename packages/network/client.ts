import axios, { type AxiosRequestConfig, type AxiosResponse } from 'axios';
import { deepMerge } from 'packages/utils/deepMerge';
import { newClient } from './newClient';

/** The client of the retail API. Only `fetch` sends through it. */
export const instance = newClient();

const TIMEOUT_MS = 30_000;
const CANCEL_REASON = 'The query was cancelled by the query cache';

type Cancellable<Result> = Promise<Result> & { cancel: () => void };

/** Sends one request as it stands. The headers are a base: those of the request itself win. */
export function fetch<Body>(config: AxiosRequestConfig, headers: object = {}): Cancellable<AxiosResponse<Body>> {
  // An abort signal would lose the reason: the client replaces it by a text of its own.
  const source = axios.CancelToken.source();
  const answer = instance.request<Body>({
    ...config,
    timeout: config.timeout ?? TIMEOUT_MS,
    cancelToken: source.token,
    headers: deepMerge(headers, config.headers ?? {}),
  });
  return Object.assign(answer, { cancel: () => source.cancel(CANCEL_REASON) });
}
