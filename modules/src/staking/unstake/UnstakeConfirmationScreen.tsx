/*
 * Shows the terms of an unstake and sends it once the customer agrees. The first duration on offer
 * feeds the calculation, and both are merged into `terms`, which the rows, the button and the
 * request share. A refusal has both asked for again; success leads to the screen of the new
 * transaction.
 */
import { useNavigation } from '@react-navigation/native';
import dayjs from 'dayjs';
import { useCommonProps } from 'modules/shared/screen/useCommonProps';
import { ScreenContainer } from 'packages/components';
import { StyledScrollView } from 'packages/components/screen/themedLists';
import { Section } from 'packages/components/states/Section';
import { combineQueries } from 'packages/network';
import { Box, Button, Text, useNavigationHeader } from 'packages/tessel-ui';
import { formatNumber } from 'packages/utils/formatAmount';
import { useMutateUnstake } from '../moves';
import { useQueryUnstakingCalculation, useQueryUnstakingDurations } from '../queries';
import { UnstakeRows } from './UnstakeRows';

/** What an unstake costs, when the tokens are back and how much arrives: the customer agrees to these figures. */
export default function UnstakeConfirmationScreen() {
  const { navigationService, route, t } = useCommonProps<'UnstakeConfirmationScreen'>();
  const { amount, currencyGroup } = route.params;
  const durations = useQueryUnstakingDurations(currencyGroup);
  // Undefined until the durations arrive, which holds the calculation back until then.
  const duration = durations.data?.[0]?.duration_in_days;
  const calculation = useQueryUnstakingCalculation({ amount, currencyGroup, duration });
  // `chosen!` holds because the durations query fails on an empty list. The calculation is spread
  // last, so its value wins where both have a field of the same name.
  const terms = combineQueries([durations, calculation], ([chosen], cost) => ({ ...chosen!, ...cost }));
  const { press, isBusy } = useMutateUnstake(currencyGroup);
  useNavigationHeader({ navigation: useNavigation(), title: t('staking.dvq.unstake.header') });

  const unstake = async () => {
    if (!terms.data) return;
    // Taken from the same `terms` that are on screen, so what is sent is what the customer has
    // read. `finalAmount` also helps to find the record if the answer is lost.
    const { duration_in_days: duration, final_amount: finalAmount } = terms.data;
    const outcome = await press({ currencyGroup, amount, duration, finalAmount });
    // A refusal may mean that the terms have changed. While both are fetched the button shows as
    // loading, and the customer then decides on the new figures.
    if (outcome.is === 'refused') void Promise.all([durations.refetch(), calculation.refetch()]);
    if (outcome.is !== 'done') return;
    // The id is there even when the answer was lost, as the move then takes it from the history
    // record.
    const { transaction_id: transactionId } = outcome.data.payload;
    void navigationService.resetWithHomeScreen('UnstakeSuccessScreen', { transactionId });
  };
  // A duration of 0 gives no end date, as the tokens are back at once; 7 gives the date seven days
  // from now.
  return (
    <ScreenContainer safeAreaTop={false}>
      <StyledScrollView flex={1} contentContainerStyle={{ padding: 16 }}>
        <Box alignItems="center" py="xl" gap="xxs">
          <Text variant="label12" color="inkSecondary">
            {t('staking.unstake.input.header')}
          </Text>
          <Text variant="h1" textAlign="center" testID="lbl-unstake-amount">
            {`${currencyGroup} ${formatNumber(amount)}`}
          </Text>
        </Box>
        <Section of={terms}>
          {({ duration: days, duration_in_days, fee_percentage, fee_amount, final_amount }) => (
            <UnstakeRows
              days={duration_in_days}
              end={days ? dayjs().add(days, 'day') : undefined}
              fee={fee_percentage}
              feeAmount={fee_amount}
              finalAmount={final_amount}
              currencyGroup={currencyGroup}
            />
          )}
        </Section>
      </StyledScrollView>
      <Button
        containerProps={{ mx: 'm', my: 's' }}
        disabled={!terms.data}
        // Other terms may be on their way: nobody agrees to these meanwhile.
        loading={isBusy || durations.isFetching || calculation.isFetching}
        onPress={() => void unstake()}
        testID="btn-unstake"
      >
        {t('staking.unstake.unstake_now.cta')}
      </Button>
    </ScreenContainer>
  );
}
