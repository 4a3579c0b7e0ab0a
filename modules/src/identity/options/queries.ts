/*
 * Query hooks for the lists that the identity form offers: countries, options by language, and
 * regions. Most go through one generic hook, which fetches a path below /v3/user, checks the
 * answer against an entry's form and returns the list found under a given field. Results never go
 * stale by age, so the cache key must tell apart everything that changes the answer.
 */
import { useTranslation } from 'packages/i18n';
import { RetailQueryKeys, request, useFetch, useQuery } from 'packages/network';
import type { Form } from 'packages/network/form';
import { kycCountry, kycOption, region } from './types';

/** The lists hardly ever change. */
const lasting = { staleTime: Number.POSITIVE_INFINITY };

const fetchCountries = () => request({ url: '/v1/kyc/countries', answer: { payload: { country: [kycCountry] } } });

export function useQueryCountries() {
  const fetch = useFetch(fetchCountries);
  return useQuery({
    ...lasting,
    queryKey: [RetailQueryKeys.KYC_COUNTRIES_QUERY_KEY],
    queryFn: async () => (await fetch()).data.payload.country,
  });
}

/**
 * The field's name varies by list: for occupations in "en" the URL ends in kyc/occupation/en and
 * the entries are read from data.occupations.
 */
const fetchList = <const Entry extends Form>(entry: Entry, path: string, field: string) =>
  request({ url: `/v3/user/${path}`, answer: { data: { [field]: [entry] } } });

/**
 * The path is not added to the key, so callers must put its variable parts there; otherwise one
 * language or province would be served the list of another.
 */
function useQueryList<const Entry extends Form>(
  entry: Entry,
  queryKey: string[],
  path: string,
  field: string,
  enabled = true,
) {
  const fetch = useFetch(fetchList<Entry>);
  return useQuery({
    ...lasting,
    queryKey,
    // The first data is the response body, the second the envelope inside it.
    queryFn: async () => (await fetch(entry, path, field)).data.data[field]!,
    enabled,
  });
}

/** Lists come in the app's language, unless a record was written in the other one. */
export type ListSettings = { language?: string; enabled?: boolean };

function useQueryOptions(queryKey: string, path: string, field: string, settings: ListSettings = {}) {
  const { i18n } = useTranslation();
  // A language given by the caller wins over the app's. Left undefined, enabled becomes true in
  // useQueryList.
  const { language = i18n.language, enabled } = settings;
  return useQueryList(kycOption, [queryKey, language], `kyc/${path}/${language}`, field, enabled);
}

export const useQueryOccupations = (settings?: ListSettings) =>
  useQueryOptions(RetailQueryKeys.KYC_OCCUPATIONS_QUERY_KEY, 'occupation', 'occupations', settings);
/**
 * Path and field are spelled differently, here even in singular and plural, so neither can be
 * derived from the other.
 */
export const useQuerySourceOfFunds = (settings?: ListSettings) =>
  useQueryOptions(RetailQueryKeys.KYC_SOURCE_OF_FUNDS_QUERY_KEY, 'source-of-fund', 'source_of_funds', settings);
export const useQueryAverageAnnualIncomes = (settings?: ListSettings) =>
  useQueryOptions(
    RetailQueryKeys.KYC_AVERAGE_ANNUAL_INCOMES_QUERY_KEY,
    'average-annual-income',
    'average_annual_incomes',
    settings,
  );
export const useQueryUsagePurposes = (settings?: ListSettings) =>
  useQueryOptions(RetailQueryKeys.KYC_USAGE_PURPOSES_QUERY_KEY, 'usage-purpose', 'usage_purposes', settings);

/** The exchange keeps further lists in a dictionary, by names such as "marital_status". */
export function useQueryDictionary(name: string, settings: ListSettings = {}) {
  const { i18n } = useTranslation();
  const { language = i18n.language, enabled } = settings;
  // "marital_status" in "en" gives "marital_status_en_opt", which is both the cache key and the
  // last part of the path.
  const key = `${name}_${language}_opt`;
  return useQueryList(kycOption, [key], `dictionary/${key}`, 'values', enabled);
}

export const useQueryMaritalStatuses = (settings?: ListSettings) => useQueryDictionary('marital_status', settings);

export const useQueryProvinces = ({ enabled }: { enabled: boolean }) =>
  useQueryList(region, [RetailQueryKeys.KYC_PROVINCES_QUERY_KEY], 'kyc/province', 'provinces', enabled);
/**
 * Stays idle until a province is known, as an empty id disables the query. The id is part of the
 * key, so each province has its own cached list, and it is encoded to remain one segment of the
 * path.
 */
export const useQueryCities = ({ provinceId = '' }: { provinceId?: string }) =>
  useQueryList(
    region,
    [RetailQueryKeys.KYC_CITIES_QUERY_KEY, provinceId],
    `kyc/city/${encodeURIComponent(provinceId)}`,
    'cities',
    provinceId !== '',
  );
/**
 * Depends on the city in the same way as the cities depend on the province.
 */
export const useQueryDistricts = ({ cityId = '' }: { cityId?: string }) =>
  useQueryList(
    region,
    [RetailQueryKeys.KYC_DISTRICTS_QUERY_KEY, cityId],
    `kyc/district/${encodeURIComponent(cityId)}`,
    'districts',
    cityId !== '',
  );
