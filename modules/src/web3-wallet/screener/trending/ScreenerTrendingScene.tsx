/*
 * Shows the tokens in demand on a chosen network, with a header to pick the network and the sort
 * order. Both choices live in ScreenerTrendingScene: the network goes into the query, while the
 * sorting only rearranges what has already come. Choices reports back through the two setters and
 * also announces a chosen network on the wallet's event bus.
 */
import { SortableHeader } from 'modules/shared/controls/SortableHeader';
import { RowShapes } from 'modules/shared/rows/RowShapes';
import { EmptyState } from 'modules/shared/states/EmptyState';
import {
  K_W3W_EVENT_NAMES,
  ScreenerFilterSortBy,
  ScreenerFilterSortType,
  useQueryScreenerBlockchains,
  useQueryScreenerTrendingTokenList,
  type W3WNetworkChoice,
  w3wEventBus,
} from 'modules/web3-wallet/core/public';
import { Section } from 'packages/components/states/Section';
import { useTranslation } from 'packages/i18n';
import { Box, Text } from 'packages/tessel-ui';
import { useTracking } from 'packages/tracking';
import { memo, useMemo, useState } from 'react';
import { useWindowDimensions } from 'react-native';
import { K_TRACKING_DOVRA_WEB3_MARKET_SCREENER_CLICK_SORT_BY_MARKET_CAP } from '../events';
import { ScreenerTokenList } from '../list/ScreenerTokenList';
import { ScreenerNetworkSelector } from '../ScreenerNetworkSelector';
import { sortTokens, type TokenSorting } from './sortTokens';

/** What is in demand on a network. */
export function ScreenerTrendingScene() {
  const { t } = useTranslation();
  const [network, setNetwork] = useState<W3WNetworkChoice>();
  const [sorting, setSorting] = useState<TokenSorting>();
  // Stands in for the trending query while no network is chosen. An empty list of networks becomes
  // data [] and leads to the empty state; a list with networks gives undefined, since tokens may
  // still follow once one is chosen.
  const networks = useQueryScreenerBlockchains();
  const trending = useQueryScreenerTrendingTokenList(network?.id);
  const tokens = useMemo(() => trending.data && sortTokens(trending.data, sorting), [trending.data, sorting]);
  return (
    <ScreenerTokenList
      data={tokens}
      ListHeaderComponent={<Choices {...{ network, setNetwork, sorting, setSorting }} />}
      ListEmptyComponent={
        <Section
          // Without any network there are no tokens either.
          of={network ? trending : { ...networks, data: networks.data?.length === 0 ? [] : undefined }}
          loading={
            <Box px="m">
              <RowShapes length={8} />
            </Box>
          }
          empty={<EmptyState title={t('web3.market_screener.empty.title')} />}
          isWide
        />
      }
    />
  );
}

type ChoicesProps = {
  network?: W3WNetworkChoice;
  setNetwork: (network: W3WNetworkChoice) => void;
  /** Without it the tokens stand as they came. */
  sorting?: TokenSorting;
  setSorting: (sorting?: TokenSorting) => void;
};

const HEAD = 28;

/**
 * The setters keep their identity, so this header is drawn again for a new network or sorting but
 * not merely because tokens have arrived.
 */
const Choices = memo(function Choices({ network, setNetwork, sorting, setSorting }: ChoicesProps) {
  const { t } = useTranslation();
  const { logEvent } = useTracking();
  // The height of one line, growing with the system's font size but never below 28: a scale of 1.5
  // gives 42, a scale of 0.85 stays at 28. Whatever wraps to a second line falls outside it and is
  // cut off.
  const height = HEAD * Math.max(1, useWindowDimensions().fontScale);
  const choose = (blockchain: W3WNetworkChoice) => {
    setNetwork(blockchain);
    w3wEventBus.next({ name: K_W3W_EVENT_NAMES.WEB3_SCREENER_BLOCKCHAIN_SELECT, params: { blockchain } });
  };
  const sort = (next: TokenSorting) => {
    // Downwards, upwards, and as it was.
    const isOff = sorting?.field === next.field && sorting.isAscending;
    // A press while this field is already sorted upwards clears the sorting, whatever next says;
    // sortTokens then returns the tokens in the order they came.
    setSorting(isOff ? undefined : next);
    // Only a sort by market cap is logged; clearing it or sorting by price change ends here.
    if (isOff || next.field !== ScreenerFilterSortBy.marketCap) return;
    const value = next.isAscending ? ScreenerFilterSortType.asc : ScreenerFilterSortType.desc;
    logEvent(K_TRACKING_DOVRA_WEB3_MARKET_SCREENER_CLICK_SORT_BY_MARKET_CAP, { value });
  };
  return (
    <Box px="m" pt="m" pb="xs" gap="s">
      <ScreenerNetworkSelector chosen={network} onChoose={choose} page="trending" />
      {/* From the right: where there is no room for all, what says least has none. */}
      <Box flexDirection="row-reverse" flexWrap="wrap" columnGap="s" height={height} overflow="hidden">
        <Box flexGrow={1} flexDirection="row" justifyContent="space-between" gap="s">
          <SortableHeader
            field={ScreenerFilterSortBy.marketCap}
            label="web3.market_screener.market_cap.title"
            sorting={sorting}
            onPress={sort}
          />
          <SortableHeader
            field={ScreenerFilterSortBy.priceChange}
            label="web3.market_screener.price_change.title"
            labelValues={{ time: '(24H)' }}
            sorting={sorting}
            onPress={sort}
          />
        </Box>
        <Box height={height} justifyContent="center">
          <Text variant="label12" color="inkTertiary" pr="s" borderRightWidth={1} borderColor="inkTertiary">
            {t('web3.market_screener.all_tokens.title')}
          </Text>
        </Box>
      </Box>
    </Box>
  );
});
