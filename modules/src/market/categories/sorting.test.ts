/*
 * Walks `nextSorting` through six presses, feeding each result into the next, to check the whole
 * cycle and the switch between pills.
 */
import { nextSorting, type Sorting } from './sorting';

test('each press on a pill leads on, and another pill begins with the largest', () => {
  let sorting: Sorting;
  const seen = (['trending', 'trending', 'market_cap', 'market_cap', 'market_cap', 'gain'] as const).map((pressed) => {
    sorting = nextSorting(sorting, pressed);
    return sorting && `${sorting.by} ${sorting.isAscending ? 'up' : 'down'}`;
  });
  expect(seen).toEqual(['trending down', 'trending up', 'market_cap down', 'market_cap up', undefined, 'gain down']);
});
