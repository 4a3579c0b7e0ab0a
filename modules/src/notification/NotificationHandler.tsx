/*
 * Connects push messages to the rest of the app. Whatever arrives while it is open marks the
 * money-related queries as stale and may raise a banner, while a tapped notification opens an
 * address. What started the app is fetched separately on mount, because the listeners do not
 * report it.
 */
import { useQueryClient } from '@tanstack/react-query';
import { useFeatureFlag } from 'packages/flags';
import { opensInApp } from 'packages/navigation/appAddresses';
import { APP_SCHEME } from 'packages/navigation/links';
import { RetailQueryKeys } from 'packages/network';
import { openAddress } from 'packages/platform/addresses';
import { getBrazeInitialUrl, messaging } from 'packages/platform/messaging';
import { pushMessaging } from 'packages/platform/messaging/push';
import { useEffect, useEffectEvent } from 'react';
import { useInAppNotifier } from './InAppNotifier';

type Message = { title?: string; body?: string; payload_type?: string };
type Tapped = { data?: { deeplink?: unknown; botId?: unknown } };

/** What a message may have changed on the server. */
const changed = [
  RetailQueryKeys.WALLET_BALANCE_QUERY_KEY,
  RetailQueryKeys.WALLET_BALANCE_VALUES_QUERY_KEY,
  RetailQueryKeys.TRANSACTIONS_QUERY_KEY,
  RetailQueryKeys.KYC_QUERY_KEY,
];

const SUPPORT_CHAT = `${APP_SCHEME}chat-support/retail`;

/**
 * A failed opening is dropped, since no caller waits for it.
 */
const open = (address: string) => void openAddress(address).catch(() => {});

/**
 * A link takes precedence over a bot id; with neither, nothing opens.
 */
function follow({ data }: Tapped): void {
  if (data?.deeplink) open(String(data.deeplink));
  else if (data?.botId) open(SUPPORT_CHAT);
}

/** Shows messages that arrive while the app is open, and goes where a tapped one leads. */
export default function NotificationHandler() {
  const queryClient = useQueryClient();
  const { isEnabled } = useFeatureFlag('show-app-notification');
  const notify = useInAppNotifier();

  // As an effect event it reads the current flag and notifier, so a change in either needs no new
  // subscription.
  const receive = useEffectEvent((message: Message | undefined) => {
    // Comes before any check, so balances refresh even when no banner is due.
    for (const key of changed) void queryClient.invalidateQueries({ queryKey: [key] });
    const { title, body, payload_type: type } = message ?? {};
    // Plain messages have no type and count as new; an opened campaign does not.
    const hasArrived = !type || type === 'push_received';
    if (title && hasArrived && isEnabled) notify({ title, description: body });
  });

  // Runs once per mount, or the starting notification would be followed again.
  useEffect(() => {
    const subscriptions = [
      pushMessaging.onMessage(({ notification, data }) => receive(notification ?? (data?.notification as Message))),
      messaging.onPushEvent((event) => receive(event)),
      pushMessaging.onNotificationOpened(follow),
    ];
    pushMessaging.getInitialNotification().then(
      (tapped) => tapped && follow(tapped),
      () => {},
    );
    // An address of the app's own has already chosen the first screen.
    void getBrazeInitialUrl().then((address) => address && !opensInApp(address) && open(address));
    return () => {
      for (const unsubscribe of subscriptions) unsubscribe();
    };
  }, []);

  return null;
}
