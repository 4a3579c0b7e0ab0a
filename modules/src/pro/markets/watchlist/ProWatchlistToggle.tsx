/*
 * Connects the watchlist of one category to the shared star logic. `useProStars` hands the list,
 * its `save`, the login prompt and the rule for valid lists to `useStars`; the toggle then picks
 * out the state of a single symbol.
 */
import { BottomSheetAuthGuardContent } from 'modules/identity/public';
import { canBeWatchlist, useStars, WatchlistStar } from 'modules/shared/savedList/watchlist';
import { BottomSheetService } from 'packages/tessel-ui';
import type { IconButtonProps } from 'packages/tessel-ui/touchables/IconButton';
import type { ProWatchlistCategory } from './api';
import { useProWatchlist } from './queries';

/**
 * The sheet closes itself through the `close` it is given; nothing here waits for it.
 */
const askToLogIn = () =>
  void BottomSheetService.show({ renderContent: ({ close }) => <BottomSheetAuthGuardContent close={close} /> });

/** The stars of all markets of one kind. */
export function useProStars(category: ProWatchlistCategory) {
  const list = useProWatchlist(category);
  return useStars(list, { save: list.save, askToLogIn, canBe: canBeWatchlist });
}

/**
 * `category` must be the kind that `symbol` belongs to, as it selects the list that is searched
 * and saved.
 */
type Props = Pick<IconButtonProps, 'variant'> & { category: ProWatchlistCategory; symbol: string };

/** The star at the top of a market's own page. */
export function ProWatchlistToggle({ category, symbol, variant }: Props) {
  const { watched, isWaiting, press } = useProStars(category);
  return (
    <WatchlistStar
      code={symbol}
      isWatched={watched.has(symbol)}
      isWaiting={isWaiting}
      onPress={press}
      variant={variant}
    />
  );
}
