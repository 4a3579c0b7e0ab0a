import { useKeyboardHeight, windowHeight } from 'packages/platform/keyboard';
import { Topmost } from 'packages/platform/layer/topmost';
import { OverWindow } from 'packages/platform/overWindow';
import { COLUMN_WIDTH } from 'packages/utils/useColumnWidth';
import { type Ref, useCallback, useContext, useEffect, useImperativeHandle, useRef, useState } from 'react';
import { AccessibilityInfo } from 'react-native';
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

type Edges = { insets: EdgeInsets | null; keyboard: number };

/** Above the keyboard, and above whatever can be pressed at the foot of the screen. */
function offsetOf({ position = 'bottom', offset }: SnackbarShowOptions, { insets, keyboard }: Edges): number {
  if (position === 'top') return offset ?? (insets?.top ?? 0) + MARGIN;
  const edge = Math.max(insets?.bottom ?? 0, keyboard) + MARGIN;
  if (offset !== undefined) return keyboard ? Math.max(offset, edge) : offset;
  const height = windowHeight();
  return height - freePlace(height - edge, HEIGHT, MARGIN);
}

const placeOf = (options: SnackbarShowOptions, edges: Edges) => ({
  offset: offsetOf(options, edges),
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
  const keyboard = useKeyboardHeight();

  useImperativeHandle(
    ref,
    () => ({
      show: (options) => {
        count.current += 1;
        isFresh.current = true;
        setTimeout(() => {
          isFresh.current = false;
        });
        setBar({
          id: count.current,
          options: { ...options },
          leaving: false,
          ...placeOf(options, { insets, keyboard }),
        });
        AccessibilityInfo.announceForAccessibility(options.description);
      },
      close: () => setBar(undefined),
      coverPage: () => {
        if (isFresh.current) return;
        setBar((last) => (last?.options.type === 'danger' && !last.options.isForAnyPage ? undefined : last));
      },
    }),
    [insets, keyboard],
  );

  const leave = useCallback(() => setBar((last) => last && { ...last, leaving: true }), []);

  const { options: shown, leaving } = bar ?? {};
  useEffect(() => {
    if (!shown) return;
    const timer = leaving ? setTimeout(setBar, duration.exit, undefined) : setTimeout(leave, shown.duration ?? STAY_MS);
    return () => clearTimeout(timer);
    // Another place gives it no more time.
  }, [shown, leaving, leave]);

  const isShown = bar !== undefined;
  useEffect(() => {
    if (!isShown) return;
    return whenControlsCome(() =>
      setBar((last) => {
        if (!last) return last;
        const place = placeOf(last.options, { insets, keyboard });
        // A sheet that opens asks something new, which what was said before must not hide.
        if (place.isOnSheet && !last.isOnSheet && !last.options.isForAnyPage) return undefined;
        return place.offset === last.offset ? last : { ...last, ...place };
      }),
    );
  }, [isShown, insets, keyboard]);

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
