/*
 * Ties the section types of the home to their components and sets the order in which they stand.
 * Each component is wrapped once, when the module loads, in a boundary for failures and a memo.
 * The screen can take the types from orderOf and look each up with getComponentByType. A new
 * section needs an entry in both the table and the order.
 */
import {
  InAppAnnouncementList,
  InAppCampaignList,
  K_APP_ANNOUNCEMENT_HOME_SCREEN,
  Widget,
} from 'modules/announcements/public';
import { TopMoversSection } from 'modules/market/movers/public';
import { ErrorCard } from 'packages/components/states/ErrorCard';
import { FailureBoundary } from 'packages/components/states/FailureBoundary';
import { FeaturesSwitcherMode } from 'packages/config/constants';
import { useTranslation } from 'packages/i18n';
import { type ComponentType, memo } from 'react';
import { AcademySlider } from './academy/AcademySlider';
import { FeaturedAcademySlider } from './academy/FeaturedAcademySlider';
import { FAQList } from './faq/FAQList';
import { HomeOnboardingWalletWrapperV2 } from './firstCard/HomeOnboardingWalletWrapperV2';
import { HomeNewsSection } from './HomeNewsSection';
import { KYCReVerificationCard } from './identityCards/KYCReVerificationCard';
import { ProductEntryPointSectionV2 } from './products/ProductEntryPointSectionV2';
import { NotificationAccessBanner } from './pushBanner/NotificationAccessBanner';
import * as types from './sectionTypes';
import { HomeMarketWatchlistSection } from './watchlist/HomeMarketWatchlistSection';

/**
 * Draws nothing. It serves as the loading view of a widget, so no placeholder takes up room for
 * something that may not come.
 */
export const Nothing = () => null;

/**
 * All sections are given both callbacks, whether they use them or not. They should stay the same
 * functions between drawings, since a new one gets past the memo and draws every section again.
 */
export type SectionProps = { onNavigateToAcademySection: () => void; onFirstCard: () => void };

/**
 * The widget wants the language as a prop, which takes a hook and so a component.
 */
function MarketEvent() {
  const { i18n } = useTranslation();
  return <Widget widgetName="crypto_event_section" language={i18n.language} LoadingComponent={Nothing} />;
}

/** Every section decides by itself whether it has anything to say. */
const sections: Record<string, ComponentType<SectionProps>> = {
  [types.K_COMPONENT_TYPE_ONBOARDING]: HomeOnboardingWalletWrapperV2,
  // Written in the table, this function is made once. Made during a drawing, it would be a new
  // component each time and lose its state.
  [types.K_COMPONENT_TYPE_IN_APP_ANNOUNCEMENT]: () => <InAppAnnouncementList screen={K_APP_ANNOUNCEMENT_HOME_SCREEN} />,
  [types.K_COMPONENT_TYPE_PRODUCT_ENTRY_POINT]: ProductEntryPointSectionV2,
  [types.K_COMPONENT_TYPE_KYC_RE_VERIFICATION]: KYCReVerificationCard,
  [types.K_COMPONENT_TYPE_NOTIFICATION_BANNER]: NotificationAccessBanner,
  [types.K_COMPONENT_TYPE_CRYPTO_EVENT_SECTION]: MarketEvent,
  [types.K_COMPONENT_TYPE_MARKET_WATCHLIST]: HomeMarketWatchlistSection,
  [types.K_COMPONENT_TYPE_TOP_MOVERS]: TopMoversSection,
  // Leaves out the section's props and fixes the campaigns to those of the retail area.
  [types.K_COMPONENT_TYPE_IN_APP_CAMPAIGN]: () => (
    <InAppCampaignList mode={FeaturesSwitcherMode.RETAIL} mb={types.K_MARGIN_BOTTOM_HOME_SECTION} />
  ),
  [types.K_COMPONENT_TYPE_FEATURED_ACADEMY_SLIDER]: FeaturedAcademySlider,
  [types.K_COMPONENT_TYPE_ACADEMY_SLIDER]: AcademySlider,
  [types.K_COMPONENT_TYPE_FAQ_SLIDER]: FAQList,
  [types.K_COMPONENT_TYPE_NEWS]: HomeNewsSection,
};

/**
 * Stands in for a section that failed while drawing, with a button that calls the boundary's
 * retry.
 */
const sectionFailed = (retry: () => void) => <ErrorCard ctaAction={retry} style={{ margin: 16 }} />;

/** Drawn again only for news of their own, not with the list. One that can't be drawn leaves the others alone. */
const lasting = Object.fromEntries(
  Object.entries(sections).map(([type, Section]) => [
    type,
    memo((props: SectionProps) => (
      <FailureBoundary failed={sectionFailed}>
        <Section {...props} />
      </FailureBoundary>
    )),
  ]),
);

/**
 * Gives the same component for a type each time, so React keeps the section's state. A type that
 * isn't in the table gives undefined, which can't be drawn.
 */
export const getComponentByType = (type: string) => lasting[type];

/** Top to bottom; an experiment puts the movers before the watchlist. */
export function orderOf(isMoversFirst: boolean): string[] {
  // Made anew at each call, so reversing it in place below doesn't carry over to the next call.
  const markets = [types.K_COMPONENT_TYPE_MARKET_WATCHLIST, types.K_COMPONENT_TYPE_TOP_MOVERS];
  // The experiment swaps just these two: with true the movers come first, then the watchlist. All
  // before and after keep their places.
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
