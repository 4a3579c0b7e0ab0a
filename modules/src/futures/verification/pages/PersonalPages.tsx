/*
 * Holds two pages of personal questions that write to the same form. The first asks about the
 * customer's circumstances, below the reason for a rejection if there is one. The second deals
 * with place of birth, date of birth and gender: what the identity record already tells is shown
 * locked, and the rest is asked for.
 */
import {
  BirthDateField,
  ChoiceField,
  findOption,
  LockedField,
  readBirthDate,
  TextField,
} from 'modules/identity/ekyc/form/public';
import { FormField, useFormWatch } from 'modules/shared/form/form';
import { FieldLabel } from 'modules/shared/form/LabelledInput';
import type { KYCData } from 'packages/auth';
import { useTranslation } from 'packages/i18n';
import { Box, RadioButton, Text } from 'packages/tessel-ui';
import type { Answers } from '../answers';
import type { Choices } from '../choices';
import { known, type PageProps, VerificationPage } from '../VerificationPage';

type Props = PageProps & {
  choices: Choices;
  /** Why the last answers were rejected. */
  reason?: string;
};

/**
 * Without a reason, or with an empty one, the warning box is left out and the page starts with the
 * questions.
 */
export function PersonalPage({ choices, reason, ...page }: Props) {
  const { t } = useTranslation();
  // Watched, so that picking a status with need_detail brings up the spouse's name at once, and
  // picking one without it takes the field away again.
  const status = useFormWatch<Answers, 'marital_status'>({ name: 'marital_status' });
  return (
    <VerificationPage {...page}>
      {reason ? (
        <Box bg="subduedWarning" borderRadius="s" p="m" mb="l">
          <Text variant="label14" fontFamily="Inter-SemiBold">
            {t('pro.futures.kyc.verification.failed.title')}
          </Text>
          <Text variant="label14" mt="xxs">
            {reason}
          </Text>
        </Box>
      ) : null}
      <ChoiceField
        name="marital_status"
        label={t('pro.futures.kyc.info.marital_status.label')}
        of={known(choices.marital_status)}
        testID="dropdown-marital-status"
      />
      {status?.need_detail ? (
        <TextField
          name="spouse_name"
          label={t('pro.futures.kyc.info.spouse_name.label')}
          placeholder={t('pro.futures.kyc.info.placeholder.spouse_name')}
          autoCapitalize="words"
          testID="input-spouse-name"
        />
      ) : null}
      <ChoiceField
        name="investment_experience"
        label={t('pro.futures.kyc.info.invest_exp.label')}
        of={known(choices.investment_experience)}
        testID="dropdown-investment-experience"
      />
      <ChoiceField
        name="gov_related_member"
        label={t('pro.futures.kyc.info.relative_bappebti.label')}
        of={known(choices.gov_related_member)}
        testID="dropdown-gov-related-member"
      />
      <ChoiceField
        name="have_bankrupt_before"
        label={t('pro.futures.kyc.info.bankruptcy.label')}
        of={known(choices.have_bankrupt_before)}
        testID="dropdown-have-bankrupt-before"
      />
      <TextField
        name="mother_maiden_name"
        label={t('pro.futures.kyc.info.maiden_name.label')}
        placeholder={t('pro.futures.kyc.info.placeholder.spouse_name')}
        autoCapitalize="words"
        testID="input-mother-maiden-name"
      />
    </VerificationPage>
  );
}

/** What the identity record lacks. The rest of it stands as it was verified. */
export function MissingDataPage({ choices, identity, ...page }: Omit<Props, 'reason'> & { identity: KYCData }) {
  const { t } = useTranslation();
  // Locking depends on the identity record, not on the form's answers. If the answers decided, the
  // place of birth would lock itself after the first letter typed.
  const { dob, pob } = identity;
  // A recorded date of birth is locked only if readBirthDate can make sense of it; otherwise the
  // customer enters it anew. For gender, the answer may be an id or a name, while the radio
  // buttons compare names: an answer of "1" with an option of id "1" named "Male" selects "Male".
  // Without a match nothing is selected. A choice made here is stored as the name, and a gender in
  // the identity record disables all the buttons.
  return (
    <VerificationPage {...page}>
      {pob ? (
        <LockedField label={t('kyc.info.place_of_birth.label')} value={pob} testID="input-pob" />
      ) : (
        <TextField name="pob" label={t('kyc.info.place_of_birth.label')} autoCapitalize="words" testID="input-pob" />
      )}
      {dob && readBirthDate(dob) ? (
        <LockedField label={t('kyc.form.dob.label')} value={dob} testID="link-date-of-birth" />
      ) : (
        <BirthDateField name="dob" label={t('kyc.form.dob.label')} testID="link-date-of-birth" />
      )}
      <FieldLabel>{t('pro.futures.kyc.info.gender.label')}</FieldLabel>
      <FormField<Answers, 'gender'>
        name="gender"
        render={({ field: { value, onChange } }) => (
          <RadioButton.Group value={findOption(choices.gender, value)?.name ?? ''} onValueChange={onChange}>
            {choices.gender.map(({ id, name }) => (
              <RadioButton.Item
                key={id}
                value={name}
                px="none"
                minHeight={44}
                disabled={Boolean(identity.gender)}
                testID={`radio-gender-${name}`}
              >
                <Text variant="label14">{name}</Text>
              </RadioButton.Item>
            ))}
          </RadioButton.Group>
        )}
      />
    </VerificationPage>
  );
}
