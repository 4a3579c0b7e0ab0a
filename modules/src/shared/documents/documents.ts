import { activeEnvironmentConfig } from 'packages/config';
import {
  createRealtimeDocuments,
  type DocumentReader,
  type RealtimeDocuments,
} from 'packages/platform/realtimeDocuments';

let documents: RealtimeDocuments | undefined;

/** Follows the document "collection/id" until the returned function is called. */
export function followDocument(path: string, reader: DocumentReader): () => void {
  documents ??= createRealtimeDocuments(activeEnvironmentConfig.WEB_FIREBASE_CONFIG);
  return documents.follow(path, reader);
}

/** What the document says right now; nothing where there is none. */
export async function getDocumentOnce<Fields extends object>(
  collection: string,
  id: string,
): Promise<Partial<Fields> | undefined> {
  let stop = () => {};
  try {
    return await new Promise((resolve, reject) => {
      stop = followDocument(`${collection}/${id}`, { onData: resolve, onError: reject });
    });
  } finally {
    stop();
  }
}
