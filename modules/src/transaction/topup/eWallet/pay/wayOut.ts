import { getBundleId } from 'packages/platform/application';

/** They run code, read what lies on the phone, name one part of an app, or open in the page. */
const KEPT = ['javascript', 'data', 'blob', 'filesystem', 'file', 'content', 'about', 'intent', 'http', 'https'];
/** Nobody but the customer opens pages of this app. iPhones know it by its own name as well. */
const isOwn = (scheme: string) => ['dovra', 'wc', getBundleId().toLowerCase()].includes(scheme);

function isForOtherApp(address: string): boolean {
  const scheme = /^([a-z][a-z\d+.-]*):/i.exec(address)?.[1]?.toLowerCase();
  return scheme !== undefined && !KEPT.includes(scheme) && !isOwn(scheme);
}

function decode(text = ''): string {
  try {
    return decodeURIComponent(text);
  } catch {
    return '';
  }
}

/** The address that opens another app, and the web page for who doesn't have that. */
type WayOut = { app?: string; page?: string };

/**
 * Where a link of a payment page leads, if it may leave the page. Of Android's own form,
 * "intent://pay#Intent;scheme=wallet;S.browser_fallback_url=…;end", only these two count.
 */
export function wayOut(link: string): WayOut {
  const [, place = link, fields = ''] = /^intent:(.*?)#Intent(;.*)$/i.exec(link) ?? [];
  const scheme = /;scheme=([^;]*)/.exec(fields)?.[1];
  const address = scheme ? `${scheme}:${place}` : place;
  const instead = decode(/;S\.browser_fallback_url=([^;]*)/.exec(fields)?.[1]);
  return {
    app: isForOtherApp(address) ? address : undefined,
    page: /^https:\/\//i.test(instead) ? instead : undefined,
  };
}
