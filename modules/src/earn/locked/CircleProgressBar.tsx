/*
 * Draws a pale full circle and, over it, a second one of which only the given part is visible,
 * with the children centred on top.
 */
import { Box, useTheme } from 'packages/tessel-ui';
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import Svg, { Circle } from 'react-native-svg';

type Props = {
  /** From 0 to 1. */
  percentage: number;
  width?: number;
  strokeWidth?: number;
  /** Stands in the middle. */
  children?: ReactNode;
};

/** A ring that closes clockwise from the top. */
export function CircleProgressBar({ percentage, width = 24, strokeWidth = 3.5, children }: Props) {
  const { colors } = useTheme();
  // A stroke lies half inside and half outside its path. At the default sizes the radius is 10.25,
  // and the outer edge ends at 12, just within the box.
  const radius = (width - strokeWidth) / 2;
  // One dash as long as the circle is shifted back by the part that is still open: at 0.25, about
  // 48.3 of 64.4.
  const length = 2 * Math.PI * radius;
  const circle = { cx: width / 2, cy: width / 2, r: radius, fill: 'none', strokeWidth };
  return (
    <Box width={width} height={width} alignItems="center" justifyContent="center">
      <Svg width={width} height={width} style={StyleSheet.absoluteFill} aria-hidden>
        <Circle {...circle} stroke={colors.subduedProduct} />
        {percentage > 0 && (
          <Circle
            {...circle}
            stroke={colors.productPrimary}
            strokeLinecap="round"
            strokeDasharray={`${length}`}
            strokeDashoffset={length * (1 - percentage)}
            transform={`rotate(-90 ${width / 2} ${width / 2})`}
          />
        )}
      </Svg>
      {children}
    </Box>
  );
}
