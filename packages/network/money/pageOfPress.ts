import { endTask } from 'packages/navigation/endTask';
import { navigationService } from 'packages/navigation/navigationService';

/**
 * Remembers on which page something was pressed. `form` is the page that sends it, where that is another one: what is
 * confirmed by the PIN belongs to the page beneath.
 */
export function pageOfPress(form?: string) {
  const { key } = navigationService.currentRoute() ?? {};
  return {
    /** Whether the customer still waits there for the outcome, or at the codes that one of the addresses has asked for. */
    isInView(addresses: (string | undefined)[]): boolean {
      const now = navigationService.currentRoute();
      const { fetchParams } = (now?.params ?? {}) as { fetchParams?: { url?: string; askedAt?: string } };
      return (
        now?.key === key ||
        (form !== undefined && now?.key === form) ||
        (fetchParams !== undefined && addresses.includes(fetchParams.askedAt ?? fetchParams.url))
      );
    },
    /** Its work is done: no way back leads to it, however the customer went on. */
    async close(isInView: boolean): Promise<void> {
      if (isInView) return endTask(key);
      for (const page of new Set([key, form])) if (page) await navigationService.closeBeneath(page);
    },
  };
}
