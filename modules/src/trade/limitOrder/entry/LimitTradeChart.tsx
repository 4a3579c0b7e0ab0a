/*
 * Heads the form with the coin's logo and a title for the side, and opens or closes a price chart
 * below them on a press. Whether it is open is kept here alone, so the rest of the form doesn't
 * know of it. Presses on the header and on the chart's periods are logged as separate events.
 */
import { type SupportedCurrency, WalletLogo } from 'modules/coins/public';
import { MarketChart } from 'modules/prices/chart/public';
import { useTranslation } from 'packages/i18n';
import { ChevronDown, ChevronUp } from 'packages/icons';
import { Box, Text, TouchableHighlight, useTheme } from 'packages/tessel-ui';
import { useTracking } from 'packages/tracking';
import {
  K_TRACKING_DOVRA_PAGE_LIMIT_ORDER_CLICK_PRICE_DATA_INFO,
  K_TRACKING_DOVRA_PAGE_LIMIT_ORDER_CLICK_TO_SHOW_PRICE_CHART,
} from 'packages/tracking/events';
import { useState } from 'react';
import { Keyboard } from 'react-native';
import type { LimitOrderSide } from '../api';

/** What is traded; a press shows how its price has moved. */
export function LimitTradeChart({ side, coin }: { side: LimitOrderSide; coin: SupportedCurrency }) {
  const { t } = useTranslation();
  const { colors } = useTheme();
  const { logEvent } = useTracking();
  // Starts closed, and the chart is mounted only while open. Closing it therefore drops whatever
  // state the chart held, such as a component's own useState.
  const [isOpen, setIsOpen] = useState(false);
  const Chevron = isOpen ? ChevronUp : ChevronDown;

  const toggle = () => {
    // The price field of the form may have focused itself, and an open keyboard would leave the
    // chart little room.
    Keyboard.dismiss();
    setIsOpen(!isOpen);
    // Logged for closing as well as opening, without saying which of the two it was.
    logEvent(K_TRACKING_DOVRA_PAGE_LIMIT_ORDER_CLICK_TO_SHOW_PRICE_CHART);
  };

  return (
    <Box borderBottomWidth={1} borderColor="outline">
      <TouchableHighlight
        flexDirection="row"
        alignItems="center"
        gap="xs"
        px="m"
        minHeight={56}
        aria-expanded={isOpen}
        onPress={toggle}
      >
        <WalletLogo wallet={coin} width={24} height={24} />
        <Text variant="h3" flex={1}>
          {t(`trading.limit_order.${side}.header`, { token_name: coin.currencyGroup })}
        </Text>
        <Text variant="label12" color="productPrimary" fontFamily="Inter-SemiBold">
          {t(isOpen ? 'trade.graph.close.label' : 'trade.graph.open.label')}
        </Text>
        <Chevron width={16} height={16} color={colors.productPrimary} aria-hidden />
      </TouchableHighlight>
      {isOpen && (
        <Box pb="m">
          <MarketChart
            wallet={coin}
            onPressTimelineButton={(period) =>
              logEvent(K_TRACKING_DOVRA_PAGE_LIMIT_ORDER_CLICK_PRICE_DATA_INFO, period)
            }
          />
        </Box>
      )}
    </Box>
  );
}
