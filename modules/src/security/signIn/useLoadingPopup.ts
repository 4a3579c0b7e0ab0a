import { PopupLoadingService } from 'packages/components';
import { useEffect } from 'react';

/** Covers the app while something is under way, and never longer than the screen that asked for it is there. */
export function useLoadingPopup(isLoading: boolean) {
  useEffect(() => {
    if (!isLoading) return undefined;
    void PopupLoadingService.show().catch(() => {});
    return () => void PopupLoadingService.hide().catch(() => {});
  }, [isLoading]);
}
