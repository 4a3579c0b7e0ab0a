export { AggregatorTrackingAdapter } from './adapters/AggregatorTrackingAdapter';
export { appsflyerUtils } from './appsflyerUtils';
export { BrazeAnalytics } from './BrazeAnalytics';
export * from './events';
export * as TrackingEvents from './events';
export type { EventProperties, Revenue, TrackedUser, TrackingAdapter } from './TrackingAdapter';
export { TrackingContext, useTracking } from './TrackingContext';
