import { i18n } from 'packages/i18n/i18n';
import type { FetchConfig } from 'packages/network';
import type {
  DCAAllocation,
  DCAAsset,
  DCAConfirmationDetail,
  DCAConfirmationRequest,
  DCAPlan,
  DCAPlanAssets,
  DCAPlanPayload,
  DCAPurchaseLimits,
  DCAQuota,
  DCASummary,
  DCASummaryAsset,
} from './records';
import { toWireSchedule } from './schedule/wireSchedule';
import { timezoneOffsetInHours } from './timezoneOffset';

type V3<Data> = FetchConfig<{ data?: Data | null }>;

/** The exchange keeps moments; it tells and takes hours by the device's clock. */
const inThisZone = () => ({ 'X-Timezone-Offset': timezoneOffsetInHours() });
const inThisPlace = () => ({ ...inThisZone(), 'Accept-Language': i18n.language });

const quiet = { showSnackbarOnError: false };

const planPath = (id: string) => `/v3/transaction/dca/plans/${encodeURIComponent(id)}`;

export type AssetFilter = { id?: string; name?: string };
export const getAssets = (filter: AssetFilter): V3<DCAAsset[]> => ({
  url: '/v3/transaction/dca/assets',
  params: filter,
});
export const getPlans = (): V3<DCAPlan[]> => ({
  url: '/v3/transaction/dca/plans',
  headers: inThisPlace(),
  ...quiet,
});
export const getPlanAssets = (name: string): V3<DCAPlanAssets> => ({
  url: '/v3/transaction/dca/plans/assets',
  params: { name },
  headers: inThisPlace(),
  ...quiet,
});
export const getQuota = (): V3<DCAQuota> => ({ url: '/v3/transaction/dca/quota', ...quiet });
export const getPurchaseLimits = (assets: DCAAllocation[]): V3<DCAPurchaseLimits> => ({
  method: 'POST',
  url: '/v3/transaction/dca/purchase-limits',
  data: { payload: { assets } },
  ...quiet,
});

export type WireSummary = Omit<DCASummary, 'assets' | 'orders'> & {
  assets?: Omit<DCASummaryAsset, 'asset'>[];
  orders?: DCASummary['orders'];
};
export const getSummary = (id: string): V3<WireSummary> => ({
  url: `/v3/transaction/dca/summary/${encodeURIComponent(id)}`,
  headers: inThisPlace(),
  ...quiet,
});

export const pricePlan = (plan: DCAConfirmationRequest): V3<DCAConfirmationDetail> => ({
  method: 'POST',
  url: '/v3/transaction/dca/plans/confirmation-detail',
  headers: inThisPlace(),
  data: { payload: { ...plan, schedule: toWireSchedule(plan.schedule) } },
});
export const createPlan = (payload: DCAPlanPayload): FetchConfig => ({
  method: 'POST',
  url: '/v3/transaction/dca/plans',
  headers: inThisZone(),
  data: { payload },
});
export const changePlan = (id: string, payload: DCAPlanPayload): FetchConfig => ({
  method: 'PUT',
  url: planPath(id),
  headers: inThisZone(),
  data: { payload },
});
export const deletePlan = (id: string): FetchConfig => ({ method: 'DELETE', url: planPath(id) });
