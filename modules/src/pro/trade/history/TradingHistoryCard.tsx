import { getRupiahDecimals } from 'modules/pro/core/public';
import { composeReadablePriceBn, getCurrencyFormatFromQuoteCurrency } from 'modules/pro/shared/public';
import { useTranslation } from 'packages/i18n';
import { Box, Text } from 'packages/tessel-ui';
import { bn, type Decimal } from 'packages/utils/bn';
import { getFormattedDate } from 'packages/utils/getFormattedDate';
import { createTestProps } from 'packages/utils/testProps';
import { memo } from 'react';
import type { SpotTrade } from '../orders/spotTrade';
import { TRADE_HISTORY_TEST_LABELS } from './testIds';

/** One part of an order that was filled: how much, at which price, and what it cost. */
export const TradingHistoryCard = memo(function TradingHistoryCard({
  trade,
  index,
}: {
  trade: SpotTrade;
  index: number;
}) {
  const { t, i18n } = useTranslation();
  const { symbol, side, price, traded_size, fee, fee_asset, traded_at } = trade;
  const [base = '', quote = ''] = symbol.split('-');
  const isBuy = side === 'BUY';
  const { prefix: currencyPrefix } = getCurrencyFormatFromQuoteCurrency(quote);
  const { date, month, year, time } = getFormattedDate(new Date(traded_at), i18n.language === 'id' ? 'id' : 'en');
  const decimalPlaces = getRupiahDecimals(price, symbol);
  const numbered = (id: string) => createTestProps(id.replace('$index', String(index)));
  const money = (value: Decimal | string, places: number) =>
    composeReadablePriceBn({ value, decimalPlaces: places, currencyPrefix });

  return (
    <Box
      px="m"
      py="s"
      gap="xxs"
      borderBottomWidth={1}
      borderColor="borderSecondary"
      {...numbered(TRADE_HISTORY_TEST_LABELS.LIST_INDEX)}
    >
      <Box flexDirection="row" alignItems="center" gap="xs">
        <Text variant="label14" fontFamily="Inter-SemiBold" {...numbered(TRADE_HISTORY_TEST_LABELS.TXT_PAIRING)}>
          {`${base}/${quote}`}
        </Text>
        <Box flex={1} alignItems="flex-start">
          <Text variant="label12" color={isBuy ? 'inkSuccess' : 'inkDanger'}>
            {t(isBuy ? 'pro.history.filter.\u200bbuy.pill' : 'pro.\u200bhistory.\u200bfilter.\u200bsell.pill')}
          </Text>
        </Box>
        <Text variant="label12" color="inkSecondary" {...numbered(TRADE_HISTORY_TEST_LABELS.TXT_DATE)}>
          {`${date} ${month} ${year}, ${time}`}
        </Text>
      </Box>
      <Box flexDirection="row" gap="m">
        <Figure
          label={t('pro.history.trading_history.qty.label')}
          value={`${bn(traded_size).toFormat()} ${base}`}
          {...numbered(TRADE_HISTORY_TEST_LABELS.TXT_AMOUNT)}
        />
        <Figure
          label={t('pro.\u200bhistory.\u200btrading_history.total.label')}
          value={money(bn(price).times(traded_size), quote === 'IDR' ? 0 : decimalPlaces)}
          {...numbered(TRADE_HISTORY_TEST_LABELS.TXT_TOTAL)}
        />
      </Box>
      <Box flexDirection="row" gap="m">
        <Figure
          label={t('pro.history.trading_history.price.label')}
          value={money(price, decimalPlaces)}
          {...numbered(TRADE_HISTORY_TEST_LABELS.TXT_PRICE)}
        />
        <Figure
          label={t('pro.history.trading_history.fee.label')}
          value={`${fee_asset} ${(fee_asset === 'IDR' ? bn(fee).dp(getRupiahDecimals(fee, symbol)) : bn(fee)).toFormat()}`}
          {...numbered(TRADE_HISTORY_TEST_LABELS.TXT_FEE)}
        />
      </Box>
    </Box>
  );
});

const Figure = ({ label, value, ...props }: { label: string; value: string }) => (
  <Box flex={1}>
    <Text variant="label12" color="inkTertiary">
      {label}
    </Text>
    <Text variant="label12" fontFamily="Inter-Medium" numberOfLines={1} adjustsFontSizeToFit {...props}>
      {value}
    </Text>
  </Box>
);
