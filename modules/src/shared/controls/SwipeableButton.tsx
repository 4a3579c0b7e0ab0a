import { useFocusEffect } from '@react-navigation/native';
import { LoadingBubble } from 'packages/components/loaders';
import { useTranslation } from 'packages/i18n';
import { Back } from 'packages/icons';
import { Text, useTheme } from 'packages/tessel-ui';
import { duration } from 'packages/tessel-ui/motion';
import { useClearOfMessages } from 'packages/tessel-ui/snackbar/controlsInView';
import type { ColorToken } from 'packages/tessel-ui/theme/theme';
import { type ComponentRef, useCallback, useMemo, useRef, useState } from 'react';
import { type GestureResponderEvent, Pressable, StyleSheet, type View } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import Animated, { interpolate, useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

const KNOB = 52;
const HEIGHT = 40;
/** Let go beyond this share of the way, the knob goes on by itself. */
const ENOUGH = 0.8;

type Props = {
  /** "Slide to confirm", if nothing is said. */
  label?: string;
  color?: ColorToken;
  disabled?: boolean;
  /** Runs when the knob has arrived; the knob comes back when it fails. */
  onToggle: (isOn: true) => unknown;
  /** The knob comes back as well when `onToggle` has worked: for what may lead nowhere. */
  isResetAfterComplete?: boolean;
  /** Whether somebody draws the knob right now; nothing is said when it has arrived. */
  onActiveSwipe?: (isActive: boolean) => void;
  testID?: string;
};

/** Confirms what cannot be taken back: a knob that has to be drawn across, which no stray touch does. */
export function SwipeableButton({
  label,
  color = 'productPrimary',
  disabled = false,
  onToggle,
  isResetAfterComplete = false,
  onActiveSwipe,
  testID,
}: Props) {
  const { t } = useTranslation();
  const words = label ?? t('web3.transact.bottom_sheet.confirm.cta');
  const { colors } = useTheme();
  const [way, setWay] = useState(0);
  const [isOn, setOn] = useState(false);
  const track = useRef<ComponentRef<typeof View>>(null);
  useClearOfMessages(track);
  const position = useSharedValue(0);
  const isOff = disabled || isOn;

  const reset = useCallback(() => {
    position.value = withTiming(0, { duration: duration.change });
    setOn(false);
  }, [position]);
  useFocusEffect(reset);

  const complete = useCallback(async () => {
    position.value = withTiming(way, { duration: duration.change });
    setOn(true);
    try {
      await onToggle(true);
      if (isResetAfterComplete) reset();
    } catch {
      reset();
    }
  }, [isResetAfterComplete, onToggle, position, reset, way]);

  const tell = useCallback((isActive: boolean) => onActiveSwipe?.(isActive), [onActiveSwipe]);

  const drag = useMemo(
    () =>
      Gesture.Pan()
        .enabled(!isOff)
        .activeOffsetX([-8, 8])
        .hitSlop({ vertical: (44 - HEIGHT) / 2 })
        .onStart(() => {
          scheduleOnRN(tell, true);
        })
        .onChange(({ translationX }) => {
          position.value = Math.min(Math.max(0, translationX), way);
        })
        .onEnd(() => {
          if (position.value < ENOUGH * way) {
            position.value = withTiming(0, { duration: duration.change });
            scheduleOnRN(tell, false);
          } else {
            scheduleOnRN(complete);
          }
        }),
    [complete, isOff, position, tell, way],
  );

  const knob = useAnimatedStyle(() => ({ transform: [{ translateX: position.value }] }));
  const fading = useAnimatedStyle(() => ({ opacity: way ? interpolate(position.value, [0, way], [1, 0.4]) : 1 }));

  // Keyboards and screen readers cannot draw. Those of phones also press what is switched off.
  const confirm = () => {
    if (!isOff) void complete();
  };
  // In browsers their click comes without a pointer.
  const press = ({ nativeEvent }: GestureResponderEvent) => {
    if ('detail' in nativeEvent && nativeEvent.detail === 0) confirm();
  };

  return (
    <GestureDetector gesture={drag} touchAction="pan-y">
      <Pressable
        ref={track}
        testID={testID}
        accessibilityRole="button"
        accessibilityLabel={words}
        accessibilityState={{ disabled: isOff, busy: isOn }}
        accessibilityActions={[{ name: 'activate', label: words }]}
        onAccessibilityAction={confirm}
        onAccessibilityTap={confirm}
        disabled={isOff}
        onPress={press}
        onLayout={({ nativeEvent }) => setWay(nativeEvent.layout.width - KNOB)}
        style={[styles.track, { backgroundColor: colors[color], opacity: disabled && !isOn ? 0.4 : 1 }]}
      >
        <Animated.View style={[styles.label, fading]}>
          <Text color="staticLight" fontFamily="Inter-SemiBold" numberOfLines={1}>
            {words}
          </Text>
        </Animated.View>
        <Animated.View style={[styles.knob, knob, { backgroundColor: colors.staticLight, borderColor: colors[color] }]}>
          {isOn ? <LoadingBubble size={24} color={color} /> : <Back color={colors[color]} style={styles.forward} />}
        </Animated.View>
      </Pressable>
    </GestureDetector>
  );
}

const styles = StyleSheet.create({
  track: { height: HEIGHT, borderRadius: 12, justifyContent: 'center' },
  label: { paddingLeft: KNOB + 8, paddingRight: 12, alignItems: 'center' },
  knob: {
    position: 'absolute',
    left: 0,
    width: KNOB,
    height: HEIGHT,
    borderWidth: 2,
    borderRadius: 12,
    alignItems: 'center',
    justifyContent: 'center',
  },
  forward: { transform: [{ rotate: '180deg' }] },
});
