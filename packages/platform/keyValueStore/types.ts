/** Answers at once, so that screens can read while they render. A key is read with the type it was written with. */
export interface KeyValueStore {
  set(key: string, value: string | boolean | number): void;
  getString(key: string): string | undefined;
  getBoolean(key: string): boolean | undefined;
  getNumber(key: string): number | undefined;
  contains(key: string): boolean;
  delete(key: string): void;
  getAllKeys(): string[];
  clearAll(): void;
  /** Calls back at every change, with its key, until the returned function is called. */
  subscribe(listener: (key: string) => void): () => void;
}

export interface StoreFile {
  id: string;
  /** Encrypts the file: 32 ASCII characters, or up to 16 in files of earlier versions. */
  encryptionKey?: string;
}

/** The part of a store that a cache of texts works with. */
export interface CacheStore {
  set(key: string, text: string): void;
  getString(key: string): string | undefined;
  delete(key: string): void;
}
