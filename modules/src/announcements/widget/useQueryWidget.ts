import { useQuery } from '@tanstack/react-query';
import { RetailQueryKeys } from 'packages/network';
import { contentList } from 'packages/network/content/contentService';
import { maybe, text } from 'packages/network/form';

const widget = {
  type: { name: text },
  widgetprops: maybe([{ name: text, value: maybe(text), ValueRichText: maybe(text) }]),
};

/** Small pieces of screens that the exchange fills from its content service. */
export function useQueryWidget({ name, language }: { name: string; language?: string }) {
  return useQuery({
    queryKey: [RetailQueryKeys.WIDGET_QUERY_KEY, name, language],
    queryFn: async () => ({ widgets: await contentList('widgets', widget, { name, language }) }),
  });
}

/** Names under which the content service keeps the texts that invite guests to sign up. */
export const Nudge = { HOME_SCREEN: 'home_screen_nudge', USP_SCREEN: 'usp_screen_nudge' } as const;
