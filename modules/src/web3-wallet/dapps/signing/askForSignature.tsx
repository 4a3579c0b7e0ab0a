import i18n from 'packages/i18n';
import { moveInTurn, sameCustomer } from 'packages/network';
import { BottomSheetService, SnackbarService } from 'packages/tessel-ui';
import { fetchWithRetries } from 'packages/utils/fetchWithRetries';
import { SignMessageSheet } from '../sheets/SignMessageSheet';
import { SignTransactionSheet } from '../sheets/SignTransactionSheet';
import { askInTurn } from '../who/askInTurn';
import type { Dapp } from '../who/dapp';
import { type DappSigning, dappSignature } from './dappSignature';
import { trackSigned } from './trackSigned';
import { type Preview, readSignature, type Wanted, type Work, workFor } from './work';

export type SignatureRequest = Wanted & {
  dapp: Dapp;
  /** Whom refusals are counted for, where that isn't the host. */
  asker?: string;
  /** Aborted once nobody waits for the answer: its sheet goes, and nothing is signed. After the PIN it changes nothing. */
  signal?: AbortSignal;
  /**
   * Called when the signature is about to be made. From then on the same request must never be asked again, whatever
   * becomes of the app: `followSignature` finds out what has come of this one.
   */
  onSigning?: (id: string) => void;
};

export type SignatureOutcome =
  /** A hash for transactions on EVM chains, hexadecimal digits for messages there, and Base64 on Solana. */
  | { is: 'signed'; signature: string }
  /** The customer has said no, or has left. */
  | { is: 'refused' }
  /** Nothing is signed, or nobody knows. */
  | { is: 'failed' };

/** Said yes to. `isCertain` is false as long as nobody knows whether it is signed. */
type Signed = { is: 'signed'; id: string; isCertain: boolean; customer: Customer; preview?: Preview };
type Customer = ReturnType<typeof sameCustomer>;

const FAILED = { is: 'failed' } as const;
const REFUSED = { is: 'refused' } as const;

/** Signatures come with the next blocks; after a quarter of an hour no dapp waits for them. */
const LATE = { maxRetries: 90, waitSeconds: 10 };

/**
 * Waits for the signature of what has been signed, or may have been. Behind the lock it waits for the customer: a dapp that
 * heard of a failure would ask for the same money again.
 */
export async function followSignature(
  kind: Wanted['kind'],
  id: string,
  customer: Customer = sameCustomer(),
): Promise<SignatureOutcome> {
  let hasLeft = false;
  const search = {
    async retryableFunction() {
      hasLeft = !(await customer.isBack());
      return hasLeft ? '' : readSignature(kind, id);
    },
    isValidResponse: (signature?: string) => Boolean(signature) || hasLeft,
  };
  const signature = (await fetchWithRetries(search)) || (await fetchWithRetries({ ...search, ...LATE }));
  return signature ? { is: 'signed', signature } : FAILED;
}

/** Signs it as all money moves: once, and its outcome is looked for where the answer is lost. */
async function sign(signing: DappSigning, onSigning?: (id: string) => void): Promise<Signed | typeof FAILED> {
  const customer = sameCustomer();
  let id = '';
  const move: typeof dappSignature = {
    ...dappSignature,
    async note(input, ask) {
      const made = await dappSignature.note!(input, ask);
      id = made.dovra_transaction_id;
      onSigning?.(id);
      return made;
    },
  };
  const { is } = await moveInTurn(move, async () => signing);
  return is === 'done' || is === 'unknown' ? { is: 'signed', id, isCertain: is === 'done', customer } : FAILED;
}

type Decision = { is: 'confirmed'; preview?: Preview } | typeof REFUSED | typeof FAILED;

/** However the sheet ends, there is one decision. */
async function showSheet(dapp: Dapp, work: Work, over: AbortSignal): Promise<Decision> {
  const preview = 'prepare' in work ? work.prepare() : undefined;
  // Told by the request that has failed; the sheet closes by it.
  preview?.catch(() => {});
  const decision = await BottomSheetService.ask<Decision>({
    signal: over,
    renderContent: ({ close, answer }) =>
      'message' in work ? (
        <SignMessageSheet
          dapp={dapp}
          message={work.message}
          signed={work.signed}
          onConfirm={() => answer({ is: 'confirmed' })}
          onReject={close}
        />
      ) : (
        <SignTransactionSheet
          dapp={dapp}
          preview={preview!}
          onConfirm={(preview) => answer({ is: 'confirmed', preview })}
          onFailed={() => answer(FAILED)}
          onReject={close}
        />
      ),
  });
  return decision ?? REFUSED;
}

/**
 * The one road of a dapp's request: in its turn the customer reads what is wanted, slides, types the PIN, and it is signed.
 * There is always exactly one outcome.
 */
export async function askForSignature({
  dapp,
  asker = dapp.host,
  signal,
  onSigning,
  ...wanted
}: SignatureRequest): Promise<SignatureOutcome> {
  const work = workFor(dapp, wanted);
  if (!work) return FAILED;
  const decided = await askInTurn<Signed | typeof REFUSED | typeof FAILED>({
    asker,
    signal,
    isRefusal: ({ is }) => (is === 'failed' ? undefined : is === 'refused'),
    async ask(over, withPin) {
      const decision = await showSheet(dapp, work, over);
      if (decision.is !== 'confirmed') return decision;
      const { preview } = decision;
      const signed = (await withPin(() => sign(work.signing(preview), onSigning))) ?? REFUSED;
      return signed.is === 'signed' ? { ...signed, preview } : signed;
    },
  });
  if (decided?.is !== 'signed') return decided ?? REFUSED;

  const { id, isCertain, customer, preview } = decided;
  if (isCertain) {
    if (preview) SnackbarService.show({ type: 'success', description: i18n.t('web3.transact.confirmed.snackbar') });
    trackSigned(dapp, wanted, preview);
  }
  return followSignature(wanted.kind, id, customer);
}
