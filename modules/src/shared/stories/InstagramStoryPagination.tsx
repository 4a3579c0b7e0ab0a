import { Box, useTheme } from 'packages/tessel-ui';
import { StyleSheet } from 'react-native';
import Animated, { type SharedValue, useAnimatedStyle } from 'react-native-reanimated';

type Props = {
  /** From the number of the page that is shown to the next one. */
  progress: SharedValue<number>;
  totalPages: number;
};

/** One bar for each page, filled as far as it has been shown. */
export const InstagramStoryPagination = ({ progress, totalPages }: Props) => (
  <Box flexDirection="row" px="m" aria-hidden>
    {Array.from({ length: totalPages }, (_, page) => (
      <Bar key={page} page={page} progress={progress} />
    ))}
  </Box>
);

function Bar({ page, progress }: { page: number; progress: SharedValue<number> }) {
  const { colors } = useTheme();
  const filled = useAnimatedStyle(() => {
    const share = Math.min(1, Math.max(0, progress.value - page));
    return { transform: [{ translateX: `${(share - 1) * 100}%` }] };
  });
  return (
    <Box flex={1} mx={2} style={styles.bar}>
      <Box style={[StyleSheet.absoluteFill, styles.track, { backgroundColor: colors.staticLight }]} />
      <Animated.View style={[styles.fill, { backgroundColor: colors.staticLight }, filled]} />
    </Box>
  );
}

const styles = StyleSheet.create({
  bar: { height: 4, borderRadius: 3, overflow: 'hidden' },
  track: { opacity: 0.5 },
  fill: { height: 4, borderRadius: 3 },
});
