/*
 * Holds which tab is open and which tabs are enlarged, and passes both to MarketInfo, which gets
 * the chart as a prop of its own and the other tabs as children. At most one child is mounted at a
 * time. Neither state is tied to the symbol, so a change of market leaves the tab and its height
 * as they are.
 */
import { usePerpsFormatter, usePerpsStore } from 'modules/pro/core/public';
import { DepthTab, INFO_HEIGHT, LatestTradesTab, MarketInfo, type More, TALLER } from 'modules/pro/trade/page/public';
import { useTranslation } from 'packages/i18n';
import { memo, useState } from 'react';
import { useWindowDimensions } from 'react-native';
import { PerpsChartTab } from './chart/PerpsChartTab';
import { FundingTab } from './market/FundingTab';
import { InsuranceTab } from './market/InsuranceTab';

const tabs = [
  { key: 'chart', title: 'pro.futures.chart.label', testID: 'btn-market-chart' },
  { key: 'depth', title: 'pro.futures.depth.label', testID: 'btn-market-depth' },
  { key: 'trades', title: 'pro.futures.trades.label', testID: 'btn-market-trades' },
  { key: 'funding', title: 'pro.futures.funding.tab', testID: 'btn-market-funding' },
  { key: 'insurance', title: 'pro.futures.insurance.tab', testID: 'btn-market-insurance' },
] as const;
/**
 * Taken from the keys above, so that a mistyped tab in the comparisons below fails to compile.
 */
type Tab = (typeof tabs)[number]['key'];

/**
 * The order counts: first the text for more, then the one for less.
 */
const labels: More['labels'] = ['pro.futures.see_more.label', 'pro.futures.see_less.label'];

type Props = { symbol: string; holdScroll: (isHeld: boolean) => void };

/** Chart, depth, latest trades, funding and insurance of a futures market. Another market opens on the same tab. */
export const PerpsInfoSection = memo(function PerpsInfoSection({ symbol, holdScroll }: Props) {
  const { height: window } = useWindowDimensions();
  const [open, setOpen] = useState<Tab>('chart');
  // Each tab remembers its own height. With trades enlarged, going to funding shows INFO_HEIGHT,
  // and coming back to trades shows it tall again.
  const [tall, setTall] = useState<Partial<Record<Tab, boolean>>>({});
  const isTall = tall[open] ?? false;
  // TALLER is a share of the window's height, so the tall size follows a rotation or a resized
  // window.
  const height = isTall ? TALLER * window : INFO_HEIGHT;
  // Shared by the three list tabs. The toggle flips the open tab only and copies the rest.
  const list = {
    symbol,
    sectionHeight: height,
    more: { isOpen: isTall, toggle: () => setTall({ ...tall, [open]: !isTall }), labels },
  };
  return (
    <MarketInfo
      tabs={tabs}
      open={open}
      onOpen={setOpen}
      height={height}
      chart={<PerpsChartTab symbol={symbol} holdScroll={holdScroll} />}
    >
      {open === 'depth' && <PerpsDepthTab symbol={symbol} />}
      {open === 'trades' && <LatestTradesTab {...list} />}
      {open === 'funding' && <FundingTab {...list} />}
      {open === 'insurance' && <InsuranceTab {...list} />}
    </MarketInfo>
  );
});

/**
 * A component of its own, so that the mark price is followed only while depth is open, and its
 * changes don't redraw the whole section.
 */
function PerpsDepthTab({ symbol }: { symbol: string }) {
  const { t } = useTranslation();
  const { formatPrice } = usePerpsFormatter();
  const price = usePerpsStore(({ market }) => market.tickers.get(symbol)?.markPrice);
  // Without a ticker the price is undefined and no mark is made. The text has two lines, the label
  // above the price.
  const mark = price && {
    price,
    text: `${t('pro.futures.positions.mark_price.label')}\n${formatPrice(symbol, price)}`,
  };
  // Turns any other falsy price, such as 0, into undefined too, so DepthTab gets either a full
  // mark or none.
  return <DepthTab symbol={symbol} mark={mark || undefined} />;
}
