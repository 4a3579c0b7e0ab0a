import { fetchConfigBuilder } from 'modules/pro/core/public';
import { request } from 'packages/network';
import { amount, type Formed, flag, maybe, or, text, word } from 'packages/network/form';

/** What can move between wallets, with what the retail wallet holds of it. */
const retailAsset = {
  short_name: text,
  name: maybe(text),
  logo: maybe(text),
  color: maybe(text),
  is_enable_transfer: flag,
  spot_balance: or(amount, '0'),
  /** Rupiah for one unit. */
  exchange_rate: maybe(amount),
};
export type RetailTransferAsset = Formed<typeof retailAsset>;

const status = word<'AVAILABLE' | 'INACTIVE' | 'MAINTENANCE' | 'NOT_AVAILABLE'>();

/** The same of the Pro spot wallet. */
const proAsset = {
  asset: text,
  status,
  available: or(amount, '0'),
  /** In rupiah. */
  notional: maybe({ value: maybe(amount) }),
  /** Whether it may go into the futures wallet and come out of it. */
  futures_status: maybe(status),
};
export type ProTransferAsset = Formed<typeof proAsset>;

export const getRetailAssets = () =>
  request({ url: '/v3/wallet/pro/withdraw/assets', answer: { data: [retailAsset] } });

export const getProAssets = () =>
  fetchConfigBuilder({
    method: 'post',
    url: '/v1/fe-api/internal-transfer-assets-list',
    params: {},
    answer: [proAsset],
    isTrackErrorEnabled: true,
  });

type Payload = { amount: string; currency: string };

const postRetail = (url: string, payload: Payload) => request({ method: 'POST', url, data: { payload }, answer: {} });

// Seen from the retail wallet: money is withdrawn from it, and deposited there.
export const retailToPro = (payload: Payload) => postRetail('/v3/wallet/pro/withdraw', payload);
export const retailToFutures = (payload: Payload) => postRetail('/v3/wallet/perps/withdraw', payload);
export const futuresToRetail = (payload: Payload) => postRetail('/v3/wallet/perps/deposit', payload);

/** From Pro spot to the retail wallet or to futures, or back to Pro spot from there. */
type ProRoad = 'RETAIL' | 'PERPS' | 'PRO_FROM_PERPS';

export const withinPro = (destination: ProRoad, { amount, currency }: Payload) =>
  fetchConfigBuilder({
    method: 'post',
    url: '/v1/fe-api/internal-transfer',
    params: { amount, asset: currency, destination },
    answer: {},
    showSnackbarOnError: true,
    isTrackErrorEnabled: true,
  });
