import { KeyboardAvoidingView } from 'packages/platform/keyboard';
import { Surface, type SurfaceEvents, type SwipeDirection } from 'packages/tessel-ui/surface/Surface';
import { useColumnWidth } from 'packages/utils/useColumnWidth';
import { memo, type ReactNode } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';

interface ModalV2Props extends SurfaceEvents {
  isVisible: boolean;
  /** Slides in from the bottom unless this is false. */
  isAnimationEnabled?: boolean;
  modalStyle?: ViewStyle;
  style?: StyleProp<ViewStyle>;
  swipeDirection?: SwipeDirection | null;
  /** What a screen reader calls the modal. */
  label?: string;
  children?: ReactNode;
}

const SWIPE_THRESHOLD = 200;

/** The modal under popups and small sheets: it keeps clear of the keyboard. */
export const ModalV2 = memo(function ModalV2({
  isAnimationEnabled = true,
  modalStyle,
  children,
  ...props
}: ModalV2Props) {
  const width = useColumnWidth();
  return (
    <Surface {...props} motion={isAnimationEnabled ? 'slide' : 'none'} swipeThreshold={SWIPE_THRESHOLD}>
      <KeyboardAvoidingView behavior="padding" pointerEvents="box-none" style={[styles.content, { width }, modalStyle]}>
        {children}
      </KeyboardAvoidingView>
    </Surface>
  );
});

const styles = StyleSheet.create({ content: { flex: 1, backgroundColor: 'rgba(0,0,0,0)' } });
