import { useTheme } from 'packages/tessel-ui';
import { type Ref, useEffect, useImperativeHandle, useState } from 'react';
import Animated, { Easing, useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { getReadibilityColor } from '../cards/getReadibilityColor';
import { AmountTextInput, type AmountTextInputProps } from './AmountTextInput';

/** Shows an amount that the page around the field doesn't know yet, in display form; nothing once it does. */
export type ShowDraft = (amount: string | undefined) => void;

type Props = Omit<AmountTextInputProps, 'currencySymbol'> & {
  wallet?: { currencySymbol: string };
  /** The raw colour of the surface below. */
  color?: string;
  /** Screens name it here beside the value, which they have already cut to it. */
  maximumDecimalLength?: number;
  /** Shakes the field each time this turns true. */
  errorShakeRules?: boolean;
  draft?: Ref<ShowDraft>;
};

const SHAKE_MS = 1000;
const SWINGS = 5;
const REACH = 10;

/** The field of amount screens. It shows what the keypad typed. */
export function AmountFieldV2({
  wallet,
  color,
  maximumDecimalLength: _maximumDecimalLength,
  errorShakeRules = false,
  draft,
  value,
  ...props
}: Props) {
  const { colors } = useTheme();
  const shake = useSharedValue(1);
  const [drafted, setDrafted] = useState<string>();
  useImperativeHandle(draft, () => setDrafted, []);

  useEffect(() => {
    if (!errorShakeRules) return;
    shake.set(0);
    shake.set(withTiming(1, { duration: SHAKE_MS, easing: Easing.out(Easing.quad) }));
  }, [errorShakeRules, shake]);

  // Swings that grow weaker and end where they began.
  const shaken = useAnimatedStyle(() => ({
    transform: [{ translateX: Math.sin(shake.get() * SWINGS * 2 * Math.PI) * REACH * (1 - shake.get()) }],
  }));

  return (
    <Animated.View style={shaken}>
      <AmountTextInput
        autoCapitalize="none"
        autoFocus
        keyboardType="decimal-pad"
        {...props}
        value={drafted ?? value}
        currencySymbol={wallet?.currencySymbol}
        color={getReadibilityColor(color, { colors })}
      />
    </Animated.View>
  );
}
