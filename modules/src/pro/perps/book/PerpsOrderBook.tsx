import {
  countDecimals,
  formatSettlementAsset,
  formatUnderlyingAsset,
  K_ORDER_TYPE_LIMIT,
  usePerpsInstrument,
  usePerpsStore,
} from 'modules/pro/core/public';
import {
  BookSides,
  K_ORDERBOOK_LIMIT_LEVEL_COUNT,
  K_ORDERBOOK_MARKET_LEVEL_COUNT,
  LatestPrice,
  useOrderbook,
  useTrades,
} from 'modules/pro/trade/page/public';
import { Text } from 'packages/tessel-ui';
import { bn } from 'packages/utils/bn';
import { memo } from 'react';
import { DashedUnderlineTouchableItem } from '../controls/DashedUnderlineTouchableItem';

/** Beside the fields for a take profit and a stop loss there is room for more prices. */
const TRIGGER_LEVEL_COUNT = 10;

/** Hands a price over to the order form. */
const takePrice = (price: number) => usePerpsStore.getState().trade.setSelectedPrice(bn(price).toFixed());

/** The book of a futures market, as tall as the form beside it. */
export const PerpsOrderBook = memo(function PerpsOrderBook({ symbol }: { symbol: string }) {
  const { price_tick_size, quantity_tick_size = '', ...instrument } = usePerpsInstrument(symbol);
  const isLimit = usePerpsStore(({ trade }) => trade.selectedOrderType === K_ORDER_TYPE_LIMIT);
  const isWithTriggers = usePerpsStore(({ trade }) => trade.showTrigger);
  const places = isLimit ? K_ORDERBOOK_LIMIT_LEVEL_COUNT : K_ORDERBOOK_MARKET_LEVEL_COUNT;
  const priceDecimals = price_tick_size === undefined ? undefined : countDecimals(price_tick_size);
  return (
    <BookSides
      of={useOrderbook(symbol)}
      base={formatUnderlyingAsset(symbol, instrument.underlying_asset)}
      quote={formatSettlementAsset(instrument.settlement_asset)}
      places={isWithTriggers ? TRIGGER_LEVEL_COUNT : places}
      height={isLimit ? 24 : 25}
      priceDecimals={priceDecimals}
      amountDecimals={countDecimals(quantity_tick_size)}
      onPriceSelected={takePrice}
    >
      <Middle symbol={symbol} decimals={priceDecimals} />
    </BookSides>
  );
});

type MiddleProps = { symbol: string; decimals: number | undefined };

/** What was paid last, and the price that positions are measured by. */
const Middle = memo(function Middle({ symbol, decimals }: MiddleProps) {
  const markPrice = usePerpsStore(({ market }) => market.tickers.get(symbol)?.markPrice);
  return (
    <LatestPrice trade={useTrades(symbol).data?.[0]} decimals={decimals} onPress={takePrice}>
      <DashedUnderlineTouchableItem>
        <Text variant="label10" color="inkSecondary" maxFontSizeMultiplier={1}>
          {markPrice === undefined ? '-' : bn(markPrice).toFormat(decimals as number)}
        </Text>
      </DashedUnderlineTouchableItem>
    </LatestPrice>
  );
});
