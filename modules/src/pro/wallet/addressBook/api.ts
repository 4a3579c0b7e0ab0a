import { fetchConfigBuilder } from 'modules/pro/core/public';
import { type Formed, flag, maybe, or, type Reader, text } from 'packages/network/form';

/** Goes back to the exchange as it came. */
const id: Reader<number | string> = (value) =>
  typeof value === 'number' || typeof value === 'string' ? value : undefined;

/** An address outside of the exchange, for one asset on one network. */
const savedAddress = {
  address_id: id,
  label: text,
  address: text,
  asset: text,
  network: or(text, ''),
  memo: maybe(text),
  full_name: or(text, ''),
  residential_address: or(text, ''),
  travel_rule_id: maybe(id),
};
/** Somebody on Dovra. */
const savedUsername = { id, label: text, username: text };

/** No two entries share a label, of whichever kind they are: the exchange deletes by it. */
export type ProAddressBookEntry = Formed<typeof savedAddress> | Formed<typeof savedUsername>;

export type NewAddress = Pick<
  Formed<typeof savedAddress>,
  'label' | 'address' | 'asset' | 'network' | 'full_name' | 'residential_address'
> & { memo: string };
export type NewUsername = { label: string; username: string };
export type EntryChanges = { address_id: number | string; label: string } & Pick<
  NewAddress,
  'full_name' | 'residential_address'
>;

/** Where the answer is lost, the book tells what has come of it. */
const change = (url: string, params: Record<string, unknown>) => ({
  ...fetchConfigBuilder({ method: 'post', url, params, showSnackbarOnError: true }),
  isLookedUp: true,
});

export const getEntries = (asset?: string) =>
  fetchConfigBuilder({
    method: 'post',
    url: '/v1/fe-api/get-withdrawal-addresses',
    params: asset ? { asset } : {},
    answer: { withdrawal_addresses: maybe([savedAddress]), dovra_contacts: maybe([savedUsername]) },
  });

export const addAddress = (entry: NewAddress) => change('/v1/fe-api/add-withdrawal-address', entry);
export const addUsername = (entry: NewUsername) => change('/v1/fe-api/add-withdrawal-username', entry);
export const updateEntry = (changes: EntryChanges) => change('/v1/fe-api/update-withdrawal-address', changes);
export const deleteEntry = (label: string) => change('/v1/fe-api/delete-withdrawal-address', { label });

export const validateAddress = (place: { address: string; asset: string; network: string }) =>
  fetchConfigBuilder({ method: 'post', url: '/v1/fe-api/validate-address', params: place, answer: { is_valid: flag } });
