/*
 * Opens a popup that sets the middle price between the sell and the buy price, with a chart and a
 * text below. Two hooks hand their event name and translation keys to one shared hook and pass on
 * its `show`. Calling `show` logs the event first and then opens the popup; rendering the hooks
 * does neither.
 */
import { PopupService } from 'packages/components';
import { useTranslation } from 'packages/i18n';
import { Box, Text } from 'packages/tessel-ui';
import { useTracking } from 'packages/tracking';
import {
  K_TRACKING_DOVRA_SHOW_ESTIMATION_PRICE_INFO_POPUP,
  K_TRACKING_DOVRA_SHOW_PRICE_ALERT_INFO_POPUP,
} from 'packages/tracking/events';
import { EstimationPriceChart } from './EstimationPriceChart';

/** Explains why a shown price is neither the one to buy at nor the one to sell at. */
export const useEstimationPriceInfoPopups = () =>
  usePriceExplanation(K_TRACKING_DOVRA_SHOW_ESTIMATION_PRICE_INFO_POPUP, {
    title: 'midprice.popup.title_crypto',
    text: 'midprice.popup.desc',
    button: 'onboarding.button.understand',
  });

/** Explains which price an alert watches. */
export const usePriceAlertInfoPopup = () =>
  usePriceExplanation(K_TRACKING_DOVRA_SHOW_PRICE_ALERT_INFO_POPUP, {
    title: 'midprice.popup.explanationtitle',
    text: 'midprice.popup.explanationlabel',
    button: 'midprice.popup.button',
  });

/**
 * Translation keys, not the words themselves: `Explanation` looks them up.
 */
type Texts = { title: string; text: string };

/**
 * `button` is split off because the popup draws it itself; what is left in `texts` fits the props
 * of `Explanation` exactly.
 */
function usePriceExplanation(event: string, { button, ...texts }: Texts & { button: string }) {
  const { t } = useTranslation();
  const { logEvent } = useTracking();
  const show = () => {
    logEvent(event);
    // Nobody waits for the popup to close, hence `void`.
    void PopupService.show({ description: <Explanation {...texts} />, confirmText: t(button), showCancel: false });
  };
  return { show };
}

/**
 * Three labels of equal width, set left, centre and right, stand above the chart in the order
 * sell, middle, buy.
 */
function Explanation({ title, text }: Texts) {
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
        {t(title)}
      </Text>
      <Text textAlign="center" mt="xs">
        {t(text)}
      </Text>
    </Box>
  );
}
