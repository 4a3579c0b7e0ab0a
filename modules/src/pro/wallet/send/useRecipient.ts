/*
 * Keeps one entry as state and derives customer, network, memo, address and verdict from it on
 * each render, so these can't drift apart. The entry is written through change, which merges, and
 * choose, which replaces.
 */
import { isMemoRequired } from 'modules/coins/public';
import { useQueryNetworkReference } from 'modules/pro/shared/public';
import { useQueryDovraUsernameMe } from 'packages/username';
import { useSettled } from 'packages/utils/useSettled';
import { useState } from 'react';
import type { ProAddressBookEntry } from '../addressBook/api';
import { useQueryIsAddressValid, useQueryProAddressBook } from '../addressBook/queries';
import { isMeantAsUsername, useCustomerNamed } from './useCustomerNamed';

const nobody = { typed: '', network: undefined as string | undefined, memo: '', hasNoMemo: false };
type Entry = typeof nobody & {
  /** Out of the address book. Whoever changes anything of it means somebody else. */
  saved?: ProAddressBookEntry;
};

/**
 * A contact saved without a memo comes with hasNoMemo set; otherwise the form would ask for a memo
 * that the contact never had.
 */
const entryOf = (saved: ProAddressBookEntry): Entry =>
  'username' in saved
    ? { ...nobody, typed: saved.username, saved }
    : { typed: saved.address, network: saved.network, memo: saved.memo ?? '', hasNoMemo: !saved.memo, saved };

/** Who gets an asset: what is typed, network and known of them. */
export function useRecipient(asset: string) {
  const [entry, setEntry] = useState<Entry>(nobody);
  const { saved, hasNoMemo } = entry;
  const typed = entry.typed.trim();

  // A saved recipient is known already, and an empty text asks nothing.
  const named = useCustomerNamed(saved ? '' : typed);
  const me = useQueryDovraUsernameMe().data?.data.payload?.username;
  const customer = saved && 'username' in saved ? saved : named.is === 'found' ? named : undefined;

  const networks = useQueryNetworkReference({ asset, enabled: true });
  // A sole network is taken without asking; with two or more there is none until the customer
  // chooses.
  const [only, another] = networks.data ?? [];
  const network = entry.network ?? (another ? undefined : only?.name);
  const canHaveMemo = network !== undefined && isMemoRequired({ blockchain: network });
  const memo = canHaveMemo && !hasNoMemo ? entry.memo.trim() : '';

  // Emptied for customers and for anything that begins with @, so that neither gets an address
  // verdict.
  const address = customer || isMeantAsUsername(typed) ? '' : typed;
  const settled = useSettled(address);
  const check = useQueryIsAddressValid({ address: settled && address, asset, network: network ?? '' });
  // The verdict is of this address on this network, or there is none.
  const isValid = address && network && settled === address ? check.data : undefined;

  const { data: book } = useQueryProAddressBook();
  // Finds the label of a recipient who was typed but is in the address book. An address has to
  // agree in asset, network and memo too, because one address with another memo may be somebody
  // else.
  const isSame = (known: ProAddressBookEntry) =>
    customer
      ? 'username' in known && known.username === customer.username
      : 'address' in known &&
        known.asset === asset &&
        known.address === address &&
        known.network === network &&
        (known.memo ?? '') === memo;

  return {
    entry,
    /** Another text, network or memo ends the choice of a saved recipient. */
    change: (changes: Partial<typeof nobody>) => setEntry((before) => ({ ...before, ...changes, saved: undefined })),
    choose: (contact: ProAddressBookEntry) => setEntry(entryOf(contact)),
    named,
    customer,
    isOwnUsername: customer !== undefined && customer.username === me,
    address,
    networks,
    network,
    canHaveMemo,
    memo,
    isMemoMissing: canHaveMemo && !hasNoMemo && !memo,
    check,
    isValid,
    label: saved?.label ?? (typed ? book?.find(isSame)?.label : undefined),
  };
}

export type RecipientEntry = ReturnType<typeof useRecipient>;
