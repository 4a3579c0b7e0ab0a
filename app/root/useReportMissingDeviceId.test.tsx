/*
 * Starts the hook twice with an id that had to be made up and expects a single event. A recording
 * function takes the place of the tracker's logEvent, so nothing is sent.
 */
import { renderHook, waitFor } from '@testing-library/react';
import { ensureDeviceId, getDeviceIdWithFallback } from 'packages/auth/user';
import { AggregatorTrackingAdapter, TrackingContext } from 'packages/tracking';
import type { ReactNode } from 'react';
import { useReportMissingDeviceId } from './useReportMissingDeviceId';

test('a device without an id is reported once, with the id that it goes by from now on', async () => {
  const events: unknown[][] = [];
  const tracking = new AggregatorTrackingAdapter([]);
  tracking.logEvent = (...event) => void events.push(event);
  // Stands for one start of the app: the id is settled first, then the hook mounts. The second
  // finds no newly made-up id to report.
  const start = () => {
    ensureDeviceId();
    const wrapper = (app: { children: ReactNode }) => (
      <TrackingContext value={tracking}>{app.children}</TrackingContext>
    );
    renderHook(useReportMissingDeviceId, { wrapper });
  };
  start();
  await waitFor(() => expect(events).toHaveLength(1));
  start();
  // An event that must not come cannot be waited for, so a second one gets 100 ms to show itself.
  await new Promise((resolve) => setTimeout(resolve, 100));
  expect(events).toEqual([
    [
      'Device ID: Failed to Get',
      expect.objectContaining({ randomDeviceId: getDeviceIdWithFallback(), cellularCarrier: false }),
    ],
  ]);
});
