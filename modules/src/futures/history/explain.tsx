/*
 * Explains the trades that the exchange makes by itself, each in a sheet of its own. `show` takes
 * the texts and returns a function that opens the sheet when called, so the exports can serve
 * directly as press handlers.
 */
import { K_PERPS_LIQUIDATION_ACADEMY_LINK } from 'modules/pro/core/public';
import { openWebViewScreen } from 'packages/components';
import { SheetMessage } from 'packages/components/SheetMessage';
import { useTranslation } from 'packages/i18n';
import { BottomSheetService, Button } from 'packages/tessel-ui';

type Props = { title: string; text: string; article?: { en: string; id: string }; close: () => void };

/**
 * Gets translation keys, not texts, and translates them when it is drawn, so they follow the
 * language in use.
 */
function Explanation({ title, text, article, close }: Props) {
  const { t, i18n } = useTranslation();
  return (
    <SheetMessage title={t(title)} text={t(text)}>
      <Button onPress={close}>{t('pro.tray.maintenance.cta')}</Button>
      {article && (
        <Button
          variant="text-button"
          onPress={() => {
            // The sheet is told to close before the article opens, so that it isn't left over the
            // page.
            close();
            void openWebViewScreen(article[i18n.language]);
          }}
        >
          {t('general.cta.learnmore')}
        </Button>
      )}
    </SheetMessage>
  );
}

/**
 * Nothing opens while the module loads; that waits for the second call.
 */
const show = (texts: Omit<Props, 'close'>) => () =>
  void BottomSheetService.show({ renderContent: ({ close }) => <Explanation {...texts} close={close} /> });

export const explainDeleveraging = show({
  title: 'pro.futures.adl.bottomsheet.title',
  text: 'pro.futures.adl.bottomsheet.desc',
});

export const explainLiquidation = show({
  title: 'pro.futures.liq_takeover.bottomsheet.title',
  text: 'pro.futures.liq_takeover.bottomsheet.desc',
  article: K_PERPS_LIQUIDATION_ACADEMY_LINK,
});

export const explainSettlement = show({
  title: 'pro.futures.early_settlement.bottomsheet.title',
  text: 'pro.futures.early_settlement.bottomsheet.desc',
});
