import { ProPopupServiceComponent } from 'modules/pro/core/popup/host';
import { ChatHost } from 'modules/user/support/ChatHost';
import { PopupLoadingService, PopupService } from 'packages/components';
import { PopupLoadingServiceComponent } from 'packages/components/popup/PopupLoadingServiceComponent';
import { PopupServiceComponent } from 'packages/components/popup/PopupServiceComponent';
import { useTranslation } from 'packages/i18n';
import { NetworkListener, OTPService, OTPServiceComponent, RequestPipeline } from 'packages/network';
import {
  BottomSheetService,
  BottomSheetServiceComponent,
  SnackbarService,
  SnackbarServiceComponent,
} from 'packages/tessel-ui';

/** Where popups, sheets and messages appear that any code may show; what comes later lies on top. */
export function ServiceHosts() {
  const { t } = useTranslation();
  return (
    <>
      <PopupServiceComponent ref={(host) => void PopupService.setPopup(host)} />
      <PopupLoadingServiceComponent
        loadingText={t('loading.general')}
        // Without a host a loading popup fails at once, so this service keeps the last one it had.
        ref={(host) => {
          if (host) void PopupLoadingService.setPopup(host);
        }}
      />
      <BottomSheetServiceComponent ref={(host) => void BottomSheetService.setBottomSheet(host)} />
      <SnackbarServiceComponent ref={(host) => void SnackbarService.setSnackbar(host)} />
      <ProPopupServiceComponent />
      <ChatHost />
      <OTPServiceComponent ref={(host) => void OTPService.setOTPService(host)} />
      <RequestPipeline />
      <NetworkListener />
    </>
  );
}
