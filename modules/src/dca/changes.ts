import { useMutation } from '@tanstack/react-query';
import { coverWhile } from 'packages/components/popup/coverWhile';
import i18n from 'packages/i18n';
import { navigationService } from 'packages/navigation';
import { type Ask, type MoneyMove, useFetch, useMoneyRequest } from 'packages/network';
import { SnackbarService } from 'packages/tessel-ui';
import { useTracking } from 'packages/tracking';
import { K_TRACKING_DOVRA_PAGE_DCA_CLICK_DELETE_PLAN } from 'packages/tracking/events';
import { bn } from 'packages/utils/bn';
import { changePlan, createPlan, deletePlan, getPlans, pricePlan } from './api';
import type { DCAConfirmationRequest, DCAPlan, DCAPlanPayload, DCASchedule, PlanPart } from './records';
import { readSchedule } from './schedule/wireSchedule';
import { toPlanPayload } from './toPlanPayload';

/** Has a plan priced for the confirmation. Nothing is bought or kept by it. */
export function useMutateDCAConfirmationData() {
  const price = useFetch(pricePlan);
  return useMutation({
    mutationFn: async (plan: DCAConfirmationRequest) => (await price(plan)).data.data,
  });
}

/** As the exchange tells them, for what goes back to it. */
const askPlans = async (ask: Ask): Promise<DCAPlan[]> => (await ask(getPlans())).data.data;

const plansList = () => ({ name: 'DCAHomeScreen' }) as const;

/** Two of them would both buy. After a lost answer a new plan with the same terms counts as this one. */
export const planCreation: MoneyMove<DCAPlanPayload, unknown, string[]> = {
  name: 'recurringBuy',
  what: () => i18n.t('money.dca_create.label'),
  note: async (_, ask) => (await askPlans(ask)).map(({ id }) => id),
  request: createPlan,
  lookUp: async (typed, ask, known) =>
    (await askPlans(ask)).find((plan) => !known.includes(plan.id) && isAsSent(plan, { ...typed, is_paused: false })),
  list: plansList,
};
export const useMutateCreateDCAPlan = () => useMoneyRequest(planCreation);

type Change = DCAPlanPayload & { id: string; changed: PlanPart[] };

/** Tells customers that another device has deleted a plan; the page that offers it shows that by itself. */
function sayThatItIsGone(): undefined {
  SnackbarService.show({ type: 'danger', description: i18n.t('dca.not_found.label') });
}

/**
 * The plan as it stands, read before a change goes out: that sends the whole of it, and what another device has changed
 * since this screen was loaded must stay.
 */
const findPlan = async ({ id }: { id: string }, ask: Ask) => (await askPlans(ask)).find((plan) => plan.id === id);

const planChange: MoneyMove<Change, unknown, DCAPlan | undefined> = {
  what: () => i18n.t('money.dca_change.label'),
  note: findPlan,
  request: (change, found) => (found ? changePlan(change.id, changedPlan(change, found)) : sayThatItIsGone()),
  lookUp: async (change, ask, found) =>
    (await askPlans(ask)).find((now) => now.id === change.id && found && isAsSent(now, changedPlan(change, found))),
  list: plansList,
};

/** The plan as it stands, with what the customer has changed of it. One that rests goes on resting. */
const changedPlan = ({ changed, ...typed }: Change, found: DCAPlan): DCAPlanPayload => ({
  ...toPlanPayload({ ...found, payment_method: typed.payment_method, isPaused: found.status === 'paused' }),
  ...Object.fromEntries(changed.map((part) => [part, typed[part]])),
});

/** Changes a plan from its form, which is left for good. */
export const useMutateChangeDCAPlan = () => useMoneyRequest(planChange);

function isAsSent(found: DCAPlan, sent: DCAPlanPayload): boolean {
  const isPaused = found.status === 'paused';
  const { amount, assets, title, schedule, is_paused } = toPlanPayload({ ...found, isPaused });
  const shares = (plan: Pick<DCAPlanPayload, 'assets'>) =>
    plan.assets
      .map(({ id, allocation }) => `${id}:${allocation}`)
      .sort()
      .join();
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

type Pause = { id: string; isPaused: boolean };

const planPause: MoneyMove<Pause, unknown, DCAPlan | undefined> = {
  what: ({ isPaused }) => i18n.t(isPaused ? 'money.dca_pause.label' : 'money.dca_resume.label'),
  note: findPlan,
  request: ({ id, isPaused }, plan) =>
    plan ? changePlan(id, toPlanPayload({ ...plan, payment_method: RUPIAH, isPaused })) : sayThatItIsGone(),
  lookUp: async ({ id, isPaused }, ask) =>
    (await askPlans(ask)).find((now) => now.id === id && (now.status === 'paused') === isPaused),
};

/** Pauses and resumes a plan. */
export function usePauseDCAPlan() {
  const { press } = useMoneyRequest(planPause, { isRepeatable: true });
  return async (id: string, isPaused: boolean) => {
    const outcome = await coverWhile(() => press({ id, isPaused }));
    if (outcome.is === 'done') SnackbarService.show({ description: i18n.t('dca.edit.success.snackbar') });
  };
}

const planDeletion: MoneyMove<string, unknown> = {
  what: () => i18n.t('money.dca_delete.label'),
  request: deletePlan,
  lookUp: async (id, ask) => ((await askPlans(ask)).some((plan) => plan.id === id) ? undefined : {}),
};

/** Deletes a plan, from a list that stays or from the page about it, which is left for good. */
export function useMutateDeletePlanDCA({ from }: { from: 'list' | 'detail' }) {
  const { logEvent } = useTracking();
  const isInList = from === 'list';
  const { press } = useMoneyRequest(isInList ? planDeletion : { ...planDeletion, list: plansList }, {
    isRepeatable: isInList,
    onDone: () => logEvent(K_TRACKING_DOVRA_PAGE_DCA_CLICK_DELETE_PLAN),
  });
  return async (id: string): Promise<boolean> => {
    const outcome = await coverWhile(() => press(id));
    if (outcome.is !== 'done') return false;
    if (!isInList) await navigationService.leadTo(plansList());
    SnackbarService.show({ description: i18n.t('dca.delete.success.snackbar') });
    return true;
  };
}
