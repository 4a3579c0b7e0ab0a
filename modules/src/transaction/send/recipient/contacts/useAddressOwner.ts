import { useQueryWalletChild } from 'modules/coins/public';
import { useQueryUsernameByBlockchainAddress } from 'packages/username';
import type { BlockchainContact } from './api';
import { hasOneOwner } from './useFindRecipient';

/** The customer of Dovra who gets what is sent to an address, as far as the exchange tells it. */
export function useAddressOwner({ address = '', currency = '', memo }: Partial<BlockchainContact>) {
  const network = useQueryWalletChild({ tokenSymbol: currency });
  const isAsked = address !== '' && hasOneOwner(network, memo);
  return useQueryUsernameByBlockchainAddress({ address, currency, memo }, isAsked).data?.data.payload ?? undefined;
}
