import { activeEnvironmentConfig } from 'packages/config';
import { kindOfMarket } from '../page/kindOfMarket';

type Wish = { symbol: string; interval: string; theme: 'light' | 'dark'; locale: string };

const pages = { spot: '/', futures: '/perps/index.html' };

/** The chart service's page for a market. */
export function chartAddress(wish: Wish): string {
  const query = Object.entries(wish).map(([name, value]) => `${name}=${encodeURIComponent(value)}`);
  return `${activeEnvironmentConfig.PRO_CHART_BASE_URL}${pages[kindOfMarket(wish.symbol)]}?${query.join('&')}`;
}

/** Whether an address is the chart service's: "https://charts.dovra.id.example.com" only begins like it. */
export function isChartAddress(address: string): boolean {
  try {
    const [asked, own] = [new URL(address), new URL(activeEnvironmentConfig.PRO_CHART_BASE_URL)];
    const folder = own.pathname.replace(/\/?$/, '/');
    return asked.origin === own.origin && `${asked.pathname}/`.startsWith(folder);
  } catch {
    return false;
  }
}

/** The page says when its candles are there; what isn't JSON comes from an older one that says no more. */
export function isReadyMessage(message: string): boolean {
  try {
    return JSON.parse(message)?.status === 'CHART_READY';
  } catch {
    return true;
  }
}
