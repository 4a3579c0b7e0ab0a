import { useNavigation } from '@react-navigation/native';
import { useIsActive } from 'packages/platform/application/useIsActive';
import { pushMessaging } from 'packages/platform/messaging/push';
import { useEffect, useEffectEvent, useRef } from 'react';

type Message = Parameters<Parameters<typeof pushMessaging.onMessage>[0]>[0];

/** Some messages carry their notification among their data, as an object or as its text. */
function titleOf({ notification, data }: Message): string {
  if (notification) return notification.title ?? '';
  const own = data?.notification;
  return typeof own === 'string' ? own : ((own as { title?: string } | undefined)?.title ?? '');
}

/**
 * The exchange tells nobody that an e-wallet has paid, but it sends a message when the money is there, and who comes back
 * from another app has done there what they wanted. Calls `onDone` once, and only while the screen is in view.
 */
export function useListenEWalletPayment(onDone: () => void): void {
  const navigation = useNavigation();
  const isActive = useIsActive();
  const wasAway = useRef(false);
  const isDone = useRef(false);
  const finish = useEffectEvent(() => {
    if (isDone.current || !navigation.isFocused()) return;
    isDone.current = true;
    onDone();
  });

  useEffect(
    () =>
      pushMessaging.onMessage((message) => {
        if (/deposit/i.test(titleOf(message))) finish();
      }),
    [],
  );
  useEffect(() => {
    if (!isActive) wasAway.current = true;
    else if (wasAway.current) finish();
  }, [isActive]);
}
