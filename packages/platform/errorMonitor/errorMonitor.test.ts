/*
 * Starts the monitor with a transport that keeps each envelope as text, then follows one error
 * that wakes it and one captured while it runs.
 */
import { waitFor } from '@testing-library/react';
import { errorMonitor, startErrorMonitor } from '.';

const reports: string[] = [];

/** Takes the place of the monitor's server. */
const transport = () => ({
  send: async (envelope: unknown) => {
    reports.push(JSON.stringify(envelope));
    return {};
  },
  flush: async () => true,
});

test('an error before the first screen is reported at once, and each only once', async () => {
  startErrorMonitor({ dsn: 'https://key@monitor.example/1', enabled: true, enableNative: false, transport });
  // Set before the monitor has started, so it has to be kept until then: the first report below
  // must carry it.
  errorMonitor.setTag('said', 'before');
  // Gives a monitor that starts too early the time to send something.
  await new Promise((resolve) => setTimeout(resolve, 50));
  expect(reports).toEqual([]);

  const happen = (message: string) =>
    window.dispatchEvent(new ErrorEvent('error', { message, error: new Error(message) }));
  // Other envelopes may arrive as well, so only those with the message count.
  const reportsOf = (message: string) => reports.filter((report) => report.includes(message));
  happen('The app did not open');
  await waitFor(() => expect(reportsOf('The app did not open')).toHaveLength(1));
  expect(reportsOf('The app did not open')[0]).toContain('"said":"before"');

  errorMonitor.captureException(new Error('A later one'));
  await waitFor(() => expect(reportsOf('A later one')).toHaveLength(1));
});
