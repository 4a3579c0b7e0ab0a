/*
 * Stacks a sample chart, a translucent veil and the caller's content. The sample gives the box its
 * height and the other two fill it absolutely; later siblings are painted on top, so their order
 * must stay. The sample takes no touches and is hidden from screen readers, since its line and
 * buttons stand for nothing real.
 */
import { ChartTimelineButtons } from 'modules/shared/charts/ChartTimelineButtons';
import { allTimelineLabels } from 'modules/shared/charts/timelineLabels';
import { Box, useTheme } from 'packages/tessel-ui';
import type { ComponentProps, ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { DummyValueChart } from './DummyValueChart';

type Props = Pick<ComponentProps<typeof ChartTimelineButtons>, 'labels'> & {
  height: number;
  backgroundColor?: string;
  /** Stands on the veil: how to come by a chart of one's own. */
  children: ReactNode;
};

/** What a chart would look like, for whoever has nothing to draw one of. */
export function VeiledChart({ height, backgroundColor, labels = allTimelineLabels, children }: Props) {
  const { colors } = useTheme();
  return (
    <Box style={{ backgroundColor }}>
      <View aria-hidden importantForAccessibility="no-hide-descendants" pointerEvents="none">
        <DummyValueChart width="100%" height={height} />
        <Box px="m">
          <ChartTimelineButtons activeIdx={0} labels={labels} buttonColor={colors.subduedProduct} />
        </Box>
      </View>
      <View
        style={[StyleSheet.absoluteFill, styles.veil, { backgroundColor: backgroundColor ?? colors.canvasPrimary }]}
      />
      <Box style={StyleSheet.absoluteFill} alignItems="center" justifyContent="center" px="xl" gap="s">
        {children}
      </Box>
    </Box>
  );
}

/**
 * Set on a View of its own, because opacity on a parent would fade the children too.
 */
const styles = StyleSheet.create({ veil: { opacity: 0.8 } });
