/*
 * Checks the addresses built for the chart's page, which addresses count as the chart service's
 * own, and which messages mean that the candles are there.
 */
import { activeEnvironmentConfig, ConfigInit } from 'packages/config';
import { chartAddress, isChartAddress, isReadyMessage } from './chartAddress';

beforeAll(ConfigInit);

test('the chart’s page is asked for one market alone, and leads to no other site', () => {
  const own = activeEnvironmentConfig.PRO_CHART_BASE_URL;
  const address = chartAddress({ symbol: 'BTC-IDR&theme=x', interval: '15', theme: 'dark', locale: 'id' });
  expect(address).toBe(`${own}/?symbol=BTC-IDR%26theme%3Dx&interval=15&theme=dark&locale=id`);
  const futures = chartAddress({ symbol: 'BTCUSDT-PERP', interval: '1D', theme: 'light', locale: 'en' });
  expect(futures).toBe(`${own}/perps/index.html?symbol=BTCUSDT-PERP&interval=1D&theme=light&locale=en`);
  const { origin } = new URL(own);
  // The fourth only begins like the service's host. The fifth has one letter too many, which makes
  // it another host or another folder, depending on whether the base address has a path.
  const asked = [address, futures, own, own.replace(origin, `${origin}.evil.test`), `${own}s`, 'about:blank'];
  expect(asked.map(isChartAddress)).toEqual([true, true, true, false, false, false]);
});

// Text that isn't JSON counts as ready, while "null" parses well but has no status.
test.each([
  ['{"status":"CHART_READY"}', true],
  ['ready', true],
  ['{"status":"LOADING"}', false],
  ['null', false],
])('the message %s says that the chart is there: %s', (message, isReady) => {
  expect(isReadyMessage(message)).toBe(isReady);
});
