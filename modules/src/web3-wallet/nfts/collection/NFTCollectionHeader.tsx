/*
 * Draws the head of a collection's screen: a back button and a menu over a glow, then the picture,
 * name, verified pill and description. The collection may be missing, as it is while loading, so
 * the back button and the picture are drawn regardless, while the menu, name and description wait
 * for it. The menu opens the sheet from hideCollection, and the pill opens an explanation of its
 * own.
 */
import { useGoBackOrHome } from 'modules/shared/screen/useGoBackOrHome';
import { NFTCollectionState, type W3WNftCollection } from 'modules/web3-wallet/core/public';
import { Glow, NFTImage } from 'modules/web3-wallet/parts/public';
import { useTranslation } from 'packages/i18n';
import { Back } from 'packages/icons/Back';
import { EllipsisVertical } from 'packages/icons/EllipsisVertical';
import { Box, IconButton, Text } from 'packages/tessel-ui';
import { ExpandableText } from '../ExpandableText';
import { hideCollection } from './hideCollection';
import { VerifiedPill } from './VerifiedBadge';

/**
 * The border radius is half of this, which makes the picture a circle.
 */
const PICTURE = 80;
/**
 * Used as a negative top margin, so the picture reaches up into the bar: the bar is 144 high, the
 * picture starts at 104, and half of its 80 lies over the bar.
 */
const OVERLAP = 40;

/** The ways out, and whose NFTs these are. */
export function NFTCollectionHeader({ collection }: { collection?: W3WNftCollection | null }) {
  const { t } = useTranslation();
  return (
    <Box pb="m">
      <Box height={144} flexDirection="row" alignItems="flex-start" justifyContent="space-between" px="xs" pt="xs">
        <Glow />
        <IconButton onPress={useGoBackOrHome()} accessibilityLabel={t('header.back.label')} testID="btn-back">
          <Back />
        </IconButton>
        {collection && (
          <IconButton
            onPress={() => hideCollection(collection)}
            accessibilityLabel={t('web3.nft.menu.label')}
            testID="btn_three_dots_nft"
          >
            <EllipsisVertical />
          </IconButton>
        )}
      </Box>
      <Box px="m" gap="s" style={{ marginTop: -OVERLAP }}>
        <NFTImage
          uri={collection?.media?.value}
          mimetype={collection?.media?.type}
          width={PICTURE}
          height={PICTURE}
          borderRadius={PICTURE / 2}
        />
        {collection && (
          <Box flexDirection="row" alignItems="center" gap="xs">
            <Text variant="h2" numberOfLines={1} flexShrink={1} accessibilityRole="header">
              {collection.name || t('web3.nft.unnamed.label')}
            </Text>
            {collection.state === NFTCollectionState.verified && <VerifiedPill />}
          </Box>
        )}
        {collection?.description ? <ExpandableText numberOfLines={4}>{collection.description}</ExpandableText> : null}
      </Box>
    </Box>
  );
}
