/*
 * Mounts the hosts and hands each to its service through a ref, so that code outside React's tree
 * can open popups, sheets and messages.
 */
import { PopupLoadingService, PopupService } from 'packages/components';
import { PopupLoadingServiceComponent } from 'packages/components/popup/PopupLoadingServiceComponent';
import { PopupServiceComponent } from 'packages/components/popup/PopupServiceComponent';
import i18n from 'packages/i18n';
import {
  BottomSheetService,
  BottomSheetServiceComponent,
  SnackbarService,
  SnackbarServiceComponent,
} from 'packages/tessel-ui';

/** The app's popups, sheets and messages, but none of its listeners: a page of controls needs no exchange. */
export function Hosts() {
  return (
    <>
      <PopupServiceComponent ref={(host) => void PopupService.setPopup(host)} />
      <PopupLoadingServiceComponent
        loadingText={i18n.t('loading.general')}
        ref={(host) => {
          // React calls a ref with null when the host goes away; that call is skipped here, while
          // the popup host above passes it on.
          if (host) void PopupLoadingService.setPopup(host);
        }}
      />
      <BottomSheetServiceComponent ref={BottomSheetService.setBottomSheet} />
      <SnackbarServiceComponent ref={SnackbarService.setSnackbar} />
    </>
  );
}
