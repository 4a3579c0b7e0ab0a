/*
 * Renders the real `TrackingProvider` with a screen that reports a whole visit at once, then reads
 * back what product analytics delivered to the outside server. The visit ends before the kit may
 * load, so the test shows that early calls are kept, in order, and that each event keeps the
 * customer of its moment.
 */
import { render, waitFor } from '@testing-library/react';
import { ConfigInit } from 'packages/config';
import { axios } from 'packages/network/outsideClient';
import { firstScreenIsUp } from 'packages/platform/firstScreen';
import { type TrackingAdapter, useTracking } from 'packages/tracking';
import { K_TRACKING_DOVRA_REVENUE_TYPE_TRADE_BUY } from 'packages/tracking/events';
import { useEffect } from 'react';
import { TrackingProvider } from './TrackingProvider';

type Sent = { event_type: string; user_id?: string; [field: string]: unknown };

function Screen({ report }: { report: (tracking: TrackingAdapter) => void }) {
  const tracking = useTracking();
  useEffect(() => report(tracking), [tracking, report]);
  return null;
}

const trade = { type: K_TRACKING_DOVRA_REVENUE_TYPE_TRADE_BUY };

function reportOneVisit(tracking: TrackingAdapter) {
  tracking.setUser({ email: 'ani@dovra.test', user_id: 'user-7', kycStatus: 'approved' });
  tracking.logEvent('Opened', { tab: 'home' });
  tracking.revenue({ amount: '0.5', productId: 'BTC', properties: trade });
  tracking.setUser(undefined);
  tracking.logEvent('Left');
}

test('product analytics gets all that happened before it had loaded, each event under its customer', async () => {
  process.env.EXPO_PUBLIC_AMPLITUDE_KEY = 'any';
  // The kit sends with `fetch`, which the browser of these tests lacks.
  globalThis.fetch = (async (url: string, { body }: { body: string }) => {
    const { data, status } = await axios.post(url, body, { headers: { 'Content-Type': 'application/json' } });
    return { status, text: async () => JSON.stringify(data) };
  }) as unknown as typeof fetch;
  // Must come before the render, as `createTracking` takes the analytics key from the active
  // configuration.
  ConfigInit();

  render(
    <TrackingProvider>
      <Screen report={reportOneVisit} />
    </TrackingProvider>,
  );
  // `render` has already run the screen's effect, so the visit is over by now. Calling this
  // directly also spares the provider's one-second timer.
  firstScreenIsUp();

  const address = `${process.env.EXPO_PUBLIC_OUTSIDE_BASE_URL}/analytics`;
  let sent: Sent[] = [];
  // Gives up after 10 seconds, inside the test's 15, so a failure shows the last unmet
  // expectation.
  await waitFor(
    async () => {
      sent = (await axios.get<Sent[]>(address)).data;
      expect(sent.at(-1)?.event_type).toBe('Left');
    },
    { timeout: 10_000, interval: 200 },
  );
  // Five calls leave four events: logging out sends none of its own. The amount '0.5' arrives as
  // the number 0.5.
  expect(sent.slice(-4)).toMatchObject([
    {
      event_type: '$identify',
      user_id: 'ani@dovra.test',
      user_properties: { $set: { user_id: 'user-7', segment: '' } },
    },
    { event_type: 'Opened', user_id: 'ani@dovra.test', event_properties: { tab: 'home' } },
    {
      event_type: 'revenue_amount',
      user_id: 'ani@dovra.test',
      event_properties: { ...trade, $price: 0.5, $productId: 'BTC' },
    },
    { event_type: 'Left' },
  ]);
  // `toMatchObject` ignores extra fields, so a leftover customer on the last event needs this
  // check.
  expect(sent.at(-1)?.user_id).toBeFalsy();
}, 15_000);
