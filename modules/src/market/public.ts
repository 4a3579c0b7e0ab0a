export { useIsShowFuturesExperiment } from './useIsShowFuturesExperiment';
