import { request, silently } from 'packages/network';
import { type Formed, maybe, oneOf, orNull, text } from 'packages/network/form';

export const K_CONTACT_TYPE_DOVRA = 'dovra_contact';
export const K_CONTACT_TYPE_BLOCKCHAIN = 'blockchain_contact';
/** Made on the device: stands for the addresses of the customer's own web3 wallet. */
export const K_CONTACT_TYPE_WEB3 = 'web3';

/** An address outside of Dovra, or of a customer who is known by it alone. */
const blockchainAddress = {
  address: text,
  /** The `tokenSymbol` of a network: names currency and network together. */
  currency: text,
  memo: maybe(text),
};
export type BlockchainAddress = Formed<typeof blockchainAddress>;

/** With who stands behind the address, which the law asks for. */
const blockchainContact = { ...blockchainAddress, full_name: maybe(text), residential_address: maybe(text) };
export type BlockchainContact = Formed<typeof blockchainContact>;

/** Somebody whom the customer has saved: another customer, or an address. */
const addressBookContact = {
  id: text,
  user_id: maybe(text),
  type: oneOf(K_CONTACT_TYPE_DOVRA, K_CONTACT_TYPE_BLOCKCHAIN, K_CONTACT_TYPE_WEB3),
  /** No two contacts of a customer share one. */
  contact_name: text,
  /** Without a username the contact is an address. */
  dovra_contact: maybe({ username: maybe(text) }),
  blockchain_contact: maybe(blockchainContact),
};
export type AddressBookContact = Formed<typeof addressBookContact>;

/** Who is asked about: a username, or an address. */
export type ContactFilter = { username: string } | BlockchainAddress;

export type NewContact = { contact_name: string } & ({ username: string } | BlockchainContact);
export type ContactChanges = Pick<AddressBookContact, 'id'> & {
  contact_name?: string;
  blockchain_contact?: Partial<BlockchainContact>;
};

export type ContactListFilter = { contact_name?: string; username?: string; currency?: string; limit?: number };

export const getContact = (params: ContactFilter) =>
  silently(
    request({
      url: '/v3/contact',
      params,

      // Nobody saved comes as an empty record, or as none.
      answer: { data: maybe(addressBookContact) },
    }),
  );

export const getContacts = (params: ContactListFilter) =>
  request({
    url: '/v3/contact/list',
    params,
    showSnackbarOnError: false,
    answer: { data: orNull({ contact: maybe([addressBookContact]) }) },
  });

export const createContact = (contact: NewContact) =>
  request({
    method: 'POST',
    url: '/v3/contact',
    data: { payload: contact },
    isLookedUp: true,
    answer: { data: addressBookContact },
  });

export const updateContact = ({ id, ...changes }: ContactChanges) =>
  request({
    method: 'PATCH',
    url: `/v3/contact/${encodeURIComponent(id)}`,
    data: { payload: changes },
    isLookedUp: true,
    answer: { data: addressBookContact },
  });
