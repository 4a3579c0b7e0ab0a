import {
  K_ALL_NETWORK_ITEM,
  type ListedToken,
  useFilterTokenList,
  useSearchDebounceDuration,
  type W3WNetworkChoice,
  type W3WSearchDebounceScreen,
  type W3WToken,
} from 'modules/web3-wallet/core/public';
import { TokenSection, usePaginated, W3WTokenItem } from 'modules/web3-wallet/parts/public';
import { StyledFlatList } from 'packages/components/screen/themedLists';
import { navigationService } from 'packages/navigation';
import { Box } from 'packages/tessel-ui';
import { useSettled } from 'packages/utils/useSettled';
import { memo, type ReactElement, useCallback } from 'react';
import { AddTokenFooter } from '../AddTokenFooter';
import { AddCustomToken } from './AddCustomToken';
import { EmptySearchToken } from './EmptySearchToken';
import { ShowTokenSwitcher } from './ShowTokenSwitcher';

export type FoundTokensProps = {
  /** Finds what the wallet doesn't show, or not yet, too. */
  useTokenSettingsData?: boolean;
  showNativeToken?: boolean;
  /** An address that the wallet doesn't know is looked up, and there is a way to the form for new tokens. */
  allowSearchCustomToken?: boolean;
  /** In place of a press each row has a switch that shows or hides its token. */
  isManageToken?: boolean;
  onPress?: (token: W3WToken) => void;
  /** While somebody searches, rows tell tokens of one name apart by their addresses. */
  showAddressInSearch?: boolean;
  /** Above the list, and scrolls away with it. */
  ListHeaderComponent?: ReactElement;
};

type SearchProps = FoundTokensProps & { network: W3WNetworkChoice; setSearch: (text: string) => void };
type Props = SearchProps & {
  search: string;
  /** The experiment says by this name how long the search waits for the next letter. */
  screen: W3WSearchDebounceScreen;
};

/** What the wallet has for the text in the search field. A letter alone draws none of it anew. */
export function FoundTokens({ search, screen, ...props }: Props) {
  return <TokenList {...props} keyword={useSettled(search, useSearchDebounceDuration(screen))} />;
}

const keyOf = ({ id }: W3WToken) => id;

const TokenList = memo(function TokenList({
  keyword,
  network,
  setSearch,
  allowSearchCustomToken = false,
  isManageToken = false,
  onPress,
  showAddressInSearch = false,
  ListHeaderComponent,
  ...source
}: SearchProps & { keyword: string }) {
  const tokens = useFilterTokenList({ ...source, keyword, network: network.name });
  const { data, fetchNextPage } = usePaginated(tokens.data, keyOf);
  const isChosen = network.id !== K_ALL_NETWORK_ITEM.id;
  const addToken = () =>
    void navigationService.navigate('W3WAddCustomTokenScreen', {
      initialNetwork: isChosen ? network : undefined,
      keyword,
      onSuccess: (text) => text && setSearch(text),
    });

  const showAddress = showAddressInSearch && keyword.trim() !== '';
  const renderRow = useCallback(
    ({ item }: { item: ListedToken }) =>
      isManageToken ? (
        <Box flexDirection="row" alignItems="center" pr="m">
          <Box flex={1} minWidth={0}>
            <W3WTokenItem item={item} enableObfuscation />
          </Box>
          <ShowTokenSwitcher key={item.id} token={item} />
        </Box>
      ) : (
        <W3WTokenItem item={item} onPress={onPress} showAddress={showAddress} enableObfuscation />
      ),
    [isManageToken, onPress, showAddress],
  );
  return (
    // Its rows have no keys: what is found next takes their places, which costs a fraction of new ones.
    <StyledFlatList
      data={data}
      renderItem={renderRow}
      onEndReached={fetchNextPage}
      keyboardDismissMode="on-drag"
      keyboardShouldPersistTaps="handled"
      ListHeaderComponent={ListHeaderComponent}
      ListEmptyComponent={
        <TokenSection
          of={tokens}
          empty={
            allowSearchCustomToken ? (
              <AddCustomToken contractAddress={keyword} network={network} onPress={addToken} />
            ) : (
              <EmptySearchToken hasChosenNetwork={isChosen} isManageToken={isManageToken} onPress={addToken} />
            )
          }
        />
      }
      ListFooterComponent={allowSearchCustomToken && data?.length ? <AddTokenFooter onPress={addToken} /> : undefined}
    />
  );
});
