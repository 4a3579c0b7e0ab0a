import { useQuery } from 'packages/network';
import { contentList } from 'packages/network/content/contentService';
import { maybe, text } from 'packages/network/form';

const DAY_MS = 86_400_000;

/** Markdown. */
const about = { about: maybe(text) };

/** What the exchange has written about a coin; an empty list where nobody has. */
export const useQueryMarketAbout = ({ currencyGroup, language }: { currencyGroup: string; language: string }) =>
  useQuery({
    queryKey: ['TRADING_MARKET_ABOUT_QUERY_KEY', { currencyGroup, language }],
    queryFn: () => contentList('aboutcurrencies', about, { language, 'currency.name': currencyGroup.toUpperCase() }),
    staleTime: DAY_MS,
    meta: { persist: [about] },
  });
