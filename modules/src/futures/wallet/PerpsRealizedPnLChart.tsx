/*
 * Draws the realized profit or loss of the given days around a zero line, with a scale on the left
 * and day names below. All bars are measured against the largest absolute amount, so profits and
 * losses share one scale. A press selects a bar by its index and shows a marker with the amount; a
 * second press clears it. If that bar isn't zero, the others fade and only its day is named. While
 * balances are hidden, the bars are flat and the amounts are bullets.
 */
import { getPercentageColor } from 'modules/pro/core/public';
import { K_UNICODE_BULLET, useBalanceObfuscation } from 'modules/shared/amount/balanceHiding';
import { Box, Pressable, Text } from 'packages/tessel-ui';
import { bn } from 'packages/utils/bn';
import { useState } from 'react';
import type { DayOfPnL } from './realizedPnL';

/**
 * The same four bullets for each amount, so that their number doesn't give away its length.
 */
export const HIDDEN = K_UNICODE_BULLET.repeat(4);

/**
 * Grid and bars leave 7 free at the top and at the bottom, which is the 14 taken off further down.
 * The middle line then lies at 7 + 166 / 2 = 90, just half of the height, where the bars begin.
 */
const HEIGHT = 180;
const AXIS = 48;
const LABEL = 20;
/** Above the longest bar there is room. */
const ROOM = 1.2;
/**
 * Stands in for the largest amount when all are zero, as 0 / 0 would give NaN for each bar. The
 * scale then runs from 120 to -120.
 */
const USUAL = 100;

/** One bar for each day, up for a profit and down for a loss. A press on one tells how much it was. */
export function PerpsRealizedPnLChart({ days }: { days: DayOfPnL[] }) {
  const { isObfuscated } = useBalanceObfuscation();
  const [selected, select] = useState<number>();
  // Hidden amounts become 0 before anything is measured, so neither the bars nor the scale betray
  // them.
  const bars = days.map(({ pnl }) => (isObfuscated ? 0 : pnl.toNumber()));
  // With -50 as the largest amount, top is 60 and the scale reads 60, 30, 0, -30, -60.
  const top = ROOM * (Math.max(...bars.map(Math.abs)) || USUAL);
  // A bar of zero has nothing to highlight, so it fades no others, though its marker still shows
  // because that follows selected.
  const chosen = selected !== undefined && bars[selected] !== 0 ? selected : undefined;
  // Without a chosen bar only the first and the last day are named, otherwise only the chosen one,
  // which leaves room for names 48 wide.
  const isNamed = (index: number) =>
    chosen === undefined ? index === 0 || index === days.length - 1 : index === chosen;
  // The scale is rounded to two significant digits, so a top of 148.1 reads 150, while the bars
  // keep to the exact value.
  return (
    <Box flexDirection="row">
      <Box width={AXIS} height={HEIGHT} justifyContent="space-between">
        {[1, 0.5, 0, -0.5, -1].map((part) => (
          <Text key={part} variant="label10" color="inkTertiary" numberOfLines={1}>
            {bn(top * part)
              .sd(2, bn.ROUND_HALF_UP)
              .toFormat()}
          </Text>
        ))}
      </Box>
      <Box flex={1}>
        <Box height={HEIGHT} flexDirection="row">
          {[0, 0.25, 0.5, 0.75, 1].map((part) => (
            <Box
              key={part}
              position="absolute"
              left={0}
              right={0}
              height={1}
              bg="canvasOutline"
              style={{ top: 7 + part * (HEIGHT - 14) }}
            />
          ))}
          {days.map(({ label, pnl }, index) => (
            <Bar
              key={label}
              label={`${label}: ${isObfuscated ? HIDDEN : pnl.toFormat(2)}`}
              share={bars[index]! / top}
              isFaint={chosen !== undefined && chosen !== index}
              onPress={() => select(index === selected ? undefined : index)}
            />
          ))}
          {selected !== undefined && (
            <Marker day={days[selected]!} place={(selected + 0.5) / days.length} isHidden={isObfuscated} />
          )}
        </Box>
        <Box flexDirection="row" height={LABEL} mt="xxxs">
          {days.map(({ label }, index) => (
            <Box key={label} flex={1} alignItems="center">
              {isNamed(index) && (
                <Text
                  variant="label10"
                  fontFamily="Inter-SemiBold"
                  color={chosen === undefined ? 'inkTertiary' : 'staticLight'}
                  numberOfLines={1}
                  width={48}
                  textAlign="center"
                >
                  {label}
                </Text>
              )}
            </Box>
          ))}
        </Box>
      </Box>
    </Box>
  );
}

type BarProps = { label: string; share: number; isFaint: boolean; onPress: () => void };

/**
 * The pressable fills the whole column, so a day without a bar can be pressed too.
 */
function Bar({ label, share, isFaint, onPress }: BarProps) {
  // Half of the usable height is 83. The largest amount has a share of 1 / 1.2, so its bar is
  // about 69 long.
  const length = (Math.abs(share) * (HEIGHT - 14)) / 2;
  const isLoss = share < 0;
  return (
    <Pressable flex={1} accessibilityRole="button" accessibilityLabel={label} onPress={onPress}>
      <Box
        position="absolute"
        left="25%"
        right="25%"
        height={length}
        bg={isLoss ? 'alertDanger' : 'alertSuccess'}
        opacity={isFaint ? 0.5 : 1}
        style={{ top: isLoss ? HEIGHT / 2 : HEIGHT / 2 - length }}
      />
    </Pressable>
  );
}

const MARKER = 88;

/** Stands above its bar, and within the chart. */
function Marker({ day: { pnl }, place, isHidden }: { day: DayOfPnL; place: number; isHidden: boolean }) {
  // Zero until the first layout. The marker waits for it, as it can't be placed without a width.
  // Its layer lets touches through to the bars.
  const [width, setWidth] = useState(0);
  // Centred on the bar, then held within the edges. In a width of 280 with seven days, the first
  // would start at 20 - 44 = -24 and gets 0; the last would start at 216 and gets 192.
  const left = Math.min(Math.max(0, place * width - MARKER / 2), width - MARKER);
  return (
    <Box
      position="absolute"
      left={0}
      right={0}
      top={0}
      pointerEvents="none"
      onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
    >
      {width > 0 && (
        <Box
          width={MARKER}
          alignItems="center"
          py={2}
          bg="canvasElevation"
          borderRadius="xxs"
          style={{ marginLeft: left }}
        >
          <Text
            variant="label12"
            fontFamily="Inter-SemiBold"
            color={isHidden ? 'inkTertiary' : getPercentageColor(pnl.toNumber())}
          >
            {isHidden ? HIDDEN : `${pnl.gt(0) ? '+' : ''}${pnl.toFormat(2)}`}
          </Text>
        </Box>
      )}
    </Box>
  );
}
