import { fetchConfigBuilder } from 'modules/pro/core/public';
import { text } from 'packages/network/form';
import type { Recipient } from '../routes';

/** All of a send that the customer has read before they said yes. Amounts are plain decimals. */
export type SendFromPro = {
  asset: string;
  /** What arrives. */
  amount: string;
  /** What leaves the wallet. */
  total: string;
  fee: string;
  /** What it takes to make a token of rupiah. */
  conversion?: { fee: string; percentage: string };
  /** The name under which the recipient is saved. */
  label?: string;
  to: ToCustomer | ToAddress;
};

export type ToCustomer = { username: string; fullname?: string; message: string };
export type ToAddress = {
  address: string;
  network: string;
  memo: string;
  /** An address out of the address book is known by its id alone. */
  travelRule: Recipient | { id: number | string };
};

const answer = { withdrawal_id: text };

export const postSend = ({ asset, amount, total, to }: SendFromPro) =>
  'username' in to
    ? fetchConfigBuilder({
        method: 'post',
        url: '/v1/fe-api/create-offchain-withdrawal',
        params: { amount, asset, username: to.username, message: to.message || undefined },
        answer,
        showSnackbarOnError: true,
      })
    : fetchConfigBuilder({
        method: 'post',
        url: '/v1/private/create-withdrawal',
        params: {
          amount: total,
          asset,
          network: to.network,
          to_address: to.address,
          to_memo: to.memo || undefined,
          ...('id' in to.travelRule
            ? { travel_rule_id: to.travelRule.id }
            : { full_name: to.travelRule.fullName, residential_address: to.travelRule.residentialAddress }),
        },
        answer,
        showSnackbarOnError: true,
      });
