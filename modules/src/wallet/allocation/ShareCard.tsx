/*
 * Draws the cards of the allocation list. `ShareCard` holds one currency and `OthersCard` the
 * small ones together; both put their content into the same `Card`, which adds the border, the
 * press and the percentage bar. `TokenInfo` writes a currency's name, amount and worth, and serves
 * both the single card and the opened list of small shares. No card keeps state: whether it is
 * active comes from the parent, and a press only reports back.
 */
import { Arrow, BalanceText, formatRupiah, useQueryWallet, WalletLogoByCurrencyGroup } from 'modules/coins/public';
import { useTranslation } from 'packages/i18n';
import { Box, Text, TouchableOpacity, useTheme } from 'packages/tessel-ui';
import type { Decimal } from 'packages/utils/bn';
import { formatNumber } from 'packages/utils/formatAmount';
import type { ReactNode } from 'react';
import type { Allocation, Share } from './allocate';

/**
 * The parent compares its selection with the card's code to set `isActive`, so one selection can
 * light up one card at most.
 */
type CardProps = { isActive: boolean; onPress: () => void };

/** A currency and its part of the whole. */
export const ShareCard = ({ share, ...props }: CardProps & { share: Share }) => (
  <Card {...props} percentage={share.percentage} testID={`lbl-persen-${share.code}`}>
    <TokenInfo share={share} />
  </Card>
);

/** All small shares; it opens when it is chosen. */
export function OthersCard({ others, ...props }: CardProps & { others: NonNullable<Allocation['others']> }) {
  const { t } = useTranslation();
  const { colors } = useTheme();
  // The small shares are rendered only while the card is active; closed, it shows how many there
  // are and their sum.
  return (
    <Card {...props} isExpandable percentage={others.percentage}>
      <Box flexDirection="row" alignItems="center" gap="xs">
        <Text fontFamily="Inter-SemiBold" testID="lbl-other">
          {t('asset_allocation.others', { count: others.shares.length })}
        </Text>
        <Arrow isArrowUp={props.isActive} color={colors.inkTertiary} width={18} height={18} />
        <Box flex={1} alignItems="flex-end">
          <BalanceText enableObfuscation fontFamily="Inter-SemiBold" testID="lbl-total-asset-others">
            {formatRupiah(others.value)}
          </BalanceText>
        </Box>
      </Box>
      {props.isActive && others.shares.map((share) => <TokenInfo key={share.code} share={share} isSmall />)}
    </Card>
  );
}

/**
 * `testID` lands on the percentage text and not on the card that is pressed.
 */
type FrameProps = CardProps & { percentage: Decimal; isExpandable?: boolean; testID?: string; children: ReactNode };

function Card({ isActive, isExpandable, percentage, testID, children, onPress }: FrameProps) {
  // An expandable card tells a screen reader that it is open or closed, the others that they are
  // selected or not. The percentage is used directly as the width of the bar: 24.9 fills 24.9% of
  // the track.
  return (
    <TouchableOpacity
      mx="m"
      mb="s"
      p="m"
      gap="s"
      borderWidth={1}
      borderRadius="s"
      borderColor={isActive ? 'productPrimary' : 'canvasOutline'}
      accessibilityState={isExpandable ? { expanded: isActive } : { selected: isActive }}
      onPress={onPress}
    >
      {children}
      <Box flexDirection="row" alignItems="center">
        <Box flex={1} height={8} borderRadius="full" bg="canvasSecondary" overflow="hidden">
          <Box height={8} borderRadius="full" bg="productPrimary" width={`${percentage.toNumber()}%`} />
        </Box>
        <Box width={56} alignItems="flex-end">
          <BalanceText variant="label12" enableObfuscation obfuscatedLength={3} testID={testID}>
            {`${percentage.toFormat()}%`}
          </BalanceText>
        </Box>
      </Box>
    </TouchableOpacity>
  );
}

function TokenInfo({ share: { code, amount, value }, isSmall = false }: { share: Share; isSmall?: boolean }) {
  // `allocate` prices the rupiah at 1, so its amount and its value are the same number; the amount
  // line is left out for it.
  const isRupiah = code === 'IDR';
  // The code stands in for the name as long as no wallet is found for it.
  const name = useQueryWallet({ currencyGroup: code })?.name ?? code;
  return (
    <Box flexDirection="row" alignItems="center" gap="s">
      <WalletLogoByCurrencyGroup currencyGroup={code} />
      <Box flex={1}>
        <Text fontFamily="Inter-SemiBold" numberOfLines={1}>
          {isRupiah ? 'Rupiah' : name}
        </Text>
        <Text variant="label12" color="inkTertiary">
          {code}
        </Text>
      </Box>
      <Box flexShrink={1} alignItems="flex-end">
        <BalanceText
          enableObfuscation
          variant={isSmall ? 'label12' : 'label14'}
          color={isSmall ? 'inkSecondary' : undefined}
          fontFamily="Inter-SemiBold"
          testID={`lbl-idr-${code}`}
        >
          {formatRupiah(value)}
        </BalanceText>
        {!isRupiah && (
          <BalanceText enableObfuscation variant="label12" color="inkTertiary" mt={2} testID={`lbl-asset-${code}`}>
            {`${code} ${formatNumber(amount)}`}
          </BalanceText>
        )}
      </Box>
    </Box>
  );
}
