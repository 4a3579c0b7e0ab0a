import { type ComponentProps, type ReactNode, useEffect, useSyncExternalStore } from 'react';
import { ScrollView, View } from 'react-native';
import type { KeyboardAwareScrollViewProps, KeyboardProvider as KitProvider } from 'react-native-keyboard-controller';
import type { KeyboardAvoidingViewProps } from './types';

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

const useCoveredHeight = () => useSyncExternalStore(subscribe, coveredHeight);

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
  const covered = useCoveredHeight();
  return <View {...props} style={enabled && covered ? [style, { paddingBottom: covered }] : style} />;
}

export function KeyboardAwareScrollView({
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
  const covered = useCoveredHeight();
  const space = enabled && covered ? covered + extraKeyboardSpace : 0;
  useEffect(() => {
    if (space) document.activeElement?.scrollIntoView({ block: 'nearest' });
  }, [space]);
  const keepClear: object = { scrollPaddingBottom: space + bottomOffset };
  return (
    <ScrollView
      {...props}
      // The kit takes every scroll for a drag, also that which brings the caret into view: it would end the typing.
      keyboardDismissMode="none"
      style={[style, keepClear]}
      contentContainerStyle={space ? [contentContainerStyle, { paddingBottom: space }] : contentContainerStyle}
    />
  );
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
