import { activeEnvironmentConfig } from 'packages/config';
import type { Form, Formed } from 'packages/network/form';
import { signed, signedText } from './signed';
import type { PerpsFetchParams, ProFetchParams } from './types';
import { sendPro } from './useFetch';

const via = (request: object) => sendPro(request as ProFetchParams);

type Options = {
  /** With its version: "/v1/private/get-open-orders". */
  url: string;
  method: string;
  params: Record<string, unknown>;
  /** What the answer has in its `data`: the type follows from it. */
  answer?: Form;
  isTrackErrorEnabled?: boolean;
  showSnackbarOnError?: boolean;
  fromOutsidePro?: boolean;
};

type PerpsOptions = Omit<Options, 'fromOutsidePro'>;

/** The signed name of an operation is its address without the version. */
export const stripVersionPrefix = (url: string) => url.replace(/^\/?v\d+\//, '').replace(/^\//, '');

/** Describes a request in the name of the customer who is logged in to Pro right now, signed with their key. */
export function fetchConfigBuilder<const F extends Form>(request: Options & { answer: F }): ProFetchParams<Formed<F>>;
export function fetchConfigBuilder(request: Options): ProFetchParams;
export function fetchConfigBuilder({
  url,
  method,
  params,
  answer,
  isTrackErrorEnabled = false,
  showSnackbarOnError = false,
  fromOutsidePro = false,
}: Options): ProFetchParams {
  const data = signed(stripVersionPrefix(url), params);
  return { url, method, data, answer, isTrackErrorEnabled, showSnackbarOnError, fromOutsidePro, via };
}

/** As `fetchConfigBuilder`, for the futures API. */
export function fetchConfigBuilderPerps<const F extends Form>(
  request: PerpsOptions & { answer: F },
): PerpsFetchParams<Formed<F>>;
export function fetchConfigBuilderPerps(request: PerpsOptions): PerpsFetchParams;
export function fetchConfigBuilderPerps({ url, method, params, ...options }: PerpsOptions): PerpsFetchParams {
  return {
    baseURL: activeEnvironmentConfig.PRO_PERPS_API_BASE_URL,
    url,
    method,
    data: signedText(stripVersionPrefix(url), params),
    showSnackbarOnError: false,
    via,
    ...options,
  };
}

/** Describes a request that anybody may send, signed by nobody. */
export const publicRequest = <const F extends Form>(
  config: Omit<ProFetchParams, 'answer'> & { answer: F },
): ProFetchParams<Formed<F>> => ({ via, ...config }) as ProFetchParams<Formed<F>>;
