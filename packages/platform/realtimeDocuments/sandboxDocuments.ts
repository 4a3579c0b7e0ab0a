/*
 * Shares one WebSocket among the readers, who are grouped by path in a map. The first reader opens
 * it, and once it is open it asks for each path in the map; what arrives goes to the readers of
 * its path. The map outlives a cut line, so a new socket takes up the same paths.
 */
import type { DocumentReader, RealtimeDocuments } from './index';

const RETRY_MS = 2000;

/** A build that speaks to the sandbox follows all its documents over one socket, which is open while anybody reads. */
export function sandboxDocuments(address: string): RealtimeDocuments {
  const readers = new Map<string, Set<DocumentReader>>();
  let socket: WebSocket | undefined;

  // Drops what is sent before the socket is open: onopen asks for all paths of the map then.
  const send = (message: object) => {
    if (socket?.readyState === WebSocket.OPEN) socket.send(JSON.stringify(message));
  };

  const open = () => {
    // An empty address means the page's own origin.
    const { href } = new URL(`${address}/documents`, globalThis.location?.href);
    const line = new WebSocket(href.replace(/^http/, 'ws'));
    socket = line;
    line.onopen = () => {
      for (const path of readers.keys()) send({ follow: path });
    };
    line.onmessage = ({ data: message }) => {
      const { path, data } = JSON.parse(message);
      for (const reader of readers.get(path) ?? []) reader.onData(data ?? undefined);
    };
    line.onclose = () => {
      // A socket that was let go on purpose is no longer the current one, so its close brings
      // neither an error nor a retry.
      if (socket !== line) return;
      socket = undefined;
      // Copied first, as a reader may stop following from within onError.
      for (const reader of [...readers.values()].flatMap((own) => [...own]))
        reader.onError(new Error('The line is cut'));
      // By then a new reader may have opened a socket, or nobody may be left.
      setTimeout(() => !socket && readers.size > 0 && open(), RETRY_MS);
    };
  };

  return {
    follow: (path, reader) => {
      const own = readers.get(path) ?? new Set();
      readers.set(path, own.add(reader));
      if (socket) send({ follow: path });
      else open();
      return () => {
        own.delete(reader);
        if (own.size > 0) return;
        readers.delete(path);
        send({ leave: path });
        if (readers.size > 0) return;
        const line = socket;
        socket = undefined;
        line?.close();
      };
    },
  };
}
