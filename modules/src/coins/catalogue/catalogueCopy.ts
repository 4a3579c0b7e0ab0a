import { readerOf } from 'packages/network/form';
import { defaultKVStore } from 'packages/storage';
import { type Catalogue, catalogue } from './api';

const K_CACHED_WALLET_SUPPORTED_CURRENCIES = 'cached_wallet_supported_currencies';
const K_ETAG_WALLET_SUPPORTED_CURRENCIES = 'etag_wallet_supported_currencies';
const K_CACHED_WALLET_SUPPORTED_CURRENCIES_UPCOMING = 'cached_wallet_supported_currencies_upcoming';
const K_ETAG_WALLET_SUPPORTED_CURRENCIES_UPCOMING = 'etag_wallet_supported_currencies_upcoming';

/** An earlier version of the app may have written it. */
const readCatalogue = readerOf(catalogue);

/**
 * The last catalogue on this device, with the tag by which the exchange tells whether it still holds. The tag is kept in
 * memory, as each row of a list asks for it.
 */
function catalogueCopy(bodyKey: string, tagKey: string) {
  let held: string | undefined;
  const forget = () => {
    held = '';
    defaultKVStore.delete(bodyKey);
    defaultKVStore.delete(tagKey);
  };
  return {
    /** Empty without a copy. */
    tag(): string {
      held ??= (defaultKVStore.contains(bodyKey) && defaultKVStore.getString(tagKey)) || '';
      return held;
    },
    read(): Catalogue | undefined {
      try {
        return readCatalogue(JSON.parse(defaultKVStore.getString(bodyKey) ?? ''));
      } catch {
        return undefined;
      }
    },
    write(tag: string, body: Catalogue): void {
      try {
        // In this order: an old tag beside a new body only costs a request, the reverse would bring the old body for good.
        defaultKVStore.set(bodyKey, JSON.stringify(body));
        defaultKVStore.set(tagKey, tag);
        held = tag;
      } catch {
        // The device is full.
        forget();
      }
    },
    forget,
  };
}

const listed = catalogueCopy(K_CACHED_WALLET_SUPPORTED_CURRENCIES, K_ETAG_WALLET_SUPPORTED_CURRENCIES);
const withUpcoming = catalogueCopy(
  K_CACHED_WALLET_SUPPORTED_CURRENCIES_UPCOMING,
  K_ETAG_WALLET_SUPPORTED_CURRENCIES_UPCOMING,
);

export const copyOf = (isAllowUpcoming: boolean) => (isAllowUpcoming ? withUpcoming : listed);
