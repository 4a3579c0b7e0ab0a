/*
 * Edits the schedule of a plan draft and sends it back through navigation. The kinds on offer are
 * worked out first: with none, the page reports a failure and closes; otherwise Picker sets up a
 * form from the params. KindFields and EndDate edit that form's values, a schema for the chosen
 * kind decides whether they can be saved, and save navigates to the page named in the params.
 */
import { useNavigation } from '@react-navigation/native';
import { Form, useForm } from 'modules/shared/form/form';
import { useCloseItself } from 'modules/shared/screen/useCloseItself';
import { useCommonProps } from 'modules/shared/screen/useCommonProps';
import { ScreenContainer } from 'packages/components';
import { Box, Button, Pills, SnackbarService, useNavigationHeader } from 'packages/tessel-ui';
import { createTestProps } from 'packages/utils';
import { useEffect, useState } from 'react';
import { ScrollView } from 'react-native';
import { K_SCHEDULE_PILL_LABEL } from '../constants';
import type { DCAPlanKind } from '../records';
import { EndDate } from './EndDate';
import { KindFields } from './KindFields';
import { PillRow } from './PillRow';
import { SchedulePart } from './SchedulePart';
import { createDynamicSchema, offeredKinds, type ScheduleValues, toSchedule, toValues } from './scheduleForm';

/** Sets when a plan buys, and until when. The schedule goes back to the page that asked. */
export default function DCASchedulePickerScreen() {
  const { route, t } = useCommonProps<'DCASchedulePickerScreen'>();
  useNavigationHeader({ navigation: useNavigation(), title: t('dca.input.schedule.label') });
  // Picker relies on this check: it takes kinds[0] for granted, so it must not be rendered with an
  // empty list.
  const kinds = offeredKinds(route.params.plans);
  return kinds.length ? <Picker kinds={kinds} /> : <NothingToChoose />;
}

function NothingToChoose() {
  const { t } = useCommonProps();
  const close = useCloseItself();
  // In an effect, because showing a snackbar and closing the page are no work for a render.
  useEffect(() => {
    void SnackbarService.show({ type: 'danger', description: t('section_failed_to_load.label') });
    close();
  }, [close, t]);
  return null;
}

function Picker({ kinds }: { kinds: DCAPlanKind[] }) {
  const { navigationService, route, t } = useCommonProps<'DCASchedulePickerScreen'>();
  // Takes out what only concerns this page. The rest, such as id, amount and title, goes back
  // untouched.
  const { schedule, plans: _, endDateState, screen, ...draft } = route.params;
  // Keeps the plan's kind if the asset offers it. With daily and weekly on offer, a monthly plan
  // starts as daily.
  const [plan, setPlan] = useState(kinds.includes(schedule.plan) ? schedule.plan : kinds[0]!);
  // Follows the chosen kind, so the values are judged by the rules of that kind alone.
  const schema = createDynamicSchema(plan);
  const form = useForm<ScheduleValues>({ schema, defaultValues: toValues(schedule, plan, endDateState) });
  const values = form.watch();

  // The kind lives in two places that must agree: the state picks the schema and the fields, while
  // EndDate reads it from the form's values.
  const choose = (kind: DCAPlanKind) => {
    setPlan(kind);
    form.setValue('plan', kind);
  };
  // The new schedule comes after the draft, under the name that the asking page expects in its
  // params.
  const save = (values: ScheduleValues) =>
    void navigationService.navigate(screen, { ...draft, schedule: toSchedule(values) });
  return (
    <ScreenContainer safeAreaTop={false}>
      <Form {...form}>
        <ScrollView nestedScrollEnabled contentContainerStyle={{ flexGrow: 1 }}>
          <Box p="m" gap="l">
            <SchedulePart title={t('dca.input.schedule.section_title')}>
              <PillRow>
                {kinds.map((kind) => (
                  <Pills
                    key={kind}
                    selected={kind === plan}
                    onPress={() => choose(kind)}
                    {...createTestProps(`btn-${kind}`)}
                  >
                    {t(K_SCHEDULE_PILL_LABEL[kind])}
                  </Pills>
                ))}
              </PillRow>
            </SchedulePart>
            <KindFields plan={plan} />
            <EndDate values={values} onChange={(endDate) => form.setValue(`endDateState.${plan}`, endDate)} />
          </Box>
        </ScrollView>
        <Box px="m" py="s" borderTopWidth={1} borderColor="outline">
          <Button
            disabled={!schema.isValidSync(values)}
            onPress={form.handleSubmit(save)}
            {...createTestProps('btn-save-schedule')}
          >
            {t('dca.create_schedule.cta')}
          </Button>
        </Box>
      </Form>
    </ScreenContainer>
  );
}
