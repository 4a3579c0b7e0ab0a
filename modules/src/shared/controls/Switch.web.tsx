import { useTheme } from 'packages/tessel-ui';
import { duration } from 'packages/tessel-ui/motion';
import { Switch as BrowserSwitch, StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';
import type { SwitchProps } from './Switch';

/**
 * Looks as on a phone. The browser's own control lies unseen on top and takes touches and keys; without `onChange` there
 * is none, and the switch only shows a state.
 */
export function Switch({ onChange, value = false, disabled, style, ...props }: SwitchProps) {
  const { colors } = useTheme();
  return (
    <View style={[styles.track, { backgroundColor: value ? colors.productPrimary : colors.lightSecondary }, style]}>
      <Animated.View
        style={[
          styles.thumb,
          {
            transform: [{ translateX: value ? 20 : 0 }],
            transitionProperty: 'transform',
            transitionDuration: duration.change,
          },
        ]}
      />
      {onChange ? (
        <BrowserSwitch
          {...props}
          value={value}
          disabled={disabled}
          onValueChange={onChange}
          style={[StyleSheet.absoluteFill, styles.control]}
        />
      ) : null}
    </View>
  );
}

export { Switch as SwitchBase };

const styles = StyleSheet.create({
  track: { width: 51, height: 31, borderRadius: 16, padding: 2, overflow: 'hidden' },
  thumb: { width: 27, height: 27, borderRadius: 14, backgroundColor: '#f2f2f5' },
  control: { width: 51, height: 31, opacity: 0 },
});
