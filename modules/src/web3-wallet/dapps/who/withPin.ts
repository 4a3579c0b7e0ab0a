import { coverWhile } from 'packages/components/popup/coverWhile';
import { navigationService } from 'packages/navigation';

/**
 * Does something once the customer has typed their PIN, and closes exactly that page after it. Gives nothing when the page
 * was left without the PIN, or when nobody waits for it any more.
 */
export function withPin<Result>(over: AbortSignal, work: () => Promise<Result>): Promise<Result | undefined> {
  return new Promise((resolve, reject) => {
    let page: string | undefined;
    const close = () => {
      if (page && navigationService.currentRoute()?.key === page) void navigationService.back();
    };
    over.addEventListener('abort', close);
    const settle = (result?: Result) => {
      over.removeEventListener('abort', close);
      resolve(result);
    };
    const opened = navigationService.pushEach('AuthenticatePinScreen', {
      onCancel: () => settle(),
      onAuthenticate: async () => {
        over.removeEventListener('abort', close);
        try {
          settle(over.aborted ? undefined : await coverWhile(work));
        } catch (error) {
          reject(error);
        } finally {
          close();
        }
      },
    });
    void opened.then(() => {
      page = navigationService.currentRoute()?.key;
      if (over.aborted) close();
    });
  });
}
