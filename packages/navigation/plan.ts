import {
  CommonActions,
  type NavigationAction,
  type NavigationState,
  type PartialState,
  StackActions,
} from '@react-navigation/native';
import type { NavigatorName, Places } from './routes';

type State = NavigationState | PartialState<NavigationState> | undefined;
type Step = { name: NavigatorName; key: string | undefined; index: number; isStack: boolean; routeName: string };
export type Target = { name: string; params?: object };

const ROOT: NavigatorName = 'AppStack';

/** Tabs and drawers hold each of their screens once: nothing can be put above another there, or take its place. */
const besideEachOther: ReadonlySet<NavigatorName> = new Set([
  'MainScreen',
  'ProMainScreen',
  'ProTradeStack',
  'PerpsTradeStack',
  'W3WMainScreen',
]);

/**
 * The library only looks for a route in the focused navigator and those above it, so a screen of another area would
 * be out of reach. This map from each route to its navigator lets an action name the whole way instead.
 */
let places: Places = {};
export const setPlaces = (routes: Places) => {
  places = routes;
};

const holders = (name: string): NavigatorName[] => {
  const holder = (places as Record<string, { in: NavigatorName | NavigatorName[] } | undefined>)[name]?.in;
  return holder === undefined ? [] : Array.isArray(holder) ? holder : [holder];
};

/** The navigators from the root down to the one given, without the root. */
const pathTo = (navigator: NavigatorName): NavigatorName[] =>
  navigator === ROOT ? [] : [...pathTo(holders(navigator)[0] ?? ROOT), navigator];

/** The navigators in focus, from the root down. */
function focusedPath(root: State): Step[] {
  const steps: Step[] = [];
  let state = root;
  let name: NavigatorName = ROOT;
  while (state?.routes.length) {
    const index = state.index ?? state.routes.length - 1;
    const route = state.routes[index]!;
    steps.push({ name, key: state.key, index, isStack: !besideEachOther.has(name), routeName: route.name });
    name = route.name as NavigatorName;
    state = route.state;
  }
  return steps;
}

/** The holder of a route that needs the fewest steps from where the customer is. */
function holderOf(name: string, focused: Step[]): NavigatorName | undefined {
  const candidates = holders(name);
  return focused.findLast((step) => candidates.includes(step.name))?.name ?? candidates[0];
}

/** How far the way to a navigator lies in focus already, and what is left of it. */
function meet(navigator: NavigatorName, focused: Step[]) {
  const path = [ROOT, ...pathTo(navigator)];
  let common = 0;
  while (common + 1 < path.length && focused[common + 1]?.name === path[common + 1]) common += 1;
  return { target: focused[common]?.key, below: path.slice(common + 1) };
}

const at = <A extends NavigationAction>(action: A, target: string | undefined): A => ({ ...action, target });

/** The way down to a route of another navigator is written into the parameters. */
const nested = (below: string[], to: Target, how: object = {}): Target =>
  below.reduceRight<Target>(
    (inner, outer) => ({ name: outer, params: { screen: inner.name, params: inner.params, ...how } }),
    to,
  );

/** The tabs with which an area begins. */
const homes: ReadonlySet<string> = new Set(['MainScreen', 'ProMainScreen', 'W3WMainScreen']);

/**
 * Whoever opens a page of another area visits it: the area opens once more with that page alone, and what they came from
 * stays beneath. Whoever goes to the home of an area goes back to it where it is open.
 */
const isVisit = (name: string, holder: NavigatorName, below: string[]) =>
  below.length > 0 && below[0] !== 'Main' && ![...pathTo(holder), name].some((step) => homes.has(step));

export function planNavigate(root: State, to: Target, kind: 'navigate' | 'push' = 'navigate'): NavigationAction {
  const focused = focusedPath(root);
  const holder = holderOf(to.name, focused);
  if (!holder) return CommonActions.navigate(to.name, to.params);
  const { target, below } = meet(holder, focused);
  const isTab = focused.some((step) => step.key === target && !step.isStack);
  if (isVisit(to.name, holder, below) || (below.length === 0 && kind === 'push' && !isTab)) {
    const step = nested(below, to);
    return at(StackActions.push(step.name, step.params), target);
  }
  const step = nested(below, to, { initial: false, pop: true });
  return at(CommonActions.navigate(step.name, step.params, { pop: true }), target);
}

