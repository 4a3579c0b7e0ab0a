import { coverWhile } from 'packages/components/popup/coverWhile';
import { navigationService } from 'packages/navigation';

/**
 * Does something once the customer has typed their PIN, and closes exactly that page after it. Gives nothing when the page
 * was left without the PIN, or when nobody waits for it any more. `onRight` hears at once that it will be done.
 */
export function withPin<Result>(
  over: AbortSignal,
  onRight: () => void,
  work: () => Promise<Result>,
): Promise<Result | undefined> {
  return new Promise((resolve, reject) => {
    let page: string | undefined;
    const close = async () => {
      if (page && navigationService.currentRoute()?.key === page) await navigationService.back();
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
        if (!over.aborted) onRight();
        const done = over.aborted ? undefined : coverWhile(work);
        // Whoever hears of the outcome stands where the customer does.
        await done?.catch(() => {});
        await close();
        await Promise.resolve(done).then(settle, reject);
      },
    });
    void opened.then(() => {
      page = navigationService.currentRoute()?.key;
      if (over.aborted) void close();
    });
  });
}
