/*
 * Joins a text input and a country picker into one form field whose value is a single
 * `PhoneEntry`. Typing replaces its text and picking replaces its country, each leaving the other
 * part alone. Leaving the input tidies the entry and lets a validation error show.
 */
import { FormField, useFormContext } from 'modules/shared/form/form';
import { RetailTextInput } from 'modules/shared/form/RetailTextInput';
import { useTranslation } from 'packages/i18n';
import { ChevronDown } from 'packages/icons';
import { Text, TouchableOpacity } from 'packages/tessel-ui';
import { useState } from 'react';
import { CountryPicker } from './CountryPicker';
import { callingCodeOf, countryMark, type PhoneEntry, tidy } from './phoneNumber';

/**
 * `name` must lead to a field that already holds a `PhoneEntry`: its text and country are read
 * without a check, so the form needs a start value.
 */
type Props = { name: string; label: string };

/** The field of a form for a phone number of any country. */
export function PhoneInputController({ name, label }: Props) {
  const { t } = useTranslation();
  const { control } = useFormContext<Record<string, PhoneEntry>>();
  // Choosing a country does not reset this; only the picker's `onClose` does.
  const [isPicking, setPicking] = useState(false);
  // Hides the error from focus to blur. The form may already hold one by then; it is merely not
  // shown.
  const [isTyping, setTyping] = useState(false);

  return (
    <FormField
      control={control}
      name={name}
      render={({ field: { value, onChange, onBlur, ref }, fieldState: { error } }) => (
        <>
          <RetailTextInput
            ref={ref}
            label={label}
            placeholder={t('kyc.form.phone_number.label')}
            value={value.text}
            // A number that is still being typed is not wrong yet.
            errorLabel={isTyping ? undefined : error?.message}
            keyboardType="phone-pad"
            autoComplete="tel"
            onFocus={() => setTyping(true)}
            onChangeText={(text) => onChange({ ...value, text })}
            onBlur={() => {
              setTyping(false);
              // The tidied entry goes in before the form hears of the blur, so whatever the form
              // does on blur starts from the tidied number and not from the raw typing.
              onChange(tidy(value));
              onBlur();
            }}
            testID="input-phone-number"
            LeftComponent={
              <TouchableOpacity
                flexDirection="row"
                alignItems="center"
                gap="xxs"
                minHeight={42}
                onPress={() => setPicking(true)}
                accessibilityLabel={t('account.phone_change.country.label', { code: callingCodeOf(value.country) })}
                testID="search-nationally"
              >
                <Text>{`${countryMark(value.country)} +${callingCodeOf(value.country)}`}</Text>
                <ChevronDown width={16} height={16} />
              </TouchableOpacity>
            }
          />
          <CountryPicker
            isVisible={isPicking}
            onSelect={(country) => onChange({ ...value, country })}
            onClose={() => setPicking(false)}
          />
        </>
      )}
    />
  );
}
