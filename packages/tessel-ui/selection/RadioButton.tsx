/*
 * Builds radio buttons in two forms, a bare mark and a full row, which share one rule for being
 * chosen and one for a press. A group keeps no choice itself: it passes `value` and
 * `onValueChange` down through context, and the mark moves only when the caller hands back a new
 * `value`. Outside a group the context is an empty object, so a button then rests on its own
 * `status` and `onPress`.
 */
import { createContext, type ReactNode, useContext, useMemo } from 'react';
import type { GestureResponderEvent } from 'react-native';
import { Box } from '../Box';
import { withAlpha } from '../theme/colour';
import { useTheme } from '../theme/ThemeContext';
import { TouchableBase, type TouchableBaseProps } from '../touchables/TouchableBase';
import { TouchableHighlight, type TouchableHighlightProps } from '../touchables/TouchableHighlight';
import { RadioMark } from './RadioMark';

export const RadioButtonState = { CHECKED: 'CHECKED', UNCHECKED: 'UNCHECKED' } as const;
export type RadioButtonState = (typeof RadioButtonState)[keyof typeof RadioButtonState];

type Value = string | number;

interface GroupValue {
  value?: Value;
  /**
   * The parameter is `never` so that a handler for strings alone or numbers alone fits here; the
   * context can't carry the group's `V`, and the call needs a cast in return.
   */
  onValueChange?: (value: never) => void;
}

const RadioContext = createContext<GroupValue>({});

const useChosen = (value: Value | undefined, status: RadioButtonState | undefined) => {
  const group = useContext(RadioContext);
  // A `status` decides alone, even UNCHECKED on the group's own value. The test for undefined
  // keeps a button without a value from matching a group without one. The comparison is strict:
  // '1' doesn't match 1.
  return status ? status === RadioButtonState.CHECKED : value !== undefined && value === group.value;
};

const useChoose = (value: Value | undefined, onPress: TouchableBaseProps['onPress']) => {
  const group = useContext(RadioContext);
  return (event: GestureResponderEvent) => {
    if (onPress) {
      onPress(event);
    } else {
      group.onValueChange?.(value as never);
    }
  };
};

interface RadioButtonGroupProps<V extends Value> {
  value?: V;
  onValueChange?: (value: V) => void;
  children?: ReactNode;
}

function RadioButtonGroup<V extends Value>({ value, onValueChange, children }: RadioButtonGroupProps<V>) {
  // A new object on each render would make every reader of the context render again. This holds
  // only while the caller keeps `onValueChange` the same function.
  const group = useMemo(() => ({ value, onValueChange }), [value, onValueChange]);
  return <RadioContext.Provider value={group}>{children}</RadioContext.Provider>;
}

type RadioButtonItemProps = TouchableHighlightProps & {
  value?: Value;
  /** Fixes the mark where the choice lives elsewhere. */
  status?: RadioButtonState;
};

/** A row of a single choice: the content, then the mark. An `onPress` of its own takes the place of the group's. */
function RadioButtonItem({ value, status, disabled = false, onPress, children, ...props }: RadioButtonItemProps) {
  const chosen = useChosen(value, status);
  const choose = useChoose(value, onPress);
  return (
    <TouchableHighlight
      flexDirection="row"
      alignItems="center"
      justifyContent="space-between"
      gap="m"
      minHeight={48}
      px="m"
      py="s"
      opacity={disabled ? 0.6 : 1}
      disabled={disabled}
      accessibilityRole="radio"
      accessibilityState={{ checked: chosen, disabled }}
      {...props}
      onPress={choose}
    >
      <Box flexShrink={1}>{children}</Box>
      <RadioMark chosen={chosen} />
    </TouchableHighlight>
  );
}

type RadioButtonProps = Omit<TouchableBaseProps, 'children'> & Pick<RadioButtonItemProps, 'value' | 'status'>;

/** The mark alone. */
function RadioButtonMark({ value, status, disabled = false, onPress, ...props }: RadioButtonProps) {
  const { colors } = useTheme();
  const chosen = useChosen(value, status);
  const choose = useChoose(value, onPress);
  return (
    <TouchableBase
      alignSelf="center"
      borderRadius="full"
      hitSlop={12}
      opacity={disabled ? 0.6 : 1}
      disabled={disabled}
      accessibilityRole="radio"
      accessibilityState={{ checked: chosen, disabled }}
      rippleEffectEnabled
      rippleColor={withAlpha(colors.productPrimary, 0.12)}
      {...props}
      onPress={choose}
    >
      <RadioMark chosen={chosen} />
    </TouchableBase>
  );
}

export const RadioButton = Object.assign(RadioButtonMark, { Group: RadioButtonGroup, Item: RadioButtonItem });
