import type { FetchConfig, SilentFetchConfig } from 'packages/network';

/** Names travel with their leading "@". */
export type UsernameRecord = {
  username: string;
  /** Of the account's holder. */
  fullname: string;
  /** Only on the customer's own record: `K_DEFAULT_USERNAME_VERSION` marks a name that the system gave. */
  version: number;
};

/** A name that nobody has comes back without a record, or is refused. */
export type UsernameAnswer = { payload?: Partial<UsernameRecord> };

export type ByUsername = Pick<UsernameRecord, 'username'>;
export type ByBlockchainAddress = { address: string; currency: string; memo?: string };

export const fetchMyUsername = (): FetchConfig<UsernameAnswer> => ({ method: 'GET', url: '/v2/tag/me' });

export const fetchUsername = (params: ByUsername): FetchConfig<UsernameAnswer> => ({
  method: 'GET',
  url: '/v2/tag',
  params,
});

export const fetchUsernameByAddress = (params: ByBlockchainAddress): SilentFetchConfig<UsernameAnswer> => ({
  method: 'GET',
  url: '/v2/tag/username',
  params,
  silent: true,
});

export const updateUsername = (payload: ByUsername): FetchConfig<UsernameAnswer> => ({
  method: 'PATCH',
  url: '/v2/tag',
  data: { payload },
});
