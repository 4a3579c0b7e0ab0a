/*
 * Shows two radio buttons, one alert or repeated ones, and reports the choice through `onChange`.
 * It keeps no state: the parent holds the value and hands it back.
 */
import { useTranslation } from 'packages/i18n';
import { Box, RadioButton, Text } from 'packages/tessel-ui';
import type { NewPriceAlert } from './api';

/**
 * Taken from the request's own form, so a choice that the server call doesn't know fails to
 * compile.
 */
type Frequency = NewPriceAlert['frequency'];
type Props = { value: Frequency; onChange: (frequency: Frequency) => void };

/**
 * `as const` keeps the values as literals, which the group needs to match `Frequency`. Everything
 * except `label` is spread onto the radio item.
 */
const options = [
  { value: 'once', label: 'setalert.notification.once', testID: 'radio-button-once' },
  { value: 'all', label: 'setalert.notification.onrepeat', testID: 'radio-button-everytime' },
] as const;

/** Whether the customer is told the first time only. */
export function FrequencyField({ value, onChange }: Props) {
  const { t } = useTranslation();
  return (
    <Box gap="xxxs">
      <Text variant="label12" color="inkTertiary" px="m">
        {t('setalert.notification.label')}
      </Text>
      <RadioButton.Group value={value} onValueChange={onChange}>
        <Box flexDirection="row" accessibilityRole="radiogroup">
          {options.map(({ label, ...option }) => (
            <RadioButton.Item key={option.value} {...option} containerProps={{ flex: 1 }} borderRadius="none">
              <Text fontFamily={option.value === value ? 'Inter-SemiBold' : 'Inter-Regular'}>{t(label)}</Text>
            </RadioButton.Item>
          ))}
        </Box>
      </RadioButton.Group>
    </Box>
  );
}
