/**
 * Closes the sandbox that the setup left on globalThis.
 */
export default () => globalThis.sandbox.close();
