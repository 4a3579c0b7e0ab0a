import { getChannelLabel } from 'packages/auth/user';
import { type FetchConfig, RetailQueryKeys, useFetch, useQuery } from 'packages/network';
import { getChannelIcon } from './channelIcons';

type Params = { action: string };
type Channels = { channels?: string[] };

const fetchPhoneNumberChannels = (params?: Params): FetchConfig<{ data: Channels }> => ({
  method: 'GET',
  url: '/v3/user/mfa/otp/channels',
  params,
});

/** The ways by which a code can reach the customer, also as the items of a list to choose from. */
export function useQueryPhoneNumberChannels(params?: Params) {
  const request = useFetch(fetchPhoneNumberChannels);
  const { data, ...query } = useQuery({
    queryKey: [RetailQueryKeys.KYC_PHONE_NUMBER_QUERY_KEY, params],
    queryFn: async () => (await request(params)).data.data,
  });
  const mappedData = (data?.channels ?? []).map((channel) => ({
    icon: getChannelIcon(channel),
    testID: `channel-${channel}`,
    title: getChannelLabel(channel),
    value: channel,
  }));
  return { ...query, data, mappedData };
}
