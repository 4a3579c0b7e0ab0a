import type { PerpsInstrument } from 'modules/pro/core/public';
import type { ComponentRef, RefObject } from 'react';
import type { TextInput } from 'react-native';
import { type StoreApi, useStore } from 'zustand';
import type { Assets } from './checks';
import type { PerpsEntry, Rules } from './entry';

type Field = RefObject<ComponentRef<typeof TextInput> | null>;

/**
 * What the rows of the form share. The order lies in a store of its own: a key draws the field that it changes, and no
 * others, while the market speaks twenty times a second.
 */
export type FormState = {
  entry: StoreApi<PerpsEntry>;
  change: (next: (last: PerpsEntry) => PerpsEntry) => void;
  instrument: PerpsInstrument;
  rules: Rules;
  assets: Assets;
  /** The form and the lists that open in it are as wide. */
  width: number | undefined;
  fields: Record<'price' | 'size' | 'stopPrice', Field>;
};

/** The part of the order that a row shows. */
export const useEntry = <Part>({ entry }: FormState, read: (entry: PerpsEntry) => Part): Part => useStore(entry, read);
