/*
 * Keeps each customer's withdrawal addresses and usernames in one list on the account, and serves
 * routes to read, check, add, change and delete them. Adding and changing run in a fixed order:
 * find the customer, check the input, ask isProven for the codes, and only then write. When the
 * codes don't suffice, the answer carries the verification level instead of an id and the list
 * stays as it was, so the same request has to come again with codes.
 */
import { randomUUID } from 'node:crypto';
import type { FastifyInstance, FastifyRequest } from 'fastify';
import { Refusal } from '../answers.ts';
import type { Account, Exchange } from '../exchange.ts';
import { isAddressOn } from '../retail/addresses.ts';
import { type NetworkName, networks } from '../rules/networks.ts';
import { type Codes, isProven, levelOf } from './proofs.ts';
import { proCustomer } from './signed.ts';

/** Where a customer sends money from Pro: an address on a chain, or somebody's username. */
export type ProAddress = { id: string; label: string } & (
  | { username: string }
  | {
      address: string;
      asset: string;
      network: string;
      memo?: string;
      full_name: string;
      residential_address: string;
      travel_rule_id: string;
    }
);

/**
 * The type is only asserted, as nothing is checked at run time. Codes is mixed in because the
 * adding and changing routes receive their codes among the other params.
 */
const paramsOf = <Params>(request: FastifyRequest) => (request.body as { params: Params & Codes }).params;

const refuse = (code: string, en: string, id: string) => new Refusal(400, code, { en, id });

/** Addresses that customers keep in the professional area. Nothing is added or changed without codes. */
export function proAddressBook(server: FastifyInstance, exchange: Exchange) {
  const answer = (data: object) => ({ data, timestamp: exchange.clock.now() });
  // The list is made on first use and handed out itself, not as a copy, so a push on it changes
  // the account. Deleting puts a new list in its place, so a reference kept from before would be
  // stale.
  const bookOf = (account: Account) => {
    account.proAddresses ??= [];
    return account.proAddresses;
  };

  /** Addresses and usernames share their labels, as an entry is deleted by its own. */
  const checkLabel = (account: Account, label: string, id?: string) => {
    if (!label?.trim()) throw refuse('err_no_label', 'Give it a name.', 'Beri nama dulu.');
    // An entry being changed passes its own id and may keep its label. For a new one the id is
    // undefined, so every entry with that label counts. The comparison is exact: "Home" and "home"
    // are two labels.
    if (bookOf(account).some((known) => known.label === label && known.id !== id)) {
      throw refuse('err_label_taken', 'You use this name already.', 'Nama ini sudah kamu pakai.');
    }
  };
  // Requests name a network by its blockchain, while isAddressOn wants the key of the networks
  // table, so the keys are searched. A blockchain that isn't in the table makes every address
  // invalid.
  const isOn = (address: unknown, network: string) =>
    (Object.keys(networks) as NetworkName[]).some(
      (name) => networks[name].blockchain === network && isAddressOn(address, name),
    );

  server.post('/v1/fe-api/get-withdrawal-addresses', async (request) => {
    const account = proCustomer(exchange, request);
    const { asset } = paramsOf<{ asset?: string }>(request);
    const book = bookOf(account);
    // The flatMap drops username entries and lets the type checker see that the rest have an
    // address. The asset narrows the addresses only; usernames are listed whatever asset was asked
    // for. Addresses have their id renamed to address_id, while contacts keep theirs as id.
    return answer({
      withdrawal_addresses: book
        .flatMap((entry) => ('address' in entry ? entry : []))
        .filter((entry) => !asset || entry.asset === asset)
        .map(({ id, ...entry }) => ({ address_id: id, ...entry })),
      dovra_contacts: book.filter((entry) => 'username' in entry),
    });
  });

  server.post('/v1/fe-api/validate-address', async (request) => {
    proCustomer(exchange, request);
    const { address, network } = paramsOf<{ address: string; network: string }>(request);
    return answer({ is_valid: isOn(address, network) });
  });

  server.post('/v1/fe-api/add-withdrawal-address', async (request) => {
    const account = proCustomer(exchange, request);
    type Added = Record<
      'address' | 'asset' | 'full_name' | 'label' | 'memo' | 'network' | 'residential_address',
      string
    >;
    // The codes are split off here so that they don't end up in the stored entry, which takes all
    // the remaining params.
    const { otp_code, authenticator_code, ...entry } = paramsOf<Added>(request);
    checkLabel(account, entry.label);
    if (!isOn(entry.address, entry.network)) {
      throw refuse(
        'err_invalid_address',
        "This address doesn't fit its network.",
        'Alamat ini tidak cocok dengan jaringannya.',
      );
    }
    if (!isProven(exchange, account, { otp_code, authenticator_code })) {
      return answer({ verification_level: levelOf(account) });
    }
    const id = randomUUID();
    // The travel_rule_id is written after the spread, so one sent along in the request can't
    // replace it.
    bookOf(account).push({ id, ...entry, travel_rule_id: randomUUID() });
    return answer({ address_id: id });
  });

  server.post('/v1/fe-api/add-withdrawal-username', async (request) => {
    const account = proCustomer(exchange, request);
    const { label, username, ...codes } = paramsOf<{ label: string; username: string }>(request);
    checkLabel(account, label);
    // The username must match an existing account's letter for letter; this walks through all
    // accounts.
    if (![...exchange.accounts.values()].some((known) => known.username.username === username)) {
      throw refuse('err_unknown_username', 'Nobody has this username.', 'Username ini tidak ada.');
    }
    if (!isProven(exchange, account, codes)) return answer({ verification_level: levelOf(account) });
    const id = randomUUID();
    bookOf(account).push({ id, label, username });
    return answer({ contact_id: id });
  });

  server.post('/v1/fe-api/update-withdrawal-address', async (request) => {
    const account = proCustomer(exchange, request);
    type Changed = Record<'address_id' | 'full_name' | 'label' | 'residential_address', string>;
    const { address_id, label, full_name, residential_address, ...codes } = paramsOf<Changed>(request);
    // This is the stored entry itself, so the assignment below changes the book without writing it
    // back.
    const entry = bookOf(account).find(({ id }) => id === address_id);
    if (!entry) throw refuse('err_no_address', 'This address was deleted.', 'Alamat ini sudah dihapus.');
    checkLabel(account, label, address_id);
    if (!isProven(exchange, account, codes)) return answer({ verification_level: levelOf(account) });
    // For a username the && gives false, which Object.assign skips, so only its label changes. For
    // an address the owner's name and residence change too, but the address, asset and network
    // stay as they were added.
    Object.assign(entry, { label }, 'address' in entry && { full_name, residential_address });
    return answer({});
  });

  server.post('/v1/fe-api/delete-withdrawal-address', async (request) => {
    const account = proCustomer(exchange, request);
    const { label } = paramsOf<{ label: string }>(request);
    // Labels are unique within a book, so one entry goes at most. An unknown label removes nothing
    // and still gets the plain answer.
    account.proAddresses = bookOf(account).filter((entry) => entry.label !== label);
    return answer({});
  });
}
