/*
 * Draws the latest trades of a market as a table of fixed-height rows. The list comes from the
 * query cache through useTrades, and Section chooses between loader, error, empty text and table.
 * The height handed in decides how many rows are drawn, and RowsThatFit adds the button that asks
 * the parent for more height. Nothing here scrolls or opens the live feed; useTradesFeed writes to
 * the same cache entry, and the table follows.
 */
import dayjs from 'dayjs';
import { ErrorView } from 'packages/components/states/ErrorView';
import { Section } from 'packages/components/states/Section';
import { useTranslation } from 'packages/i18n';
import { Box, Text } from 'packages/tessel-ui';
import type { TextProps } from 'packages/tessel-ui/Text';
import { bn } from 'packages/utils/bn';
import { memo } from 'react';
import { ChartLoader } from '../info/ChartLoader';
import { type More, RowsThatFit } from '../info/RowsThatFit';
import { useMarketFacts } from '../page/useMarketFacts';
import { TRADE_LATEST_TRADE_TEST_LABELS } from '../testIds';
import { type PublicTrade, useTrades } from './useTrades';

/**
 * Both the drawn height of a row and the unit for counting places, so the two can't drift apart. A
 * section of 300 gives 300 / 20 - 3 = 12 trades; the three rows held back leave room for the
 * titles and the button. At 560 it is 25.
 */
const ROW = 20;

type Props = { symbol: string; sectionHeight: number; more: More };

/** What everybody trades on a market, newest first. */
export function LatestTradesTab({ symbol, sectionHeight, more }: Props) {
  const { t } = useTranslation();
  const trades = useTrades(symbol);
  const { base, quote, priceDecimals } = useMarketFacts(symbol);
  return (
    <Section
      of={trades}
      loading={<ChartLoader />}
      failed={(retry) => <ErrorView ctaAction={retry} />}
      empty={
        <Text color="inkSecondary" textAlign="center" m="xl">
          {t('pro.chart.last_trades.empty.label')}
        </Text>
      }
    >
      {(all) => (
        <Box px="m">
          <Row height={ROW}>
            <Cell {...title} {...time}>
              {t('pro.chart.last_trades.time.title')}
            </Cell>
            <Cell {...title}>{t('pro.chart.last_trades.side.title')}</Cell>
            <Cell {...title} flex={2}>
              {t('pro.chart.last_trades.price.title', { currency: quote })}
            </Cell>
            <Cell {...title} flex={2} textAlign="right">
              {t('pro.chart.last_trades.amount.title', { CURRENCY: base })}
            </Cell>
          </Row>
          <RowsThatFit rows={all} places={Math.floor(sectionHeight / ROW - 3)} more={more}>
            {(trade, index) => <TradeItem key={index} trade={trade} index={index} decimals={priceDecimals} />}
          </RowsThatFit>
        </Box>
      )}
    </Section>
  );
}

/**
 * Read only when the table renders, so it may stand below the component that uses it.
 */
const title = { color: 'inkTertiary', fontFamily: 'Inter-SemiBold' } as const;

/** Never cut, however narrow the phone is. */
const time = { flex: 0, flexBasis: 64 };

const Row = (props: { height: number; children: React.ReactNode }) => (
  <Box flexDirection="row" alignItems="center" gap="xxxs" {...props} />
);
/**
 * The props come last and win over the defaults: that is how the time column swaps flex 1 for its
 * fixed basis of 64. One line and no font scaling keep the text within the fixed row height.
 */
const Cell = (props: TextProps) => (
  <Text variant="label12" flex={1} numberOfLines={1} maxFontSizeMultiplier={1} {...props} />
);

type ItemProps = { trade: PublicTrade; index: number; decimals: number | undefined };

/**
 * Rows are keyed by their place, so a new trade on top changes the props of those below it. The
 * memo pays off when the tab grows or shrinks: rows already there keep their props and aren't
 * drawn again.
 */
const TradeItem = memo(function TradeItem({ trade, index, decimals }: ItemProps) {
  const { t } = useTranslation();
  const isBuy = trade.side === 'BUY';
  // Test ids carry the row's place in the list, counted from 0, not anything of the trade itself.
  const idOf = (label: keyof typeof TRADE_LATEST_TRADE_TEST_LABELS) =>
    TRADE_LATEST_TRADE_TEST_LABELS[label].replace('$index', String(index));
  // A trade without a time leaves its first cell empty, and the other columns stay in line.
  return (
    <Row height={ROW}>
      <Cell {...time} color="inkSecondary" testID={idOf('LBL_TRADE_TIME')}>
        {trade.datetime && dayjs(trade.datetime).format('HH:mm:ss')}
      </Cell>
      <Cell color={isBuy ? 'inkSuccess' : 'inkDanger'} testID={idOf('LBL_TRADE_SIDE')}>
        {t(`pro.chart.last_trades.side.${isBuy ? 'buy' : 'sell'}.label`)}
      </Cell>
      <Cell flex={2} testID={idOf('LBL_TRADE_PRICE')}>
        {bn(trade.price).toFormat(decimals as number)}
      </Cell>
      <Cell flex={2} textAlign="right" testID={idOf('LBL_TRADE_AMOUNT')}>
        {bn(trade.amount).toFormat()}
      </Cell>
    </Row>
  );
});
