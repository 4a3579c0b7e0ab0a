import type { NavigationAction, NavigationContainerRef, ParamListBase } from '@react-navigation/native';
import { StackActions } from '@react-navigation/native';
import { HostSlot } from 'packages/utils/HostSlot';
import { steadyNow } from 'packages/utils/steadyNow';
import {
  isAlone,
  isInView,
  planCloseBeneath,
  planLeadTo,
  planLeave,
  planNavigate,
  planReplace,
  planReset,
  type Target,
} from './plan';
import { retailAppStore } from './retailAppStore';
import type { RouteName, RouteParams } from './routes';

export type Navigator = NavigationContainerRef<ParamListBase>;

/** The parameters of a route: left out where the route needs none. */
export type Args<Name extends RouteName> = undefined extends RouteParams[Name]
  ? [name: Name, params?: RouteParams[Name]]
  : [name: Name, params: RouteParams[Name]];

/** A page with its parameters, for code that opens it later. */
export type Place = {
  [Name in RouteName]: undefined extends RouteParams[Name]
    ? { name: Name; params?: RouteParams[Name] }
    : { name: Name; params: RouteParams[Name] };
}[RouteName];

const DOUBLE_PRESS_MS = 500;

/**
 * Moves between screens from anywhere, by route name. Calls made before the app has its navigator wait for it and are
 * carried out in the order in which they came.
 */
class WaitingNavigationService {
  private slot = new HostSlot<Navigator>();
  private lastPushAt = 0;

  setTopLevelNavigator(navigator: Navigator): Promise<Navigator> {
    this.slot.set(navigator);
    return this.getNavigator();
  }

  getNavigator(): Promise<Navigator> {
    return this.slot.get();
  }

  /** Actions are planned when their turn comes, from the screens that are open then. */
  private async run(plan: (root: ReturnType<Navigator['getRootState']>) => NavigationAction | NavigationAction[]) {
    const navigator = await this.getNavigator();
    for (const action of [plan(navigator.getRootState())].flat()) navigator.dispatch(action);
  }

  isInView = (name: RouteName): boolean => isInView(this.slot.current?.getRootState(), name);
  /** The page in front of the customer. */
  currentRoute = () => this.slot.current?.getCurrentRoute();

  dispatch = (action: NavigationAction) => this.run(() => action);
  back = () => this.run(() => StackActions.pop(1));

  navigate = <Name extends RouteName>(...[name, params]: Args<Name>) =>
    this.run((root) => planNavigate(root, { name, params }));
  /** Opens a screen anew for each call, however close they come: somebody waits for every one. */
  pushEach = <Name extends RouteName>(...[name, params]: Args<Name>) =>
    this.run((root) => planNavigate(root, { name, params }, 'push'));
  /** Opens a screen anew, but only one for a double press: the second finds the first one's screen open. */
  push = <Name extends RouteName>(...[name, params]: Args<Name>) => {
    const pressedAt = steadyNow();
    return this.run((root) => {
      if (isInView(root, name) && pressedAt - this.lastPushAt < DOUBLE_PRESS_MS) return [];
      this.lastPushAt = pressedAt;
      return planNavigate(root, { name, params }, 'push');
    });
  };
  replace = <Name extends RouteName>(...[name, params]: Args<Name>) =>
    this.run((root) => planReplace(root, { name, params }));
  reset = <Name extends RouteName>(...[name, params]: Args<Name>) =>
    this.run((root) => (isAlone(root, { name, params }) ? [] : planReset(root, [{ name, params }])));

  /** Closes the given screens, however many of them are open. */
  leave = (names: ReadonlySet<string>) => {
    const home = homeStack();
    return this.run((root) => planLeave(root, names, home));
  };

  /** Opens a page above the one in view. */
  visit = (place: Place) => this.run((root) => planNavigate(root, place as Target, 'push'));
  /** Opens a page with no way back but home. */
  leadTo = (place: Place) => this.run((root) => planLeadTo(root, place as Target));

  /** Closes a page with the steps that led to it, beneath whatever was opened since. */
  closeBeneath = (key: string) => this.run((root) => planCloseBeneath(root, key));

  resetToFeatureStack = () => {
    const home = homeStack();
    return this.run((root) => planReset(root, [{ name: home }], 'Main'));
  };

  /** Home from a task that is over; the web3 wallet has one of its own. */
  leaveTask = () => (this.isInView('W3WStack') ? this.reset('W3WMainScreen') : this.resetToFeatureStack());

  resetWithFeatureStack = <Name extends RouteName>(...[name, params]: Args<Name>) => {
    const home = homeStack();
    return this.run((root) => planReset(root, [{ name: home }, { name, params }], 'Main'));
  };

  resetWithHomeScreen = <Name extends RouteName>(...[name, params]: Args<Name>) =>
    this.resetBulkWithHomeScreen([{ name, params }]);

  resetBulkWithHomeScreen = (routes: Target[]) =>
    this.run((root) => planReset(root, [{ name: 'MainScreen' }, ...routes], 'MainStack'));

  resetWithWeb3Home = <Name extends RouteName>(...[name, params]: Args<Name>) =>
    this.run((root) => planReset(root, [{ name: 'W3WMainScreen' }, { name, params }], 'W3WStack'));
}

const homeStack = () => (retailAppStore.getState().appMode.currAppMode === 'PRO' ? 'ProStack' : 'MainStack');

export const navigationService = new WaitingNavigationService();
