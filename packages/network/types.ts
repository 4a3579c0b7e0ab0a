import type { AxiosError, AxiosRequestConfig, AxiosResponse } from 'axios';
import type { OTPStrategies } from './codes/OTPStrategies';
import type { Form } from './form';

declare const answered: unique symbol;

export type RequestHeaders = Record<string, string | number | boolean | undefined>;

interface RequestDescription<Body> extends Omit<AxiosRequestConfig, 'headers'> {
  headers?: RequestHeaders;
  /** What the answer looks like; `request` takes the type from it. */
  answer?: Form;
  /** For those that refuse with status 200: the reason in such an answer, and nothing in that to a success. */
  refusalIn?: (body: unknown) => string | undefined;
  /** Whether a failure tells the customer so in a snackbar; it does unless this is false. */
  showSnackbarOnError?: boolean;
  /** Reports a failure to the error monitor. */
  isTrackErrorEnabled?: boolean;
  /** Builds the request that sends a fresh one-time code for this one. */
  resendOTP?: (choice: { channel?: string }) => FetchConfig | undefined;
  /** Whoever sends it looks for the outcome when no answer comes, as `useMoneyRequest` does: until then nothing has failed. */
  isLookedUp?: boolean;
  /** The road to another API than the retail one, as for what is signed. */
  via?: (request: AnyFetchConfig) => Promise<unknown>;
  /** The address that the request was first sent to, where its codes are confirmed at another one. */
  askedAt?: string;
  /** "ekyc" gives the code screen the look of the identity verification. */
  otpType?: string;
  /** Never set: carries the type of the answer's body from `request` to whoever sends it. */
  readonly [answered]?: Body;
}

/** Describes a request. `request` makes one whose answer has a body to be read. */
export interface FetchConfig<Body = unknown> extends RequestDescription<Body> {
  silent?: false;
  otpStrategy?: typeof OTPStrategies.SAME_API;
}

/** A request whose failure shows nothing and resolves with `true` in place of an answer. */
export interface SilentFetchConfig<Body = unknown> extends RequestDescription<Body> {
  silent: boolean;
  otpStrategy?: typeof OTPStrategies.SAME_API;
}

/** A log-in. Once its code challenge is passed, it resolves with the record that raised the challenge. */
export interface LoginFetchConfig<Body = unknown> extends RequestDescription<Body> {
  silent?: false;
  otpStrategy: typeof OTPStrategies.LOGIN_API;
}

export type AnyFetchConfig = FetchConfig | SilentFetchConfig | LoginFetchConfig;

/**
 * What the server answered. The headers do not follow into copies: they hold the customer's token, and differ each time
 * even where the body is the same.
 */
export type Answer<Body = unknown> = Pick<AxiosResponse<Body>, 'data' | 'status' | 'headers'>;

export type BodyOf<Config> = Config extends { readonly [answered]?: infer Body } ? Body : unknown;

/** What a request resolves with. */
export type Result<Config extends AnyFetchConfig> = Config extends LoginFetchConfig
  ? Answer<BodyOf<Config>> | (BodyOf<Config> extends { data: infer Data } ? Data : unknown)
  : Config extends SilentFetchConfig
    ? Answer<BodyOf<Config>> | true
    : Answer<BodyOf<Config>>;

/** The members of a refusal's body that the app acts on. Behind a gateway the body may also be a page of HTML. */
export type ApiErrorBody = {
  code?: string;
  message?: string;
  /** Why the Pro exchange refuses. */
  reason?: unknown;
  error?: { type?: string; code?: string; message?: { en?: string; id?: string } };
  payload?: { channel?: string; masked_identifier?: string };
  /** What some refusals add, such as a page that explains them. */
  data?: unknown;
};

export type ApiError = AxiosError<ApiErrorBody | undefined>;
