import type * as onPhones from './LastingWebView';

/** A frame never tells which page it has come to, and payment pages refuse to be shown in one. */
export const canFollowPages: typeof onPhones.canFollowPages = false;

export const LastingWebView: typeof onPhones.LastingWebView = () => null as never;
