/**
 * Checks which address the app opens at launch, with the platform's launch link and the messaging
 * link both replaced by values that a test sets on one shared object.
 */
const system = { launch: null as string | null, campaign: async (): Promise<string | undefined> => undefined };
jest.mock('packages/platform/addresses', () => ({
  getInitialAddress: async () => system.launch,
  subscribeToAddresses: () => () => {},
}));
jest.mock('packages/platform/messaging', () => ({ getBrazeInitialUrl: () => system.campaign() }));

Object.assign(process.env, {
  EXPO_PUBLIC_LINK_PREFIX_HOSTS: 'app.dovra.test',
  EXPO_PUBLIC_APPSFLYER_ONELINK_HOST: 'short.test',
  EXPO_PUBLIC_APPSFLYER_ONELINK_TEMPLATE_KEY: 'k7',
});
/**
 * Required only now, because a static import would run before the link settings above are in the
 * environment.
 */
const { linkingConfig } = require('./linking') as typeof import('./linking');
const launch = () => linkingConfig.getInitialURL!();

test.each([
  ['dovra://market/BTC', undefined, 'dovra://market/BTC'],
  ['https://app.dovra.test/market/BTC', 'dovra://inbox', 'https://app.dovra.test/market/BTC'],
  [null, 'dovra://inbox', 'dovra://inbox'],
  // The attribution service opens what stands behind its links by itself.
  ['https://short.test/k7/spring', undefined, null],
  [null, undefined, null],
])('started with %s and the campaign link %s, the app opens %s', async (address, campaign, opened) => {
  Object.assign(system, { launch: address, campaign: async () => campaign });
  expect(await launch()).toBe(opened);
});

// With no launch address the messaging link is asked for, and its wait ends after 2000 ms, inside
// the 3000 that are advanced here. The fake timers come first, so that this wait is one of them.
test('the app does not wait for a messaging service that never answers', async () => {
  jest.useFakeTimers();
  Object.assign(system, { launch: null, campaign: () => new Promise(() => {}) });
  const opened = launch();
  await jest.advanceTimersByTimeAsync(3000);
  expect(await opened).toBeNull();
  jest.useRealTimers();
});
