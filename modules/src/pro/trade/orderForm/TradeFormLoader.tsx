/*
 * Holds the form's place with seven grey lines until the market's rules arrive.
 */
import { Placeholder, PlaceholderLine } from 'packages/components/loaders/Placeholder';

export const TradeFormLoader = () => (
  <Placeholder>
    {Array.from({ length: 7 }, (_, field) => (
      <PlaceholderLine key={field} height={44} />
    ))}
  </Placeholder>
);
