import { type ComponentProps, type ReactNode, useContext, useEffect, useSyncExternalStore } from 'react';
import { ScrollView, View } from 'react-native';
import type { KeyboardProvider as KitProvider } from 'react-native-keyboard-controller';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import type * as onPhones from '.';
import type { KeyboardAvoidingViewProps, KeyboardAwareScrollViewProps } from './types';

/** Phones' browsers lay their keyboard over the page and tell only how much of it can still be seen. */
function coveredHeight(): number {
  const seen = window.visualViewport;
  return seen ? Math.max(0, Math.round(window.innerHeight - seen.offsetTop - seen.height * seen.scale)) : 0;
}

function subscribe(listener: () => void) {
  const seen = window.visualViewport;
  seen?.addEventListener('resize', listener);
  seen?.addEventListener('scroll', listener);
  return () => {
    seen?.removeEventListener('resize', listener);
    seen?.removeEventListener('scroll', listener);
  };
}

/** Phones need it around the app; a page knows its own height. */
export const KeyboardProvider = ({ children }: ComponentProps<typeof KitProvider>) => children;

export const useKeyboardHeight = () => useSyncExternalStore(subscribe, coveredHeight);

/** The kit's own figure leaves out what the keyboard covers. */
export const windowHeight = () => document.documentElement.clientHeight;

export const placeOfTyping = () =>
  coveredHeight() > 0 && isTyping() ? document.activeElement?.getBoundingClientRect() : undefined;

export const unseen = { opacity: 0 };

export const focusAfterPopup: typeof onPhones.focusAfterPopup = (field) => {
  field?.focus();
  return () => {};
};

export function KeyboardAvoidingView({
  enabled = true,
  // The page knows how much is covered, wherever the view stands.
  keyboardVerticalOffset: _offset,
  keyboardVerticalOffsetAndroid: _offsetAndroid,
  keyboardVerticalOffsetIOS: _offsetIOS,
  behavior: _behavior,
  contentContainerStyle: _contentContainerStyle,
  automaticOffset: _automaticOffset,
  style,
  ...props
}: KeyboardAvoidingViewProps) {
  const covered = useKeyboardHeight();
  return <View {...props} style={enabled && covered ? [style, { paddingBottom: covered }] : style} />;
}

export function KeyboardAwareScrollView({
  footer,
  pageKey,
  enabled = true,
  bottomOffset = 0,
  extraKeyboardSpace = 0,
  disableScrollOnKeyboardHide: _disableScrollOnKeyboardHide,
  mode: _mode,
  ScrollViewComponent: _ScrollViewComponent,
  contentContainerStyle,
  style,
  ...props
}: KeyboardAwareScrollViewProps) {
  const covered = useKeyboardHeight();
  const space = enabled && covered ? covered + extraKeyboardSpace : 0;
  useEffect(() => {
    if (space) document.activeElement?.scrollIntoView({ block: 'nearest' });
  }, [space]);
  const keepClear: object = { scrollPaddingBottom: space + bottomOffset };
  return (
    <>
      <ScrollView
        key={pageKey}
        {...props}
        // The kit takes every scroll for a drag, also that which brings the caret into view: it would end the typing.
        keyboardDismissMode="none"
        style={[style, keepClear]}
        contentContainerStyle={space ? [contentContainerStyle, { paddingBottom: space }] : contentContainerStyle}
      />
      {footer && <OnKeyboard height={covered}>{footer}</OnKeyboard>}
    </>
  );
}

function OnKeyboard({ height, children }: { height: number; children: ReactNode }) {
  const safeArea = useContext(SafeAreaInsetsContext)?.bottom ?? 0;
  const rise = Math.max(0, height - safeArea);
  return <View style={rise > 0 && { transform: [{ translateY: -rise }] }}>{children}</View>;
}

const isTyping = () => document.activeElement?.matches('input, textarea') ?? false;

function subscribeToFocus(listener: () => void) {
  document.addEventListener('focusin', listener);
  document.addEventListener('focusout', listener);
  return () => {
    document.removeEventListener('focusin', listener);
    document.removeEventListener('focusout', listener);
  };
}

// A press would take the focus from the field, and its target away with it.
const keepFocus: object = { onMouseDown: (event: MouseEvent) => event.preventDefault() };

/** Browsers tell of no keyboard: a field that has the focus stands for it. */
export function KeyboardOpenView({ children }: { children: ReactNode }) {
  const isOpen = useSyncExternalStore(subscribeToFocus, isTyping);
  return isOpen ? <View {...keepFocus}>{children}</View> : null;
}
