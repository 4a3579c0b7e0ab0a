/*
 * Describes the requests for recurring buy: their addresses, headers and bodies, and for most of
 * them the form that the answer has to fit. Callers such as changes.ts hand these functions to
 * useFetch or useMoneyRequest, or ask with what they return.
 */
import i18n from 'packages/i18n';
import { type FetchConfig, request } from 'packages/network';
import { anything, maybe, orNull } from 'packages/network/form';
import {
  confirmationDetail,
  type DCAAllocation,
  type DCAConfirmationRequest,
  type DCAPlanPayload,
  dcaAsset,
  dcaPlan,
  planAssets,
  planSummary,
  purchaseLimits,
  quota,
} from './records';
import { toWireSchedule } from './schedule/wireSchedule';
import { timezoneOffsetInHours } from './timezoneOffset';

/** The exchange keeps moments; it tells and takes hours by the device's clock. */
const inThisZone = () => ({ 'X-Timezone-Offset': timezoneOffsetInHours() });
/**
 * A function and not a constant, so the clock's offset and the language are read anew for each
 * request and a switch of either reaches the next one.
 */
const inThisPlace = () => ({ ...inThisZone(), 'Accept-Language': i18n.language });

/**
 * Spread into requests whose failure should raise no snackbar.
 */
const quiet = { showSnackbarOnError: false };

/**
 * Encoded so that the id stays one segment of the path: a/b becomes a%2Fb.
 */
const planPath = (id: string) => `/v3/transaction/dca/plans/${encodeURIComponent(id)}`;

export type AssetFilter = { id?: string; name?: string };
export const getAssets = (filter: AssetFilter) =>
  request({
    url: '/v3/transaction/dca/assets',
    params: filter,
    answer: { data: [dcaAsset] },
  });
export const getPlans = () =>
  request({
    url: '/v3/transaction/dca/plans',
    headers: inThisPlace(),
    ...quiet,
    // An empty list may come as none at all.
    answer: { data: maybe([dcaPlan]) },
  });
export const getPlanAssets = (name: string) =>
  request({
    url: '/v3/transaction/dca/plans/assets',
    params: { name },
    headers: inThisPlace(),
    ...quiet,
    answer: { data: planAssets },
  });
export const getQuota = () => request({ url: '/v3/transaction/dca/quota', answer: { data: quota } });
export const getPurchaseLimits = (assets: DCAAllocation[]) =>
  request({
    method: 'POST',
    url: '/v3/transaction/dca/purchase-limits',
    data: { payload: { assets } },
    ...quiet,
    answer: { data: purchaseLimits },
  });

/**
 * The form also takes null, so a caller has to be ready for a plan without a summary.
 */
export const getSummary = (id: string) =>
  request({
    url: `/v3/transaction/dca/summary/${encodeURIComponent(id)}`,
    headers: inThisPlace(),
    ...quiet,
    answer: { data: orNull(planSummary) },
  });

/**
 * Puts the schedule into its wire form itself, while createPlan and changePlan send their payload
 * as they get it.
 */
export const pricePlan = (plan: DCAConfirmationRequest) =>
  request({
    method: 'POST',
    url: '/v3/transaction/dca/plans/confirmation-detail',
    headers: inThisPlace(),
    data: { payload: { ...plan, schedule: toWireSchedule(plan.schedule) } },
    answer: { data: confirmationDetail },
  });
export const createPlan = (payload: DCAPlanPayload) =>
  request({
    method: 'POST',
    url: '/v3/transaction/dca/plans',
    headers: inThisZone(),
    data: { payload },
    answer: { data: anything },
  });
/**
 * Takes the whole plan and not just what differs. That is why changes.ts reads the plan again
 * first and lays the changes over it.
 */
export const changePlan = (id: string, payload: DCAPlanPayload) =>
  request({
    method: 'PUT',
    url: planPath(id),
    headers: inThisZone(),
    data: { payload },
    answer: { data: anything },
  });
export const deletePlan = (id: string): FetchConfig => ({ method: 'DELETE', url: planPath(id) });
