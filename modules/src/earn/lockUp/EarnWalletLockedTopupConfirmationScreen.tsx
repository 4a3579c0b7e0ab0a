/*
 * Fetches a preview for the amount, asset and period in the route, shows its terms and lets the
 * customer lock the amount. The customer picks what happens at the end of the period and ticks two
 * boxes before the button works. The press sends the preview itself along with that choice, so
 * what is locked is what was shown. If the exchange refuses, the preview is fetched again and the
 * button stays busy until the answer is there. On success the customer goes on to the success
 * screen.
 */
import { useNavigation } from '@react-navigation/native';
import { FormattedBalanceText } from 'modules/coins/public';
import { SimpleCheckbox } from 'modules/shared/controls/SimpleCheckbox';
import { LabelValue } from 'modules/shared/rows/LabelValue';
import { useCommonProps } from 'modules/shared/screen/useCommonProps';
import { BasicErrorView } from 'modules/shared/states/BasicErrorView';
import { openWebViewScreen, ScreenContainer } from 'packages/components';
import { LoadingCircle } from 'packages/components/loaders';
import { StyledScrollView } from 'packages/components/screen/themedLists';
import { Section } from 'packages/components/states/Section';
import { K_LINK_LOCKED_EARN_TNC } from 'packages/config/constants';
import { Box, Button, MarkedText, Separator, Text, useNavigationHeader } from 'packages/tessel-ui';
import { bn } from 'packages/utils/bn';
import { useState } from 'react';
import type { EarnLockedRollOverOptions, LockedEarnDepositPreview } from '../api';
import { useQueryEarnLockedDeposit } from '../balances';
import { formatDate } from '../formatDate';
import { EarnLockedRollOverSelection } from '../locked/EarnLockedRollOverSelection';
import { useMutateEarnLockedDeposit } from '../moves';

/** Shows on which terms the exchange would lock an amount, and locks it. */
export default function EarnWalletLockedTopupConfirmationScreen() {
  const { route, t } = useCommonProps<'EarnWalletLockedTopupConfirmationScreen'>();
  const { amount, currencyGroup, period } = route.params;
  // Owned here and not in the confirmation below, because this query also has to be run again
  // after a refusal. Its isFetching covers such a later fetch too, when there is already a preview
  // to show.
  const preview = useQueryEarnLockedDeposit({ asset_amount: amount, currencyGroup, period });
  useNavigationHeader({ navigation: useNavigation(), title: t('earn.locked.confirmation.header') });
  return (
    <ScreenContainer safeAreaTop={false}>
      <Section
        of={preview}
        loading={<LoadingCircle style={{ flex: 1 }} />}
        failed={(retry) => <BasicErrorView retry={retry} />}
      >
        {(known) => (
          <Confirmation
            preview={known}
            currencyGroup={currencyGroup}
            isAskedAnew={preview.isFetching}
            askAnew={() => void preview.refetch()}
          />
        )}
      </Section>
    </ScreenContainer>
  );
}

/**
 * What both the form and the table of terms need: the quoted terms, and the asset they are for.
 */
type Props = { preview: LockedEarnDepositPreview; currencyGroup: string };

type ConfirmationProps = Props & {
  /** Other terms may be on their way: nobody agrees to these meanwhile. */
  isAskedAnew: boolean;
  /**
   * Fetches the preview again for the same amount, asset and period.
   */
  askAnew: () => void;
};

/**
 * Holds the choices of the customer and sends them. The button waits for both boxes, and shows
 * itself as loading while a lock is being sent or a preview is being fetched.
 */
