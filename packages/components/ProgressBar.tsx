/*
 * Draws a bar whose fill follows one animated value. A changed `progress` prop and direct calls of
 * `update` both drive that value, and a listener set at mount copies each step into a plain number
 * that `value` returns.
 */
import i18n from 'packages/i18n';
import { ThemeContext } from 'packages/tessel-ui';
import { PureComponent } from 'react';
import {
  AccessibilityInfo,
  Animated,
  Easing,
  type EasingFunction,
  type StyleProp,
  View,
  type ViewStyle,
} from 'react-native';

interface ProgressBarProps {
  /** From 0 to 1. */
  progress?: number;
  /** How wide a progress of 1 is; the whole track when not given. */
  width?: number;
  easing?: EasingFunction;
  easingDuration?: number;
  backgroundStyle?: StyleProp<ViewStyle>;
  fillStyle?: StyleProp<ViewStyle>;
}

/** A thin bar that fills up. */
export class ProgressBar extends PureComponent<ProgressBarProps> {
  /**
   * Lives as long as the component, so a new render keeps a running animation going.
   */
  private progress = new Animated.Value(this.props.progress ?? 0);
  private current = this.props.progress ?? 0;
  private isCalm = false;

  override componentDidMount() {
    void AccessibilityInfo.isReduceMotionEnabled().then((isCalm) => {
      // The answer comes later; an update before it still animates.
      this.isCalm = isCalm;
    });
    this.progress.addListener(({ value }) => {
      this.current = value;
    });
  }

  override componentDidUpdate({ progress: last = 0 }: ProgressBarProps) {
    const { progress = 0 } = this.props;
    // A render that leaves `progress` as it was must not start the animation again.
    if (progress !== last && progress <= 1) this.update(progress);
  }

  override componentWillUnmount() {
    this.progress.stopAnimation();
    this.progress.removeAllListeners();
  }

  update(value: number) {
    const { easing = Easing.inOut(Easing.ease), easingDuration = 500 } = this.props;
    // Caps direct calls too: 1.3 fills the bar to 1. There is no lower bound here.
    const toValue = Math.min(value, 1);
    // With reduced motion the bar jumps to its new length.
    const duration = this.isCalm ? 0 : easingDuration;
    // The width is laid out anew at each step, which the rendering thread cannot do.
    Animated.timing(this.progress, { toValue, duration, easing, useNativeDriver: false }).start();
  }

  value(): number {
    return this.current;
  }

  override render() {
    const { progress = 0, width, backgroundStyle, fillStyle } = this.props;
    // Without `width` the fill is a share of the track, so 0.25 gives 25%. With a `width` of 200
    // it gives 50 points.
    const fill =
      width === undefined
        ? this.progress.interpolate({ inputRange: [0, 1], outputRange: ['0%', '100%'] })
        : this.progress.interpolate({ inputRange: [0, 1], outputRange: [0, width] });
    return (
      <ThemeContext.Consumer>
        {({ colors }) => (
          <View
            accessibilityRole="progressbar"
            aria-label={i18n.t('progress.label')}
            aria-valuemin={0}
            aria-valuemax={100}
            aria-valuenow={Math.round(Math.min(progress, 1) * 100)}
            style={[
              { backgroundColor: colors.canvasPrimary, height: 5, borderRadius: 5, overflow: 'hidden' },
              backgroundStyle,
            ]}
          >
            <Animated.View
              style={[{ backgroundColor: colors.productPrimary, height: 5 }, fillStyle, { width: fill }]}
            />
          </View>
        )}
      </ThemeContext.Consumer>
    );
  }
}
