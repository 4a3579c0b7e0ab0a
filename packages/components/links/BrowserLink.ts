import { openAddress, wholeAddress } from 'packages/platform/addresses';
import { openBrowserView } from 'packages/platform/systemBrowser';
import { isOnDomain } from './isOnDomain';

type WebView = { title?: string; url: string; ignoreUrlPattern?: boolean };

export type BrowserLinkConfig = {
  /** Domains whose pages open inside the app. */
  trustedDomains: string[];
  webViewHandler: (page: WebView) => unknown;
};

/** Decides where a web address opens: our own pages inside the app, all others in the system's browser view. */
// biome-ignore lint/complexity/noStaticOnlyClass: start-up configures it once for every caller
export class BrowserLink {
  static config: BrowserLinkConfig | undefined;

  static initialize(config: BrowserLinkConfig): void {
    BrowserLink.config = config;
  }

  /** Hands an address to the system, which opens it in the app that is registered for it. */
  static open(url: string): Promise<unknown> {
    return openAddress(url);
  }

  static async openWebView(url: string, title?: string): Promise<void> {
    const { config } = BrowserLink;
    if (!config) throw new Error('BrowserLink not initialized. Call BrowserLink.initialize first');
    await openPage(url, title, config);
  }
}

export async function openPage(link: string, title: string | undefined, config: BrowserLinkConfig): Promise<void> {
  const url = wholeAddress(link);
  if (config.trustedDomains.some((domain) => isOnDomain(url, domain))) {
    await config.webViewHandler({ title, url });
    return;
  }
  try {
    await openBrowserView(url);
  } catch {
    await config.webViewHandler({ ignoreUrlPattern: true, title, url });
  }
}
