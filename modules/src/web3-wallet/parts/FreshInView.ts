import { useQueryClient } from '@tanstack/react-query';
import { useIsActiveFocused } from 'modules/shared/controls/useIsActiveFocused';
import { refreshMoney } from 'packages/network';
import { pushMessaging } from 'packages/platform/messaging/push';
import { useEffect, useEffectEvent, useRef } from 'react';

type Props = { keys: readonly string[] };

/**
 * Asks anew for what a page shows of the wallet when its customer comes back to it, or the exchange tells of a transaction. By
 * itself, so that a change of tabs draws nothing else.
 */
export function FreshInView({ keys }: Props): null {
  const client = useQueryClient();
  const isInView = useIsActiveFocused();
  const wasAway = useRef(false);
  const refresh = useEffectEvent(() => {
    for (const key of keys) void client.invalidateQueries({ queryKey: [key] }, { cancelRefetch: false });
  });

  useEffect(() => {
    // What has just been opened loads by itself; only a return needs a refresh.
    if (isInView && wasAway.current) refresh();
    wasAway.current = !isInView;
    if (!isInView) return;
    return pushMessaging.onMessage(({ data }) => {
      if (String(data?.deeplink ?? '').includes('web3wallet/transaction')) refreshMoney(client);
    });
  }, [isInView, client]);
  return null;
}
