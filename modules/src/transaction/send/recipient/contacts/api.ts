import type { FetchConfig, SilentFetchConfig } from 'packages/network';

export const K_CONTACT_TYPE_DOVRA = 'dovra_contact';
export const K_CONTACT_TYPE_BLOCKCHAIN = 'blockchain_contact';
/** Made on the device: stands for the addresses of the customer's own web3 wallet. */
export const K_CONTACT_TYPE_WEB3 = 'web3';

/** An address outside of Dovra, or of a customer who is known by it alone. */
export type BlockchainAddress = {
  address: string;
  /** The `tokenSymbol` of a network: names currency and network together. */
  currency: string;
  memo?: string;
};

/** With who stands behind the address, which the law asks for. */
export type BlockchainContact = BlockchainAddress & { full_name?: string; residential_address?: string };

/** Somebody whom the customer has saved: another customer, or an address. */
export type AddressBookContact = {
  id: string;
  user_id?: string;
  type: typeof K_CONTACT_TYPE_DOVRA | typeof K_CONTACT_TYPE_BLOCKCHAIN | typeof K_CONTACT_TYPE_WEB3;
  /** No two contacts of a customer share one. */
  contact_name: string;
  /** Without a username the contact is an address. */
  dovra_contact?: { username?: string } | null;
  blockchain_contact?: BlockchainContact | null;
};

/** Who is asked about: a username, or an address. */
export type ContactFilter = { username: string } | BlockchainAddress;

export type NewContact = { contact_name: string } & ({ username: string } | BlockchainContact);
export type ContactChanges = Pick<AddressBookContact, 'id'> & {
  contact_name?: string;
  blockchain_contact?: Partial<BlockchainContact>;
};

export type ContactListFilter = { contact_name?: string; username?: string; currency?: string; limit?: number };

export const getContact = (
  params: ContactFilter,
): SilentFetchConfig<{ data?: Partial<AddressBookContact> | null }> => ({
  url: '/v3/contact',
  params,
  silent: true,
});

export const getContacts = (
  params: ContactListFilter,
): FetchConfig<{ data?: { contact?: AddressBookContact[] | null } | null }> => ({
  url: '/v3/contact/list',
  params,
  showSnackbarOnError: false,
});

export const createContact = (contact: NewContact): FetchConfig<{ data: AddressBookContact }> => ({
  method: 'POST',
  url: '/v3/contact',
  data: { payload: contact },
  isLookedUp: true,
});

export const updateContact = ({ id, ...changes }: ContactChanges): FetchConfig<{ data: AddressBookContact }> => ({
  method: 'PATCH',
  url: `/v3/contact/${encodeURIComponent(id)}`,
  data: { payload: changes },
});
