/*
 * Shares one set of checkbox states among rows through context. The group's caller owns the
 * record; an item looks up its own entry by `value` and, when pressed, sends the opposite state to
 * the group's handler. The mark changes once the caller passes a new record.
 */
import { createContext, type ReactNode, useContext, useMemo } from 'react';
import type { GestureResponderEvent } from 'react-native';
import { Box } from '../Box';
import { useTheme } from '../theme/ThemeContext';
import type { ColorToken } from '../theme/theme';
import { TouchableHighlight, type TouchableHighlightProps } from '../touchables/TouchableHighlight';
import type { CheckboxProps } from './CheckboxBox';
import { CheckboxMark } from './CheckboxMark';
import { CheckboxState, opposite } from './CheckboxState';

const SIZE = 18;

interface CheckboxGroupValue {
  /** The state of each item; a missing one is off. */
  value: Record<string, CheckboxState>;
  /**
   * Gets the item's key and the state it should take, not the one it had.
   */
  onValueChange?: (value: string, state: CheckboxState) => void;
}

/**
 * What an item finds outside a group: it is off, and without an `onPress` of its own a press
 * changes nothing.
 */
const CheckboxContext = createContext<CheckboxGroupValue>({ value: {} });

/** Hands its items the states and the handler that its caller owns. */
export function CheckboxGroup({ value, onValueChange, children }: CheckboxGroupValue & { children?: ReactNode }) {
  // Keeps the context value the same while both parts are, so a render of the group alone does not
  // render its items again.
  const group = useMemo(() => ({ value, onValueChange }), [value, onValueChange]);
  return <CheckboxContext.Provider value={group}>{children}</CheckboxContext.Provider>;
}

interface PressedCheckbox {
  event: GestureResponderEvent;
  onPress?: (event: GestureResponderEvent) => void;
  onValueChange?: CheckboxGroupValue['onValueChange'];
  state: CheckboxState;
  value: string;
}

/**
 * One handler runs, not both: `onPress` gets the event just where there is no `onValueChange`.
 * `state` is already the new one.
 */
export function handlePressCheckbox({ event, onPress, onValueChange, state, value }: PressedCheckbox) {
  if (onValueChange) {
    onValueChange(value, state);
  } else {
    onPress?.(event);
  }
}

type CheckboxItemProps = Omit<TouchableHighlightProps, 'color'> &
  Pick<CheckboxProps, 'color'> & {
    value: string;
    buttonPosition?: 'leading' | 'trailing';
  };

/** A row with a checkbox; the whole row takes the press. */
export function CheckboxItem({
  value,
  buttonPosition = 'trailing',
  color = 'productPrimary',
  disabled = false,
  children,
  ...props
}: CheckboxItemProps) {
  const group = useContext(CheckboxContext);
  const { colors } = useTheme();
  const paint = colors[color as ColorToken] ?? color;
  // Anything but checked counts as off, a missing entry too, so the first press on an unknown
  // `value` asks for the opposite of off.
  const state = group.value[value] === CheckboxState.CHECKED ? CheckboxState.CHECKED : CheckboxState.OFF;
  // Hidden from screen readers, since the row around it already speaks as the checkbox.
  const box = (
    <Box
      aria-hidden
      m="m"
      width={SIZE}
      height={SIZE}
      alignItems="center"
      justifyContent="center"
      borderRadius="xxs"
      borderWidth={1}
      opacity={disabled ? 0.6 : 1}
      style={{ borderColor: paint }}
    >
      <CheckboxMark state={state} paint={paint} size={SIZE} />
    </Box>
  );
  // An `onPress` in `props` replaces the group's handler for this row. The content takes no
  // touches itself, so they land on the row.
  return (
    <TouchableHighlight
      borderRadius="none"
      disabled={disabled}
      accessibilityRole="checkbox"
      accessibilityState={{ checked: state === CheckboxState.CHECKED, disabled }}
      onPress={(event) =>
        handlePressCheckbox({ event, onValueChange: group.onValueChange, state: opposite(state), value })
      }
      {...props}
    >
      <Box flexDirection="row" alignItems="center" justifyContent="space-between" pointerEvents="none">
        {buttonPosition === 'leading' && box}
        {children}
        {buttonPosition === 'trailing' && box}
      </Box>
    </TouchableHighlight>
  );
}
CheckboxItem.displayName = 'Checkbox.Item';
