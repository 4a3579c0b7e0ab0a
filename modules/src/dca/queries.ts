import { useQueryWallets } from 'modules/coins/public';
import { useAuth } from 'packages/auth/useAuth';
import { useTranslation } from 'packages/i18n';
import { type ApiError, hasNoAnswer, RetailQueryKeys, useFetch, useQuery } from 'packages/network';
import { useCallback } from 'react';
import { type AssetFilter, getAssets, getPlanAssets, getPlans, getPurchaseLimits, getQuota, getSummary } from './api';
import type { DCAAllocation, DCAPlan, DCASummary, PlanSummary } from './records';
import { readSchedule } from './schedule/wireSchedule';
import { sortDCAPlans } from './sortPlans';
import { timezoneOffsetInHours } from './timezoneOffset';

const readPlan = (plan: DCAPlan): DCAPlan => ({ ...plan, schedule: readSchedule(plan.schedule) });

/** What can be bought by plan: every coin, or the one with that id or currency code. */
export function useQueryDCAAssets(filter: AssetFilter = {}) {
  const fetch = useFetch(getAssets);
  return useQuery({
    queryKey: [RetailQueryKeys.DCA_ASSETS_QUERY_KEY, filter],
    queryFn: async () => (await fetch(filter)).data.data,
  });
}

/** The customer's plans; guests have none to ask for. */
export function useQueryDCAPlans() {
  const fetch = useFetch(getPlans);
  const { isLoggedIn } = useAuth();
  const { language } = useTranslation().i18n;
  return useQuery({
    queryKey: [RetailQueryKeys.DCA_PLANS_QUERY_KEY, timezoneOffsetInHours(), language],
    queryFn: async () => sortDCAPlans((await fetch()).data.data.map(readPlan)),
    enabled: isLoggedIn,
  });
}

/** The customer's plans for one asset, with what a new one can choose from. `name` is its code. */
export function useQueryDCAPlansAssets({ name }: { name: string | undefined }) {
  const fetch = useFetch(getPlanAssets);
  const { isLoggedIn } = useAuth();
  const { language } = useTranslation().i18n;
  return useQuery({
    queryKey: [RetailQueryKeys.DCA_PLAN_ASSET_LIST_QUERY_KEY, language, timezoneOffsetInHours(), name, isLoggedIn],
    queryFn: async () => {
      const { dca_plans, ...choice } = (await fetch(name!)).data.data;
      return { ...choice, dca_plans: dca_plans.map(readPlan) };
    },
    enabled: isLoggedIn && Boolean(name),
  });
}

export function useQueryDCAQuota() {
  const fetch = useFetch(getQuota);
  const { isLoggedIn } = useAuth();
  return useQuery({
    queryKey: [RetailQueryKeys.K_DCA_QUOTA_QUERY, isLoggedIn],
    queryFn: async () => (await fetch()).data.data,
    enabled: isLoggedIn,
  });
}

/** How little and how much a plan with these shares may buy each time. */
export function useQueryDCAPurchaseLimits({ assets }: { assets: DCAAllocation[] }) {
  const fetch = useFetch(getPurchaseLimits);
  return useQuery({
    queryKey: [RetailQueryKeys.K_DCA_PURCHASE_LIMITS_QUERY, { assets }],
    queryFn: async () => (await fetch(assets)).data.data,
    enabled: assets.length > 0,
  });
}

/** All about one plan; null when the exchange has none under that id. */
export function useQueryDCASummary({ id }: { id: string | undefined }) {
  const fetch = useFetch(getSummary);
  const catalogue = useQueryWallets(true, Boolean(id));
  // Without a catalogue a plan can still be followed, paused and deleted.
  const wallets = catalogue.data ?? (hasNoAnswer(catalogue) ? noWallets : undefined);
  return useQuery({
    queryKey: [RetailQueryKeys.K_DCA_SUMMARY_QUERY, id],
    queryFn: async () => {
      try {
        return (await fetch(id!)).data.data;
      } catch (error) {
        if ((error as ApiError).response?.status === 404) return null;
        throw error;
      }
    },
    enabled: Boolean(id),
    staleTime: 0,
    select: useCallback(
      (summary: PlanSummary | null) => wallets && (summary === null ? null : joinCatalogue(summary, wallets)),
      [wallets],
    ),
  });
}

type Wallets = NonNullable<ReturnType<typeof useQueryWallets>['data']>;
const noWallets: Wallets = [];

const joinCatalogue = (summary: PlanSummary, wallets: Wallets): DCASummary => ({
  ...summary,
  schedule: readSchedule(summary.schedule),
  assets: summary.assets.map((share) => ({
    ...share,
    asset: wallets.find(({ currency_id }) => String(currency_id) === String(share.id)) ?? null,
  })),
});
