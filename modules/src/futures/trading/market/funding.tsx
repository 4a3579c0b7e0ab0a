import { K_PERPS_FUNDING_RATE_MULTIPLIER, usePerpsInstrument } from 'modules/pro/core/public';
import { bn } from 'packages/utils/bn';
import { useFundingCountdown } from './useFundingCountdown';

/** "0,0100%" for a rate of 0.0001. */
export const fundingText = (rate: string | undefined): string =>
  rate === undefined ? '-' : `${bn(rate).times(K_PERPS_FUNDING_RATE_MULTIPLIER).toFormat(4)}%`;

/** The time until a market's next funding, as text: a component of its own, so that only it is drawn each second. */
export const FundingCountdown = ({ symbol }: { symbol: string }) =>
  useFundingCountdown(usePerpsInstrument(symbol).next_funding_timestamp);
