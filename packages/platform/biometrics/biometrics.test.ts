/*
 * Checks `askForBiometrics` against a mocked kit: the fallback to the phone's code is off, and a
 * second prompt follows `app_cancel` but not the customer's own refusal.
 */
import { authenticateAsync, cancelAuthenticate } from 'expo-local-authentication';

jest.mock('expo-local-authentication', () => ({
  authenticateAsync: jest.fn(async () => ({ success: true })),
  cancelAuthenticate: jest.fn(),
}));
// By its whole name: here the browser's form would be loaded, and a browser has neither.
const { askForBiometrics } = require('./index.ts') as typeof import('./index');

test("the phone's own code is no face and no finger", async () => {
  expect(await askForBiometrics({ promptMessage: "Show that it's you" })).toBe(true);
  expect(authenticateAsync).toHaveBeenCalledWith(expect.objectContaining({ disableDeviceFallback: true }));
});

test('a prompt that never appeared keeps no other from its place', async () => {
  // Replaces the first answer only; the second prompt gets the mock's usual success, hence true.
  jest.mocked(authenticateAsync).mockResolvedValueOnce({ success: false, error: 'app_cancel' });
  expect(await askForBiometrics({})).toBe(true);
  expect(cancelAuthenticate).toHaveBeenCalledTimes(1);
  // Were the customer asked again after this, the mock's usual success would make the result true.
  jest.mocked(authenticateAsync).mockResolvedValueOnce({ success: false, error: 'user_cancel' });
  expect(await askForBiometrics({})).toBe(false);
});
