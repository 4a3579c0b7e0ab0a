import { Modal, Platform, StyleSheet } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { FullWindowOverlay } from 'react-native-screens';
import { MessagePlace } from './topmost';
import type { LayerProps } from './types';

const ignore = () => {};

/**
 * A surface above everything that is open, shown as long as it is mounted. What opens last lies on top, and screen
 * readers stay inside it. Popups, modals and sheets all stand on one of these, so that any of them can open over another.
 */
export function Layer({ children, onRequestClose = ignore, isClosing = false, label }: LayerProps) {
  const content = (
    <GestureHandlerRootView
      style={StyleSheet.absoluteFill}
      accessibilityViewIsModal
      accessibilityLabel={label}
      onAccessibilityEscape={onRequestClose}
      // Catches touches that have waited for a busy phone, too.
      onStartShouldSetResponderCapture={() => isClosing}
    >
      {children}
      <MessagePlace />
    </GestureHandlerRootView>
  );
  // iOS refuses a second modal beside an open one; an overlay of the window has no such limit.
  if (Platform.OS === 'ios') return <FullWindowOverlay>{content}</FullWindowOverlay>;
  return (
    <Modal transparent statusBarTranslucent navigationBarTranslucent onRequestClose={onRequestClose}>
      {content}
    </Modal>
  );
}
