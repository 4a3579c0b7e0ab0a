import { useQueryWalletByTokenSymbol, useQueryWalletChild } from 'modules/coins/public';
import {
  type AddressBookContact,
  K_CONTACT_TYPE_DOVRA,
  useAddressOwner,
} from 'modules/transaction/send/recipient/public';

/** What is known of a contact besides its own record. */
export function useContact({ type, blockchain_contact }: AddressBookContact) {
  const { currency = '' } = blockchain_contact ?? {};
  const isDovra = type === K_CONTACT_TYPE_DOVRA;
  const owner = useAddressOwner(isDovra ? {} : (blockchain_contact ?? {}));
  return {
    isDovra,
    wallet: useQueryWalletByTokenSymbol({ tokenSymbol: currency }),
    network: useQueryWalletChild({ tokenSymbol: currency }),
    /** The customer of Dovra whose address it is. */
    owner: owner?.username,
  };
}
