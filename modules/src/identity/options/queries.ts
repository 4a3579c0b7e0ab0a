import { useTranslation } from 'packages/i18n';
import { type FetchConfig, RetailQueryKeys, useFetch, useQuery } from 'packages/network';
import type { KYCCountry, KYCOption, Region } from './types';

/** The lists hardly ever change. */
const lasting = { staleTime: Number.POSITIVE_INFINITY };

/** An answer in any other form is none: an empty list would leave the customer with nothing to choose. */
function asList<Entry>(list: Entry[] | null | undefined): Entry[] {
  if (!Array.isArray(list)) throw new Error('The answer holds no list');
  return list;
}

const fetchCountries = (): FetchConfig<{ payload?: { country?: KYCCountry[] } }> => ({ url: '/v1/kyc/countries' });

export function useQueryCountries() {
  const request = useFetch(fetchCountries);
  return useQuery({
    ...lasting,
    queryKey: [RetailQueryKeys.KYC_COUNTRIES_QUERY_KEY],
    queryFn: async () => asList((await request()).data.payload?.country),
  });
}

const fetchList = (path: string): FetchConfig<{ data?: Record<string, unknown[] | undefined> }> => ({
  url: `/v3/user/${path}`,
});

function useQueryList<Entry>(queryKey: string[], path: string, field: string, enabled = true) {
  const request = useFetch(fetchList);
  return useQuery({
    ...lasting,
    queryKey,
    queryFn: async () => asList((await request(path)).data.data?.[field]) as Entry[],
    enabled,
  });
}

/** A list of options in the app's language. */
function useQueryOptions(queryKey: string, path: string, field: string) {
  const { i18n } = useTranslation();
  return useQueryList<KYCOption>([queryKey, i18n.language], `kyc/${path}/${i18n.language}`, field);
}

export const useQueryOccupations = () =>
  useQueryOptions(RetailQueryKeys.KYC_OCCUPATIONS_QUERY_KEY, 'occupation', 'occupations');
export const useQuerySourceOfFunds = () =>
  useQueryOptions(RetailQueryKeys.KYC_SOURCE_OF_FUNDS_QUERY_KEY, 'source-of-fund', 'source_of_funds');
export const useQueryAverageAnnualIncomes = () =>
  useQueryOptions(
    RetailQueryKeys.KYC_AVERAGE_ANNUAL_INCOMES_QUERY_KEY,
    'average-annual-income',
    'average_annual_incomes',
  );
export const useQueryUsagePurposes = () =>
  useQueryOptions(RetailQueryKeys.KYC_USAGE_PURPOSES_QUERY_KEY, 'usage-purpose', 'usage_purposes');

/** The exchange keeps further lists in a dictionary, by names such as "marital_status". */
function useQueryDictionary(name: string) {
  const { i18n } = useTranslation();
  const key = `${name}_${i18n.language}_opt`;
  return useQueryList<KYCOption>([key], `dictionary/${key}`, 'values');
}

export const useQueryMaritalStatuses = () => useQueryDictionary('marital_status');

export const useQueryProvinces = ({ enabled }: { enabled: boolean }) =>
  useQueryList<Region>([RetailQueryKeys.KYC_PROVINCES_QUERY_KEY], 'kyc/province', 'provinces', enabled);
export const useQueryCities = ({ provinceId = '' }: { provinceId?: string }) =>
  useQueryList<Region>(
    [RetailQueryKeys.KYC_CITIES_QUERY_KEY, provinceId],
    `kyc/city/${encodeURIComponent(provinceId)}`,
    'cities',
    provinceId !== '',
  );
export const useQueryDistricts = ({ cityId = '' }: { cityId?: string }) =>
  useQueryList<Region>(
    [RetailQueryKeys.KYC_DISTRICTS_QUERY_KEY, cityId],
    `kyc/district/${encodeURIComponent(cityId)}`,
    'districts',
    cityId !== '',
  );
