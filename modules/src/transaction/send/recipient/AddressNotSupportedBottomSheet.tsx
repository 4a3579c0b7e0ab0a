/*
 * Fills a sheet with a title, a text that names the currency, and two buttons. The first does
 * nothing but call close; the fee article button is given the same close to use itself.
 */
import { IDRTFeeArticleButton } from 'modules/pro/shared/public';
import { SheetMessage } from 'packages/components/SheetMessage';
import { useTranslation } from 'packages/i18n';
import { Button } from 'packages/tessel-ui';

/** For a currency that can't be sent to a username. */
export function AddressNotSupportedBottomSheet({ currency, close }: { currency: string; close: () => void }) {
  const { t } = useTranslation();
  return (
    <SheetMessage
      title={t('pro.send.address_unsupported.bottomsheet.title')}
      text={t('pro.send.address_unsupported.bottomsheet.desc', { currency })}
    >
      <Button onPress={close}>{t('general.cta.understand')}</Button>
      <IDRTFeeArticleButton close={close} />
    </SheetMessage>
  );
}
