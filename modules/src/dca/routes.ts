/*
 * Declares what each DCA page takes as params and which component it shows. The types are merged
 * into the app-wide RouteParams, so that navigation and useCommonProps can be checked against
 * them, and the routes object pairs the same names with their screens. A new page needs an entry
 * in both places. Several pages pass a plan draft among themselves, each adding to it what it has
 * to say.
 */
import type { SupportedCurrency } from 'modules/coins/public';
import { lazy } from 'packages/navigation/lazy';
import type { RouteName, Routes } from 'packages/navigation/routes';
import type { CalendarEvent } from 'packages/platform/calendar/types';
import type { DCAConfirmationDetail, DCAPlanKind, DCASchedule, PlanPart } from './records';

type PlanDraft = {
  /** Code of the one asset to buy, from a link or a page about it. */
  currencyGroup?: string;
  selectedAssets?: SupportedCurrency[];
  /** The plan that is being changed; a new one has no id yet. */
  id?: string;
  amount?: string;
  schedule?: DCASchedule;
  title?: string;
};
/** The draft travels along and comes back with the chosen schedule. */
type SchedulePicker = PlanDraft & {
  /**
   * Required here, though optional in a draft: the picker reads schedule.plan as soon as it opens.
   */
  schedule: DCASchedule;
  /** The kinds that the asset offers. */
  plans: string[];
  /**
   * End dates by kind of plan, so that each kind can start with its own; a kind that is left out
   * has none.
   */
  endDateState?: { [Kind in DCAPlanKind]?: string };
  /**
   * The page to return to. The picker navigates there with the draft and the new schedule.
   */
  screen: RouteName;
};
/** After a reload the numbers come as text. */
type Simulation = {
  amount: string;
  currencyGroup: string;
  interval: 'week' | 'month';
  /**
   * Whoever reads these has to convert them first: adding to a timestamp that came as text would
   * join digits instead of summing.
   */
  startTimestamp: number | string;
  endTimestamp: number | string;
  year: number | string;
};

/**
 * Merges into the existing interface instead of replacing it, as this file is a module itself.
 */
declare module 'packages/navigation/routes' {
  interface RouteParams {
    DCACalculatorScreen: { currencyGroup?: string } | undefined;
    /**
     * These types hold for calls in code only. A link can carry other text, which is why the form
     * checks the interval again.
     */
    DCACreateReminderScreen: { currencyGroup?: string; interval?: 'week' | 'month'; amount?: string } | undefined;
    DCACreateReminderSuccessScreen: { event: CalendarEvent; eventId: string };
    DCACreateScreen: PlanDraft | undefined;
    DCADetailScreen: Simulation | undefined;
    DCAHomeScreen: undefined;
    DCAOnboardingScreen: undefined;
    DCAPlanConfirmationScreen: {
      confirmationDCAData: DCAConfirmationDetail;
      id?: string;
      changed: PlanPart[];
      schedule: DCASchedule;
    };
    DCAScheduleDetailScreen: { currencyGroup: string };
    DCAScheduleDetailV2Screen: { id: string };
    DCASchedulePickerScreen: SchedulePicker;
    DCAScheduleScreen: undefined;
    DCASelectAssetScreen: undefined;
    DCASelectAssetV2Screen: undefined;
    DCASuccessScreen: { isMultiToken: boolean; asset: string };
    /**
     * A function can't be written into a link or saved state, so this page has to be opened from
     * running code.
     */
    DCATokenSelectionScreen: { onSelect: (currencyGroup: string) => void };
  }
}

/**
 * Shared by two route names below, which therefore show the same page.
 */
const selectAsset = lazy(() => import('./assets/DCASelectAssetV2Screen'));

/**
 * With satisfies the entries are checked against Routes while the object keeps its exact keys.
 * Each import() sits in a function, so a screen's module isn't loaded by merely reading this list.
 */
export const routes = {
  DCACalculatorScreen: { in: 'MainStack', screen: lazy(() => import('./simulation/calculator/DCACalculatorScreen')) },
  DCACreateReminderScreen: { in: 'MainStack', screen: lazy(() => import('./reminders/DCACreateReminderScreen')) },
  DCACreateReminderSuccessScreen: {
    in: 'MainStack',
    screen: lazy(() => import('./reminders/DCACreateReminderSuccessScreen')),
    options: { headerShown: false },
  },
  DCACreateScreen: { in: 'MainStack', isForCustomers: true, screen: lazy(() => import('./form/DCACreateScreen')) },
  DCADetailScreen: { in: 'MainStack', screen: lazy(() => import('./simulation/detail/DCADetailScreen')) },
  DCAHomeScreen: { in: 'MainStack', screen: lazy(() => import('./home/DCAHomeScreen')) },
  DCAOnboardingScreen: {
    in: 'MainStack',
    screen: lazy(() => import('./stories/DCAOnboardingScreen')),
    options: { headerShown: false },
  },
  DCAPlanConfirmationScreen: {
    in: 'MainStack',
    screen: lazy(() => import('./confirmation/DCAPlanConfirmationScreen')),
  },
  DCAScheduleDetailScreen: { in: 'MainStack', screen: lazy(() => import('./plans/DCAScheduleDetailScreen')) },
  DCAScheduleDetailV2Screen: {
    in: 'MainStack',
    isForCustomers: true,
    screen: lazy(() => import('./detail/DCAScheduleDetailV2Screen')),
  },
  DCASchedulePickerScreen: {
    in: 'MainStack',
    screen: lazy(() => import('./schedule/DCASchedulePickerScreen')),
  },
  DCAScheduleScreen: { in: 'MainStack', isForCustomers: true, screen: lazy(() => import('./plans/DCAScheduleScreen')) },
  DCASelectAssetScreen: { in: 'MainStack', screen: selectAsset },
  DCASelectAssetV2Screen: { in: 'MainStack', screen: selectAsset },
  DCASuccessScreen: {
    in: 'MainStack',
    screen: lazy(() => import('./confirmation/DCASuccessScreen')),
    options: { headerShown: false },
  },
  DCATokenSelectionScreen: { in: 'MainStack', screen: lazy(() => import('./assets/DCATokenSelectionScreen')) },
} satisfies Routes;
