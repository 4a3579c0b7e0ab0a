/*
 * Draws the buy or the sell button with the margin its order would take. On each draw it estimates
 * the order from the entry, the rules and the best prices of the order book, then works out the
 * cost from that estimate and the open positions. It subscribes to the book and the positions
 * itself, so moving prices redraw the two buttons and not the form's fields.
 */
import { usePerpsGuardCallback } from 'modules/futures/guard/public';
import { K_DEFAULT_USDT_DP, type PerpsInstrument, usePerpsFormatter, usePerpsStore } from 'modules/pro/core/public';
import { useOrderbook } from 'modules/pro/trade/page/public';
import { useTranslation } from 'packages/i18n';
import { Box, Button, Text } from 'packages/tessel-ui';
import type { Assets } from './checks';
import type { PerpsEntry, PerpsSide, Rules } from './entry';
import { bestOf, estimateOrder } from './estimate';
import { MarginLabel } from './MarginLabel';
import { marginCostOf } from './orderMargin';
import { PERPS_FORM_TEST_LABELS as ids } from './testIds';

type Props = {
  side: PerpsSide;
  entry: PerpsEntry;
  instrument: PerpsInstrument;
  rules: Rules;
  assets: Assets;
  disabled: boolean;
  loading: boolean;
  onPress: (side: PerpsSide) => void;
};

/**
 * Keeps colour, text and test labels of a side together, so the component has no branches on the
 * side.
 */
const looks = {
  BUY: { color: 'successPrimary', key: 'pro.futures.buy_long.cta', button: ids.BTN_LONG, cost: ids.LBL_COST_LONG },
  SELL: { color: 'dangerPrimary', key: 'pro.futures.sell_short.cta', button: ids.BTN_SHORT, cost: ids.LBL_COST_SHORT },
} as const;

/** Orders on one side of the market, below the margin that it takes. It follows the prices by itself. */
export function SideButton({ side, entry, instrument, rules, assets, disabled, loading, onPress }: Props) {
  const { t } = useTranslation();
  const { formatPrice } = usePerpsFormatter();
  const best = bestOf(useOrderbook(instrument.symbol).data);
  const positions = usePerpsStore((store) => store.positions.positions);
  const estimate = estimateOrder(entry, best, rules);
  const { color, key, button, cost } = looks[side];
  // An empty or zero size, or no price yet, leaves nothing to count: the cost is then a dash and
  // the button shows its name alone.
  const isSized = estimate.price.gt(0) && estimate.wantedBase.gt(0);
  // Shows the size in the asset it was not written in: a size in base is followed by its value in
  // quote, and one in quote by its amount in base.
  const worth =
    entry.sizeIn === 'base'
      ? `${assets.quote} ${formatPrice(instrument.symbol, estimate.wantedQuote)}`
      : `${assets.base} ${estimate.wantedBase.toFormat()}`;
  return (
    <Box gap="xxs">
      <Box flexDirection="row" alignItems="center" justifyContent="space-between" gap="xs">
        <MarginLabel name="margin_cost" />
        <Text variant="label10" testID={cost}>
          {isSized
            ? `${assets.quote} ${marginCostOf(side, estimate, { positions, instrument, best }).toFormat(K_DEFAULT_USDT_DP)}`
            : '-'}
        </Text>
      </Box>
      <Button
        buttonColor={color}
        textColor="staticLight"
        borderRadius="xs"
        disabled={disabled}
        loading={loading}
        onPress={usePerpsGuardCallback(() => onPress(side))}
        testID={button}
      >
        {t(key)}
        {isSized && <Text variant="label10">{`\n= ${worth}`}</Text>}
      </Button>
    </Box>
  );
}
