import { fetchConfigBuilder, publicRequest, useFetch, useProStore } from 'modules/pro/core/public';
import { useQuery } from 'packages/network';
import { amount, mapOf, maybe } from 'packages/network/form';

/** What a trade costs on each market, as shares: "0.001" is 0.1 %. */
const fees = mapOf({
  maker_fee: maybe(amount),
  taker_fee: maybe(amount),
  ppn_tax: maybe(amount),
  pph_tax: maybe(amount),
  cfx_fee: maybe(amount),
});

const getUserFees = () =>
  fetchConfigBuilder({
    method: 'post',
    url: '/v1/fe-api/trading-fees-and-limits',
    params: {},
    answer: fees,
    showSnackbarOnError: true,
  });
const getPublicFees = () =>
  publicRequest({ method: 'get', url: '/v1/public/trading-fees-and-limits', answer: fees, showSnackbarOnError: true });

export const K_PRO_USER_TRADING_DETAIL_QUERY_KEY = 'pro_user_trading_detail';

/** Whoever stakes or trades much pays less, so a customer has fees of their own. */
export function useQueryUserTradingDetail() {
  const isLoggedInPro = useProStore(({ auth }) => auth.isLoggedInPro);
  const fetch = useFetch(isLoggedInPro ? getUserFees : getPublicFees);
  return useQuery({
    queryKey: [K_PRO_USER_TRADING_DETAIL_QUERY_KEY, isLoggedInPro],
    queryFn: async () => (await fetch()).data.data,
  });
}
