import { AnimatedBox, Box, Pressable, Text } from 'packages/tessel-ui';
import { createContext, type ReactNode, useCallback, useContext, useEffect, useMemo, useRef, useState } from 'react';
import { FadeInUp, FadeOutUp, ReduceMotion } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

type Banner = { title: string; description?: string };

const STAY_MS = 3000;

const InAppNotifierContext = createContext<(banner: Banner) => void>(() => {});

/** Shows a message at the top of whatever is open; a newer one takes its place. */
export const useInAppNotifier = () => useContext(InAppNotifierContext);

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
  const [banner, setBanner] = useState<Banner>();
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);

  const hide = useCallback(() => {
    clearTimeout(timer.current);
    setBanner(undefined);
  }, []);
  const show = useCallback((next: Banner) => {
    clearTimeout(timer.current);
    setBanner(next);
    timer.current = setTimeout(() => setBanner(undefined), STAY_MS);
  }, []);
  useEffect(() => hide, [hide]);

  const overlay = useMemo(
    () =>
      banner && (
        <AnimatedBox
          key={banner.title}
          entering={FadeInUp.duration(280).reduceMotion(ReduceMotion.System)}
          exiting={FadeOutUp.duration(200).reduceMotion(ReduceMotion.System)}
          position="absolute"
          top={0}
          left={0}
          right={0}
          accessibilityLiveRegion="polite"
        >
          <Pressable onPress={hide}>
            <InAppNotificationComponent {...banner} />
          </Pressable>
        </AnimatedBox>
      ),
    [banner, hide],
  );

  return (
    <InAppNotifierContext value={show}>
      {children}
      {overlay}
    </InAppNotifierContext>
  );
}
