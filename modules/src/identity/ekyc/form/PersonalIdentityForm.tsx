/*
 * Shows the data that stand on the paper, filled in from the draft, for the customer to check or
 * complete. The kind of paper decides on labels, keyboard, place of birth and whether the country
 * is asked for. In a renewal, number, name and date of birth are shown as fixed text wherever the
 * draft has them; the address and the place of birth stay open. The button hands the values to the
 * shared form handlers, which also get `onNext`.
 */
import { Form, useForm } from 'modules/shared/form/form';
import { useTranslation } from 'packages/i18n';
import { type IdentityType, K_DEFAULT_COUNTRY, readDraft } from '../draft/draft';
import { AddressForm } from './AddressForm';
import { type FormFrame, FormWithContinue } from './FormWithContinue';
import { BirthDateField, LockedField, TextField } from './fields';
import { type IdentityValues, identityRules } from './rules';
import { sanitizeInput } from './sanitizeInput';
import { useKYCFormHandlers } from './useKYCFormHandlers';

type Props = { frame: FormFrame; identityType: IdentityType; isRenewal: boolean; onNext: () => void };

/** What stands on the identity card or in the passport. */
export function PersonalIdentityForm({ frame, identityType, isRenewal, onNext }: Props) {
  const { t } = useTranslation();
  // For a card the number is cleaned and typed as such, the place of birth is asked for, and the
  // address is taken to be in Indonesia.
  const isCard = identityType === 'KTP';
  const draft = readDraft();
  // The rules are told whether the number is a known one from a renewal, which the customer can't
  // edit here. An empty country becomes Indonesia for a card, whose form has no country field to
  // fill it; for a passport it stays empty until chosen.
  const form = useForm<IdentityValues>({
    schema: identityRules(identityType, isRenewal && Boolean(draft?.id_number)),
    mode: 'onChange',
    defaultValues: {
      id_number: draft?.id_number ?? '',
      fullname: draft?.fullname ?? '',
      pob: draft?.pob ?? '',
      dob: draft?.dob ?? '',
      country: draft?.country || (isCard ? K_DEFAULT_COUNTRY : ''),
      province: draft?.province ?? '',
      city: draft?.city ?? '',
      district: draft?.district ?? '',
      address: draft?.address ?? '',
    },
  });
  const { handleSubmit } = useKYCFormHandlers({ form, onNext });
  // What the record lacks has to be entered all the same.
  const locked = isRenewal ? form.formState.defaultValues : undefined;

  const numberLabel = t(isCard ? 'kyc.form.nik.label' : 'kyc.form.passport_number.label');
  const nameLabel = t('kyc.form.full_name.label');
  const birthLabel = t('kyc.form.dob.label');
  // Shared by the locked and the open field, so the number is found under the same ID in either
  // form.
  const numberID = isCard ? 'input-number' : 'input-document-number';
  // Locking goes by the values that the form started with, not by the current ones, so an empty
  // field doesn't lock while somebody types in it. Example: a renewal whose draft has number and
  // name but no date of birth shows two locked rows and an open date field.
  return (
    <Form {...form}>
      <FormWithContinue frame={frame} onSubmit={handleSubmit}>
        {locked?.id_number ? (
          <LockedField label={numberLabel} value={locked.id_number} testID={numberID} />
        ) : (
          <TextField
            name="id_number"
            label={numberLabel}
            clean={(text) => sanitizeInput(text, isCard)}
            keyboardType={isCard ? 'number-pad' : 'default'}
            testID={numberID}
          />
        )}
        {locked?.fullname ? (
          <LockedField label={nameLabel} value={locked.fullname} testID="input-full-name" />
        ) : (
          <TextField name="fullname" label={nameLabel} autoCapitalize="words" testID="input-full-name" />
        )}
        {isCard && (
          <TextField name="pob" label={t('kyc.info.place_of_birth.label')} autoCapitalize="words" testID="input-pob" />
        )}
        {locked?.dob ? (
          <LockedField label={birthLabel} value={locked.dob} testID="link-date-of-birth" />
        ) : (
          <BirthDateField name="dob" label={birthLabel} testID="link-date-of-birth" />
        )}
        <AddressForm isInIndonesia={isCard} />
      </FormWithContinue>
    </Form>
  );
}
