import { type Formed, text } from 'packages/network/form';
import { randomUUID } from 'packages/platform/random';
import { cancellationGas } from '../fees/paidFees';
import { web3Request } from '../session/requests';

/** A transaction that would take the place of another, and what it would cost. It is carried out once it is signed. */
const cancellation = { vendor_transaction_id: text, gas: cancellationGas };
export type W3WCancellation = Formed<typeof cancellation>;

export const postCancellation = (of: { transaction_id: string; wallet_id: string }) =>
  web3Request({
    url: '/v3/web3wallet/transaction/cancellation',
    method: 'post',
    data: { payload: { ...of, idempotency_key: randomUUID() } },
    answer: { data: cancellation },
  });
