/*
 * Lays out the general tab of a coin as one scrolling column. `is_upcoming` picks the block at the
 * top: a countdown for a coin that is still to open, or `Trading` with the chart and the trading
 * facts. What follows is the same for both kinds of coin.
 */
import { InAppAnnouncementList, K_APP_ANNOUNCEMENT_MARKET_DETAIL_SCREEN } from 'modules/announcements/public';
import { type SupportedCurrency, useQueryWalletIsSendBlockchainEnabled } from 'modules/coins/public';
import { MarketChart } from 'modules/prices/chart/public';
import { RefreshControl } from 'packages/components';
import { StyledScrollView } from 'packages/components/screen/themedLists';
import { useGroupQuery } from 'packages/network';
import { Box } from 'packages/tessel-ui';
import { MarketAcademySlider } from '../academy/MarketAcademySlider';
import { CoinMetrics } from '../facts/CoinMetrics';
import { DovraTradingActivty } from '../facts/DovraTradingActivty';
import { MarketAboutCurrency } from '../facts/MarketAboutCurrency';
import { MarketCountDown } from '../facts/MarketCountDown';
import { MarketFeaturesCard } from '../features/MarketFeaturesCard';
import { MinimumTradingInfo } from '../features/MinimumTradingInfo';
import { DiscoverAssetsSlider } from '../movers/DiscoverAssetsSlider';

type Props = { wallet: SupportedCurrency };

/** What a coin costs, what can be done with it, and what it is. */
export function MarketDetailGeneralTab({ wallet }: Props) {
  // Pulling down makes one call for the whole page, so no block has to hand its own refetch up to
  // this component.
  const { refetchAll } = useGroupQuery();
  const { currencyGroup } = wallet;
  return (
    <StyledScrollView
      // The line across the top of the page tells that it refreshes.
      refreshControl={<RefreshControl refreshing={false} onRefresh={refetchAll} />}
    >
      <InAppAnnouncementList screen={K_APP_ANNOUNCEMENT_MARKET_DETAIL_SCREEN} additionalInfo={currencyGroup} />
      <Box gap="xxl" pb="xxxl">
        {wallet.is_upcoming ? <MarketCountDown wallet={wallet} /> : <Trading wallet={wallet} />}
        <MarketAboutCurrency wallet={wallet} />
        <MarketAcademySlider currencyGroup={currencyGroup} />
        <CoinMetrics currency={currencyGroup} />
        <DiscoverAssetsSlider currentCurrencyGroup={currencyGroup} />
      </Box>
    </StyledScrollView>
  );
}

/** What only a coin has that is traded already. */
function Trading({ wallet }: Props) {
  const { currencyGroup } = wallet;
  // Asked here and not in the tab above, so this component sends no such query for an upcoming
  // coin, which never gets as far as `Trading`.
  const canBeSent = useQueryWalletIsSendBlockchainEnabled(currencyGroup);
  // The fragment adds no view of its own, so its children are laid out by the `Box` of the tab and
  // get the same `xxl` gap as the blocks after them. The inner box keeps the chart and the
  // minimums together with a gap of their own.
  return (
    <>
      <Box gap="m" pt="s">
        <MarketChart wallet={wallet} isShowMarketShare />
        <MinimumTradingInfo wallet={wallet} isWalletAbleSendBlockchain={canBeSent} />
      </Box>
      <MarketFeaturesCard wallet={wallet} />
      <DovraTradingActivty currencyGroup={currencyGroup} />
    </>
  );
}
