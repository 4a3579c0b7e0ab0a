import { takeMadeUpDeviceId } from 'packages/auth/user';
import { useTracking } from 'packages/tracking';
import { K_TRACKING_GET_DEVICE_ID_FAILED } from 'packages/tracking/startEvents';
import { useEffect } from 'react';

/** Reports a device without an id of its own. Start-up has made one up long before there was anything to report with. */
export function useReportMissingDeviceId(): void {
  const tracking = useTracking();
  useEffect(() => {
    const randomDeviceId = takeMadeUpDeviceId();
    if (!randomDeviceId) return;
    import('packages/platform/connection/details')
      .then(({ getConnectionDetails }) => getConnectionDetails())
      .catch(() => ({}))
      .then((connection) => tracking.logEvent(K_TRACKING_GET_DEVICE_ID_FAILED, { ...connection, randomDeviceId }));
  }, [tracking]);
}
