import { type Sandbox, startSandbox } from '../../sandbox/server.ts';
import { sandboxSettings } from '../settings.ts';

declare global {
  var sandbox: Sandbox;
}

/** One exchange for the whole run; tests use customers of their own. */
export default async function globalSetup() {
  globalThis.sandbox = await startSandbox();
  const { url } = globalThis.sandbox;
  Object.assign(process.env, { SANDBOX_URL: url }, sandboxSettings(url));
}
