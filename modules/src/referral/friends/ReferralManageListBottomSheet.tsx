/*
 * Draws the content of a bottom sheet with one labelled switch for showing trades in the friend
 * list. Each change goes to local state and to the caller's callback at once, so there is nothing
 * to confirm.
 */
import { Switch } from 'modules/shared/controls/Switch';
import { useTranslation } from 'packages/i18n';
import { Box, Text } from 'packages/tessel-ui';
import { useState } from 'react';

type Props = { switchValue: boolean; onChange: (isShown: boolean) => void };

/** What the list of friends tells of each. */
export function ReferralManageListBottomSheet({ switchValue, onChange }: Props) {
  const { t } = useTranslation();
  // Reads switchValue on mount only. From then on this state moves the switch, and a later change
  // of the prop has no effect.
  const [isOn, setIsOn] = useState(switchValue);
  const label = t('referral.details.friend.manage.show.label');
  return (
    <Box px="m" pb="m">
      <Text variant="h3" textAlign="center" accessibilityRole="header">
        {t('referral.details.friend.manage.title')}
      </Text>
      <Box flexDirection="row" alignItems="center" justifyContent="space-between" gap="m" minHeight={64}>
        <Text flexShrink={1}>{label}</Text>
        <Switch
          value={isOn}
          onChange={(value) => {
            setIsOn(value);
            onChange(value);
          }}
          accessibilityLabel={label}
          testID="switch-referral-detail-include-count"
        />
      </Box>
    </Box>
  );
}
