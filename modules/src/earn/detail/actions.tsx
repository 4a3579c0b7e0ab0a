/*
 * Supplies the buttons at the foot of the flexible and the locked earn pages. Both components
 * fetch their product's information, pass its minimum to useWithBalance, and give way to a
 * maintenance notice when the product says so. The hook wraps an action in a balance check: it
 * runs the action, offers a purchase in a bottom sheet, or reports that the balance could not be
 * loaded. Withdrawing skips that hook, since it depends on what is already in earn.
 */
import { formatRupiah, useQueryBalanceWallet, useQueryMarketTickers } from 'modules/wallet/public';
import { SheetMessage } from 'packages/components/SheetMessage';
import { useTranslation } from 'packages/i18n';
import { navigationService } from 'packages/navigation';
import { hasNoAnswer } from 'packages/network';
import { BottomSheetService, Box, Button, MarkedText, SnackbarService, Text } from 'packages/tessel-ui';
import { bn } from 'packages/utils/bn';
import { formatNumber } from 'packages/utils/formatAmount';
import type { EarnProductType } from '../api';
import { useQueryEarnBalances } from '../balances';
import { useFlexiEarnWalletInformation, useLockedEarnWalletInformation } from '../products';

type Props = { currencyGroup: string };

function Maintenance({ title, text }: { title: string; text: string }) {
  return (
    <Box px="m" py="m" alignItems="center" borderTopWidth={1} borderColor="outline">
      <Text variant="label14" fontFamily="Inter-SemiBold">
        {title}
      </Text>
      <Text variant="label12" color="inkSecondary" textAlign="center">
        {text}
      </Text>
    </Box>
  );
}

/** Runs an action only for who has something of the coin; the others learn how to get some. */
function useWithBalance({ currencyGroup, minBalance }: Props & { minBalance: string }) {
  const { t } = useTranslation();
  // This is the balance of the coin in the wallet, apart from what lies in earn, which
  // FlexibleActions reads through its own query.
  const balance = useQueryBalanceWallet({ currencyGroup });
  // The price serves the text of the purchase sheet alone, so one answer is enough and refetching
  // is turned off. An empty or missing answer leaves ticker undefined.
  const { data: [ticker] = [] } = useQueryMarketTickers({ currencyGroup, enableRefetch: false });
  const available = balance.data?.amount;
  // A minimum of 0.0001 at a price of 1,500,000,000 gives 150,000, rounded to whole rupiah. Until
  // a ticker is there the sheet shows the loading text in place of the amount.
  const worth = ticker ? formatRupiah(bn(minBalance).times(ticker.latestPrice).dp(0)) : t('loading.general');
  // The sheet's content is built from the values of the render in which the button was pressed.
  // minBalance fills the text here and has no part in deciding whether the sheet opens.
  const offerPurchase = () =>
    void BottomSheetService.show({
      renderContent: ({ close }) => (
        <SheetMessage
          title={t('earn.top_up.no_balance.popup.title', { currency: currencyGroup })}
          detail={
            <MarkedText
              i18nKey="earn.insufficient_balance.bottom_sheet.desc"
              values={{ amount: formatNumber(minBalance), currency: currencyGroup, fiat: worth }}
              marks={['plain', 'strong']}
              textAlign="center"
              mt="xs"
            />
          }
        >
          <Button
            onPress={() => {
              // The sheet closes before the market page is pushed, so that it does not stay open
              // over the new page.
              close();
              void navigationService.push('MarketDetailScreen', { currencyGroup });
            }}
          >
            {t('earn.top_up.no_balance.popup.cta1', { currency: currencyGroup })}
          </Button>
          <Button variant="text-button" onPress={close}>
            {t('earn.top_up.no_balance.popup.cta2')}
          </Button>
        </SheetMessage>
      ),
    });
  // Loading ends when an amount is known or the query has ended without an answer. In the second
  // case the button has to become pressable again, because pressing it is what starts another
  // attempt.
  return {
    isLoading: available === undefined && !hasNoAnswer(balance),
    run: (action: () => void) => {
      // An unknown amount must be told apart from zero: treating it as zero would offer a purchase
      // to a customer who may well hold the coin. The press therefore starts a refetch and shows
      // an error; the action is not resumed afterwards, so the customer presses again.
      if (available === undefined) {
        void balance.refetch();
        return void SnackbarService.show({
          type: 'danger',
          description: t('general.error.failed_to_load_balance'),
        });
      }
      // Whatever lies above zero lets the action through, even an amount below minBalance. With
      // 0.00001 available and a minimum of 0.0001 the action still runs.
      return bn(available).gt(0) ? action() : offerPurchase();
    },
  };
}

