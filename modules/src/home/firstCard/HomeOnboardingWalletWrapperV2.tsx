/*
 * Chooses the first card of the home and draws it. Login, identity and transaction history go into
 * cardOf, which answers with one word, and the switch turns that word into a card. Precedence is
 * therefore decided by the order of the checks in cardOf and not by the order of the cases here.
 * Once the word is no longer 'loading', the parent hears of it through onFirstCard. Apart from
 * this, an effect reports a verified address to Braze and leaves a flag in the store.
 */
import { useClosableHomeSections } from 'modules/announcements/public';
import { useQueryBalanceBulkWallet } from 'modules/coins/public';
import { useAuth } from 'packages/auth';
import { useKYC } from 'packages/auth/useKYC';
import { DarkmodeSupportFade, PlaceholderLine } from 'packages/components/loaders';
import { Section } from 'packages/components/states/Section';
import { defaultKVStore } from 'packages/storage';
import { Box } from 'packages/tessel-ui';
import { BrazeAnalytics } from 'packages/tracking';
import { EMAIL_VERIFIED_PROPERTY_KEY } from 'packages/tracking/events';
import { type ReactElement, useEffect } from 'react';
import { HomeOnboardingKYCPendingCard, HomeOnboardingKYCRejectCard } from '../identityCards/cards';
import { HomeOnboardingStartKYCCard } from '../identityCards/HomeOnboardingStartKYCCard';
import type { SectionProps } from '../sections';
import { K_COMPONENT_TYPE_ACADEMY_SLIDER, K_COMPONENT_TYPE_FAQ_SLIDER } from '../sectionTypes';
import { AssetValueCard } from './AssetValueCard';
import { cardOf } from './cardOf';
import { HomeOnboardingEmailVerificationCard } from './HomeOnboardingEmailVerificationCard';
import { HomeOnboardingMissionCard } from './HomeOnboardingMissionCard';
import { HomeOnboardingUnauthenticatedCard } from './HomeOnboardingUnauthenticatedCard';
import { useHasTransaction } from './useHasTransaction';

/** Leads from a guest to a first deposit, and from then on tells what the customer's money is worth. */
export function HomeOnboardingWalletWrapperV2(props: SectionProps) {
  return (
    <Box m="m">
      <HomeOnboardingContentV2 {...props} />
    </Box>
  );
}

function HomeOnboardingContentV2({ onNavigateToAcademySection, onFirstCard }: SectionProps): ReactElement {
  const { isLoggedIn, user } = useAuth();
  const kyc = useKYC();
  const { hasTransaction, hasFailed, isLoadingTransaction } = useHasTransaction();
  const academy = useClosableHomeSections(K_COMPONENT_TYPE_ACADEMY_SLIDER);
  const faq = useClosableHomeSections(K_COMPONENT_TYPE_FAQ_SLIDER);
  useTellEmailVerified();

  // Goes by the data and not by the error, so an earlier answer still counts when a later fetch
  // fails.
  const isIdentityUnknown = kyc.data === undefined;
  // A failed identity query ends the loading but stays unknown, which gives 'failed' once the
  // address is verified. A failed history makes isNew false, so an approved customer then sees
  // 'value' and is not taken for a new one.
  const card = cardOf({
    isLoggedIn,
    isEmailVerified: user?.email_verified === true,
    isLoading: (isIdentityUnknown && !kyc.isError) || isLoadingTransaction,
    isIdentityUnknown,
    status: kyc.status,
    isNew: !hasTransaction && !hasFailed,
  });
  const isLoading = card === 'loading';
  // Runs when loading ends and again when the callback changes, so a callback created anew on each
  // render would be called after each of them.
  useEffect(() => {
    if (!isLoading) onFirstCard();
  }, [isLoading, onFirstCard]);

  // Has a case for each word of cardOf and no default. With strict checks TypeScript then reports
  // a word added there without a card here, as the function must return an element.
  switch (card) {
    case 'guest':
      return (
        <HomeOnboardingUnauthenticatedCard
          hideNavigateToAcademy={academy.isClosed && faq.isClosed}
          onNavigateToAcademySection={onNavigateToAcademySection}
        />
      );
    case 'loading':
      return <Shapes />;
    case 'failed':
      // Without content of its own: Section is used here for how it shows a failed query.
      return <Section of={kyc} />;
    case 'email':
      return <HomeOnboardingEmailVerificationCard />;
    case 'verify':
      return <HomeOnboardingStartKYCCard />;
    case 'pending':
      return <HomeOnboardingKYCPendingCard />;
    case 'rejected':
      return <HomeOnboardingKYCRejectCard />;
    case 'deposit':
      return <HomeOnboardingMissionCard />;
    case 'value':
      return <AssetValueCard />;
  }
}

function Shapes() {
  // Most customers have some: the card that tells it then appears with its figures.
  useQueryBalanceBulkWallet();
  return (
    <DarkmodeSupportFade>
      <PlaceholderLine height={184} noMargin style={{ borderRadius: 20 }} />
    </DarkmodeSupportFade>
  );
}

/** The messaging service learns once that the address is proved. */
function useTellEmailVerified() {
  const { user } = useAuth();
  useEffect(() => {
    // A non-empty string under the key means that it has been told. The effect runs again whenever
    // the user object changes, and this check ends it early.
    if (user?.email_verified !== true || defaultKVStore.getString(EMAIL_VERIFIED_PROPERTY_KEY)) return;
    BrazeAnalytics.setBrazeCustomAttribute(EMAIL_VERIFIED_PROPERTY_KEY, true);
    // Written after the call, so if that throws, no flag is left and a later run tries again.
    defaultKVStore.set(EMAIL_VERIFIED_PROPERTY_KEY, 'true');
  }, [user]);
}
