/*
 * Draws the row that shows the asset chosen on a transfer form, and the grey shape that holds its
 * place during loading. The presence of onPress alone turns the row into a selector: it enables
 * the touch, adds the chevron and puts the select title before the name for screen readers. The
 * row keeps no state, so a new choice reaches it only as a new asset prop.
 */
import { WalletLogoV2 } from 'modules/coins/public';
import { K_TRANSFER_BALANCE_TEST_LABEL } from 'modules/pro/core/public';
import { Placeholder, PlaceholderLine, PlaceholderMedia } from 'packages/components/loaders/Placeholder';
import { useTranslation } from 'packages/i18n';
import { ChevronDown } from 'packages/icons/ChevronDown';
import { Text, TouchableOpacity, useTheme } from 'packages/tessel-ui';
import type { TransferAsset } from './assets';

type Props = {
  asset?: TransferAsset;
  /** Left out where there is no choice. */
  onPress?: () => void;
};

/** What is moved. */
export function AssetLine({ asset, onPress }: Props) {
  const { t } = useTranslation();
  const { colors } = useTheme();
  // With no asset, the select title stands in for the symbol and the logo is left out, so the row
  // reads as a prompt.
  const name = asset?.symbol ?? t('pro.transfer.select.title');
  return (
    <TouchableOpacity
      flexDirection="row"
      alignItems="center"
      gap="xs"
      minHeight={44}
      disabled={!onPress}
      accessibilityLabel={onPress ? `${t('pro.transfer.select.title')}: ${name}` : name}
      onPress={onPress}
      testID={K_TRANSFER_BALANCE_TEST_LABEL.BTN_ASSET_TF}
    >
      {asset && <WalletLogoV2 data={{ ...asset, currency_group: asset.symbol }} width={24} height={24} />}
      <Text fontFamily="Inter-SemiBold">{name}</Text>
      {onPress && <ChevronDown width={16} height={16} color={colors.inkTertiary} />}
    </TouchableOpacity>
  );
}

const SkeletonLoadingTransferTokenLogo = () => <PlaceholderMedia size={24} isRound style={{ marginRight: 8 }} />;

/**
 * Shares the height of 44 with the row's minHeight, which keeps the layout steady when the asset
 * arrives.
 */
export const SkeletonLoadingTransferText = () => (
  <Placeholder Left={SkeletonLoadingTransferTokenLogo} style={{ width: 96, height: 44, alignItems: 'center' }}>
    <PlaceholderLine noMargin />
  </Placeholder>
);
