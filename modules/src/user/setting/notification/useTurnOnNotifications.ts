import { useMutateRegisterDevice } from 'modules/security/public';
import { useToken } from 'packages/push';

/**
 * Asks the system for the permission and, once it is there, tells the exchange where to send messages. A refusal by the
 * customer is an answer, too; only a device that could not be registered is a failure.
 */
export function useTurnOnNotifications() {
  const { requestNotification, requestToken } = useToken();
  const { mutateAsync: register } = useMutateRegisterDevice();
  return async (): Promise<void> => {
    const { status } = await requestNotification();
    if (status === 'granted' || status === 'limited') await register({ fcmToken: await requestToken() });
  };
}
