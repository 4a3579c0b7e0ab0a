export type ChatPageProps = {
  address: string;
  /** What a screen reader calls it. */
  title: string;
  onLoad: () => void;
  onFailed: () => void;
  /** Takes what the page tells the app, as it came. */
  onMessage: (message: unknown) => void;
};
