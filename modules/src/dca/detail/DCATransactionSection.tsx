/*
 * Sums up what a plan has bought: the number of purchases, the rupiah spent and the crypto
 * received. With one asset, the crypto stands right below the total. Amounts of different coins
 * can't be added up, so for a basket the total becomes a button that unfolds one line per asset,
 * each with its own rupiah and crypto.
 */
import { WalletLogoV2 } from 'modules/coins/public';
import { useTranslation } from 'packages/i18n';
import { ChevronDown, ChevronUp } from 'packages/icons';
import { Box, Text, TouchableOpacity, useTheme } from 'packages/tessel-ui';
import { formatCryptoAmount, formatIDRAmount } from 'packages/utils/formatAmount';
import { useState } from 'react';
import type { DCASummary, DCASummaryAsset } from '../records';
import { DCAInformationItem, DCASectionWrapper } from './DCASectionWrapper';

/** What a plan has bought so far. That of a basket unfolds into its assets. */
export function DCATransactionSection({ plan }: { plan: DCASummary }) {
  const { t } = useTranslation();
  const { colors } = useTheme();
  // Only a basket can be opened, as the button is disabled otherwise; the lines below therefore
  // look at isOpen alone.
  const [isOpen, setIsOpen] = useState(false);
  const { assets, total_purchase: total, total_purchase_amount: spent } = plan;
  // Also decides about aria-expanded, which stays undefined for one asset, so that nothing is
  // announced as foldable.
  const isBasket = assets.length > 1;
  const Chevron = isOpen ? ChevronUp : ChevronDown;
  return (
    <DCASectionWrapper title={t('features.label.transaction')} testID="lbl-transaction">
      <DCAInformationItem label={t('dca.executed.label')} value={t('dca.times.label', { total, count: total })} />
      <TouchableOpacity
        flexDirection="row"
        justifyContent="space-between"
        gap="m"
        py="xs"
        disabled={!isBasket}
        aria-expanded={isBasket ? isOpen : undefined}
        onPress={() => setIsOpen(!isOpen)}
        testID="btn-total"
      >
        <Box flexDirection="row" alignItems="center" gap="xxxs" alignSelf="flex-start">
          <Text>{t('dca.confirmation.label.total')}</Text>
          {isBasket && <Chevron width={16} height={16} color={colors.inkPrimary} aria-hidden />}
        </Box>
        <Box alignItems="flex-end" flexShrink={1}>
          <Text>{`Rp ${formatIDRAmount(spent)}`}</Text>
          {!isBasket && assets[0] && <Bought of={assets[0]} />}
        </Box>
      </TouchableOpacity>
      {isOpen && assets.map((share) => <AssetLine key={share.id} share={share} />)}
    </DCASectionWrapper>
  );
}

/**
 * Both amounts come from the share and are shown even when the asset's record is gone. The logo's
 * box keeps its size without a logo, so that the names stay in line.
 */
function AssetLine({ share }: { share: DCASummaryAsset }) {
  const { t } = useTranslation();
  const { asset, amount } = share;
  return (
    <Box flexDirection="row" alignItems="center" gap="xs" py="xs" borderTopWidth={0.5} borderColor="outline">
      <Box width={20} height={20}>
        {asset && <WalletLogoV2 data={{ ...asset, currency_group: asset.currencyGroup }} width={20} height={20} />}
      </Box>
      <Text flex={1} numberOfLines={1}>
        {asset?.name ?? t('dca.asset_gone.label')}
      </Text>
      <Box alignItems="flex-end">
        <Text>{`Rp ${formatIDRAmount(amount)}`}</Text>
        <Bought of={share} />
      </Box>
    </Box>
  );
}

/**
 * The filter drops a missing code, so that no space is left in front: 'BTC' and '0.5' give 'BTC
 * 0.5', and without an asset just '0.5' remains. The language is passed on for the way the number
 * is written.
 */
function Bought({ of: { asset, amount_crypto } }: { of: DCASummaryAsset }) {
  const { i18n } = useTranslation();
  return (
    <Text variant="label12" color="inkTertiary">
      {[asset?.currencyGroup, formatCryptoAmount(amount_crypto, i18n.language)].filter(Boolean).join(' ')}
    </Text>
  );
}
