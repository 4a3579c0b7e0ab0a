import { type ReactNode, useState } from 'react';
import { type LayoutChangeEvent, StyleSheet, View } from 'react-native';

type PointViewProps = {
  chartWidth: number;
  chartHeight: number;
  /** Steps from the left edge to the right, and values from the upper edge to the lower. */
  sizeW: number;
  sizeH: number;
  valueW?: number;
  valueH?: number;
  /** Whether it may reach past the sides of the chart. */
  isOverflow?: boolean;
  children: ReactNode;
};

const FLAT = 12;

/** Sets something onto a point of a chart, centred. */
export function PointView({
  chartWidth,
  chartHeight,
  sizeW,
  sizeH,
  valueW = 0,
  valueH = 0,
  isOverflow = true,
  children,
}: PointViewProps) {
  const [{ width, height }, setSize] = useState({ width: 0, height: 0 });
  const measure = ({ nativeEvent: { layout } }: LayoutChangeEvent) => setSize(layout);
  const centred = (sizeW ? (valueW * chartWidth) / sizeW : 0) - width / 2;
  const left = isOverflow ? centred : Math.max(0, Math.min(centred, chartWidth - width));
  const top = sizeH ? (valueH * chartHeight) / sizeH - height / 2 : chartHeight - FLAT;
  return (
    <View onLayout={measure} pointerEvents="none" style={[styles.point, { left, top }]}>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({ point: { position: 'absolute' } });
