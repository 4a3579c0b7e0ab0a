import { useNavigation } from '@react-navigation/native';
import { useCommonProps } from 'modules/shared/screen/useCommonProps';
import { EmptySearchComponent } from 'modules/shared/states/EmptySearchComponent';
import { ErrorCard } from 'modules/shared/states/ErrorCard';
import { Section } from 'modules/shared/states/Section';
import { MarketDetailOrderTab } from 'modules/trade/coinOrders/public';
import { useQueryWallets } from 'modules/wallet/public';
import { ScreenContainer } from 'packages/components';
import { LoadingLine } from 'packages/components/loaders/LoadingLine';
import { ChevronDown } from 'packages/icons';
import { navigationService } from 'packages/navigation';
import { useGroupQuery } from 'packages/network';
import { TabViewContainer, Text, TouchableOpacity, useNavigationHeader, useTheme } from 'packages/tessel-ui';
import { useState } from 'react';
import { MarketDetailNewsTab } from '../news/MarketDetailNewsTab';
import { MarketFavoriteIcon } from '../watchlist/MarketFavoriteIcon';
import { MarketDetailGeneralTab } from './MarketDetailGeneralTab';
import { TradeBar } from './TradeBar';
import { useFirstDayView } from './useFirstDayView';

const tabs = [
  { key: 'general', title: 'trading.general.tab' },
  // The key holds an invisible space after each dot.
  { key: 'order', title: 'trading.\u200border.\u200btab' },
  { key: 'news', title: 'trading.news.tab' },
];
const placeOf = (tab: string | undefined) =>
  Math.max(
    0,
    tabs.findIndex(({ key }) => key === tab),
  );

/** All about one coin. Another one that is chosen on the page takes its place there. */
export default function MarketDetailScreen() {
  const { currencyGroup: given, tabRoute, source } = useCommonProps<'MarketDetailScreen'>().route.params;
  // Links write codes as they like.
  const currencyGroup = given.toUpperCase();
  const { isRefresh } = useGroupQuery();
  const catalogue = useQueryWallets(true);
  const wallet = catalogue.data?.find((known) => known.currencyGroup === currencyGroup);
  const [index, setIndex] = useState(placeOf(tabRoute));
  useFirstDayView(currencyGroup);
  useNavigationHeader({
    navigation: useNavigation(),
    headerTitle: () => <Title name={wallet?.name} currencyGroup={currencyGroup} />,
    headerRight: wallet && <MarketFavoriteIcon currencyGroup={currencyGroup} />,
  });

  return (
    <ScreenContainer safeAreaTop={false} safeAreaBottom={false} testID="MarketDetailScreen">
      <Section
        of={{ ...catalogue, data: catalogue.data && [wallet ?? []].flat() }}
        empty={<EmptySearchComponent searchValue={currencyGroup} />}
        failed={(retry) => <ErrorCard ctaAction={retry} style={{ margin: 16 }} />}
      >
        {([known]) => (
          <>
            <TabViewContainer
              lazy
              routes={tabs}
              currentIndex={index}
              onIndexChange={setIndex}
              renderScene={({ route }) =>
                route.key === 'general' ? (
                  // With its own key nothing of the last coin stays.
                  <MarketDetailGeneralTab key={currencyGroup} wallet={known!} />
                ) : route.key === 'news' ? (
                  <MarketDetailNewsTab wallet={known!} />
                ) : (
                  <MarketDetailOrderTab key={currencyGroup} wallet={known!} />
                )
              }
            />
            {!known!.is_upcoming && <TradeBar key={currencyGroup} currencyGroup={currencyGroup} source={source} />}
          </>
        )}
      </Section>
      {isRefresh && <LoadingLine />}
    </ScreenContainer>
  );
}

/** The coin's name, and the way to another one. */
function Title({ name, currencyGroup }: { name: string | undefined; currencyGroup: string }) {
  const { colors } = useTheme();
  if (!name) return null;
  return (
    <TouchableOpacity
      flexDirection="row"
      alignItems="center"
      gap="xxxs"
      hitSlop={12}
      onPress={() => void navigationService.push('MarketSearchScreen', { currentCurrencyGroup: currencyGroup })}
    >
      <Text fontFamily="Inter-SemiBold" numberOfLines={1}>
        {name}
      </Text>
      <ChevronDown width={18} height={18} color={colors.inkPrimary} aria-hidden />
    </TouchableOpacity>
  );
}
