/*
 * Offers a switch for hiding canceled orders and a button leading to all filters. It keeps no
 * state: the owner passes the current choice and receives the new one.
 */
import { Switch } from 'modules/shared/controls/Switch';
import { useTranslation } from 'packages/i18n';
import { Filter } from 'packages/icons/Filter';
import { Box, IconButton, Text } from 'packages/tessel-ui';
import { createTestProps } from 'packages/utils/testProps';
import { ORDER_HISTORY_TEST_LABELS } from './testIds';

type Props = { isHidden: boolean; onChange: (isHidden: boolean) => void; onPressFilter: () => void };

/** Above a history of orders: whether canceled ones show, and the way to all filters. */
export function CanceledSwitch({ isHidden, onChange, onPressFilter }: Props) {
  const { t } = useTranslation();
  // On means hidden. The new value is the opposite of the prop, not what the switch reports, so
  // false calls onChange(true). The owner must pass that value back, or the switch keeps asking
  // for the same change.
  return (
    <Box flexDirection="row" alignItems="center" gap="xs" pl="m" pr="xs" minHeight={56}>
      <Switch
        value={isHidden}
        onChange={() => onChange(!isHidden)}
        accessibilityLabel={t('pro.hide_canceled.toggle')}
        {...createTestProps(ORDER_HISTORY_TEST_LABELS.BTN_SWITCH)}
      />
      <Box flex={1}>
        <Text variant="label14">{t('pro.hide_canceled.toggle')}</Text>
      </Box>
      <IconButton
        onPress={onPressFilter}
        {...createTestProps(ORDER_HISTORY_TEST_LABELS.BTN_FILTER)}
        accessibilityLabel={t('pro.history.filter.cta')}
      >
        <Filter width={24} height={24} />
      </IconButton>
    </Box>
  );
}