export function FlexibleActions({ currencyGroup }: Props) {
  const { t } = useTranslation();
  const { data: flexible } = useFlexiEarnWalletInformation(currencyGroup);
  const { data: balances } = useQueryEarnBalances(currencyGroup);
  // The hook stands above the maintenance return because React needs the same hooks in the same
  // order on every render. Until the product information arrives the minimum is '0'.
  const { isLoading, run } = useWithBalance({ currencyGroup, minBalance: String(flexible?.minBalance ?? '0') });
  if (flexible?.isMaintenance) {
    const named = { tokenType: currencyGroup };
    return <Maintenance title={t('earn.maintenance.title', named)} text={t('earn.maintenance.desc', named)} />;
  }
  // Looks at the flexible part of the earn balance and leaves locked amounts out, so a customer
  // with locked holdings alone gets the snackbar.
  const withdraw = () => {
    // A missing flexible part counts as 0. The button is disabled until balances exist, so this
    // fallback covers an answer without that part and not a pending query.
    if (bn(balances?.data_flexible?.balance ?? 0).gt(0)) {
      return void navigationService.push('EarnWalletWithdrawScreen', { currencyGroup });
    }
    void SnackbarService.show({ description: t('earn.snackbar.no_balance') });
  };
  return (
    <Box flexDirection="row" gap="s" px="m" py="s" borderTopWidth={1} borderColor="outline">
      <Button
        containerProps={{ flex: 1 }}
        loading={isLoading}
        onPress={() => run(() => void navigationService.push('EarnWalletTopupScreen', { currencyGroup }))}
        testID="btn-earn-topup"
      >
        {t('earn.flexi.cta.top_up')}
      </Button>
      <Button
        variant="secondary"
        containerProps={{ flex: 1 }}
        disabled={!balances}
        onPress={withdraw}
        testID="btn-earn-withdraw"
      >
        {t('wallet_card.button.withdraw')}
      </Button>
    </Box>
  );
}

/**
 * Offers one action, creating a locked position. preferredTenor is passed on to the top-up page
 * untouched and may be undefined.
 */
export function LockedActions({ currencyGroup, preferredTenor }: Props & { preferredTenor?: EarnProductType }) {
  const { t } = useTranslation();
  const { data: locked } = useLockedEarnWalletInformation(currencyGroup);
  // The minimum comes from the first locked product in the order received, not from the smallest
  // of them. An empty list or a pending answer gives '0'.
  const least = String(locked?.lockedEarns[0]?.data.min_acquiring_balance ?? '0');
  const { isLoading, run } = useWithBalance({ currencyGroup, minBalance: least });
  if (locked?.isMaintenance) {
    const title = t('earn.locked.maintenance.title', { currency: currencyGroup });
    return <Maintenance title={title} text={t('earn.locked.maintenance.desc')} />;
  }
  return (
    <Box px="m" py="s" borderTopWidth={1} borderColor="outline">
      <Button
        loading={isLoading}
        onPress={() =>
          run(() => void navigationService.push('EarnWalletLockedTopupScreen', { currencyGroup, preferredTenor }))
        }
        testID="btn-earn-lock"
      >
        {t('earn.locked.create.cta')}
      </Button>
    </Box>
  );
}
