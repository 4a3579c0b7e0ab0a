/*
 * Draws one asset as a pressable row: logo, code and name, then up to two holdings, each an amount
 * with its worth in rupiah below. Whether the asset is in maintenance is settled first, from the
 * caller's word or from the feature store, and that decides the dimming, the badge and whether a
 * press can be refused. HoldingText formats both holdings alike, with the decimals of the asset.
 */
import { BalanceText, formatRupiah } from 'modules/coins/public';
import { GuardedTouchable } from 'modules/identity/public';
import { ProAssetLogo } from 'modules/pro/core/logos/public';
import { isIndonesianRupiah, K_ASSET_LOGO_SIZE } from 'modules/pro/core/public';
import { EllipsisVertical } from 'packages/icons/EllipsisVertical';
import { FeatureFlagStatus, featureControlStore, getFeatureStatus } from 'packages/navigation/featureControl';
import { Box, Text, useTheme } from 'packages/tessel-ui';
import type { Decimal } from 'packages/utils/bn';
import { formatNumber } from 'packages/utils/formatAmount';
import { type ComponentProps, memo, type ReactNode } from 'react';
import { MaintenanceBadge } from '../MaintenanceBadge';
import { useAssetDecimals } from './assetList';
import { PRO_WALLET_TEST_IDS } from './testIds';

/**
 * Applied to logo, code and holdings but not to the badge or the name, which stay legible at full
 * strength.
 */
const DIMMED = 0.5;

/** How much there is of an asset, and what that is worth in rupiah. */
type Holding = { amount: Decimal; value: Decimal };

/**
 * These two guards are gathered by the rest parameter and passed to GuardedTouchable untouched; a
 * prop added here without being named in the component would reach it the same way.
 */
type Props = Pick<ComponentProps<typeof GuardedTouchable>, 'withSigninGuard' | 'withKYCGuard'> & {
  symbol: string;
  name?: string;
  /** Left out in pickers, which only name assets. */
  total?: Holding;
  available?: Holding;
  /** The feature without which the asset is in maintenance here. */
  featureId?: string;
  /**
   * When set, true or false, it overrules what the feature store says.
   */
  isMaintenance?: boolean;
  /** Takes no press while the asset is in maintenance. */
  disabled?: boolean;
  /**
   * Governs the worth under the total as well, despite its name.
   */
  showAvailableInUserCurrency?: boolean;
  /** False beside a trade, where amounts are needed whatever the customer hides elsewhere. */
  isHideable?: boolean;
  isShowOptionButton?: boolean;
  /**
   * The card is memoised by shallow comparison, so an element built anew at each render of the
   * parent makes the card render again too.
   */
  RightDecorator?: ReactNode;
  showDivider?: boolean;
  assetLogoSize?: number;
  onPress?: () => void;
};

/** One asset of the Pro wallet. */
export const UserAssetCard = memo(function UserAssetCard({
  symbol,
  name,
  total,
  available,
  featureId = '',
  isMaintenance,
  disabled = false,
  showAvailableInUserCurrency = true,
  isHideable = true,
  isShowOptionButton = false,
  RightDecorator,
  showDivider = false,
  assetLogoSize = K_ASSET_LOGO_SIZE,
  onPress,
  ...guards
}: Props) {
  const { colors } = useTheme();
  // Gives a plain boolean, so the row renders again only when the answer changes and not at each
  // change in the store. Hooks may not be conditional, so it is also asked without a featureId;
  // the next step discards that answer.
  const isSwitchedOff = featureControlStore(
    () => getFeatureStatus(featureId, { token: symbol }) === FeatureFlagStatus.MAINTENANCE,
  );
  // `??` and not `||`, so that an explicit false holds even if the feature is in maintenance.
  // Without isMaintenance and featureId the asset counts as available. Only a resting asset can
  // refuse a press: `disabled` alone has no effect.
  const isResting = isMaintenance ?? (Boolean(featureId) && isSwitchedOff);
  const opacity = isResting ? DIMMED : 1;
  // The amount of rupiah is already its worth, so a second line would say the same twice.
  const showValue = showAvailableInUserCurrency && !isIndonesianRupiah(symbol);
  return (
    <GuardedTouchable
      isTouchableHighlight
      flexDirection="row"
      alignItems="center"
      gap="s"
      minHeight={52}
      px="m"
      py="xs"
      borderRadius="none"
      borderBottomWidth={showDivider ? 1 : 0}
      borderColor="canvasSecondary"
      disabled={disabled && isResting}
      onPress={onPress}
      {...guards}
    >
      <Box opacity={opacity} testID={PRO_WALLET_TEST_IDS.imgAsset(symbol)}>
        <ProAssetLogo symbol={symbol} width={assetLogoSize} height={assetLogoSize} />
      </Box>
      <Box flex={1}>
        <Box flexDirection="row" alignItems="center" gap="xs">
          <Text variant="label12" fontFamily="Inter-SemiBold" opacity={opacity}>
            {symbol}
          </Text>
          {isResting && <MaintenanceBadge textVariant="label10" />}
        </Box>
        <Text variant="label10" color="inkTertiary" numberOfLines={1}>
          {name}
        </Text>
      </Box>
      {total && (
        <HoldingText
          {...total}
          {...{ symbol, showValue, isHideable, opacity }}
          ids={[PRO_WALLET_TEST_IDS.lblTotalAsset(symbol), PRO_WALLET_TEST_IDS.lblTotalQuoteAsset(symbol)]}
        />
      )}
      {available && (
        <HoldingText
          {...available}
          {...{ symbol, showValue, isHideable, opacity }}
          ids={[PRO_WALLET_TEST_IDS.lblAvailableAsset(symbol), PRO_WALLET_TEST_IDS.lblAvailableQuoteAsset(symbol)]}
        />
      )}
      {isShowOptionButton && <EllipsisVertical width={16} height={16} color={colors.inkTertiary} aria-hidden />}
      {RightDecorator}
    </GuardedTouchable>
  );
});

type HoldingTextProps = Holding & {
  symbol: string;
  showValue: boolean;
  isHideable: boolean;
  opacity: number;
  /**
   * A fixed pair, amount first; swapping them would still compile, since both are strings.
   */
  ids: [amount: string, value: string];
};

function HoldingText({ amount, value, symbol, showValue, isHideable, opacity, ids }: HoldingTextProps) {
  // An asset that is in none of the known pairs, or whose pairs are not loaded yet, falls back to
  // K_MAX_DP_WALLET decimals.
  const decimals = useAssetDecimals(symbol);
  // Shared by both lines, so that amount and worth are hidden together. `as const` keeps 'right' a
  // literal, which the text's alignment needs in place of any string.
  const figures = { enableObfuscation: isHideable, textAlign: 'right' } as const;
  return (
    <Box flex={1} alignItems="flex-end" opacity={opacity}>
      <BalanceText {...figures} variant="label12" fontFamily="Inter-SemiBold" testID={ids[0]}>
        {formatNumber(amount, decimals)}
      </BalanceText>
      {showValue && (
        <BalanceText {...figures} variant="label10" color="inkTertiary" testID={ids[1]}>
          {formatRupiah(value)}
        </BalanceText>
      )}
    </Box>
  );
}
