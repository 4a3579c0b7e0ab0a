/*
 * Shows one trade as a row of the history: the market, side and moment on top, then quantity and
 * total, then price and fee. The currencies come from the trade's symbol, and the number of
 * decimals follows from the price, apart from totals in rupiah and the fee, which have rules of
 * their own.
 */
import { getRupiahDecimals } from 'modules/pro/core/public';
import { composeReadablePriceBn, getCurrencyFormatFromQuoteCurrency } from 'modules/pro/shared/public';
import { useTranslation } from 'packages/i18n';
import { Box, Text } from 'packages/tessel-ui';
import { bn, type Decimal } from 'packages/utils/bn';
import { memo } from 'react';
import type { SpotTrade } from '../orders/spotTrade';
import { HistoryRow, RowFigure } from './HistoryRow';
import { TRADE_HISTORY_TEST_LABELS } from './testIds';

/** One part of an order that was filled: how much, at which price, and what it cost. */
export const TradingHistoryCard = memo(function TradingHistoryCard({
  trade,
  index,
}: {
  /**
   * The card is memoized and compares this by reference, so a trade that is changed in place isn't
   * drawn again; pass a new object.
   */
  trade: SpotTrade;
  /**
   * Serves the test ids alone; nothing the customer sees depends on it.
   */
  index: number;
}) {
  const { t } = useTranslation();
  const { symbol, side, price, traded_size, fee, fee_asset, traded_at } = trade;
  // 'BTC-IDR' becomes 'BTC' and 'IDR'; the second is empty for a symbol without a dash.
  const [base = '', quote = ''] = symbol.split('-');
  const isBuy = side === 'BUY';
  const { prefix: currencyPrefix } = getCurrencyFormatFromQuoteCurrency(quote);
  // Taken from the price of this trade, so two trades on one market may show different numbers of
  // decimals.
  const decimalPlaces = getRupiahDecimals(price, symbol);
  // Puts the place of the row into a test id: with index 3, 'row-$index' becomes 'row-3'. Just the
  // first '$index' is replaced.
  const numbered = (id: string) => id.replace('$index', String(index));
  // The places are an argument because a total and a price on the same card can need different
  // ones.
  const money = (value: Decimal | string, places: number) =>
    composeReadablePriceBn({ value, decimalPlaces: places, currencyPrefix });

  // The total is price times size, multiplied as decimals to keep floating point errors out. With
  // IDR as quote it is written without decimals, so 1500.5 times 3, which is 4501.5, is given 0
  // places. A fee in IDR is rounded to the decimals that suit the fee itself, while a fee in
  // another asset is written in full, since rounding could make a tiny one look like nothing.
  return (
    <HistoryRow
      market={`${base}/${quote}`}
      badge={
        <Text variant="label12" color={isBuy ? 'inkSuccess' : 'inkDanger'}>
          {t(isBuy ? 'pro.history.filter.\u200bbuy.pill' : 'pro.\u200bhistory.\u200bfilter.\u200bsell.pill')}
        </Text>
      }
      moment={traded_at}
      ids={{
        row: numbered(TRADE_HISTORY_TEST_LABELS.LIST_INDEX),
        market: numbered(TRADE_HISTORY_TEST_LABELS.TXT_PAIRING),
        date: numbered(TRADE_HISTORY_TEST_LABELS.TXT_DATE),
      }}
    >
      <Box flexDirection="row" gap="m">
        <RowFigure
          label={t('pro.history.trading_history.qty.label')}
          value={`${bn(traded_size).toFormat()} ${base}`}
          testID={numbered(TRADE_HISTORY_TEST_LABELS.TXT_AMOUNT)}
        />
        <RowFigure
          label={t('pro.\u200bhistory.\u200btrading_history.total.label')}
          value={money(bn(price).times(traded_size), quote === 'IDR' ? 0 : decimalPlaces)}
          testID={numbered(TRADE_HISTORY_TEST_LABELS.TXT_TOTAL)}
        />
      </Box>
      <Box flexDirection="row" gap="m">
        <RowFigure
          label={t('pro.history.trading_history.price.label')}
          value={money(price, decimalPlaces)}
          testID={numbered(TRADE_HISTORY_TEST_LABELS.TXT_PRICE)}
        />
        <RowFigure
          label={t('pro.history.trading_history.fee.label')}
          value={`${fee_asset} ${(fee_asset === 'IDR' ? bn(fee).dp(getRupiahDecimals(fee, symbol)) : bn(fee)).toFormat()}`}
          testID={numbered(TRADE_HISTORY_TEST_LABELS.TXT_FEE)}
        />
      </Box>
    </HistoryRow>
  );
});
