import { type PushPermission, pushMessaging } from 'packages/platform/messaging/push';
import { useEffect, useState } from 'react';

/** The permission for notifications, as it was when the screen opened. Nothing is set until the system has answered. */
export function useCheckNotification() {
  const [status, setStatus] = useState<PushPermission['status']>();
  useEffect(() => {
    void pushMessaging.checkPermission().then((permission) => setStatus(permission.status));
  }, []);
  // Only a permission that was denied once can still be asked for.
  return { canShowNotification: status && status === 'denied', status };
}
