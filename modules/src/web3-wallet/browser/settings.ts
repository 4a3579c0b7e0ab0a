/*
 * Reads two limits from the exchange's content record with fixed numbers to fall back on, tells
 * whether the experiment has switched the browser on, and shows the notice for a limit that is
 * reached.
 */
import { useQueryExperiment } from 'packages/experiments';
import { RetailQueryKeys, useQuery } from 'packages/network';
import { contentRecord } from 'packages/network/content/contentService';
import { maybe, number } from 'packages/network/form';
import { SnackbarService } from 'packages/tessel-ui';

const settings = { max_number_of_tabs: maybe(number), max_number_of_favorite_sites: maybe(number) };

/** What holds until the exchange says otherwise. */
const usual = { max_number_of_tabs: 10, max_number_of_favorite_sites: 40 };

/** How much the browser may hold. */
export function useBrowserLimit(key: keyof typeof settings): number {
  const { data } = useQuery({
    queryKey: [RetailQueryKeys.WEB3WALLET_BROWSER_SETTINGS_QUERY_KEY],
    queryFn: () => contentRecord('web-3-browser-settings', settings),
  });
  // The fallback works key by key: a record with only one of the numbers leaves the usual value
  // for the other, such as 10 tabs. A 0 from the record stands.
  return data?.[key] ?? usual[key];
}

/** Undefined until the experiment has decided. */
export function useIsInAppBrowserEnabled(): boolean | undefined {
  const { data } = useQueryExperiment('in-app-browser-feature');
  return data === undefined ? undefined : data?.value === 'on';
}

export const tellLimit = (description: string): void =>
  void SnackbarService.show({ description, actionText: 'OK', withPortal: true });
