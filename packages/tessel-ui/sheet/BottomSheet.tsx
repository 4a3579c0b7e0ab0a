import { useTranslation } from 'packages/i18n';
import { KeyboardAvoidingView } from 'packages/platform/keyboard';
import { Layer } from 'packages/platform/layer';
import { COLUMN_WIDTH } from 'packages/utils/useColumnWidth';
import { useContext } from 'react';
import { Pressable, StyleSheet, useWindowDimensions, View } from 'react-native';
import Animated, { type CSSAnimationKeyframes, useReducedMotion } from 'react-native-reanimated';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { duration, easing } from '../motion';
import { useTheme } from '../theme/ThemeContext';
import { SheetPanel } from './SheetPanel';
import type { BottomSheetShowOptions, SheetControls } from './types';

export type BottomSheetProps = Omit<BottomSheetShowOptions, 'onCancelCallback'> &
  SheetControls & {
    /** Another sheet in the same place starts afresh: nothing typed into the last one is left. */
    id: number;
    isClosing: boolean;
  };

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

/** The panel with its backdrop, as its host shows it. */
export function BottomSheet({ id, isClosing, onOverlayPress, onBackPress, ...panel }: BottomSheetProps) {
  const { t } = useTranslation();
  const { theme, colors } = useTheme();
  const still = useReducedMotion();
  const insets = useContext(SafeAreaInsetsContext);
  const { height } = useWindowDimensions();

  const dismiss = (tell: (() => void) | undefined) => () => {
    if (!isClosing) {
      tell?.();
      panel.close();
    }
  };

  return (
    <Layer label={panel.title} onRequestClose={dismiss(onBackPress)} isClosing={isClosing}>
      <View style={StyleSheet.absoluteFill} pointerEvents={isClosing ? 'none' : 'auto'}>
        <KeyboardAvoidingView behavior="padding" pointerEvents="box-none" style={styles.bottom}>
          <Animated.View
            style={[
              styles.place,
              { maxHeight: height - (insets?.top ?? 0) - theme.spacing.xl },
              still ? moving(isClosing, appear, vanish, still) : moving(isClosing, rise, sink, still),
            ]}
          >
            <SheetPanel key={id} {...panel} />
          </Animated.View>
        </KeyboardAvoidingView>
        {/* Behind the panel, and also behind it for the keyboard and screen readers: they begin with the content. */}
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
      </View>
    </Layer>
  );
}

const styles = StyleSheet.create({
  bottom: { flex: 1, justifyContent: 'flex-end', zIndex: 1 },
  place: { flexShrink: 1, overflow: 'hidden', width: '100%', maxWidth: COLUMN_WIDTH, alignSelf: 'center' },
});
