/*
 * Opens bottom sheets that explain mark price, leverage and funding of futures. The exported
 * functions can be called outside of components: each passes its texts to `show`, which puts an
 * `Explanation` into a sheet and hands it the means to close. Mark price and leverage link to an
 * article, while funding shows current figures instead.
 */
import { K_PERPS_LEVERAGE_LINKS, K_PERPS_MARK_PRICE_LINKS, usePerpsInstrument } from 'modules/pro/core/public';
import { FactRow } from 'modules/pro/trade/page/public';
import { openWebViewScreen } from 'packages/components';
import { SheetMessage } from 'packages/components/SheetMessage';
import { useTranslation } from 'packages/i18n';
import { BottomSheetService, Box, Button } from 'packages/tessel-ui';
import type { ReactNode } from 'react';
import { FundingCountdown, fundingText } from '../market/funding';

/**
 * `title`, `text` and the label of the article are translation keys; `detail` is rendered as it
 * is.
 */
type Props = {
  title: string;
  text: string;
  detail?: ReactNode;
  /** An article of ours about it. */
  article?: { label: string; links: { en: string; id: string } };
  close: () => void;
};

function Explanation({ title, text, detail, article, close }: Props) {
  const { t, i18n } = useTranslation();
  // Closes the sheet first, so that it doesn't stay open over the article. The article is certain
  // to exist here, as the button that calls this is only rendered with one.
  const readOn = () => {
    close();
    void openWebViewScreen(article!.links[i18n.language === 'id' ? 'id' : 'en']);
  };
  return (
    <SheetMessage title={t(title)} text={t(text)}>
      {detail}
      <Button onPress={close}>{t('pro.tray.maintenance.cta')}</Button>
      {article && (
        <Button variant="text-button" onPress={readOn}>
          {t(article.label)}
        </Button>
      )}
    </SheetMessage>
  );
}

/**
 * Callers leave out `close` because it only exists once the sheet is being rendered.
 */
const show = (explanation: Omit<Props, 'close'>) =>
  void BottomSheetService.show({ renderContent: ({ close }) => <Explanation {...explanation} close={close} /> });

export const explainMarkPrice = () =>
  show({
    title: 'pro.futures.mark_price.bottomsheet.title',
    text: 'pro.futures.mark_price.bottomsheet.desc',
    article: { label: 'pro.futures.mark_price.bottomsheet.cta2', links: K_PERPS_MARK_PRICE_LINKS },
  });

export const explainLeverage = () =>
  show({
    title: 'pro.futures.leverage.bottomsheet.title',
    text: 'pro.futures.leverage.bottomsheet.desc',
    article: { label: 'pro.futures.leverage.bottomsheet.cta2', links: K_PERPS_LEVERAGE_LINKS },
  });

/**
 * Passes on the symbol rather than the rates: `FundingRates` looks them up with hooks, which need
 * a component to run in.
 */
export const explainFunding = (symbol: string) =>
  show({
    title: 'pro.futures.funding_rate.bottomsheet.title',
    text: 'pro.futures.funding_rate.bottomsheet.desc',
    detail: <FundingRates symbol={symbol} />,
  });

/**
 * Shows the time left, then the current rate, then the predicted one as the next.
 */
function FundingRates({ symbol }: { symbol: string }) {
  const { t } = useTranslation();
  const { funding_rate, predicted_funding_rate } = usePerpsInstrument(symbol);
  return (
    <Box gap="xs" mb="m">
      <FactRow label={t('pro.futures.countdown.label')}>
        <FundingCountdown symbol={symbol} />
      </FactRow>
      <FactRow label={t('pro.futures.current_funding_rate.label')}>{fundingText(funding_rate)}</FactRow>
      <FactRow label={t('pro.futures.next_funding_rate.label')}>{fundingText(predicted_funding_rate)}</FactRow>
    </Box>
  );
}
