import './callbackParams';

export { NavigationService } from './checkedNavigationService';
export { navigationService, type Place } from './navigationService';
export { retailAppStore } from './retailAppStore';
export type { RouteName, RouteParams } from './routes';
