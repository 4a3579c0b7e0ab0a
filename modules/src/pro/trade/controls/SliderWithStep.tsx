import { useTranslation } from 'packages/i18n';
import { Box, Text, TouchableOpacity } from 'packages/tessel-ui';
import { memo, useEffectEvent, useRef, useState } from 'react';
import type { ViewProps } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import { TRADE_FORM_TEST_LABELS } from '../testIds';

const STEP = 5;
const MARKS = [0, 25, 50, 75, 100];
const THUMB = 14;

const within = (value: number) => Math.min(100, Math.max(0, value));

const keys: Record<string, ((value: number) => number) | undefined> = {
  ArrowRight: (value) => value + STEP,
  ArrowUp: (value) => value + STEP,
  ArrowLeft: (value) => value - STEP,
  ArrowDown: (value) => value - STEP,
  Home: () => 0,
  End: () => 100,
};

type Props = {
  /** In per cent. It is only shown: a value between two steps stays what it is. */
  value: number;
  /** Hears of fingers, mouse and keys alone. */
  onValueChange: (value: number) => void;
};

export const SliderWithStep = memo(function SliderWithStep({ value, onValueChange }: Props) {
  const { t } = useTranslation();
  const [isHeld, setIsHeld] = useState(false);
  const width = useRef(0);
  const last = useRef(value);

  const change = (next: number) => {
    last.current = within(next);
    onValueChange(last.current);
  };
  const follow = useEffectEvent((x: number) => {
    const next = within(Math.round((x / width.current) * (100 / STEP)) * STEP);
    if (width.current && next !== last.current) change(next);
  });
  const begin = useEffectEvent((x: number) => {
    last.current = value;
    follow(x);
  });
  // Made once: a browser takes its time to learn new ones, and the slider moves with every key in the amount.
  const [gesture] = useState(() => {
    const drag = Gesture.Pan()
      .activeOffsetX([-4, 4])
      .failOffsetY([-12, 12])
      .runOnJS(true)
      .onStart(({ x }) => {
        setIsHeld(true);
        begin(x);
      })
      .onUpdate(({ x }) => follow(x))
      .onFinalize(() => setIsHeld(false));
    const tap = Gesture.Tap()
      .runOnJS(true)
      .onEnd(({ x }) => begin(x));
    return Gesture.Exclusive(drag, tap);
  });

  const onKeyDown: ViewProps['onKeyDown'] = (event) => {
    const next = keys[event.nativeEvent.key]?.(value);
    if (next === undefined) return;
    event.preventDefault();
    change(next);
  };

  return (
    <Box>
      <GestureDetector gesture={gesture} touchAction="pan-y">
        <Box
          height={32}
          mx={THUMB / 2}
          justifyContent="center"
          onLayout={({ nativeEvent }) => {
            width.current = nativeEvent.layout.width;
          }}
          accessible
          role="slider"
          tabIndex={0}
          accessibilityLabel={t('pro.order_form.share.label')}
          aria-valuemin={0}
          aria-valuemax={100}
          aria-valuenow={value}
          aria-valuetext={`${value}%`}
          accessibilityActions={[{ name: 'increment' }, { name: 'decrement' }]}
          onAccessibilityAction={({ nativeEvent }) =>
            change(value + (nativeEvent.actionName === 'increment' ? STEP : -STEP))
          }
          onKeyDown={onKeyDown}
        >
          <Box height={2} bg="canvasOutline">
            <Box height={2} width={`${value}%`} bg="inkPrimary" />
          </Box>
          {MARKS.map((mark) => (
            <Box
              key={mark}
              position="absolute"
              left={`${mark}%`}
              width={8}
              height={8}
              ml={-4}
              borderWidth={1}
              borderColor={mark < value ? 'inkPrimary' : 'canvasOutline'}
              bg={mark < value ? 'inkPrimary' : 'canvasPrimary'}
              style={{ transform: [{ rotate: '45deg' }] }}
            />
          ))}
          <Box
            position="absolute"
            left={`${value}%`}
            width={THUMB}
            height={THUMB}
            ml={-THUMB / 2}
            borderRadius="full"
            borderWidth={2}
            borderColor="inkPrimary"
            bg="canvasPrimary"
          />
          {isHeld && (
            <Box
              position="absolute"
              left={`${value}%`}
              bottom={26}
              width={36}
              height={22}
              ml={-18}
              alignItems="center"
              justifyContent="center"
              borderRadius="xxs"
              bg="inkPrimary"
              pointerEvents="none"
            >
              <Text variant="label10" fontFamily="Inter-SemiBold" color="canvasPrimary">
                {`${value}%`}
              </Text>
            </Box>
          )}
        </Box>
      </GestureDetector>
      <Box flexDirection="row" justifyContent="space-between">
        {MARKS.map((mark) => (
          <TouchableOpacity
            key={mark}
            minHeight={24}
            justifyContent="center"
            hitSlop={{ bottom: 8, left: 4, right: 4 }}
            onPress={() => change(mark)}
            testID={TRADE_FORM_TEST_LABELS.BTN_AMOUNT_PERCENTAGE.replace('$percentage', String(mark))}
          >
            <Text variant="label10" color={mark === value ? 'inkPrimary' : 'inkTertiary'}>
              {`${mark}%`}
            </Text>
          </TouchableOpacity>
        ))}
      </Box>
    </Box>
  );
});
