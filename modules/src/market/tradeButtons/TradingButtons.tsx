/*
 * Draws a buy and a sell button under their estimated prices and decides where a press leads. The
 * press first passes the KYC guard, is then logged, and either opens a trade screen at once or
 * shows the re-verification sheet before it. Which trade screen opens depends on the experiment
 * and on whether the coin's settings allow limit orders.
 */
import { useQueryWalletTokenSettings } from 'modules/coins/public';
import { useKYCGuardCallback, useReVerifyKYC } from 'modules/identity/public';
import { useQueryEstimationTradingPrice } from 'modules/prices/public';
import { Figure } from 'modules/shared/states/Figure';
import { useTranslation } from 'packages/i18n';
import { navigationService } from 'packages/navigation';
import { Box, Button } from 'packages/tessel-ui';
import { useTracking } from 'packages/tracking';
import { K_TRACKING_DOVRA_CLICK_TRADE_BUY, K_TRACKING_DOVRA_CLICK_TRADE_SELL } from 'packages/tracking/events';
import { bn } from 'packages/utils/bn';
import { memo } from 'react';
import { useTradingTypeExperiment } from './useTradingTypeExperiment';

/**
 * What sets the two sides apart, so that both share one drawing and one press handler. `price`
 * names the field that is read from the estimate. `as const` keeps the screens and fields as
 * literal types, which the navigation and the price lookup rely on.
 */
const sides = [
  {
    side: 'buy',
    price: 'buyPrice',
    label: 'portfolio.button.buy_now',
    variant: 'primary',
    screen: 'BuyTradeScreen',
    event: K_TRACKING_DOVRA_CLICK_TRADE_BUY,
  },
  {
    side: 'sell',
    price: 'sellPrice',
    label: 'portfolio.button.sell',
    variant: 'danger',
    screen: 'SellTradeScreen',
    event: K_TRACKING_DOVRA_CLICK_TRADE_SELL,
  },
] as const;

type Props = {
  currencyGroup: string;
  /** Where the customer came from. */
  source?: string;
};

/** Buy and sell, each under its price of the moment: the foot of a coin's page. */
export const TradingButtons = memo(({ currencyGroup, source }: Props) => {
  const { t } = useTranslation();
  const { logEvent } = useTracking();
  const { validateKYC } = useKYCGuardCallback();
  const { status, isPastDueDate, showReVerifyKYCBottomSheet } = useReVerifyKYC('trading');
  // Both buttons are disabled while this loads; otherwise an early press would go by the fallback
  // 'market-order' instead of the customer's own variant.
  const { screen: tradingType, isLoading } = useTradingTypeExperiment();
  const { data: settings } = useQueryWalletTokenSettings({ token: currencyGroup });
  const estimate = useQueryEstimationTradingPrice({ currencyGroup });

  const press = ({ side, screen, event }: (typeof sides)[number]) => {
    // The limit screen needs both the coin's setting and the experiment's 'limit-order'. Until the
    // settings have arrived, the side's own screen opens. The limit screen serves both sides and
    // is told which by tradeType.
    const trade = () =>
      settings?.[0]?.isLimitOrderEnabled && tradingType === 'limit-order'
        ? void navigationService.navigate('LimitTradeScreen', { currencyGroup, tradeType: side })
        : void navigationService.navigate(screen, { currencyGroup, source });
    // Logged before the status is looked at, so a press counts even if the customer gets no
    // further than the sheet.
    logEvent(event, { currencyGroup });
    if (!status || status === 'up_to_date') return trade();
    // Decides whether the sheet can be put off. Before the due date, and unless the status is
    // 'rejected', dismissing it goes on to the trade. Otherwise no onDismiss is given and
    // dismissing it opens no trade screen.
    const canWait = !isPastDueDate && status !== 'rejected';
    showReVerifyKYCBottomSheet({ onDismiss: canWait ? trade : undefined });
  };

  return (
    <Box flexDirection="row" gap="s" px="m" py="s">
      {sides.map((side) => (
        <Box key={side.side} flex={1}>
          <Box alignItems="center" mb="xs">
            <Figure
              of={estimate}
              failedText={t('trade.error.estimation.price')}
              variant="label12"
              color="inkSecondary"
              numberOfLines={1}
              adjustsFontSizeToFit
            >
              {(prices) => `Rp ${bn(prices[side.price]).toFormat()}`}
            </Figure>
          </Box>
          <Button
            variant={side.variant}
            disabled={isLoading}
            // Guests may look at the trade screen; it asks them to sign up.
            onPress={() => validateKYC({ callback: () => press(side), enableAuthBlocker: false })}
            testID={`btn-${side.side}`}
          >
            {t(side.label)}
          </Button>
        </Box>
      ))}
    </Box>
  );
});
