import { K_ORDER_TYPE_LIMIT, usePerpsFormatter, usePerpsStore } from 'modules/pro/core/public';
import {
  BookSides,
  K_ORDERBOOK_LIMIT_LEVEL_COUNT,
  K_ORDERBOOK_MARKET_LEVEL_COUNT,
  LatestPrice,
} from 'modules/pro/trade/page/public';
import { useTranslation } from 'packages/i18n';
import { Text } from 'packages/tessel-ui';
import { bn } from 'packages/utils/bn';
import { memo, useMemo } from 'react';
import { DashedUnderlineTouchableItem } from '../controls/DashedUnderlineTouchableItem';
import { explainMarkPrice } from './explanations';

/** Beside the fields for a take profit and a stop loss there is room for more prices. */
const TRIGGER_LEVEL_COUNT = 10;

/** Hands a price over to the order form. */
const takePrice = (price: number) => usePerpsStore.getState().trade.setSelectedPrice(bn(price).toFixed());

/** The book of a futures market, about as tall as the form beside it. */
export const PerpsOrderBook = memo(function PerpsOrderBook({ symbol }: { symbol: string }) {
  const isLimit = usePerpsStore(({ trade }) => trade.selectedOrderType === K_ORDER_TYPE_LIMIT);
  const isWithTriggers = usePerpsStore(({ trade }) => trade.showTrigger);
  const places = isLimit ? K_ORDERBOOK_LIMIT_LEVEL_COUNT : K_ORDERBOOK_MARKET_LEVEL_COUNT;
  const middle = useMemo(
    () => (
      <LatestPrice symbol={symbol} onPress={takePrice}>
        <MarkPrice symbol={symbol} />
      </LatestPrice>
    ),
    [symbol],
  );
  return (
    <BookSides
      symbol={symbol}
      places={isWithTriggers ? TRIGGER_LEVEL_COUNT : places}
      height={isLimit ? 24 : 25}
      onPriceSelected={takePrice}
    >
      {middle}
    </BookSides>
  );
});

/** The price that positions are measured by. */
function MarkPrice({ symbol }: { symbol: string }) {
  const markPrice = usePerpsStore(({ market }) => market.tickers.get(symbol)?.markPrice);
  const { t } = useTranslation();
  const { formatPrice } = usePerpsFormatter();
  const shown = markPrice === undefined ? '-' : formatPrice(symbol, markPrice);
  return (
    <DashedUnderlineTouchableItem
      onPress={explainMarkPrice}
      accessibilityLabel={`${t('pro.futures.positions.mark_price.label')} ${shown}`}
    >
      <Text variant="label10" color="inkSecondary" maxFontSizeMultiplier={1} testID="lbl-mark-price">
        {shown}
      </Text>
    </DashedUnderlineTouchableItem>
  );
}
