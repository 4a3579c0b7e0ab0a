/*
 * Follows copies through the hook with a replaced clipboard, a real snackbar and a recorded
 * tracking adapter. The steps build on each other: the count of events runs on from the first
 * successful copy to the refused one.
 */
import { act, render, renderHook, screen } from '@testing-library/react';
import { lightTheme, SnackbarService, SnackbarServiceComponent, TesselUIThemeProvider } from 'packages/tessel-ui';
import { AggregatorTrackingAdapter, type TrackingAdapter, TrackingContext } from 'packages/tracking';
import { useClipboard } from './useClipboard';

test('a copied secret is on the clipboard and in no event', async () => {
  const copied: string[] = [];
  const clipboard = { writeText: async (text: string) => void copied.push(text) };
  // The navigator holds this very object, so exchanging `writeText` on it later changes what the
  // next copy meets.
  Object.defineProperty(navigator, 'clipboard', { value: clipboard, configurable: true });
  const logEvent = jest.fn();
  const tracking = new AggregatorTrackingAdapter([{ logEvent } as Partial<TrackingAdapter> as TrackingAdapter]);

  render(
    <TesselUIThemeProvider theme={lightTheme}>
      <SnackbarServiceComponent ref={(host) => void SnackbarService.setSnackbar(host)} />
    </TesselUIThemeProvider>,
  );
  const { result } = renderHook(useClipboard, {
    wrapper: ({ children }) => <TrackingContext value={tracking}>{children}</TrackingContext>,
  });

  // An empty text must leave no event behind.
  await act(() => result.current.save(''));
  expect(logEvent).not.toHaveBeenCalled();

  await act(() => result.current.save('JBSWY3DPEHPK3PXP'));
  expect(copied).toEqual(['JBSWY3DPEHPK3PXP']);
  // Comparing all calls as one text makes the test fail if the copied value turns up in any
  // argument that JSON can show.
  expect(JSON.stringify(logEvent.mock.calls)).toBe('[["Copy to clipboard",null]]');
  expect(await screen.findByText('Copied')).toBeTruthy();

  clipboard.writeText = () => Promise.reject(new Error('refused'));
  await act(() => result.current.save('abc'));
  expect(await screen.findByText(/We couldn't copy this/)).toBeTruthy();
  // Still the one event of the earlier copy: a refused one is not counted.
  expect(logEvent).toHaveBeenCalledTimes(1);
  clipboard.writeText = async () => {};

  await act(() => result.current.save('abc', { description: 'Address copied' }));
  expect(await screen.findByText('Address copied')).toBeTruthy();
});
