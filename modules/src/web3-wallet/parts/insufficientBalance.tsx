import { useFollow } from 'modules/shared/screen/useFollow';
import { useQueryTokenBalance, type W3WBlockchain } from 'modules/web3-wallet/core/public';
import { SheetMessage } from 'packages/components/SheetMessage';
import { useTranslation } from 'packages/i18n';
import { navigationService } from 'packages/navigation';
import { useAsk } from 'packages/network';
import { BottomSheetService, Button } from 'packages/tessel-ui';
import { bn } from 'packages/utils/bn';

type Missing = { blockchainName: string; nativeTokenId: string; nativeTokenSymbol: string };

/** Tells that a network's fee can't be paid, and leads to where its coin can come in. */
export const tellInsufficientBalance = (missing: Missing) =>
  BottomSheetService.show({
    renderContent: ({ close }) => <BottomSheetInsufficientBalance {...missing} close={close} />,
  });

/**
 * Leads whoever can pay a network's fee on to a send, and tells the others why they can't. What the wallet has of the
 * network's coin is known by then.
 */
export function useSendIfPaid({
  name: blockchainName,
  native_token: coin,
}: Pick<W3WBlockchain, 'name' | 'native_token'>) {
  const { follow } = useFollow();
  const { t } = useTranslation();
  const { data, refetch } = useQueryTokenBalance(coin?.id);
  const hasSome = (token = data) => bn(token?.balance ?? 0).gt(0);
  // Some may have come since the page was opened.
  const known = { data: hasSome() ? data : undefined, refetch };
  const askBalance = useAsk(known, () => t('general.error.failed_to_load_balance.snackbar'));
  return (goOn: () => unknown) =>
    follow(async () => {
      if (!coin || hasSome()) return goOn;
      const token = await askBalance();
      if (!token || hasSome(token)) return token && goOn;
      const missing = { blockchainName, nativeTokenId: coin.id, nativeTokenSymbol: coin.symbol };
      return () => tellInsufficientBalance(missing);
    });
}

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
