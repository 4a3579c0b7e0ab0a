/*
 * Holds at most one banner and draws it over the children. Descendants receive the show function
 * through context; a press, an upward swipe or the timer clears the state again, and the removed
 * banner animates out. The timer lives in a ref, so showing and hiding can cancel it without a
 * render.
 */
import { AnimatedBox, Box, Pressable, Text } from 'packages/tessel-ui';
import { createContext, type ReactNode, useCallback, useContext, useEffect, useMemo, useRef, useState } from 'react';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import { FadeInUp, FadeOutUp, ReduceMotion } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

type Banner = { title: string; description?: string };

const STAY_MS = 3000;
/** So far up a finger pushes the banner away. */
const SWIPE = 16;

/**
 * Outside the provider a call does nothing instead of throwing.
 */
const InAppNotifierContext = createContext<(banner: Banner) => void>(() => {});

/** Shows a message at the top of whatever is open; a newer one takes its place. */
export const useInAppNotifier = () => useContext(InAppNotifierContext);

/**
 * A top inset of 47 gives a margin of 55; without an inset it is 24.
 */
export function InAppNotificationComponent({ title, description }: Banner) {
  const { top } = useSafeAreaInsets();
  return (
    <Box
      bg="canvasSecondary"
      borderRadius="s"
      mx="m"
      px="m"
      py={14}
      shadowVariant="shadowM"
      style={{ marginTop: top ? top + 8 : 24 }}
    >
      <Text variant="label14" fontFamily="Inter-SemiBold" color="inkPrimary">
        {title}
      </Text>
      {description ? (
        <Text variant="label12" fontFamily="Inter-Regular" color="inkPrimary">
          {description}
        </Text>
      ) : null}
    </Box>
  );
}

export function InAppNotifier({ children }: { children: ReactNode }) {
  const [banner, setBanner] = useState<Banner & { id: number }>();
  // Numbers the banners. As the key, the number makes a repeated message with the same text enter
  // anew.
  const count = useRef(0);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);

  const hide = useCallback(() => {
    clearTimeout(timer.current);
    setBanner(undefined);
  }, []);
  // The old timer has to go first: for banners shown at 0 and 2000 ms, it would otherwise remove
  // the second at 3000 instead of 5000.
  const show = useCallback((next: Banner) => {
    clearTimeout(timer.current);
    count.current += 1;
    setBanner({ ...next, id: count.current });
    timer.current = setTimeout(() => setBanner(undefined), STAY_MS);
  }, []);
  // Unmounting runs hide, so no timer is left behind.
  useEffect(() => hide, [hide]);

  // The negative offset reacts to upward movement only. The callback must run on the JS thread
  // because hide sets React state.
  const swipe = useMemo(() => Gesture.Pan().activeOffsetY(-SWIPE).runOnJS(true).onStart(hide), [hide]);
  const overlay = useMemo(
    () =>
      banner && (
        <AnimatedBox
          key={banner.id}
          entering={FadeInUp.duration(280).reduceMotion(ReduceMotion.System)}
          exiting={FadeOutUp.duration(200).reduceMotion(ReduceMotion.System)}
          position="absolute"
          top={0}
          left={0}
          right={0}
          accessibilityLiveRegion="polite"
        >
          <GestureDetector gesture={swipe}>
            <Pressable onPress={hide} testID="in-app-notification">
              <InAppNotificationComponent {...banner} />
            </Pressable>
          </GestureDetector>
        </AnimatedBox>
      ),
    [banner, hide, swipe],
  );

  // The context value never changes, so a new banner does not re-render those who merely send
  // them.
  return (
    <InAppNotifierContext value={show}>
      {children}
      {overlay}
    </InAppNotifierContext>
  );
}
