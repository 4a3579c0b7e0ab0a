import { createContext, useContext } from 'react';
import { AggregatorTrackingAdapter } from './adapters/AggregatorTrackingAdapter';
import type { TrackingAdapter } from './TrackingAdapter';

/** Outside the provider (a test, a page of the gallery) nothing is reported. */
export const TrackingContext = createContext<TrackingAdapter>(new AggregatorTrackingAdapter([]));

export const useTracking = () => useContext(TrackingContext);
