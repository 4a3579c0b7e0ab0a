import { CandleChart } from 'modules/shared/charts/CandleChart';
import { ChartLineV3 } from 'modules/shared/charts/ChartLineV3';
import type { CandlePoint } from 'modules/shared/charts/ChartPoint';
import { formatRupiah } from 'modules/wallet/public';
import { Box, Text } from 'packages/tessel-ui';
import { useState } from 'react';
import { Group, Page, say } from './parts';

const HOUR_MS = 3_600_000;
const START = Date.UTC(2026, 6, 1);

/** A price that wanders, the same at each visit. */
const candles = Array.from({ length: 120 }, (_, index): CandlePoint => {
  const priceAt = (hour: number) => Math.round(1.8e9 + 6e7 * Math.sin(hour / 17) + 2e7 * Math.sin(hour * 1.7));
  const [open, close] = [priceAt(index), priceAt(index + 1)];
  const low = Math.min(open, close) - 8e6;
  const high = Math.max(open, close) + 8e6;
  return { open, high, low, close, y: close, date: START + index * HOUR_MS, marker: formatRupiah(close) };
});
const flat = candles.slice(0, 5).map((point) => ({ ...point, y: 0, marker: formatRupiah(0) }));

export default function Charts() {
  const [index, setIndex] = useState<number>();
  const reading = { onDrag: setIndex, onDragEnd: () => setIndex(undefined) };
  return (
    <Page>
      <Text>
        {index === undefined ? say('Put a finger on a chart', 'Letakkan jari di grafik') : candles[index]?.marker}
      </Text>
      <Group title={say('Line', 'Garis')}>
        <ChartLineV3 data={candles} color="#C2640F" height={220} width={340} testIDChart="line" {...reading} />
      </Group>
      <Group title={say('Candles', 'Candle')}>
        <Box mx={-16}>
          <CandleChart data={candles.slice(0, 48)} {...reading} />
        </Box>
      </Group>
      <Group title={say('Nothing has moved', 'Tidak ada perubahan')}>
        <ChartLineV3 data={flat} color="#0E7A4C" height={120} width={340} />
      </Group>
    </Page>
  );
}
