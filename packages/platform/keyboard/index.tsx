import { type ReactNode, useContext, useEffect, useState } from 'react';
import { Dimensions, Platform, TextInput, type TextInputInstance } from 'react-native';
import {
  KeyboardController,
  KeyboardEvents,
  KeyboardStickyView,
  KeyboardAvoidingView as KitAvoidingView,
  KeyboardAwareScrollView as KitAwareScrollView,
  useKeyboardState,
} from 'react-native-keyboard-controller';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import type { KeyboardAvoidingViewProps, KeyboardAwareScrollViewProps } from './types';

export { KeyboardProvider } from 'react-native-keyboard-controller';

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

/** Scrolls the field that is being typed in above the keyboard, and above the footer that stands on it. */
export function KeyboardAwareScrollView({ footer, pageKey, bottomOffset = 0, ...props }: KeyboardAwareScrollViewProps) {
  const safeArea = useContext(SafeAreaInsetsContext)?.bottom ?? 0;
  const [height, setHeight] = useState(0);
  return (
    <>
      <KitAwareScrollView key={pageKey} {...props} bottomOffset={footer ? bottomOffset + height : bottomOffset} />
      {footer && (
        <KeyboardStickyView
          // At rest it stands above the safe area, which the keyboard covers.
          offset={{ opened: safeArea }}
          onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}
        >
          {footer}
        </KeyboardStickyView>
      )}
    </>
  );
}

const moves = ['keyboardDidShow', 'keyboardDidHide'] as const;

/** How much of the window the open keyboard covers, once it stands still. */
export function useKeyboardHeight(): number {
  const [height, setHeight] = useState(() => (KeyboardController.isVisible() ? KeyboardController.state().height : 0));
  useEffect(() => {
    const heard = moves.map((name) => KeyboardEvents.addListener(name, (event) => setHeight(event.height)));
    return () => {
      for (const listener of heard) listener.remove();
    };
  }, []);
  return height;
}

/** The whole window, with what the keyboard covers. */
export const windowHeight = (): number => Dimensions.get('window').height;

/** Where the field is that is being typed in. */
export const placeOfTyping = (): DOMRect | undefined =>
  TextInput.State.currentlyFocusedInput()?.getBoundingClientRect() as DOMRect | undefined;

/** For a field that lies unseen over its drawing: iPhones give no touch to what is wholly transparent. */
export const unseen = { opacity: Platform.OS === 'ios' ? 0.02 : 0 };

const WINDOW_COMES_BACK_MS = 300;

/**
 * Opens the keyboard after a popup has gone. On Android that was a window of its own: it has closed the keyboard and left
 * the focus in the field, which then takes no other; and until the app's window is in front again, no keyboard opens.
 */
export function focusAfterPopup(field: TextInputInstance | null): () => void {
  if (Platform.OS !== 'android') {
    field?.focus();
    return () => {};
  }
  field?.blur();
  const timer = setTimeout(() => field?.focus(), WINDOW_COMES_BACK_MS);
  return () => clearTimeout(timer);
}

/** Shows its content only while somebody types. */
export function KeyboardOpenView({ children }: { children: ReactNode }) {
  const isOpen = useKeyboardState(({ isVisible }) => isVisible);
  return isOpen ? children : null;
}
