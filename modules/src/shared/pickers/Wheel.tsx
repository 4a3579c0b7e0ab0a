import { Box, Text, TouchableOpacity } from 'packages/tessel-ui';
import { type ComponentRef, useEffect, useRef, useState } from 'react';
import { ScrollView, type ViewStyle } from 'react-native';

const ROW = 44;
/** Above and below the chosen entry. */
const NEIGHBOURS = 2;
// Phones snap by the interval below, which browsers do not know.
const snapping = { scrollSnapType: 'y mandatory' } as ViewStyle;
const snapped = { scrollSnapAlign: 'center' } as ViewStyle;

type Props = { label: string; entries: string[]; index: number; onChange: (index: number) => void };

/** A column of entries that turns; the one in its middle is chosen. */
export function Wheel({ label, entries, index, onChange }: Props) {
  const list = useRef<ComponentRef<typeof ScrollView>>(null);
  const shown = useRef(-1);
  const last = entries.length - 1;
  // Phones can't scroll before they have measured; browsers know no start.
  const [start] = useState({ x: 0, y: index * ROW });

  useEffect(() => {
    if (shown.current === index) return;
    shown.current = index;
    // At once: on the way it would choose all that lies between.
    list.current?.scrollTo({ y: index * ROW, animated: false });
  }, [index]);

  const take = (offset: number) => {
    const next = Math.min(last, Math.max(0, Math.round(offset / ROW)));
    if (next === shown.current) return;
    shown.current = next;
    onChange(next);
  };

  return (
    <Box flex={1} height={(2 * NEIGHBOURS + 1) * ROW} accessibilityRole="radiogroup" accessibilityLabel={label}>
      <Box
        position="absolute"
        top={NEIGHBOURS * ROW}
        left={0}
        right={0}
        height={ROW}
        borderTopWidth={1}
        borderBottomWidth={1}
        borderColor="outline"
      />
      <ScrollView
        ref={list}
        nestedScrollEnabled
        contentOffset={start}
        showsVerticalScrollIndicator={false}
        snapToInterval={ROW}
        decelerationRate="fast"
        scrollEventThrottle={16}
        onScroll={({ nativeEvent }) => take(nativeEvent.contentOffset.y)}
        style={snapping}
        contentContainerStyle={{ paddingVertical: NEIGHBOURS * ROW }}
      >
        {entries.map((entry, place) => (
          <TouchableOpacity
            key={entry}
            height={ROW}
            alignItems="center"
            justifyContent="center"
            accessibilityRole="radio"
            accessibilityLabel={entry}
            accessibilityState={{ checked: place === index }}
            onPress={() => onChange(place)}
            style={snapped}
          >
            <Text variant="label16" color={place === index ? 'inkPrimary' : 'inkTertiary'} maxFontSizeMultiplier={1.3}>
              {entry}
            </Text>
          </TouchableOpacity>
        ))}
      </ScrollView>
    </Box>
  );
}
