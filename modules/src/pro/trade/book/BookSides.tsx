/*
 * Draws an order book: a frame with column heads, the asks, whatever the caller puts in the
 * middle, and the bids. `BookSides` gets the live book, cuts it down to a number of places for
 * each side, and gives `Levels` the rows to format. Each `Level` is memoised and takes plain
 * values, so an update redraws just the rows whose content changed. A press on a row, or on
 * `LatestPrice`, hands the raw price to the caller.
 */
import { ShrinkingText } from 'modules/shared/controls/ShrinkingText';
import { ErrorView } from 'packages/components/states/ErrorView';
import { Section } from 'packages/components/states/Section';
import { useTranslation } from 'packages/i18n';
import { Box, Text, TouchableOpacity } from 'packages/tessel-ui';
import { bn } from 'packages/utils/bn';
import { memo, type ReactNode, useMemo } from 'react';
import { useTrades } from '../latestTrades/useTrades';
import { useMarketFacts } from '../page/useMarketFacts';
import { TRADE_ORDERBOOK_TEST_LABELS } from '../testIds';
import { OrderBookLoader } from './OrderBookLoader';
import { formatOrderbookQty, type ShownLevel, shownBook } from './shownBook';
import { useOrderbook } from './useOrderbook';

type Props = {
  symbol: string;
  /** How many prices each side has, and how tall they are. */
  places: number;
  /**
   * In layout units, for one row. Empty places and the loader get the same height, so the rows
   * keep their positions as offers come and go.
   */
  height: number;
  /**
   * Should keep its identity between renders: it reaches each memoised `Level` as a prop, and a
   * new function would redraw them all.
   */
  onPriceSelected: (price: number) => void;
  /** Between both sides: a `LatestPrice`. */
  children: ReactNode;
};

/** The best offers of a market, with what was paid last in their middle, which never moves. A press takes a price over. */
export function BookSides({ symbol, places, height, onPriceSelected, children }: Props) {
  // The raw book stays in `book`, and `shown` takes the place of its `data` for `Section`. Until
  // there is a book, `shown` is empty too, and the loader draws `2 * places + 1` rows: with 7
  // places that is 15, both sides and the middle.
  const book = useOrderbook(symbol);
  const { base, quote, priceDecimals, amountDecimals = 0 } = useMarketFacts(symbol);
  // Worked out again only when the data or the number of places changes, not when the parent
  // merely renders.
  const shown = useMemo(() => book.data && shownBook(book.data, places), [book.data, places]);
  return (
    <BookFrame base={base} quote={quote}>
      <Section
        of={{ ...book, data: shown }}
        loading={<OrderBookLoader rows={2 * places + 1} height={height} />}
        failed={(retry) => <ErrorView ctaAction={retry} />}
      >
        {({ asks, bids }) => {
          // Both sides share these, so prices and amounts above and below the middle have the same
          // decimals and row height.
          const levels = { height, priceDecimals, amountDecimals, onPriceSelected };
          return (
            <>
              <Levels {...levels} side="ask" of={asks} />
              {children}
              <Levels {...levels} side="bid" of={bids} />
            </>
          );
        }}
      </Section>
    </BookFrame>
  );
}

/** How wide it is beside a form: the longest prices and amounts stay legible, on narrow phones too. */
export const besideForm = { width: '43%', minWidth: 150 } as const;

/**
 * `base` is the unit of the amounts and `quote` that of the prices, as the column heads tell.
 */
type FrameProps = { base: string; quote: string; children: ReactNode };

/** The edge of a book, and what its columns tell. */
export const BookFrame = ({ base, quote, children }: FrameProps) => (
  <Box borderWidth={1} borderColor="canvasOutline" borderRadius="xs" overflow="hidden">
    <Head base={base} quote={quote} />
    {children}
  </Box>
);

/**
 * `of` has an entry for each place, and undefined marks a place without an offer. Rows are keyed
 * by place and not by price, so a new price updates the row that is there. For asks the number of
 * empty places is taken off the index: with two empty places before two offers, the offers at 2
 * and 3 get 0 and 1. Bids keep their index as it is.
 */
