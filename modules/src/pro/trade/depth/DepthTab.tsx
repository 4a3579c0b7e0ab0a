/*
 * Loads the order book of a market, turns it into cumulative curves and hands them to the
 * DepthChart. Section decides between loader, error and content.
 */
import { generateDepthChartData } from 'modules/pro/core/public';
import { EmptyState } from 'modules/shared/states/EmptyState';
import { ErrorView } from 'packages/components/states/ErrorView';
import { Section } from 'packages/components/states/Section';
import { useTranslation } from 'packages/i18n';
import { useMemo } from 'react';
import { useOrderbook } from '../book/useOrderbook';
import { ChartLoader } from '../info/ChartLoader';
import { useMarketFacts } from '../page/useMarketFacts';
import { DepthChart, type Mark } from './DepthChart';

/** How much is offered and wanted on a market, up to each price. */
export function DepthTab({ symbol, mark }: { symbol: string; mark?: Mark }) {
  const { t } = useTranslation();
  const book = useOrderbook(symbol);
  // Both fall back to 0 as long as the market's facts are missing; the curves are worked out again
  // once priceDecimals is there.
  const { priceDecimals = 0, amountDecimals = 0 } = useMarketFacts(symbol);
  // Stays empty without a book, so generateDepthChartData never gets missing data.
  const curves = useMemo(
    () => book.data && generateDepthChartData({ ...book.data, decimalPlaces: priceDecimals }),
    [book.data, priceDecimals],
  );
  // Section gets the state of the book's query, but the curves as its data. With both sides empty
  // the chart is left out, since depthScale would find no lowest or highest price.
  return (
    <Section
      of={{ ...book, data: curves }}
      loading={<ChartLoader />}
      failed={(retry) => <ErrorView ctaAction={retry} />}
    >
      {({ asks, bids }) =>
        asks.length || bids.length ? (
          <DepthChart
            asks={asks}
            bids={bids}
            priceDecimals={priceDecimals}
            amountDecimals={amountDecimals}
            mark={mark}
          />
        ) : (
          <EmptyState title={t('pro.chart.depth.empty.title')} />
        )
      }
    </Section>
  );
}
