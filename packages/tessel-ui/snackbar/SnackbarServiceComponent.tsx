import { Topmost } from 'packages/platform/layer/topmost';
import { OverWindow } from 'packages/platform/overWindow';
import { COLUMN_WIDTH } from 'packages/utils/useColumnWidth';
import { type Ref, useCallback, useContext, useEffect, useImperativeHandle, useRef, useState } from 'react';
import { AccessibilityInfo, Dimensions } from 'react-native';
import Animated, { useReducedMotion } from 'react-native-reanimated';
import { type EdgeInsets, SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { Box } from '../Box';
import { duration } from '../motion';
import { freePlace, isSheetInTheWay, whenControlsCome } from './controlsInView';
import { SnackbarView } from './SnackbarView';
import type { SnackbarHost, SnackbarShowOptions } from './types';

interface Bar {
  id: number;
  options: SnackbarShowOptions;
  leaving: boolean;
  /** Points between the bar and its edge of the screen. */
  offset: number;
  /** Said about the sheet on which it lies, for want of a place beside it. */
  isOnSheet: boolean;
}

const STAY_MS = 4000;
const MARGIN = 12;
/** As tall as a message of two lines. */
const HEIGHT = 64;

const rise = { from: { opacity: 0, transform: [{ translateY: 12 }] } };
const drop = { from: { opacity: 0, transform: [{ translateY: -12 }] } };
const appear = { from: { opacity: 0 } };

/** Above whatever can be pressed at the foot of the screen. */
function offsetOf({ position = 'bottom', offset }: SnackbarShowOptions, insets: EdgeInsets | null): number {
  const edge = (insets?.[position] ?? 0) + MARGIN;
  if (offset !== undefined || position === 'top') return offset ?? edge;
  const { height } = Dimensions.get('window');
  return height - freePlace(height - edge, HEIGHT, MARGIN);
}

const placeOf = (options: SnackbarShowOptions, insets: EdgeInsets | null) => ({
  offset: offsetOf(options, insets),
  isOnSheet: isSheetInTheWay(HEIGHT, MARGIN),
});

/** Shows one bar at a time; a new one takes the place of the last. */
export function SnackbarServiceComponent({ ref }: { ref?: Ref<SnackbarHost> }) {
  const [bar, setBar] = useState<Bar>();
  const count = useRef(0);
  /** True right after a message was shown: a page that opens at that moment belongs to it, and leaves it there. */
  const isFresh = useRef(false);
  const still = useReducedMotion();
  const insets = useContext(SafeAreaInsetsContext);

  useImperativeHandle(
    ref,
    () => ({
      show: (options) => {
        count.current += 1;
        isFresh.current = true;
        setTimeout(() => {
          isFresh.current = false;
        });
        setBar({ id: count.current, options, leaving: false, ...placeOf(options, insets) });
        AccessibilityInfo.announceForAccessibility(options.description);
      },
      close: () => setBar(undefined),
      coverPage: () => {
        if (isFresh.current) return;
        setBar((last) => (last?.options.type === 'danger' && !last.options.isForAnyPage ? undefined : last));
      },
    }),
    [insets],
  );

  const leave = useCallback(() => setBar((last) => last && { ...last, leaving: true }), []);

  useEffect(() => {
    if (!bar) return;
    const timer = bar.leaving
      ? setTimeout(setBar, duration.exit, undefined)
      : setTimeout(leave, bar.options.duration ?? STAY_MS);
    return () => clearTimeout(timer);
  }, [bar, leave]);

  const isShown = bar !== undefined;
  useEffect(() => {
    if (!isShown) return;
    return whenControlsCome(() =>
      setBar((last) => {
        if (!last) return last;
        const place = placeOf(last.options, insets);
        // A sheet that opens asks something new, which what was said before must not hide.
        if (place.isOnSheet && !last.isOnSheet && !last.options.isForAnyPage) return undefined;
        return place.offset === last.offset ? last : { ...last, ...place };
      }),
    );
  }, [isShown, insets]);

  if (!bar) return null;
  const { position = 'bottom', onActionClick, ...options } = bar.options;
  return (
    <Topmost>
      <OverWindow>
        <Animated.View
          key={bar.id}
          role="alert"
          pointerEvents={bar.leaving ? 'none' : 'box-none'}
          style={[
            { position: 'absolute', left: 0, right: 0, [position]: bar.offset },
            {
              animationName: still ? appear : position === 'top' ? drop : rise,
              animationDuration: still ? duration.calm : duration.change,
              animationTimingFunction: 'ease-out',
              opacity: bar.leaving ? 0 : 1,
              transitionProperty: 'opacity',
              transitionDuration: duration.exit,
            },
          ]}
        >
          <Box width="100%" maxWidth={COLUMN_WIDTH} alignSelf="center">
            <SnackbarView
              {...options}
              onActionClick={() => {
                leave();
                onActionClick?.();
              }}
            />
          </Box>
        </Animated.View>
      </OverWindow>
    </Topmost>
  );
}
