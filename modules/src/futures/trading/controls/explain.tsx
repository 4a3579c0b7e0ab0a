/*
 * Opens a bottom sheet with a title, a text, a button that closes it and, if there is an article,
 * another that leads there. `explain` can be called from anywhere, as it only starts the sheet;
 * translating waits for `ExplanationSheet`, because `useTranslation` is a hook and needs a
 * component.
 */
import { openWebViewScreen } from 'packages/components';
import { SheetMessage } from 'packages/components/SheetMessage';
import type { LinkByLanguage } from 'packages/config/constants';
import { useTranslation } from 'packages/i18n';
import { BottomSheetService, Button } from 'packages/tessel-ui';
import type { ReactNode } from 'react';

type Explanation = {
  /** Keys of what is to be read. */
  title: string;
  text: string;
  /**
   * Ready content and not a key; it is drawn as it is, above the buttons.
   */
  detail?: ReactNode;
  /** An article of ours about it. */
  article?: { label?: string; links: LinkByLanguage };
};

/** Says what a word on the futures page means. */
export const explain = (explanation: Explanation): void =>
  void BottomSheetService.show({
    renderContent: ({ close }) => <ExplanationSheet {...explanation} close={close} />,
  });

function ExplanationSheet({ title, text, detail, article, close }: Explanation & { close: () => void }) {
  const { t, i18n } = useTranslation();
  const readOn = () => {
    // The sheet goes first, so that it doesn't stay over the article.
    close();
    // The `!` holds because `readOn` is given only to the button that is drawn when there is an
    // article.
    void openWebViewScreen(article!.links[i18n.language]);
  };
  return (
    <SheetMessage title={t(title)} text={t(text)}>
      {detail}
      <Button onPress={close}>{t('pro.tray.maintenance.cta')}</Button>
      {article && (
        <Button variant="text-button" onPress={readOn}>
          {t(article.label ?? 'general.cta.learnmore')}
        </Button>
      )}
    </SheetMessage>
  );
}
