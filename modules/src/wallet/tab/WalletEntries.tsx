/*
 * Draws a row of three buttons that lead to the orders, the transaction history and the allocation
 * of the wallet. They share the frame of Entry; the two with just an icon carry an accessibility
 * label in place of a visible text, while the order button stretches over the remaining width.
 * That one alone queries data and logs its press.
 */
import { useQueryLimitOrderGlobalSummary } from 'modules/trade/public';
import { useTranslation } from 'packages/i18n';
import { ChevronRight, PieChart, PriceChartUp, TransactionHistory } from 'packages/icons';
import { navigationService } from 'packages/navigation';
import { Box, Text, TouchableHighlight, useTheme } from 'packages/tessel-ui';
import type { TouchableHighlightProps } from 'packages/tessel-ui/touchables/TouchableHighlight';
import { useTracking } from 'packages/tracking';
import { K_TRACKING_DOVRA_PAGE_WALLET_CLICK_SEMUA_ORDER_SECTION } from 'packages/tracking/events';

/**
 * The props are spread last, so a caller can add to these defaults or override them. The minimum
 * of 48 by 48 keeps an entry with nothing but an icon large enough to tap.
 */
const Entry = (props: TouchableHighlightProps) => (
  <TouchableHighlight
    flexDirection="row"
    alignItems="center"
    justifyContent="center"
    minHeight={48}
    minWidth={48}
    bg="canvasPrimary"
    borderWidth={1}
    borderColor="canvasOutline"
    borderRadius="s"
    {...props}
  />
);

/** From the wallet to what goes on in it: open orders, past transactions, and how it is made up. */
export function WalletEntries() {
  const { t } = useTranslation();
  const { colors } = useTheme();
  return (
    <Box flexDirection="row" gap="xs" px="m">
      <WalletOrderEntryPoint />
      <Entry
        onPress={() => void navigationService.navigate('TransactionHistoryScreen')}
        accessibilityLabel={t('wallet.transaction_history.label')}
        testID="icon-transaction-history"
      >
        <TransactionHistory color={colors.inkPrimary} />
      </Entry>
      <Entry
        onPress={() => void navigationService.navigate('WalletBalanceAllocationScreen')}
        accessibilityLabel={t('wallet.asset_allocation.label')}
        testID="icon-asset-allocation"
      >
        <PieChart color={colors.inkPrimary} />
      </Entry>
    </Box>
  );
}

function WalletOrderEntryPoint() {
  const { t } = useTranslation();
  const { colors } = useTheme();
  const { logEvent } = useTracking();
  // Undefined until the summary has arrived. Both that and 0 leave the count out below, so '0
  // Order' isn't shown. The ternary with null matters there: with && a count of 0 would end up as
  // bare text outside a Text, which React Native doesn't allow.
  const count = useQueryLimitOrderGlobalSummary().data?.open_order_count;
  return (
    <Entry
      flex={1}
      gap="xxs"
      px="s"
      onPress={() => {
        // Not awaited, so the event is logged without waiting for the navigation to finish.
        void navigationService.navigate('WalletOrderScreen');
        logEvent(K_TRACKING_DOVRA_PAGE_WALLET_CLICK_SEMUA_ORDER_SECTION);
      }}
    >
      <PriceChartUp width={18} height={18} color={colors.inkPrimary} />
      <Text variant="label14" fontFamily="Inter-SemiBold" flex={1}>
        {t('wallet.all_orders.header')}
      </Text>
      {count ? (
        <Text
          variant="label14"
          fontFamily="Inter-SemiBold"
          color="productPrimary"
          flexShrink={0}
        >{`${count} Order`}</Text>
      ) : null}
      <ChevronRight width={16} height={16} color={colors.inkTertiary} />
    </Entry>
  );
}
