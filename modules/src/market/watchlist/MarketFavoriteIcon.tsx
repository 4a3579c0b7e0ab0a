/*
 * Ties the favourites query and its mutation to the shared star logic and draws the star of one
 * coin. The way to the login screen is passed in as a callback, so that logic needn't know the
 * route.
 */
import { useStars, WatchlistStar } from 'modules/shared/savedList/watchlist';
import { navigationService } from 'packages/navigation';
import { useMutatePutFavoriteMarkets, useQueryFavoriteMarkets } from './queries';

const askToLogIn = () => void navigationService.navigate('LoginScreen');

/** The star at the top of a coin's page. */
export function MarketFavoriteIcon({ currencyGroup }: { currencyGroup: string }) {
  const { mutate } = useMutatePutFavoriteMarkets();
  const { watched, isWaiting, press } = useStars(useQueryFavoriteMarkets(), { save: mutate, askToLogIn });
  return (
    <WatchlistStar code={currencyGroup} isWatched={watched.has(currencyGroup)} isWaiting={isWaiting} onPress={press} />
  );
}
