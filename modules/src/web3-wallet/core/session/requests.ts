import { type Answer, type Ask, type FetchConfig, request, sendRetail } from 'packages/network';
import { currentSignIn } from 'packages/network/call/signIn';
import { type Form, type Formed, text } from 'packages/network/form';
import type { AnyFetchConfig, Result } from 'packages/network/types';
import { customerMemory } from 'packages/storage';
import { useCallback } from 'react';
import { useW3WStore } from '../useW3WStore';

const HEADER = 'x-web3wallet-auth';

const postAuth = (showSnackbarOnError: boolean) =>
  request({
    url: '/v3/web3wallet/auth',
    method: 'post',
    showSnackbarOnError,
    answer: { data: { web3wallet_user_session: text } },
  });

const currentToken = () => useW3WStore.getState().W3WJwt.W3WJwt;

async function askForToken(isQuiet: boolean): Promise<void> {
  const signIn = currentSignIn();
  const { data } = await sendRetail(() => postAuth(!isQuiet));
  // What comes after a log-out belongs to nobody here any more.
  signIn.mustLast();
  useW3WStore.getState().W3WJwt.setW3WJwt(data.data.web3wallet_user_session);
}

const underWay = customerMemory<{ renewal?: Promise<void>; isQuiet?: boolean }>(() => ({}));

/**
 * Gets the token that all web3 requests carry beside that of the log-in. Whoever wants one while another is on its way
 * waits for that, and whoever was refused with an older one than the present needs none. What fails for a quiet request
 * is told to nobody; who would be told asks once more.
 */
export function renewToken(refused = '', isQuiet = false): Promise<void> {
  if (currentToken() !== refused) return Promise.resolve();
  const own = underWay.current;
  if (own.renewal && own.isQuiet && !isQuiet) return own.renewal.catch(() => renewToken(refused));
  if (!own.renewal) {
    own.isQuiet = isQuiet;
    own.renewal = askForToken(isQuiet).finally(() => {
      own.renewal = undefined;
    });
  }
  return own.renewal;
}

function withToken<Config extends AnyFetchConfig>(config: Config): Config {
  const token = currentToken();
  return token ? { ...config, headers: { ...config.headers, [HEADER]: `Bearer ${token}` } } : config;
}

const renewOwnToken = ({ headers, showSnackbarOnError }: AnyFetchConfig) =>
  renewToken(String(headers?.[HEADER] ?? '').replace(/^Bearer /, ''), showSnackbarOnError === false);

/** Sends a request to the web3 wallet's API. One that comes with an old token has done nothing, and goes out once more. */
export const sendWeb3 = <Config extends AnyFetchConfig>(describe: () => Config): Promise<Result<Config>> =>
  sendRetail(() => withToken(describe()), {}, { skipBadTokenErrorHandling: true, renewOwnToken });

/** For looks that nobody has pressed for: what fails is told to nobody. */
export const askQuietly = ((request) => sendWeb3(() => ({ ...request, showSnackbarOnError: false }))) as Ask;

/** As `useFetch`, for the web3 wallet's API. */
export const useWeb3Fetch = <Args extends unknown[], Config extends AnyFetchConfig>(
  factory: (...args: Args) => Config,
) => useCallback((...args: Args) => sendWeb3(() => factory(...args)), [factory]);

const via = (config: AnyFetchConfig) => sendWeb3(() => config) as Promise<Answer>;

/** Describes a request that goes there on any road, `useMoneyRequest` included. */
export const web3Request = <const F extends Form>(config: FetchConfig & { answer: F }): FetchConfig<Formed<F>> =>
  ({ via, ...config }) as FetchConfig<Formed<F>>;
