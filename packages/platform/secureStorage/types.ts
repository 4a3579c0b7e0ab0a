export type FileKey = {
  /** ASCII characters, at least 32. */
  key: string;
  /** It was made just now: whatever lies in the file was locked with one that is lost. */
  isNew?: boolean;
  /** What the file was locked with until now. It stays until all that lies there is locked anew. */
  former?: { key: string; forget: () => void };
};

/** Keeps the key to the app's encrypted file where a copy of that file doesn't bring it along. */
export interface SecureStorage {
  /** Comes before the first question for the key, where that has to be waited for. */
  open(): Promise<void> | undefined;
  getFileKey(): FileKey;
}
