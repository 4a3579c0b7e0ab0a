/*
 * Leads through up to three pages of data, of which `page` is the index: identity, current
 * address, additional information. The same index picks the tracking event, the title and the
 * form, so their orders must agree. Each form calls `goOn` when it is done, which turns the page
 * or, after the last one, leaves for the confirmation of a renewal or for the terms.
 */
import { UserFlow, useOpenFaqWebview } from 'modules/shared/maintenance/help';
import { K_STORAGE_KYC_IDENTITY_FORM_LAST_PAGE } from 'packages/auth/user';
import { useTranslation } from 'packages/i18n';
import { navigationService } from 'packages/navigation';
import { defaultKVStore } from 'packages/storage';
import {
  K_TRACKING_DOVRA_PAGE_VIEW_KYC_ADDITIONAL_INFO,
  K_TRACKING_DOVRA_PAGE_VIEW_KYC_CURRENT_ADDRESS,
  K_TRACKING_DOVRA_PAGE_VIEW_KYC_IDENTITY,
} from 'packages/tracking/events';
import { useViewEvent } from 'packages/tracking/useViewEvent';
import { useEffect, useState } from 'react';
import { readIdentityType } from '../draft/draft';
import { AdditionalPersonalInfoForm } from './AdditionalPersonalInfoForm';
import { CurrentAddressForm } from './CurrentAddressForm';
import { PersonalIdentityForm } from './PersonalIdentityForm';

type Props = {
  isRenewal: boolean;
  /** Back from the first page; without it, the screen is left. */
  onBack?: () => void;
  onShowTnC: () => void;
};

/**
 * In the order of the pages, as `page` is the index.
 */
const events = [
  K_TRACKING_DOVRA_PAGE_VIEW_KYC_IDENTITY,
  K_TRACKING_DOVRA_PAGE_VIEW_KYC_CURRENT_ADDRESS,
  K_TRACKING_DOVRA_PAGE_VIEW_KYC_ADDITIONAL_INFO,
];

/** The customer's data, filled in as far as they are known. A passport needs the first page alone. */
export function EKYCPersonalData({ isRenewal, onBack, onShowTnC }: Props) {
  const { t } = useTranslation();
  const openHelp = useOpenFaqWebview(UserFlow.RETAIL);
  // Fixed for as long as the component is mounted. With no type stored, the customer is treated as
  // a card holder.
  const [identityType] = useState(() => readIdentityType() ?? 'KTP');
  const isCard = identityType === 'KTP';
  // Card holders resume at the page they left, or at 0 if none is stored. A passport starts at 0
  // whatever is stored, as it has no other page.
  const [page, setPage] = useState(() =>
    isCard ? (defaultKVStore.getNumber(K_STORAGE_KYC_IDENTITY_FORM_LAST_PAGE) ?? 0) : 0,
  );
  // Also writes the first page on mount, so a passport resets the stored page to 0.
  useEffect(() => defaultKVStore.set(K_STORAGE_KYC_IDENTITY_FORM_LAST_PAGE, page), [page]);
  useViewEvent(events[page]!);

  // A card goes from 0 to 1 to 2 and then out; a passport goes out from 0 at once.
  const goOn = () => {
    if (isCard && page < 2) setPage(page + 1);
    else if (isRenewal) void navigationService.navigate('EKYCRenewalIdentityConfirmationScreen');
    else onShowTnC();
  };

  const identityText = t(isRenewal ? 'kyc.identity.desc.data' : 'kyc.identity.desc.data_verification');
  const head = isCard
    ? [
        { title: t('kyc.identity.title.data'), subtitle: identityText },
        { title: t('kyc.personal_address.title') },
        { title: t('kyc.personal_iinfo.title') },
      ][page]
    : { title: t('kyc.identity.title.data_verification', { type: identityType }) };
  // Back turns one page as long as there is one before. On the first page it is the caller's
  // `onBack`, and if that is undefined, as in a renewal, the screen is left. The help link joins
  // only on the first page of a renewal.
  const frame = {
    ...head,
    ...(isRenewal && page === 0 && { subtitleCTA: t('kyc.renewal.identity.cta_cs'), onPressSubtitleCTA: openHelp }),
    isEKYCRenewal: isRenewal,
    showCloseButton: isCard,
    customBackHandler: page > 0 ? () => setPage(page - 1) : onBack,
  };
  if (page === 1) return <CurrentAddressForm frame={frame} onNext={goOn} />;
  if (page === 2) return <AdditionalPersonalInfoForm frame={frame} onNext={goOn} />;
  return <PersonalIdentityForm frame={frame} identityType={identityType} isRenewal={isRenewal} onNext={goOn} />;
}
