/**
 * Features describe a request and its answer, `(id: string) => request({ url: …, answer: { data: order } })`, make a
 * function of it with `useFetch`, and hand that to `useQuery` or to a mutation. What moves money goes through
 * `useMoneyRequest` alone. By file: `form` (how an answer is described), `outsideClient` (everything but the retail API),
 * `networkInit`.
 */

export { deepMerge } from 'packages/utils/deepMerge';
export { RequestPipeline } from './call/app';
export { fetch } from './client';
export { isCodeRefused } from './codes/isCodeRefused';
export { OTPService, OTPServiceComponent } from './codes/OTPService';
export { OTPStrategies } from './codes/OTPStrategies';
export type { OTPChallengeParams } from './codes/openCodeScreen';
export { sendCode } from './codes/sendCode';
export { useIsMFAEnabled } from './codes/useIsMFAEnabled';
export { NetworkListener } from './connection/NetworkListener';
export { showPopupNoInternet } from './connection/showPopupNoInternet';
export { useTimeDifferenceChecker } from './deviceClock';
export { ErrorHandlerRegistry } from './errors/ErrorHandlerRegistry';
export { explain, reasonOf } from './errors/reasonOf';
export { tellFailure } from './errors/tellFailure';
export {
  appEvent,
  EXCLUDED_FEATURE_CONTROL_URLS,
  FEATURE_FLAG_CHECK_EVENT,
  featureControlEvent,
} from './events';
export { httpMetricInterceptor } from './httpMetricInterceptor';
export { isUseAPIV3 } from './isUseAPIV3';
export { followedMoney, followMoney } from './money/followMoney';
export { isAnswerLost } from './money/isAnswerLost';
export { lookUpIfLost } from './money/lookUpIfLost';
export { moveInTurn } from './money/moveInTurn';
export type { Ask, MoneyMove, MoneyOutcome, SendMoney } from './money/moveMoney';
export { refreshMoney } from './money/refreshMoney';
export { sameCustomer } from './money/sameCustomer';
export { useMoneyRequest, useMoneySteps } from './money/useMoneyRequest';
export { Network } from './Network';
export { pathPart } from './pathPart';
export { atServersPace, type Polled } from './query/atServersPace';
export { GroupQueryProvider, useGroupQuery, withGroupQuery } from './query/groupQuery';
export { combineQueries, hasNoAnswer, type QueryState } from './query/queryState';
export { onceBy, readOn, readPages } from './query/readOn';
export { useAsk } from './query/useAsk';
export { useAskUntil } from './query/useAskUntil';
export { useInfiniteQuery } from './query/useInfiniteQuery';
export { usePoll } from './query/usePoll';
export { useLoneQuery, useQuery } from './query/useQuery';
export { RetailQueryKeys } from './queryKeys';
export { refusal, request, silently } from './request';
export type { Answer, ApiError, ApiErrorBody, FetchConfig, LoginFetchConfig, SilentFetchConfig } from './types';
export { sendRetail, useFetch } from './useFetch';
