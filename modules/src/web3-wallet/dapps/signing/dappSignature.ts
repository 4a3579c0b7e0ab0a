import { type Prepared, signedMove } from 'modules/web3-wallet/core/public';
import i18n from 'packages/i18n';
import { type EvmMessage, postMessageEVM, postMessageSolana, type SolanaMessage } from './requests';

/** What the customer has agreed to. */
export type DappSigning = {
  /** Names the site that asks for the signature. */
  host: string;
} & (
  | { kind: 'transaction'; made: Prepared }
  | { kind: 'messageSolana'; message: SolanaMessage }
  | { kind: 'messageEVM'; message: EvmMessage }
);

/** A signature that a dapp has asked for. */
export const dappSignature = signedMove<DappSigning>({
  name: 'dappSignature',
  what: ({ host }) => i18n.t('money.dapp_signature.label', { host }),
  prepare: async (signing, ask) => {
    // It was made ready before the customer read what it does.
    if (signing.kind === 'transaction') return signing.made;
    const { kind, message } = signing;
    return (await ask(kind === 'messageEVM' ? postMessageEVM(message as EvmMessage) : postMessageSolana(message))).data
      .data;
  },
});
