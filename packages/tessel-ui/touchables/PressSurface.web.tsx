/*
 * Turns browser events into presses with react-native-web's `usePressEvents` and hands them to a
 * plain `View`, holding no state of its own. Its exports bear the names that the phone module
 * uses, so callers import either one. Fading is left to CSS transitions, so the fading parts are
 * the plain ones under a second name.
 */
import type { ComponentRef, KeyboardEvent, MouseEvent, ReactNode, Ref } from 'react';
import { type PressableProps, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import usePressEvents from 'react-native-web/dist/modules/usePressEvents';

type Props = Omit<PressableProps, 'style' | 'children'> & {
  delayPressIn?: number;
  onContextMenu?: (event: MouseEvent) => void;
  onKeyDown?: (event: KeyboardEvent) => void;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
  ref?: Ref<ComponentRef<typeof View>>;
};

/** The browser's `Pressable` draws itself anew for each hover, focus and touch. This one leaves its look to others. */
export function PressSurface({
  delayLongPress,
  delayPressIn,
  disabled,
  onLongPress,
  onPress,
  onPressIn,
  onPressOut,
  onContextMenu,
  onKeyDown,
  tabIndex = disabled ? -1 : 0,
  style,
  ...props
}: Props) {
  const press = usePressEvents(null, {
    delayLongPress,
    delayPressStart: delayPressIn,
    disabled,
    onLongPress,
    onPress,
    onPressStart: onPressIn,
    onPressEnd: onPressOut,
  });
  // Spread after `press`, since these two handlers replace the hook's own. Each calls the hook
  // first and then the caller, whose handler was taken out of `props` and would otherwise be lost.
  const own = {
    'aria-disabled': disabled,
    tabIndex,
    onContextMenu(event: MouseEvent) {
      press.onContextMenu(event);
      onContextMenu?.(event);
    },
    onKeyDown(event: KeyboardEvent) {
      press.onKeyDown(event);
      onKeyDown?.(event);
    },
  } as object;
  return <View {...props} {...press} {...own} style={[disabled ? styles.disabled : styles.ready, style]} />;
}

/** A browser fades by itself. */
export const FadingSurface = PressSurface;
export const FadingView = View;

export const fadeWithin = (ms: number) =>
  ({ transitionProperty: 'opacity', transitionDuration: `${ms}ms` }) as ViewStyle;

/**
 * The caller's `style` comes later in the list, so an idle control's `cursor: 'auto'` beats
 * `pointer`. With `box-none` a disabled surface takes no touches itself, while its children still
 * can.
 */
const styles = StyleSheet.create({
  ready: { cursor: 'pointer', touchAction: 'manipulation' } as ViewStyle,
  disabled: { pointerEvents: 'box-none' },
});
