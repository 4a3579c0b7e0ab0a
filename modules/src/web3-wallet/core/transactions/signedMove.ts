import { presentCustomer } from 'packages/auth';
import { type Ask, type MoneyMove, refusal, sameCustomer } from 'packages/network';
import { SnackbarService } from 'packages/tessel-ui';
import { steadyNow } from 'packages/utils/steadyNow';
import {
  K_W3W_TRANSACTION_STATUS_CANCELLED,
  K_W3W_TRANSACTION_STATUS_CANCELLING,
  K_W3W_TRANSACTION_STATUS_FAILED,
  K_W3W_TRANSACTION_STATUS_INITIATED,
} from '../history/status';
import { custodySession } from '../session/custodySession';
import { askQuietly } from '../session/requests';
import { getTransactionDetail } from './detail';
import { isNetworksNo, refusalText } from './refusals';
import type { Prepared } from './transfers';

/** What a transaction says of its signature: it waits for one, has one, or will never get one. */
type Signed = 'waits' | 'yes' | 'never';

function byStatus(status: string): Signed {
  if (status === K_W3W_TRANSACTION_STATUS_INITIATED) return 'waits';
  const isOver = status === K_W3W_TRANSACTION_STATUS_FAILED || status === K_W3W_TRANSACTION_STATUS_CANCELLED;
  return isOver ? 'never' : 'yes';
}

/** For a signature that takes a transaction back, when asked about that transaction. */
export const byCancellation = (status: string): Signed =>
  status === K_W3W_TRANSACTION_STATUS_CANCELLING || status === K_W3W_TRANSACTION_STATUS_CANCELLED ? 'yes' : 'waits';

type SignedMove<Input> = Pick<MoneyMove<Input, Prepared, Prepared>, 'what' | 'success' | 'list' | 'goOn'> & {
  /** What must not happen twice: see `MoneyMove`. */
  name: string;
  /** Has the exchange prepare it. Nothing moves by that, and a failure is told. */
  prepare: (input: Input, ask: Ask) => Promise<Prepared>;
  /** What the input wants done, without its price and fees: by that an earlier try is known again. */
  deedOf?: (input: Input) => unknown;
  /** Reads from the status of the transaction whether it is signed. */
  isSigned?: (status: string) => Signed;
  /** What to say when it isn't signed, in place of the words of the service that looks after the keys. */
  explain?: (reason: string) => string;
};

/** How often the exchange is asked whether a transaction is signed after all: it may hear of that a moment later. */
const LOOKS = 3;
const PAUSE_MS = 1000;

/** Some chains take nothing that was prepared longer ago. */
const FRESH_MS = 60_000;

/** The kit may never say that it has ended. Then nobody knows whether it is signed, and other money goes on. */
const SIGNS_FOR_MS = 120_000;

/** What the kit is still at work on, also when nobody waits for it any more. It may be signed at any time. */
const signatures = new Set<{ transactionId: string }>();
const isBeingSigned = ({ vendor_transaction_id: id }: Prepared) =>
  [...signatures].some(({ transactionId }) => transactionId === id);

function signInTime(transactionId: string): Promise<string | undefined> {
  const signature = { transactionId };
  signatures.add(signature);
  let timer: ReturnType<typeof setTimeout>;
  const end = new Promise<never>((_, reject) => {
    timer = setTimeout(() => reject(new Error('No word of a signature')), SIGNS_FOR_MS);
  });
  const signing = custodySession
    .signTransaction(transactionId)
    .catch(String)
    .finally(() => signatures.delete(signature));
  return Promise.race([signing, end]).finally(() => clearTimeout(timer));
}

/** What was prepared and isn't signed yet, by its customer and what it is to do. It may be signed while they are away. */
const waiting = new Map<string, { made: Prepared; terms: string; at: number }>();

const entryOf = ({ dovra_transaction_id: id }: Prepared) =>
  [...waiting].find(([, { made }]) => made.dovra_transaction_id === id);

function stopWaiting(made: Prepared): void {
  const entry = entryOf(made);
  if (entry) waiting.delete(entry[0]);
}

/**
 * Money of the web3 wallet moves by a signature alone. This makes a `MoneyMove` of it, for `useMoneyRequest`:
 *
 *     export const tokenSend = signedMove<TokenTransfer>({
 *       name: 'web3Send',
 *       what: ({ amount }) => …,
 *       prepare: async (transfer, ask) => (await ask(postTokenTransferSolana(transfer))).data.data,
 *     });
 *
 * - A failure says nothing about the money: the status of the transaction does. Where it is signed, it has worked; where
 *   nobody answers, the outcome is unknown.
 * - Whoever tries again with the same input signs the same transaction, so it moves once. Input is all that the customer
 *   has agreed to, price and fees included, in plain texts and numbers. At another price it is prepared anew, unless the
 *   first one is signed after all.
 */
export function signedMove<Input>({
  prepare,
  deedOf = (input) => input,
  isSigned = byStatus,
  explain = refusalText,
  ...about
}: SignedMove<Input>): MoneyMove<Input, Prepared, Prepared> {
  const keyOf = (input: Input) => JSON.stringify([presentCustomer(), about.name, deedOf(input)]);

  const look = async (made: Prepared, ask: Ask) => {
    const { status } = (await ask(getTransactionDetail(made.dovra_transaction_id))).data.data;
    // No word is no "not signed": whoever was told that would send it again.
    if (!status) throw new Error('Nobody says how it stands');
    const signed = isSigned(status);
    if (signed !== 'waits') stopWaiting(made);
    return signed;
  };

  /** Rejects where nobody answers: then nobody knows. */
  const isSignedAfterAll = async (made: Prepared) => {
    for (let looks = 1; ; looks += 1) {
      const signed = await look(made, askQuietly).catch(() => undefined);
      if (signed === 'yes' || signed === 'never') return signed === 'yes';
      if (looks === LOOKS && signed === 'waits') return false;
      if (looks === LOOKS) throw new Error('Nobody knows whether it is signed');
      await new Promise((resolve) => setTimeout(resolve, PAUSE_MS));
    }
  };

  return {
    ...about,
    note: async (input, ask) => {
      const key = keyOf(input);
      const terms = JSON.stringify(input);
      const last = waiting.get(key);
      const isGood = last?.terms === terms && steadyNow() - last.at < FRESH_MS;
      if (last) {
        const signed = isGood || (await look(last.made, ask));
        // It gives way to a new one only when it has surely done nothing, and never will.
        if (isGood || signed === 'yes' || (signed === 'waits' && isBeingSigned(last.made))) return last.made;
      }
      const made = await prepare(input, ask);
      waiting.set(key, { made, terms, at: steadyNow() });
      return made;
    },
    request: (_, made) => async () => {
      const customer = sameCustomer();
      const reason = await signInTime(made.vendor_transaction_id);
      if (reason === undefined) stopWaiting(made);
      if (reason === undefined || (await isSignedAfterAll(made))) return made;
      // Whoever has left hears nothing.
      if (!(await customer.isBack())) throw undefined;
      // What a network has refused isn't signed again, but made anew once it is sure that nothing has come of it.
      const last = entryOf(made)?.[1];
      if (last && isNetworksNo(reason)) last.at = 0;
      const description = explain(reason);
      // Whoever has logged out and in again reads it with the name of what it was.
      if (await customer.hasStayed()) SnackbarService.show({ type: 'danger', description });
      throw refusal(description, { data: { reason: description, code: reason }, status: 200, headers: {} });
    },
    lookUp: async (_, ask, made) => ((await look(made, ask)) === 'yes' ? made : undefined),
  };
}
