import { isAppsflyerLink } from 'packages/navigation/isAppsflyerLink';
import { getInitialAddress, openAddress } from 'packages/platform/addresses';

/**
 * Keeps the link behind the campaign address that launched the app, and opens it again once there are screens to show
 * it on: the first attempt may come too early.
 */
class InitialDeeplinkManager {
  initialDeeplink: string | null = null;

  async setInitialDeeplink(link: string): Promise<void> {
    if (this.initialDeeplink) return;
    const launchAddress = await getInitialAddress().catch(() => null);
    if (launchAddress && isAppsflyerLink(launchAddress)) this.initialDeeplink ??= link;
  }

  start(): void {
    if (this.initialDeeplink) void openAddress(this.initialDeeplink).catch(() => {});
  }
}

export const AppsflyerInitialDeeplinkManager = new InitialDeeplinkManager();
