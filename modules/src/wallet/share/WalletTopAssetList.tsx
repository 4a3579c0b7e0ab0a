/*
 * Shows the logos and codes of up to three of the given currencies, those with the highest worth
 * first, and no amounts. Until the balance list is loaded, only the caption is there.
 */
import {
  useQueryWalletBalanceList,
  type WalletBalanceListItem,
  WalletLogoV2,
  worthOfBalance,
} from 'modules/coins/public';
import { useTranslation } from 'packages/i18n';
import { Box, Text } from 'packages/tessel-ui';

const SHOWN = 3;

/**
 * A wallet whose worth is unknown counts as 0 and sinks to the end. Amounts that round to the same
 * whole rupiah tie and keep the order of the list.
 */
const inWholeRupiah = (wallet: WalletBalanceListItem) => Number(worthOfBalance(wallet)?.toFixed(0) ?? 0);

/** Which of these currencies the customer has most money in. */
export function WalletTopAssetList({ wallets }: { wallets: readonly string[] }) {
  const { t } = useTranslation();
  const { data = [] } = useQueryWalletBalanceList();
  // Filtering comes first and yields a new array, so the sort in place doesn't reorder the query's
  // own data.
  const top = data
    .filter(({ currencyGroup }) => wallets.includes(currencyGroup))
    .sort((a, b) => inWholeRupiah(b) - inWholeRupiah(a))
    .slice(0, SHOWN);
  return (
    <Box flexDirection="row" justifyContent="space-between" alignItems="center" px="m" py="s" gap="s">
      <Text variant="label12" color="inkTertiary" flexShrink={1}>
        {t('sharing.label.highest_asset')}
      </Text>
      <Box flexDirection="row" gap="s">
        {top.map(({ currencyGroup, color, logo }) => (
          <Box key={currencyGroup} flexDirection="row" alignItems="center" gap="xxxs">
            <WalletLogoV2 data={{ color, currency_group: currencyGroup, logo }} width={14} height={14} />
            <Text variant="label12" fontFamily="Inter-SemiBold">
              {currencyGroup.toUpperCase()}
            </Text>
          </Box>
        ))}
      </Box>
    </Box>
  );
}
