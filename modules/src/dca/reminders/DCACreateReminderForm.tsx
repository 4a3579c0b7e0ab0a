/*
 * Collects an asset, a rhythm, a day and an amount in rupiah, and turns them into a repeating
 * event in the device's calendar. The props only seed the state; after that the fields write to
 * it, and submit hands all of it to the mutation. A created event leads on to the success page, a
 * refused calendar to the popup about the settings, and other failures to a snackbar, with the
 * entries left in place. The permission is asked for on mount already, by useCalendarPermission,
 * and checked again by the mutation.
 */
import { useQueryWallet } from 'modules/coins/public';
import { KeyboardAwareScrollView } from 'packages/components';
import { useLoadingPopup } from 'packages/components/popup/useLoadingPopup';
import { useTranslation } from 'packages/i18n';
import { navigationService } from 'packages/navigation';
import { Box, Button, SnackbarService, Text } from 'packages/tessel-ui';
import { createTestProps } from 'packages/utils';
import { readDecimalText } from 'packages/utils/readAmount';
import { useState } from 'react';
import { Field } from '../form/Field';
import { DCARadioSelector } from '../simulation/DCARadioSelector';
import { RupiahField } from '../simulation/RupiahField';
import { WalletCard } from '../simulation/WalletCard';
import { DayField } from './DayField';
import type { DCAReminderInput } from './reminder';
import { useCalendarPermission } from './useCalendarPermission';
import { CalendarRefused, useMutateCreateDCAReminder } from './useMutateCreateDCAReminder';

type Interval = DCAReminderInput['interval'];

/**
 * Translation keys, used for the radio buttons and once more inside the label of the amount.
 */
const intervals = {
  week: 'dca.create_reminder.option_button.weekly',
  month: 'dca.create_reminder.option_button.monthly',
};
/**
 * A valid day in both rhythms: Sunday in a week, the 1st in a month.
 */
const FIRST_DAY = 1;

type Props = { amount?: string; currencyGroup?: string; interval?: string };

/** What to buy, how much of it and when: for the customer's own calendar. */
export function DCACreateReminderForm({ amount: given = '1000000', currencyGroup: code = 'BTC', interval }: Props) {
  const { t } = useTranslation();
  // Read once, at the first render, and brought to whole rupiah, as DCAReminderInput wants it.
  // Where readDecimalText gives nothing, the field starts at '0'.
  const [amount, setAmount] = useState(() => readDecimalText(given)?.toFixed(0) ?? '0');
  const [currencyGroup, setCurrencyGroup] = useState(code.toUpperCase());
  // Interval and day share one state because a day has a meaning only within its interval. Setting
  // both at once keeps DayField from looking up the 20th in a list of weekdays.
  const [rhythm, setRhythm] = useState<{ interval: Interval; day: number }>({
    // Links say what they like.
    interval: interval === 'month' ? 'month' : 'week',
    day: FIRST_DAY,
  });
  // Without a wallet to ask, the code serves as the symbol, so that the event's title still names
  // the coin.
  const currencySymbol = useQueryWallet({ currencyGroup })?.currencySymbol ?? currencyGroup;
  const offerSettings = useCalendarPermission();
  const reminder = useMutateCreateDCAReminder();
  useLoadingPopup(reminder.isPending);

  const submit = async () => {
    // Each run of the mutation adds an event of its own, so a press during a pending one is
    // dropped.
    if (reminder.isPending) return;
    try {
      const { event, eventId } = await reminder.mutateAsync({
        ...rhythm,
        amount,
        currencyGroup,
        currencySymbol,
      });
      // Reached only once the event exists, as mutateAsync rejects on failure.
      await navigationService.navigate('DCACreateReminderSuccessScreen', { event, eventId });
    } catch (error) {
      // A refusal is told apart by its class: trying again wouldn't help there, while the settings
      // may.
      if (error instanceof CalendarRefused) offerSettings();
      else void SnackbarService.show({ type: 'danger', description: t('dca.create_reminder.failed.snackbar') });
    }
  };
  const amountLabel = t('dca.create_reminder.amount', { timeInterval: t(intervals[rhythm.interval]) });
  return (
    <KeyboardAwareScrollView
      contentContainerStyle={{ padding: 16, paddingTop: 0, gap: 24 }}
      footer={
        <Box px="m" py="s">
          <Button onPress={() => void submit()} {...createTestProps('dca_create_reminder_button')}>
            {t('dca.create_reminder.button')}
          </Button>
        </Box>
      }
    >
      <Text variant="h1" accessibilityRole="header">
        {t('dca.create_reminder.title')}
      </Text>
      <Field label={t('dca.create_reminder.label.select_asset')}>
        <WalletCard value={currencyGroup} onChange={setCurrencyGroup} />
      </Field>
      <Field label={t('dca.create_reminder.label.remind_me')}>
        <Box flexDirection="row" flexWrap="wrap" columnGap="xl" accessibilityRole="radiogroup">
          {(['week', 'month'] as const).map((interval) => (
            <DCARadioSelector
              key={interval}
              checked={interval === rhythm.interval}
              // The 20th of a month is no day of a week.
              onPress={() => interval !== rhythm.interval && setRhythm({ interval, day: FIRST_DAY })}
            >
              {t(intervals[interval])}
            </DCARadioSelector>
          ))}
        </Box>
      </Field>
      <DayField {...rhythm} onChange={(day) => setRhythm({ ...rhythm, day })} />
      <Field label={amountLabel}>
        <Box px="m" borderWidth={1} borderColor="canvasOutline" borderRadius="s">
          <RupiahField label={amountLabel} value={amount} onChange={setAmount} testID="dca_reminder_amount_input" />
        </Box>
      </Field>
    </KeyboardAwareScrollView>
  );
}
