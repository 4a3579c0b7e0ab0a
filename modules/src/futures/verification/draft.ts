/*
 * Keeps a form in progress on the device: the answers in the encrypted store, the name of the last
 * page in the default one. Both are deleted together, so no page outlives its answers.
 */
import { readerOf } from 'packages/network/form';
import { defaultKVStore, encryptedKVStore } from 'packages/storage';
import { type PerpsKYCRecord, perpsKYCRecord } from '../kyc/record';
import { K_STORAGE_PERPS_KYC_DRAFT_DATA, K_STORAGE_PERPS_KYC_LAST_STEP } from '../kyc/storageKeys';
import type { PerpsKYCPayload } from './answers';

const read = readerOf(perpsKYCRecord);

/** What the customer has entered so far. */
export function readPerpsKYCDraft(): PerpsKYCRecord | undefined {
  try {
    // Missing answers are parsed as null. Text that can't be parsed or read ends in the catch, so
    // a damaged draft counts as none.
    return read(JSON.parse(encryptedKVStore.getString(K_STORAGE_PERPS_KYC_DRAFT_DATA) ?? 'null'));
  } catch {
    return undefined;
  }
}

export const savePerpsKYCDraft = (payload: PerpsKYCPayload): void =>
  encryptedKVStore.set(K_STORAGE_PERPS_KYC_DRAFT_DATA, JSON.stringify(payload));

export const readLastPage = () => defaultKVStore.getString(K_STORAGE_PERPS_KYC_LAST_STEP);
export const saveLastPage = (page: string): void => defaultKVStore.set(K_STORAGE_PERPS_KYC_LAST_STEP, page);

export function deletePerpsKYCDraft(): void {
  encryptedKVStore.delete(K_STORAGE_PERPS_KYC_DRAFT_DATA);
  defaultKVStore.delete(K_STORAGE_PERPS_KYC_LAST_STEP);
}
