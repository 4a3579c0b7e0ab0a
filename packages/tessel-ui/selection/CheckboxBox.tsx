/*
 * Draws a pressable checkbox that keeps no state of its own. A press reports the opposite of the
 * current `state` through `onChange`.
 */
import { useTheme } from '../theme/ThemeContext';
import type { ColorToken } from '../theme/theme';
import { TouchableOpacity, type TouchableOpacityProps } from '../touchables/TouchableOpacity';
import { CheckboxMark } from './CheckboxMark';
import { CheckboxState, opposite } from './CheckboxState';

export type CheckboxProps = TouchableOpacityProps & {
  state?: CheckboxState;
  /** Called with the state that a press asks for; the box changes when the caller passes it back. */
  onChange?: (state: CheckboxState) => void;
  /**
   * A theme token or a plain colour.
   */
  color?: ColorToken | (string & {});
  size?: number;
};

/** The box alone, with its touch. */
export function CheckboxBox({
  state = CheckboxState.OFF,
  onChange,
  color = 'productPrimary',
  size = 18,
  disabled = false,
  style,
  ...props
}: CheckboxProps) {
  const { colors } = useTheme();
  // A token gives its theme colour; a string that is no key, such as `#101010`, is used as it
  // stands.
  const paint = colors[color as ColorToken] ?? color;
  // `props` come after `onPress`, so a caller's own `onPress` takes the place of the toggle. At
  // size 18, a `hitSlop` of 16 on each side makes 50 points to touch.
  return (
    <TouchableOpacity
      width={size}
      height={size}
      alignItems="center"
      justifyContent="center"
      borderRadius="xxs"
      borderWidth={1}
      opacity={disabled ? 0.6 : 1}
      hitSlop={16}
      disabled={disabled}
      accessibilityRole="checkbox"
      accessibilityState={{ checked: state === CheckboxState.CHECKED, disabled }}
      onPress={() => onChange?.(opposite(state))}
      {...props}
      style={[{ borderColor: paint }, style]}
    >
      <CheckboxMark state={state} paint={paint} size={size} />
    </TouchableOpacity>
  );
}
