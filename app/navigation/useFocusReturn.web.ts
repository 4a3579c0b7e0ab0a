import { navigationService } from 'packages/navigation';
import { useEffect } from 'react';

/** Whoever works with the keyboard and goes back stands again on the control that led away, not at the page's end. */
export function useFocusReturn() {
  useEffect(() => {
    const closing = new AbortController();
    void navigationService.getNavigator().then((navigator) => {
      if (closing.signal.aborted) return;
      const pressed = new Map<string, HTMLElement>();
      const remember = ({ target }: FocusEvent) => {
        const route = navigator.getCurrentRoute();
        // Back in a field, a phone's keyboard would open by itself.
        if (route && target instanceof HTMLElement && !target.matches('input, textarea'))
          pressed.set(route.key, target);
      };
      const giveBack = () => {
        for (const [key, control] of pressed) if (!control.isConnected) pressed.delete(key);
        if (document.activeElement !== document.body) return;
        pressed.get(navigator.getCurrentRoute()?.key ?? '')?.focus({ preventScroll: true });
      };
      document.addEventListener('focusin', remember, closing);
      const stop = navigator.addListener('state', () => setTimeout(giveBack));
      closing.signal.addEventListener('abort', stop);
    });
    return () => closing.abort();
  }, []);
}
