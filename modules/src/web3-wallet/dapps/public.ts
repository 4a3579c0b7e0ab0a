/**
 * What dapps may ask of a customer's wallet, wherever they run. A dapp is a stranger: it gets what the customer has read
 * and confirmed, once.
 *
 * - **A signature** takes one road, whoever asks:
 *
 *       const outcome = await askForSignature({ dapp, signal, kind: 'messageSolana', message });
 *       answer(outcome.is === 'signed' ? { signature: outcome.signature } : refusal);
 *
 *   It waits for its turn in the queue of `packages/prompts`, shows what is wanted, asks for the PIN, signs as
 *   all money moves and waits for the signature. There is always one outcome, however the sheet ends. Abort `signal` when
 *   nobody waits any more: the page was closed, the connection has ended. What can't be read, and a message that is really
 *   a transaction, fails without a sheet.
 * - **Any other question** of a dapp goes through `askInTurn`, with `DappHead` on top of its sheet.
 * - **Who asks** is a `Dapp`: its name is its own word, its host is not. Write names and texts with `showHidden`.
 * - **Bytes** come as Base64, base58 and hexadecimal digits: `bytes.ts` reads and writes them, and gives nothing for what
 *   can't be read. `readSolanaTransaction` reads whole transactions.
 */

export * from './bytes';
export { DappHead, nameOf } from './sheets/DappHead';
export {
  askForSignature,
  followSignature,
  type SignatureOutcome,
  type SignatureRequest,
} from './signing/askForSignature';
export type { EvmTransaction, Wanted } from './signing/work';
export { readSolanaTransaction } from './solana/transaction';
export { askInTurn } from './who/askInTurn';
export { type Dapp, hostOf, showHidden } from './who/dapp';
