/*
 * Shows NFTs in two columns by cutting the flat array into rows and giving the list one item per
 * row. useSearchedNFTs supplies the NFTs for the given filter, and useListOf the props for loading
 * and empty states. Rows are built anew whenever the data changes, so NFTRow compares the NFTs
 * inside them and not the row objects.
 */
import type { W3WNft } from 'modules/web3-wallet/core/public';
import { nftKey } from 'modules/web3-wallet/core/public';
import { HistoryListEmptyComponent, NFTItem } from 'modules/web3-wallet/parts/public';
import { StyledFlatList } from 'packages/components/screen/themedLists';
import { useListOf } from 'packages/components/states/useListOf';
import { Box } from 'packages/tessel-ui';
import { memo, type ReactElement, useCallback, useMemo } from 'react';
import { NFTGridSkeleton } from './NFTGridSkeleton';
import { useSearchedNFTs, type Which } from './useSearchedNFTs';

const COLUMNS = 2;

type Row = { first: number; nfts: W3WNft[] };

/**
 * Five NFTs give three rows that start at 0, 2 and 4, the last of them holding one.
 */
const inRows = (nfts: W3WNft[]): Row[] =>
  Array.from({ length: Math.ceil(nfts.length / COLUMNS) }, (_, row) => ({
    first: row * COLUMNS,
    nfts: nfts.slice(row * COLUMNS, (row + 1) * COLUMNS),
  }));
/**
 * The assertion holds because inRows makes no empty row: no NFTs give no rows at all.
 */
const keyOf = ({ nfts }: Row) => nftKey(nfts[0]!);

type Props = Which & {
  onItemPress: (nft: W3WNft) => void;
  ListHeaderComponent?: ReactElement;
  ListEmptyComponent?: ReactElement;
};

/** NFTs two by two: all of the wallet, those of a collection, or what a search finds. */
export function W3WNFTList({ onItemPress, ListHeaderComponent, ListEmptyComponent, ...which }: Props) {
  const nfts = useSearchedNFTs(which);
  const { refreshControl: _, ...states } = useListOf(nfts, {
    loading: <NFTGridSkeleton />,
    loadingMore: <NFTGridSkeleton />,
    empty: ListEmptyComponent ?? <HistoryListEmptyComponent isNFT />,
  });
  const { data } = nfts;
  const renderRow = useCallback(
    ({ item }: { item: Row }) => <NFTRow row={item} onItemPress={onItemPress} />,
    [onItemPress],
  );
  return (
    <StyledFlatList
      data={useMemo(() => data && inRows(data), [data])}
      keyExtractor={keyOf}
      renderItem={renderRow}
      ListHeaderComponent={ListHeaderComponent}
      keyboardDismissMode="on-drag"
      keyboardShouldPersistTaps="handled"
      // Rows with pictures are drawn one by one, and the next ones are known before a thumb gets there.
      initialNumToRender={4}
      maxToRenderPerBatch={1}
      onEndReachedThreshold={5}
      {...states}
    />
  );
}

type RowProps = { row: Row; onItemPress: (nft: W3WNft) => void };

/**
 * The default comparison would see a new row object after each change of data and draw every row
 * again. The lengths are compared first, so a last row that grows from one NFT to two is noticed;
 * checking only the old NFTs would miss the added one.
 */
const NFTRow = memo(
  function NFTRow({ row: { first, nfts }, onItemPress }: RowProps) {
    // A lone NFT gets an empty box beside it, which takes up the second column.
    return (
      <Box flexDirection="row" gap="m" px="m" py="xs">
        {nfts.map((nft, column) => (
          <NFTItem key={nftKey(nft)} item={nft} index={first + column} onPress={onItemPress} />
        ))}
        {nfts.length < COLUMNS && <Box flex={1} />}
      </Box>
    );
  },
  (before, now) =>
    before.onItemPress === now.onItemPress &&
    before.row.nfts.length === now.row.nfts.length &&
    before.row.nfts.every((nft, column) => nft === now.row.nfts[column]),
);
