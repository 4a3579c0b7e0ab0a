/*
 * Shows a titled row of market cards that scrolls sideways, fed by whatever query state the caller
 * passes in. Section chooses between the grey shapes, an error card with a retry, and the row
 * itself. Callers may pass a query's result with its data replaced, as long as the rest of the
 * state stays.
 */
import { Placeholder, PlaceholderLine } from 'packages/components/loaders/Placeholder';
import { ErrorCard } from 'packages/components/states/ErrorCard';
import { Section } from 'packages/components/states/Section';
import type { QueryState } from 'packages/network';
import { Box, Text } from 'packages/tessel-ui';
import { CardRow } from 'packages/tessel-ui/cardRow/CardRow';
import type { MarketListItem } from '../list/api';
import { SliderItem } from './SliderItem';

type Props = { title: string; of: QueryState<MarketListItem[]>; onScroll?: () => void; testID?: string };

/**
 * Shared by the row and its shapes, so that the cards take the places already held for them.
 */
const WIDTH = 140;
/**
 * Sizes the shapes alone; the cards get no height from here.
 */
const HEIGHT = 114;

/** A few markets side by side. */
export const MarketSlider = ({ title, of, onScroll, testID }: Props) => (
  <Box gap="s">
    <Text variant="h3" px="m" accessibilityRole="header">
      {title}
    </Text>
    <Section
      of={of}
      loading={<Shapes />}
      failed={(retry) => <ErrorCard ctaAction={retry} style={{ marginHorizontal: 16 }} />}
    >
      {(markets) => (
        <CardRow
          data={markets}
          keyExtractor={({ currency_group }) => currency_group}
          renderItem={(market) => <SliderItem marketData={market} />}
          cardWidth={WIDTH}
          onIndexChange={onScroll}
          testID={testID}
        />
      )}
    </Section>
  </Box>
);

/**
 * Three shapes take 420 plus gaps and padding, and what goes past the edge is cut off.
 */
const Shapes = () => (
  <Placeholder>
    <Box flexDirection="row" gap="s" px="m" overflow="hidden">
      {[0, 1, 2].map((card) => (
        <Box key={card} width={WIDTH}>
          <PlaceholderLine height={HEIGHT} noMargin />
        </Box>
      ))}
    </Box>
  </Placeholder>
);
