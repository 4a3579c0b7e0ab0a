import { keepPreviousData } from '@tanstack/react-query';
import { useQueryStakingBenefits } from 'modules/staking/public';
import { type QueryState, RetailQueryKeys, useFetch, useQuery } from 'packages/network';
import { useCallback } from 'react';
import {
  type EarnProduct,
  type EarnProductCurrency,
  type EarnToken,
  getMaxYield,
  getProducts,
  getRateTable,
  getTokens,
} from './api';
import { isLockedEarn } from './productTypes';

const { EARN_TOKENS_GO_QUERY_KEY, EARN_TOKENS_QUERY_KEY, EARN_TOKENS_WITH_STAKING_QUERY_KEY } = RetailQueryKeys;
const EARN_MAX_YIELD_QUERY_KEY = 'earn_max_yield';

/** A product with what it offers for one asset. */
export type EarnAssetProduct = EarnProduct & { data: EarnProductCurrency };

/** Terms depend on the customer's staking level: as long as that isn't known, nothing else is. */
function useAtStakingLevel<Terms, Selected>(
  key: string,
  getTerms: (level: number) => Promise<Terms>,
  select: (terms: Terms) => Selected,
): QueryState<Selected> {
  const benefits = useQueryStakingBenefits();
  const stakingLevel = benefits.data?.current_user_level ?? 0;
  const terms = useQuery({
    queryKey: [key, { stakingLevel }],
    queryFn: () => getTerms(stakingLevel),
    enabled: benefits.data !== undefined,
    select,
    // Those of the last level stay in sight until the new ones are there.
    placeholderData: keepPreviousData,
  });
  if (benefits.data) return terms;
  const { isError, errorUpdateCount, refetch } = benefits;
  return { data: undefined, isError, errorUpdateCount, refetch };
}

function useProducts<Selected>(select: (products: EarnProduct[]) => Selected) {
  const fetch = useFetch(getProducts);
  return useAtStakingLevel(EARN_TOKENS_GO_QUERY_KEY, async (level) => (await fetch(level)).data.data, select);
}

/** All earn products with their terms for the customer. */
export const useQueryEarnTokensV3 = () => useProducts(asTheyAre);

const asTheyAre = (products: EarnProduct[]) => products;

function useAssetProducts<Selected>(assetName: string, select: (products: EarnAssetProduct[]) => Selected) {
  return useProducts(useCallback((products) => select(productsOf(assetName, products)), [assetName, select]));
}

const isOf = (assetName: string, { asset_name }: { asset_name?: string }) =>
  asset_name?.toUpperCase() === assetName.toUpperCase();

const productsOf = (assetName: string, products: EarnProduct[]): EarnAssetProduct[] =>
  products.flatMap((product) => {
    const data = product.currencies.find((currency) => isOf(assetName, currency));
    return data ? [{ ...product, data }] : [];
  });

/** The products that take an asset; an empty list when there is none. */
export const useQueryEarnTokenV3 = (assetName: string) => useAssetProducts(assetName, allOf);

const allOf = (products: EarnAssetProduct[]) => products;

/** What kinds of earn an asset has. */
export const useCheckEarnStatus = (assetName: string) => useAssetProducts(assetName, kindsOf);

const kindsOf = (products: EarnAssetProduct[]) => {
  const hasFlexibleEarn = products.some(({ type }) => type === 'earn');
  const hasLockedEarn = products.some(({ type }) => isLockedEarn(type));
  return { hasFlexibleEarn, hasLockedEarn, hasBothEarnType: hasFlexibleEarn && hasLockedEarn };
};

export const useFlexiEarnWalletInformation = (assetName: string) => useAssetProducts(assetName, flexibleOf);

const flexibleOf = (products: EarnAssetProduct[]) => {
  const token = products.find(({ type }) => type === 'earn');
  const { is_maintenance: isMaintenance = false, min_acquiring_balance: minBalance = '0' } = token?.data ?? {};
  return { token, isMaintenance, minBalance };
};

export const useLockedEarnWalletInformation = (assetName: string) => useAssetProducts(assetName, lockedOf);

const lockedOf = (products: EarnAssetProduct[]) => {
  const lockedEarns = products.filter(({ type }) => isLockedEarn(type));
  return { lockedEarns, isMaintenance: lockedEarns.every(({ data }) => data.is_maintenance) };
};

/** The terms of one asset in the flexible product, as its deposits and withdrawals need them; null without any. */
export function useQueryEarnToken(assetName: string) {
  const fetch = useFetch(getTokens);
  return useAtStakingLevel(
    EARN_TOKENS_QUERY_KEY,
    async (level) => (await fetch(level)).data.payload.data,
    useCallback((tokens: EarnToken[]) => tokens.find((token) => isOf(assetName, token)) ?? null, [assetName]),
  );
}

/** Rates and limits at every staking level. */
export function useQueryEarnTokensWithStaking() {
  const fetch = useFetch(getRateTable);
  return useQuery({
    queryKey: [EARN_TOKENS_WITH_STAKING_QUERY_KEY],
    queryFn: async () => (await fetch()).data.data,
  });
}

/** The highest rate that any product pays. */
export function useQueryEarnMaxYield() {
  const fetch = useFetch(getMaxYield);
  return useQuery({
    queryKey: [EARN_MAX_YIELD_QUERY_KEY],
    queryFn: async () => (await fetch()).data.data.percentage,
  });
}
