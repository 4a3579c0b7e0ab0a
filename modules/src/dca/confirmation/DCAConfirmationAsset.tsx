/*
 * Draws one line of a basket: the logo and name of an asset, looked up by its id, against an
 * amount that comes already formatted.
 */
import { useQueryWallets, WalletLogoV2 } from 'modules/coins/public';
import { LabelValue } from 'modules/shared/rows/LabelValue';
import { useTranslation } from 'packages/i18n';
import { Box, Text } from 'packages/tessel-ui';

/** What one asset of a basket gets of each purchase, in words. */
export function DCAConfirmationAsset({ amount, currencyId }: { amount: string; currencyId: string }) {
  const { t } = useTranslation();
  const { data: wallets } = useQueryWallets(true);
  // Compared as text, since the prop is a string. While the wallets load the name stays blank;
  // only a loaded list without this id leads to the text for an asset that is gone.
  const asset = wallets?.find(({ currency_id }) => String(currency_id) === currencyId);
  return (
    <LabelValue
      label={
        <Box flexDirection="row" alignItems="center" gap="xs" minHeight={20}>
          {asset && (
            <WalletLogoV2
              data={{ logo: asset.logo, color: asset.color, currency_group: asset.currencyGroup }}
              width={20}
              height={20}
            />
          )}
          <Text variant="label14" flexShrink={1}>
            {asset?.name ?? (wallets && t('dca.asset_gone.label'))}
          </Text>
        </Box>
      }
      value={amount}
    />
  );
}
