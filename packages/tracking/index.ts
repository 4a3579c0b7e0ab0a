export { AggregatorTrackingAdapter } from './AggregatorTrackingAdapter';
export * from './events';
export * as TrackingEvents from './events';
export type { EventProperties, Revenue, TrackedUser, TrackingAdapter } from './TrackingAdapter';
export { TrackingContext, useTracking } from './TrackingContext';
