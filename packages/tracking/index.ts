export { AggregatorTrackingAdapter } from './adapters/AggregatorTrackingAdapter';
export { appsflyerUtils } from './appsflyerUtils';
export { BrazeAnalytics } from './BrazeAnalytics';
export * from './startEvents';
export type { EventProperties, Revenue, TrackingAdapter } from './TrackingAdapter';
export { TrackingContext, useTracking } from './TrackingContext';
