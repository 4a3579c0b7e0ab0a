/*
 * Defers both handlers through afterFirstScreen, so that their modules are imported on demand.
 */
import { afterFirstScreen } from 'packages/navigation/afterFirstScreen';

export const NotificationHandler = afterFirstScreen(() => import('./NotificationHandler'));
export const CampaignTrackingHandler = afterFirstScreen(() => import('./CampaignTrackingHandler'));
