import { useQueryClient } from '@tanstack/react-query';
import { useIsActiveFocused } from 'modules/shared/controls/useIsActiveFocused';
import { RetailQueryKeys, refreshMoney } from 'packages/network';
import { pushMessaging } from 'packages/platform/messaging/push';
import { useEffect, useEffectEvent, useRef } from 'react';

/**
 * Asks anew for what the wallet holds when its customer comes back to the page, or the exchange tells of a transaction. By
 * itself, so that a change of tabs draws nothing else.
 */
export function FreshInView(): null {
  const client = useQueryClient();
  const isInView = useIsActiveFocused();
  const wasAway = useRef(false);
  const refresh = useEffectEvent(() => {
    for (const key of [
      RetailQueryKeys.WEB3WALLET_WALLET_TOKEN_LIST_QUERY_KEY,
      RetailQueryKeys.K_WEB3WALLET_TRANSACTION_HISTORY_PENDING_TOTAL_QUERY_KEY,
    ])
      void client.invalidateQueries({ queryKey: [key] }, { cancelRefetch: false });
  });

  useEffect(() => {
    // What has just been opened asks by itself.
    if (isInView && wasAway.current) refresh();
    wasAway.current = !isInView;
  }, [isInView]);

  useEffect(
    () =>
      pushMessaging.onMessage(({ data }) => {
        if (String(data?.deeplink ?? '').includes('web3wallet/transaction')) refreshMoney(client);
      }),
    [client],
  );
  return null;
}
