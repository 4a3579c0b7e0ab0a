import { isMemoRequired, useQueryWallets, type WalletChild } from 'modules/coins/public';
import { useFetch } from 'packages/network';
import { useAskUsernameByBlockchainAddress } from 'packages/username';
import { type AddressBookContact, type ContactFilter, getContact } from './api';

/** Who a recipient is, as far as it is known. */
export type KnownRecipient = {
  /** Whom the customer has saved with exactly this username, or this address and memo. */
  contact?: AddressBookContact;
  /** Names the customer of Dovra who gets what is sent there. */
  username?: string;
};

/**
 * Whether the law still wants to know who stands behind an address: for whoever is no customer of Dovra, and for everybody
 * where a rupiah token goes to an address.
 */
export function isFillTravelRuleRequired({ contact, username }: KnownRecipient, currency = ''): boolean {
  const { full_name, residential_address } = contact?.blockchain_contact ?? {};
  return (!username || currency.includes('IDRT')) && !(full_name && residential_address);
}

/** Where customers share one address, its owner without a memo would be a stranger. */
export const hasOneOwner = (network: WalletChild | undefined, memo: string | undefined): boolean =>
  network !== undefined && (Boolean(memo) || !isMemoRequired(network));

/**
 * Finds out who a recipient is, for a step that depends on it: nothing is decided while an answer is still on its way.
 * What can't be found out counts as unknown, so that the customer is asked for it.
 */
export function useFindRecipient() {
  const askContact = useFetch(getContact);
  const askOwner = useAskUsernameByBlockchainAddress();
  const { data: wallets } = useQueryWallets(true);

  const findOwner = async (recipient: ContactFilter) => {
    if ('username' in recipient) return recipient.username;
    const { currency, memo } = recipient;
    const network = wallets?.flatMap((wallet) => wallet.wallets).find(({ tokenSymbol }) => tokenSymbol === currency);
    return hasOneOwner(network, memo) ? askOwner(recipient) : undefined;
  };
  const findContact = async (recipient: ContactFilter) => {
    const answer = await askContact(recipient);
    return answer === true ? undefined : answer.data.data;
  };

  return async (recipient: ContactFilter): Promise<KnownRecipient> => {
    const [contact, username] = await Promise.all([findContact(recipient), findOwner(recipient)]);
    return { contact, username };
  };
}
