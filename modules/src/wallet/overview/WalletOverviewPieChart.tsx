/*
 * Draws a ring of portfolio shares beside a legend with one row per product. Logged-in customers
 * get shares computed from their own values and total, while guests get the fixed example figures
 * and can't select anything. The ring and the legend read the same list of entries and the same
 * selected type, so a press on either highlights both.
 */
import { BalanceText } from 'modules/coins/public';
import { Ring } from 'modules/shared/charts/Ring';
import { useAuth } from 'packages/auth/useAuth';
import { useTranslation } from 'packages/i18n';
import { Box, Text, TouchableOpacity, useTheme } from 'packages/tessel-ui';
import { bn } from 'packages/utils/bn';
import { useState } from 'react';
import type { UnifiedWallet } from './joinWallets';
import { formatShare, products, shareOf } from './products';

export const RING_SIZE = 160;

type Props = {
  values: Required<UnifiedWallet>['values'];
  total: NonNullable<UnifiedWallet['total']>;
};

/** How the total is shared out among the wallets. A slice and its entry in the legend are chosen together. */
export function WalletOverviewPieChart({ values, total }: Props) {
  const { t } = useTranslation();
  const { colors } = useTheme();
  const { isLoggedIn } = useAuth();
  const [selected, select] = useState<string>();

  // A product without a value counts as 0. With 222222 out of a total of 19386222 the share is
  // about 1.15 per cent.
  const entries = products.map((product) => ({
    ...product,
    share: isLoggedIn ? shareOf(values[product.type] ?? bn(0), total) : bn(product.example),
  }));
  const slices = entries.map(({ type, color, share }) => ({ id: type, color, value: share.toNumber() }));
  // With every share at 0 the ring would have nothing to draw, so a single grey slice fills it.
  // Its id "empty" matches no product, hence no legend row can light up for it.
  const isEmpty = slices.every(({ value }) => value === 0);
  // Pressing the selected legend row again clears the selection, as undefined stands for none.
  return (
    <Box flexDirection="row" alignItems="center" gap="s">
      <Ring
        size={RING_SIZE}
        hole={0.7}
        slices={isEmpty ? [{ id: 'empty', value: 1, color: colors.canvasSecondary }] : slices}
        selected={selected}
        onSelect={isLoggedIn ? select : undefined}
        testID="wallet-overview-ring"
      />
      <Box flex={1}>
        {entries.map(({ type, label, color, share }) => (
          <TouchableOpacity
            key={type}
            flexDirection="row"
            alignItems="center"
            gap="xxs"
            minHeight={32}
            px="xxs"
            borderRadius="xxs"
            style={type === selected && { backgroundColor: `${color}33` }}
            accessibilityState={{ selected: type === selected }}
            onPress={isLoggedIn ? () => select(type === selected ? undefined : type) : undefined}
          >
            <Box width={10} height={10} borderRadius={2} style={{ backgroundColor: color }} />
            <Text variant="label12" flex={1}>
              {t(label)}
            </Text>
            <BalanceText
              variant="label12"
              flexShrink={0}
              enableObfuscation={isLoggedIn}
              obfuscatedLength={3}
              testID={`lbl-share-${type}`}
            >
              {formatShare(share)}
            </BalanceText>
          </TouchableOpacity>
        ))}
      </Box>
    </Box>
  );
}
