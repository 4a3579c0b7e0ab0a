/*
 * Follows the token refresh of the Pro area from guest to log-in to log-out, with spies on the
 * interval functions and the sandbox's request log as evidence. Nobody waits five minutes: the
 * test takes the callback given to setInterval and runs it by hand.
 */
import { act, render, waitFor } from '@testing-library/react';
import axios from 'axios';
import { ThemeProvider } from 'modules/shared/theme/ThemeProvider';
import { useAuthBoundStore } from 'packages/auth';
import type { UserDetail } from 'packages/auth/types';
import { ConfigInit } from 'packages/config';
import { FeaturesSwitcher } from './FeaturesSwitcher';

const FIVE_MINUTES = 300_000;
const nothing = () => {};

/**
 * Counts the refreshes in the sandbox's whole log, so an earlier one would spoil the expected 1.
 */
async function refreshes() {
  const { data } = await axios.get<{ url: string }[]>(`${process.env.SANDBOX_URL}/sandbox/log`);
  return data.filter(({ url }) => url.includes('/v3/user/token/refresh')).length;
}

test('the Pro area keeps the log-in fresh, until the customer logs out', async () => {
  ConfigInit();
  const interval = jest.spyOn(globalThis, 'setInterval');
  const end = jest.spyOn(globalThis, 'clearInterval');
  const { setUser } = useAuthBoundStore.getState().auth;
  render(
    <ThemeProvider>
      <FeaturesSwitcher
        mode="PRO"
        switchToRetailMode={nothing}
        switchToProMode={nothing}
        onPressSwitchToWeb3={nothing}
      />
    </ThemeProvider>,
  );
  // Other code may set intervals too, so the period picks out the right ones. The index is kept to
  // find the timer's id among the spy's results later.
  const timers = () => interval.mock.calls.flatMap(([run, ms], index) => (ms === FIVE_MINUTES ? [{ run, index }] : []));
  expect(timers()).toEqual([]);

  act(() => setUser({ email: 'ani@dovra.test' } as UserDetail));
  const [timer, ...others] = timers();
  expect(others).toEqual([]);
  (timer!.run as () => void)();
  await waitFor(async () => expect(await refreshes()).toBe(1));

  // Logging out must clear the very timer that the log-in started, hence the comparison by id.
  act(() => setUser(undefined));
  expect(end).toHaveBeenCalledWith(interval.mock.results[timer!.index]!.value);
});
