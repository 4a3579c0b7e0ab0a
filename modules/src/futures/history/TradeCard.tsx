/*
 * Draws one trade as a row of the history, with a badge, its figures and its result. A type found
 * in `systemTrades` gets a badge that opens an explanation when pressed; the others get a long or
 * short badge. `TradeFigures` lays out size, total and price and takes the pressable result as its
 * child. A press on that result hands the whole trade to `explainResult`, which works out the fees
 * anew from the raw strings.
 */
import {
  formatSignedCurrency,
  getPercentageColor,
  K_ORDER_SIDE_BUY,
  K_PERPS_TRADE_TYPE_ADL,
  K_PERPS_TRADE_TYPE_LIQUIDATION,
  K_PERPS_TRADE_TYPE_SETTLEMENT,
} from 'modules/pro/core/public';
import { HistoryRow } from 'modules/pro/trade/history/public';
import { useTranslation } from 'packages/i18n';
import { HelpOutline } from 'packages/icons/HelpOutline';
import { Box, Text, TouchableOpacity, useTheme } from 'packages/tessel-ui';
import { bn } from 'packages/utils/bn';
import { memo } from 'react';
import { MarketName } from '../trading/orders/MarketName';
import { SideBadge } from '../trading/orders/SideBadge';
import { useMarketAssets } from '../trading/orders/useMarketAssets';
import { explainDeleveraging, explainLiquidation, explainSettlement } from './explain';
import type { TradeRow } from './queries';
import { TradeFigures } from './TradeFigures';
import { explainResult } from './TradeResult';

/** What the exchange does by itself, which customers will want explained. */
const systemTrades: Record<string, { label: string; explain: () => void } | undefined> = {
  [K_PERPS_TRADE_TYPE_LIQUIDATION]: { label: 'pro.futures.badge.liq_takeover', explain: explainLiquidation },
  [K_PERPS_TRADE_TYPE_ADL]: { label: 'pro.futures.badge.auto_deleverage', explain: explainDeleveraging },
  [K_PERPS_TRADE_TYPE_SETTLEMENT]: { label: 'pro.futures.badge.early_settlement', explain: explainSettlement },
};

/** One part of an order that was filled, and what it has brought. */
export const TradeCard = memo(function TradeCard({ trade }: { trade: TradeRow }) {
  const { t } = useTranslation();
  const { colors } = useTheme();
  // The defaults stand in for fields that are undefined: no result counts as 0, and an empty type
  // has no entry in `systemTrades`.
  const { symbol, side, traded_price, stop_price, realised_pnl = '0', trade_type = '' } = trade;
  // As it is written: less than a cent is neither won nor lost.
  const result = bn(realised_pnl).dp(2);
  // The result is written in this asset, and the sheet that explains it gets the same one.
  const { settlement } = useMarketAssets(symbol);
  // Undefined for an ordinary trade, which is what makes the row fall back to `SideBadge`.
  const system = systemTrades[trade_type];
  // Only the price shown changes for a liquidation; the total still goes by `traded_price`. With
  // size 2, traded at 100 and a stop price of 95, the row shows 95 beside a total of 200. Without
  // a stop price, the default in `TradeFigures` puts `traded_price` back.
  const price = trade_type === K_PERPS_TRADE_TYPE_LIQUIDATION ? stop_price : traded_price;
  // Upper case first, so "buy" and "BUY" are both long; anything else gets the short badge.
  const isLong = side?.toUpperCase() === K_ORDER_SIDE_BUY;
  // One element for both places that can be pressed, hidden from screen readers because the text
  // beside it already names them.
  const help = <HelpOutline width={12} height={12} color={colors.inkTertiary} aria-hidden />;
  return (
    <HistoryRow
      market={<MarketName symbol={symbol} />}
      moment={trade.traded_at}
      ids={{ row: 'row-futures-trade' }}
      badge={
        system ? (
          <TouchableOpacity
            flexDirection="row"
            alignItems="center"
            gap="xxxs"
            px="xxs"
            borderRadius="xxs"
            bg="canvasSecondary"
            hitSlop={12}
            onPress={system.explain}
          >
            <Text variant="label12" color="inkSecondary">
              {t(system.label)}
            </Text>
            {help}
          </TouchableOpacity>
        ) : (
          <SideBadge isLong={isLong} label={isLong ? 'pro.futures.badge.long' : 'pro.futures.badge.short'} />
        )
      }
    >
      <TradeFigures trade={trade} price={price}>
        <TouchableOpacity
          flex={1}
          hitSlop={4}
          onPress={() => explainResult(trade, settlement, t('pro.futures.orders_history.realized_pnl.label'))}
        >
          <Box flexDirection="row" alignItems="center" gap="xxxs">
            <Text variant="label12" color="inkTertiary">
              {t('Realized PnL')}
            </Text>
            {help}
          </Box>
          <Text
            variant="label12"
            fontFamily="Inter-Medium"
            numberOfLines={1}
            adjustsFontSizeToFit
            color={getPercentageColor(result.toNumber())}
          >
            {formatSignedCurrency({ currency: settlement, value: result })}
          </Text>
        </TouchableOpacity>
      </TradeFigures>
    </HistoryRow>
  );
});
