/*
 * Binds a text input to one field of the surrounding form and converts in both directions. The
 * form holds the digits, toShown turns them into the text on display, and readTyped turns an edit
 * back into digits. It must be rendered inside a form context.
 */
import { readTyped } from 'modules/shared/amount/entry';
import { toShown } from 'modules/shared/amount/entryForm';
import { keepCaret } from 'modules/shared/amount/keepCaret';
import { FormField, useFormContext } from 'modules/shared/form/form';
import { RetailTextInput } from 'modules/shared/form/RetailTextInput';
import { useTranslation } from 'packages/i18n';
import { Text } from 'packages/tessel-ui';

/**
 * The number of decimals, passed to both conversions so that they agree.
 */
const WHOLE = 0;

/** Whole rupiah, typed or pasted in whatever form; the form keeps their digits. */
export function RupiahField({ name = 'amount' }: { name?: string }) {
  const { t } = useTranslation();
  const { control } = useFormContext<Record<string, string>>();
  // Clearing the input stores '' and not "0", so an empty field stays empty.
  return (
    <FormField
      control={control}
      name={name}
      render={({ field: { value = '', onChange, ...field }, fieldState: { error } }) => (
        <RetailTextInput
          {...field}
          label={t('deposit.input.deposit_amount')}
          value={value && toShown(value, WHOLE)}
          errorLabel={error?.message}
          keyboardType="decimal-pad"
          returnKeyType="done"
          autoFocus
          onChange={keepCaret}
          onChangeText={(typed) => onChange(typed ? readTyped(value || '0', typed, WHOLE).replaceAll(' ', '') : '')}
          LeftComponent={<Text>Rp</Text>}
          testID="deposit-amount-field"
        />
      )}
    />
  );
}
