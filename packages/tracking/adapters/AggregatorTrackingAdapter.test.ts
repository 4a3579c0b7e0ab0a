/*
 * Checks that `AggregatorTrackingAdapter` goes on past a back end that throws and keeps the order
 * of the rest.
 */
import type { TrackingAdapter } from '../TrackingAdapter';
import { AggregatorTrackingAdapter } from './AggregatorTrackingAdapter';

test('a back end that fails keeps nothing from the others, and no screen notices', () => {
  const heard: string[] = [];
  const backEnd = (name: string) => ({ logEvent: (event: string) => heard.push(`${name}: ${event}`) });
  // Stands in the middle, so the test shows that the one after it is still reached.
  const broken = {
    logEvent() {
      throw new Error('no connection');
    },
  };
  const adapters = [backEnd('first'), broken, backEnd('last')] as Partial<TrackingAdapter>[] as TrackingAdapter[];
  new AggregatorTrackingAdapter(adapters).logEvent('Buy');
  expect(heard).toEqual(['first: Buy', 'last: Buy']);
});
