/*
 * Offers two ways to take money out, and hands them with `close` to `MoneyWays`. The bank way
 * opens the withdrawal screen; the crypto way logs the press and goes on to sending, with the same
 * `symbol`. Whether the crypto way is off depends on the 'send' feature for that symbol, while the
 * bank way has no such check here.
 */
import { K_TRACKING_CLICK_SEND_BUTTON_PRO, useFundManagement, useIsFeatureEntryAllowed } from 'modules/pro/core/public';
import { MoneyWays } from 'modules/wallet/public';
import { useTranslation } from 'packages/i18n';
import { Bank } from 'packages/icons/Bank';
import { Send } from 'packages/icons/Send';
import { navigationService } from 'packages/navigation';
import { useTracking } from 'packages/tracking';

type Props = {
  close: () => void;
  /** What the customer wants to take out; any money without it. */
  symbol?: string;
};

/** How money leaves Pro: as rupiah to a bank, or as crypto. */
export function FiatWithdrawalBottomSheet({ close, symbol }: Props) {
  const { t } = useTranslation();
  const { logEvent } = useTracking();
  const isFeatureEntryAllowed = useIsFeatureEntryAllowed();
  const { navigateToProSendAsset } = useFundManagement();
  // Changes three titles and nothing else: both descriptions and both destinations are the same
  // for rupiah, for a coin and for no symbol at all.
  const isRupiah = symbol === 'IDR';
  return (
    <MoneyWays
      close={close}
      title={t(isRupiah ? 'pro.withdraw.currency.header.bottomsheet' : 'pro.withdraw.header')}
      ways={[
        {
          Icon: Bank,
          title: t(isRupiah ? 'pro.withdraw.idr_to_bank.bottomsheet.title' : 'pro.withdraw.idr_bank.bottomsheet.title'),
          text: t('pro.withdraw.idr_bank.bottomsheet.desc'),
          // The same screen name with another `flow` would be another request: 'pro' tells it
          // where this withdrawal starts.
          onPress: () => void navigationService.navigate('WithdrawScreenV2', { flow: 'pro' }),
          testID: 'btn-withdraw-idr',
        },
        {
          Icon: Send,
          title: t(isRupiah ? 'pro.send.as_idrt.bottomsheet.title' : 'withdraw.header.send'),
          text: t('pro.send.as_idrt.bottomsheet.desc'),
          onPress: () => {
            logEvent(K_TRACKING_CLICK_SEND_BUTTON_PRO);
            navigateToProSendAsset({ symbol });
          },
          isOff: !isFeatureEntryAllowed('send', { token: symbol }),
          testID: 'btn-withdraw-crypto',
        },
      ]}
    />
  );
}
