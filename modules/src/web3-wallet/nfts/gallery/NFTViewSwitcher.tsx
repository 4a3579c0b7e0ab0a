/*
 * Switches the NFT home between all NFTs and the list of collections. The choice lives in the
 * store under NFT, where W3WNFTHomeList reads the same viewType, so a press here swaps the list
 * there with no callback between them. The whole pill is a single switch, and its two segments
 * only draw the state.
 */
import { useW3WStore } from 'modules/web3-wallet/core/public';
import { useTranslation } from 'packages/i18n';
import { AllFeature } from 'packages/icons/AllFeature';
import { Icon, type IconProps } from 'packages/icons/Icon';
import { Box, TouchableOpacity, useTheme } from 'packages/tessel-ui';
import type { ComponentType } from 'react';

/** A card, with others behind it. */
const CollectionViewIcon = (props: IconProps) => (
  <Icon
    {...props}
    line="M6 10h12a1.5 1.5 0 0 1 1.5 1.5v7A1.5 1.5 0 0 1 18 20H6a1.5 1.5 0 0 1-1.5-1.5v-7A1.5 1.5 0 0 1 6 10zM6.5 7h11M9 4h6"
  />
);

/** Goes from all NFTs to their collections, and back. */
export function NFTViewSwitcher() {
  const { t } = useTranslation();
  // toggleViewType is handed to onPress as it is, so it gets called with the press event.
  const { viewType, toggleViewType } = useW3WStore(({ NFT }) => NFT);
  // A viewType other than 'group' counts as the view of all NFTs.
  const isByCollection = viewType === 'group';
  return (
    <TouchableOpacity
      flexDirection="row"
      alignItems="center"
      height={40}
      px="xxxs"
      bg="canvasSecondary"
      borderRadius="full"
      onPress={toggleViewType}
      accessibilityRole="switch"
      accessibilityLabel={t('web3.nft.by_collection.label')}
      accessibilityState={{ checked: isByCollection }}
      testID="btn-toggle-nft-view"
    >
      <Segment Icon={AllFeature} isOpen={!isByCollection} />
      <Segment Icon={CollectionViewIcon} isOpen={isByCollection} />
    </TouchableOpacity>
  );
}

/**
 * The prop is renamed because Icon is also an import here. The closed half has the switcher's own
 * background and blends into it, so only the open one stands out.
 */
function Segment({ Icon: Drawing, isOpen }: { Icon: ComponentType<IconProps>; isOpen: boolean }) {
  const { colors } = useTheme();
  return (
    <Box px="s" py="xs" borderRadius="full" bg={isOpen ? 'canvasPrimary' : 'canvasSecondary'}>
      <Drawing width={16} height={16} color={isOpen ? colors.inkPrimary : colors.inkTertiary} aria-hidden />
    </Box>
  );
}
