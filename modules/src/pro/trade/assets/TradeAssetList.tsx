/*
 * Lists the customer's assets below a market, under a row of column labels. The balances come from
 * the store, while the query supplies the rest of the state that `Section` gets; `assetRows` sorts
 * the balances into the market's own two and the others. Both groups use the same card, and a
 * press on one opens its sheet through `openAsset`.
 */
import { useProStore, useQueryAssets } from 'modules/pro/core/public';
import { Section } from 'packages/components/states/Section';
import { useTranslation } from 'packages/i18n';
import { useFeatureControl } from 'packages/navigation/featureControl';
import { Box, Text } from 'packages/tessel-ui';
import { assetsOf } from '../page/useTradeSymbols';
import { assetRows } from './assetRows';
import { openAsset } from './openAsset';
import { RenderWalletAssetCard } from './RenderWalletAssetCard';

/** What the customer has in Pro: first of all of the two assets that are traded here. */
export function TradeAssetList({ symbol }: { symbol: string }) {
  const { t } = useTranslation();
  const query = useQueryAssets();
  const assets = useProStore((store) => store.assets.assets);
  // Which of them the exchange offers.
  useFeatureControl();
  // The market symbol is split here, since `assetRows` compares single assets and not pairs.
  const { base, quote } = assetsOf(symbol);
  // Undefined as long as the store has no balances, which is not the same as a wallet without any:
  // that one gives empty groups. `rows` replaces the query's own `data` below, so `Section` judges
  // by what will be drawn.
  const rows = assets ? assetRows(assets, base, quote) : undefined;
  return (
    <Box>
      <Box flexDirection="row" gap="s" px="m" py="xs">
        <Text variant="label12" color="inkTertiary" flex={1}>
          {t('pro.trade.asset.label')}
        </Text>
        <Text variant="label12" color="inkTertiary" flex={1} textAlign="right">
          {t('pro.trade.total.label')}
        </Text>
        <Text variant="label12" color="inkTertiary" flex={1} textAlign="right" pr="m">
          {t('pro.trade.available.label')}
        </Text>
      </Box>
      <Section of={{ ...query, data: rows }} isWide>
        {({ head, others }) => (
          <>
            {head.map((asset) => (
              <RenderWalletAssetCard key={asset.currencySymbol} asset={asset} isHideable={false} onPress={openAsset} />
            ))}
            {others.length > 0 && (
              <Text variant="label12" color="inkTertiary" px="m" pt="s" pb="xxxs">
                {t('pro.trade.other_asset.label')}
              </Text>
            )}
            {others.map((asset) => (
              <RenderWalletAssetCard key={asset.currencySymbol} asset={asset} isHideable={false} onPress={openAsset} />
            ))}
          </>
        )}
      </Section>
    </Box>
  );
}
