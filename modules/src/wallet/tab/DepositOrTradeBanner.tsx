/*
 * Offers a customer without coins one next step, a deposit or a first trade. The balances from the
 * query go through nextStepOf, whose answer is a key of the steps table; that entry supplies the
 * drawing, the translation keys, both tracking events and the route behind the button.
 */
import { useQueryWalletBalanceValues } from 'modules/coins/public';
import { useKYCGuardCallback } from 'modules/identity/public';
import type { WalletBalanceValue } from 'packages/account/holdings';
import { useTranslation } from 'packages/i18n';
import { navigationService } from 'packages/navigation';
import { Box, Button, Text } from 'packages/tessel-ui';
import { useTracking } from 'packages/tracking';
import {
  K_TRACKING_DOVRA_PAGE_WALLET_CLICK_EMPTY_DEPOSIT_STATE,
  K_TRACKING_DOVRA_PAGE_WALLET_CLICK_EMPTY_TRADE_STATE,
  K_TRACKING_DOVRA_PAGE_WALLET_VIEW_EMPTY_DEPOSIT_STATE,
  K_TRACKING_DOVRA_PAGE_WALLET_VIEW_EMPTY_TRADE_STATE,
} from 'packages/tracking/events';
import { useViewEvent } from 'packages/tracking/useViewEvent';
import { readDecimalText } from 'packages/utils/readAmount';
import { CryptoIcon, MoneyIcon } from './drawings';

const steps = {
  deposit: {
    Drawing: MoneyIcon,
    title: 'wallet.title.empty.pre_deposit',
    text: 'wallet.desc.empty.pre_deposit',
    button: 'wallet.cta.empty.pre_deposit',
    viewEvent: K_TRACKING_DOVRA_PAGE_WALLET_VIEW_EMPTY_DEPOSIT_STATE,
    clickEvent: K_TRACKING_DOVRA_PAGE_WALLET_CLICK_EMPTY_DEPOSIT_STATE,
    route: 'TopupRecentScreen',
  },
  trade: {
    Drawing: CryptoIcon,
    title: 'wallet.title.empty.post_deposit',
    text: 'wallet.desc.empty.post_deposit',
    button: 'wallet.cta.empty.post_deposit',
    viewEvent: K_TRACKING_DOVRA_PAGE_WALLET_VIEW_EMPTY_TRADE_STATE,
    clickEvent: K_TRACKING_DOVRA_PAGE_WALLET_CLICK_EMPTY_TRADE_STATE,
    route: 'MarketScreen',
  },
} as const;

/** What somebody without coins can do next. */
export function nextStepOf(holdings: WalletBalanceValue[]): keyof typeof steps | undefined {
  // An amount that can't be read as a decimal counts as something held, because the missing result
  // falls back to false. BTC 'soon' therefore hides the banner rather than telling a possible
  // owner of coins to deposit.
  const isNothing = ({ amount }: WalletBalanceValue) => readDecimalText(amount)?.isZero() ?? false;
  const rupiah = holdings.find(({ currencyGroup }) => currencyGroup === 'IDR');
  // Compares by reference with the IDR entry found above; without such an entry, every holding is
  // looked at as a coin.
  if (holdings.some((holding) => holding !== rupiah && !isNothing(holding))) return undefined;
  // IDR '0.00' beside BTC '0.00000000' gives 'deposit', IDR '10000' beside BTC '0' gives 'trade'.
  return holdings.length === 0 || (rupiah && isNothing(rupiah)) ? 'deposit' : 'trade';
}

/** Shows somebody without coins their next step; nothing as long as it isn't known what they hold. */
export function DepositOrTradeBanner() {
  const { data: holdings } = useQueryWalletBalanceValues();
  // An empty list is truthy and still reaches nextStepOf, which answers 'deposit'; just missing
  // data stops here.
  const step = holdings && nextStepOf(holdings);
  // The key remounts the banner when the step changes, so the hooks of the trade step start afresh
  // instead of keeping state from the deposit step.
  return step ? <BaseDepositOrTradeBanner key={step} type={step} /> : null;
}

function BaseDepositOrTradeBanner({ type }: { type: keyof typeof steps }) {
  const { t } = useTranslation();
  const { logEvent } = useTracking();
  const { withKYCGuard } = useKYCGuardCallback();
  const { Drawing, title, text, button, viewEvent, clickEvent, route } = steps[type];
  useViewEvent(viewEvent);
  // Handed to the KYC guard and not to the button itself, so the click event and the navigation
  // both wait until the guard calls it.
  const go = () => {
    logEvent(clickEvent);
    void navigationService.navigate(route);
  };
  return (
    <Box flexDirection="row" gap="m" px="m">
      <Drawing width={60} height={60} />
      <Box flex={1} alignItems="flex-start">
        <Text variant="label14" fontFamily="Inter-SemiBold">
          {t(title)}
        </Text>
        <Text variant="label12" color="inkSecondary" mt="xxxs" mb="s">
          {t(text)}
        </Text>
        <Button variant="secondary" minWidth={130} onPress={withKYCGuard(go)} testID={`btn-empty-${type}`}>
          {t(button)}
        </Button>
      </Box>
    </Box>
  );
}
