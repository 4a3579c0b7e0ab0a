import { SheetMessage } from 'packages/components/SheetMessage';
import { useTranslation } from 'packages/i18n';
import { navigationService } from 'packages/navigation';
import { endTask } from 'packages/navigation/endTask';
import { Button } from 'packages/tessel-ui';
import { formatNumber } from 'packages/utils/formatAmount';
import { readDecimalText } from 'packages/utils/readAmount';
import { Confetti } from './Confetti';
import type { Amount } from './useMutateCouponRedeem';

/** What is said of a reward, and where it lies, by the wallet that it went to. */
const wallets = {
  RETAIL: {
    title: 'reward.voucher.success.title',
    inRupiah: 'reward.voucher.token_rp_success.desc',
    inCoins: 'reward.voucher.token_success.desc',
    cta: 'reward.voucher.success.cta_wallet',
    open: () => navigationService.replace('WalletScreen'),
  },
  PRO: {
    title: 'reward.voucher.success.title',
    inRupiah: 'reward.voucher.pro.token_rp_success.desc',
    inCoins: 'reward.voucher.pro.token_success.desc',
    cta: 'reward.pro.claim.cta',
    // It logs the customer in to Pro on the way.
    open: () => navigationService.replace('ProSplashScreen', { feature: 'wallet' }),
  },
  WEB3: {
    title: 'reward.web3.claim.success.title',
    inRupiah: 'reward.web3.claim.rp_success.desc',
    inCoins: 'reward.web3.claim.success.desc',
    cta: 'reward.web3.claim.cta',
    open: () => navigationService.replace('W3WMainScreen'),
  },
};

type Props = {
  amountInCoin?: Amount;
  amountInIdr?: Amount;
  close: () => void;
  /** In the exchange's own words, even if it has none. */
  title?: string;
  description?: string;
  tokenName: string;
  walletType?: string;
};

export function VoucherSuccessRedeemedBottomSheet(props: Props) {
  const { amountInCoin, amountInIdr, close, title, description, tokenName, walletType = '' } = props;
  const { t } = useTranslation();
  const isWeb3 = walletType === 'WEB3';
  const wallet = walletType in wallets ? wallets[walletType as keyof typeof wallets] : wallets.RETAIL;
  const [coins, rupiah] = [readDecimalText(amountInCoin), readDecimalText(amountInIdr)];
  // Where both are told, the coins are what the customer finds in the wallet.
  const [amount, words] = coins?.gt(0) ? [coins, wallet.inCoins] : [rupiah, wallet.inRupiah];
  const describe = () =>
    amount?.gt(0)
      ? t(words, { amount: formatNumber(amount), [isWeb3 ? 'currency' : 'token_name']: tokenName.toUpperCase() })
      : t('reward.voucher.success.desc');

  const leave = (open: () => unknown) => () => {
    close();
    // The code has done its work: no way back leads to it.
    void endTask().then(open);
  };
  const explore = leave(() => navigationService.resetWithHomeScreen('RewardScreen', { type: 'available' }));
  return (
    <SheetMessage image={<Confetti />} title={title ?? t(wallet.title)} text={description ?? describe()}>
      <Button onPress={leave(wallet.open)} testID="btn-open-wallet">
        {t(wallet.cta)}
      </Button>
      <Button variant="text-button" onPress={isWeb3 ? close : explore} testID="btn-explore-rewards">
        {t(isWeb3 ? 'referral_v2.commission_summary.card.cta.close' : 'reward.voucher.success.cta_explore')}
      </Button>
    </SheetMessage>
  );
}
