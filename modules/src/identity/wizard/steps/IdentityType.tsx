/*
 * Lets the customer choose between KTP and passport and hands the choice to the next step. The
 * record of the exchange suggests an answer, which holds until the customer picks one. Until
 * either gives a type, StepPage is told through isOpen that the step is unanswered.
 */
import { useKYC } from 'packages/auth';
import { RadioOptionsList } from 'packages/components/screen/RadioOptionsList';
import { useTranslation } from 'packages/i18n';
import { K_TRACKING_DOVRA_PAGE_VIEW_KYC_IDENTITY_TYPE } from 'packages/tracking/events';
import { useState } from 'react';
import type { StepProps, WizardIdentityType } from '../types';
import { StepPage } from './StepPage';

/**
 * The value is what goes on as identityType; the title is a translation key until it is drawn.
 */
const identityList: { title: string; value: WizardIdentityType; testID: string }[] = [
  { title: 'kyc.verification.label.ktp', value: 'KTP', testID: 'radiobutton-ktp' },
  { title: 'kyc.verification.label.passport', value: 'Passport', testID: 'radiobutton-passport' },
];

/** Which paper proves who the customer is. */
export function IdentityType({ onSubmit }: StepProps) {
  const { t } = useTranslation();
  const { data: record } = useKYC();
  // Holds only the customer's own choice, so a record that loads after the first render can still
  // preselect a paper.
  const [chosen, setChosen] = useState<WizardIdentityType>();
  // Ignores case, so a record with PASSPORT selects Passport. A type that is not in the list
  // selects nothing.
  const known = identityList.find(({ value }) => value.toLowerCase() === record?.id_type?.toLowerCase())?.value;
  // The choice comes first, so a record that reloads cannot undo it.
  const identityType = chosen ?? known;
  return (
    <StepPage
      title={t('kyc.verification.title.add_documents')}
      event={K_TRACKING_DOVRA_PAGE_VIEW_KYC_IDENTITY_TYPE}
      button={t('kyc.verification.button.continue')}
      onPress={() => onSubmit({ identityType })}
      isOpen={!identityType}
    >
      <RadioOptionsList
        options={identityList.map((option) => ({ ...option, title: t(option.title) }))}
        selectedValue={identityType}
        onChange={({ value }) => setChosen(value)}
      />
    </StepPage>
  );
}
