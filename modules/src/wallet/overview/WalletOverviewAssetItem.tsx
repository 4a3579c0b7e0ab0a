/*
 * Draws one currency as a row with its combined balance, which a press opens into the wallets
 * behind it. The asset arrives already joined, so this code only formats and selects. Being open
 * is state of the single row, so several can be open at once.
 */
import { BalanceText, formatRupiah, WalletOverviewAssetLogo } from 'modules/coins/public';
import { useTranslation } from 'packages/i18n';
import { Box, Separator, Text, TouchableOpacity } from 'packages/tessel-ui';
import type { Decimal } from 'packages/utils/bn';
import { formatNumber } from 'packages/utils/formatAmount';
import { useState } from 'react';
import type { UnifiedWalletAsset, WalletType } from './joinWallets';
import { products } from './products';

/**
 * Fixes the sequence of wallets in an opened row. A type left out here is not shown there even if
 * it holds something, and each type listed needs an entry in products: the label is looked up with
 * a non-null assertion and would throw without one.
 */
const order: WalletType[] = ['SPOT', 'EARN', 'STAKING', 'PRO_SPOT', 'PRO_FUTURES'];

/** A currency with all that the customer has of it. It opens into the wallets where that lies. */
export function WalletOverviewAssetItem({ asset }: { asset: UnifiedWalletAsset }) {
  const { t } = useTranslation();
  // A virtualised list may unmount a row that scrolls far away, and it then comes back closed.
  const [isOpen, setIsOpen] = useState(false);
  // Either total can be missing. Without totalBalance the figure has no text, only isError;
  // without totalBalanceInRupiah the second line is left out, as it is for IDR, where it would
  // repeat the first.
  const { symbol, name, assetProperties, decimalPlaces, wallets, totalBalance, totalBalanceInRupiah } = asset;
  // Total and parts share the currency's own decimalPlaces, so they are written alike.
  const write = (amount: Decimal) => formatNumber(amount, decimalPlaces);
  return (
    <Box px="m">
      <TouchableOpacity
        flexDirection="row"
        alignItems="center"
        gap="s"
        minHeight={64}
        accessibilityState={{ expanded: isOpen }}
        onPress={() => setIsOpen(!isOpen)}
        testID={`asset-${symbol}`}
      >
        <WalletOverviewAssetLogo symbol={symbol} assetProperties={assetProperties} width={32} height={32} />
        <Box flex={1}>
          <Text fontFamily="Inter-SemiBold">{symbol}</Text>
          <Text variant="label12" color="inkTertiary" numberOfLines={1}>
            {name}
          </Text>
        </Box>
        <Box flexShrink={1} alignItems="flex-end">
          <BalanceText enableObfuscation isError fontFamily="Inter-SemiBold" textAlign="right">
            {totalBalance && write(totalBalance)}
          </BalanceText>
          {symbol !== 'IDR' && totalBalanceInRupiah && (
            <BalanceText enableObfuscation variant="label12" color="inkTertiary" textAlign="right" mt={2}>
              {formatRupiah(totalBalanceInRupiah)}
            </BalanceText>
          )}
        </Box>
      </TouchableOpacity>
      {isOpen && (
        <Box pl={44} pb="s" gap="xs">
          {order.map((type) => {
            const balance = wallets[type]?.balance;
            // A wallet that is missing or has no balance is skipped just like one with zero,
            // because the optional call yields undefined. With 0.5 in SPOT, 0 in EARN and no
            // others, only SPOT is shown.
            return balance?.gt(0) ? (
              <Box key={type} flexDirection="row" justifyContent="space-between" gap="m">
                <Text variant="label12" color="inkSecondary">
                  {t(products.find((product) => product.type === type)!.label)}
                </Text>
                <BalanceText variant="label12" enableObfuscation obfuscatedLength={5} flexShrink={1}>
                  {write(balance)}
                </BalanceText>
              </Box>
            ) : null;
          })}
        </Box>
      )}
      {isOpen && <Separator />}
    </Box>
  );
}
