import { useAuth } from 'packages/auth';
import { useQuery } from 'packages/network';
import { messaging } from 'packages/platform/messaging';

/** The cards of the inbox, which the messaging service keeps for each customer. */
export function useQueryContentCards() {
  const { isLoggedIn, user } = useAuth();
  const query = useQuery({
    queryKey: ['content_cards', user?.user_id],
    queryFn: async () => (await messaging.getContentCards()) ?? [],
    enabled: isLoggedIn,
  });
  const unreadCount = isLoggedIn ? (query.data ?? []).filter((card) => !card.viewed).length : 0;
  return { ...query, unreadCount, hasUnread: unreadCount > 0 };
}
