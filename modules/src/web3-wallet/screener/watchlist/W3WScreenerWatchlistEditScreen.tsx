/*
 * Edits the order of the watchlist and removes tokens from it, saving on the button at the bottom.
 * The edits are kept apart from the stored list: withEdits lays them over editable to give ids,
 * which is what the rows show and what done saves. The tokens themselves supply only names and
 * logos, looked up by id.
 */
import { useNavigation } from '@react-navigation/native';
import { RowShapes } from 'modules/shared/rows/RowShapes';
import { isSameList } from 'modules/shared/savedList/savedList';
import { useGoBackOrHome } from 'modules/shared/screen/useGoBackOrHome';
import { EmptyState } from 'modules/shared/states/EmptyState';
import { useMutateScreenerUpdateWatchlist, useQueryScreenerWatchlist } from 'modules/web3-wallet/core/public';
import { W3WTokenLogo } from 'modules/web3-wallet/parts/public';
import { ScreenContainer } from 'packages/components';
import { StyledScrollView } from 'packages/components/screen/themedLists';
import { Section } from 'packages/components/states/Section';
import { useTranslation } from 'packages/i18n';
import { navigationService } from 'packages/navigation';
import { combineQueries } from 'packages/network';
import { Box, Button, Cell, Text, useNavigationHeader } from 'packages/tessel-ui';
import { ReorderableRows } from 'packages/tessel-ui/reorder/ReorderableRows';
import { useCallback, useMemo, useState } from 'react';
import { type Edits, withEdits } from './edits';

/** Puts the watchlist in order. Only "done" saves it; whoever leaves otherwise leaves it as it was. */
export default function W3WScreenerWatchlistEditScreen() {
  const { t } = useTranslation();
  useNavigationHeader({ navigation: useNavigation(), title: t('edit_watchlist.header') });
  const goBack = useGoBackOrHome();
  const { list, tokens } = useQueryScreenerWatchlist();
  const { mutate: save } = useMutateScreenerUpdateWatchlist();
  // Holds changes rather than a finished list, so ids is worked out anew if editable changes while
  // the customer is editing.
  const [edits, setEdits] = useState<Edits>({ order: [], removed: [] });
  const { editable } = list;
  // Stays undefined as long as editable is, which also disables the button. A list with every
  // token removed is [], which is truthy and still counts as ids.
  const ids = useMemo(() => editable && withEdits(editable, edits), [editable, edits]);
  // Both the rows and nameOf look tokens up by id. An id without a token gives a row without a
  // title and an empty name.
  const known = useMemo(() => new Map(tokens.data?.map((token) => [token.id, token])), [tokens.data]);

  const reorder = useCallback((order: string[]) => setEdits((before) => ({ ...before, order })), []);
  const nameOf = useCallback((id: string) => known.get(id)?.symbol ?? '', [known]);
  const renderRow = useCallback(
    (id: string) => {
      // Adds the id to what is already removed. Working from the previous state keeps two quick
      // presses from overwriting one another and lets renderRow depend on known alone.
      const remove = () => setEdits((before) => ({ ...before, removed: [...before.removed, id] }));
      const token = known.get(id);
      return (
        <Cell
          borderBottomWidth={0}
          icon={<W3WTokenLogo tokenImageUrl={token?.image_url} networkImageUrl={token?.blockchain.image_url} />}
          title={token?.symbol}
          decoration={{ variant: 'edit-remove', onPress: remove }}
          testIDProps={{ decoration: 'btn-delete-watchlist' }}
        />
      );
    },
    [known],
  );
  const done = () => {
    // Nothing is sent if isSameList finds no difference, but an emptied list is saved like any
    // other change. The ! holds because ids is only set when editable is.
    if (ids && !isSameList(ids, editable!)) save(ids);
    goBack();
  };
  return (
    <ScreenContainer safeAreaTop={false}>
      <StyledScrollView contentContainerStyle={{ paddingBottom: 16 }}>
        <Section
          // An empty list is one as well.
          of={combineQueries([{ ...list, data: ids }, tokens], (rows, _tokens) => ({ rows }))}
          loading={
            <Box px="m">
              <RowShapes length={6} />
            </Box>
          }
          isWide
        >
          {({ rows }) =>
            rows.length === 0 ? (
              <EmptyState
                title={t('web3.watchlist.empty_state')}
                text={t('web3.watchlist.empty_state.desc')}
                button={t('web3.watchlist.empty_state.cta')}
                onPress={() => void navigationService.navigate('W3WScreenerSearchScreen')}
              />
            ) : (
              <>
                <Box flexDirection="row" justifyContent="space-between" gap="s" px="m" py="s">
                  <Text variant="label12" color="inkTertiary">
                    {t('web3.market_screener.all_tokens.title')}
                  </Text>
                  <Text variant="label12" color="inkTertiary">
                    {t('watchlist.sort.title')}
                  </Text>
                </Box>
                <ReorderableRows ids={rows} renderRow={renderRow} onReorder={reorder} nameOf={nameOf} isTrading />
              </>
            )
          }
        </Section>
      </StyledScrollView>
      <Box px="m" py="s">
        <Button onPress={done} disabled={!ids}>
          {t('web3.browser.done.cta')}
        </Button>
      </Box>
    </ScreenContainer>
  );
}
