/*
 * Puts the ways to receive on one page: a button to the top-up from the exchange, and under it a
 * tab by network and a tab by token. The page holds the chosen tab and the pull-to-refresh, while
 * the token tab keeps a network filter of its own. A token row asks the backup guard first and
 * then opens W3WReceiveAddressScreen with just the token's id. That page looks the id up in a list
 * made with the same useTokenSettingsData option, but without the network filter.
 */
import { useNavigation } from '@react-navigation/native';
import {
  K_ALL_NETWORK_ITEM,
  type ListedToken,
  useFilterTokenList,
  type W3WNetworkChoice,
} from 'modules/web3-wallet/core/public';
import {
  SearchFieldButton,
  SelectNetworkButton,
  TokenSection,
  usePaginated,
  W3WTokenItem,
} from 'modules/web3-wallet/parts/public';
import { AddTokenFooter } from 'modules/web3-wallet/tokens/public';
import { RefreshControl, ScreenContainer } from 'packages/components';
import { StyledFlatList } from 'packages/components/screen/themedLists';
import { useTranslation } from 'packages/i18n';
import { AddFilled } from 'packages/icons/AddFilled';
import { DovraIcon } from 'packages/icons/DovraIcon';
import { navigationService } from 'packages/navigation';
import { useGroupQuery } from 'packages/network';
import { Box, Cell, useNavigationHeader, useTheme } from 'packages/tessel-ui';
import { TabsUnderHead } from 'packages/tessel-ui/tabs/TabsUnderHead';
import { useCallback, useState } from 'react';
import { ReceiveBlockchainList } from './ReceiveBlockchainList';
import { useReceive } from './useReceive';

/**
 * renderScene goes by the key: 'token' gives the token list, and any other key falls through to
 * the networks. The order counts as well, since the index starts at 0 and so opens the page on the
 * first entry.
 */
const tabs = [
  { key: 'network', title: 'web3.receive.network.tab' },
  { key: 'token', title: 'web3.receive.token.tab' },
];

/** All ways into the wallet: by network, by token, or from the exchange. */
export default function W3WReceiveScreen() {
  const { t } = useTranslation();
  useNavigationHeader({ navigation: useNavigation(), title: t('web3.receive.header') });
  // The refresh belongs to the page and is handed to the tabs as a whole; neither list has one of
  // its own.
  const { isRefresh, refetchAll } = useGroupQuery();
  const [index, setIndex] = useState(0);
  return (
    <ScreenContainer safeAreaTop={false} safeAreaBottom={false}>
      <TabsUnderHead
        head={<TopUpDovraButton />}
        routes={tabs}
        currentIndex={index}
        onIndexChange={setIndex}
        refreshControl={<RefreshControl refreshing={isRefresh} onRefresh={refetchAll} />}
        renderScene={({ route }: { route: { key: string } }) =>
          route.key === 'token' ? <ReceiveTokenListTab /> : <ReceiveBlockchainList />
        }
      />
    </ScreenContainer>
  );
}

/**
 * The small plus is placed from the corner of the box around the icon, and its offsets of -4 push
 * it 4 points out beyond the top and right edges.
 */
function TopUpDovraButton() {
  const { t } = useTranslation();
  const { colors } = useTheme();
  return (
    <Box m="m" borderWidth={1} borderColor="outline" borderRadius="m" overflow="hidden">
      <Cell
        variant="cell-32"
        icon={
          <Box>
            <DovraIcon width={32} height={32} aria-hidden />
            <Box position="absolute" top={-4} right={-4} bg="canvasPrimary" borderRadius="full">
              <AddFilled width={14} height={14} color={colors.productPrimary} aria-hidden />
            </Box>
          </Box>
        }
        title={t('web3.receive.exchange_deposit.title')}
        description={t('web3.receive.exchange_deposit.desc')}
        descriptionStyle={{ numberOfLines: 2 }}
        decoration={{ variant: 'icon-button' }}
        onPress={() => void navigationService.navigate('W3WTopupScreen')}
        testIDProps={{ cell: 'btn-topup-dovra' }}
      />
    </Box>
  );
}

/**
 * Serves both the paging and the list, so they tell tokens apart by the same id. Outside the
 * component it also stays the same function from render to render.
 */
const keyOf = ({ id }: ListedToken) => id;

function ReceiveTokenListTab() {
  const { t } = useTranslation();
  const receive = useReceive();
  // Starts with the entry that stands for all networks. The tokens are filtered by the name of the
  // choice, whereas isChosen below compares ids.
  const [network, setNetwork] = useState<W3WNetworkChoice>(K_ALL_NETWORK_ITEM);
  const tokens = useFilterTokenList({ network: network.name, useTokenSettingsData: true });
  const { data, fetchNextPage } = usePaginated(tokens.data, keyOf);
  // The navigation is inside the callback, so it waits for the guard. Unlike the network list this
  // passes no hideRetailTopUp, so the page may offer the exchange too.
  const open = useCallback(
    ({ id }: ListedToken) => receive(() => void navigationService.navigate('W3WReceiveAddressScreen', { tokenId: id })),
    [receive],
  );
  // A network picked here goes along to the form for a custom token as its first choice. The entry
  // for all networks is not one a token could be on, so the form gets undefined instead.
  const isChosen = network.id !== K_ALL_NETWORK_ITEM.id;
  return (
    <StyledFlatList
      data={data}
      keyExtractor={keyOf}
      renderItem={({ item }) => <W3WTokenItem item={item} onPress={open} enableObfuscation />}
      onEndReached={fetchNextPage}
      ListHeaderComponent={
        <Box px="m" pt="m" pb="xs" gap="s">
          <Box flexDirection="row">
            <SearchFieldButton
              placeholder={t('wallet.web3.token_search.placeholder')}
              onPress={() => void navigationService.navigate('W3WTokenSearchScreen', { network })}
            />
          </Box>
          <SelectNetworkButton network={network} onChange={setNetwork} />
        </Box>
      }
      ListEmptyComponent={<TokenSection of={tokens} />}
      ListFooterComponent={
        data?.length ? (
          <AddTokenFooter
            onPress={() =>
              void navigationService.navigate('W3WAddCustomTokenScreen', {
                initialNetwork: isChosen ? network : undefined,
              })
            }
          />
        ) : undefined
      }
    />
  );
}
