// What loads with Pro, or with the first list of its markets: streams, and what they bring. Stores and requests, which the
// start of the app needs, are in `modules/pro/core/public`.

export { FeatureControl } from '../featureControl/FeatureControl';
export { useProGroupQuery } from '../featureControl/useProGroupQuery';
export { ProMaintenanceView } from '../maintenance/ProMaintenanceView';
export { PerpsFeatureControl, PerpsMaintenance, useArePerpsClosed } from './PerpsFeatureControl';
export { PerpsMarketFeed, ProFeeds, RetailPerpsMarketProvider, SpotMarketFeed } from './ProFeeds';
export { StalePrices } from './StalePrices';
export { spotStream } from './spotStream';
export { useCalmStore } from './useCalmStore';
export { useMarketRules } from './useInitWebsocket';
export { useLiveAnswer } from './useLiveAnswer';
export { usePerpsMarkets, useSpotMarkets } from './useMarkets';
export { useWebsocketChannel, useWebsocketChannelMulti, useWebsocketChannelPerps } from './useWebsocketChannel';
