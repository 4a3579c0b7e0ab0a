/*
 * Asks for the personal details on the paper, with a short form for the KTP and a longer one for
 * passports. The form starts from the record the exchange has and is filled again when that record
 * arrives or changes, without touching what the customer has typed. The paper type chosen earlier
 * sets the rules, the visible fields and the order in which the return key moves. Only a valid
 * form reaches onSubmit, which adds the fields to the values collected so far.
 */
import { Form, useForm } from 'modules/shared/form/form';
import { type KYCData, useKYC } from 'packages/auth';
import { useTranslation } from 'packages/i18n';
import { Box } from 'packages/tessel-ui';
import { K_TRACKING_DOVRA_PAGE_VIEW_KYC_IDENTITY } from 'packages/tracking/events';
import { useEffect } from 'react';
import { type ObjectSchema, object, string } from 'yup';
import { type BirthDate, readBirthDate } from '../../birthDate';
import { BirthDateField, ChoiceField, TextField } from '../../ekyc/form/fields';
import { useQueryCountries } from '../../options/queries';
import { usePaperWord } from '../../usePaperWord';
import { isPassport, type KYCValues, type StepProps } from '../types';
import { StepPage } from './StepPage';

/**
 * A translation key and not a text, like the length message below.
 */
const REQUIRED = 'form.error.required';

/**
 * The number, name and birth date are needed for both papers; the others stay optional in the type
 * because the short form does not show them.
 */
type Fields = Required<Pick<KYCValues, 'identityNumber' | 'fullName'>> &
  Pick<KYCValues, 'address' | 'city' | 'postalCode' | 'country' | 'occupation'> & { dateOfBirth: BirthDate };

/**
 * The rules have to match the fields on the page: a required field that is hidden would block the
 * form with an error nobody can see.
 */
const rules = (isLong: boolean): ObjectSchema<Fields> => {
  // Trimming comes before the check, so a text of spaces alone counts as missing.
  const text = () => string().trim().required(REQUIRED);
  // On the short form these accept an empty text, which is what known fills in when the record has
  // none.
  const onLongForm = () => (isLong ? text() : string());
  return object({
    identityNumber: isLong ? text() : text().length(16, 'kyc.identity.length.validation'),
    fullName: text(),
    dateOfBirth: text(),
    address: onLongForm(),
    city: onLongForm(),
    postalCode: onLongForm(),
    country: onLongForm(),
    occupation: onLongForm(),
  });
};

/**
 * Turns a missing record or field into an empty text, so that the inputs have a value from the
 * first render. Occupation is not read from the record and starts empty.
 */
const known = (record: KYCData | null | undefined) => ({
  identityNumber: record?.id_number?.trim() ?? '',
  fullName: record?.fullname ?? '',
  dateOfBirth: readBirthDate(record?.dob),
  address: record?.address ?? '',
  city: record?.city ?? '',
  postalCode: record?.zip ?? '',
  country: record?.country ?? '',
  occupation: '',
});

/** Passports come from other countries, and their holders tell where they live. */
export function Identity({ values, onSubmit }: StepProps) {
  const { t } = useTranslation();
  const { data: record } = useKYC();
  const isLong = isPassport(values);
  // The default values count for the first render only; a record that loads later comes in through
  // the effect below.
  const form = useForm<Fields>({ schema: rules(isLong), defaultValues: known(record) });
  const { reset, setFocus, formState } = form;
  // The kit keeps what the customer has changed only where somebody asks for it.
  void formState.dirtyFields;
  // If the customer has typed a name before the record arrives, the name stays and the untouched
  // fields are filled in. Errors already on show stay as well.
  useEffect(() => reset(known(record), { keepDirtyValues: true, keepErrors: true }), [record, reset]);

  const countries = useQueryCountries();
  // Stays undefined until the countries have loaded. The comparison ignores case, so the name is
  // left out however the list writes it.
  const names = countries.data
    ?.map(({ country_name }) => country_name)
    .filter((name) => name.toLowerCase() !== 'indonesia');

  // Has to follow the order of the inputs on the page. The country is missing because it is chosen
  // and not typed, so the return key goes from the postal code to the occupation.
  const texts = ['identityNumber', 'fullName', ...(isLong ? ['address', 'city', 'postalCode', 'occupation'] : [])];
  /** The return key leads to the next text. */
  const inRow = (name: string) => {
    // On the short form fullName is at 1 and nothing is at 2, so next is undefined and the key
    // reads done. For a passport, address is at 2 and gets the focus.
    const next = texts[texts.indexOf(name) + 1] as keyof Fields | undefined;
    return { name, returnKeyType: next ? 'next' : 'done', onSubmitEditing: () => next && setFocus(next) } as const;
  };
  return (
    <Form {...form}>
      <StepPage
        title={t('kyc.verification.title.personal_detail')}
        event={K_TRACKING_DOVRA_PAGE_VIEW_KYC_IDENTITY}
        button={t('kyc.verification.button.continue')}
        onPress={() => void form.handleSubmit(onSubmit)()}
      >
        <TextField
          {...inRow('identityNumber')}
          label={t('kyc.form.id_number.label', { identity_type: usePaperWord()(values.identityType ?? 'KTP') })}
          clean={(text) => text.trim()}
          keyboardType={isLong ? 'default' : 'number-pad'}
          testID={isLong ? 'input-document-number' : 'input-ktp-number'}
        />
        <TextField
          {...inRow('fullName')}
          label={t('kyc.form.full_name.label')}
          autoCapitalize="words"
          testID="input-full-name"
        />
        <BirthDateField name="dateOfBirth" label={t('kyc.form.dob.label')} testID="link-date-of-birth" />
        {isLong && (
          <>
            <TextField {...inRow('address')} label={t('kyc.form.address.label')} testID="input-address" />
            <Box flexDirection="row" gap="s">
              <Box flex={1}>
                <TextField {...inRow('city')} label={t('kyc.form.city.label')} testID="input-city" />
              </Box>
              <Box flex={1}>
                <TextField
                  {...inRow('postalCode')}
                  label={t('kyc.form.postal_code.label')}
                  testID="input-postal-code"
                />
              </Box>
            </Box>
            <ChoiceField
              name="country"
              label={t('kyc.personal_address.country.label')}
              of={{ ...countries, data: names }}
              hasSearch
              testID="input-country"
            />
            <TextField {...inRow('occupation')} label={t('kyc.form.occupation.label')} testID="input-occupation" />
          </>
        )}
      </StepPage>
    </Form>
  );
}
