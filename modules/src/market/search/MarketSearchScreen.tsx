/*
 * Keeps the text of the search field, lets it settle and queries the markets by the settled name.
 * The coin that the customer came from, if the route names one, is taken out before the rows are
 * drawn.
 */
import { useCommonProps } from 'modules/shared/screen/useCommonProps';
import { useGoBackOrHome } from 'modules/shared/screen/useGoBackOrHome';
import { ScreenContainer, SearchHeader } from 'packages/components';
import { useSettled } from 'packages/utils/useSettled';
import { useState } from 'react';
import { MarketRows } from '../list/MarketRows';
import { useInfiniteMarketListData } from '../list/useInfiniteMarketListData';

/** The way from one coin's page to another's. */
export default function MarketSearchScreen() {
  const { params } = useCommonProps<'MarketSearchScreen'>().route;
  const [search, setSearch] = useState('');
  const name = useSettled(search);
  const markets = useInfiniteMarketListData({ name });
  // Stays undefined as long as there is no data, so the rows can tell that from an empty result.
  // Without a currentCurrencyGroup nothing is dropped.
  const others = markets.data?.filter(({ currency_group }) => currency_group !== params?.currentCurrencyGroup);
  return (
    <ScreenContainer safeAreaBottom={false}>
      <SearchHeader value={search} onChangeText={setSearch} onPressCancel={useGoBackOrHome()} />
      <MarketRows markets={{ ...markets, data: others }} name={name} />
    </ScreenContainer>
  );
}
