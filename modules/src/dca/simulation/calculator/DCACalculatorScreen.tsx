/*
 * Keeps the four choices of the calculator in one state object and works everything else out from
 * it on each render: the period, the parameters of the summary query, and the entry of the chosen
 * coin in the asset list. The fields hand their new values to one function that updates the state
 * and logs the result. The summary then flows into the result card. The same parameters go along
 * when the details are opened, and a reminder takes over the amount, coin and interval.
 */
import { useNavigation } from '@react-navigation/native';
import { useCommonProps } from 'modules/shared/screen/useCommonProps';
import { KeyboardAwareScrollView, ScreenContainer } from 'packages/components';
import { HelpOutline } from 'packages/icons';
import { Box, Button, IconButton, Text, useNavigationHeader } from 'packages/tessel-ui';
import { useTracking } from 'packages/tracking';
import { K_TRACKING_DOVRA_DCA_CALCULATOR_CALCULATE } from 'packages/tracking/events';
import { formatNumber } from 'packages/utils/formatAmount';
import { type ReactNode, useState } from 'react';
import { useQueryDCAAssets } from '../../queries';
import type { DCASimulationInterval } from '../api';
import { IntervalField } from '../IntervalField';
import { lastYears } from '../period';
import { useQueryDCACalculatorSummary } from '../queries';
import { RupiahField } from '../RupiahField';
import { WalletCard } from '../WalletCard';
import { ResultCard } from './ResultCard';
import { TimeField } from './TimeField';

type Inputs = {
  /** Digits only. */
  amount: string;
  /**
   * Compared as it is with the asset names in the list, so the case matters. The one from the
   * route is put in upper case first: "btc" becomes "BTC".
   */
  currencyGroup: string;
  interval: DCASimulationInterval;
  /**
   * May be a fraction, since the time field divides months by 12: 6 months are 0.5.
   */
  year: number;
};

/**
 * The amount in the field at the start. It is a string because the state holds typed digits, not a
 * number.
 */
const AMOUNT = '1000000';

/** What regular purchases since some time ago would be worth today. */
export default function DCACalculatorScreen() {
  const { navigationService, route, t } = useCommonProps<'DCACalculatorScreen'>();
  const navigation = useNavigation();
  const { logEvent } = useTracking();
  // The route is read for the first render only. Later changes of its parameters leave the user's
  // choice alone. Without a coin in the route the calculator starts with BTC.
  const [inputs, setInputs] = useState<Inputs>({
    amount: AMOUNT,
    currencyGroup: route.params?.currencyGroup?.toUpperCase() ?? 'BTC',
    interval: 'month',
    year: 1,
  });
  const { amount, currencyGroup, interval, year } = inputs;
  // Lays the changed field over the other three, so a caller passes just what it changes. The
  // event is built from the merged object because `inputs` still holds the old values until the
  // next render. The amount is formatted for the event alone; the state keeps the bare digits.
  const change = (changed: Partial<Inputs>) => {
    const next = { ...inputs, ...changed };
    setInputs(next);
    logEvent(K_TRACKING_DOVRA_DCA_CALCULATOR_CALCULATE, { ...next, amount: formatNumber(next.amount, 0) });
  };

  // The fields that describe the plan, with the period for the chosen years spread in. This object
  // is both the query's input and, with the year added, what the detail page is opened with.
  const simulation = { amount, currencyGroup, interval, ...lastYears(year) };
  const summary = useQueryDCACalculatorSummary(simulation);
  const assets = useQueryDCAAssets();
  // Three outcomes are kept apart: undefined while there is no list, null when the list lacks the
  // coin, otherwise its entry. Merging the first two would make a coin without an entry look as if
  // it were still loading.
  const asset = assets.data && (assets.data.find((one) => one.asset === currencyGroup) ?? null);

  useNavigationHeader({ navigation });

  /** Plans are made on the page that led here. Whoever came another way is taken there. */
  const toPlans = () => {
    // Looks at the page just below this one in the stack. If this is the first page, the index is
    // 0, there is no route at -1, and the home page of the plans is opened instead.
    const { routes, index } = navigation.getState()!;
    if (routes[index - 1]?.name.startsWith('DCA')) navigation.goBack();
    else void navigationService.navigate('DCAHomeScreen');
  };

  // The time field gets the state of the whole list's query with its data swapped for the one
  // entry, so loading, failing and retrying still follow the list. The button for automatic plans
  // appears once the entry is known and enabled. The year is passed on with the details because
  // that page turns back to the calculator without it.
  return (
    <ScreenContainer safeAreaTop={false} testID="dca_calculator_screen">
      <KeyboardAwareScrollView contentContainerStyle={{ paddingBottom: 24 }}>
        <Box flexDirection="row" alignItems="center" justifyContent="space-between" gap="s" px="m">
          <Text variant="h1" flex={1} accessibilityRole="header">
            {t('dca.calculator.title')}
          </Text>
          <IconButton
            variant="icon-20"
            hitSlop={8}
            onPress={() => void navigationService.navigate('DCAOnboardingScreen')}
            accessibilityLabel={t('dca.calculator.help.label')}
            testID="btnQuestion"
          >
            <HelpOutline />
          </IconButton>
        </Box>

        <Field label={t('dca.calculator.label.token_choice')}>
          <Box px="m" testID="dca_calculator_token_select">
            <WalletCard value={currencyGroup} onChange={(chosen) => change({ currencyGroup: chosen })} />
          </Box>
        </Field>
        <Field label={t('dca.calculator.label.allocation')}>
          <Box mx="m" px="m" py="xs" borderWidth={1} borderColor="canvasOutline" borderRadius="s">
            <RupiahField
              label={t('dca.calculator.label.allocation')}
              value={amount}
              onChange={(typed) => change({ amount: typed })}
              testID="dca_calculator_amount_input"
            />
            <IntervalField value={interval} onChange={(chosen) => change({ interval: chosen })} />
          </Box>
        </Field>
        <Field label={t('dca.calculator.label.duration')}>
          <TimeField asset={{ ...assets, data: asset }} value={year} onChange={(years) => change({ year: years })} />
        </Field>

        <Box px="m" mt="xl" gap="m">
          <ResultCard
            of={summary}
            currencyGroup={currencyGroup}
            onPressDetails={() => void navigationService.navigate('DCADetailScreen', { ...simulation, year })}
          />
          <Text variant="label12" color="inkTertiary">
            {t('dca.calculator.disclaimer', { token_name: currencyGroup })}
          </Text>
          <Box flexDirection="row" gap="s">
            <Button
              variant="secondary"
              containerProps={{ flex: 1 }}
              onPress={() =>
                void navigationService.navigate('DCACreateReminderScreen', { amount, currencyGroup, interval })
              }
              testID="dca_button_create"
            >
              {t('dca.create_reminder.button')}
            </Button>
            {asset?.is_dca_enabled && (
              <Button containerProps={{ flex: 1 }} onPress={toPlans} testID="auto_dca_button_create">
                {t('dca.asset_page.empty.cta')}
              </Button>
            )}
          </Box>
        </Box>
      </KeyboardAwareScrollView>
    </ScreenContainer>
  );
}

/**
 * The label is indented but the children are not, so each field sets its own side spacing. The row
 * of periods needs this to scroll up to the edge of the screen.
 */
const Field = ({ label, children }: { label: string; children: ReactNode }) => (
  <Box mt="xl" gap="xs">
    <Text variant="label12" color="inkSecondary" px="m">
      {label}
    </Text>
    {children}
  </Box>
);
