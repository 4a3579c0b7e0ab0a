/*
 * Lets the customer search the tokens of one network and pick one for either side of a swap. Typed
 * or pasted text goes into `search`, settles after a delay and becomes, through `asQuery`, the
 * query that drives both the fetch and the split into sections. A pressed row first passes the
 * question about unverified tokens, and only a yes hands the token to `onSelected` and closes the
 * screen.
 */
import { useNavigation } from '@react-navigation/native';
import { useCloseItself } from 'modules/shared/screen/useCloseItself';
import { useCommonProps } from 'modules/shared/screen/useCommonProps';
import { EmptyState } from 'modules/shared/states/EmptyState';
import {
  K_TRACKING_DOVRA_WEB3_SWAP_SEARCH_TOKENS_LIST,
  useSearchDebounceDuration,
} from 'modules/web3-wallet/core/public';
import { PasteFromClipboardCard, SearchRow } from 'modules/web3-wallet/parts/public';
import { ScreenContainer } from 'packages/components';
import { SectionList } from 'packages/components/screen/SectionList';
import { useListOf } from 'packages/components/states/useListOf';
import { Text, useNavigationHeader } from 'packages/tessel-ui';
import { useTracking } from 'packages/tracking';
import { mayBeKey } from 'packages/utils/mayBeKey';
import { useSettled } from 'packages/utils/useSettled';
import { useCallback, useEffect, useMemo, useState } from 'react';
import { SwapTokenItem } from './SwapTokenItem';
import type { W3WSwapToken } from './swapTokens';
import { asQuery, sectionsOf, useInfiniteQuerySwapTokenList } from './swapTokens';
import { takesUnverifiedToken } from './takesUnverifiedToken';

/**
 * `found` has no entry because its header renders nothing; another section key would need a title
 * here.
 */
const titles = { own: 'web3.swap.your_token.title', all: 'web3.swap.all_tokens.title' };

/** Finds the token that is to be spent, or the one that is to be had for it. */
export default function W3WSwapTokenSearchScreen() {
  const { t, route } = useCommonProps<'W3WSwapTokenSearchScreen'>();
  const { blockchain, onSelected } = route.params;
  // Whatever is not exactly `in`, a missing type included, counts as `out`, so the rest of the
  // screen deals with two values only.
  const type = route.params.type === 'in' ? 'in' : 'out';
  useNavigationHeader({
    navigation: useNavigation(),
    title: t(type === 'in' ? 'web3.swap.spend.token.title' : 'web3.swap.get.token.title'),
  });
  const close = useCloseItself();
  const [search, setSearch] = useState('');
  // The fetch and the tracking wait for the settled text, while the field and the paste card
  // follow `search` at once.
  const settled = useSettled(search, useSearchDebounceDuration('W3WSwapTokenSearchScreen'));
  const query = asQuery(settled);
  const { logEvent } = useTracking();
  useEffect(() => {
    const typed = settled.trim();
    // Has to stand before `logEvent`, or text that may be a key would end up in the analytics.
    // Short text is logged although it starts no search: `us` is sent, while the query stays
    // empty.
    if (!typed || mayBeKey(typed)) return;
    logEvent(K_TRACKING_DOVRA_WEB3_SWAP_SEARCH_TOKENS_LIST, { query: typed, type: type === 'in' ? 'spend' : 'get' });
  }, [settled, type, logEvent]);

  const tokens = useInfiniteQuerySwapTokenList({ blockchainId: blockchain.id, query, type });
  // Until the first page arrives the empty list gives no sections, so no title stands over
  // nothing.
  const sections = useMemo(() => sectionsOf(tokens.data ?? [], query), [tokens.data, query]);
  // Stays the same function as long as `onSelected` and `close` do, which lets the memoised rows
  // skip rendering while the customer types.
  const choose = useCallback(
    async (token: W3WSwapToken) => {
      // A no leaves the search open as it was, so that another token can be picked.
      if (!(await takesUnverifiedToken(token))) return;
      onSelected?.(token);
      close();
    },
    [onSelected, close],
  );
  // Cancel gets its handler only when there is text, and the paste card needs an empty field on
  // the `out` side, so the two are not offered together.
  return (
    <ScreenContainer safeAreaTop={false} safeAreaBottom={false}>
      <SearchRow
        value={search}
        onChangeText={setSearch}
        hint={t('web3.swap.search.placeholder')}
        onPressCancel={search === '' ? undefined : close}
      />
      {type === 'out' && !search && (
        <PasteFromClipboardCard screenName="W3WSwapTokenSearchScreen" onPaste={setSearch} />
      )}
      <SectionList
        sections={sections}
        keyExtractor={({ id }) => id}
        renderItem={({ item }) => <SwapTokenItem token={item} type={type} onPress={choose} />}
        renderSectionHeader={({ section: { key } }) =>
          key === 'found' ? null : (
            <Text variant="label12" fontFamily="Inter-SemiBold" color="inkTertiary" bg="canvasPrimary" px="m" py="xs">
              {t(titles[key])}
            </Text>
          )
        }
        stickySectionHeadersEnabled
        keyboardDismissMode="on-drag"
        keyboardShouldPersistTaps="handled"
        {...useListOf(tokens, {
          empty: (
            <EmptyState
              title={t('wallet.\u200bweb3\u200b.\u200btoken_search.error.title')}
              text={t('wallet.web3.swap_token_search.error.desc')}
            />
          ),
        })}
      />
    </ScreenContainer>
  );
}
