// Each name loads its module at first use. Loaders come from `packages/components/loaders`.
export { EmbeddedPage as WebViewAutoHeight } from 'packages/platform/embeddedPage';
export { BrowserLink, openWebViewScreen } from './links';
export { Modal } from './modal/Modal';
export { ModalV2 } from './modal/ModalV2';
export { ProgressBar } from './ProgressBar';
export { PopupLoadingService } from './popup/PopupLoadingService';
export { PopupService, usePopup } from './popup/PopupService';
export type { PopupShowOptions } from './popup/types';
export { FloatingButton } from './screen/FloatingButton';
export { KeyboardAvoidingView, KeyboardAwareScrollView } from './screen/keyboard';
export { useLayoutBackgroundColor } from './screen/layoutBackground';
export { RefreshControl, SearchHeader, TouchableList } from './screen/lists';
export {
  type RadioOption,
  RadioOptionItemCard,
  RadioOptionItemList,
  RadioOptionsList,
} from './screen/RadioOptionsList';
export { ScreenContainer } from './screen/ScreenContainer';
export { FocusAwareStatusBar, StatusBar } from './screen/StatusBar';
export { ShareBottomSheet } from './share/ShareBottomSheet';
