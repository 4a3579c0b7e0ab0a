/*
 * Follows one claim by its transaction id until it has succeeded or failed. The transaction is
 * loaded, then polled while it is unsettled, and its status picks one of three views: a spinner,
 * the success result, or a quieter result shared by pending and failed claims. Once settled,
 * polling stops and the money data is refreshed.
 */
import { useQueryClient } from '@tanstack/react-query';
import { getTransactionStatus, useQueryTransactionDetail } from 'modules/records/public';
import { useCommonProps } from 'modules/shared/screen/useCommonProps';
import { ScreenContainer } from 'packages/components';
import { LoadingCircle } from 'packages/components/loaders';
import { ResultScreen } from 'packages/components/screen/ResultScreen';
import { Claim } from 'packages/icons';
import { refreshMoney, usePoll } from 'packages/network';
import { Button, useTheme } from 'packages/tessel-ui';
import { useEffect } from 'react';

const POLL_MS = 3000;

/** What has become of a claim: the money is there, on its way, or won't come. */
export default function ReferralCommissionClaimProcessedScreen() {
  const { navigationService, route, t } = useCommonProps<'ReferralCommissionClaimProcessedScreen'>();
  const { colors } = useTheme();
  const { transactionId } = route.params;
  const client = useQueryClient();
  const { data: transaction, isLoading, refetch } = useQueryTransactionDetail({ transactionId });
  // Success is compared with the raw status, while failure goes through getTransactionStatus. A
  // status that is neither counts as pending.
  const hasArrived = transaction?.status === 'success';
  const hasFailed = getTransactionStatus(transaction?.status) === 'failed';
  const isSettled = hasArrived || hasFailed;
  // The last argument is either the interval or false. A loaded, unsettled transaction gives 3000;
  // an unknown or settled one gives false.
  usePoll(refetch, transaction !== undefined && !isSettled && POLL_MS);
  // Depends on the settled flag rather than on the transaction, so further refetches don't repeat
  // the refresh. It runs on mount too if the claim is settled by then, and for failed claims as
  // well as successful ones. It has to stay above the returns below, as hooks can't be skipped.
  useEffect(() => {
    if (isSettled) refreshMoney(client);
  }, [isSettled, client]);

  // Comes first, since a transaction that is still unknown would otherwise be shown as pending.
  if (isLoading) {
    return (
      <ScreenContainer alignItems="center" justifyContent="center">
        <LoadingCircle />
      </ScreenContainer>
    );
  }
  if (hasArrived) {
    return (
      <ResultScreen
        title={t('referral_v2.claim_success.title')}
        text={t('referral_v4.claim_success.desc')}
        testID="referral_commission_claim_processed"
      >
        <Button
          buttonColor="staticLight"
          textColor="staticDark"
          onPress={() => void navigationService.resetWithHomeScreen('WalletDetailScreen', { currencyGroup: 'IDR' })}
          testID="btn-commission-claim-confirmation-primary"
        >
          {t('referral_v2.claim_success.cta')}
        </Button>
      </ResultScreen>
    );
  }
  // Colour, title and text all hang on hasFailed and must change together. The transaction can be
  // undefined here, so its id is passed along with it.
  return (
    <ResultScreen
      isQuiet
      mark={<Claim width={64} height={64} color={colors[hasFailed ? 'alertDanger' : 'productPrimary']} aria-hidden />}
      title={t(hasFailed ? 'referral_v4.history.detail.commission_failed.label' : 'referral_v2.claim_pending.title')}
      text={t(hasFailed ? 'referral_v2.claim_failed.label' : 'referral_v2.claim_pending.label')}
      testID="referral_commission_claim_processed"
    >
      <Button
        onPress={() => void navigationService.replace('TransactionDetailScreen', { transaction, transactionId })}
        testID="btn-commission-claim-confirmation-primary"
      >
        {t('referral_v2.claim_pending.cta')}
      </Button>
    </ResultScreen>
  );
}
