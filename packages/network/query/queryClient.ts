import { focusManager, hydrate, notifyManager, QueryClient } from '@tanstack/react-query';
import { type PersistedClient, persistQueryClientSubscribe } from '@tanstack/react-query-persist-client';
import { customerKey, defaultKVStore, whenCustomerLeaves } from 'packages/storage';
import { type Form, readerOf } from '../form';

declare module '@tanstack/react-query' {
  interface Register {
    /** The form of what a query has for the next start of the app. */
    queryMeta: { persist?: Form | false };
  }
}

const KEY = customerKey('query_cache');
const DAY_MS = 86_400_000;
const WRITE_PAUSE_MS = 1000;

/** Only a connection that the server closed in passing is worth another try; every other failure is the caller's. */
function isConnectionReset(_failures: number, error: unknown): boolean {
  const message = (error as { response?: { data?: { message?: unknown } } } | undefined)?.response?.data?.message;
  return typeof message === 'string' && ['Too many pings', 'GO AWAY', 'GOAWAY'].some((text) => message.includes(text));
}

// Before the next press is handled: a button that is off while its request runs must not send that twice.
notifyManager.setScheduler(queueMicrotask);

/** Reads what the last start has left when it is first asked for: an earlier version of the app may have written it. */
export class KeepingClient extends QueryClient {
  unread?: Set<string>;

  // Every query passes by here before it first runs, so this is where its kept answer is read.
  override defaultQueryOptions: QueryClient['defaultQueryOptions'] = (options) => {
    const defaulted = super.defaultQueryOptions(options);
    const form = options.meta?.persist;
    if (form && this.unread?.delete(defaulted.queryHash)) this.readKept(defaulted.queryHash, form);
    return defaulted;
  };

  private readKept(queryHash: string, form: Form): void {
    const query = this.getQueryCache().get(queryHash);
    const data = readerOf(form)(query?.state.data);
    if (data !== undefined) query?.setState({ data });
    else if (query) this.getQueryCache().remove(query);
  }
}

/**
 * The one cache of server data. Without a connection a request fails at once: in a browser the cache would otherwise hold
 * it back, and send an order minutes after the customer has given up on it.
 */
export const queryClient = new KeepingClient({
  defaultOptions: {
    queries: { gcTime: DAY_MS, staleTime: 30_000, retry: isConnectionReset, networkMode: 'always' },
    mutations: { networkMode: 'always' },
  },
});

/** What came while the device's clock was ahead would count as fresh until that time is reached. */
function ageAnswersFromAhead(client: QueryClient): void {
  for (const query of client.getQueryCache().getAll()) {
    if (query.state.dataUpdatedAt > Date.now()) query.setState({ dataUpdatedAt: 0 });
  }
}

// The clock is set right in the device's settings. Whoever comes back from there has the pages read what is old by now.
focusManager.subscribe(() => ageAnswersFromAhead(queryClient));

let pending: PersistedClient | undefined;
let timer: ReturnType<typeof setTimeout> | undefined;

const dropPendingWrite = () => {
  clearTimeout(timer);
  timer = undefined;
  pending = undefined;
};

/** Tells whether two savings hold the same answers. */
const ageOf = ({ clientState }: PersistedClient) =>
  clientState.queries.map(({ queryHash, state }) => `${queryHash} ${state.dataUpdatedAt}`).join();
let savedAge: string | undefined;

const persister = {
  persistClient: (client: PersistedClient) => {
    pending = client;
    timer ??= setTimeout(() => {
      const age = pending && ageOf(pending);
      // Every poll of anything comes by here, and the list of all currencies is long.
      if (age === savedAge) return dropPendingWrite();
      savedAge = age;
      const text = JSON.stringify(pending);
      dropPendingWrite();
      // On a full device nothing takes its place: it is out of date, and the room is needed for more important things.
      defaultKVStore.delete(KEY);
      defaultKVStore.set(KEY, text);
    }, WRITE_PAUSE_MS);
  },
  restoreClient: (): PersistedClient | undefined => {
    const text = defaultKVStore.getString(KEY);
    return text === undefined ? undefined : JSON.parse(text);
  },
  removeClient: () => {
    dropPendingWrite();
    savedAge = undefined;
    defaultKVStore.delete(KEY);
  },
};

/**
 * What an earlier start has left for this one. It is read before the first screen is drawn: the kit's own provider does it
 * afterwards, lets no request go until then, and draws the whole app anew.
 */
export function restoreAnswers(client = queryClient): void {
  try {
    const saved = persister.restoreClient();
    if (!saved) return;
    if (Math.abs(Date.now() - saved.timestamp) > DAY_MS) persister.removeClient();
    else {
      hydrate(client, saved.clientState, { defaultOptions: { queries: { retry: false } } });
      client.unread = new Set(saved.clientState.queries.map(({ queryHash }) => queryHash));
      ageAnswersFromAhead(client);
    }
  } catch {
    persister.removeClient();
  }
}

/** Saves what is marked for the next start, until the returned function is called. */
export const keepAnswers = () =>
  persistQueryClientSubscribe({
    queryClient,
    persister,
    dehydrateOptions: {
      // A query still on its way cannot be restored, and one such entry would cost the whole saved cache.
      shouldDehydrateQuery: (query) => Boolean(query.meta?.persist) && query.state.status === 'success',
      shouldDehydrateMutation: () => false,
    },
  });

/**
 * Forgets all server data, the copy on the device and a write of it that is still to come included. Screens that stay
 * open load theirs anew, a moment later: by then they know who has left, and ask for nobody else.
 */
export function clearQueryCache(): void {
  const cache = queryClient.getQueryCache();
  notifyManager.batch(() => {
    for (const query of cache.getAll()) {
      if (query.getObserversCount()) query.reset();
      else cache.remove(query);
    }
  });
  queryClient.getMutationCache().clear();
  persister.removeClient();
  setTimeout(() => void queryClient.refetchQueries({ type: 'active' }));
}

whenCustomerLeaves(clearQueryCache);
