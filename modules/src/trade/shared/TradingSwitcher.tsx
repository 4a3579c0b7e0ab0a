/*
 * Draws a tab for each way of trading and swaps the present trade screen for the other one on a
 * press. The tab of the present mode is disabled, so a press can only mean the other mode. That is
 * why both tabs share `change`, which finds its target from `tradingMode` alone.
 */
import { useTranslation } from 'packages/i18n';
import { navigationService } from 'packages/navigation';
import { Box, Pressable, Text } from 'packages/tessel-ui';
import { useTracking } from 'packages/tracking';
import { K_TRACKING_DOVRA_PAGE_LIMIT_ORDER_CLICK_LIMIT_ORDER_SWITCHER } from 'packages/tracking/events';
import type { LimitOrderSide } from '../limitOrder/api';

type Props = { currencyGroup: string; tradeType: LimitOrderSide; tradingMode: 'instant' | 'limit' };

const pills = [
  { mode: 'instant', label: 'trade.instant.pill' },
  { mode: 'limit', label: 'trade.limit.pill' },
] as const;

/** Changes between a trade at once and one at a chosen price; stands at the right of a trade screen's header. */
export function TradingSwitcher({ currencyGroup, tradeType, tradingMode }: Props) {
  const { t } = useTranslation();
  const { logEvent } = useTracking();

  const change = () => {
    if (tradingMode === 'limit') {
      // Instant trades have a route for each side, so the side is told by the choice of route and
      // not by a parameter. `replace` puts the new screen in the place of this one, so switching
      // back and forth does not pile up screens.
      return void navigationService.replace(tradeType === 'buy' ? 'BuyTradeScreen' : 'SellTradeScreen', {
        currencyGroup,
      });
    }
    // Logged only on the way from instant to limit, as the other way has returned above. The limit
    // screen serves both sides and needs `tradeType` as a parameter.
    logEvent(K_TRACKING_DOVRA_PAGE_LIMIT_ORDER_CLICK_LIMIT_ORDER_SWITCHER);
    void navigationService.replace('LimitTradeScreen', { currencyGroup, tradeType });
  };

  return (
    <Box
      flexDirection="row"
      alignSelf="flex-end"
      bg="canvasSecondary"
      borderRadius="s"
      p={2}
      mr="m"
      accessibilityRole="tablist"
    >
      {pills.map(({ mode, label }) => {
        const isOpen = mode === tradingMode;
        return (
          <Pressable
            key={mode}
            minWidth={86}
            alignItems="center"
            py="xxs"
            hitSlop={{ top: 6, bottom: 6 }}
            borderRadius="xs"
            bg={isOpen ? 'canvasPrimary' : 'canvasSecondary'}
            disabled={isOpen}
            accessibilityRole="tab"
            accessibilityState={{ selected: isOpen, disabled: isOpen }}
            onPress={change}
          >
            <Text
              variant="label14"
              fontFamily="Inter-SemiBold"
              color={isOpen ? 'productPrimary' : 'inkTertiary'}
              maxFontSizeMultiplier={1.5}
            >
              {t(label)}
            </Text>
          </Pressable>
        );
      })}
    </Box>
  );
}
