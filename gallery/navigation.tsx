/*
 * Draws sample headers, tab bars and a bottom navigation row on one page. Each header is a real
 * native stack in its own navigation container, so the options from useNavigationHeader are drawn
 * by the navigator itself. The tab bars take prefixes of one shared route list but keep separate
 * selected indexes. The bottom row is fixed: its first item is drawn as focused, and no state
 * changes that.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { Explore } from 'packages/icons/Explore';
import { ExploreFilled } from 'packages/icons/ExploreFilled';
import { Home } from 'packages/icons/Home';
import { HomeFilled } from 'packages/icons/HomeFilled';
import { Market } from 'packages/icons/Market';
import { MarketFilled } from 'packages/icons/MarketFilled';
import { Share } from 'packages/icons/Share';
import {
  BottomNavigationIcon,
  BottomNavigationLabel,
  Box,
  HeaderTitleWithSubtitle,
  IconButton,
  SceneMap,
  Text,
  useNavigationHeader,
  useTheme,
} from 'packages/tessel-ui';
import { TabViewContainer } from 'packages/tessel-ui/tabs/TabViewContainer';
import { type ComponentProps, useState } from 'react';
import { say } from './parts';

const Stack = createNativeStackNavigator();

/**
 * Derived from the hook's first parameter, so these props follow its signature without a second
 * declaration.
 */
type HeaderProps = Parameters<typeof useNavigationHeader>[0];

function Header(props: HeaderProps) {
  const options = useNavigationHeader(props);
  return (
    <Box height={64}>
      <NavigationContainer>
        <Stack.Navigator screenOptions={options}>
          <Stack.Screen name="Screen" component={Nothing} />
        </Stack.Navigator>
      </NavigationContainer>
    </Box>
  );
}

/**
 * Header can name this constant although it is declared later, because Header reads it only when
 * it renders, after the module has been evaluated.
 */
const Nothing = () => null;
const Scene = () => (
  <Text p="m" color="inkTertiary">
    {say('Swipe or tap', 'Geser atau ketuk')}
  </Text>
);
/**
 * Holds a scene for each of the five route keys below, so any prefix of the routes finds its
 * scenes. A new route needs an entry here too.
 */
const renderScene = SceneMap({ one: Scene, two: Scene, three: Scene, four: Scene, five: Scene });

const unread = (
  <Box bg="dangerPrimary" borderRadius="full" px={5} m="xxs">
    <Text variant="label10" color="staticLight">
      3
    </Text>
  </Box>
);

/**
 * These titles are chosen once, when the module loads. A later change of language does not reach
 * them, unlike texts that are chosen inside a component.
 */
const routes = [
  { key: 'one', title: say('Promotions', 'Promo') },
  { key: 'two', title: say('Updates', 'Kabar'), badge: unread },
  { key: 'three', title: say('Transactions', 'Transaksi') },
  { key: 'four', title: say('Announcements', 'Pengumuman') },
  { key: 'five', title: say('Price alerts', 'Notifikasi harga') },
];

/**
 * A count of 2 shows Promotions and Updates with its badge; a count above five still gives five.
 * The remaining props are spread last, so a caller can override even the index and its handler.
 */
function Tabs({ count, ...props }: { count: number } & Partial<ComponentProps<typeof TabViewContainer>>) {
  const [index, setIndex] = useState(0);
  return (
    <Box height={110}>
      <TabViewContainer
        routes={routes.slice(0, count)}
        currentIndex={index}
        onIndexChange={setIndex}
        renderScene={renderScene}
        {...props}
      />
    </Box>
  );
}

/**
 * The label is also the React key of its item, so labels must differ in both languages. The other
 * two fields are passed on together to the icon component.
 */
const items = [
  { label: say('Home', 'Beranda'), icon: Home, focusedIcon: HomeFilled },
  { label: say('Explore', 'Jelajah'), icon: Explore, focusedIcon: ExploreFilled },
  { label: say('Market', 'Market'), icon: Market, focusedIcon: MarketFilled },
];

export default function Navigation() {
  const { colors } = useTheme();
  const share = (
    <IconButton testID="btn-share" onPress={() => {}}>
      <Share />
    </IconButton>
  );
  return (
    <Box gap="m" pb="m">
      <Header title={say('Order details', 'Detail order')} headerRight={share} />
      <Header title="Pro" backgroundColor={colors.productPrimary} />
      <Header headerTitle={() => <HeaderTitleWithSubtitle title="BTC" subtitle="Bitcoin" />} />
      <Tabs count={2} />
      <Tabs count={3} />
      <Tabs count={5} scrollEnabled />
      <Box flexDirection="row">
        {items.map(({ label, ...icons }, index) => (
          <Box key={label} flex={1} alignItems="center" gap={3}>
            <BottomNavigationIcon focused={index === 0} {...icons} />
            <BottomNavigationLabel focused={index === 0} label={label} />
          </Box>
        ))}
      </Box>
    </Box>
  );
}
