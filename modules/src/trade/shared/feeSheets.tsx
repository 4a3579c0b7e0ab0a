/*
 * Holds the sheets that explain what is taken off a trade, the tax and the bourse fee.
 * `CollapsibleTransactionFees` opens them and passes on the `close` that their buttons call.
 */
import { Widget } from 'modules/announcements/public';
import { openWebViewScreen } from 'packages/components/links';
import { SheetMessage } from 'packages/components/SheetMessage';
import { K_LINK_FAQ_TRADING } from 'packages/config/constants';
import { useTranslation } from 'packages/i18n';
import { Button } from 'packages/tessel-ui';

type Sheet = { close: () => void };

/** What tax a trade pays. For a buyer the exchange names the rate, which the law may change at any time. */
export function TaxBottomSheet({ close, isBuy }: Sheet & { isBuy: boolean }) {
  // Text and widget exclude each other: a seller reads a translated text, a buyer the widget in
  // the app's language.
  const { t, i18n } = useTranslation();
  return (
    <SheetMessage
      title={t('trading.helper.tax.title')}
      text={isBuy ? undefined : t('trading.helper.tax.sell.desc')}
      detail={isBuy && <Widget widgetName="value_added_tax" language={i18n.language} />}
    >
      <Button onPress={close}>{t('trading.helper.cta')}</Button>
    </SheetMessage>
  );
}

export function CFXFeeBottomSheet({ close }: Sheet) {
  const { t, i18n } = useTranslation();
  // Does not wait for the web view: the sheet closes right after the opening has been started.
  const readMore = () => {
    void openWebViewScreen(K_LINK_FAQ_TRADING[i18n.language]);
    close();
  };
  return (
    <SheetMessage title={t('trading.helper.cfx.title')} text={t('trading.helper.cfx.desc')}>
      <Button onPress={close}>{t('trading.helper.cta')}</Button>
      <Button variant="text-button" onPress={readMore}>
        {t('trading.limit_order.disclaimer.bottom_sheet.cta2')}
      </Button>
    </SheetMessage>
  );
}
