const { sandboxSettings } = require('../settings');

// What jsdom lacks and the app's libraries ask for.
globalThis.matchMedia ??= (query) => ({
  matches: false,
  media: query,
  addEventListener() {},
  removeEventListener() {},
  addListener() {},
  removeListener() {},
});
globalThis.ResizeObserver ??= class {
  observe() {}
  unobserve() {}
  disconnect() {}
};

Object.assign(process.env, sandboxSettings(process.env.SANDBOX_URL));
