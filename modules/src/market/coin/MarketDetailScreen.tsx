import { useNavigation } from '@react-navigation/native';
import { type SupportedCurrency, useQueryWallets } from 'modules/coins/public';
import { useCommonProps } from 'modules/shared/screen/useCommonProps';
import { EmptySearchComponent } from 'modules/shared/states/EmptySearchComponent';
import { MarketDetailOrderTab } from 'modules/trade/coinOrders/public';
import { ScreenContainer } from 'packages/components';
import { LoadingLine, Placeholder, PlaceholderLine } from 'packages/components/loaders';
import { Section } from 'packages/components/states/Section';
import { ChevronDown } from 'packages/icons';
import { navigationService } from 'packages/navigation';
import { useGroupQuery } from 'packages/network';
import { Text, TouchableOpacity, useNavigationHeader, useTheme } from 'packages/tessel-ui';
import { TabViewContainer } from 'packages/tessel-ui/tabs/TabViewContainer';
import { memo, useDeferredValue, useState } from 'react';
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
  // Links may write a code in small letters.
  const currencyGroup = given.toUpperCase();
  const { isRefresh } = useGroupQuery();
  const catalogue = useQueryWallets(true);
  // Rupiah are what markets count in, and have none of their own.
  const wallet = catalogue.data?.find((known) => known.currencyGroup === currencyGroup && currencyGroup !== 'IDR');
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
        loading={<Tabs first={tabRoute} />}
        empty={<EmptySearchComponent searchValue={currencyGroup} />}
        isWide
      >
        {([known]) => <Tabs first={tabRoute} wallet={known} source={source} />}
      </Section>
      {isRefresh && <LoadingLine />}
    </ScreenContainer>
  );
}

type TabsProps = {
  /** The key of the tab to begin with. */
  first: string | undefined;
  /** Undefined while it is on its way. */
  wallet?: SupportedCurrency;
  source?: string;
};

function Tabs({ first, wallet, source }: TabsProps) {
  const [index, setIndex] = useState(placeOf(first));
  return (
    <>
      <TabViewContainer
        lazy
        routes={tabs}
        currentIndex={index}
        onIndexChange={setIndex}
        renderScene={({ route }) => (
          <Scene name={route.key} wallet={wallet} isFirst={route.key === tabs[placeOf(first)]?.key} />
        )}
      />
      {wallet && !wallet.is_upcoming && (
        <TradeBar key={wallet.currencyGroup} currencyGroup={wallet.currencyGroup} source={source} />
      )}
    </>
  );
}

/** Stays as it is while the customer goes from tab to tab. */
const Scene = memo(function Scene({
  name,
  wallet,
  isFirst,
}: { name: string; isFirst: boolean } & Pick<TabsProps, 'wallet'>) {
  // A press on a tab is answered at once, and its content drawn right after that.
  const isDrawn = useDeferredValue(true, isFirst);
  if (!wallet || !isDrawn) return <Shapes />;
  if (name === 'news') return <MarketDetailNewsTab wallet={wallet} />;
  // With a key of its own nothing of the last coin stays.
  if (name === 'order') return <MarketDetailOrderTab key={wallet.currencyGroup} wallet={wallet} />;
  return <MarketDetailGeneralTab key={wallet.currencyGroup} wallet={wallet} />;
});

const Shapes = () => (
  <Placeholder style={{ padding: 16 }}>
    <PlaceholderLine width={30} />
    <PlaceholderLine width={60} height={34} />
    <PlaceholderLine height={200} />
  </Placeholder>
);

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
