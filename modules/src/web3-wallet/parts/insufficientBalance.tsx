import { SheetMessage } from 'packages/components/SheetMessage';
import { useTranslation } from 'packages/i18n';
import { navigationService } from 'packages/navigation';
import { BottomSheetService, Button } from 'packages/tessel-ui';

type Missing = { blockchainName: string; nativeTokenId: string; nativeTokenSymbol: string };

/** Tells that a network's fee can't be paid, and leads to where its coin can come in. */
export const tellInsufficientBalance = (missing: Missing) =>
  BottomSheetService.show({
    renderContent: ({ close }) => <BottomSheetInsufficientBalance {...missing} close={close} />,
  });

type Props = Missing & { close: () => void };

function BottomSheetInsufficientBalance({ blockchainName, nativeTokenId, nativeTokenSymbol, close }: Props) {
  const { t } = useTranslation();
  const currency = nativeTokenSymbol;
  const receive = () => {
    close();
    void navigationService.navigate('W3WReceiveAddressScreen', { tokenId: nativeTokenId });
  };
  return (
    <SheetMessage
      title={t('web3.send.native_insufficient.bottom_sheet.title', { currency })}
      text={t('web3.send.native_insufficient.bottom_sheet.desc', { blockchain_name: blockchainName, currency })}
    >
      <Button onPress={receive}>{t('web3.send.native_insufficient.bottom_sheet.cta1', { currency })}</Button>
      <Button variant="tertiary" onPress={close}>
        {t('web3.send.native_insufficient.bottom_sheet.cta2')}
      </Button>
    </SheetMessage>
  );
}

/** Tells that there is nothing of a token to send. */
export const tellNotEnoughBalance = () =>
  BottomSheetService.show({ renderContent: ({ close }) => <BottomSheetNotEnoughBalance close={close} /> });

function BottomSheetNotEnoughBalance({ close }: { close: () => void }) {
  const { t } = useTranslation();
  return (
    <SheetMessage
      title={t('web3.send.balance_insufficient.bottom_sheet.title')}
      text={t('web3.send.balance_insufficient.bottom_sheet.desc')}
    >
      <Button onPress={close}>{t('web3.send.balance_insufficient.bottom_sheet.cta')}</Button>
    </SheetMessage>
  );
}
