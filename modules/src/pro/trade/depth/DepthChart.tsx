/*
 * Draws both sides of an order book as stepped, filled curves with labelled axes and, if given, a
 * marked price. One scale from depthScale serves the curves, the labels and the mark, so they
 * agree on where a price lies. The curves also need the measured size of the box, and so appear
 * only after its first layout. At least one side must have a point, because the scale is taken
 * from the lowest and highest price.
 */
import { Box, Text, useTheme } from 'packages/tessel-ui';
import { memo, useId, useState } from 'react';
import { StyleSheet } from 'react-native';
import { Defs, LinearGradient, Path, Stop, Svg } from 'react-native-svg';
import { type DepthPoint, depthScale, placeOf, steppedLine } from './depthScale';

/** A price that stands out, written as `text`. */
export type Mark = { price: number; text: string };

type Props = {
  asks: DepthPoint[];
  bids: DepthPoint[];
  priceDecimals: number;
  amountDecimals: number;
  mark?: Mark;
};

/** Above the highest amount, so that its label can be read. */
const AIR = 20;

/** What is wanted on the left, what is offered on the right: a picture of the book, which no finger moves. */
export const DepthChart = memo(function DepthChart({ asks, bids, priceDecimals, amountDecimals, mark }: Props) {
  const { colors } = useTheme();
  // Goes into the gradient ids, so that two charts on one page don't fill from each other's
  // gradients.
  const id = useId();
  // Zero until onLayout has run, which keeps the Svg out of the first render. The mark is placed
  // in percent and needs no size.
  const [size, setSize] = useState({ width: 0, height: 0 });
  // The amounts come lowest first, so the labels are drawn from a reversed copy. The lowest one is
  // written as a space: it leaves the bottom free but still takes its place, which keeps the
  // others evenly spread.
  const scale = depthScale({ asks, bids }, priceDecimals, amountDecimals);
  const sides = [
    { name: 'bids', points: bids, line: colors.canvasSuccess, fill: colors.chartGreen },
    { name: 'asks', points: asks, line: colors.canvasDanger, fill: colors.chartRed },
  ];
  return (
    <Box flex={1}>
      <Box
        flex={1}
        mt={AIR}
        onLayout={({ nativeEvent: { layout } }) => setSize({ width: layout.width, height: layout.height })}
      >
        {size.width > 0 && (
          <Svg {...size} style={StyleSheet.absoluteFill} aria-hidden>
            {sides.map(({ name, points, line }) => {
              // An empty side gives an empty string, and then nothing may be drawn: the closing
              // part below would have no start to return to.
              const path = steppedLine(points, scale, size);
              // The line is closed into an area: down to the bottom, back to where it began, and
              // up. Bids return to 0, asks to the x of their first point, cut out of the path
              // itself: from "M35.0 40.0H50.0" it reads "35.0".
              return path ? (
                <Path
                  key={name}
                  d={`${path}V${size.height}H${name === 'bids' ? 0 : path.slice(1, path.indexOf(' '))}Z`}
                  fill={`url(#${id}${name})`}
                  stroke={line}
                  strokeWidth={1}
                />
              ) : null;
            })}
            <Defs>
              {sides.map(({ name, fill }) => (
                <LinearGradient key={name} id={id + name} x1="0" y1="0" x2="0" y2="1">
                  <Stop offset="0" stopColor={fill} stopOpacity={0.3} />
                  <Stop offset="1" stopColor={fill} stopOpacity={0.05} />
                </LinearGradient>
              ))}
            </Defs>
          </Svg>
        )}
        {mark && <MarkLine {...mark} place={placeOf(mark.price, scale)} />}
        <Box position="absolute" top={-7} right={4} bottom={-7} justifyContent="space-between" alignItems="flex-end">
          {[...scale.amounts].reverse().map((amount, index) => (
            <Text key={index} variant="label10" color="inkTertiary">
              {index < scale.amounts.length - 1 ? amount : ' '}
            </Text>
          ))}
        </Box>
      </Box>
      <Box flexDirection="row" justifyContent="space-between" px="xxxs" py="xxxs">
        {scale.prices.map((price, index) => (
          <Text key={index} variant="label10" color="inkTertiary">
            {price}
          </Text>
        ))}
      </Box>
    </Box>
  );
});

function MarkLine({ text, place }: { text: string; place: number }) {
  // The text normally stands to the left of the line, where a mark in the first fifth would leave
  // it little room. So at 0.1 it stands on the right, at 0.5 on the left. There the margin of -121
  // takes back the text's width of 120 and the border of 1.
  const isNearLeftEnd = place < 0.2;
  return (
    <Box
      position="absolute"
      top={0}
      bottom={0}
      left={`${100 * place}%`}
      borderLeftWidth={1}
      borderColor="outline"
      pointerEvents="none"
    >
      <Text
        variant="label10"
        color="inkSecondary"
        width={120}
        px="xxxs"
        textAlign={isNearLeftEnd ? 'left' : 'right'}
        style={!isNearLeftEnd && { marginLeft: -121 }}
        testID="lbl-depth-mark"
      >
        {text}
      </Text>
    </Box>
  );
}
