/*
 * Gives the test page browser features: inert layout observers and media queries only where none
 * exist, but Node's text coders and crypto in any case.
 */
import { webcrypto } from 'node:crypto';
import { TextDecoder, TextEncoder } from 'node:util';

// What jsdom lacks and the app's libraries ask for.
globalThis.matchMedia ??= (media: string) =>
  ({
    matches: false,
    media,
    addEventListener() {},
    removeEventListener() {},
    addListener() {},
    removeListener() {},
  }) as unknown as MediaQueryList;
globalThis.IntersectionObserver ??= class {
  observe() {}
  unobserve() {}
  takeRecords = () => [];
  disconnect() {}
} as unknown as typeof IntersectionObserver;
globalThis.ResizeObserver ??= class {
  observe() {}
  unobserve() {}
  disconnect() {}
};
Object.assign(globalThis, { TextDecoder, TextEncoder });
// Defined, because plain assignment fails where crypto is a getter without a setter.
Object.defineProperty(globalThis, 'crypto', { value: webcrypto });
