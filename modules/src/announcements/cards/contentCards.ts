import type { ContentCard } from 'packages/platform/messaging';

/** The areas that a card can belong to; without one it belongs to all. */
export const ContentCardProductType = { GLOBAL: 'global', PRO: 'pro', RETAIL: 'retail', WEB3: 'web3' } as const;
export type ProductType = (typeof ContentCardProductType)[keyof typeof ContentCardProductType];

export const productOf = ({ extras }: ContentCard): string => extras?.productType || ContentCardProductType.GLOBAL;

export const isBannerContentCard = ({ type }: ContentCard) => type === 'ImageOnly';

const newestFirst = (one: ContentCard, other: ContentCard) => other.created - one.created;

/** The messaging kit also has cards without anything to show, for its own measurements. */
const isMessage = ({ type }: ContentCard) => ['Classic', 'Captioned'].includes(type);

/** What the inbox shows: what was pinned, then the newest. */
export const inboxCardsOf = (cards: ContentCard[]) =>
  cards
    .filter((card) => isMessage(card) && !card.extras?.category)
    .sort((one, other) => Number(other.pinned) - Number(one.pinned) || newestFirst(one, other));

const rankOf = ({ extras }: ContentCard) => {
  const rank = Number.parseFloat(extras?.rank ?? '');
  return Number.isNaN(rank) ? Number.POSITIVE_INFINITY : rank;
};

/** The banners of an area, in the order that the exchange gives them. */
export const campaignsOf = (cards: ContentCard[], product: ProductType) =>
  cards
    .filter((card) => isBannerContentCard(card) && card.extras?.category === 'app-campaign')
    .filter((card) => [ContentCardProductType.GLOBAL, product].includes(productOf(card) as ProductType))
    // For two cards without a rank Infinity - Infinity is NaN, so that their dates decide.
    .sort((one, other) => rankOf(one) - rankOf(other) || newestFirst(one, other));
