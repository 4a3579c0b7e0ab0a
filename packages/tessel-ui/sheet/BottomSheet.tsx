import { useTranslation } from 'packages/i18n';
import { KeyboardAvoidingView } from 'packages/platform/keyboard';
import { Layer } from 'packages/platform/layer';
import { useContext, useMemo } from 'react';
import { Pressable, ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import Animated, {
  type CSSAnimationKeyframes,
  useAnimatedStyle,
  useReducedMotion,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { scheduleOnRN } from 'react-native-worklets';
import { Box } from '../Box';
import { duration, easing } from '../motion';
import { Text } from '../Text';
import { useTheme } from '../theme/ThemeContext';
import { lightTheme } from '../theme/theme';
import type { BottomSheetShowOptions, SheetControls } from './types';

export type BottomSheetProps = BottomSheetShowOptions & SheetControls & { isClosing: boolean };

const below = { transform: [{ translateY: '100%' as const }] };
const home = { transform: [{ translateY: '0%' as const }] };
const clear = { opacity: 0 };
const full = { opacity: 1 };
const rise = { from: below, to: home };
const sink = { from: home, to: below };
const appear = { from: clear, to: full };
const vanish = { from: full, to: clear };

const moving = (isClosing: boolean, enter: CSSAnimationKeyframes, leave: CSSAnimationKeyframes, still: boolean) => ({
  animationName: isClosing ? leave : enter,
  animationDuration: still ? duration.calm : isClosing ? duration.exit : duration.enter,
  animationTimingFunction: isClosing ? easing.out : easing.in,
  animationFillMode: 'both' as const,
});

/** Pulled further than this, or thrown, the sheet closes. */
const PULL = 96;
const THROW = 800;

/** The panel with its backdrop, as its host shows it. */
export function BottomSheet({
  renderContent,
  Header,
  title,
  snapPoints,
  backgroundColor,
  onOverlayPress,
  onBackPress,
  isClosing,
  close,
}: BottomSheetProps) {
  const { t } = useTranslation();
  const { theme, colors } = useTheme();
  const still = useReducedMotion();
  const insets = useContext(SafeAreaInsetsContext);
  const { height } = useWindowDimensions();
  const pull = useSharedValue(0);
  const pulled = useAnimatedStyle(() => ({ transform: [{ translateY: pull.value }] }));

  const drag = useMemo(
    () =>
      Gesture.Pan()
        .onChange((event) => {
          pull.value = Math.max(0, event.translationY);
        })
        .onEnd((event) => {
          if (event.translationY > PULL || event.velocityY > THROW) {
            scheduleOnRN(close);
          } else {
            pull.value = withTiming(0, { duration: duration.change });
          }
        }),
    [close, pull],
  );

  // The sheet itself keeps clear of the screen's lower edge: content that asks for the insets must not do it again.
  const inner = insets && { ...insets, top: 0, bottom: 0 };
  const content = (
    <SafeAreaInsetsContext.Provider value={inner}>{renderContent({ close })}</SafeAreaInsetsContext.Provider>
  );

  const dismiss = (tell: (() => void) | undefined) => () => {
    if (!isClosing) {
      tell?.();
      close();
    }
  };

  return (
    <Layer label={title} onRequestClose={dismiss(onBackPress)}>
      <View style={StyleSheet.absoluteFill} pointerEvents={isClosing ? 'none' : 'auto'}>
        <Animated.View
          style={[
            StyleSheet.absoluteFill,
            { backgroundColor: colors.overlay },
            moving(isClosing, appear, vanish, still),
          ]}
        >
          <Pressable
            accessibilityRole="button"
            accessibilityLabel={t('snackbar.button.close')}
            testID="bottom-sheet-backdrop"
            style={StyleSheet.absoluteFill}
            onPress={dismiss(onOverlayPress)}
          />
        </Animated.View>
        <KeyboardAvoidingView behavior="padding" pointerEvents="box-none" style={styles.bottom}>
          <Animated.View
            style={[
              styles.panel,
              { maxHeight: height - (insets?.top ?? 0) - theme.spacing.xl },
              still ? moving(isClosing, appear, vanish, still) : moving(isClosing, rise, sink, still),
            ]}
          >
            <Animated.View
              style={[
                styles.panel,
                styles.edge,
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
          </Animated.View>
        </KeyboardAvoidingView>
      </View>
    </Layer>
  );
}

const styles = StyleSheet.create({
  bottom: { flex: 1, justifyContent: 'flex-end' },
  panel: { flexShrink: 1, overflow: 'hidden' },
  edge: { borderWidth: 1, borderBottomWidth: 0 },
  scroll: { flexGrow: 0, flexShrink: 1 },
});
