import { useLinkTo } from '@react-navigation/native';
import { openWebViewScreen } from 'packages/components/links';
import { FeaturesSwitcherMode, K_STORAGE_ON_WEB3_WALLET_MODE } from 'packages/config/constants';
import { defaultKVStore } from 'packages/storage';
import { useCallback } from 'react';
import { retailAppStore } from './retailAppStore';

export const APP_SCHEME = 'dovra://';
const TRADING_COMPETITION = `${APP_SCHEME}trading-competition/`;

/** The path form of an app link: "dovra://market/BTC" is "/market/BTC". */
export const sanitizeDovraDeeplink = (link: string) => `/${link.replace(APP_SCHEME, '')}`;

export const isWalletConnectDeeplink = (link: string) => link.startsWith('wc:');

export const parseWalletConnectDeeplink = (link: string) =>
  `${APP_SCHEME}web3wallet/wc?uri=${encodeURIComponent(link)}`;

export function hasTradingCompetitionDeeplink(link: string): boolean {
  try {
    return decodeURIComponent(link).includes(TRADING_COMPETITION);
  } catch {
    return false;
  }
}

/** Campaign links carry the app link that they stand for in "deep_link_value". */
export function parseTradingCompetitionDeeplink(link: string): string {
  try {
    return new URL(link).searchParams.get('deep_link_value') || link;
  } catch {
    return link;
  }
}

/** Opens a link that the app itself holds: a banner's, a message's, a web page's. */
export function useNavigateByLink() {
  const linkTo = useLinkTo();
  return useCallback(
    (link: string) => {
      const openPath = (appLink: string) => {
        try {
          linkTo(sanitizeDovraDeeplink(appLink));
        } catch {
          // It leads nowhere, or the app is locked and keeps it until the unlock.
        }
      };
      if (link.startsWith(APP_SCHEME)) {
        openPath(hasTradingCompetitionDeeplink(link) ? parseTradingCompetitionDeeplink(link) : link);
      } else if (isWalletConnectDeeplink(link)) {
        openPath(parseWalletConnectDeeplink(link));
      } else {
        void openWebViewScreen(link);
      }
    },
    [linkTo],
  );
}

export function useNavigateToFeatureHome() {
  const navigateByLink = useNavigateByLink();
  return useCallback(() => {
    const mode = retailAppStore.getState().appMode.currAppMode;
    if (mode === FeaturesSwitcherMode.PRO) return navigateByLink(`${APP_SCHEME}pro`);
    const isWeb3 = mode === FeaturesSwitcherMode.W3W || defaultKVStore.getBoolean(K_STORAGE_ON_WEB3_WALLET_MODE);
    navigateByLink(isWeb3 ? `${APP_SCHEME}web3wallet` : `${APP_SCHEME}dashboard`);
  }, [navigateByLink]);
}
