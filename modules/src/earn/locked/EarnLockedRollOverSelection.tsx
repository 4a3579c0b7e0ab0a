/*
 * Shows a switch for whether a deposit is renewed and, while it is on, a radio button for each way
 * that is allowed. It holds no state: switch and buttons both derive from `value`, and a press
 * only reports the wanted option through `onChange`.
 */
import { Switch } from 'modules/shared/controls/Switch';
import { useTranslation } from 'packages/i18n';
import { Box, RadioButton, RadioButtonState, Text } from 'packages/tessel-ui';
import type { EarnLockedRollOverOptions } from '../api';

type Props = {
  /** What the exchange allows for the deposit. */
  options: EarnLockedRollOverOptions[];
  value: EarnLockedRollOverOptions;
  onChange: (value: EarnLockedRollOverOptions) => void;
};

/**
 * 'none' has no text because it is filtered out before the buttons are drawn; the switch stands
 * for it.
 */
const texts = { all: 'earn.locked.reinvest.principal_apr', principal: 'earn.locked.reinvest.label' };

/** What becomes of a locked deposit at its end. The switch is on unless that is nothing. */
export function EarnLockedRollOverSelection({ options, value, onChange }: Props) {
  const { t } = useTranslation();
  const renewals = options.filter((option) => option !== 'none');
  // What turning the switch on selects. From 'none', 'all' and 'principal' it takes 'all'. Without
  // any renewal it is undefined, and the switch is disabled, as it is where 'none' isn't allowed.
  const [first] = renewals;
  const isOn = value !== 'none';
  return (
    <Box borderWidth={1} borderColor="outline" borderRadius="s" py="s">
      <Box flexDirection="row" alignItems="center" gap="s" px="m">
        <Box flex={1}>
          <Text fontFamily="Inter-SemiBold">{t('earn.locked.reinvest.title')}</Text>
          <Text variant="label12" color="inkSecondary" mt="xxxs">
            {t('earn.locked.reinvest.desc')}
          </Text>
        </Box>
        <Switch
          value={isOn}
          disabled={!first || !options.includes('none')}
          accessibilityLabel={t('earn.locked.reinvest.title')}
          onChange={(next) => onChange((next && first) || 'none')}
        />
      </Box>
      {isOn &&
        renewals.map((option) => (
          <RadioButton.Item
            key={option}
            value={option}
            status={option === value ? RadioButtonState.CHECKED : RadioButtonState.UNCHECKED}
            onPress={() => onChange(option)}
          >
            <Text>{t(texts[option])}</Text>
          </RadioButton.Item>
        ))}
    </Box>
  );
}
