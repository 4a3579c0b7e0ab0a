export { PopupLoadingService } from './popup/PopupLoadingService';
export { PopupService, usePopup } from './popup/PopupService';
export type { PopupShowOptions } from './popup/types';
