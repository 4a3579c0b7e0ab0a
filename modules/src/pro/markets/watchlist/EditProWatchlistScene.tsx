/*
 * Lets the customer reorder, extend and shorten the watchlist of one category. The saved list goes
 * into `useListEditor`, and dragging, adding and removing all hand its `edit` a complete new array
 * of symbols. What can be added comes from elsewhere: the reference data of pairs or futures,
 * without the markets that are switched off. `SortableList` renders both groups with the same row,
 * whose `buttonType` decides whether a press adds or removes.
 */
import { useMarketRules } from 'modules/pro/core/live/public';
import { ProAssetLogo } from 'modules/pro/core/logos/public';
import {
  formatUnderlyingAsset,
  K_ASSET_LOGO_SIZE_SMALL,
  usePerpsInstrument,
  useQueryPerpsInstruments,
  useQuerySymbolsReference,
} from 'modules/pro/core/public';
import { SortableList, type SortableRow } from 'modules/shared/savedList/SortableList';
import { useListEditor } from 'modules/shared/savedList/useListEditor';
import { canBeWatchlist } from 'modules/shared/savedList/watchlist';
import { LoadingCircle } from 'packages/components/loaders';
import { Section } from 'packages/components/states/Section';
import { useTranslation } from 'packages/i18n';
import { FeatureFlagStatus, featureControlStore, getFeatureStatus } from 'packages/navigation/featureControl';
import { combineQueries, type QueryState } from 'packages/network';
import { Box, Cell } from 'packages/tessel-ui';
import { memo, useMemo } from 'react';
import { EmptyMarketSearch } from '../list/states';
import { ProWatchlistCategory } from './api';
import { useProWatchlist } from './queries';

/** Puts one of the customer's two watchlists in order. It is saved once, when they leave. */
export function EditProWatchlistScene({ category }: { category: ProWatchlistCategory }) {
  const { t } = useTranslation();
  const saved = useProWatchlist(category);
  const { list, edit } = useListEditor(saved, saved.save);
  // Carries a query state of its own and is left out of the section's `of`, so the customer's list
  // can be put in order before the candidates have loaded.
  const candidates = useTradableMarkets(category);
  // Called for what it does, not for a result: nothing is taken from it here.
  useMarketRules();
  return (
    <Section
      isWide
      // Also an empty list can be added to.
      of={combineQueries([list], (own) => ({ own }))}
      loading={
        <Box flex={1} alignItems="center" justifyContent="center">
          <LoadingCircle />
        </Box>
      }
    >
      {({ own }) => {
        // A new market goes to the end of the list.
        const add = (symbol: string) => edit([...own, symbol]);
        // A removal that `canBeWatchlist` turns down is dropped without a message, and the list
        // stays as it was.
        const remove = (symbol: string) => {
          const rest = own.filter((watched) => watched !== symbol);
          if (canBeWatchlist(rest)) edit(rest);
        };
        return (
          <SortableList
            ids={own}
            onReorder={edit}
            candidates={candidates}
            isFound={isFound}
            renderRow={({ id, ...row }) => (
              <ProSortableWatchlistItem
                {...row}
                category={category}
                symbol={id}
                onButtonPress={row.buttonType === 'add' ? add : remove}
              />
            )}
            placeholder={t('general.placeholder.search_asset')}
            title={t('edit_watchlist.section_title.your_watchlist')}
            description={t('edit_watchlist.section_title_desc.your_watchlist')}
            addableTitle={t('edit_watchlist.section_title.all_asset')}
            foundText={t('edit_watchlist.label.search')}
            renderNothingFound={(keyword) => <EmptyMarketSearch keyword={keyword} />}
          />
        );
      }}
    </Section>
  );
}

/** The markets that can be followed. The rules name them, so that no prices have to be streamed for it. */
function useTradableMarkets(category: ProWatchlistCategory): QueryState<string[]> {
  const pairs = useQuerySymbolsReference();
  const instruments = useQueryPerpsInstruments();
  // `getFeatureStatus` is a plain function that can't cause a render. Reading the store as a hook
  // makes this one run again when the flags change, and as a dependency it renews the symbols.
  const offer = featureControlStore();
  // biome-ignore lint/correctness/useExhaustiveDependencies: what is offered changes with it
  const symbols = useMemo(() => {
    // Only OFF closes a market. One under maintenance, or without any status, can still be added.
    const isOpen = (status?: FeatureFlagStatus) => status !== FeatureFlagStatus.OFF;
    // Futures carry their status with them, while pairs are looked up by coin, `BTC` for
    // `BTC-IDR`. Before the data has arrived the result stays undefined, which is not the same as
    // an empty array, where nothing is on offer.
    const open =
      category === ProWatchlistCategory.PERPS
        ? instruments.data?.filter(({ status }) => isOpen(status))
        : pairs.data?.filter(({ symbol }) => isOpen(getFeatureStatus('trade', { token: symbol.split('-')[0] })));
    return open?.map(({ symbol }) => symbol);
  }, [category, pairs.data, instruments.data, offer]);
  // Everything but the data, such as loading or failure, is that of the one query that this
  // category depends on.
  return { ...(category === ProWatchlistCategory.PERPS ? instruments : pairs), data: symbols };
}

/**
 * Upper and lower case don't matter: `btc` finds `BTC-IDR`. An empty search finds everything.
 */
const isFound = (symbol: string, search: string) => symbol.toLowerCase().includes(search.toLowerCase());

/**
 * The scene passes the `id` of a row on as `symbol`, so it is left out here.
 */
type ItemProps = Omit<SortableRow, 'id'> & {
  category: ProWatchlistCategory;
  symbol: string;
  onButtonPress: (symbol: string) => void;
};

const ProSortableWatchlistItem = memo(function ProSortableWatchlistItem({
  category,
  symbol,
  buttonType,
  canMove,
  onButtonPress,
}: ItemProps) {
  const isPerps = category === ProWatchlistCategory.PERPS;
  const [coin = ''] = symbol.split('-');
  // Hooks must run in the same order on each render, so this is called for pairs too; only futures
  // use the answer, for their logo.
  const { underlying_asset } = usePerpsInstrument(symbol);
  // Serves the whole cell as well as its button, so a tap anywhere on the row does the same.
  const press = () => onButtonPress(symbol);
  return (
    <Cell
      variant="cell-24"
      icon={
        <ProAssetLogo
          symbol={isPerps ? formatUnderlyingAsset(symbol, underlying_asset) : coin}
          width={K_ASSET_LOGO_SIZE_SMALL}
          height={K_ASSET_LOGO_SIZE_SMALL}
        />
      }
      title={isPerps ? symbol : symbol.replace('-', '/')}
      decoration={{ variant: `edit-${buttonType}`, onPress: press, canMove }}
      onPress={press}
      testIDProps={{ decoration: buttonType === 'add' ? 'btn-add' : 'btn-delete' }}
    />
  );
});
