/*
 * Lists the wallet's tokens, with ether and known dollar tokens folded into groups. The filtered
 * tokens go through groupTokens and then usePaginated, whose pages the list draws, asking for the
 * next one when its end is reached. Which groups are unfolded is kept here by symbol, and each
 * grouped row gets its share of that as a boolean. The footer leads to token management by way of
 * the identity check.
 */
import { useKYCGuardCallback } from 'modules/identity/public';
import { EmptyState } from 'modules/shared/states/EmptyState';
import { openToken, useFilterTokenList } from 'modules/web3-wallet/core/public';
import { TokenSection, usePaginated, W3WTokenItem } from 'modules/web3-wallet/parts/public';
import { StyledFlatList } from 'packages/components/screen/themedLists';
import { useTranslation } from 'packages/i18n';
import { ChevronRight } from 'packages/icons/ChevronRight';
import { navigationService } from 'packages/navigation';
import { Text, TouchableOpacity, useTheme } from 'packages/tessel-ui';
import { useCallback, useMemo, useState } from 'react';
import { AggregatedTokenItem } from './AggregatedTokenItem';
import { groupTokens, type TokenRow } from './groupTokens';

/** The first of a group may be another one tomorrow. */
const keyOf = ({ token, members }: TokenRow) => (members ? token.symbol : token.id);
/**
 * Defined outside the component, so its identity never changes and the memo of AggregatedTokenItem
 * isn't defeated by it.
 */
const open = (token: Parameters<typeof openToken>[0]) => void openToken(token);

/** What the wallet holds, on all its networks. */
export function W3WTokenList() {
  const { t } = useTranslation();
  const tokens = useFilterTokenList();
  // Grouped again only when the data changes, so the members arrays stay the same objects between
  // renders. Without data, rows is undefined and not an empty list.
  const rows = useMemo(() => tokens.data && groupTokens(tokens.data), [tokens.data]);
  const { data, fetchNextPage } = usePaginated(rows, keyOf);
  // Symbols and not row positions, so a group stays unfolded when fresh data moves it.
  const [unfolded, setUnfolded] = useState<string[]>([]);
  // Works from the previous state, so it needs no dependencies and stays one function. With ETH
  // unfolded, toggling USDC gives ETH and USDC; toggling ETH then leaves USDC.
  const toggle = useCallback(
    (symbol: string) =>
      setUnfolded((before) =>
        before.includes(symbol) ? before.filter((other) => other !== symbol) : [...before, symbol],
      ),
    [],
  );
  // Becomes a new function when unfolded changes, which tells the list to draw its rows again.
  // Groups whose isOpen stays the same are then skipped by their memo.
  const renderRow = useCallback(
    ({ item: { token, members } }: { item: TokenRow }) =>
      members ? (
        <AggregatedTokenItem
          members={members}
          isOpen={unfolded.includes(token.symbol)}
          onToggle={toggle}
          onPress={open}
        />
      ) : (
        <W3WTokenItem item={token} onPress={open} enableObfuscation />
      ),
    [unfolded, toggle],
  );
  return (
    <StyledFlatList
      data={data}
      keyExtractor={keyOf}
      renderItem={renderRow}
      onEndReached={fetchNextPage}
      ListEmptyComponent={<TokenSection of={tokens} empty={<EmptyState title={t('web3.token.not_found.title')} />} />}
      ListFooterComponent={data && <ManageTokens />}
    />
  );
}

function ManageTokens() {
  const { t } = useTranslation();
  const { colors } = useTheme();
  const { validateKYC } = useKYCGuardCallback();
  // The navigation is handed over as a callback, so the guard decides whether and when it runs.
  const manage = () => validateKYC({ callback: () => void navigationService.navigate('W3WManageTokenScreen') });
  return (
    <TouchableOpacity
      flexDirection="row"
      alignItems="center"
      justifyContent="center"
      gap="xxxs"
      minHeight={44}
      mb="m"
      onPress={manage}
      testID="btn-manage-token"
    >
      <Text variant="label12" color="inkSecondary">
        {t('wallet.web3.token_manage.button_text')}
      </Text>
      <ChevronRight width={14} height={14} color={colors.inkTertiary} aria-hidden />
    </TouchableOpacity>
  );
}
