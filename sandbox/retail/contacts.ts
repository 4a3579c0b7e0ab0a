/*
 * Keeps each account's address book: finding, listing, adding, changing and deleting contacts. The
 * contacts are an array on the account, and each handler works on the array of the signed-in
 * customer alone. New and changed contacts pass through the same checks: a name must be free, a
 * username must belong to an account, and an address must fit the network of its currency. These
 * helpers either throw a refusal or return the part to be stored.
 */
import { randomUUID } from 'node:crypto';
import type { FastifyInstance } from 'fastify';
import { payload, Refusal, signedIn, v3 } from '../answers.ts';
import type { Exchange } from '../exchange.ts';
import { isAddressOn, tokenOf } from './addresses.ts';

/** Somebody whom a customer sends to: another customer, or an address and who stands behind it. */
export type Contact = {
  id: string;
  /**
   * The id of the account that owns the address book, not of the person it points to.
   */
  user_id: string;
  contact_name: string;
  /**
   * Tells which of the two optional parts below describes the contact.
   */
  type: 'dovra_contact' | 'blockchain_contact';
  dovra_contact?: { username: string };
  blockchain_contact?: {
    address: string;
    currency: string;
    memo: string;
    full_name: string;
    residential_address: string;
  };
};

/**
 * What a request may carry, from the query or the body: the address parts lie flat beside the
 * names, and each may be absent.
 */
type Fields = { contact_name?: string; username?: string } & Partial<NonNullable<Contact['blockchain_contact']>>;

/** A customer's address book. Each name stands there once. */
export function contacts(server: FastifyInstance, exchange: Exchange) {
  const refuse = (code: string, en: string, id: string) => new Refusal(400, code, { en, id });

  // Hands the name back so that it can be used in place. Names are compared exactly, so "Ani" and
  // "ani" can stand side by side.
  const checkName = (contacts: Contact[], name: string | undefined) => {
    if (!name) throw refuse('err_contact_name', 'Give this contact a name.', 'Beri nama untuk kontak ini.');
    if (contacts.some(({ contact_name }) => contact_name === name)) {
      throw refuse(
        'err_contact_exists',
        `You already have a contact named ${name}.`,
        `Kontak bernama ${name} sudah ada.`,
      );
    }
    return name;
  };

  // A username decides alone when it is given. Otherwise address and memo must both match, and the
  // currency must be in the comma-separated list if there is one.
  const isMeant = (contact: Contact, { username, address, currency, memo = '' }: Fields) => {
    if (username) return contact.dovra_contact?.username === username;
    const own = contact.blockchain_contact;
    // Since memo defaults to a text, a contact without a blockchain part already fails the memo
    // comparison, so own is there when its currency is read.
    return own?.address === address && own?.memo === memo && (!currency || currency.split(',').includes(own!.currency));
  };

  server.get('/v3/contact', async (request) => {
    const { contacts } = signedIn(exchange, request).account;
    // No match is a normal result here and is answered with null instead of a refusal.
    return v3(contacts.find((contact) => isMeant(contact, request.query as Fields)) ?? null);
  });

  server.get('/v3/contact/list', async (request) => {
    const { contact_name, username, currency, limit } = request.query as Record<string, string | undefined>;
    // Ignores case and finds parts of words. A search text that is absent matches nothing, so the
    // caller lets everybody through itself when neither is given.
    const has = (text?: string, part?: string) => part && text?.toLowerCase().includes(part.toLowerCase());
    // Name and username are alternatives: one hit is enough. Contacts that are customers pass the
    // currency filter, having no currency. Filtering makes a new array, so sorting leaves the
    // order on the account alone.
    const found = signedIn(exchange, request)
      .account.contacts.filter(
        (contact) =>
          (!contact_name && !username) ||
          has(contact.contact_name, contact_name) ||
          has(contact.dovra_contact?.username, username),
      )
      .filter(({ blockchain_contact: own }) => !currency || !own || currency.split(',').includes(own.currency))
      .sort((one, other) => one.contact_name.localeCompare(other.contact_name));
    return v3({ contact: found.slice(0, Number(limit ?? found.length)) });
  });

  server.post('/v3/contact', async (request) => {
    const { account } = signedIn(exchange, request);
    const { contact_name, username, ...address } = payload(request) as Fields;
    // Both checks run while the object is being built, so a refusal comes before anything is added
    // to the account.
    const contact = {
      id: randomUUID(),
      user_id: account.id,
      contact_name: checkName(account.contacts, contact_name),
      ...(username ? ofCustomer(username) : ofAddress(address)),
    } as Contact;
    account.contacts.push(contact);
    return v3(contact);
  });

  // Looks through the accounts for the exact username and returns the type together with its part,
  // ready to be merged into a contact.
  const ofCustomer = (username: string) => {
    if (![...exchange.accounts.values()].some((account) => account.username.username === username)) {
      throw refuse('err_username_not_found', 'Nobody on Dovra has this username.', 'Username ini tidak ada di Dovra.');
    }
    return { type: 'dovra_contact', dovra_contact: { username } };
  };

  // The currency leads to a network through tokenOf, and the address is checked against that
  // network. Absent fields are stored as empty texts.
  const ofAddress = ({ address = '', currency = '', memo = '', full_name = '', residential_address = '' }: Fields) => {
    if (!isAddressOn(address, tokenOf(exchange, currency).network.name)) {
      throw refuse('err_invalid_address', 'This is no address of that network.', 'Alamat ini bukan dari jaringan itu.');
    }
    const blockchain_contact = { address, currency, memo, full_name, residential_address };
    return { type: 'blockchain_contact', blockchain_contact };
  };

  server.patch('/v3/contact/:id', async (request) => {
    const { contacts } = signedIn(exchange, request).account;
    const contact = contacts.find(({ id }) => id === (request.params as { id: string }).id);
    if (!contact) throw refuse('err_not_found', "We couldn't find this contact.", 'Kontak tidak ditemukan.');
    const { contact_name, username, blockchain_contact } = payload(request) as Fields &
      Pick<Contact, 'blockchain_contact'>;
    // The contact itself is left out of the comparison, so sending its present name again is no
    // clash.
    const others = contacts.filter((other) => other !== contact);
    if (contact_name) contact.contact_name = checkName(others, contact_name);
    // For an address contact the stored fields come first and the sent ones override them, so a
    // request needs only what changes. The merged whole is checked again: a new currency is
    // refused if the old address doesn't fit its network.
    if (username) Object.assign(contact, ofCustomer(username));
    else if (contact.blockchain_contact)
      Object.assign(contact, ofAddress({ ...contact.blockchain_contact, ...blockchain_contact }));
    return v3(contact);
  });

  server.delete('/v3/contact', async (request) => {
    const { account } = signedIn(exchange, request);
    // Names are unique in the book, so at most one contact goes. A name that isn't there changes
    // nothing and still succeeds.
    account.contacts = account.contacts.filter(({ contact_name }) => contact_name !== payload(request).contact_name);
    return v3({});
  });
}
