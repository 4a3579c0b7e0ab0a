import { publicRequest } from 'modules/pro/core/public';
import { amount, number } from 'packages/network/form';

// What the exchange tells everybody of futures, as it names it.

/** What longs have paid shorts, or the other way round, as a share of the position: 0.0001 is 0,01 %. */
const fundingRate = { timestamp: number, funding_rate: amount };

type FundingRatesFilter = { from: number; to: number; limit: number; symbol: string };

export const getFundingRates = (params: FundingRatesFilter) =>
  publicRequest({
    method: 'get',
    url: '/perps/v1/public/get-funding-rates',
    params,
    answer: { fundings: [fundingRate] },
    showSnackbarOnError: false,
  });

/** What the insurance fund has held. */
const insurance = { timestamp: number, balance: amount };

export const getInsurances = (params: { asset: string }) =>
  publicRequest({
    method: 'get',
    url: '/perps/v1/public/get-insurances',
    params,
    answer: { insurances: [insurance] },
    showSnackbarOnError: false,
  });
