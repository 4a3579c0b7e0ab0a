/*
 * Asks for the customer's citizenship and turns the answer into the paper to verify: 'KTP' or
 * 'Passport'. The choice lives in local state until the button is pressed, and only then is it
 * saved and passed on. Leaving the screen forgets the papers.
 */
import { useTranslation } from 'packages/i18n';
import { Button } from 'packages/tessel-ui';
import { K_TRACKING_DOVRA_PAGE_VIEW_KYC_IDENTITY_TYPE } from 'packages/tracking/events';
import { useViewEvent } from 'packages/tracking/useViewEvent';
import { useState } from 'react';
import { forgetPapers, type IdentityType, saveIdentityType } from '../draft/draft';
import { IdentityScreenWrapper } from '../IdentityScreenWrapper';
import { IdentityRadioButtonGroup } from './IdentityRadioButtonGroup';

type Props = { defaultValue?: IdentityType; onSelect: (type: IdentityType) => void };

/** Which paper proves who the customer is: by their citizenship. */
export function EKYCIdentityTypeSelection({ defaultValue = 'KTP', onSelect }: Props) {
  const { t } = useTranslation();
  // The default counts for the first render only; a later change of the prop doesn't move the
  // selection.
  const [type, setType] = useState(defaultValue);
  useViewEvent(K_TRACKING_DOVRA_PAGE_VIEW_KYC_IDENTITY_TYPE);

  const goOn = () => {
    // Saved before onSelect runs, since later steps read the type from the draft store and not
    // from this component.
    saveIdentityType(type);
    onSelect(type);
  };
  return (
    <IdentityScreenWrapper
      title={t('kyc.identity.title.citizenship')}
      showCloseButton
      onLeave={forgetPapers}
      footer={<Button onPress={goOn}>{t('kyc.verification.button.continue')}</Button>}
    >
      <IdentityRadioButtonGroup
        options={[
          { title: t('kyc.identity.citizenship.wni'), value: 'KTP', testID: 'radiobutton-ktp' },
          { title: t('kyc.identity.citizenship.wna'), value: 'Passport', testID: 'radiobutton-passport' },
        ]}
        selectedValue={type}
        onChange={setType}
      />
    </IdentityScreenWrapper>
  );
}
