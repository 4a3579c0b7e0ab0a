import { createContext, type ReactNode, type Ref, useContext, useId, useRef, useState } from 'react';
import type {
  AccessibilityRole,
  AccessibilityState,
  GestureResponderEvent,
  PressableProps,
  StyleProp,
  View,
  ViewStyle,
} from 'react-native';
import { type BoxStyleProps, splitStyleProps } from '../styleProps';
import { useTheme } from '../theme/ThemeContext';
import { Feedback, faded, type Highlight, type Touches } from './feedback';
import { HitArea } from './HitArea';
import { keyPress } from './keyPress';
import { FadingSurface, PressSurface } from './PressSurface';
import { isStray } from './strayPress';

export type TouchableBaseProps = BoxStyleProps &
  Omit<PressableProps, 'style' | 'children' | 'disabled' | 'android_ripple'> & {
    opacityEffectEnabled?: boolean;
    highlightEffectEnabled?: boolean;
    highlight?: Highlight;
    rippleEffectEnabled?: boolean;
    rippleColor?: string;
    /** The ripple may leave the surface. */
    borderless?: boolean;
    /** A ripple described as the platform does it; wins over `rippleColor` and `borderless`. */
    background?: PressableProps['android_ripple'];
    disabled?: boolean;
    style?: StyleProp<ViewStyle>;
    children?: ReactNode;
    ref?: Ref<View>;
  };

// A browser's button may hold no other button, and a phone's screen reader sees the outer one only. A row that holds
// controls of its own takes the role "none".
const InsideButton = createContext(false);

// Browsers would wait 50 ms before they show a press.
const atOnce: object = { delayPressIn: 0 };
const still = { focusable: false, tabIndex: -1 } as const;

// Browsers read the single attributes, phones read both.
const stateProps = ({ disabled, selected, checked, busy, expanded }: AccessibilityState = {}, isButton: boolean) => ({
  'aria-disabled': disabled,
  [isButton ? 'aria-pressed' : 'aria-selected']: selected,
  'aria-checked': checked,
  'aria-busy': busy,
  'aria-expanded': expanded,
});

const cornersOf = (style: Record<string, unknown>): ViewStyle =>
  Object.fromEntries(Object.entries(style).filter(([name]) => name.endsWith('Radius') && name !== 'shadowRadius'));

/** A `Box` that answers presses, with up to three kinds of feedback. */
export function TouchableBase({
  opacityEffectEnabled,
  highlightEffectEnabled,
  highlight,
  rippleEffectEnabled,
  rippleColor,
  borderless,
  background,
  disabled,
  onPress,
  onPressIn,
  onPressOut,
  hitSlop,
  testID,
  accessibilityLabel,
  accessibilityRole,
  accessibilityState,
  style,
  children,
  ...props
}: TouchableBaseProps) {
  const { theme } = useTheme();
  const id = useId();
  const inside = useContext(InsideButton);
  const [isFaded, setIsFaded] = useState(false);
  const feedback = useRef<Touches>(null);
  const { style: own, rest } = splitStyleProps(props, theme);
  // Without anything to do it is no control: it takes no focus and shows no press.
  const idle = !(onPress || props.onLongPress || onPressIn || onPressOut);
  const hasFeedback = highlightEffectEnabled || rippleEffectEnabled;

  const begin = (event: GestureResponderEvent) => {
    if (!idle && opacityEffectEnabled) setIsFaded(true);
    if (!idle) feedback.current?.begin({ x: event.nativeEvent.locationX, y: event.nativeEvent.locationY });
    onPressIn?.(event);
  };
  const end = (event: GestureResponderEvent) => {
    setIsFaded(false);
    feedback.current?.end();
    onPressOut?.(event);
  };

  const role = (accessibilityRole ?? (idle ? 'none' : 'button')) as AccessibilityRole;
  const isPartOfButton = inside && role === 'button';
  const hasNoRole = role === 'none' || isPartOfButton;
  const Surface = opacityEffectEnabled ? FadingSurface : PressSurface;
  return (
    <Surface
      testID={testID || undefined}
      accessibilityLabel={accessibilityLabel || undefined}
      // What is no control leaves those inside it within reach of a screen reader.
      accessible={role !== 'none'}
      {...atOnce}
      {...(!disabled && keyPress(role, onPress))}
      // The keyboard must not get past a button that keeps its content from being pressed.
      {...((idle || isPartOfButton) && still)}
      {...rest}
      {...stateProps(accessibilityState, role === 'button')}
      accessibilityRole={hasNoRole ? undefined : role}
      accessibilityState={accessibilityState}
      disabled={disabled}
      hitSlop={hitSlop}
      onPress={onPress && ((event) => (isStray(id, event) ? undefined : onPress(event)))}
      onPressIn={begin}
      onPressOut={end}
      style={[idle && { cursor: 'auto' }, own, style, opacityEffectEnabled && faded(isFaded && !disabled)]}
    >
      <InsideButton.Provider value={inside || role === 'button'}>
        <HitArea slop={hitSlop} />
        {hasFeedback && (
          <Feedback
            ref={feedback}
            disabled={disabled}
            corners={cornersOf(own)}
            highlight={highlightEffectEnabled ? (highlight ?? {}) : undefined}
            ripple={rippleEffectEnabled ? { color: rippleColor, borderless, ...background } : undefined}
          />
        )}
        {children}
      </InsideButton.Provider>
    </Surface>
  );
}
