/*
 * Loads one deposit by the transaction id of the route and shows its figures above the choice of
 * what follows at its end. `Section` decides between loading, failure and content, so `Position`
 * and `Renewal` are given a deposit that is there. `Position` only reads it. `Renewal` keeps an
 * unsaved choice of its own beside the saved one, and sends it when the customer presses the
 * button.
 */
import { useNavigation } from '@react-navigation/native';
import { DynamicFontSizeText } from 'modules/shared/controls/DynamicFontSizeText';
import { LabelValue } from 'modules/shared/rows/LabelValue';
import { useCommonProps } from 'modules/shared/screen/useCommonProps';
import { BasicErrorView } from 'modules/shared/states/BasicErrorView';
import { ProgressBar, RefreshControl, ScreenContainer } from 'packages/components';
import { LoadingCircle } from 'packages/components/loaders';
import { StyledScrollView } from 'packages/components/screen/themedLists';
import { Section } from 'packages/components/states/Section';
import { useGroupQuery } from 'packages/network';
import { Box, Button, Separator, SnackbarService, Text, useNavigationHeader } from 'packages/tessel-ui';
import { bn } from 'packages/utils/bn';
import { formatNumber } from 'packages/utils/formatAmount';
import { useState } from 'react';
import type { EarnLockedRollOverOptions, LockedEarnDetail } from '../api';
import { useQueryEarnLockedDetail } from '../balances';
import { formatDate } from '../formatDate';
import { useMutateEarnLockedChangeRollOver } from '../moves';
import { EarnLockedRollOverSelection } from './EarnLockedRollOverSelection';
import { countdown, elapsedPart } from './elapsed';

/** One locked deposit: how long it lasts, what it brings, and what becomes of it then. */
export default function EarnLockedDetailScreen() {
  const { route, t } = useCommonProps<'EarnLockedDetailScreen'>();
  // The id for the query and for the cache entry that is updated after a change; the request for
  // the change itself goes by `earn_transaction_id`.
  const { transactionId } = route.params;
  const position = useQueryEarnLockedDetail(transactionId);
  const { isRefresh, refetchAll } = useGroupQuery();
  useNavigationHeader({ navigation: useNavigation(), title: t('earn.interest&limit.table.limit.locked_desc') });
  return (
    <ScreenContainer safeAreaTop={false}>
      <Section
        of={position}
        loading={<LoadingCircle style={{ flex: 1 }} />}
        failed={(retry) => <BasicErrorView retry={retry} />}
      >
        {(known) => (
          <StyledScrollView px="m" refreshControl={<RefreshControl refreshing={isRefresh} onRefresh={refetchAll} />}>
            <Position position={known} />
            <Renewal position={known} transactionId={transactionId} />
          </StyledScrollView>
        )}
      </Section>
    </ScreenContainer>
  );
}

/**
 * Two measures of time meet here. `countdown` takes full days from the due date and turns to
 * `remaining_hours` below one day, while the bar goes by `remaining_hours` alone: with 360 hours
 * to go out of 30 days, it is half full.
 */
function Position({ position }: { position: LockedEarnDetail }) {
  const { colors, t } = useCommonProps();
  // The large figure on top is the principal with the interest so far, so 1000 and 4.1 give
  // 1004.1. `expected_interest` is shown apart and isn't part of that sum.
  const { asset_name, asset_amount, running_interest, expected_interest, period, is_show_hour } = position;
  // An amount that is undefined is written as 0, so the rows keep their form where the exchange
  // leaves a figure out.
  const write = (amount: string | number = 0) => `${asset_name} ${bn(amount).toFormat()}`;
  return (
    <>
      <Box alignItems="center" py="xl">
        <Text color="inkTertiary">{t('earn.locked.locked_balance')}</Text>
        <DynamicFontSizeText
          text={`${asset_name} ${formatNumber(bn(asset_amount ?? 0).plus(running_interest ?? 0))}`}
          variant="h1"
          testID="lbl-locked-balance"
        />
      </Box>
      <LabelValue label={t('earn.locked.id.label')} value={position.earn_transaction_id} isAbleToCopyValue />
      <Separator />
      <LabelValue
        label={t('earn.locked.details.period.title', { days: period })}
        value={t(...countdown(position.due_date_at, position.remaining_hours))}
        isValueBold
      />
      <ProgressBar
        progress={elapsedPart(position)}
        backgroundStyle={{ backgroundColor: colors.canvasSecondary, height: 9 }}
        fillStyle={{ height: 9 }}
      />
      <Box flexDirection="row" justifyContent="space-between" mt="xs" mb="s">
        <Moment text={t('earn.locked.start.label')} date={formatDate(position.start_date_at, is_show_hour)} />
        <Moment text={t('earn.locked.end.label')} date={formatDate(position.due_date_at, is_show_hour)} isEnd />
      </Box>
      <Separator />
      <LabelValue
        label={t('earn.locked.interest_apr.label')}
        value={`${bn(position.percentage).toFormat()}%`}
        isValueBold
      />
      <LabelValue label={t('earn.locked.initial_balance')} value={write(asset_amount)} />
      <LabelValue label={t('earn.locked.details.ongoing_apr')} value={write(running_interest)} />
      <LabelValue
        label={t('earn.locked.total_interest')}
        value={write(expected_interest)}
        labelColor={colors.inkSuccess}
        isLabelColorMuted
      />
    </>
  );
}

/**
 * The end is aligned to the right, so that each date stands under its own end of the bar.
 */
const Moment = ({ text, date, isEnd = false }: { text: string; date: string; isEnd?: boolean }) => (
  <Box alignItems={isEnd ? 'flex-end' : 'flex-start'}>
    <Text variant="label12" color="inkTertiary">
      {text}
    </Text>
    <Text variant="label12">{date}</Text>
  </Box>
);

/** Lets the customer choose anew until the deposit ends. */
function Renewal({ position, transactionId }: { position: LockedEarnDetail; transactionId: string }) {
  const { t } = useCommonProps();
  const { asset_name, earn_transaction_id, rollover_options: current, rollover_options_types: options = [] } = position;
  // Undefined until the customer picks something. Until then the selection follows the saved
  // option, even when a refresh brings another one.
  const [chosen, setChosen] = useState<EarnLockedRollOverOptions>();
  // The button depends on this differing from `current`. With 'all' saved, picking 'principal'
  // shows it and picking 'all' again hides it. After a save it goes once the deposit itself
  // carries the new option. After a failure the choice is kept, so the button stays for another
  // try.
  const value = chosen ?? current;
  // The three values have separate uses: `earnTransactionId` names the deposit in the request,
  // while the currency and `transactionId` name the cached list and detail that the change makes
  // stale.
  const { mutate, isPending } = useMutateEarnLockedChangeRollOver({
    currencyGroup: asset_name,
    earnTransactionId: earn_transaction_id,
    transactionId,
  });
  // Sends `value` rather than `chosen`, whose type allows undefined.
  const save = () =>
    mutate(value, {
      // A callback given to `mutate` is skipped if the screen is gone before the answer comes.
      // Only the message belongs here; the cache is updated in the hook, which runs either way.
      onSuccess: () => void SnackbarService.show({ type: 'success', description: t('earn.locked.reinvest.snackbar') }),
    });
  return (
    <Box py="m" gap="m">
      <EarnLockedRollOverSelection options={options} value={value} onChange={setChosen} />
      {value !== current && (
        <Button variant="secondary" loading={isPending} onPress={save} testID="btn-save-renewal">
          {t('earn.locked.reinvest.button')}
        </Button>
      )}
    </Box>
  );
}
