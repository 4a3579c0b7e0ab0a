/*
 * Lists the wallet's collections, with the hidden ones behind a row that folds open.
 * useCollections delivers one flat array in which the string 'hidden' marks that row, so keys and
 * rendering both branch on it. The open state lives here and goes into useCollections, which then
 * adds the hidden collections and pages through them once the shown ones are complete.
 */
import { HistoryListEmptyComponent, NFTImage } from 'modules/web3-wallet/parts/public';
import { Placeholder, PlaceholderLine, PlaceholderMedia } from 'packages/components/loaders/Placeholder';
import { StyledFlatList } from 'packages/components/screen/themedLists';
import { useListOf } from 'packages/components/states/useListOf';
import { useTranslation } from 'packages/i18n';
import { ChevronDown } from 'packages/icons/ChevronDown';
import { ChevronRight } from 'packages/icons/ChevronRight';
import { EyeOff } from 'packages/icons/EyeOff';
import { navigationService } from 'packages/navigation';
import { Box, Text, TouchableOpacity, useTheme } from 'packages/tessel-ui';
import { memo, type ReactElement, useCallback, useState } from 'react';
import { type CollectionRow, useCollections } from './useCollections';

/**
 * With is_shown in the key, a collection that changes sides gets a new row: id 7 goes from '7
 * true' to '7 false'. The marker's key can't collide with these, as each of them contains a space.
 */
const keyOf = (row: CollectionRow) => (row === 'hidden' ? row : `${row.id} ${row.is_shown}`);

/** The wallet's NFTs by collection. */
export function W3WNFTCollectionList({ ListHeaderComponent }: { ListHeaderComponent: ReactElement }) {
  const [isHiddenOpen, setIsHiddenOpen] = useState(false);
  const collections = useCollections(isHiddenOpen);
  // refreshControl is taken out so that it doesn't reach the list with the rest. The states are
  // spread last below, so they win over a prop of the same name.
  const { refreshControl: _, ...states } = useListOf(collections, {
    loading: <NFTCollectionListSkeleton />,
    empty: <HistoryListEmptyComponent isNFT />,
  });
  // The toggle reads isHiddenOpen from its closure, so the callback has to be made anew when it
  // changes. A stale one would set the same value again, and the row would not fold back.
  const renderRow = useCallback(
    ({ item }: { item: CollectionRow }) =>
      item === 'hidden' ? (
        <HiddenHead isOpen={isHiddenOpen} toggle={() => setIsHiddenOpen(!isHiddenOpen)} />
      ) : (
        <NFTCollectionItem item={item} />
      ),
    [isHiddenOpen],
  );
  return (
    <StyledFlatList
      data={collections.data}
      keyExtractor={keyOf}
      renderItem={renderRow}
      ListHeaderComponent={ListHeaderComponent}
      {...states}
    />
  );
}

/**
 * Holds no state: the chevron turns by 180 degrees when open, and screen readers are told the same
 * as expanded.
 */
function HiddenHead({ isOpen, toggle }: { isOpen: boolean; toggle: () => void }) {
  const { t } = useTranslation();
  const { colors } = useTheme();
  return (
    <TouchableOpacity
      flexDirection="row"
      alignItems="center"
      gap="xs"
      minHeight={56}
      px="m"
      onPress={toggle}
      accessibilityState={{ expanded: isOpen }}
    >
      <EyeOff width={20} height={20} color={colors.inkSecondary} aria-hidden />
      <Text variant="label14" flex={1}>
        {t('web3.nft.hiddent_collections.chevron')}
      </Text>
      <ChevronDown
        width={20}
        height={20}
        color={colors.inkTertiary}
        style={isOpen && { transform: [{ rotate: '180deg' }] }}
        aria-hidden
      />
    </TouchableOpacity>
  );
}

/**
 * Shared by the rows and their placeholders, so pictures keep their size when the data arrives.
 */
const PICTURE = 64;

/**
 * memo lets a row skip a redraw while its item is the same object. A count of 0 or none leaves the
 * second line out, and the ternary there keeps a bare 0 from being rendered outside a Text, which
 * React Native doesn't allow.
 */
const NFTCollectionItem = memo(function NFTCollectionItem({ item }: { item: Exclude<CollectionRow, 'hidden'> }) {
  const { t } = useTranslation();
  const { colors } = useTheme();
  const { id, name, nft_count, media, is_shown } = item;
  return (
    <TouchableOpacity
      flexDirection="row"
      alignItems="center"
      gap="s"
      px="m"
      py="s"
      borderBottomWidth={1}
      borderColor="outline"
      onPress={() => void navigationService.navigate('W3WNFTCollectionScreen', { id, isShown: is_shown })}
      testID={`row-collection-${id}`}
    >
      <NFTImage uri={media?.value} mimetype={media?.type} width={PICTURE} height={PICTURE} />
      <Box flex={1} minWidth={0}>
        <Text fontFamily="Inter-SemiBold" numberOfLines={1}>
          {name || t('web3.nft.unnamed.label')}
        </Text>
        {nft_count ? (
          <Text variant="label12" color="inkTertiary" numberOfLines={1}>
            {t('web3.nft.collectible.desc', { value: nft_count })}
          </Text>
        ) : null}
      </Box>
      <ChevronRight width={20} height={20} color={colors.inkTertiary} aria-hidden />
    </TouchableOpacity>
  );
});

/**
 * Left is given a component and not an element. Declared out here it keeps its identity, so React
 * doesn't mount it again at each render.
 */
const Picture = () => <PlaceholderMedia size={PICTURE} style={{ marginRight: 12 }} />;

const NFTCollectionListSkeleton = () => (
  <Box px="m">
    {[0, 1, 2, 3].map((row) => (
      <Placeholder key={row} Left={Picture} style={{ height: 88, alignItems: 'center' }}>
        <PlaceholderLine width={60} />
        <PlaceholderLine width={30} noMargin />
      </Placeholder>
    ))}
  </Box>
);
