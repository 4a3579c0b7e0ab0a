import { getChannelLabel } from 'packages/auth/user';
import { RetailQueryKeys, request, useFetch, useQuery } from 'packages/network';
import { text } from 'packages/network/form';
import { getChannelIcon } from './channelIcons';

type Params = { action: string };

const fetchPhoneNumberChannels = (params?: Params) =>
  request({
    method: 'GET',
    url: '/v3/user/mfa/otp/channels',
    params,
    answer: { data: { channels: [text] } },
  });

/** The ways by which a code can reach the customer, also as the items of a list to choose from. */
export function useQueryPhoneNumberChannels(params?: Params) {
  const fetch = useFetch(fetchPhoneNumberChannels);
  const { data, ...query } = useQuery({
    queryKey: [RetailQueryKeys.KYC_PHONE_NUMBER_QUERY_KEY, params],
    queryFn: async () => (await fetch(params)).data.data,
  });
  const mappedData = (data?.channels ?? []).map((channel) => ({
    icon: getChannelIcon(channel),
    testID: `channel-${channel}`,
    title: getChannelLabel(channel),
    value: channel,
  }));
  return { ...query, data, mappedData };
}
