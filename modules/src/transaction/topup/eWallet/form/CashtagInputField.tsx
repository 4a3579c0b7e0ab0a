/*
 * Keeps a `$` in front of whatever is typed and leaves the value itself to the caller. Focusing an
 * empty field puts in a lone `$`, and leaving it that way empties the field again, so the
 * placeholder can return.
 */
import { RetailTextInput } from 'modules/shared/form/RetailTextInput';
import { useTranslation } from 'packages/i18n';

type Props = { value: string; onChangeText: (cashtag: string) => void };

/** The name under which Jenius Pay knows the customer; its "$" comes by itself. */
export function CashtagInputField({ value, onChangeText }: Props) {
  const { t } = useTranslation();
  return (
    <RetailTextInput
      label={t('deposit.input.jenius_cashtag')}
      placeholder={t('deposit.input.jenius_cashtag.placeholder')}
      helperLabel={t('deposit.input.jenius_cashtag.notice')}
      value={value}
      onChangeText={(text) => onChangeText(text.startsWith('$') ? text : `$${text}`)}
      onFocus={() => value || onChangeText('$')}
      onBlur={() => value === '$' && onChangeText('')}
      autoCorrect={false}
      testID="cashtag-field"
    />
  );
}
