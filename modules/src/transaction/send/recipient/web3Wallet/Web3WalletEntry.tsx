/*
 * Offers the customer's own web3 wallet as a destination and opens the list of its networks when
 * pressed. It shows nothing unless the experiment is on and at least one address has arrived. If
 * the wallet has no backup, a warning sheet comes before the list.
 */
import type { SupportedCurrency } from 'modules/coins/public';
import { DovraTile, RecipientRow } from 'modules/contacts/public';
import { WarningIllustration } from 'modules/pro/shared/public';
import { SheetMessage } from 'packages/components/SheetMessage';
import { useTranslation } from 'packages/i18n';
import { BottomSheetService, Button } from 'packages/tessel-ui';
import { useIsShowWeb3FundFlow, useQueryWeb3NetworkAddress, type Web3NetworkAddress } from './queries';
import { Web3NetworkListBottomSheet } from './Web3NetworkListBottomSheet';

type Props = { wallet: SupportedCurrency };

/** The way to the customer's own web3 wallet, for who has one. */
export const Web3WalletEntry = ({ wallet }: Props) => (useIsShowWeb3FundFlow() ? <Entry wallet={wallet} /> : null);

/**
 * Kept apart from `Web3WalletEntry` so that addresses are requested only once the experiment is
 * on; a hook can't be called under a condition within one component.
 */
function Entry({ wallet }: Props) {
  const { t } = useTranslation();
  // The list is empty while loading and when the first request fails, so the row stays away in
  // both cases.
  const { data: addresses = [] } = useQueryWeb3NetworkAddress({ cryptoAssetID: wallet.currency_id });
  // The first address answers for the whole wallet: its `has_backup` decides whether the warning
  // is shown.
  const [first] = addresses;
  if (!first) return null;
  return (
    <RecipientRow
      avatar={<DovraTile />}
      name={t('send.destination.web3.label')}
      suffixTestID="web3-wallet"
      onPress={() => (first.has_backup ? showNetworks(wallet, addresses) : warnOfMissingBackup(wallet, addresses))}
    />
  );
}

const showNetworks = (wallet: SupportedCurrency, addresses: Web3NetworkAddress[]) =>
  void BottomSheetService.show({
    renderContent: ({ close }) => (
      <Web3NetworkListBottomSheet wallet={wallet} web3NetworkAddressData={addresses} close={close} />
    ),
  });

/** Whoever loses the phone loses the money: they are told, and may go on. */
const warnOfMissingBackup = (wallet: SupportedCurrency, addresses: Web3NetworkAddress[]) =>
  void BottomSheetService.show({
    renderContent: ({ close }) => <Web3BackupWarningBottomSheet close={close} />,
    // The way on to the list hangs on this callback: the button in the warning does no more than
    // call `close`.
    onCancelCallback: () => showNetworks(wallet, addresses),
  });

function Web3BackupWarningBottomSheet({ close }: { close: () => void }) {
  const { t } = useTranslation();
  return (
    <SheetMessage
      image={<WarningIllustration />}
      title={t('send.to_web3.no_backup.title')}
      text={t('send.to_web3.no_backup.message')}
    >
      <Button onPress={close}>{t('general.cta.understand')}</Button>
    </SheetMessage>
  );
}
