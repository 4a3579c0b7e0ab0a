import { toBase64 } from '../bytes';
import type { SolanaTransaction } from './transaction';

/**
 * A transaction as the exchange wants it described beside its bytes. All of it is read from these: what a dapp says of its
 * own transaction could be about another one.
 */
export function inFields({ accounts, signatures, recentBlockhash, instructions, hasTables }: SolanaTransaction) {
  return {
    fee_payer: accounts[0]!.address,
    recent_blockhash: recentBlockhash,
    signatures: signatures.map((signature, index) => ({
      public_key: accounts[index]!.address,
      signature: signature.some((byte) => byte !== 0) ? toBase64(signature) : '',
    })),
    ...(!hasTables && {
      instructions: instructions.map(({ program, data, accounts: places }) => ({
        program_id: program,
        data: toBase64(data),
        keys: places.flatMap((place) => {
          const account = accounts[place];
          return account
            ? { pubkey: account.address, is_signer: account.isSigner, is_writable: account.isWritable }
            : [];
        }),
      })),
    }),
  };
}
