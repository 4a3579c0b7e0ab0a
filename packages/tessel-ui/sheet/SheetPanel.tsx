/*
 * Draws the surface of one sheet: a grip, an optional title and `Header`, then the content in a
 * box or a scroll view. A pan on the upper part moves the whole panel through the shared value
 * `pull`, and letting go either calls `close` or eases back to 0. The content lies outside the
 * gesture's detector, so scrolling it doesn't pull the sheet.
 */
import { useContext, useMemo } from 'react';
import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { scheduleOnRN } from 'react-native-worklets';
import { Box } from '../Box';
import { duration } from '../motion';
import { Text } from '../Text';
import { useTheme } from '../theme/ThemeContext';
import { lightTheme } from '../theme/theme';
import type { BottomSheetShowOptions, SheetControls } from './types';

/** Pulled further than this, or thrown, the sheet closes. */
const PULL = 96;
/**
 * Points per second. Either limit is enough: 20 points at a speed of 900 closes the sheet, while
 * 90 points at 300 lets it slide back.
 */
const THROW = 800;

type SheetPanelProps = SheetControls &
  Pick<BottomSheetShowOptions, 'renderContent' | 'Header' | 'title' | 'snapPoints' | 'backgroundColor'>;

/** The surface of one sheet, which can be pulled down by its upper edge. */
export function SheetPanel({ renderContent, Header, title, snapPoints, backgroundColor, close }: SheetPanelProps) {
  const { theme, colors } = useTheme();
  const insets = useContext(SafeAreaInsetsContext);
  const { height } = useWindowDimensions();
  const pull = useSharedValue(0);
  const pulled = useAnimatedStyle(() => ({ transform: [{ translateY: pull.value }] }));

  const drag = useMemo(
    () =>
      Gesture.Pan()
        .onChange((event) => {
          // An upward drag is held at 0: a translation of -30 leaves the panel in place, so its
          // foot doesn't lift off the lower edge.
          pull.value = Math.max(0, event.translationY);
        })
        .onEnd((event) => {
          if (event.translationY > PULL || event.velocityY > THROW) {
            // Gesture callbacks run on the UI thread, while `close` works on React state and must
            // be sent to the RN runtime. `pull` isn't reset, so the panel doesn't jump back up
            // first.
            scheduleOnRN(close);
          } else {
            pull.value = withTiming(0, { duration: duration.change });
          }
        }),
    [close, pull],
  );

  // The sheet itself keeps clear of the screen's lower edge: content that asks for the insets must not do it again.
  const inner = insets && { ...insets, top: 0, bottom: 0 };
  // `renderContent` is called as a plain function on each render, so a hook used directly in it
  // would count as one of this panel's.
  const content = (
    <SafeAreaInsetsContext.Provider value={inner}>{renderContent({ close })}</SafeAreaInsetsContext.Provider>
  );

  // Only the first snap point sets the height: "90%" in a window 800 high gives 720.
  return (
    <Animated.View
      style={[
        styles.panel,
        snapPoints?.[0] ? { height: (height * Number.parseFloat(snapPoints[0])) / 100 } : undefined,
        {
          backgroundColor: backgroundColor ?? colors.canvasElevation,
          // In the dark a shadow shows nothing: an edge parts the sheet from the page.
          borderColor: theme === lightTheme ? 'transparent' : colors.canvasOutline,
          borderTopLeftRadius: theme.borderRadii.xl,
          borderTopRightRadius: theme.borderRadii.xl,
          paddingBottom: insets?.bottom,
        },
        pulled,
      ]}
    >
      <GestureDetector gesture={drag}>
        <View>
          <Box alignItems="center" pt="xs" pb="s">
            <Box width={36} height={4} borderRadius="full" bg="canvasOutline" />
          </Box>
          {title ? (
            <Text accessibilityRole="header" fontFamily="Inter-SemiBold" textAlign="center" px="m" py="s">
              {title}
            </Text>
          ) : null}
          {Header && <Header close={close} />}
        </View>
      </GestureDetector>
      {snapPoints ? (
        <Box flex={1}>{content}</Box>
      ) : (
        <ScrollView bounces={false} keyboardShouldPersistTaps="handled" style={styles.scroll}>
          {content}
        </ScrollView>
      )}
    </Animated.View>
  );
}

/**
 * The scroll view may shrink but not grow, so short content keeps the sheet low and tall content
 * scrolls.
 */
const styles = StyleSheet.create({
  panel: { flexShrink: 1, overflow: 'hidden', borderWidth: 1, borderBottomWidth: 0 },
  scroll: { flexGrow: 0, flexShrink: 1 },
});
