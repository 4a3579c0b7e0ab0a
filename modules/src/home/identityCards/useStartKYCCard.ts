import { useQueryMarketTickers } from 'modules/coins/public';
import { useQueryPrices } from 'modules/prices/chart/public';
import { useAuthBoundStore } from 'packages/auth';
import { K_STORAGE_KYC_IDENTITY_TYPE_DATA } from 'packages/auth/user';
import { useQueryExperiment } from 'packages/experiments';
import { defaultKVStore } from 'packages/storage';
import { bn, type Decimal } from 'packages/utils/bn';
import { readDecimalText } from 'packages/utils/readAmount';

export const useStartKYCCardExperiment = () => useQueryExperiment('start-kyc-card-a-b-testing');

/** Whether the customer has begun the verification and can go on with it. */
export function useIsKYCBegun(): boolean {
  const hasPhoneNumber = useAuthBoundStore((state) => state.auth.hasRegisterPhoneNumber);
  const draft = defaultKVStore.getString(K_STORAGE_KYC_IDENTITY_TYPE_DATA);
  return draft === undefined ? hasPhoneNumber : draft !== '';
}

type Rise = { price: Decimal; change: Decimal; isOfAllTime: boolean };

/** What Bitcoin costs and how far it has risen: within a year or, if it fell, since the exchange knows it. */
export function useBitcoinRise(): Rise | undefined {
  const { data: tickers } = useQueryMarketTickers({ currencyGroup: 'btc', enableRefetch: false });
  const { data: history } = useQueryPrices({ currencyGroup: 'btc', interval: 'all' });
  const price = readDecimalText(tickers?.[0]?.latestPrice);
  const year = readDecimalText(tickers?.[0]?.year);
  if (!price || !year) return undefined;
  if (year.gte(0)) return { price, change: year, isOfAllTime: false };
  const first = readDecimalText(history?.[0]?.open);
  if (!first?.gt(0)) return undefined;
  return { price, change: price.minus(first).div(first).times(bn(100)), isOfAllTime: true };
}
