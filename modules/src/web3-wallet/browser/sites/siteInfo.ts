import { useW3WStore } from 'modules/web3-wallet/core/public';
import { SITE_ICONS_URL } from 'packages/config/constants';
import { currentSignIn } from 'packages/network/call/signIn';
import { wholeAddress } from 'packages/platform/addresses';
import { readPageTitle } from 'packages/platform/pageTitle';
import { useEffect, useState } from 'react';
import { getUrlHost, isUrlValid, pageKey } from '../addresses';

type SiteInfo = { faviconUrl: string; title: string };
type Site = { link: string; title?: string; image_url?: string };

/** Empty for a page that can't be read, or has no title. */
export const getTitle = async (address: string | null): Promise<string> =>
  address && isUrlValid(address) ? readPageTitle(address).catch(() => '') : '';

export const faviconOf = (host: string): string =>
  SITE_ICONS_URL && wholeAddress(`${SITE_ICONS_URL}/s2/favicons?domain=${host}&sz=128`);

/** Reads what a page calls itself, and remembers it. */
async function fetchSiteInfo(address: string): Promise<SiteInfo> {
  const signIn = currentSignIn();
  const info = { faviconUrl: faviconOf(getUrlHost(address) ?? ''), title: await getTitle(address) };
  const { favorites, setFavorites } = useW3WStore.getState().W3WBrowser;
  // Where somebody has been is not for the next customer.
  if (!signIn.isOver()) setFavorites({ ...favorites, [pageKey(address)]: info });
  return info;
}

/** Fills in names and icons that are missing, from what is remembered or from the pages themselves. */
export const findSitesInfo = <S extends Site>(sites: S[]): Promise<S[]> =>
  Promise.all(
    sites.map(async (site) => {
      if (site.image_url && site.title) return site;
      const known = useW3WStore.getState().W3WBrowser.favorites[pageKey(site.link)];
      if (known?.faviconUrl && known.title) return { ...site, image_url: known.faviconUrl, title: known.title };
      const { faviconUrl, title } = await fetchSiteInfo(site.link);
      return { ...site, image_url: site.image_url || faviconUrl, title: site.title || title };
    }),
  );

/** A site with its name and its icon, as soon as they are known. */
export function useSiteInfo<S extends Site>(site: S): S {
  const [found, setFound] = useState<Site>();
  const { link, title, image_url } = site;
  useEffect(() => {
    let isOver = false;
    void findSitesInfo([{ link, title, image_url }]).then(([info]) => {
      if (!isOver) setFound(info);
    });
    return () => {
      isOver = true;
    };
  }, [link, title, image_url]);
  const info = found?.link === link ? found : undefined;
  return { ...site, title: title || info?.title, image_url: image_url || info?.image_url };
}
