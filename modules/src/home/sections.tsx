import { TopMoversSection } from 'modules/market/movers/public';
import type { ComponentType } from 'react';
import { InAppAnnouncementList } from './announcements/InAppAnnouncementList';
import { K_APP_ANNOUNCEMENT_HOME_SCREEN } from './announcements/placements';
import { HomeOnboardingWalletWrapperV2 } from './firstCard/HomeOnboardingWalletWrapperV2';
import { KYCReVerificationCard } from './identityCards/KYCReVerificationCard';
import { NotificationAccessBanner } from './pushBanner/NotificationAccessBanner';
import * as types from './sectionTypes';
import { HomeMarketWatchlistSection } from './watchlist/HomeMarketWatchlistSection';

export type SectionProps = { onNavigateToAcademySection: () => void };

/** Every section decides by itself whether it has anything to say. */
const sections: Record<string, ComponentType<SectionProps>> = {
  [types.K_COMPONENT_TYPE_ONBOARDING]: HomeOnboardingWalletWrapperV2,
  [types.K_COMPONENT_TYPE_IN_APP_ANNOUNCEMENT]: () => <InAppAnnouncementList screen={K_APP_ANNOUNCEMENT_HOME_SCREEN} />,
  [types.K_COMPONENT_TYPE_KYC_RE_VERIFICATION]: KYCReVerificationCard,
  [types.K_COMPONENT_TYPE_NOTIFICATION_BANNER]: NotificationAccessBanner,
  [types.K_COMPONENT_TYPE_MARKET_WATCHLIST]: HomeMarketWatchlistSection,
  [types.K_COMPONENT_TYPE_TOP_MOVERS]: TopMoversSection,
};

export const getComponentByType = (type: string) => sections[type];

/** Top to bottom; an experiment puts the movers before the watchlist. */
export function orderOf(isMoversFirst: boolean): string[] {
  const markets = [types.K_COMPONENT_TYPE_MARKET_WATCHLIST, types.K_COMPONENT_TYPE_TOP_MOVERS];
  return [
    types.K_COMPONENT_TYPE_ONBOARDING,
    types.K_COMPONENT_TYPE_IN_APP_ANNOUNCEMENT,
    types.K_COMPONENT_TYPE_PRODUCT_ENTRY_POINT,
    types.K_COMPONENT_TYPE_KYC_RE_VERIFICATION,
    types.K_COMPONENT_TYPE_NOTIFICATION_BANNER,
    types.K_COMPONENT_TYPE_CRYPTO_EVENT_SECTION,
    ...(isMoversFirst ? markets.reverse() : markets),
    types.K_COMPONENT_TYPE_IN_APP_CAMPAIGN,
    types.K_COMPONENT_TYPE_FEATURED_ACADEMY_SLIDER,
    types.K_COMPONENT_TYPE_ACADEMY_SLIDER,
    types.K_COMPONENT_TYPE_FAQ_SLIDER,
    types.K_COMPONENT_TYPE_NEWS,
  ];
}
