import { SnackbarService } from 'packages/tessel-ui';
import { useEffect } from 'react';
import { PopupLoadingService } from './PopupLoadingService';

/** Covers the app while something is under way, and never longer than the screen that asked for it is there. */
export function useLoadingPopup(isLoading: boolean) {
  useEffect(() => {
    if (!isLoading) return undefined;
    // What was wrong the last time says nothing of this one.
    void SnackbarService.getSnackbar().then((bar) => bar.close());
    void PopupLoadingService.show().catch(() => {});
    return () => void PopupLoadingService.hide().catch(() => {});
  }, [isLoading]);
}
