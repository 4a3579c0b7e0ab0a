/*
 * Wraps the requests in query hooks that hand out the inner data. Where a request takes the
 * language, it is part of the key as well, so a switch of language doesn't bring up names kept in
 * the old one.
 */
import { useTranslation } from 'packages/i18n';
import { useFetch, useQuery } from 'packages/network';
import { checkNewCryptoAssets, getAvailableFilters, getMarketSummaries } from './api';

export function useQueryMarketAvailableFilters() {
  const fetch = useFetch(getAvailableFilters);
  const { language } = useTranslation().i18n;
  return useQuery({
    queryKey: ['market-available-filters', language],
    queryFn: async () => (await fetch(language)).data.data.categories,
  });
}

/**
 * Sends the ids joined by commas, [3, 5] as '3,5', and nothing for an empty list. The key keeps
 * the order of choosing, so [5, 3] is an entry of its own.
 */
export function useQueryMarketSummaries(categoryIds: (number | string)[]) {
  const fetch = useFetch(getMarketSummaries);
  return useQuery({
    queryKey: ['market-summaries', categoryIds],
    queryFn: async () => (await fetch(categoryIds.join())).data.data,
    enabled: categoryIds.length > 0,
  });
}

export function useQueryCheckNewCryptoAssets() {
  const fetch = useFetch(checkNewCryptoAssets);
  const { language } = useTranslation().i18n;
  return useQuery({
    queryKey: ['market-check-new-crypto-assets', language],
    queryFn: async () => (await fetch(language)).data.data,
  });
}
