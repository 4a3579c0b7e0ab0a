/*
 * Turns requests to move into navigation actions for one shared navigator. `setNavigator` and
 * `setRoutes` must have been called before the first move, which throws otherwise. A move by name
 * first checks the route, then lets the plan functions work out the action from the present root
 * state, and dispatches it.
 */
import { CommonActions } from '@react-navigation/native';
import type { Args, Navigator } from './navigationService';
import { planNavigate, planReplace, planReset, setPlaces } from './plan';
import type { Places, RouteName } from './routes';

/** Moves between screens at once, and refuses a route that the app does not have. */
export class NavigationServiceClass {
  private static instance: NavigationServiceClass | undefined;
  private navigator: Navigator | undefined;
  private routes: Places | undefined;

  static getInstance(): NavigationServiceClass {
    NavigationServiceClass.instance ??= new NavigationServiceClass();
    return NavigationServiceClass.instance;
  }

  setNavigator(navigator: Navigator): void {
    this.navigator = navigator;
  }

  setRoutes(routes: Places): void {
    this.routes = routes;
    // The planning functions get the same table, so checking and planning agree on which routes
    // exist.
    setPlaces(routes);
  }

  /**
   * Unlike `validateRoute`, this does not throw: an unknown name, or a call before `setRoutes`,
   * gives undefined.
   */
  entryOf(name: string) {
    return this.routes?.[name as RouteName];
  }

  getNavigator(): Navigator {
    if (!this.navigator) throw new Error('Navigation is not initialized');
    return this.navigator;
  }

  validateRoute(name: string): void {
    if (!this.routes) throw new Error('Routes are not initialized');
    // Only the table's own keys count, so an inherited name such as 'toString' is refused too.
    if (!Object.hasOwn(this.routes, name)) throw new Error(`Route "${name}" is not registered`);
  }

  navigate<Name extends RouteName>(...[name, params]: Args<Name>): void {
    this.validateRoute(name);
    const navigator = this.getNavigator();
    navigator.dispatch(planNavigate(navigator.getRootState(), { name, params }));
  }

  push<Name extends RouteName>(...[name, params]: Args<Name>): void {
    this.validateRoute(name);
    const navigator = this.getNavigator();
    navigator.dispatch(planNavigate(navigator.getRootState(), { name, params }, 'push'));
  }

  replace<Name extends RouteName>(...[name, params]: Args<Name>): void {
    this.validateRoute(name);
    const navigator = this.getNavigator();
    // A replacement can take several steps; all are planned from the state before the first one is
    // dispatched.
    for (const action of planReplace(navigator.getRootState(), { name, params })) navigator.dispatch(action);
  }

  reset<Name extends RouteName>(...[name, params]: Args<Name>): void {
    this.validateRoute(name);
    const navigator = this.getNavigator();
    navigator.dispatch(planReset(navigator.getRootState(), [{ name, params }]));
  }

  back(): void {
    // Goes back without a plan or a route check, since no name is involved.
    this.getNavigator().dispatch(CommonActions.goBack());
  }

  canGoBack(): boolean {
    return this.getNavigator().canGoBack();
  }

  getCurrentRoute() {
    return this.getNavigator().getCurrentRoute();
  }
}

export const NavigationService = NavigationServiceClass.getInstance();
