import { Text } from 'packages/tessel-ui';
import { memo } from 'react';
import { Pressable, type StyleProp, StyleSheet, type TextStyle, type ViewStyle } from 'react-native';
import Animated, { Extrapolation, interpolate, type SharedValue, useAnimatedStyle } from 'react-native-reanimated';
import type { Curve, OptionProps } from './types';

type Props = OptionProps & {
  text: string;
  index: number;
  height: number;
  /** How far the wheel is turned, in points. */
  offset: SharedValue<number>;
  curve: Curve;
  onPress: (index: number) => void;
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
};

/** One option, which fades and turns away with its distance from the middle. */
export const WheelRow = memo(function WheelRow({
  text,
  index,
  height,
  offset,
  curve,
  onPress,
  snap,
  style,
  textStyle,
  ...access
}: Props) {
  const look = useAnimatedStyle(() => {
    const distance = offset.value / height - index;
    const at = (values: number[]) => interpolate(distance, curve.distance, values, Extrapolation.CLAMP);
    return {
      opacity: at(curve.opacity),
      transform: [{ translateY: at(curve.shift) }, { rotateX: `${at(curve.tilt)}deg` }, { scale: at(curve.scale) }],
    };
  });
  return (
    // Never a stop of its own on the way through the page: the wheel is one.
    <Pressable {...access} focusable={false} tabIndex={-1} onPress={() => onPress(index)} style={[{ height }, snap]}>
      <Animated.View style={[styles.row, look, style]}>
        <Text
          variant="label16"
          fontFamily="Inter-SemiBold"
          numberOfLines={1}
          maxFontSizeMultiplier={1.3}
          style={textStyle}
        >
          {text}
        </Text>
      </Animated.View>
    </Pressable>
  );
});

const styles = StyleSheet.create({
  row: { flex: 1, alignItems: 'center', justifyContent: 'center', paddingHorizontal: 16 },
});
