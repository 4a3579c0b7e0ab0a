import type { KeyboardAvoidingViewProps as KitProps } from 'react-native-keyboard-controller';

export interface KeyboardAvoidingViewProps extends KitProps {
  /** What lies above the view on each platform. Without any offset the view finds out by itself. */
  keyboardVerticalOffsetAndroid?: number;
  keyboardVerticalOffsetIOS?: number;
}
