import { K_LINK_WEB } from 'packages/config/constants';

/** How many prices on each side the exchange tells, and how many stand beside each kind of order. */
export const K_ORDERBOOK_MAX_DEPTH = 50;
export const K_ORDERBOOK_LIMIT_LEVEL_COUNT = 7;
export const K_ORDERBOOK_MARKET_LEVEL_COUNT = 6;

export const K_AMOUNT_INPUT_MAX_LENGTH = 100;

/** How much time one candle of a chart stands for, as the chart's page and the stored choice name it. */
export const K_PRO_TIMEFRAMES = [
  { label: 'pro.chart.1m', value: '1' },
  { label: 'pro.chart.15m', value: '15' },
  { label: 'pro.chart.1H', value: '60' },
  { label: 'pro.chart.4H', value: '240' },
  { label: 'pro.chart.1D', value: '1D' },
];

const academy = (en: string, id: string) => ({
  en: `${K_LINK_WEB}/en/academy/post/${en}`,
  id: `${K_LINK_WEB}/academy/post/${id}`,
});

export const K_LIMIT_ORDER_DOVRA_ACADEMY_LINK = academy('how-to-use-limit-order', 'cara-menggunakan-limit-order');
export const K_MARKET_ORDER_DOVRA_ACADEMY_LINK = academy(
  'crypto-trading-order-type',
  'jenis-order-dalam-trading-crypto',
);
export const K_STOP_ORDER_DOVRA_ACADEMY_LINK = K_MARKET_ORDER_DOVRA_ACADEMY_LINK;
export const K_ORDER_EXECUTION_DOVRA_ACADEMY_LINK = academy('what-is-time-in-force', 'apa-itu-time-in-force');
export const MAKER_TAKER_FEE_DOVRA_ACADEMY_LINK = academy('maker-and-taker-fees', 'biaya-maker-dan-taker');

/** Where trading begins without a wish: the first one that is open. */
export const K_TRADE_DEFAULT_SYMBOLS = ['BTC-IDR', 'ETH-IDR', 'USDT-IDR'];
export const K_STORAGE_SPOT_LAST_OPEN_TRADE_KEY = 'K_STORAGE_SPOT_LAST_OPEN_TRADE_KEY';
