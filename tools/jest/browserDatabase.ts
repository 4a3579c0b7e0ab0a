/** As much of a browser's database as the app uses, which jsdom lacks. It outlives a start of the app in the same test. */
const databases = new Map<string, Map<string, unknown>>();

type Request<Result> = { result: Result; onsuccess?: () => void; onupgradeneeded?: () => void };

export const browserDatabase = {
  open(name: string) {
    // Asked before the name is stored below, since this decides whether onupgradeneeded is called.
    const isNew = !databases.has(name);
    const items = databases.get(name) ?? new Map<string, unknown>();
    databases.set(name, items);

    const transaction = () => {
      const own: { error?: Error; oncomplete?: () => void; onabort?: () => void } = {};
      const work = (step: () => unknown) => {
        const request: { result?: unknown } = {};
        // The step waits for a timer, so the caller can still set its handlers after the call.
        // Completion is told per step: two puts call oncomplete twice.
        setTimeout(() => {
          try {
            request.result = step();
            own.oncomplete?.();
          } catch (error) {
            own.error = error as Error;
            own.onabort?.();
          }
        });
        return request;
      };
      const objectStore = () => ({
        get: (key: string) => work(() => items.get(key)),
        put: (value: unknown, key: string) => work(() => void items.set(key, value)),
        delete: (key: string) => work(() => void items.delete(key)),
        add: (value: unknown, key: string) =>
          work(() => {
            // The throw lands in the catch above, so a second add of a key keeps the old value,
            // sets the error and calls onabort.
            if (items.has(key)) throw new Error('ConstraintError');
            items.set(key, value);
          }),
      });
      return Object.assign(own, { objectStore });
    };

    // Creating a store does nothing, because one map per database holds all items, whatever store
    // is asked for.
    const opening: Request<object> = { result: { createObjectStore() {}, transaction, close() {} } };
    setTimeout(() => {
      if (isNew) opening.onupgradeneeded?.();
      opening.onsuccess?.();
    });
    return opening;
  },
  // The next open of this name starts empty and counts as new.
  deleteDatabase: (name: string) => void databases.delete(name),
};

/** Gives the page of these tests a database. */
export const installBrowserDatabase = () => void Object.assign(globalThis, { indexedDB: browserDatabase });
