import type { WebSocket } from '@fastify/websocket';

export type StreamName = 'pro' | 'perps';

/** The connections that are open, so that a test can end them. */
export class Streams {
  private readonly open = new Map<WebSocket, StreamName>();
  /** What refuses its log-ins at present. */
  readonly refusing = new Set<StreamName>();

  add(socket: WebSocket, name: StreamName): void {
    this.open.set(socket, name);
    socket.on('close', () => this.open.delete(socket));
  }

  count = (name: StreamName) => [...this.open.values()].filter((each) => each === name).length;

  /** As at a restart of the exchange, or without a word. */
  end(name: StreamName, isCut = false): void {
    for (const [socket, own] of this.open) {
      if (own !== name) continue;
      if (isCut) socket.terminate();
      else socket.close(1001, 'restart');
    }
  }
}

/** What a channel says at a moment, in parts that change each on their own. */
export type Channel = () => Record<string, unknown>;

/** Remembers what a listener has heard, and tells what is new: everything at first. */
export function listener(channel: Channel, tell: (part: unknown) => void): () => void {
  let heard = new Map<string, string>();
  return () => {
    const parts = Object.entries(channel()).map(([name, part]) => ({ name, part, text: JSON.stringify(part) }));
    const news = parts.filter(({ name, text }) => heard.get(name) !== text);
    heard = new Map(parts.map(({ name, text }) => [name, text]));
    for (const { part } of news) tell(part);
  };
}
