/** Each case is a new start of the app on a device that keeps `stored`. */
const start = (stored: Map<string, string>) => {
  let flags!: typeof import('./index');
  jest.isolateModules(() => {
    // Isolated loading gives each start its own class and so its own instance; otherwise the
    // second `init` would keep the first one's flags.
    flags = require('./index');
  });
  const storage = {
    getString: (key: string) => stored.get(key),
    set: (key: string, text: string) => stored.set(key, text),
  };
  return { ...flags, init: () => flags.initializeFeatureFlags(storage) };
};

test('a flag set on this device holds after a restart, over the default', () => {
  const stored = new Map<string, string>();
  const flags = start(stored);
  flags.init();
  // Starting only reads; the store is first written when a flag changes.
  expect(stored.size).toBe(0);
  expect(flags.isEnabled('show-app-notification')).toBe(true);

  flags.setEnabled('show-app-notification', false);
  // Ignored, as no such flag exists, so the restart below finds just the one key.
  flags.setEnabled('unknown', true);

  const restarted = start(stored);
  restarted.init();
  expect(restarted.getAllFlags()).toEqual({
    'show-app-notification': { key: 'show-app-notification', enabled: false, title: 'Show App Notifications' },
  });
});

test('a damaged record never stops the start', () => {
  // The JSON breaks off inside a string, so parsing throws and the default holds.
  const flags = start(new Map([['FEATURE_FLAGS', '{"show-app']]));
  flags.init();
  expect(flags.isEnabled('show-app-notification')).toBe(true);
});
