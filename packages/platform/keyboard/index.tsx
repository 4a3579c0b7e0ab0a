import type { ReactNode } from 'react';
import { Platform } from 'react-native';
import { KeyboardAvoidingView as KitAvoidingView, useKeyboardState } from 'react-native-keyboard-controller';
import type { KeyboardAvoidingViewProps } from './types';

export { KeyboardAwareScrollView, KeyboardProvider } from 'react-native-keyboard-controller';

/** Keeps its content above the keyboard, wherever it stands on the screen. */
export function KeyboardAvoidingView({
  keyboardVerticalOffsetAndroid,
  keyboardVerticalOffsetIOS,
  ...props
}: KeyboardAvoidingViewProps) {
  const offset = Platform.OS === 'ios' ? keyboardVerticalOffsetIOS : keyboardVerticalOffsetAndroid;
  const given = props.keyboardVerticalOffset ?? offset;
  return (
    <KitAvoidingView
      behavior="padding"
      {...props}
      keyboardVerticalOffset={given}
      automaticOffset={props.automaticOffset ?? given === undefined}
    />
  );
}

/** Shows its content only while somebody types. */
export function KeyboardOpenView({ children }: { children: ReactNode }) {
  const isOpen = useKeyboardState(({ isVisible }) => isVisible);
  return isOpen ? children : null;
}
