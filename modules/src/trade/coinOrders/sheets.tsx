/*
 * Holds the two sheets that explain open orders: what a side's total means, and what to expect of
 * a limit order. Neither opens itself: the caller shows it through BottomSheetService and passes
 * on the close function it gets there. In both, one button just closes, while the other also leads
 * on to another page.
 */
import { openWebViewScreen } from 'packages/components/links';
import { SheetMessage } from 'packages/components/SheetMessage';
import { K_LINK_FAQ_TRADING } from 'packages/config/constants';
import { useTranslation } from 'packages/i18n';
import { navigationService } from 'packages/navigation';
import { Box, Button, Text } from 'packages/tessel-ui';
import type { LimitOrderSide } from '../limitOrder/api';

/**
 * Whoever shows the sheet supplies close, and the buttons here are what calls it.
 */
type Sheet = { close: () => void };

/** What the total of a side counts. */
export function BottomSheetBuySell({ close, side, coin }: Sheet & { side: LimitOrderSide; coin: string }) {
  const { t } = useTranslation();
  // Closes the sheet before moving on, so that it isn't left lying over the order screen. No coin
  // is passed along, so that screen isn't told which one the customer came from.
  const seeAll = () => {
    close();
    void navigationService.navigate('WalletOrderScreen');
  };
  return (
    <SheetMessage
      title={t(`trading.open_order.total_${side}.bottom_sheet.title`)}
      detail={
        <Text fontFamily="Inter-SemiBold" textAlign="center" mt="m">
          {t('trading.open_order.total_order.bottom_sheet.title')}
        </Text>
      }
      text={t(`trading.open_order.total_${side}.bottom_sheet.desc1`, { currency: coin })}
    >
      <Button onPress={close}>{t('trading.open_order.total_buy.bottom_sheet.cta1')}</Button>
      <Button variant="secondary" onPress={seeAll}>
        {t(`trading.open_order.total_${side}.bottom_sheet.cta2`)}
      </Button>
    </SheetMessage>
  );
}

/** What a limit order does and doesn't promise. */
export function BottomSheetFAQ({ close }: Sheet) {
  const { t, i18n } = useTranslation();
  // The link is looked up by the current language, so K_LINK_FAQ_TRADING needs an entry for each
  // language the app can be set to.
  const readMore = () => {
    void openWebViewScreen(K_LINK_FAQ_TRADING[i18n.language]);
    close();
  };
  return (
    <SheetMessage
      title={t('trading.limit_order.disclaimer.bottom_sheet.title')}
      detail={
        <Box mt="s" gap="xs">
          {[1, 2, 3].map((line) => (
            <Box key={line} flexDirection="row" gap="xs">
              <Text color="inkTertiary" aria-hidden>
                •
              </Text>
              <Text flex={1} color="inkSecondary">
                {t(`trading.limit_order.disclaimer.bottom_sheet.desc${line}`)}
              </Text>
            </Box>
          ))}
        </Box>
      }
    >
      <Button onPress={close}>{t('buy.price_change_popup.button')}</Button>
      <Button variant="tertiary" onPress={readMore}>
        {t('trading.limit_order.disclaimer.bottom_sheet.cta2')}
      </Button>
    </SheetMessage>
  );
}
