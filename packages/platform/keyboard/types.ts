import type { ReactNode, Ref } from 'react';
import type {
  KeyboardAwareScrollViewRef,
  KeyboardAvoidingViewProps as KitProps,
  KeyboardAwareScrollViewProps as KitScrollProps,
} from 'react-native-keyboard-controller';

export interface KeyboardAvoidingViewProps extends KitProps {
  /** What lies above the view on each platform. Without any offset the view finds out by itself. */
  keyboardVerticalOffsetAndroid?: number;
  keyboardVerticalOffsetIOS?: number;
}

export interface KeyboardAwareScrollViewProps extends KitScrollProps {
  /** Stands below what scrolls, and on the keyboard while that is open: there it lies over the page, and needs its colour. */
  footer?: ReactNode;
  /** Another one begins at its top, above the same footer. */
  pageKey?: string;
  ref?: Ref<KeyboardAwareScrollViewRef>;
}
