import { useProStore } from 'modules/pro/core/public';
import { ShrinkingText } from 'modules/shared/controls/ShrinkingText';
import { ErrorView } from 'packages/components/states/ErrorView';
import { Section } from 'packages/components/states/Section';
import { useTranslation } from 'packages/i18n';
import { Box, Text, TouchableOpacity } from 'packages/tessel-ui';
import { bn } from 'packages/utils/bn';
import { memo, useMemo } from 'react';
import { K_ORDERBOOK_LIMIT_LEVEL_COUNT, K_ORDERBOOK_MARKET_LEVEL_COUNT } from '../constants';
import { useTrades } from '../latestTrades/useTrades';
import { assetsOf } from '../page/useTradeSymbols';
import { TRADE_ORDERBOOK_TEST_LABELS } from '../testIds';
import { OrderBookLoader } from './OrderBookLoader';
import { formatOrderbookQty, type ShownLevel, shownBook } from './shownBook';
import { useOrderbook } from './useOrderbook';

type Props = {
  symbol: string;
  /** Beside a market order there is room for fewer prices. */
  orderType: 'LIMIT' | 'MARKET';
  onPriceSelected: (price: number) => void;
};

const looks = {
  LIMIT: { places: K_ORDERBOOK_LIMIT_LEVEL_COUNT, height: 24 },
  MARKET: { places: K_ORDERBOOK_MARKET_LEVEL_COUNT, height: 25 },
};

/** The best offers of a market, and what was paid last. A press takes a price over. */
export const OrderBook = memo(function OrderBook({ symbol, orderType, onPriceSelected }: Props) {
  const { places, height } = looks[orderType];
  const book = useOrderbook(symbol);
  const rules = useProStore(({ reference }) => reference.symbols?.get(symbol));
  const priceDecimals = rules?.priceTickSize.dp() ?? undefined;
  const shown = useMemo(() => book.data && shownBook(book.data, places), [book.data, places]);
  const renderSide = (side: 'ask' | 'bid', levels: (ShownLevel | undefined)[]) =>
    levels.map((level, index) =>
      level ? (
        <Level
          key={index}
          side={side}
          index={index - (side === 'ask' ? levels.filter((other) => !other).length : 0)}
          height={height}
          price={level.price}
          priceText={bn(level.price).toFormat(priceDecimals as number)}
          amountText={formatOrderbookQty(level.amountBase, rules?.quantityTickSize.dp() ?? 0)}
          depth={Math.round(level.depth)}
          onPress={onPriceSelected}
        />
      ) : (
        <Box key={index} height={height} />
      ),
    );
  return (
    <Box borderWidth={1} borderColor="canvasOutline" borderRadius="xs" overflow="hidden">
      <Head symbol={symbol} />
      <Section
        of={{ ...book, data: shown }}
        loading={<OrderBookLoader rows={2 * places + 1} height={height} />}
        failed={(retry) => <ErrorView ctaAction={retry} />}
      >
        {({ asks, bids }) => (
          <>
            {renderSide('ask', asks)}
            <LatestPrice symbol={symbol} decimals={priceDecimals} onPress={onPriceSelected} />
            {renderSide('bid', bids)}
          </>
        )}
      </Section>
    </Box>
  );
});

const Head = memo(function Head({ symbol }: { symbol: string }) {
  const { t } = useTranslation();
  const { base, quote } = assetsOf(symbol);
  const small = { variant: 'label10', color: 'inkTertiary', maxFontSizeMultiplier: 1 } as const;
  return (
    <Box
      flexDirection="row"
      justifyContent="space-between"
      px="xxxs"
      py="xxxs"
      borderBottomWidth={1}
      borderColor="canvasOutline"
    >
      <Text {...small}>{`${t('pro.order_form.price.label')}\n(${quote})`}</Text>
      <Text {...small} textAlign="right">{`${t('pro.history.trading_history.qty.label')}\n(${base})`}</Text>
    </Box>
  );
});

type LevelProps = {
  side: 'ask' | 'bid';
  index: number;
  height: number;
  price: number;
  priceText: string;
  amountText: string;
  depth: number;
  onPress: (price: number) => void;
};

const sides = {
  ask: { ink: 'inkDanger', fill: 'subduedDanger', price: 'LBL_ASK_PRICE', amount: 'LBL_ASK_AMOUNT' },
  bid: { ink: 'inkSuccess', fill: 'subduedSuccess', price: 'LBL_BID_PRICE', amount: 'LBL_BID_AMOUNT' },
} as const;

const Level = memo(function Level({ side, index, height, price, priceText, amountText, depth, onPress }: LevelProps) {
  const look = sides[side];
  const idOf = (label: keyof typeof TRADE_ORDERBOOK_TEST_LABELS) =>
    TRADE_ORDERBOOK_TEST_LABELS[label].replace('$index', String(index));
  return (
    <TouchableOpacity
      flexDirection="row"
      alignItems="center"
      justifyContent="space-between"
      gap="xxxs"
      height={height}
      px="xxxs"
      onPress={() => onPress(price)}
    >
      <Box position="absolute" right={0} top={1.5} bottom={1.5} width={`${depth}%`} bg={look.fill} />
      <ShrinkingText
        variant="label10"
        color={look.ink}
        flexShrink={0}
        maxFontSizeMultiplier={1}
        testID={idOf(look.price)}
      >
        {priceText}
      </ShrinkingText>
      <ShrinkingText variant="label10" flexShrink={1} maxFontSizeMultiplier={1} testID={idOf(look.amount)}>
        {amountText}
      </ShrinkingText>
    </TouchableOpacity>
  );
});

type LatestProps = { symbol: string; decimals: number | undefined; onPress: (price: number) => void };

/** What somebody paid last, between what is asked and what is offered. */
function LatestPrice({ symbol, decimals, onPress }: LatestProps) {
  const latest = useTrades(symbol).data?.[0];
  return (
    <TouchableOpacity
      justifyContent="center"
      height={32}
      px="xxxs"
      borderTopWidth={1}
      borderBottomWidth={1}
      borderColor="canvasOutline"
      // Nobody may order at a price that isn't known.
      disabled={!latest}
      onPress={() => latest && onPress(latest.price)}
    >
      <ShrinkingText
        fontFamily="Inter-SemiBold"
        color={latest?.side === 'BUY' ? 'inkSuccess' : 'inkDanger'}
        maxFontSizeMultiplier={1}
        testID={TRADE_ORDERBOOK_TEST_LABELS.LBL_LATEST_TRADE}
      >
        {latest ? bn(latest.price).toFormat(decimals as number) : '-'}
      </ShrinkingText>
    </TouchableOpacity>
  );
}