/** The screen in focus gives way to the route; where that lies in another navigator, its place is taken there. */
export function planReplace(root: State, to: Target): NavigationAction[] {
  const focused = focusedPath(root);
  const holder = holderOf(to.name, focused);
  if (!holder) return [StackActions.replace(to.name, to.params)];
  const { target, below } = meet(holder, focused);
  const stack = focused.findLast((step) => step.isStack);
  // An area that was opened for this screen alone goes with it.
  const shared = focused.findIndex((step) => step.key === target);
  const giving = focused.slice(shared).findLast((step) => step.isStack && step.index > 0);
  // The way home closes what lies above it.
  if (below.length > 0 && !isVisit(to.name, holder, below)) return [planNavigate(root, to)];
  if (stack?.key === target || giving?.key === target) {
    const step = nested(below, to);
    return [at(StackActions.replace(step.name, step.params), target)];
  }
  const open = planNavigate(root, to, 'push');
  // Opened above the old screen first, so that nothing else flashes up while the old one goes.
  return giving ? [open, at(StackActions.pop(1), giving.key)] : [open];
}

/** Rebuilds the navigator that holds the routes; the last of them is in focus. */
export function planReset(root: State, routes: Target[], among?: NavigatorName): NavigationAction {
  const focused = focusedPath(root);
  const holder = among ?? holderOf(routes.at(-1)?.name ?? '', focused);
  if (!holder) return CommonActions.reset({ index: routes.length - 1, routes });
  const { target, below } = meet(holder, focused);
  const state = below.reduceRight<PartialState<NavigationState>>(
    (inner, name) => ({ index: 0, routes: [{ name, state: inner }] }),
    {
      index: routes.length - 1,
      routes,
    },
  );
  return at(CommonActions.reset(state), target);
}

const homeOf: Partial<Record<NavigatorName, string>> = {
  MainStack: 'MainScreen',
  ProStack: 'ProMainScreen',
  W3WStack: 'W3WMainScreen',
};

/** Leads to a page with nothing but the home of its own area behind it. */
export function planLeadTo(root: State, to: Target): NavigationAction {
  const holder = holderOf(to.name, focusedPath(root));
  if (!holder || homes.has(holder)) return planNavigate(root, to);
  const home = homeOf[holder];
  return planReset(root, home ? [{ name: home }, to] : [to], holder);
}

/**
 * Takes screens out of the customer's way, wherever they lie in the shared stack; what they were opened from comes back
 * into view. Nothing left means home.
 */
export function planLeave(root: State, names: ReadonlySet<string>, home: string): NavigationAction {
  const main = root?.routes[root.index ?? root.routes.length - 1];
  const state = main?.state as State;
  const isOver = (route: { name: string; state?: unknown }): boolean => {
    const inner = route.state as State;
    return names.has(inner?.routes.length ? inner.routes[inner.index ?? inner.routes.length - 1]!.name : route.name);
  };
  const routes = (state?.routes ?? []).filter((route) => !isOver(route));
  if (routes.length === 0) return planReset(root, [{ name: home }], 'Main');
  return at(
    CommonActions.reset({
      ...(state as NavigationState),
      routes: routes as NavigationState['routes'],
      index: routes.length - 1,
    }),
    state?.key,
  );
}

/** Closes a page with the steps that led to it, wherever they lie; what was opened since stays, and so does a first page. */
export function planCloseBeneath(state: State, key: string): NavigationAction[] {
  const routes = state?.routes ?? [];
  const index = routes.findIndex((route) => route.key === key);
  if (index < 0) return routes.flatMap((route) => planCloseBeneath(route.state, key));
  if (index === 0 || state?.type === 'tab') return [];
  const left = [routes[0]!, ...routes.slice(index + 1)] as NavigationState['routes'];
  return [at(CommonActions.reset({ ...(state as NavigationState), routes: left, index: left.length - 1 }), state?.key)];
}

/** Whether a screen, or the area that holds it, is in front of the customer. */
export const isInView = (root: State, name: string): boolean =>
  focusedPath(root).some(({ routeName }) => routeName === name);

/** Whether a page is all that there is; opened anew it would lose what the customer has typed there. */
export function isAlone(root: State, { name, params }: Target): boolean {
  const stack = focusedPath(root).at(-1);
  return stack?.index === 0 && stack.routeName === name && params === undefined;
}
