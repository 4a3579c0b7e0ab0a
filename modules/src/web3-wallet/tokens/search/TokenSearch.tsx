import {
  K_ALL_NETWORK_ITEM,
  type ListedToken,
  useFilterTokenList,
  useSearchDebounceDuration,
  type W3WNetworkChoice,
  type W3WSearchDebounceScreen,
  type W3WToken,
} from 'modules/web3-wallet/core/public';
import {
  SearchRow,
  SelectNetworkButton,
  TokenSection,
  usePaginated,
  W3WTokenItem,
} from 'modules/web3-wallet/parts/public';
import { StyledFlatList } from 'packages/components/screen/themedLists';
import { useTranslation } from 'packages/i18n';
import { navigationService } from 'packages/navigation';
import { Box } from 'packages/tessel-ui';
import { useSettled } from 'packages/utils/useSettled';
import { type ReactElement, useCallback, useState } from 'react';
import { AddTokenFooter } from '../AddTokenFooter';
import { AddCustomToken } from './AddCustomToken';
import { EmptySearchToken } from './EmptySearchToken';
import { ShowTokenSwitcher } from './ShowTokenSwitcher';

type Props = {
  /** The experiment says by this name how long the search waits for the next letter. */
  screen: W3WSearchDebounceScreen;
  /** Also what the wallet doesn't show, or not yet. */
  useTokenSettingsData?: boolean;
  showNativeToken?: boolean;
  hideTokenMaintenance?: boolean;
  initialNetwork?: W3WNetworkChoice;
  /** An address that the wallet doesn't know is looked up, and there is a way to the form for new tokens. */
  allowSearchCustomToken?: boolean;
  /** In place of a press each row has a switch that shows or hides its token. */
  isManageToken?: boolean;
  onPress?: (token: W3WToken) => void;
  /** While somebody searches, rows tell tokens of one name apart by their addresses. */
  showAddressInSearch?: boolean;
  autoFocus?: boolean;
  onFocus?: () => void;
  /** The way out beside the field. */
  onPressCancel?: () => void;
  /** Above the list, and scrolls away with it. */
  ListHeaderComponent?: ReactElement;
};

const keyOf = ({ id }: W3WToken) => id;

/** The wallet's tokens under a search field and a choice of networks: to send, to receive, or to tidy them. */
export function TokenSearch({
  screen,
  initialNetwork = K_ALL_NETWORK_ITEM,
  allowSearchCustomToken = false,
  isManageToken = false,
  onPress,
  showAddressInSearch = false,
  autoFocus = false,
  onFocus,
  onPressCancel,
  ListHeaderComponent,
  ...source
}: Props) {
  const { t } = useTranslation();
  const [search, setSearch] = useState('');
  const [network, setNetwork] = useState(initialNetwork);
  const keyword = useSettled(search, useSearchDebounceDuration(screen));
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
          <ShowTokenSwitcher token={item} />
        </Box>
      ) : (
        <W3WTokenItem item={item} onPress={onPress} showAddress={showAddress} enableObfuscation />
      ),
    [isManageToken, onPress, showAddress],
  );
  return (
    <>
      <SearchRow
        value={search}
        onChangeText={setSearch}
        hint={t('wallet.web3.token_search.placeholder')}
        autoFocus={autoFocus}
        onFocus={onFocus}
        onPressCancel={
          onPressCancel &&
          (() => {
            setSearch('');
            onPressCancel();
          })
        }
      />
      <Box px="m" pb="xs">
        <SelectNetworkButton network={network} onChange={setNetwork} />
      </Box>
      <StyledFlatList
        data={data}
        keyExtractor={keyOf}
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
    </>
  );
}
