export { InAppNotificationComponent, useInAppNotifier } from './InAppNotifier';
export { ScreenshotListener } from './ScreenshotListener';
