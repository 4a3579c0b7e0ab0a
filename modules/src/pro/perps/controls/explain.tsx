import { openWebViewScreen } from 'packages/components';
import { SheetMessage } from 'packages/components/SheetMessage';
import type { LinkByLanguage } from 'packages/config/constants';
import i18n, { useTranslation } from 'packages/i18n';
import { BottomSheetService, Button } from 'packages/tessel-ui';

type Explained = {
  /** What the keys of its title and its text begin with. */
  name: string;
  /** Where more about it stands. */
  link: LinkByLanguage;
};

/** Says what something in the order form means. */
export const explain = ({ name, link }: Explained): void =>
  void BottomSheetService.show({
    renderContent: ({ close }) => (
      <Explanation
        name={name}
        close={close}
        learnMore={() => {
          close();
          void openWebViewScreen(link[i18n.language === 'id' ? 'id' : 'en']);
        }}
      />
    ),
  });

type Props = { name: string; close: () => void; learnMore: () => void };

function Explanation({ name, close, learnMore }: Props) {
  const { t } = useTranslation();
  return (
    <SheetMessage title={t(`${name}.title`)} text={t(`${name}.desc`)}>
      <Button onPress={close}>{t('pro.tray.maintenance.cta')}</Button>
      <Button variant="text-button" onPress={learnMore}>
        {t('general.cta.learnmore')}
      </Button>
    </SheetMessage>
  );
}
