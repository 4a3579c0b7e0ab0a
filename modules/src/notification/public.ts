import { afterFirstScreen } from 'packages/navigation/afterFirstScreen';

export { InAppNotificationComponent, InAppNotifier, useInAppNotifier } from './InAppNotifier';
export { ScreenshotListener } from './ScreenshotListener';

export const NotificationHandler = afterFirstScreen(() => import('./NotificationHandler'));
export const CampaignTrackingHandler = afterFirstScreen(() => import('./CampaignTrackingHandler'));
