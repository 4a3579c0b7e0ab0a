import { StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { duration } from '../motion';
import { useTheme } from '../theme/ThemeContext';

const SIZE = 20;

/** A ring when open, a filled disc with a hole when chosen: the shape tells as well as the colour. */
export function RadioMark({ chosen }: { chosen: boolean }) {
  const { colors } = useTheme();
  return (
    <View style={[styles.ring, { borderColor: colors.inkTertiary }]}>
      <Animated.View
        style={[
          styles.disc,
          { backgroundColor: colors.productPrimary },
          { opacity: chosen ? 1 : 0, transitionProperty: 'opacity', transitionDuration: duration.change },
        ]}
      >
        <View style={[styles.hole, { backgroundColor: colors.canvasPrimary }]} />
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  ring: { width: SIZE, height: SIZE, borderRadius: SIZE / 2, borderWidth: 1.25 },
  // Covers the ring, which is drawn inside the box.
  disc: {
    position: 'absolute',
    top: -1.25,
    left: -1.25,
    width: SIZE,
    height: SIZE,
    borderRadius: SIZE / 2,
    alignItems: 'center',
    justifyContent: 'center',
  },
  hole: { width: 8, height: 8, borderRadius: 4 },
});
