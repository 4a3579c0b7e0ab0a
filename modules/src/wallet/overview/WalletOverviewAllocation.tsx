/*
 * Writes a row for each entry of products, in the order of that list, with the rupiah value of
 * that wallet type. The values come in ready; nothing is fetched or added up here.
 */
import { BalanceText, formatRupiah } from 'modules/coins/public';
import { useTranslation } from 'packages/i18n';
import { Box, Text } from 'packages/tessel-ui';
import type { UnifiedWallet } from './joinWallets';
import { products } from './products';

/** What each wallet is worth. */
export function WalletOverviewAllocation({ values }: Pick<UnifiedWallet, 'values'>) {
  const { t } = useTranslation();
  return (
    <Box px="m" py="xs">
      {products.map(({ type, label }) => {
        // A missing value doesn't remove its row: the label stays, the colour turns paler, and
        // BalanceText gets isError with no amount to write.
        const value = values[type];
        return (
          <Box key={type} flexDirection="row" alignItems="center" justifyContent="space-between" gap="m" minHeight={44}>
            <Text>{t(label)}</Text>
            <BalanceText
              enableObfuscation
              obfuscatedLength={5}
              isError
              color={value ? 'inkPrimary' : 'inkTertiary'}
              flexShrink={1}
              testID={`lbl-value-${type}`}
            >
              {value && formatRupiah(value)}
            </BalanceText>
          </Box>
        );
      })}
    </Box>
  );
}
