import { TestEnvironment as Browser } from 'jest-environment-jsdom';
import { type Sandbox, startSandbox } from '../../sandbox/server.ts';
import { sandboxSettings } from '../settings.ts';

/** A browser with an exchange of its own for each file of tests, so that none can disturb another. */
export default class BrowserWithExchange extends Browser {
  private sandbox: Sandbox | undefined;

  override async setup() {
    await super.setup();
    this.sandbox = await startSandbox();
    const { url } = this.sandbox;
    Object.assign(this.global.process.env, { SANDBOX_URL: url }, sandboxSettings(url));
  }

  override async teardown() {
    await this.sandbox?.close();
    await super.teardown();
  }
}
