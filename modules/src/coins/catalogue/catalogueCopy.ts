import { readerOf } from 'packages/network/form';
import { defaultKVStore } from 'packages/storage';
import { type Catalogue, catalogue } from './api';

const K_CACHED_WALLET_SUPPORTED_CURRENCIES = 'cached_wallet_supported_currencies';
const K_ETAG_WALLET_SUPPORTED_CURRENCIES = 'etag_wallet_supported_currencies';

/** An earlier version of the app may have written it. */
const readCatalogue = readerOf(catalogue);

/** The copy's tag in memory, as each row of a list asks for it. */
let held: string | undefined;

/** The last catalogue on this device, with the tag by which the exchange tells whether it still holds. */
export const catalogueCopy = {
  /** Empty without a copy. */
  tag(): string {
    held ??=
      (defaultKVStore.contains(K_CACHED_WALLET_SUPPORTED_CURRENCIES) &&
        defaultKVStore.getString(K_ETAG_WALLET_SUPPORTED_CURRENCIES)) ||
      '';
    return held;
  },
  read(): Catalogue | undefined {
    try {
      return readCatalogue(JSON.parse(defaultKVStore.getString(K_CACHED_WALLET_SUPPORTED_CURRENCIES) ?? ''));
    } catch {
      return undefined;
    }
  },
  write(tag: string, body: Catalogue): void {
    // On a full device the old body would stay for good beside a new tag.
    catalogueCopy.forget();
    defaultKVStore.set(K_CACHED_WALLET_SUPPORTED_CURRENCIES, JSON.stringify(body));
    if (!defaultKVStore.contains(K_CACHED_WALLET_SUPPORTED_CURRENCIES)) return;
    defaultKVStore.set(K_ETAG_WALLET_SUPPORTED_CURRENCIES, tag);
    held = tag;
  },
  forget(): void {
    held = '';
    defaultKVStore.delete(K_CACHED_WALLET_SUPPORTED_CURRENCIES);
    defaultKVStore.delete(K_ETAG_WALLET_SUPPORTED_CURRENCIES);
  },
};
