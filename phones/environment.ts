import { TestEnvironment as Phone } from 'jest-environment-node';
import { type Sandbox, startSandbox } from '../sandbox/server.ts';
import { sandboxSettings } from '../tools/settings.ts';

/** A phone with an exchange of its own for each file of tests. */
export default class PhoneWithExchange extends Phone {
  private sandbox: Sandbox | undefined;
  private readonly timers = new Set<NodeJS.Timeout>();
  private readonly requests = new Set<XMLHttpRequest>();
  private isOff = false;

  override exportConditions = () => ['require', 'react-native'];

  constructor(...[config, context]: ConstructorParameters<typeof Phone>) {
    super(config, context);
    Object.assign(this.global, {
      XMLHttpRequest: this.makeRequests(),
      setTimeout: this.notesTimers(setTimeout),
      setInterval: this.notesTimers(setInterval),
      fetchOfNode: fetch,
    });
  }

  /** Phones send requests as browsers do. */
  private makeRequests() {
    // Loaded here, where Jest no longer rewrites what is loaded.
    const { JSDOM } = require('jsdom') as typeof import('jsdom');
    const { requests } = this;
    return class extends new JSDOM().window.XMLHttpRequest {
      constructor() {
        super();
        requests.add(this);
      }
    };
  }

  /** An app asks for prices as long as it runs; when the phone is switched off, so are its timers. */
  private notesTimers(start: (...options: never[]) => NodeJS.Timeout) {
    return (...options: never[]) => {
      const timer = start(...options);
      if (this.isOff) clearTimeout(timer);
      else this.timers.add(timer);
      return timer;
    };
  }

  override async setup() {
    await super.setup();
    this.sandbox = await startSandbox();
    const { url } = this.sandbox;
    const keys = {
      EXPO_PUBLIC_GOOGLE_WEB_CLIENT_ID: 'phone',
      EXPO_PUBLIC_APPLE_LOGIN_ANDROID: JSON.stringify({ clientId: 'phone', redirectUri: url }),
    };
    Object.assign(this.global.process.env, { SANDBOX_URL: url }, sandboxSettings(url), keys);
  }

  override async teardown() {
    this.isOff = true;
    for (const timer of this.timers) clearTimeout(timer);
    for (const request of this.requests) {
      // Nobody hears how it ends: what would show that can no longer be loaded.
      Object.assign(request, { onloadend: null, onabort: null, onerror: null, ontimeout: null });
      request.abort();
      // It would go on waiting.
      request.timeout = 0;
    }
    await this.sandbox?.close();
    await super.teardown();
  }
}
