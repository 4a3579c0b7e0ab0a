/*
 * Hands the import of the popup's component to `afterFirstScreen` as a function, unstarted.
 */
import { afterFirstScreen } from 'packages/navigation/afterFirstScreen';

export const ProPopupServiceComponent = afterFirstScreen(() => import('./ProPopupServiceComponent'));
