/*
 * Checks what error reports may carry, by calling the filters directly and by reading the options
 * handed to a stubbed `startErrorMonitor`. The first tests cover keypad digits and addresses with
 * a secret in the query; the last one sets the route in view and asks whether a picture may be
 * taken.
 */
import { ConfigInit } from 'packages/config';
import { NavigationService } from 'packages/navigation';
import * as monitor from 'packages/platform/errorMonitor';
import { Platform } from 'react-native';
import { routeTable } from '../navigation/routeTable';
import { cleanEvent, cleanTransaction, keepBreadcrumb, sentryInitialization } from './sentryInitialization';

// The third row matches by its quoted digit, `="7"`; the digits within the class names do not
// count.
test.each([
  ['the unlock pad', { category: 'touch', message: 'Touch event within element: digit7' }],
  ['the PIN pad', { category: 'touch', message: 'Touch event within element: pin_7' }],
  ['a pad in the browser', { category: 'ui.click', message: 'div.css-g5y9jx > div.css-146c3p1[aria-label="7"]' }],
])('digits on %s leave no trace in error reports', (_where, breadcrumb) => {
  expect(keepBreadcrumb(breadcrumb)).toBeNull();
  // What the system's own part has recorded comes with the event.
  expect(cleanEvent({ type: undefined, breadcrumbs: [breadcrumb] }).breadcrumbs).toEqual([]);
});

test('error reports tell what led to the error, without noise and without the key of a mail', () => {
  const press = { category: 'touch', message: 'Touch event within element: btn-login' };
  const order = { category: 'xhr', data: { url: 'https://api.dovra.example/v3/order' } };
  // Dropped as noise for its path, so three of the four breadcrumbs remain.
  const probe = { category: 'xhr', data: { url: 'https://www.dovra.example/generate_204' } };
  const resetLink = 'https://app.dovra.example/auth/action?mode=resetPassword&oobCode=k3y';
  // Goes through `keepBreadcrumb` first, as it would when recorded: `cleanEvent` does not shorten
  // the addresses of a navigation.
  const walk = keepBreadcrumb({ category: 'navigation', data: { from: resetLink, to: '/login' } })!;

  const event = { type: undefined, breadcrumbs: [press, order, probe, walk], request: { url: resetLink } };
  const sent = cleanEvent(event);
  expect(sent.breadcrumbs?.slice(0, 2)).toEqual([press, order]);
  expect(sent.breadcrumbs).toHaveLength(3);
  expect(JSON.stringify(sent)).not.toContain('k3y');

  // The query is cut up to the next blank, in the description as in the data, and a value that is
  // nothing but a query becomes empty.
  const span = { data: { 'http.url': resetLink, 'http.query': '?oobCode=k3y' }, description: `GET ${resetLink}` };
  const timed = cleanTransaction({ type: 'transaction', request: { url: resetLink }, spans: [span as never] });
  expect(timed.spans?.[0]?.description).toBe('GET https://app.dovra.example/auth/action');
  expect(JSON.stringify(timed)).not.toContain('k3y');
});

test('no report has a picture of a page where a password, a PIN or a code can be read', () => {
  ConfigInit();
  // Keeps the monitor from starting and records the options of each call.
  const start = jest.spyOn(monitor, 'startErrorMonitor').mockImplementation(() => {});
  sentryInitialization();
  const [{ attachScreenshot, beforeScreenshot, beforeSendTransaction, screenshot }] = start.mock.calls[0]!;
  expect([attachScreenshot, beforeSendTransaction]).toEqual([true, cleanTransaction]);
  // There the kit masks nothing.
  jest.replaceProperty(Platform, 'OS', 'android');
  // Runs again because `attachScreenshot` is worked out at the call; `calls[1]` then holds the
  // options for Android.
  sentryInitialization();
  expect(start.mock.calls[1]![0].attachScreenshot).toBe(false);
  NavigationService.setRoutes(routeTable);
  // Puts a route in view and asks the hook, which takes no notice of its arguments.
  const isShown = (name: string) => {
    jest.spyOn(NavigationService, 'getCurrentRoute').mockReturnValue({ key: name, name });
    return beforeScreenshot!({}, {});
  };
  const secret = [
    'LoginEmailScreen',
    'RegisterEmailScreen',
    'ForgetChangePasswordScreen',
    'LockPinScreen',
    'OTPScreen',
  ];
  // `SettingsScreen` is refused too, so just one of the seven may be pictured.
  expect([...secret, 'SettingsScreen', 'MarketScreen'].filter(isShown)).toEqual(['MarketScreen']);
  // The phone's own part takes its pictures without asking, so they are masked.
  expect(screenshot).toEqual({ maskAllText: true, maskAllImages: true });
});
