import { request, silently } from 'packages/network';
import { type Formed, maybe, number, text } from 'packages/network/form';

const record = {
  /** Travels with its leading "@". */
  username: maybe(text),
  /** The name of the account's holder. */
  fullname: maybe(text),
  /** Only on the customer's own record: `K_DEFAULT_USERNAME_VERSION` marks a name that the system gave. */
  version: maybe(number),
};

/** A name that nobody has comes back without a record, or is refused. */
export const answer = { payload: maybe(record) };
export type UsernameAnswer = Formed<typeof answer>;

export type ByUsername = { username: string };
export type ByBlockchainAddress = { address: string; currency: string; memo?: string };

export const fetchMyUsername = () => request({ method: 'GET', url: '/v2/tag/me', answer });

export const fetchUsername = (params: ByUsername) =>
  request({
    method: 'GET',
    url: '/v2/tag',
    params,
    answer,
  });

export const fetchUsernameByAddress = (params: ByBlockchainAddress) =>
  silently(request({ method: 'GET', url: '/v2/tag/username', params, answer }));

export const updateUsername = (payload: ByUsername) =>
  request({
    method: 'PATCH',
    url: '/v2/tag',
    data: { payload },
    answer,
  });
