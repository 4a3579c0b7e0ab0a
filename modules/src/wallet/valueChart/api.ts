/*
 * Fetches the value series of the whole wallet or of one currency, both in the same answer form.
 */
import { request } from 'packages/network';
import { amount, type Formed, text } from 'packages/network/form';

/** What the whole wallet, or one currency in it, was worth. */
export const valuePoint = {
  /** ISO time. */
  at: text,
  balance_idr: amount,
};
export type AccountValuePoint = Formed<typeof valuePoint>;

const series = { data: { charts: [valuePoint] } };

/**
 * No snackbar on an error, as the chart shows a panel with a retry in its own place.
 */
export const fetchAccountValueChart = (params: { timeframe?: string }) =>
  request({
    url: '/v3/wallet/account-value-chart',
    params,
    answer: series,
    showSnackbarOnError: false,
  });

export const fetchAssetValueChart = (params: { timeframe?: string; currency: string }) =>
  request({
    url: '/v3/wallet/asset-value-chart',
    params,
    answer: series,
    showSnackbarOnError: false,
  });
