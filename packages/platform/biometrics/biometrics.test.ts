import { authenticateAsync } from 'expo-local-authentication';

jest.mock('expo-local-authentication', () => ({ authenticateAsync: jest.fn(async () => ({ success: true })) }));
// By its whole name: here the browser's form would be loaded, and a browser has neither.
const { askForBiometrics } = require('./index.ts') as typeof import('./index');

test("the phone's own code is no face and no finger", async () => {
  expect(await askForBiometrics({ promptMessage: "Show that it's you" })).toBe(true);
  expect(authenticateAsync).toHaveBeenCalledWith(expect.objectContaining({ disableDeviceFallback: true }));
});
