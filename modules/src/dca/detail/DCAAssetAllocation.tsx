/*
 * Lists the assets of a plan with their percentages, one row each, in a titled frame. The record
 * of an asset can be missing: its row then keeps the percentage, shows a fallback name and leaves
 * the logo's box empty, so that the list still accounts for the whole purchase. Rows draw their
 * line above themselves; index 0 is falsy and gets a width of 0, later ones 0.5.
 */
import { WalletLogoV2 } from 'modules/coins/public';
import { useTranslation } from 'packages/i18n';
import { Box, Text } from 'packages/tessel-ui';
import type { DCASummaryAsset } from '../records';
import { DCASectionWrapper } from './DCASectionWrapper';

/** How much of each purchase goes into which asset. */
export function DCAAssetAllocation({ assets }: { assets: DCASummaryAsset[] }) {
  const { t } = useTranslation();
  return (
    <DCASectionWrapper title={t('asset_allocation.title')} testID="lbl-asset-allocation">
      {assets.map(({ id, allocation, asset }, index) => (
        <Box
          key={id}
          flexDirection="row"
          alignItems="center"
          gap="s"
          py="s"
          borderTopWidth={index ? 0.5 : 0}
          borderColor="outline"
        >
          <Box width={32} height={32}>
            {asset && <WalletLogoV2 data={{ ...asset, currency_group: asset.currencyGroup }} />}
          </Box>
          <Box flex={1}>
            <Text fontFamily="Inter-SemiBold" numberOfLines={1}>
              {asset?.name ?? t('dca.asset_gone.label')}
            </Text>
            <Text variant="label12" color="inkTertiary">
              {asset?.currencyGroup}
            </Text>
          </Box>
          <Text fontFamily="Inter-SemiBold">{`${allocation}%`}</Text>
        </Box>
      ))}
    </DCASectionWrapper>
  );
}
