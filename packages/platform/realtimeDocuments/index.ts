import type { FirebaseOptions } from 'firebase/app';
import { outsideKit, required } from '../outsideKit';
import { sandboxDocuments } from './sandboxDocuments';

export type DocumentReader = {
  /** The document's fields, at once and after each change; nothing while there is no such document. */
  onData(fields: object | undefined): void;
  /** The document can't be followed right now. Data may come again later. */
  onError(reason: unknown): void;
};

export type RealtimeDocuments = {
  /** Follows "collection/id" until the returned function is called. */
  follow(path: string, reader: DocumentReader): () => void;
};

const sandbox = process.env.EXPO_PUBLIC_OUTSIDE_BASE_URL;

/** Documents that the exchange changes while they are read. The kit loads when the first one is followed. */
export function createRealtimeDocuments(settings: FirebaseOptions | undefined): RealtimeDocuments {
  if (sandbox !== undefined) return sandboxDocuments(sandbox);
  const kit = outsideKit('Realtime documents', async () => {
    required('WEB_FIREBASE_CONFIG', settings?.projectId);
    const [{ initializeApp }, firestore] = await Promise.all([import('firebase/app'), import('firebase/firestore')]);
    return { ...firestore, store: firestore.getFirestore(initializeApp(settings!, 'documents')) };
  });
  return {
    follow: (path, { onData, onError }) => {
      void kit.ask(() => true).then((isOn) => isOn || onError(new Error('Realtime documents are off')));
      return kit.listen(({ doc, onSnapshot, store }) =>
        onSnapshot(
          doc(store, path),
          // Without this the kit keeps a lost connection to itself, and the last price would pass for live.
          { includeMetadataChanges: true },
          (document) => {
            // What it remembers is old, or that it remembers nothing.
            if (document.metadata.fromCache) onError(new Error('Realtime documents are out of reach'));
            else onData(document.data());
          },
          onError,
        ),
      );
    },
  };
}
