/**
 * Keys that lie in this browser's own database. The browser works with them and hands none out: what they have made is
 * worth nothing anywhere else.
 */
const DATABASE = 'dovra-keys';
const STORE = 'keys';

/** A connection for each step: browsers on phones cut those that rest in the background. */
function use<Result>(mode: IDBTransactionMode, step: (store: IDBObjectStore) => IDBRequest<Result>) {
  return new Promise<Result>((resolve, reject) => {
    const opening = indexedDB.open(DATABASE, 1);
    opening.onupgradeneeded = () => void opening.result.createObjectStore(STORE);
    opening.onerror = () => reject(opening.error);
    opening.onsuccess = () => {
      const database = opening.result;
      try {
        const transaction = database.transaction(STORE, mode);
        const request = step(transaction.objectStore(STORE));
        transaction.oncomplete = () => resolve(request.result);
        transaction.onabort = () => reject(transaction.error ?? request.error);
      } catch (error) {
        // Private windows of some browsers take no keys, and say so right here.
        reject(error);
      }
      database.close();
    };
  });
}

/** Some browsers never answer until the page is loaded anew. Every start and log-in would wait for them. */
const PATIENCE_MS = 2000;
let isSilent = false;

async function inStore<Result>(...work: Parameters<typeof use<Result>>): Promise<Result> {
  let late: ReturnType<typeof setTimeout> | undefined;
  const silence = new Promise<never>((_, reject) => {
    const giveUp = () => {
      isSilent = true;
      reject(new Error('The database of this browser does not answer'));
    };
    if (isSilent) giveUp();
    // In two parts: an answer may have come while a slow phone was busy, and is then heard between them.
    else late = setTimeout(() => (late = setTimeout(giveUp, PATIENCE_MS / 2)), PATIENCE_MS / 2);
  });
  try {
    return await Promise.race([silence, use(...work)]);
  } finally {
    clearTimeout(late);
  }
}

export const profileKeys = {
  read: (name: string): Promise<CryptoKey | undefined> => inStore('readonly', (store) => store.get(name)),
  /** Rejects when there is one of that name. */
  add: (name: string, key: CryptoKey) => inStore('readwrite', (store) => store.add(key, name)).then(() => {}),
  replace: (name: string, key: CryptoKey) => inStore('readwrite', (store) => store.put(key, name)).then(() => {}),
  delete: (name: string) => inStore('readwrite', (store) => store.delete(name)),
};
