/*
 * Offers two ways to bring money in, and hands them with `close` to `MoneyWays`, which shows them.
 * The bank way opens the top-up screen; the crypto way logs the press and goes on to receiving,
 * with the same `symbol`. That symbol also picks the wording, and it decides whether the crypto
 * way is off.
 */
import {
  K_TRACKING_CLICK_RECEIVE_BUTTON_PRO,
  useFundManagement,
  useIsFeatureEntryAllowed,
} from 'modules/pro/core/public';
import { MoneyWays } from 'modules/wallet/public';
import { useTranslation } from 'packages/i18n';
import { Bank } from 'packages/icons/Bank';
import { Receive } from 'packages/icons/Receive';
import { navigationService } from 'packages/navigation';
import { useTracking } from 'packages/tracking';

type Props = {
  close: () => void;
  /** What the customer needs; any money without it. */
  symbol?: string;
};

/** How money comes straight into Pro: as rupiah from a bank or an e-wallet, or as crypto. */
export function FiatDepositBottomSheet({ close, symbol }: Props) {
  const { t } = useTranslation();
  const { logEvent } = useTracking();
  const isFeatureEntryAllowed = useIsFeatureEntryAllowed();
  const { navigateToProReceiveAsset } = useFundManagement();
  // A missing symbol counts as not rupiah, so the sheet then falls back to the titles that name no
  // currency. `currency` goes only into the rupiah texts, where the symbol is sure to be there.
  const isRupiah = symbol === 'IDR';
  const currency = { currency: symbol };
  return (
    <MoneyWays
      close={close}
      title={isRupiah ? t('history.deposit.entry', currency) : t('pro.deposit.header')}
      ways={[
        {
          Icon: Bank,
          title: isRupiah
            ? t('pro.deposit.bank.ewallet.bottomsheet.title', currency)
            : t('pro.deposit.bank.ewallet.bottomsheet.title.no_currency'),
          text: t('pro.deposit.bank.ewallet.bottomsheet.desc'),
          onPress: () => void navigationService.navigate('TopupRecentScreen'),
          testID: 'btn-deposit-idr',
        },
        {
          Icon: Receive,
          title: isRupiah
            ? t('pro.deposit.bank.ewallet.idrt.bottomsheet.title')
            : t('pro.deposit.crypto_asset.bottomsheet.title'),
          text: t('pro.deposit.crypto_asset.bottomsheet.desc'),
          // The event is logged before the page changes. `symbol` may be undefined here, when no
          // particular asset was asked for.
          onPress: () => {
            logEvent(K_TRACKING_CLICK_RECEIVE_BUTTON_PRO);
            navigateToProReceiveAsset({ symbol });
          },
          isOff: !isFeatureEntryAllowed('receive', { token: symbol }),
          testID: 'btn-deposit-crypto',
        },
      ]}
    />
  );
}
