import { useQueryWalletByTokenSymbol, useQueryWalletChild } from 'modules/coins/public';
import { type AddressBookContact, K_CONTACT_TYPE_DOVRA } from 'modules/transaction/send/recipient/public';
import { useQueryUsernameByBlockchainAddress } from 'packages/username';

/** What is known of a contact besides its own record. */
export function useContact({ type, blockchain_contact }: AddressBookContact) {
  const { address = '', currency = '', memo } = blockchain_contact ?? {};
  const isDovra = type === K_CONTACT_TYPE_DOVRA;
  const owner = useQueryUsernameByBlockchainAddress(
    { address, currency, memo },
    !isDovra && address !== '' && !currency.includes('IDRT'),
  );
  return {
    isDovra,
    wallet: useQueryWalletByTokenSymbol({ tokenSymbol: currency }),
    network: useQueryWalletChild({ tokenSymbol: currency }),
    /** The customer of Dovra whose address it is. */
    owner: isDovra ? undefined : owner.data?.data.payload?.username,
  };
}