function Confirmation({ preview, currencyGroup, isAskedAnew, askAnew }: ConfirmationProps) {
  const { i18n, navigationService, t } = useCommonProps();
  // The two boxes start unticked and do nothing but enable the button; neither value is sent to
  // the exchange.
  const [knowsPeriod, setKnowsPeriod] = useState(false);
  const [acceptsTerms, setAcceptsTerms] = useState(false);
  // The options set the first choice: with 'none' among them it is 'none', otherwise the first in
  // the list, and an empty list gives 'none' as well. This is worked out on the first render, so a
  // preview fetched later does not change what the customer picked.
  const options = preview.rollover_options_types;
  // Where the exchange insists on a renewal, "none" would be refused.
  const [rolloverOptions, setRolloverOptions] = useState<EarnLockedRollOverOptions>(
    options.includes('none') ? 'none' : (options[0] ?? 'none'),
  );
  const { press, isBusy } = useMutateEarnLockedDeposit();
  // Sends the preview as it is on the screen at the time of the press, together with the renewal
  // picked.
  const lock = async () => {
    const outcome = await press({ currencyGroup, preview, rolloverOptions });
    // A refusal may mean that the terms have moved on, so they are asked for again and the
    // customer stays here to look at them.
    if (outcome.is === 'refused') askAnew();
    // Any outcome but 'done' ends here, including a refusal, so the success screen is not reached
    // unless the lock went through.
    if (outcome.is !== 'done') return;
    // The amount comes from the preview and not from the route, so the success screen names the
    // amount that was quoted and sent. It is turned into a string for the route param.
    void navigationService.resetWithHomeScreen('EarnWalletTopupSuccessScreen', {
      amount: String(preview.asset_amount),
      currencyGroup,
      isLocked: true,
    });
  };
  // Opens the terms in the language of the app. It is handed to the second mark of the checkbox
  // label, so that part of the text can be pressed.
  const openTerms = () => void openWebViewScreen(K_LINK_LOCKED_EARN_TNC[i18n.language], t('earn.tnc.title'));
  return (
    <>
      <StyledScrollView px="m" contentContainerStyle={{ flexGrow: 1, paddingBottom: 16 }}>
        <Terms preview={preview} currencyGroup={currencyGroup} />
        <EarnLockedRollOverSelection options={options} value={rolloverOptions} onChange={setRolloverOptions} />
        <Box flexGrow={1} minHeight={16} />
        <Box bg="subduedProduct" borderRadius="s" px="m" py="xs">
          <SimpleCheckbox
            value={knowsPeriod}
            onChange={setKnowsPeriod}
            label={t('earn.locked.check1.label')}
            testID="btn-knows-period"
          />
          <SimpleCheckbox
            value={acceptsTerms}
            onChange={setAcceptsTerms}
            label={<MarkedText i18nKey="earn.locked.check2.label" marks={['plain', openTerms]} />}
            testID="btn-accepts-terms"
          />
        </Box>
      </StyledScrollView>
      <Button
        containerProps={{ mx: 'm', my: 's' }}
        disabled={!knowsPeriod || !acceptsTerms}
        loading={isBusy || isAskedAnew}
        onPress={() => void lock()}
        testID="btn-lock"
      >
        {t('earn.locked.confirmation.lock.cta')}
      </Button>
    </>
  );
}

/**
 * Lists the preview and calculates nothing: dates, rate and expected interest are the figures of
 * the exchange, not the estimate made on the form before.
 */
function Terms({ preview, currencyGroup }: Props) {
  const { colors, t } = useCommonProps();
  // The preview's is_show_hour goes to both dates, so start and end are written in the same way.
  const { asset_amount, period, start_date_at, due_date_at, is_show_hour, percentage, expected_interest } = preview;
  return (
    <>
      <Box alignItems="center" py="l">
        <Text color="inkTertiary">{t('earn.locked.lock.label')}</Text>
        <FormattedBalanceText
          variant="h1"
          value={String(asset_amount)}
          prefix={currencyGroup}
          numberOfLines={1}
          adjustsFontSizeToFit
          testID="lbl-lock-amount"
        />
      </Box>
      <LabelValue label={t('earn.locked.period.label')} value={t('earn.locked.period.value.label', { days: period })} />
      <Separator />
      <LabelValue label={t('earn.locked.start.label')} value={formatDate(start_date_at, is_show_hour)} />
      <LabelValue label={t('earn.locked.end.label')} value={formatDate(due_date_at, is_show_hour)} />
      <Separator />
      <LabelValue label={t('earn.locked.apr.label')} value={`${bn(percentage).toFormat()}%`} isValueBold />
      <Box mb="m">
        <LabelValue
          label={t('earn.estimated_apr.label')}
          value={`${currencyGroup} ${bn(expected_interest).toFormat()}`}
          labelColor={colors.inkSuccess}
          isLabelColorMuted
          isValueBold
        />
      </Box>
    </>
  );
}
