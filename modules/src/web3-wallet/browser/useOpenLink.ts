import { useNavigation } from '@react-navigation/native';
import { useAuthKYCW3W } from 'modules/identity/public';
import { useCommonProps } from 'modules/shared/screen/useCommonProps';
import { useW3WStore } from 'modules/web3-wallet/core/public';
import type { RouteParams } from 'packages/navigation/routes';
import { waitForTurn } from 'packages/prompts';
import { useEffect, useEffectEvent } from 'react';
import { tellLimit, useBrowserLimit } from './settings';
import { showNotSafe, useCheckSite } from './sites/siteCheck';

type Navigation = { setParams: (params: RouteParams['W3WBrowserTabScreen']) => void };

/** Opens the link that has led here in a tab of its own: once, and with the same questions as a choice of the customer. */
export function useOpenLink(): void {
  const { t, route } = useCommonProps<'W3WBrowserTabScreen'>();
  const navigation = useNavigation() as unknown as Navigation;
  const { validateAuthKYC } = useAuthKYCW3W();
  const limit = useBrowserLimit('max_number_of_tabs');
  const { check } = useCheckSite();
  const link = route.params?.link;

  const show = useEffectEvent((address: string) => {
    if (!useW3WStore.getState().W3WBrowser.newTab(address, limit))
      tellLimit(t('web3.browser.max_tabs_reached.snackbar'));
  });
  const open = useEffectEvent(async (address: string) => {
    // It would come back with each reload of the page.
    navigation.setParams({ link: undefined });
    const isSafe = await check(address);
    if (isSafe) show(address);
    else if (isSafe === false) waitForTurn({ kind: 'request', open: () => showNotSafe(address, () => show(address)) });
  });
  const enter = useEffectEvent(async (address?: string) => {
    if ((await validateAuthKYC()) && address) await open(address);
  });
  useEffect(() => void enter(link), [link]);
}
