/*
 * Leads from a top-up to the exchange's send screen, with the customer's own web3 wallet as the
 * receiver, and tells when there is not enough to send. The hook takes the user and the address
 * lookup from their stores while rendering; the lookup itself runs when the returned function is
 * called with a chain type.
 */
import { useW3WStore } from 'modules/web3-wallet/core/public';
import { useAuth } from 'packages/auth';
import { SheetMessage } from 'packages/components/SheetMessage';
import { K_MAX_DP_WALLET } from 'packages/config/constants';
import { useTranslation } from 'packages/i18n';
import { navigationService } from 'packages/navigation';
import { BottomSheetService, Button } from 'packages/tessel-ui';
import { bn } from 'packages/utils/bn';
import type { OnNetwork } from './retailTokens';

/** Nobody can send less than that. */
export const getIsZeroBalance = (balance: string): boolean => !bn(balance).dp(K_MAX_DP_WALLET).gt(0);

/** Sends from the exchange to the customer's own web3 wallet, and ends there. */
export function useTopUpNavigationHelper() {
  const { user } = useAuth();
  const getWalletAddress = useW3WStore(({ W3WID }) => W3WID.getWalletAddress);
  return {
    navigateTopUpFromRetail({ chainType, ...onNetwork }: OnNetwork & { chainType: string }) {
      const address = getWalletAddress(chainType);
      // Without an address for that chain type there is nowhere to send to: no screen opens, and
      // the caller gets no sign of it.
      if (!address) return;
      // The law asks who stands behind the address: the customer.
      const { full_name: fullName = '', address: residentialAddress = '' } = user?.kyc_data ?? {};
      // A customer without `kyc_data` still gets here, with empty text for the name and the home
      // address.
      void navigationService.navigate('SendAmountScreen', {
        ...onNetwork,
        address,
        fullName,
        residentialAddress,
        isSendToWeb3Wallet: true,
        shouldNavigateToWeb3AfterSuccess: true,
      });
    },
  };
}

export const tellTopUpNotEnough = (currency: string) =>
  void BottomSheetService.show({
    // The service hands over `close`, so the button can end the sheet without knowing who opened
    // it.
    renderContent: ({ close }) => <BottomSheetTopupNotEnoughBalance currency={currency} onPress={close} />,
  });

function BottomSheetTopupNotEnoughBalance({ currency, onPress }: { currency: string; onPress: () => void }) {
  const { t } = useTranslation();
  return (
    <SheetMessage
      title={t('web3.topup.not_enough.bottomsheet.title')}
      text={t('web3.topup.not_enough.bottomsheet.desc', { currency, exchange_source: 'Dovra' })}
    >
      <Button onPress={onPress}>{t('web3.topup.not_enough.bottomsheet.cta')}</Button>
    </SheetMessage>
  );
}
