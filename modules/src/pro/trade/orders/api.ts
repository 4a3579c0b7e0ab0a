import { fetchConfigBuilder } from 'modules/pro/core/public';
import { spotOrder } from './spotOrder';

/** Those on all markets. */
export const getOpenOrders = () =>
  fetchConfigBuilder({
    method: 'post',
    url: '/v1/private/get-open-orders',
    params: { page: 0, page_size: 200, symbol: '' },
    answer: { orders: [spotOrder] },
    isTrackErrorEnabled: true,
  });
