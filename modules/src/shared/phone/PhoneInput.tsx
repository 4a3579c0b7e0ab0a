/*
 * Lets a customer type a phone number and pick its country, and reports both as one `PhoneEntry`.
 * The entry is owned by the parent, while the component itself only remembers whether the country
 * picker is open. Typing replaces the text and picking replaces the country, with the other half
 * carried over unchanged.
 */
import { RetailTextInput } from 'modules/shared/form/RetailTextInput';
import { useTranslation } from 'packages/i18n';
import { ChevronDown } from 'packages/icons';
import { Text, TouchableOpacity } from 'packages/tessel-ui';
import { type ComponentProps, useState } from 'react';
import { CountryPicker } from './CountryPicker';
import { callingCodeOf, countryMark, type PhoneEntry } from './phoneNumber';

/**
 * The plain text props are taken out because this input trades in whole entries. What remains is
 * spread after the defaults, so a caller can override the placeholder or the test ID, for
 * instance.
 */
type Props = Omit<ComponentProps<typeof RetailTextInput>, 'value' | 'onChange' | 'onChangeText'> & {
  value: PhoneEntry;
  /**
   * Receives the text just as it was typed; stripping the zero and the separators is left to
   * `tidy`, which the form field calls on blur.
   */
  onChange: (entry: PhoneEntry) => void;
};

/** A phone number behind its country, which a press changes. */
export function PhoneInput({ value, onChange, ...props }: Props) {
  const { t } = useTranslation();
  const [isPicking, setPicking] = useState(false);
  return (
    <>
      <RetailTextInput
        placeholder={t('kyc.form.phone_number.label')}
        value={value.text}
        keyboardType="phone-pad"
        autoComplete="tel"
        isGrouped
        onChangeText={(text) => onChange({ ...value, text })}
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
        {...props}
      />
      <CountryPicker
        isVisible={isPicking}
        onSelect={(country) => onChange({ ...value, country })}
        onClose={() => setPicking(false)}
      />
    </>
  );
}
