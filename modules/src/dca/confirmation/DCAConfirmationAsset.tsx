import { useQueryWalletByCurrencyId, WalletLogoV2 } from 'modules/coins/public';
import { LabelValue } from 'modules/shared/rows/LabelValue';
import { Box, Text } from 'packages/tessel-ui';

/** What one asset of a basket gets of each purchase, in words. */
export function DCAConfirmationAsset({ amount, currencyId }: { amount: string; currencyId: string }) {
  const asset = useQueryWalletByCurrencyId({ currencyId });
  return (
    <LabelValue
      label={
        <Box flexDirection="row" alignItems="center" gap="xs" minHeight={20}>
          {asset && (
            <>
              <WalletLogoV2
                data={{ logo: asset.logo, color: asset.color, currency_group: asset.currencyGroup }}
                width={20}
                height={20}
              />
              <Text variant="label14" flexShrink={1}>
                {asset.name}
              </Text>
            </>
          )}
        </Box>
      }
      value={amount}
    />
  );
}
