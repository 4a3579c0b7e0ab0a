import { fetchConfigBuilder, fetchConfigBuilderPerps } from '../fetchConfigBuilder';
import type { PerpsMarginRow } from '../logic/aggregatePerpsWalletBalances';
import type { ProFetchParams } from '../types';

/** What the customer has of an asset in the Pro spot wallet; decimal texts throughout. */
export type ProAsset = {
  balance: string;
  available: string;
  /** Held back by open orders. */
  order: string;
  /** Worth in rupiah. */
  notional: { available: string; total: string };
};

/** The rules by which a pair trades. */
export type ProSymbol = {
  /** "BTC-IDR" */
  symbol: string;
  /** How many decimals an amount of its asset has. */
  size_decimals: number;
};

export const getAssets = () =>
  fetchConfigBuilder<{ assets?: Record<string, ProAsset> }>({
    method: 'post',
    url: '/v1/private/get-account-information',
    params: {},
    isTrackErrorEnabled: true,
  });

export const getMargins = () =>
  fetchConfigBuilderPerps<{ margins?: PerpsMarginRow[] }>({
    method: 'post',
    url: '/v1/private/get-margins',
    params: {},
  });

export const getSymbolsReference = (): ProFetchParams<{ symbols?: ProSymbol[] }> => ({
  method: 'get',
  url: '/v1/public/get-symbols-reference',
  showSnackbarOnError: false,
  isTrackErrorEnabled: true,
});
