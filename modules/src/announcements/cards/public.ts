// Apart from the other public parts: a header counts messages at start-up, and needs none of the cards on pages.
export { ContentCardProductType, productOf } from './contentCards';
export { INBOX_CONTENT_CARD_QUERY_KEY, useQueryContentCards, useQueryInAppCampaigns } from './queries';
export { useReleaseInAppMessages } from './useReleaseInAppMessages';
