/*
 * Describes the log-in and registration requests without sending them: queries.ts passes these
 * functions to useFetch. The three log-ins share one builder, which adds the language and the
 * otpStrategy; registration sets no such strategy.
 */
import type { UserDetail } from 'packages/auth';
import { K_LANGUAGES_OPTIONS } from 'packages/config/constants';
import i18n from 'packages/i18n';
import type { FetchConfig, LoginFetchConfig } from 'packages/network';

/** The customer's record as a log-in gives it: the full one follows. */
export type LoginAnswer = { data?: UserDetail };

/**
 * Read at each request, so a change of language counts at once. A language outside the list is
 * sent as 'en'.
 */
const preferred = () => (K_LANGUAGES_OPTIONS.includes(i18n.language) ? i18n.language : 'en');

/**
 * `way` ends the path: loginByGoogle posts to /v3/user/login/google with id_token and
 * preference_language in the payload.
 */
const login = (way: string, credentials: object): LoginFetchConfig<LoginAnswer> => ({
  method: 'POST',
  url: `/v3/user/login/${way}`,
  data: { payload: { ...credentials, preference_language: preferred() } },
  otpStrategy: 'use_login_api',
});

export type EmailCredentials = { email: string; password: string };

export const loginByEmail = ({ email, password }: EmailCredentials) => login('email', { email, password });
export const loginByGoogle = ({ idToken }: { idToken: string }) => login('google', { id_token: idToken });
export const loginByApple = ({ idToken, nonce }: { idToken: string; nonce: string }) =>
  login('apple', { id_token: idToken, nonce });

export const registerByEmail = ({ email, password }: EmailCredentials): FetchConfig => ({
  method: 'POST',
  url: '/v3/user/register/email',
  data: { payload: { email, password, preference_language: preferred() } },
});
