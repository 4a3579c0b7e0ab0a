import { useClock } from 'packages/network/query/useClock';
import { timeUntil } from 'packages/utils/timeUntil';

const write = (msLeft: number) => timeUntil(msLeft, 0).join(':');

/** How long it is until longs pay shorts, or the other way round: "01:02:03". */
export const useFundingCountdown = (nextFundingTimestamp = 0): string => useClock(nextFundingTimestamp, write);
