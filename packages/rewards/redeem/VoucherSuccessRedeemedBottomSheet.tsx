import { SheetMessage } from 'packages/components/SheetMessage';
import { useTranslation } from 'packages/i18n';
import { navigationService } from 'packages/navigation';
import { endTask } from 'packages/navigation/endTask';
import { Button } from 'packages/tessel-ui';
import { Confetti } from './Confetti';
import { describeReward, type Reward, walletOf } from './rewardText';

/** The way to a reward, by the wallet that it went to. */
const wallets = {
  RETAIL: {
    title: 'reward.voucher.success.title',
    cta: 'reward.voucher.success.cta_wallet',
    open: () => navigationService.replace('WalletScreen'),
  },
  PRO: {
    title: 'reward.voucher.success.title',
    cta: 'reward.pro.claim.cta',
    // It logs the customer in to Pro on the way.
    open: () => navigationService.replace('ProSplashScreen', { feature: 'wallet' }),
  },
  WEB3: {
    title: 'reward.web3.claim.success.title',
    cta: 'reward.web3.claim.cta',
    open: () => navigationService.replace('W3WMainScreen'),
  },
};

type Props = Reward & {
  close: () => void;
  /** In the exchange's own words, even if it has none. */
  title?: string;
};

export function VoucherSuccessRedeemedBottomSheet({ close, title, ...reward }: Props) {
  const { t } = useTranslation();
  const place = walletOf(reward);
  const isWeb3 = place === 'WEB3';
  const wallet = wallets[place];

  const leave = (open: () => unknown) => () => {
    close();
    // The code has done its work: no way back leads to it.
    void endTask().then(open);
  };
  const explore = leave(() => navigationService.resetWithHomeScreen('RewardScreen', { type: 'available' }));
  return (
    <SheetMessage image={<Confetti />} title={title ?? t(wallet.title)} text={describeReward(reward)}>
      <Button onPress={leave(wallet.open)} testID="btn-open-wallet">
        {t(wallet.cta)}
      </Button>
      <Button variant="text-button" onPress={isWeb3 ? close : explore} testID="btn-explore-rewards">
        {t(isWeb3 ? 'referral_v2.commission_summary.card.cta.close' : 'reward.voucher.success.cta_explore')}
      </Button>
    </SheetMessage>
  );
}
