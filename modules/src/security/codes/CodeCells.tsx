/*
 * Draws a code as separate cells while a single transparent text field over them takes the input,
 * so that typing, pasting and filling in from a message all arrive as one string. The parent owns
 * the value and gets each change through onChangeText. Through the ref it can also move the focus
 * here or shake the row. Focusing waits while something covers the field, and that wait is called
 * off on unmounting.
 */
import { useTranslation } from 'packages/i18n';
import { focusAfterPopup, unseen } from 'packages/platform/keyboard';
import { whenUncovered } from 'packages/platform/layer/topmost';
import { AnimatedBox, Box, Text } from 'packages/tessel-ui';
import { BareInput } from 'packages/tessel-ui/fields/BareInput';
import { type ComponentRef, type Ref, useCallback, useEffect, useImperativeHandle, useRef, useState } from 'react';
import { StyleSheet, type TextInput } from 'react-native';
import {
  ReduceMotion,
  useAnimatedStyle,
  useReducedMotion,
  useSharedValue,
  withSequence,
  withTiming,
} from 'react-native-reanimated';

export type CodeField = {
  focus: () => void;
  /** Resolves when the row stands still again. */
  shake: () => Promise<void>;
};

/**
 * The length of value is not cut to cellCount here; that is up to the parent.
 */
type Props = {
  cellCount: number;
  value: string;
  onChangeText: (text: string) => void;
  autoFocus: boolean;
  secureTextEntry: boolean;
  ref: Ref<CodeField>;
};

/**
 * Five steps of 80 ms make a shake of 400 ms, and the last step has to be 0 or the row would stay
 * out of place.
 */
const STEP_MS = 80;
const STEPS = [-10, 10, -8, 8, 0];

/** A row of cells drawn over the one field that takes the digits. */
export function CodeCells({ cellCount, value, onChangeText, autoFocus, secureTextEntry, ref }: Props) {
  const { t } = useTranslation();
  const isCalm = useReducedMotion();
  // Together with the length of the value this marks the next cell: after '12' it is the third,
  // and a full row has none marked.
  const [isFocused, setIsFocused] = useState(false);
  const field = useRef<ComponentRef<typeof TextInput>>(null);
  const x = useSharedValue(0);
  const moved = useAnimatedStyle(() => ({ transform: [{ translateX: x.value }] }));

  // Holds whatever calls off the current wait, so that at most one is open.
  const stopWaiting = useRef(() => {});
  const focus = useCallback(() => {
    // A popup that is still closing would take the focus along.
    stopWaiting.current();
    // Still false if the callback runs at once, in which case nothing was in the way and the field
    // is focused directly. A later call finds it true and takes the way for a popup that has just
    // gone, which can be called off too.
    let wasCovered = false;
    stopWaiting.current = whenUncovered(() => {
      if (wasCovered) stopWaiting.current = focusAfterPopup(field.current);
      else field.current?.focus();
    });
    wasCovered = true;
  }, []);
  useEffect(() => {
    if (autoFocus) focus();
    // A wait left open could focus a field that is no longer there.
    return () => stopWaiting.current();
  }, [autoFocus, focus]);

  // Has no dependency list, so shake always sees the current isCalm.
  useImperativeHandle(ref, () => ({
    focus,
    shake: async () => {
      // With reduced motion the promise resolves at once, and the caller goes straight on to its
      // message.
      if (isCalm) return;
      // Reduced motion has been dealt with above; Never keeps the animation as long as the wait
      // below.
      const steps = STEPS.map((to) => withTiming(to, { duration: STEP_MS, reduceMotion: ReduceMotion.Never }));
      x.value = withSequence(...steps);
      // The wait is a plain timer of 5 × 80 = 400 ms and not tied to the animation, so both must
      // be computed from the same constants.
      await new Promise((resolve) => setTimeout(resolve, STEPS.length * STEP_MS));
    },
  }));

  return (
    <AnimatedBox testID="pin_keyboard" alignSelf="center" style={[styles.row, moved]}>
      <Box flexDirection="row" aria-hidden importantForAccessibility="no-hide-descendants">
        {Array.from({ length: cellCount }, (_, index) => (
          <Box
            key={index}
            width={40}
            minHeight={56}
            mx="xxxs"
            borderWidth={1}
            borderRadius="s"
            bg="canvasSecondary"
            borderColor={isFocused && index === value.length ? 'productPrimary' : 'outline'}
            alignItems="center"
            justifyContent="center"
          >
            <Text variant="h2">{secureTextEntry && value[index] ? '•' : value[index]}</Text>
          </Box>
        ))}
      </Box>
      <BareInput
        ref={field}
        testID="pin_input"
        accessibilityLabel={t('code_input.field.label', { total: cellCount })}
        value={value}
        onChangeText={onChangeText}
        onFocusChange={setIsFocused}
        autoFocus={autoFocus}
        secureTextEntry={secureTextEntry}
        keyboardType="number-pad"
        autoComplete="one-time-code"
        textContentType="oneTimeCode"
        caretHidden
        style={styles.field}
      />
    </AnimatedBox>
  );
}

const styles = StyleSheet.create({
  row: { overflow: 'hidden' },
  // The text itself lies left of the row: wherever the customer taps, typing goes on at its end.
  field: { position: 'absolute', top: 0, right: 0, bottom: 0, left: -240, fontSize: 16, ...unseen },
});
