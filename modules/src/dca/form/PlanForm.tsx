/*
 * Holds what the customer enters for a plan and decides when it may be priced. A draft and the
 * route's params seed the state, usePlanTerms supplies limits and payment method, and the body is
 * drawn from those terms once they are loaded. Each render compares the current values with the
 * first draft; the result enables the button and goes along to usePricePlan. The schedule is
 * edited on another screen and comes in through the route's params.
 */
import { useCommonProps } from 'modules/shared/screen/useCommonProps';
import { BasicErrorView } from 'modules/shared/states/BasicErrorView';
import { KeyboardAwareScrollView } from 'packages/components';
import { Section } from 'packages/components/states/Section';
import { useTranslation } from 'packages/i18n';
import { Box, Button } from 'packages/tessel-ui';
import { useTracking } from 'packages/tracking';
import { K_TRACKING_DOVRA_PAGE_DCA_VIEW_CREATE_DCA_PAGE } from 'packages/tracking/events';
import { useEffect, useState } from 'react';
import { K_TRACKING_DOVRA_PAGE_DCA_VIEW_DCA_ASSET_ALLOCATION_PAGE } from '../events';
import { AllocationField } from './AllocationField';
import { AmountField } from './AmountField';
import { DCACreateLoadingState } from './DCACreateLoadingState';
import { DCATextInput } from './DCATextInput';
import { Field, FieldError } from './Field';
import { amountProblem, changesOf, isBasketSound, leastPercentage, type PlanDraft, toDigits } from './planForm';
import { ScheduleField } from './ScheduleField';
import { type PlanTerms, usePlanTerms } from './usePlanTerms';
import { usePricePlan } from './usePricePlan';

type Props = {
  /** As the exchange knows it, or as a new plan begins. */
  plan: PlanDraft;
  /** Code of the first asset. */
  code: string | undefined;
};

/** Amount, schedule and shares of a plan. */
export function PlanForm({ plan, code }: Props) {
  const { navigationService, route, t } = useCommonProps<'DCACreateScreen'>();
  const { params = {} } = route;
  const { logEvent } = useTracking();
  // The exchange is asked for the plan again and again, and what was typed must not give way to that.
  const [before] = useState(plan);
  // Params outrank the draft here and for the amount, but only on the first render; later changes
  // of them don't reach this state.
  const [title, setTitle] = useState(params.title ?? before.title);
  const [amount, setAmount] = useState(toDigits(params.amount) ?? before.amount);
  const [shares, setShares] = useState(before.shares);
  // Not kept in state, so a new schedule in the route's params takes effect on the next render.
  const schedule = params.schedule ?? before.schedule;
  const now = { ...before, title, amount, shares, schedule };
  // Takes the shares of the first draft rather than the edited ones, so typing a percentage
  // doesn't alter what is queried.
  const terms = usePlanTerms(code, before.shares);
  const { price, isBusy } = usePricePlan();
  const isBasket = shares.length > 1;

  // Logs the view on mount, and again if the number of shares crosses between one and several,
  // since the two forms count as different pages.
  useEffect(() => {
    logEvent(
      isBasket
        ? K_TRACKING_DOVRA_PAGE_DCA_VIEW_DCA_ASSET_ALLOCATION_PAGE
        : K_TRACKING_DOVRA_PAGE_DCA_VIEW_CREATE_DCA_PAGE,
    );
  }, [isBasket, logEvent]);

  // The old params are spread first so that the current amount, title and schedule win over them.
  // The end date is keyed by its kind of plan: a daily schedule with an end date gives an object
  // with the single key daily.
  const changeSchedule = ({ kinds }: PlanTerms) =>
    void navigationService.push('DCASchedulePickerScreen', {
      ...params,
      amount,
      title,
      schedule,
      plans: kinds,
      endDateState: schedule.end_date ? { [schedule.plan]: schedule.end_date } : undefined,
      screen: 'DCACreateScreen',
    });

  return (
    <Section of={terms} loading={<DCACreateLoadingState />} failed={(retry) => <BasicErrorView retry={retry} />}>
      {(terms) => {
        // An empty amount becomes 0 and fails here, although amountProblem reports nothing for it.
        const hasAmount = Number(amount) > 0 && !amountProblem(amount, terms.limits);
        // For an amount of 100000 this is 11 per cent. It stays undefined while the amount is
        // missing or outside the limits.
        const least = hasAmount ? leastPercentage(amount) : undefined;
        const changed = changesOf(before, now);
        // A new plan has no id and may go on unchanged, while an existing one needs at least one
        // change. Title and shares are checked only for a basket; a single asset passes on its
        // amount.
        const isReady =
          hasAmount && (!before.id || changed.length > 0) && (!isBasket || isBasketSound(title, shares, least));
        return (
          <KeyboardAwareScrollView
            flex={1}
            contentContainerStyle={{ padding: 16, gap: 24 }}
            footer={
              <Box px="m" py="s" borderTopWidth={1} borderColor="outline">
                <Button
                  disabled={!isReady}
                  loading={isBusy}
                  onPress={() => price({ plan: now, changed, paymentMethod: terms.paymentMethod })}
                  testID="btn-continue"
                >
                  {t('dca.input.schedule.continue.cta')}
                </Button>
              </Box>
            }
          >
            {isBasket && <TitleField title={title} onChange={setTitle} />}
            <ScheduleField schedule={schedule} onPress={() => changeSchedule(terms)} />
            <AmountField
              amount={amount}
              onChange={setAmount}
              limits={terms.limits}
              isBasket={isBasket}
              isAutoFocus={!isBasket}
            />
            {isBasket && <AllocationField shares={shares} onChange={setShares} leastPercentage={least} />}
          </KeyboardAwareScrollView>
        );
      }}
    </Section>
  );
}

/** Without a name nobody would tell one basket from another. */
function TitleField({ title, onChange }: { title: string; onChange: (title: string) => void }) {
  const { t } = useTranslation();
  const label = t('dca.input.name.label');
  // Trims as isBasketSound does, so a name of blanks shows the error and also keeps the button
  // disabled.
  const isMissing = !title.trim();
  return (
    <Field label={label}>
      <DCATextInput accessibilityLabel={label} value={title} onChangeText={onChange} isError={isMissing} />
      {isMissing && <FieldError>{t('dca.error.dca_name.label')}</FieldError>}
    </Field>
  );
}
