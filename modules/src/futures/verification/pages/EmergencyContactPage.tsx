/*
 * Asks for the relation, name and phone number of someone close to the customer. The relation is
 * picked from the loaded choices, the name is typed, and all three answers go into the form that
 * the pages share. VerificationPage supplies the frame around them.
 */
import { ChoiceField, TextField } from 'modules/identity/ekyc/form/public';
import { FormField } from 'modules/shared/form/form';
import { RetailTextInput } from 'modules/shared/form/RetailTextInput';
import { useTranslation } from 'packages/i18n';
import { Text } from 'packages/tessel-ui';
import { type Answers, cleanPhone } from '../answers';
import type { Choices } from '../choices';
import { known, type PageProps, VerificationPage } from '../VerificationPage';

/** Whom the exchange calls when it can't reach the customer. */
export function EmergencyContactPage({ choices, ...page }: PageProps & { choices: Choices }) {
  const { t } = useTranslation();
  // The phone input shows what the form holds: each change passes through cleanPhone first, so
  // whatever that drops disappears from the input too. +62 is only drawn beside the input and
  // isn't added to the value here. The error message is a translation key.
  return (
    <VerificationPage {...page}>
      <ChoiceField
        name="emergency_relation"
        label={t('pro.futures.kyc.info.relationship.label')}
        of={known(choices.emergency_relation)}
        testID="dropdown-emergency-relation"
      />
      <TextField
        name="emergency_full_name"
        label={t('pro.futures.kyc.info.full_name.label')}
        autoCapitalize="words"
        testID="input-emergency-full-name"
      />
      <FormField<Answers, 'emergency_phone_number'>
        name="emergency_phone_number"
        render={({ field: { value, onChange, onBlur, ref }, fieldState: { error } }) => (
          <RetailTextInput
            ref={ref}
            label={t('pro.futures.kyc.info.phone.label')}
            LeftComponent={<Text variant="label14">+62</Text>}
            keyboardType="phone-pad"
            value={value}
            onChangeText={(text) => onChange(cleanPhone(text))}
            onBlur={onBlur}
            errorLabel={error?.message && t(error.message)}
            testID="input-emergency_phone_number"
          />
        )}
      />
    </VerificationPage>
  );
}
