/*
 * Shows the total value, the rupiah balance and the buttons to deposit and withdraw on one card.
 * Header, balance and buttons each use their own query, so none of them waits for another. A press
 * on the header or the balance leads to a wallet screen, while the buttons open bottom sheets over
 * the home. The dark theme is provided around all of it, and the parts inside take their colours
 * from there.
 */
import {
  BalanceText,
  formatRupiah,
  TotalAssetValueHeader,
  useQueryBalanceWallet,
  useQueryWallet,
} from 'modules/coins/public';
import { Kawung } from 'modules/shared/Kawung';
import { TopUpBottomSheet, WithdrawBottomSheet } from 'modules/wallet/public';
import { useTranslation } from 'packages/i18n';
import { ChevronRight, Deposit, Withdraw } from 'packages/icons';
import { navigationService } from 'packages/navigation';
import { hasNoAnswer } from 'packages/network';
import {
  BottomSheetService,
  Box,
  Button,
  darkTheme,
  TesselUIThemeProvider,
  Text,
  TouchableOpacity,
  useTheme,
} from 'packages/tessel-ui';
import { useTracking } from 'packages/tracking';
import { K_TRACKING_DOVRA_CLICK_DEPOSIT, K_TRACKING_DOVRA_CLICK_WITHDRAW } from 'packages/tracking/events';

/**
 * Shared by both buttons so that they stay equal in size. The const assertion keeps 'label12' a
 * literal type, where a plain object would widen it to string.
 */
const small = { height: 35, textProps: { variant: 'label12' }, iconProps: { width: 16, height: 16 } } as const;

/** What the customer's money is worth, and the ways in and out. Dark in both themes. */
export const AssetValueCard = () => (
  <TesselUIThemeProvider theme={darkTheme}>
    <Box bg="staticDarkSubduedProduct" borderRadius="l" overflow="hidden">
      <Kawung from="right" color="staticLight" opacity={0.15} />
      <TotalAssetValueHeader
        px="l"
        pt="l"
        pb="m"
        icon={<Onward testID="btn-asset-value" />}
        onPressTitle={() => void navigationService.navigate('WalletScreen')}
      />
      <Box height={1} mx="l" bg="staticLight" opacity={0.14} />
      <Box flexDirection="row" flexWrap="wrap" alignItems="center" gap="s" px="l" pt="m" pb="l">
        <RupiahBalance />
        <Ways />
      </Box>
    </Box>
  </TesselUIThemeProvider>
);

/**
 * A component of its own because useTheme has to run below the provider: called in AssetValueCard
 * itself, it would get the theme from outside the card. The arrow is hidden from screen readers,
 * as the press belongs to what surrounds it.
 */
function Onward({ testID }: { testID?: string }) {
  const { colors } = useTheme();
  return <ChevronRight width={14} height={14} color={colors.inkTertiary} testID={testID} aria-hidden />;
}

/**
 * Starts from a width of 96 and grows into what the buttons leave. The row around it wraps, so the
 * buttons move below when both no longer fit. Without data BalanceText gets no figure, and isError
 * tells it a failed query from one that is still loading.
 */
function RupiahBalance() {
  const { t } = useTranslation();
  const balance = useQueryBalanceWallet({ currencyGroup: 'IDR' });
  return (
    <TouchableOpacity
      flexGrow={1}
      flexShrink={1}
      flexBasis={96}
      hitSlop={8}
      onPress={() => void navigationService.navigate('WalletDetailScreen', { currencyGroup: 'IDR' })}
    >
      <Box flexDirection="row" alignItems="center" gap="xxxs">
        <Text variant="label12" color="inkTertiary" testID="lbl-rupiah-balance">
          {t('retail.home.rupiah_balance.label')}
        </Text>
        <Onward />
      </Box>
      <BalanceText
        enableObfuscation
        variant="label14"
        fontFamily="Inter-Medium"
        mt="xxxs"
        isError={hasNoAnswer(balance)}
        testID="lbl-asset-wallet"
      >
        {balance.data && formatRupiah(balance.data.amount)}
      </BalanceText>
    </TouchableOpacity>
  );
}

function Ways() {
  const { t } = useTranslation();
  const { logEvent } = useTracking();
  // Used just for the wallet's name in the event. Before the wallet is known the event goes out
  // without a name, and the sheet opens all the same.
  const rupiah = useQueryWallet({ currencyGroup: 'IDR' });
  // Called while rendering, it returns the handler that runs on the press. The event is logged
  // first, then the sheet is shown with the close function it needs to put itself away.
  const open = (event: string, Sheet: typeof TopUpBottomSheet) => () => {
    logEvent(event, { walletName: rupiah?.name });
    void BottomSheetService.show({ renderContent: ({ close }) => <Sheet close={close} /> });
  };
  return (
    <Box flexDirection="row" gap="xs">
      <Button
        {...small}
        buttonColor="staticLight"
        textColor="primaryPrimary"
        Icon={Deposit}
        onPress={open(K_TRACKING_DOVRA_CLICK_DEPOSIT, TopUpBottomSheet)}
        testID="btn-deposit"
      >
        {t('wallet_card.button.deposit')}
      </Button>
      <Button
        {...small}
        variant="secondary"
        textColor="staticLight"
        borderColor="inkTertiary"
        Icon={Withdraw}
        onPress={open(K_TRACKING_DOVRA_CLICK_WITHDRAW, WithdrawBottomSheet)}
        testID="btn-withdraw"
      >
        {t('wallet_card.button.withdraw')}
      </Button>
    </Box>
  );
}
