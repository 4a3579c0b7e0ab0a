type ChatStart = {
  botId: string;
  /** What the chat is told about who asks for help. */
  payload: Record<string, string | undefined>;
  /** Where its messages reach this phone. */
  deviceToken?: string;
  /** Where the service is, if not where its kit looks for it; for browsers the page to show. */
  endpoint?: string;
};
type Listeners = { onClosed: () => void; onEvent: (event: unknown) => void };

export type ChatKit = {
  /** Phones have a kit that brings its window. Otherwise the app makes one, for the page whose address `open` gives. */
  hasOwnWindow: boolean;
  open(start: ChatStart, listeners: Listeners): Promise<string | undefined>;
  close(): void;
  /** Sends no more messages of the chat to this phone. */
  forgetDevice(botId: string, apiKey: string, deviceToken: string): Promise<unknown>;
};

export type ChatPageProps = {
  address: string;
  /** What a screen reader calls it. */
  title: string;
  onLoad: () => void;
  onFailed: () => void;
  /** Takes what the page tells the app, as it came. */
  onMessage: (message: unknown) => void;
};
