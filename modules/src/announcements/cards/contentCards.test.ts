/*
 * Checks which cards reach the inbox and which reach the banners of an area, and in what order.
 * The helpers fill in a few default fields, and idsOf turns a result into one string, so a single
 * comparison covers both choice and order.
 */
import type { ContentCard } from 'packages/platform/messaging';
import { campaignsOf, inboxCardsOf } from './contentCards';

const card = (id: string, fields: object = {}) =>
  ({ id, type: 'Classic', created: 0, pinned: false, extras: {}, ...fields }) as unknown as ContentCard;
const banner = (id: string, extras: object, created = 0) =>
  card(id, { type: 'ImageOnly', created, extras: { category: 'app-campaign', ...extras } });
const idsOf = (cards: ContentCard[]) => cards.map(({ id }) => id).join(' ');

test('the inbox shows messages, pinned ones first, then the newest', () => {
  const cards = [
    card('old', { created: 1 }),
    card('new', { created: 3 }),
    card('pinned', { created: 2, pinned: true }),
    card('campaign', { type: 'Captioned', extras: { category: 'app-campaign' } }),
    banner('banner', {}),
    card('measured', { type: 'Control' }),
  ];
  // 'campaign' drops out for its category, 'measured' for its type, and 'banner' for both.
  expect(idsOf(inboxCardsOf(cards))).toBe('pinned new old');
});

test('an area shows its own banners and those for all, by rank as a number, then the newest', () => {
  const cards = [
    banner('tenth', { rank: '10' }),
    banner('third', { rank: '3' }, 1),
    banner('third-newer', { rank: '3', productType: 'retail' }, 2),
    banner('unranked', {}),
    banner('pro', { rank: '1', productType: 'pro' }),
    card('message', { extras: { category: 'app-campaign' } }),
  ];
  // Read as text, '10' would come before '3'. The two cards of rank 3 fall back on their dates, 2
  // before 1; 'unranked' goes last, 'pro' belongs to another area, and 'message' is not of the
  // type ImageOnly.
  expect(idsOf(campaignsOf(cards, 'retail'))).toBe('third-newer third tenth unranked');
});
