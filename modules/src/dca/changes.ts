import { useMutation, useQueryClient } from '@tanstack/react-query';
import { coverWhile } from 'packages/components/popup/coverWhile';
import { useTranslation } from 'packages/i18n';
import { navigationService } from 'packages/navigation';
import { type Ask, refreshMoney, useFetch, useMoneyRequest } from 'packages/network';
import { SnackbarService } from 'packages/tessel-ui';
import { useTracking } from 'packages/tracking';
import { K_TRACKING_DOVRA_PAGE_DCA_CLICK_DELETE_PLAN } from 'packages/tracking/events';
import { bn } from 'packages/utils/bn';
import { changePlan, createPlan, deletePlan, getPlans, pricePlan } from './api';
import type { DCAConfirmationRequest, DCAPlan, DCAPlanPayload, DCASchedule } from './records';
import { readSchedule } from './schedule/wireSchedule';
import { toPlanPayload } from './toPlanPayload';

/** Has a plan priced for the confirmation. Nothing is bought or kept by it. */
export function useMutateDCAConfirmationData() {
  const price = useFetch(pricePlan);
  return useMutation({
    mutationFn: async (plan: DCAConfirmationRequest) => (await price(plan)).data.data,
  });
}

/** Without this look nothing is sent, so the customer has to know that it failed. */
const lookAloud = () => ({ ...getPlans(), showSnackbarOnError: true });

/** As the exchange tells them, for what goes back to it. */
const askPlans = async (ask: Ask): Promise<DCAPlan[]> => (await ask(getPlans())).data.data;

const stay = async () => {};
const showPlans = () => navigationService.resetWithHomeScreen('DCAHomeScreen');

/** Creates a plan, once for one press: two of them would both buy. After a lost answer a plan that is new counts as this one. */
export function useMutateCreateDCAPlan() {
  const look = useFetch(lookAloud);
  return useMoneyRequest(async (plan: DCAPlanPayload) => {
    const before = (await look()).data.data;
    return {
      request: createPlan(plan),
      lookUp: async (ask) =>
        (await askPlans(ask)).some(({ id }) => !before.some((known) => known.id === id)) ? {} : undefined,
      showList: showPlans,
    };
  });
}

/**
 * Reads a plan before a change of it goes out. That sends the whole of it, and what another device has changed since this
 * screen was loaded must stay. For one that is gone there is nothing, and the customer is told.
 */
function useFindPlan() {
  const look = useFetch(lookAloud);
  const queryClient = useQueryClient();
  const { t } = useTranslation();
  return async (id: string): Promise<DCAPlan | undefined> => {
    const plan = (await look()).data.data.find((found) => found.id === id);
    if (plan) return plan;
    SnackbarService.show({ type: 'danger', description: t('dca.not_found.label') });
    // The page that offered it shows what another device has deleted.
    refreshMoney(queryClient);
  };
}

type Change = DCAPlanPayload & { id: string };

/** Changes a plan from its form, which is left for good. One that rests goes on resting. */
export function useMutateChangeDCAPlan() {
  const findPlan = useFindPlan();
  return useMoneyRequest(async ({ id, ...typed }: Change) => {
    const found = await findPlan(id);
    const plan = { ...typed, is_paused: found?.status === 'paused' };
    return (
      found && {
        request: changePlan(id, plan),
        lookUp: async (ask) => {
          const changed = (await askPlans(ask)).find((now) => now.id === id);
          return changed && isAsSent(changed, plan) ? {} : undefined;
        },
        showList: showPlans,
      }
    );
  });
}

function isAsSent(found: DCAPlan, sent: DCAPlanPayload): boolean {
  const isPaused = found.status === 'paused';
  const { amount, assets, title, schedule, is_paused } = toPlanPayload({ ...found, isPaused });
  const shares = (plan: Pick<DCAPlanPayload, 'assets'>) =>
    plan.assets.map(({ id, allocation }) => `${id}:${allocation}`).join();
  return (
    bn(amount).eq(sent.amount) &&
    title === sent.title &&
    is_paused === sent.is_paused &&
    shares({ assets }) === shares(sent) &&
    isSameSchedule(schedule, sent.schedule)
  );
}

function isSameSchedule(a: DCASchedule, b: DCASchedule): boolean {
  const parts = (schedule: DCASchedule) => {
    const { plan, hour, interval, day, date, end_date } = readSchedule(schedule);
    const own = { hourly: interval, daily: 0, weekly: day, monthly: date }[plan];
    return [plan, hour, own, end_date && Date.parse(end_date)].join();
  };
  return parts(a) === parts(b);
}

/** What a pause sends as payment method, whatever the plan was created with. */
const RUPIAH = 'IDRT';

/** Pauses and resumes a plan. */
export function usePauseDCAPlan() {
  const findPlan = useFindPlan();
  const { t } = useTranslation();
  const { press } = useMoneyRequest(
    async ({ id, isPaused }: { id: string; isPaused: boolean }) => {
      const plan = await findPlan(id);
      if (!plan) return undefined;
      return {
        request: changePlan(id, toPlanPayload({ ...plan, payment_method: RUPIAH, isPaused })),
        lookUp: async (ask) =>
          (await askPlans(ask)).some((now) => now.id === id && (now.status === 'paused') === isPaused) ? {} : undefined,
        showList: stay,
      };
    },
    { isRepeatable: true },
  );
  return async (id: string, isPaused: boolean) => {
    const outcome = await coverWhile(() => press({ id, isPaused }));
    if (outcome.is === 'done') SnackbarService.show({ description: t('dca.edit.success.snackbar') });
  };
}

/** Deletes a plan, from a list that stays or from the page about it, which is left for good. */
export function useMutateDeletePlanDCA({ from }: { from: 'list' | 'detail' }) {
  const { t } = useTranslation();
  const { logEvent } = useTracking();
  const isInList = from === 'list';
  const { press } = useMoneyRequest(
    (id: string) => ({
      request: deletePlan(id),
      lookUp: async (ask) => ((await askPlans(ask)).some((plan) => plan.id === id) ? undefined : {}),
      showList: isInList ? stay : showPlans,
    }),
    { isRepeatable: isInList },
  );
  return async (id: string): Promise<boolean> => {
    const outcome = await coverWhile(() => press(id));
    if (outcome.is !== 'done') return false;
    logEvent(K_TRACKING_DOVRA_PAGE_DCA_CLICK_DELETE_PLAN);
    if (!isInList) await showPlans();
    SnackbarService.show({ description: t('dca.delete.success.snackbar') });
    return true;
  };
}
