/*
 * Picks what an empty result list shows. Too short a query gets a hint, whatever the state of the
 * search; otherwise TokenSection follows that state, and None words the outcome of a search that
 * came back empty. None depends on two things: whether a network narrows the search and whether
 * the query is an address.
 */
import { EmptyState } from 'modules/shared/states/EmptyState';
import {
  isContractAddress,
  SCREENER_SEARCH_LENGTH,
  type W3WNetworkChoice,
  type W3WScreenerToken,
} from 'modules/web3-wallet/core/public';
import { TokenSection } from 'modules/web3-wallet/parts/public';
import { useTranslation } from 'packages/i18n';
import type { QueryState } from 'packages/network';
import { Text } from 'packages/tessel-ui';

type Props = { found: QueryState<W3WScreenerToken[]>; query: string; network?: W3WNetworkChoice };

/** In place of tokens: nobody has searched yet, or there are none, or nobody knows. */
export function NothingFound({ found, query, network }: Props) {
  const { t } = useTranslation();
  if (query.length < SCREENER_SEARCH_LENGTH) {
    return (
      <Text variant="label14" color="inkTertiary" textAlign="center" px="xl" py="xxl">
        {t('pro.market.search.loading.desc')}
      </Text>
    );
  }
  return <TokenSection of={found} empty={<None isAddress={isContractAddress(query)} network={network} />} />;
}

function None({ isAddress, network }: { isAddress: boolean; network?: W3WNetworkChoice }) {
  const { t } = useTranslation();
  // The id is asked for, not just the choice, since a choice without an id doesn't narrow the
  // search.
  if (network?.id) {
    return (
      <EmptyState
        title={t('wallet.\u200bweb3\u200b.\u200btoken_search_filtered.error.title', { network: network.name })}
        text={isAddress ? undefined : t('web3\u200b.market_screener.\u200btoken_search.desc_2')}
      />
    );
  }
  // The networks to choose from stand above.
  if (isAddress) return null;
  return (
    <EmptyState
      title={t('wallet.\u200bweb3\u200b.\u200btoken_search.error.title')}
      text={t('web3.market_screener.token_search.desc')}
    />
  );
}
