/*
 * Draws the button for buying or selling, with the margin that the order would take above it and
 * the order's worth inside. The outer component defers the typed entry, and the memoised inner one
 * can skip the urgent draw because its props are still the old ones. The inner one then combines
 * the entry with the best prices and the rules into an estimate, from which the cost and the worth
 * are written.
 */
import { K_DEFAULT_USDT_DP, usePerpsFormatter, usePerpsStore } from 'modules/pro/core/public';
import { useOrderbook } from 'modules/pro/trade/page/public';
import { ShrinkingText } from 'modules/shared/controls/ShrinkingText';
import { useTranslation } from 'packages/i18n';
import { Box, Button, Text } from 'packages/tessel-ui';
import { memo, useDeferredValue } from 'react';
import { usePerpsGuardCallback } from '../../guard/usePerpsGuardCallback';
import type { PerpsEntry, PerpsSide } from './entry';
import { bestOf, estimateOrder } from './estimate';
import { type FormState, useEntry } from './formState';
import { MarginLabel } from './MarginLabel';
import { marginCostOf } from './orderMargin';
import { PERPS_FORM_TEST_LABELS as ids } from './testIds';

type Props = {
  side: PerpsSide;
  form: FormState;
  disabled: boolean;
  loading: boolean;
  /**
   * It should be the same function from draw to draw: a new one counts as a changed prop and makes
   * the memo draw at once, which undoes the deferring. One function serves both buttons, as the
   * side is handed to it.
   */
  onPress: (side: PerpsSide) => void;
};

/**
 * Defined outside the component, so that the selector is the same function in each draw.
 */
const whole = (entry: PerpsEntry) => entry;

/** Orders on one side of the market, below the margin that it takes. A typed digit is drawn first, and then these. */
export const SideButton = (props: Props) => (
  <CalmSideButton {...props} entry={useDeferredValue(useEntry(props.form, whole))} />
);

const looks = {
  BUY: { color: 'successPrimary', key: 'pro.futures.buy_long.cta', button: ids.BTN_LONG, cost: ids.LBL_COST_LONG },
  SELL: { color: 'dangerPrimary', key: 'pro.futures.sell_short.cta', button: ids.BTN_SHORT, cost: ids.LBL_COST_SHORT },
} as const;

/** It follows the prices by itself. */
const CalmSideButton = memo(function CalmSideButton({
  side,
  form,
  entry,
  disabled,
  loading,
  onPress,
}: Props & { entry: PerpsEntry }) {
  const { t } = useTranslation();
  const { formatPrice } = usePerpsFormatter();
  const { instrument, rules, assets } = form;
  // Read here and not in the form, so that a moving order book redraws the buttons and leaves the
  // fields alone.
  const best = bestOf(useOrderbook(instrument.symbol).data);
  // An open position can change what an order costs, so the margin is worked out with the
  // positions and follows them.
  const positions = usePerpsStore((store) => store.positions.positions);
  const estimate = estimateOrder(entry, best, rules);
  const { color, key, button, cost } = looks[side];
  // Without a price or a size there is nothing to calculate: a dash then stands for the cost, and
  // the button shows its name alone.
  const isSized = estimate.price.gt(0) && estimate.wantedBase.gt(0);
  // Shows the unit that was not typed: a size in BTC gets its worth in USDT, and a size in USDT
  // the amount in BTC.
  const worth =
    entry.sizeIn === 'base'
      ? `${assets.quote} ${formatPrice(instrument.symbol, estimate.wantedQuote)}`
      : `${assets.base} ${estimate.wantedBase.toFormat()}`;
  return (
    <Box gap="xxs">
      {/* A very large figure stands below its name. */}
      <Box flexDirection="row" flexWrap="wrap" alignItems="center" justifyContent="space-between" columnGap={8}>
        <MarginLabel name="margin_cost" />
        <ShrinkingText variant="label10" textAlign="right" maxWidth="100%" testID={cost}>
          {isSized
            ? `${assets.quote} ${marginCostOf(side, estimate, { positions, instrument, best }).toFormat(K_DEFAULT_USDT_DP)}`
            : '-'}
        </ShrinkingText>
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
});
