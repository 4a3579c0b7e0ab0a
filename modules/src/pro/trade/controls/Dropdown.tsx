/*
 * Shows the chosen option in a compact control and, on a press, lists all options in a layer above
 * the screen. Opening measures the control in the window and stores the list's position; that one
 * piece of state also decides whether the list is there at all. A press on an option or beside the
 * list, or the layer's own request to close, clears it. The choice itself belongs to the parent,
 * which gets it through the callback.
 */
import { ChevronDown } from 'packages/icons/ChevronDown';
import { Layer } from 'packages/platform/layer';
import { Box, Text, TouchableOpacity, useTheme } from 'packages/tessel-ui';
import type { BoxProps } from 'packages/tessel-ui/Box';
import { type ComponentRef, type ReactNode, useRef, useState } from 'react';
import { Keyboard, Pressable, StyleSheet, useWindowDimensions, View, type ViewStyle } from 'react-native';

/**
 * Values must differ within one list: they serve as React keys, and of two equal ones only the
 * first could be shown as chosen.
 */
export type DropdownOption<Value> = {
  value: Value;
  label: string;
  /** In the closed control, where there is less room. */
  short?: string;
  testID?: string;
  /** Stands behind the label, with a press of its own. */
  help?: (close: () => void) => ReactNode;
};

type Props<Value> = BoxProps & {
  /** What is chosen here. */
  label: string;
  value: Value;
  options: DropdownOption<Value>[];
  /**
   * Is also called when the option already chosen is pressed again, so it must bear a repeated
   * value.
   */
  onChange: (value: Value) => void;
  /** Where the list has its room. */
  opens?: 'up' | 'down';
  /** The width of the list, which ends where the control ends. */
  listWidth?: number;
  /** For one that stands within a frame already. */
  isBare?: boolean;
  disabled?: boolean;
  testID?: string;
};

/**
 * The gap between the control and its list, above or below.
 */
const GAP = 4;

/** A compact choice. Its list lies above the whole screen, so that nothing near it takes its presses. */
export function Dropdown<Value extends string>({
  label,
  value,
  options,
  onChange,
  opens = 'down',
  listWidth = 0,
  isBare = false,
  disabled = false,
  testID,
  ...props
}: Props<Value>) {
  const { colors } = useTheme();
  const window = useWindowDimensions();
  const control = useRef<ComponentRef<typeof View>>(null);
  // Undefined means closed. Otherwise it holds the list's edges and width, which go straight into
  // its style.
  const [place, setPlace] = useState<ViewStyle>();
  const close = () => setPlace(undefined);
  // A value that isn't among the options falls back to the first one, so the control shows that
  // one without reporting a change. The options must not be empty, since the label is read at each
  // render.
  const chosen = options.find((option) => option.value === value) ?? options[0]!;

  // Measured at each opening, because the control may have moved since the last one, for example
  // by scrolling. The list appears only when the measurement calls back.
  const open = () => {
    Keyboard.dismiss();
    // The list is placed by its right edge, so extra width grows to the left. In a window 400 wide
    // and 800 high, a control at x 250, y 300, 100 wide and 36 high gives right 50; with a list
    // width of 160 the list reaches from 190 to 350. Opening down it starts at 340; opening up its
    // bottom is 504, which ends it at 296, just above the control.
    control.current?.measureInWindow((x, y, width, height) =>
      setPlace({
        right: window.width - x - width,
        width: Math.max(width, listWidth),
        ...(opens === 'down' ? { top: y + height + GAP } : { bottom: window.height - y + GAP }),
      }),
    );
  };

  return (
    <>
      <Box {...props}>
        <View ref={control}>
          <TouchableOpacity
            flexDirection="row"
            alignItems="center"
            justifyContent="space-between"
            gap="xxxs"
            minHeight={36}
            px={isBare ? 'xxs' : 'xs'}
            borderRadius="xxs"
            borderWidth={isBare ? 0 : 1}
            borderColor="canvasOutline"
            bg={disabled ? 'canvasSecondary' : 'canvasPrimary'}
            hitSlop={4}
            disabled={disabled}
            onPress={open}
            testID={testID}
            accessibilityLabel={`${label}, ${chosen.label}`}
            accessibilityState={{ disabled, expanded: place !== undefined }}
          >
            <Text
              variant="label12"
              fontFamily="Inter-SemiBold"
              color={disabled ? 'inkTertiary' : 'inkPrimary'}
              numberOfLines={1}
              flexShrink={1}
            >
              {chosen.short ?? chosen.label}
            </Text>
            <ChevronDown width={12} height={12} color={colors.inkTertiary} aria-hidden />
          </TouchableOpacity>
        </View>
      </Box>
      {place && (
        <Layer onRequestClose={close} label={label}>
          <Pressable accessible={false} tabIndex={-1} style={StyleSheet.absoluteFill} onPress={close} />
          <Box
            position="absolute"
            bg="canvasPrimary"
            borderRadius="xs"
            borderWidth={1}
            borderColor="canvasOutline"
            shadowVariant="shadowM"
            py="xxxs"
            style={place}
          >
            {options.map((option) => (
              <Box key={option.value} flexDirection="row" alignItems="center">
                <TouchableOpacity
                  flex={1}
                  minHeight={44}
                  justifyContent="center"
                  px="s"
                  testID={option.testID}
                  accessibilityState={{ selected: option === chosen }}
                  onPress={() => {
                    // The list goes away first, so whatever the parent does with the choice
                    // doesn't have to close it.
                    close();
                    onChange(option.value);
                  }}
                >
                  <Text
                    variant="label12"
                    fontFamily="Inter-SemiBold"
                    color={option === chosen ? 'productPrimary' : 'inkPrimary'}
                  >
                    {option.label}
                  </Text>
                </TouchableOpacity>
                {option.help?.(close)}
              </Box>
            ))}
          </Box>
        </Layer>
      )}
    </>
  );
}
