/*
 * Hands out a `show` function that logs a tracking event and then opens a popup with three price
 * labels, a chart and a text. The popup has just a button to confirm, so `show` gives its caller
 * nothing to wait for or to decide on.
 */
import { PopupService } from 'packages/components';
import { useTranslation } from 'packages/i18n';
import { Box, Text } from 'packages/tessel-ui';
import { useTracking } from 'packages/tracking';
import { K_TRACKING_DOVRA_SHOW_ESTIMATION_PRICE_INFO_POPUP } from 'packages/tracking/events';
import { EstimationPriceChart } from './EstimationPriceChart';

/** Explains why a shown price is neither the one to buy at nor the one to sell at. */
export function useEstimationPriceInfoPopups() {
  const { t } = useTranslation();
  const { logEvent } = useTracking();
  const show = () => {
    logEvent(K_TRACKING_DOVRA_SHOW_ESTIMATION_PRICE_INFO_POPUP);
    void PopupService.show({
      description: <Explanation />,
      confirmText: t('onboarding.button.understand'),
      showCancel: false,
    });
  };
  return { show };
}

/**
 * A component of its own, so its `useTranslation` runs where the popup draws it and not in the
 * hook. The three labels share the width equally and are aligned left, centre and right, which
 * spreads them from edge to edge above the chart.
 */
function Explanation() {
  const { t } = useTranslation();
  return (
    <Box pb="m">
      <Box flexDirection="row" mb="xs">
        <Text variant="label12" flex={1}>
          {t('midprice.popup.label_sell_price')}
        </Text>
        <Text variant="label12" flex={1} textAlign="center" fontFamily="Inter-SemiBold">
          {t('midprice.popup.label_mid_price')}
        </Text>
        <Text variant="label12" flex={1} textAlign="right">
          {t('midprice.popup.label_buy_price')}
        </Text>
      </Box>
      <EstimationPriceChart />
      <Text variant="label16" fontFamily="Inter-SemiBold" textAlign="center" mt="m">
        {t('midprice.popup.title_crypto')}
      </Text>
      <Text textAlign="center" mt="xs">
        {t('midprice.popup.desc')}
      </Text>
    </Box>
  );
}
