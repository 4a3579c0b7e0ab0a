import { useAuth } from 'packages/auth';
import i18n from 'packages/i18n';
import {
  type ApiError,
  type Ask,
  type FetchConfig,
  isAnswerLost,
  type MoneyMove,
  RetailQueryKeys,
  request,
  useFetch,
  useMoneyRequest,
  useQuery,
} from 'packages/network';
import { type Formed, maybe, number, type Reader } from 'packages/network/form';
import { formatNumber } from 'packages/utils/formatAmount';
import { K_EWALLET_TYPE_BCA } from '../channels/channels';
import { setExchangeTime } from './paymentWindow';

const wholeRupiah: Reader<number> = (value) => (Number.isSafeInteger(value) ? (value as number) : undefined);

const charge = {
  /** By the last three digits the exchange knows whose deposit it is. */
  amount: wholeRupiah,
  payment_interval_seconds: maybe(number),
};
export type BCACharge = Formed<typeof charge>;

const getCharge = () =>
  request({ url: '/v3/fund/deposit/charge?channel=bca', showSnackbarOnError: false, answer: { data: charge } });

const createCharge = (amount: number): FetchConfig => ({
  method: 'POST',
  url: '/v3/fund/deposit/charge',
  data: { payload: { amount, channel: K_EWALLET_TYPE_BCA } },
});

const cancelCharge = (channel: string): FetchConfig => ({
  method: 'PATCH',
  url: '/v3/fund/deposit/cancel',
  data: { payload: { channel } },
});

/** Refusals that speak of whoever asks, or of the moment, and not of a deposit. */
const NOT_NOW: (number | undefined)[] = [401, 403, 408, 425, 429];

/** The deposit that BCA waits for; null once the exchange has said that there is none. */
async function chargeOf(answer: ReturnType<Ask>): Promise<BCACharge | null> {
  try {
    const { data, headers } = await answer;
    setExchangeTime(headers.date);
    return (data as { data: BCACharge }).data;
  } catch (error) {
    const { response } = error as ApiError;
    if (!response || isAnswerLost(error) || NOT_NOW.includes(response.status)) throw error;
    setExchangeTime(response.headers.date);
    return null;
  }
}

export function useQueryDetailDepositBca() {
  const { isLoggedIn } = useAuth();
  const fetch = useFetch(getCharge);
  return useQuery({
    queryKey: [RetailQueryKeys.TOP_UP_DETAIL_DEPOSIT_BCA_QUERY_KEY],
    queryFn: () => chargeOf(fetch()),
    enabled: isLoggedIn,
    staleTime: 0,
    gcTime: 0,
  });
}

/** Moves nothing yet. There is one at a time, so it can't be begun twice. */
const chargeCreation: MoneyMove<number, unknown> = {
  what: (amount) => i18n.t('money.deposit.label', { amount: `Rp ${formatNumber(amount)}` }),
  request: createCharge,
  lookUp: async (_, ask) => (await chargeOf(ask(getCharge()))) ?? undefined,
};
export const useMutateDepositBCA = () => useMoneyRequest(chargeCreation, { isRepeatable: true });

const chargeCancellation: MoneyMove<string, unknown> = {
  what: () => i18n.t('money.deposit_cancel.label'),
  request: cancelCharge,
  lookUp: async (_, ask) => ((await chargeOf(ask(getCharge()))) ? undefined : {}),
};
export const useMutateCancelDepositBCA = () => useMoneyRequest(chargeCancellation, { isRepeatable: true });
