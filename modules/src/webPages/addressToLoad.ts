import { EXCHANGE_WEB_DOMAIN, isOnDomain } from 'packages/components/links';

/** Whether a page is one of the exchange's own. */
export const isOurPage = (address: string) => isOnDomain(address, EXCHANGE_WEB_DOMAIN);

/**
 * What the web view may load, or nothing. It gets the address as it was read here: a phone reads some crooked ones
 * otherwise, and would open another host than the one that was looked at.
 */
export function addressToLoad(link: string, ignoreUrlPattern = false): string | undefined {
  try {
    const { protocol, href } = new URL(link);
    if (!/^https?:$/.test(protocol)) return undefined;
    return ignoreUrlPattern || isOurPage(href) ? href : undefined;
  } catch {
    return undefined;
  }
}
