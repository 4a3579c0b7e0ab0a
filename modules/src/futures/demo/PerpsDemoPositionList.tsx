/*
 * Draws the lower half of the practice trade from the demo step in the perps store and fixed
 * figures from the constants. In the monitoring step it shows the position as it was opened, in
 * the closing step the same position with its profit, and in the other steps an empty list. The
 * real position card and margin bar do the drawing, but touches are kept from them, so the step
 * changes only through what stands elsewhere on the screen.
 */
import { usePerpsStore } from 'modules/pro/core/public';
import { EmptyList } from 'modules/pro/trade/history/public';
import { DisabledArea } from 'modules/shared/controls/DisabledArea';
import { useTranslation } from 'packages/i18n';
import { Box, Button, Text } from 'packages/tessel-ui';
import { bn } from 'packages/utils/bn';
import { PerpsMaintenanceMarginUsageBar } from '../trading/positions/PerpsMaintenanceMarginUsageBar';
import { PerpsPositionCard } from '../trading/positions/PerpsPositionCard';
import {
  K_PERPS_DEMO_CLOSE_POSITION_STEP,
  K_PERPS_DEMO_MONITORING_POSITION_STEP,
  K_PERPS_DEMO_POSITION_AFTER,
  K_PERPS_DEMO_POSITION_BEFORE,
  K_PERPS_DEMO_SETTLEMENT_ASSET,
  K_PERPS_DEMO_SYMBOL,
} from './constants';
import { Framed } from './Highlight';

/** What the order has come to. All of it is only there to be read. */
export function PerpsDemoPositionList() {
  const { t } = useTranslation();
  // Selecting just the step keeps this list from rendering again when some other part of the store
  // changes.
  const step = usePerpsStore(({ demo }) => demo.step);
  const isWatching = step === K_PERPS_DEMO_MONITORING_POSITION_STEP;
  const isClosing = step === K_PERPS_DEMO_CLOSE_POSITION_STEP;
  // True in steps 2 and 3 only. In step 4 the position counts as closed, so the first tab goes
  // back to 0 and the empty list returns, as in step 1.
  const hasPosition = isWatching || isClosing;
  // Headings without handlers: the first is the one drawn as chosen, whatever the step.
  const tabs = [
    t('pro.futures.positions.tab.label', { value: hasPosition ? 1 : 0 }),
    t('pro.futures.open_orders.tab.label', { value: 0 }),
    t('pro.futures.margin.tab.label'),
  ];
  return (
    <Box borderTopWidth={4} borderColor="canvasSecondary">
      <Box flexDirection="row" gap="m" px="m" borderBottomWidth={1} borderColor="borderSecondary">
        {tabs.map((tab, index) => (
          <Box
            key={tab}
            minHeight={40}
            justifyContent="center"
            borderBottomWidth={index ? 0 : 2}
            borderColor="productPrimary"
          >
            <Text variant="label14" fontFamily="Inter-SemiBold" color={index ? 'inkTertiary' : 'inkPrimary'}>
              {tab}
            </Text>
          </Box>
        ))}
      </Box>
      {hasPosition ? (
        <Position of={isWatching ? K_PERPS_DEMO_POSITION_BEFORE : K_PERPS_DEMO_POSITION_AFTER} isClosing={isClosing} />
      ) : (
        <EmptyList title="pro.trade.no_positions.title" />
      )}
    </Box>
  );
}

/**
 * Both sets of figures have this one shape, so either can be handed over.
 */
type PositionProps = { of: typeof K_PERPS_DEMO_POSITION_BEFORE; isClosing: boolean };

/**
 * The frame moves with the step: around the margin bar while watching, around the two closing
 * buttons while closing. Exactly one of them is framed at a time.
 */
function Position({ of: position, isClosing }: PositionProps) {
  const { t } = useTranslation();
  // The demo figures call it an estimate, while the card is given the price as liquidationPrice,
  // hence the new name.
  const { maintenanceMargin, marginRatio, estimatedLiquidationPrice: liquidationPrice } = position;
  // The ratio is a fraction and the bar gets a percentage: 0.045 becomes 4.5 while watching and
  // 0.048 becomes 4.8 while closing.
  const usage = bn(marginRatio).times(100);
  return (
    <Box pointerEvents="none">
      <PerpsPositionCard of={{ ...position, liquidationPrice, symbol: K_PERPS_DEMO_SYMBOL }}>
        <Framed isFramed={!isClosing}>
          <PerpsMaintenanceMarginUsageBar
            margin={bn(maintenanceMargin)}
            usage={usage}
            share={usage}
            decimals={2}
            asset={K_PERPS_DEMO_SETTLEMENT_ASSET}
          />
        </Framed>
        <Framed isFramed={isClosing}>
          <DisabledArea disabled dimmed={false} flexDirection="row" gap="xs">
            {['market_close', 'limit_close'].map((way) => (
              <Button key={way} variant="secondary" containerProps={{ flex: 1 }}>
                {t(`pro.futures.positions.${way}.button`)}
              </Button>
            ))}
          </DisabledArea>
        </Framed>
      </PerpsPositionCard>
    </Box>
  );
}
