/*
 * Opens a bottom sheet with a title, a text and two buttons, one that closes it and one that leads
 * to a web page. `explain` is a plain function, so a press handler can call it without a hook; the
 * keys it passes on are translated only when the sheet's content is drawn.
 */
import { openWebViewScreen } from 'packages/components';
import { SheetMessage } from 'packages/components/SheetMessage';
import type { LinkByLanguage } from 'packages/config/constants';
import i18n, { useTranslation } from 'packages/i18n';
import { BottomSheetService, Button } from 'packages/tessel-ui';

type Explained = {
  /** Keys of its title and its text. */
  title: string;
  text: string;
  /** Where more about it stands. */
  link: LinkByLanguage;
};

/** Says what something in the order form means. */
export const explain = ({ link, ...texts }: Explained): void =>
  void BottomSheetService.show({
    renderContent: ({ close }) => (
      <Explanation
        {...texts}
        close={close}
        learnMore={() => {
          // Closes first, so that the sheet doesn't stay open over the page. Only the language
          // `id` gets its own page; the others get the English one.
          close();
          void openWebViewScreen(link[i18n.language === 'id' ? 'id' : 'en']);
        }}
      />
    ),
  });

type Props = Omit<Explained, 'link'> & { close: () => void; learnMore: () => void };

function Explanation({ title, text, close, learnMore }: Props) {
  const { t } = useTranslation();
  return (
    <SheetMessage title={t(title)} text={t(text)}>
      <Button onPress={close}>{t('pro.tray.maintenance.cta')}</Button>
      <Button variant="text-button" onPress={learnMore}>
        {t('general.cta.learnmore')}
      </Button>
    </SheetMessage>
  );
}
