import dayjs from 'dayjs';
import { useProStore } from 'modules/pro/core/public';
import { ErrorView } from 'packages/components/states/ErrorView';
import { Section } from 'packages/components/states/Section';
import { useTranslation } from 'packages/i18n';
import { ChevronDown } from 'packages/icons/ChevronDown';
import { ChevronUp } from 'packages/icons/ChevronUp';
import { Box, Text, TouchableOpacity, useTheme } from 'packages/tessel-ui';
import type { TextProps } from 'packages/tessel-ui/Text';
import { bn } from 'packages/utils/bn';
import { memo } from 'react';
import { ChartLoader } from '../info/ChartLoader';
import { assetsOf } from '../page/useTradeSymbols';
import { TRADE_LATEST_TRADE_TEST_LABELS } from '../testIds';
import { type PublicTrade, useTrades } from './useTrades';

const ROW = 20;

type Props = {
  symbol: string;
  sectionHeight: number;
  showMoreTrades: boolean;
  onShowTrade: () => void;
};

/** What everybody trades on a market, newest first. */
export function LatestTradesTab({ symbol, sectionHeight, showMoreTrades, onShowTrade }: Props) {
  const { t } = useTranslation();
  const { colors } = useTheme();
  const trades = useTrades(symbol);
  const decimals = useProStore(({ reference }) => reference.symbols?.get(symbol)?.priceTickSize.dp() ?? undefined);
  const { base, quote } = assetsOf(symbol);
  const rows = Math.floor(sectionHeight / ROW - 3);
  const Chevron = showMoreTrades ? ChevronUp : ChevronDown;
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
            <Cell {...title}>{t('pro.chart.last_trades.time.title')}</Cell>
            <Cell {...title}>{t('pro.chart.last_trades.side.title')}</Cell>
            <Cell {...title} flex={2}>
              {t('pro.chart.last_trades.price.title', { currency: quote })}
            </Cell>
            <Cell {...title} flex={2} textAlign="right">
              {t('pro.chart.last_trades.amount.title', { CURRENCY: base })}
            </Cell>
          </Row>
          {all.slice(0, rows).map((trade, index) => (
            <TradeItem key={index} trade={trade} index={index} decimals={decimals} />
          ))}
          {(all.length > rows || showMoreTrades) && (
            <TouchableOpacity
              flexDirection="row"
              alignSelf="center"
              alignItems="center"
              gap="xxxs"
              height={ROW}
              hitSlop={12}
              onPress={onShowTrade}
            >
              <Text variant="label12" fontFamily="Inter-SemiBold" color="productPrimary">
                {t(showMoreTrades ? 'pro.trade.see_less.label' : 'pro.about.see_more.button.text')}
              </Text>
              <Chevron width={12} height={12} color={colors.productPrimary} />
            </TouchableOpacity>
          )}
        </Box>
      )}
    </Section>
  );
}

const title = { color: 'inkTertiary', fontFamily: 'Inter-SemiBold' } as const;

const Row = (props: { height: number; children: React.ReactNode }) => (
  <Box flexDirection="row" alignItems="center" gap="xxxs" {...props} />
);
const Cell = (props: TextProps) => (
  <Text variant="label12" flex={1} numberOfLines={1} maxFontSizeMultiplier={1} {...props} />
);

type ItemProps = { trade: PublicTrade; index: number; decimals: number | undefined };

const TradeItem = memo(function TradeItem({ trade, index, decimals }: ItemProps) {
  const { t } = useTranslation();
  const isBuy = trade.side === 'BUY';
  const idOf = (label: keyof typeof TRADE_LATEST_TRADE_TEST_LABELS) =>
    TRADE_LATEST_TRADE_TEST_LABELS[label].replace('$index', String(index));
  return (
    <Row height={ROW}>
      <Cell color="inkSecondary" testID={idOf('LBL_TRADE_TIME')}>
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
