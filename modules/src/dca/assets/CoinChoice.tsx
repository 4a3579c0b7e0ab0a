/*
 * Lists the coins that a page offers, under a search bar. The page decides through isOffered which
 * assets count and through renderCoin how a row looks and what a press does. Wallets and assets
 * are joined by currency code, narrowed by the search, and handed to a list that has its own
 * loading and empty states.
 */
import { isFound, type SupportedCurrency, useQueryWallets } from 'modules/coins/public';
import { RowShapes } from 'modules/shared/rows/RowShapes';
import { EmptySearchComponent } from 'modules/shared/states/EmptySearchComponent';
import { StyledFlatList } from 'packages/components/screen/themedLists';
import { useListOf } from 'packages/components/states/useListOf';
import { useTranslation } from 'packages/i18n';
import { combineQueries } from 'packages/network';
import { Box, SearchBar } from 'packages/tessel-ui';
import { useSettled } from 'packages/utils/useSettled';
import { type ReactElement, useState } from 'react';
import { useQueryDCAAssets } from '../queries';
import type { DCAAsset } from '../records';

type Props = {
  isOffered: (asset: DCAAsset) => boolean;
  renderCoin: (wallet: SupportedCurrency) => ReactElement;
  /** Something else that has to be known before anybody can choose. */
  isLoading?: boolean;
  emptyText?: string;
  bottomInset?: number;
  searchTestID?: string;
};

const codeOf = ({ currencyGroup }: SupportedCurrency) => currencyGroup;

/** The coins that recurring buy offers, in the catalogue's order, and a search among them. */
export function CoinChoice({ isOffered, renderCoin, isLoading, emptyText, bottomInset, searchTestID }: Props) {
  const { t } = useTranslation();
  const [typed, type] = useState('');
  // The field shows typed, while the filter and the empty text both go by search, so those two
  // agree with each other.
  const search = useSettled(typed);
  const offered = combineQueries([useQueryWallets(), useQueryDCAAssets()], (wallets, assets) => {
    // The assets only say which codes count; it is the wallets that are filtered, which keeps
    // their order. With wallets BTC, ETH, SOL and offered assets SOL, BTC the list reads BTC, SOL.
    const codes = new Set(assets.filter(isOffered).map(({ asset }) => asset));
    return wallets.filter((wallet) => codes.has(wallet.currencyGroup) && isFound(wallet, search));
  });
  // Holds back coins that are already there until the page is ready too, and with them any error
  // of the two queries.
  const coins = isLoading ? { data: undefined, isError: false } : offered;
  const list = useListOf(coins, {
    loading: (
      <Box px="m">
        <RowShapes length={8} />
      </Box>
    ),
    empty: <EmptySearchComponent searchValue={search} emptyText={emptyText} />,
  });
  return (
    <>
      <SearchBar
        value={typed}
        onChangeText={type}
        placeholder={t('settings.addressbook.placeholder')}
        containerProps={{ mx: 'm', my: 'xs' }}
        testID={searchTestID}
      />
      <StyledFlatList
        {...list}
        data={coins.data}
        keyExtractor={codeOf}
        renderItem={({ item }) => renderCoin(item)}
        contentContainerStyle={{ paddingBottom: bottomInset }}
        keyboardShouldPersistTaps="handled"
        keyboardDismissMode="on-drag"
      />
    </>
  );
}
