import { TestEnvironment as Browser } from 'jest-environment-jsdom';
import { type Sandbox, startSandbox } from '../../sandbox/server.ts';
import { sandboxSettings } from '../settings.ts';

/** A browser with an exchange of its own for each file of tests, so that none can disturb another. */
export default class BrowserWithExchange extends Browser {
  private sandbox: Sandbox | undefined;
  private readonly home = process.env.TZ;

  override async setup() {
    await super.setup();
    this.sandbox = await startSandbox();
    const { url } = this.sandbox;
    Object.assign(this.global.process.env, { SANDBOX_URL: url }, sandboxSettings(url));
    // Tests have a copy of the settings, and the clock goes by the real ones.
    Object.assign(this.global, {
      travelTo: (zone: string) => {
        process.env.TZ = zone;
      },
    });
  }

  override async teardown() {
    if (this.home) process.env.TZ = this.home;
    else delete process.env.TZ;
    await this.sandbox?.close();
    await super.teardown();
  }
}
