/*
 * Loads the cards of the messaging service for two uses, the customer's inbox and the banners of
 * an area. Both hooks call getCards, but under keys of their own: the inbox by user, the banners
 * by mode. The cache keeps the cards as they came; choosing and sorting happen afterwards, in
 * select or in a memo.
 */
import { useAuth } from 'packages/auth';
import { FeaturesSwitcherMode } from 'packages/config/constants';
import { RetailQueryKeys, useQuery } from 'packages/network';
import { messaging } from 'packages/platform/messaging';
import { useMemo } from 'react';
import { ContentCardProductType, campaignsOf, inboxCardsOf } from './contentCards';

export const INBOX_CONTENT_CARD_QUERY_KEY = 'inbox_content_cards';

/**
 * No answer counts as an empty list, while anything else that isn't a list fails the query.
 */
async function getCards() {
  const cards = (await messaging.getContentCards()) ?? [];
  if (!Array.isArray(cards)) throw new Error('No list of cards');
  return cards;
}

/** The messages that the messaging service keeps for the customer. */
export function useQueryContentCards() {
  const { isLoggedIn, user } = useAuth();
  const query = useQuery({
    queryKey: [INBOX_CONTENT_CARD_QUERY_KEY, user?.user_id],
    queryFn: getCards,
    enabled: isLoggedIn,
    select: inboxCardsOf,
  });
  // A disabled query may still hold cached data or have none; a logged-out customer gets an empty
  // list either way.
  const data = isLoggedIn ? query.data : [];
  const unreadCount = (data ?? []).filter((card) => !card.viewed).length;
  return { ...query, data, unreadCount, hasUnread: unreadCount > 0 };
}

const products = new Map<string, typeof ContentCardProductType.PRO | 'retail' | 'web3'>([
  [FeaturesSwitcherMode.PRO, ContentCardProductType.PRO],
  [FeaturesSwitcherMode.W3W, ContentCardProductType.WEB3],
]);

/** The banners of an area of the app. */
export function useQueryInAppCampaigns(mode: string) {
  const product = products.get(mode) ?? ContentCardProductType.RETAIL;
  const query = useQuery({
    queryKey: [RetailQueryKeys.HOME_IN_APP_CAMPAIGNS_QUERY_KEY, mode],
    queryFn: getCards,
  });
  const { data: cards } = query;
  // Without cards the data stays undefined, so loading or failure can't be taken for an empty
  // list.
  return { ...query, data: useMemo(() => cards && campaignsOf(cards, product), [cards, product]) };
}
