import { useQuery } from '@tanstack/react-query';
import { activeEnvironmentConfig } from 'packages/config';
import { RetailQueryKeys } from 'packages/network';
import { instance } from 'packages/network/outsideClient';

export type WidgetConfig = {
  type?: { name?: string };
  widgetprops?: { name: string; value: string; ValueRichText?: string }[];
};

const TIMEOUT_MS = 30_000;

/** Small pieces of screens that the exchange fills from its content service. */
export function useQueryWidget({ name, language }: { name: string; language?: string }) {
  return useQuery({
    queryKey: [RetailQueryKeys.WIDGET_QUERY_KEY, name, language],
    queryFn: async () => {
      const { data } = await instance.request<WidgetConfig[]>({
        method: 'GET',
        baseURL: activeEnvironmentConfig.DOVRA_CONTENT_BASE_URL,
        url: '/widgets',
        params: { name, 'language.name': language },
        headers: { 'Cache-Control': 'no-cache', Pragma: 'no-cache' },
        timeout: TIMEOUT_MS,
      });
      return { widgets: data };
    },
  });
}