type LevelsProps = Pick<Props, 'height' | 'onPriceSelected'> & {
  side: 'ask' | 'bid';
  of: (ShownLevel | undefined)[];
  priceDecimals: number | undefined;
  amountDecimals: number;
};

/** One side of a book. A place without an offer stays empty. */
export const Levels = ({ side, of, height, priceDecimals, amountDecimals, onPriceSelected }: LevelsProps) =>
  of.map((level, index) =>
    level ? (
      <Level
        key={index}
        side={side}
        index={index - (side === 'ask' ? of.filter((other) => !other).length : 0)}
        height={height}
        price={level.price}
        priceText={bn(level.price).toFormat(priceDecimals as number)}
        amountText={formatOrderbookQty(level.amountBase, amountDecimals)}
        depth={Math.round(level.depth)}
        onPress={onPriceSelected}
      />
    ) : (
      <Box key={index} height={height} />
    ),
  );

/**
 * Memoised on two strings, so changes of the book leave it alone. Each label has the asset in
 * brackets on a second line.
 */
const Head = memo(function Head({ base, quote }: { base: string; quote: string }) {
  const { t } = useTranslation();
  // A multiplier of 1 keeps the text from growing with the phone's font setting; the rows do the
  // same, as their height is fixed.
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
  /**
   * The number goes to `onPress` and the text is what is shown, so rounding for display never
   * changes the price that is taken over.
   */
  price: number;
  priceText: string;
  amountText: string;
  /**
   * The width of the coloured bar in percent, growing from the right edge. It arrives rounded, so
   * a move from 33.1 to 33.4 leaves it at 33 and causes no redraw.
   */
  depth: number;
  onPress: (price: number) => void;
};

/**
 * Colours and test labels by side. `price` and `amount` are keys of `TRADE_ORDERBOOK_TEST_LABELS`,
 * not texts.
 */
const sides = {
  ask: { ink: 'inkDanger', fill: 'subduedDanger', price: 'LBL_ASK_PRICE', amount: 'LBL_ASK_AMOUNT' },
  bid: { ink: 'inkSuccess', fill: 'subduedSuccess', price: 'LBL_BID_PRICE', amount: 'LBL_BID_AMOUNT' },
} as const;

const Level = memo(function Level({ side, index, height, price, priceText, amountText, depth, onPress }: LevelProps) {
  const look = sides[side];
  // Puts the row's number in place of `$index` in the label, which gives each row of a side its
  // own test id.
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

/**
 * With `children` the price is 24 high with 4 of padding below the content; without them it is 30.
 * An element made anew at each render of the parent makes the memo below useless.
 */
type LatestProps = {
  symbol: string;
  onPress: (price: number) => void;
  /** In small below the price. */
  children?: ReactNode;
};

/** What somebody paid last, between what is asked and what is offered. */
export const LatestPrice = memo(function LatestPrice({ symbol, onPress, children }: LatestProps) {
  // The first trade in the list is taken as the latest. Without one the price shows a dash in a
  // neutral colour and can't be pressed; otherwise 'BUY' gives the colour of the bids, and any
  // other side that of the asks.
  const trade = useTrades(symbol).data?.[0];
  const { priceDecimals } = useMarketFacts(symbol);
  return (
    <Box
      justifyContent="center"
      px="xxxs"
      pb={children ? 4 : 0}
      borderTopWidth={1}
      borderBottomWidth={1}
      borderColor="canvasOutline"
    >
      <TouchableOpacity
        justifyContent="center"
        height={children ? 24 : 30}
        // Nobody may order at a price that isn't known.
        disabled={!trade}
        onPress={() => trade && onPress(trade.price)}
      >
        <ShrinkingText
          fontFamily="Inter-SemiBold"
          color={!trade ? 'inkSecondary' : trade.side === 'BUY' ? 'inkSuccess' : 'inkDanger'}
          maxFontSizeMultiplier={1}
          testID={TRADE_ORDERBOOK_TEST_LABELS.LBL_LATEST_TRADE}
        >
          {trade ? bn(trade.price).toFormat(priceDecimals as number) : '-'}
        </ShrinkingText>
      </TouchableOpacity>
      {children}
    </Box>
  );
});
