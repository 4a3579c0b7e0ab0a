/*
 * Draws the app's charts from one made-up series of prices, so the page looks the same at each
 * visit. A single selection serves the first line chart and the candles, and the text at the top
 * shows the price at its index. Below them stand the harder cases, prices that don't move and a
 * very pale colour, then the teaser for guests and a picture to share.
 */
import { CandleChart } from 'modules/coins/charts/CandleChart';
import { ChartLineV3 } from 'modules/coins/charts/ChartLineV3';
import { formatRupiah } from 'modules/coins/public';
import type { CandlePoint } from 'modules/shared/charts/ChartPoint';
import { ChartTimelineButtons, K_CHART_MARKET_DETAIL_SCREEN } from 'modules/shared/charts/ChartTimelineButtons';
import { allTimelineLabels, valueChartTimelineLabels } from 'modules/shared/charts/timelineLabels';
import { useSelectedPoint } from 'modules/shared/charts/useSelectedPoint';
import { ShareCaptureSheet } from 'modules/shared/share/ShareCaptureSheet';
import { SharedPicture } from 'modules/shared/share/SharedPicture';
import { ValueChartTeaser } from 'modules/wallet/valueChart/ValueChartTeaser';
import { Box, Text } from 'packages/tessel-ui';
import { useRef, useState } from 'react';
import type { View } from 'react-native';
import { Group, Page, say } from './parts';

const HOUR_MS = 3_600_000;
/**
 * Months count from 0 here, so 6 is July.
 */
const START = Date.UTC(2026, 6, 1);

/** A price that wanders, the same at each visit. */
const candles = Array.from({ length: 120 }, (_, index): CandlePoint => {
  // A slow wave of about 107 hours with a quick one of about 4 on top. Together they stay within
  // 80 million of 1.8 billion.
  const priceAt = (hour: number) => Math.round(1.8e9 + 6e7 * Math.sin(hour / 17) + 2e7 * Math.sin(hour * 1.7));
  // Each candle closes where the next one opens, so the series has no gaps. The first opens at 1.8
  // billion and closes near 1.823 billion.
  const [open, close] = [priceAt(index), priceAt(index + 1)];
  // Both wicks reach 8 million beyond the body, which keeps low below and high above the two
  // prices even if they are equal.
  const low = Math.min(open, close) - 8e6;
  const high = Math.max(open, close) + 8e6;
  return { open, high, low, close, y: close, date: START + index * HOUR_MS, marker: formatRupiah(close) };
});
/**
 * All values are 0, so the lowest equals the highest and the chart has no range to scale by. The
 * spread copies each point and leaves the series above untouched.
 */
const flat = candles.slice(0, 5).map((point) => ({ ...point, y: 0, marker: formatRupiah(0) }));

/** Prices under a finger, the periods below them, and the picture that is made of them. */
export default function Charts() {
  // The candle chart gets the first 48 points of the same array, so an index from either chart
  // finds its price in candles. Without a finger on a chart the index is undefined.
  const { index, handlers } = useSelectedPoint(100);
  const [period, setPeriod] = useState(1);
  const picture = useRef<View>(null);
  // Both rows of buttons share this, so a press in one moves the other too. The data stays the
  // same.
  const periods = { activeIdx: period, onChange: setPeriod };
  return (
    <Page>
      <Text>
        {index === undefined ? say('Put a finger on a chart', 'Letakkan jari di grafik') : candles[index]?.marker}
      </Text>
      <Group title={say('Line', 'Garis')}>
        <ChartLineV3 data={candles} color="#C2640F" height={220} width={340} testIDChart="line" {...handlers} />
        <ChartTimelineButtons {...periods} labels={allTimelineLabels} chartType={K_CHART_MARKET_DETAIL_SCREEN} />
      </Group>
      <Group title={say('Candles', 'Candle')}>
        <Box mx={-16}>
          <CandleChart data={candles.slice(0, 48)} {...handlers} />
        </Box>
      </Group>
      <Group title={say('Nothing has moved', 'Tidak ada perubahan')}>
        <ChartLineV3 data={flat} color="#0E7A4C" height={120} width={340} />
        <ChartTimelineButtons {...periods} labels={valueChartTimelineLabels} />
      </Group>
      <Group title={say('A colour too pale for the page', 'Warna yang terlalu pucat')}>
        <ChartLineV3 data={candles} color="#F3E9D2" height={160} width={340} />
      </Group>
      <Group title={say('For guests', 'Untuk tamu')}>
        <ValueChartTeaser />
      </Group>
      <Box mx={-16}>
        <ShareCaptureSheet title={say('Share a picture', 'Bagikan gambar')} filename="dovra_gallery" viewRef={picture}>
          <SharedPicture viewRef={picture}>
            <ChartLineV3 data={candles} color="#C2640F" height={160} width={340} />
          </SharedPicture>
        </ShareCaptureSheet>
      </Box>
    </Page>
  );
}
