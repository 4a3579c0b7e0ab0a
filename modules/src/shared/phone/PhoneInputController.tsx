import { FormField, useFormContext } from 'modules/shared/form/form';
import { useState } from 'react';
import { PhoneInput } from './PhoneInput';
import { type PhoneEntry, tidy } from './phoneNumber';

type Props = { name: string; label: string };

/** The field of a form for a phone number of any country. */
export function PhoneInputController({ name, label }: Props) {
  const { control } = useFormContext<Record<string, PhoneEntry>>();
  const [isTyping, setTyping] = useState(false);
  return (
    <FormField
      control={control}
      name={name}
      render={({ field: { value, onChange, onBlur, ref }, fieldState: { error } }) => (
        <PhoneInput
          ref={ref}
          label={label}
          value={value}
          onChange={onChange}
          // A number that is still being typed is not wrong yet.
          errorLabel={isTyping ? undefined : error?.message}
          onFocus={() => setTyping(true)}
          onBlur={() => {
            setTyping(false);
            onChange(tidy(value));
            onBlur();
          }}
        />
      )}
    />
  );
}
