import { Box, type BoxProps } from 'packages/tessel-ui/Box';
import { useCallback, useEffect, useLayoutEffect, useMemo, useReducer, useRef, useState } from 'react';
import type { ScrollViewInstance, ScrollViewProps, StyleProp, TextStyle, ViewStyle } from 'react-native';
import Animated, { useAnimatedScrollHandler, useReducedMotion, useSharedValue } from 'react-native-reanimated';
import { curveOf, positionAt } from './geometry';
import { useTurning } from './useTurning';
import { WheelRow } from './WheelRow';

type Props = {
  /** What is chosen here, for those who hear the screen. */
  label: string;
  options: string[];
  selectedIndex: number;
  onChange: (index: number) => void;
  itemHeight?: number;
  /** Rows above and below the chosen one. */
  visibleRest?: number;
  opacityFunction?: (distance: number) => number;
  scaleFunction?: (distance: number) => number;
  rotationFunction?: (distance: number) => number;
  decelerationRate?: ScrollViewProps['decelerationRate'];
  itemStyle?: StyleProp<ViewStyle>;
  itemTextStyle?: StyleProp<TextStyle>;
  selectedIndicatorStyle?: StyleProp<ViewStyle>;
  containerStyle?: StyleProp<ViewStyle>;
  containerProps?: BoxProps;
  listProps?: ScrollViewProps;
};

const fade = (distance: number) => (1 / 3) ** distance;
const keepSize = () => 1;
const turnAway = (distance: number) => 1 - 0.5 ** distance;

/** A column of options that turns; the one in its middle is chosen. Whoever draws it keeps the choice. */
export function WheelPicker({
  label,
  options,
  selectedIndex,
  onChange,
  itemHeight = 40,
  visibleRest = 2,
  opacityFunction = fade,
  scaleFunction = keepSize,
  rotationFunction = turnAway,
  decelerationRate = 'fast',
  itemStyle,
  itemTextStyle,
  selectedIndicatorStyle,
  containerStyle,
  containerProps,
  listProps,
}: Props) {
  const list = useRef<ScrollViewInstance>(null);
  const isCalm = useReducedMotion();
  const chosenAt = selectedIndex * itemHeight;
  const offset = useSharedValue(chosenAt);
  // Phones can't scroll before they have measured; browsers know no start.
  const [start] = useState({ x: 0, y: chosenAt });
  /** Where the wheel is on its way to by itself, after a key or a press. */
  const goal = useRef<number>(undefined);
  const [turns, countTurn] = useReducer((count: number) => count + 1, 0);

  // biome-ignore lint/correctness/useExhaustiveDependencies: after each turn as well, as who was told may keep the last choice
  useLayoutEffect(() => {
    const isOnItsWay = goal.current === chosenAt;
    if (!isOnItsWay) goal.current = undefined;
    list.current?.scrollTo({ y: chosenAt, animated: isOnItsWay && !isCalm });
  }, [chosenAt, turns, isCalm]);

  const choose = (index: number) => {
    if (index === selectedIndex) return;
    onChange(index);
    countTurn();
  };
  const glideTo = (index: number) => {
    const next = Math.min(options.length - 1, Math.max(0, index));
    goal.current = next * itemHeight;
    choose(next);
  };
  const controls = useTurning({
    list,
    label,
    options,
    selectedIndex,
    itemHeight,
    onHold: () => {
      goal.current = undefined;
    },
    onRest: (at) => {
      // A newer movement has begun meanwhile: only its end counts.
      if (goal.current !== undefined && Math.abs(goal.current - at) > 1) return;
      goal.current = undefined;
      choose(positionAt(at, itemHeight, options.length));
    },
    // Several steps can come before the first of them is drawn.
    onStep: (rows) => glideTo((goal.current ?? chosenAt) / itemHeight + rows),
  });

  // Rows take the latest function from here, so that a new one doesn't draw them again.
  const latest = useRef(glideTo);
  useEffect(() => {
    latest.current = glideTo;
  });
  const press = useCallback((index: number) => latest.current(index), []);
  const curve = useMemo(
    () => curveOf(itemHeight, visibleRest, { opacity: opacityFunction, scale: scaleFunction, tilt: rotationFunction }),
    [itemHeight, visibleRest, opacityFunction, scaleFunction, rotationFunction],
  );
  const follow = useAnimatedScrollHandler((event) => {
    offset.value = event.contentOffset.y;
  });

  return (
    <Box
      height={(2 * visibleRest + 1) * itemHeight}
      overflow="hidden"
      {...controls.box}
      {...containerProps}
      style={containerStyle}
    >
      <Box
        position="absolute"
        top={visibleRest * itemHeight}
        left={0}
        right={0}
        height={itemHeight}
        bg="subduedProduct"
        style={selectedIndicatorStyle}
      />
      <Animated.ScrollView
        {...listProps}
        {...controls.list}
        ref={list}
        nestedScrollEnabled
        contentOffset={start}
        decelerationRate={decelerationRate}
        showsVerticalScrollIndicator={false}
        scrollEventThrottle={1}
        onScroll={follow}
        contentContainerStyle={{ paddingVertical: visibleRest * itemHeight }}
      >
        {options.map((option, index) => (
          <WheelRow
            // By its place: a browser keeps the row that it has snapped to in view, and would take the wheel along when that
            // moves among other options.
            key={index}
            {...controls.option(index)}
            text={option}
            index={index}
            height={itemHeight}
            offset={offset}
            curve={curve}
            onPress={press}
            style={itemStyle}
            textStyle={itemTextStyle}
          />
        ))}
      </Animated.ScrollView>
    </Box>
  );
}
