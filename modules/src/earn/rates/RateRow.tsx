/*
 * Draws one row of the rate table: the asset on the left, its rate on the right and, for the
 * flexible product, the balance up to which that rate holds. Name and logo come from the wallet
 * that belongs to the asset's code, while the figures come from the rate passed in.
 */
import { useQueryWallet, WalletLogo } from 'modules/coins/public';
import { useTranslation } from 'packages/i18n';
import { Box, Text } from 'packages/tessel-ui';
import { bn } from 'packages/utils/bn';
import { formatNumber } from 'packages/utils/formatAmount';
import { memo } from 'react';
import { PromoBadge, Rate } from './Rate';
import type { EarnRate } from './rateTable';

type Props = { rate: EarnRate; isFlexible: boolean };

/** What an asset earns, and up to which balance. */
export const RateRow = memo(function RateRow({ rate, isFlexible }: Props) {
  // Upper case for the wallet lookup as well as for the text, so "btc" and "BTC" give the same
  // row.
  const code = rate.asset_name.toUpperCase();
  // Without a wallet the code stands in for the name, and the logo's box stays empty but keeps its
  // width, so the texts still line up.
  const wallet = useQueryWallet({ currencyGroup: code });
  return (
    <Box flexDirection="row" alignItems="center" gap="m" minHeight={64} px="m" py="s">
      <Box width={32} height={32}>
        {wallet && <WalletLogo wallet={wallet} />}
      </Box>
      <Box flexGrow={1} flexShrink={1}>
        <Box flexDirection="row" alignItems="center" gap="xxs">
          <Text fontFamily="Inter-SemiBold" numberOfLines={1} flexShrink={1}>
            {wallet?.name ?? code}
          </Text>
          {rate.is_promo && <PromoBadge />}
        </Box>
        <Text variant="label12" color="inkTertiary">
          {code}
        </Text>
      </Box>
      <Box alignItems="flex-end" flexShrink={0} maxWidth="60%">
        <Rate isPromo={rate.is_promo}>{formatNumber(rate.percentage)}</Rate>
        {isFlexible && <Limit {...rate} currency={code} />}
      </Box>
    </Box>
  );
});

/**
 * Only flexible rows show this.
 */
function Limit({ max_allowed_balance, percentage_above_limit, currency }: EarnRate & { currency: string }) {
  const { t } = useTranslation();
  const named = { currency, amount: bn(max_allowed_balance).toFormat() };
  // A rate above 0 beyond the limit selects the text that names both limit and rate; with 0 the
  // text names the limit alone.
  const above = bn(percentage_above_limit);
  return (
    <Text variant="label12" color="inkTertiary" textAlign="right">
      {above.gt(0)
        ? t('earn.table.tiering.label', { ...named, interest: above.toFormat() })
        : t('earn.table.no_tiering.label', named)}
    </Text>
  );
}
