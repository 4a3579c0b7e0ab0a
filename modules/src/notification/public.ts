export { InAppNotificationComponent, InAppNotifier, useInAppNotifier } from './InAppNotifier';
export { ScreenshotListener } from './ScreenshotListener';
