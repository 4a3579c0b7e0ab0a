import type { Ref } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import type { WebViewProps } from 'react-native-webview';

export interface EmbeddedPageProps {
  source: { uri: string } | { html: string };
  scrollEnabled?: boolean;
  applicationNameForUserAgent?: string;
  style?: StyleProp<ViewStyle>;
}

export interface WebViewHandle {
  goBack: () => void;
  reload: () => void;
  /** Hands a text to the page, if that is still the one of this origin. Only browsers have it. */
  post?: (text: string, origin: string) => void;
  /** Runs in the page that is open. Only phones have it. */
  injectJavaScript?: (script: string) => void;
}

export type ActiveAppWebViewProps = WebViewProps & { ref?: Ref<WebViewHandle> };

/** Where a tab of the browser is. */
export type PagePlace = { url: string; title?: string; canGoBack: boolean; canGoForward: boolean };

export interface TabWebViewHandle extends WebViewHandle {
  goForward: () => void;
  /** Goes on to another address, from where a way leads back. */
  open: (address: string) => void;
  /** Gives a page what it has asked for, unless another one has taken its place. */
  answer: (origin: string, result: object) => void;
}

export interface TabWebViewProps {
  /** The first address; later ones come by `open`. */
  address: string;
  label: string;
  applicationNameForUserAgent: string;
  /** Runs in each page before its own scripts. */
  script?: string;
  /** Asked about every address that a page leads to; `isItself` is false for a part of the page, as far as can be told. */
  mayLoad: (address: string, isItself: boolean) => boolean;
  onPlace: (place: PagePlace) => void;
  /** The page goes, be it for a fresh one at the same address. One that only changes its address stays. */
  onLeave: () => void;
  /** From 0 to 1. */
  onProgress: (progress: number) => void;
  onFailed: () => void;
  /** A page, or a frame in it, has something to say; `origin` tells whose word it is. */
  onMessage?: (message: { origin: string; data: string }) => void;
  ref?: Ref<TabWebViewHandle>;
}

export interface VideoPlayerProps {
  videoId: string;
  onFailed: () => void;
  style?: StyleProp<ViewStyle>;
}
