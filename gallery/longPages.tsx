/*
 * Puts long and short lists in tabs under a shared head, to try scrolling, swiping and pressing
 * together. Counters shown as text record what reached the handlers: Head counts presses and the
 * current card, LongPages counts refreshes.
 */
import { RefreshControl } from 'packages/components';
import { Box, Button, Cell, MarkedText, Text } from 'packages/tessel-ui';
import { CardRow, type CardRowHandle } from 'packages/tessel-ui/cardRow/CardRow';
import { SceneMap } from 'packages/tessel-ui/tabs/SceneMap';
import { TabsUnderHead } from 'packages/tessel-ui/tabs/TabsUnderHead';
import { useRef, useState } from 'react';
import { FlatList, useWindowDimensions } from 'react-native';
import { say } from './parts';

/**
 * Numbers from 1: rows('Card', 3) gives Card 1, Card 2 and Card 3. No two are alike, so the lists
 * use the text itself as key.
 */
const rows = (name: string, count: number) => Array.from({ length: count }, (_, index) => `${name} ${index + 1}`);

const List = ({ name, count }: { name: string; count: number }) => (
  <FlatList
    data={rows(name, count)}
    keyExtractor={(row) => row}
    renderItem={({ item }) => <Cell title={item} description="BTC" value="Rp1.842.350.000" />}
  />
);

/**
 * The keys must match those in routes. Built outside the component, so a render of LongPages
 * doesn't make new scenes. The list of two rows shows a tab shorter than the screen.
 */
const renderScene = SceneMap({
  flexi: () => <List name="Flexi" count={500} />,
  locked: () => <List name="Locked" count={300} />,
  short: () => <List name="Short" count={2} />,
});

const routes = [
  { key: 'flexi', title: 'Flexi' },
  { key: 'locked', title: 'Locked' },
  { key: 'short', title: 'Short' },
];

function Head() {
  // Null until the CardRow is mounted, hence the ?. in the button's handler.
  const row = useRef<CardRowHandle>(null);
  // Counts from 0, so the text adds 1 and starts at 1/12. The button only asks the row to scroll;
  // this changes when onIndexChange reports the new card.
  const [card, setCard] = useState(0);
  // Raised by the cards and by the marked word alike. A mark's number is its place in marks, so
  // <1> is the pressable one in both languages, though the order of the words differs.
  const [presses, setPresses] = useState(0);
  return (
    <Box py="m" gap="m">
      <MarkedText
        px="m"
        defaults={say(
          'I accept the <1>terms</1> of <0>Dovra</0>',
          '<0>Dovra</0> punya <1>ketentuan</1> yang saya setujui',
        )}
        marks={['strong', () => setPresses(presses + 1)]}
      />
      <CardRow
        ref={row}
        testID="cards"
        data={rows('Card', 12)}
        keyExtractor={(item) => item}
        cardWidth={220}
        onIndexChange={setCard}
        renderItem={(item) => (
          <Button variant="secondary" onPress={() => setPresses(presses + 1)}>
            {item}
          </Button>
        )}
      />
      <Box px="m" flexDirection="row" alignItems="center" justifyContent="space-between">
        <Text testID="state">{`${card + 1}/12, ${presses}`}</Text>
        <Button variant="text-button" onPress={() => row.current?.scrollTo(card + 1)}>
          {say('Next card', 'Kartu berikutnya')}
        </Button>
      </Box>
    </Box>
  );
}

/** Tabs under a head that scrolls away, a row of cards in it, and a text with marked words. */
export default function LongPages() {
  const { height } = useWindowDimensions();
  const [index, setIndex] = useState(0);
  // refreshing stays false, so a pull leaves no trace but this count.
  const [refreshed, setRefreshed] = useState(0);
  return (
    <Box height={height}>
      <TabsUnderHead
        testID="page"
        head={<Head />}
        routes={routes}
        currentIndex={index}
        onIndexChange={setIndex}
        renderScene={renderScene}
        refreshControl={<RefreshControl refreshing={false} onRefresh={() => setRefreshed(refreshed + 1)} />}
      />
      <Text testID="refreshed">{refreshed}</Text>
    </Box>
  );
}
