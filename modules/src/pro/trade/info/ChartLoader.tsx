import { Placeholder, PlaceholderLine } from 'packages/components/loaders/Placeholder';

/** In the place of what a market's tabs show, until it is there. */
export const ChartLoader = () => (
  <Placeholder style={{ padding: 16 }}>
    <PlaceholderLine height={140} />
    <PlaceholderLine width={60} />
    <PlaceholderLine width={40} noMargin />
  </Placeholder>
);
