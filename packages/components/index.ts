export { Modal } from './modal/Modal';
export { ModalV2 } from './modal/ModalV2';
export { PopupLoadingService } from './popup/PopupLoadingService';
export { PopupService, usePopup } from './popup/PopupService';
export type { PopupShowOptions } from './popup/types';
export { KeyboardAvoidingView, KeyboardAwareScrollView } from './screen/keyboard';
export { RefreshControl, SearchHeader, TouchableList } from './screen/lists';
export { ScreenContainer } from './screen/ScreenContainer';
export { FocusAwareStatusBar, StatusBar } from './screen/StatusBar';
