/*
 * Draws one trade as a row with a heading and three columns: price, amount of the coin and amount
 * in rupiah. The direction is worked out first, since the title, the colour and the side each
 * amount is read from depend on it. Pressing the row opens the transaction's detail screen, and a
 * successful trade may also carry a button that opens a sheet for sharing. The wallets serve to
 * find the coin's logo and colour.
 */
import { BalanceText, FormattedBalanceText, useQueryWallets, WalletLogoV2 } from 'modules/coins/public';
import type { TransactionRecord } from 'modules/records/public';
import {
  getAmountNumber,
  getTradedCurrencyGroup,
  getTradingWalletNonIDR,
  getTransactionTradingDirection,
} from 'modules/records/public';
import { useTranslation } from 'packages/i18n';
import { ChevronRight, ShareAlternative } from 'packages/icons';
import { navigationService } from 'packages/navigation';
import { BottomSheetService, Box, IconButton, Text, TouchableHighlight, useTheme } from 'packages/tessel-ui';
import { memo, type ReactNode } from 'react';
import { TransactionDetailShareBottomSheet } from '../share/TransactionDetailShareBottomSheet';

/**
 * Looked up by kind and then by direction, so a limit order to sell reads
 * titles.trading_limit_order.SELL.
 */
const titles = {
  trading_limit_order: { BUY: 'trading_summary.limit_buy.entry', SELL: 'trading_summary.limit_sell.entry' },
  trading: { BUY: 'trade.order_type.label.instant_buy.title', SELL: 'trade.order_type.label.instant_sell.title' },
};
/**
 * A status without an entry, such as 'success', gives undefined and so no badge.
 */
const badges: Record<string, string | undefined> = {
  failed: 'history.status.failed',
  canceled: 'transaction.unstake.cancelled_without_time',
};

/**
 * isShowTransactionShare changes the layout of every row, but the button itself appears just for
 * trades whose status is 'success'.
 */
type Props = { transaction: TransactionRecord; isShowTransactionShare: boolean };

/** One trade: what, at which price, how much. */
export const TradingHistoryTransactionItem = memo(function TradingHistoryTransactionItem({
  transaction,
  isShowTransactionShare,
}: Props) {
  const { t } = useTranslation();
  const { colors } = useTheme();
  const { data: wallets } = useQueryWallets(true);
  const direction = getTransactionTradingDirection(transaction);
  // A record without a direction takes no place in the list. The check stands after the hooks,
  // which must run in the same order on each render.
  if (!direction) return null;

  const isBuy = direction === 'BUY';
  // May be missing, for one while the wallets load. The logo then goes without picture and colour,
  // but keeps the code, which is read from the transaction itself.
  const coin = getTradingWalletNonIDR(wallets, transaction);
  const code = getTradedCurrencyGroup(transaction);
  // Anything that isn't a limit order is titled as an instant trade.
  const kind = transaction.transaction_type === 'trading_limit_order' ? 'trading_limit_order' : 'trading';
  const badge = badges[transaction.status];
  // The customer pays with one side and is paid out in the other. Buying 0.001 BTC for Rp 50,000
  // reads the coins from PAYOUT and the rupiah from PAY; selling them swaps the two.
  const coins = getAmountNumber(transaction, 'total_amount', isBuy ? 'PAYOUT' : 'PAY');
  const rupiah = getAmountNumber(transaction, 'total_amount', isBuy ? 'PAY' : 'PAYOUT');

  const share = () =>
    void BottomSheetService.show({
      renderContent: () => <TransactionDetailShareBottomSheet transaction={transaction} />,
    });
  // With sharing on, the heading keeps free space at its right, because the share button is laid
  // over that corner and would otherwise cover the chevron or a long title. With sharing off, a
  // stretching box pushes the chevron to the edge instead. A missing price is written as 0. The
  // two amounts can be hidden, while the price, which tells nothing of the customer's holdings,
  // stays readable.
  return (
    <Box borderBottomWidth={1} borderColor="outline">
      <TouchableHighlight
        borderRadius="none"
        px="m"
        py="s"
        gap="s"
        onPress={() =>
          void navigationService.navigate('TransactionDetailScreen', {
            transaction,
            transactionId: transaction.transaction_id,
          })
        }
      >
        <Box
          flexDirection="row"
          alignItems="center"
          gap="xs"
          minHeight={24}
          pr={isShowTransactionShare ? 'xxxl' : 'none'}
        >
          <WalletLogoV2 data={{ logo: coin?.logo, color: coin?.color, currency_group: code }} width={18} height={18} />
          <Text flexShrink={1} fontFamily="Inter-SemiBold" color={isBuy ? 'productPrimary' : 'alertDanger'}>
            {t(titles[kind][direction])}
          </Text>
          {badge && (
            <Box bg="subduedDanger" borderRadius="xxs" px="xxs">
              <Text variant="label12" color="inkDanger" fontFamily="Inter-SemiBold">
                {t(badge)}
              </Text>
            </Box>
          )}
          {!isShowTransactionShare && <Box flex={1} />}
          <ChevronRight width={18} height={18} color={colors.inkTertiary} aria-hidden />
        </Box>
        <Box flexDirection="row" gap="s">
          <Column label={t('market.price.pill')}>
            <FormattedBalanceText variant="label12" prefix="Rp" type="IDR" value={transaction.final_price ?? '0'} />
          </Column>
          <Column label={`${t('trading_summary.amount.label')} (${code})`}>
            <FormattedBalanceText enableObfuscation variant="label12" type="crypto" value={coins?.toFixed()} />
          </Column>
          <Column label={t('trading_summary.transaction_amount.label')} isLast>
            <BalanceText enableObfuscation variant="label12">
              {`Rp ${rupiah?.toFormat() ?? ''}`}
            </BalanceText>
          </Column>
        </Box>
      </TouchableHighlight>
      {isShowTransactionShare && transaction.status === 'success' && (
        // Beside the row and not in it: a press on one is none on the other.
        <Box position="absolute" top={6} right={8}>
          <IconButton variant="icon-20" accessibilityLabel={t('general.label.share_image')} onPress={share}>
            <ShareAlternative width={20} height={20} color={colors.inkSecondary} />
          </IconButton>
        </Box>
      )}
    </Box>
  );
});

/**
 * The columns share the width equally whatever they hold, so they line up from row to row. The
 * last one leans on the right edge.
 */
const Column = ({ label, isLast, children }: { label: string; isLast?: boolean; children: ReactNode }) => (
  <Box flex={1} gap="xxxs" alignItems={isLast ? 'flex-end' : 'flex-start'}>
    <Text variant="label12" color="inkSecondary">
      {label}
    </Text>
    {children}
  </Box>
);
