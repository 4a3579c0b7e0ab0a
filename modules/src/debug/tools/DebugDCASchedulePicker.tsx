/*
 * Puts the monthly, weekly and daily schedule pickers into one form, so that they can be tried
 * together. Each picker gets its value and its change handler from a form field, and the submit
 * button passes the collected values through the schema to a system alert. Nothing is sent or
 * stored, so the alert is the only result.
 */
import { useNavigation } from '@react-navigation/native';
import { DCASchedulePickerDaily } from 'modules/dca/schedule/pickers/DCASchedulePickerDaily';
import { DCASchedulePickerMonthly } from 'modules/dca/schedule/pickers/DCASchedulePickerMonthly';
import { DCASchedulePickerWeekly } from 'modules/dca/schedule/pickers/DCASchedulePickerWeekly';
import { K_DCA_WEEKLY_SCHEDULE_OPTION, type Weekday } from 'modules/dca/schedule/pickers/weekdays';
import { Form, FormField, useForm } from 'modules/shared/form/form';
import { showSystemAlert } from 'packages/platform/systemAlert';
import { Box, Button, Text, useNavigationHeader } from 'packages/tessel-ui';
import type { ReactElement } from 'react';
import { ScrollView } from 'react-native';
import { number, object, string } from 'yup';

/**
 * The day of the week is the picker's whole option with its titles, not a bare number; date and
 * hour are plain numbers.
 */
type Values = { date: number; dayOfWeek: Weekday; hour: number };

/**
 * Bounds are inclusive and fractions are refused: dates 1 and 31 pass while 0 and 32 fail, and
 * hour 23 passes while 24 fails. The date is checked without regard to a month, so 31 is fine
 * here. A weekday needs both titles as well as a value from 0 to 6.
 */
const schema = object({
  date: number().required().integer().min(1).max(31),
  dayOfWeek: object({
    titles: object({ en: string().required(), id: string().required() }),
    value: number().required().integer().min(0).max(6),
  }),
  hour: number().required().integer().min(0).max(23),
});

/**
 * Sets a caption above exactly one picker.
 */
const Part = ({ caption, children }: { caption: string; children: ReactElement }) => (
  <Box gap="xs">
    <Text>{caption}</Text>
    {children}
  </Box>
);

/** The pickers of a schedule, to be tried by hand. */
export default function DebugDCASchedulePicker() {
  useNavigationHeader({ navigation: useNavigation(), title: 'DCA Schedule Picker' });
  // With every field filled from the start, the form can be submitted untouched. The weekday is
  // the second option of the list, since indexes begin at 0.
  const form = useForm<Values>({
    schema,
    defaultValues: { date: 10, dayOfWeek: K_DCA_WEEKLY_SCHEDULE_OPTION[1], hour: 10 },
  });
  // Reports the number inside the weekday option, not its title, so that the value a picker hands
  // over can be checked.
  const show = ({ date, dayOfWeek, hour }: Values) =>
    showSystemAlert(`Selected date ${date}, day of week ${dayOfWeek.value}, hour ${hour}`, 'Result');
  return (
    <Form {...form}>
      <ScrollView nestedScrollEnabled>
        <Box p="m" gap="l">
          <Part caption="Tanggal Pembelian">
            <FormField
              control={form.control}
              name="date"
              render={({ field }) => <DCASchedulePickerMonthly value={field.value} onChange={field.onChange} />}
            />
          </Part>
          <Part caption="Pilih Hari">
            <FormField
              control={form.control}
              name="dayOfWeek"
              render={({ field }) => <DCASchedulePickerWeekly value={field.value} onChange={field.onChange} />}
            />
          </Part>
          <Part caption="Waktu Pembelian">
            <FormField
              control={form.control}
              name="hour"
              render={({ field }) => <DCASchedulePickerDaily value={field.value} onChange={field.onChange} />}
            />
          </Part>
        </Box>
      </ScrollView>
      <Box p="m">
        <Button onPress={form.handleSubmit(show)}>Submit</Button>
      </Box>
    </Form>
  );
}
