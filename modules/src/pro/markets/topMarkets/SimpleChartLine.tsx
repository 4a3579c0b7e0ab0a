/*
 * Draws a series of numbers as a small line chart, scaled to its own highest and lowest value. The
 * width is only known after layout, so the first render is an empty box of the right height, and
 * the line follows once there are a width and at least two points.
 */
import { memo, useId, useState } from 'react';
import { View } from 'react-native';
import { Defs, LinearGradient, Path, Stop, Svg } from 'react-native-svg';

const PEN = 1;

type Props = { data: readonly number[]; color: string; height?: number; testID?: string };

/** How a price has moved, at a glance: a line without figures, over its own fading colour. */
export const SimpleChartLine = memo(function SimpleChartLine({ data, color, height = 25, testID }: Props) {
  const fill = useId();
  const [width, setWidth] = useState(0);
  // Without data these are infinite, but then `toY` is never called.
  const highest = Math.max(...data);
  const range = highest - Math.min(...data);
  const floor = height - PEN;
  // With height 25 the highest value lies at 1 and the lowest at 24, so the pen isn't cut off.
  // Equal values have no range to divide by and lie at 12.5.
  const toY = (value: number) => (range ? PEN + ((highest - value) / range) * (floor - PEN) : height / 2);
  const line = data.map((value, index) => {
    // A single point would otherwise divide 0 by 0.
    const x = (index / Math.max(1, data.length - 1)) * width;
    return `${x.toFixed(1)} ${toY(value).toFixed(1)}`;
  });
  return (
    <View style={{ height }} onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)} testID={testID}>
      {line.length > 1 && width > 0 && (
        <Svg width={width} height={height} aria-hidden>
          <Defs>
            <LinearGradient id={fill} x1="0" y1="0" x2="0" y2="1">
              <Stop offset="0" stopColor={color} stopOpacity={0.3} />
              <Stop offset="1" stopColor={color} stopOpacity={0} />
            </LinearGradient>
          </Defs>
          <Path d={`M${line.join('L')}V${height}H0Z`} fill={`url(#${fill})`} />
          <Path d={`M${line.join('L')}`} stroke={color} strokeWidth={PEN} strokeLinejoin="round" fill="none" />
        </Svg>
      )}
    </View>
  );
});
