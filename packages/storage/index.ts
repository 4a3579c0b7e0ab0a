export type { KeyValueStore } from 'packages/platform/keyValueStore';
export { AppAsyncStorage, Storage } from './AppAsyncStorage';
export { customerMemory, customerStore, forgetCustomer, whenCustomerLeaves } from './customer';
export { customerKey } from './customerKey';
export { defaultKVStore } from './defaultKVStore';
export { type EncryptedKeyValueStore, encryptedKVStore } from './encryptedKVStore';
export { K_STORAGE_USER_DEVICE_ID, K_STORAGE_USER_EMAIL } from './keys';
export { saveNothingMore } from './saveNothingMore';
