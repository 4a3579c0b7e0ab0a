/*
 * Shows the receipt of a transfer between two own wallets, built entirely from the route's params
 * without a request. The amount is parsed once and written twice, in the title and in a row. The
 * main button leaves through goBackOrHome, and the second opens the market that fits the
 * destination wallet, looked up in a table with one entry per wallet.
 */
import { K_TRANSFER_CONFIRM_TEST_LABEL as ids, K_PERPS_TAB_KEY, K_SPOT_TAB_KEY } from 'modules/pro/core/public';
import { composeReadablePriceBn } from 'modules/pro/shared/public';
import { LabelValue } from 'modules/shared/rows/LabelValue';
import { useCommonProps } from 'modules/shared/screen/useCommonProps';
import { useGoBackOrHome } from 'modules/shared/screen/useGoBackOrHome';
import { K_MAX_DP_WALLET } from 'packages/config/constants';
import { Switch } from 'packages/icons/Switch';
import { navigationService } from 'packages/navigation';
import { Box } from 'packages/tessel-ui';
import { formatNumber } from 'packages/utils/formatAmount';
import { readTypedAmount } from 'packages/utils/readAmount';
import { Receipt } from '../Receipt';
import { type OwnWallet, ownWallets } from './wallets';

/**
 * The params are nested one level per navigator: the stack opens ProMainScreen, which opens
 * ProMarketScreen, which is given the tab.
 */
const openProMarket = (marketTab: string) =>
  navigationService.reset('ProStack', {
    screen: 'ProMainScreen',
    params: { screen: 'ProMarketScreen', params: { marketTab } },
  });

/** Where the money can be traded now. */
const openMarketOf: Record<OwnWallet, () => unknown> = {
  // The retail market sits in another stack and takes its tab as initialTab, not marketTab. The
  // Record type makes the compiler ask for an entry here when a wallet is added to OwnWallet.
  RETAIL: () =>
    navigationService.reset('MainStack', {
      screen: 'MainScreen',
      params: { screen: 'MarketScreen', params: { initialTab: 'SPOT' } },
    }),
  PRO: () => openProMarket(K_SPOT_TAB_KEY),
  PERPS: () => openProMarket(K_PERPS_TAB_KEY),
};

/** Money has moved between two of the customer's own wallets. */
export default function TransferConfirmationScreen() {
  const { colors, route, t } = useCommonProps<'TransferConfirmationScreen'>();
  const { amount, asset, destinationWalletType, fee, recipientName, senderName } = route.params;
  const goBackOrHome = useGoBackOrHome();
  // The title and the amount row both use this value with K_MAX_DP_WALLET, so they share one limit
  // on decimals.
  const moved = readTypedAmount(amount);
  // The third element is also the React key of its row, so it has to be unique within the list.
  // The fee is shown as the text that came in, without parsing.
  const rows: [label: string, value: string, testID: string][] = [
    [t('pro.transfer.confirm.from.label'), senderName, ids.LBL_FROM],
    [t('pro.transfer.confirm.to.label'), recipientName, ids.LBL_TO],
    [
      t('pro.withdraw.tray.confirm.amount.label'),
      composeReadablePriceBn({ value: moved, decimalPlaces: K_MAX_DP_WALLET, currencyPrefix: asset }),
      ids.LBL_BALANCE,
    ],
    [t('pro.withdraw.tray.confirm.fee.label'), fee, ids.LBL_BLOCKCHAIN_FEE],
  ];
  return (
    <Receipt
      Icon={Switch}
      title={t('pro.transfer.confirm.arrive.title', { amount: formatNumber(moved, K_MAX_DP_WALLET), token: asset })}
      main={{ label: t('pro.withdraw.confirm.cta.ok'), onPress: goBackOrHome, testID: ids.BTN_OK }}
      second={{
        label: t(ownWallets[destinationWalletType].toMarket),
        // The destination decides, not the source: money moved from RETAIL to PERPS leads to the
        // perps tab.
        onPress: () => void openMarketOf[destinationWalletType](),
        testID: ids.BTN_TRADE_ON_DOVRA,
      }}
    >
      {rows.map(([label, value, testID]) => (
        <Box key={testID} testID={testID}>
          <LabelValue label={label} value={value} labelColor={colors.staticLight} isValueBold />
        </Box>
      ))}
    </Receipt>
  );
}
