/*
 * Lets the customer choose the bank account or e-wallet for a withdrawal, then opens the amount
 * page with that choice. During maintenance a notice takes the place of the whole list. Choosing
 * an account and adding one both pass the same identity check first. The flow, retail or Pro, is
 * handed to each following page, since they all depend on it.
 */
import { WalletLogoByCurrencyGroup } from 'modules/coins/public';
import { K_KYC_RENEWAL_PERMISSION_WITHDRAW, useEKYCRenewal } from 'modules/identity/public';
import { MaintenanceView } from 'modules/shared/maintenance/MaintenanceView';
import { useQueryMaintenanceModes } from 'modules/shared/maintenance/useQueryMaintenanceModes';
import { useCommonProps } from 'modules/shared/screen/useCommonProps';
import { useExplainBenefit } from 'modules/staking/public';
import { UserBankList } from 'modules/user/bank/public';
import { ScreenContainer } from 'packages/components';
import { HelpOutline } from 'packages/icons';
import { MarkedText, TouchableOpacity } from 'packages/tessel-ui';
import { freeWithdrawals } from './freeBenefit';
import { useQueryStakingBenefitFreeWithdrawalQuota } from './queries';
import { useOnboarding } from './useOnboarding';
import { useWithdrawHeader } from './useWithdrawHeader';

/** Where a withdrawal begins: which account the rupiah go to. */
export default function WithdrawScreenV2() {
  const { navigationService, route, t } = useCommonProps<'WithdrawScreenV2'>();
  const flow = route.params?.flow ?? 'retail';
  const { data: maintenance = [] } = useQueryMaintenanceModes({ queryKey: 'withdraw' });
  // The list defaults to empty, so the page counts as open until the maintenance query says
  // otherwise.
  const isResting = maintenance.length > 0;
  const { isPermissionGranted } = useEKYCRenewal();
  // Asked at the moment of the press and not on render, so merely opening the page doesn't trigger
  // it.
  const mayGoOn = () => isPermissionGranted(K_KYC_RENEWAL_PERMISSION_WITHDRAW);
  useWithdrawHeader();
  // Has to stay above the return for maintenance, since hooks must run in the same order on every
  // render. The flag keeps onboarding off meanwhile.
  useOnboarding(!isResting, flow);

  if (isResting) {
    return <MaintenanceView title={t('maintenance.withdraw.title')} description={t('maintenance.withdraw.label')} />;
  }
  return (
    <ScreenContainer safeAreaTop={false} testID="withdraw-screen">
      {flow === 'retail' && <RemainingFreeWithdrawalHeader />}
      <UserBankList
        headerText={t('withdraw.choose_destination.title')}
        additionalInfo="withdraw"
        onItemPress={(withdrawData) => {
          if (!mayGoOn()) return;
          const { type: withdrawType } = withdrawData;
          // The type is also passed on its own, because the amount page compares it to tell
          // e-wallets from banks.
          void navigationService.push('WithdrawAmountScreen', { flow, withdrawType, withdrawData });
        }}
        onNavigateToAddUserBankScreen={() => {
          if (!mayGoOn()) return;
          // Tells the add-account page where to return to, with the flow, so that a Pro withdrawal
          // doesn't come back as retail.
          const back = { goBackScreenKey: 'WithdrawScreenV2', goBackScreenParams: { flow } } as const;
          void navigationService.push('AddUserBankScreen', back);
        }}
      />
    </ScreenContainer>
  );
}

function RemainingFreeWithdrawalHeader() {
  const { colors } = useCommonProps();
  const quota = useQueryStakingBenefitFreeWithdrawalQuota();
  const explain = useExplainBenefit(freeWithdrawals(quota));
  // Stays away until the quota is known, and then shows even at zero, unlike the switch on the
  // confirmation page.
  if (!quota.data) return null;
  const { hasReachedMinimumTier, quota_left: value } = quota.data;
  return (
    <TouchableOpacity
      flexDirection="row"
      alignItems="center"
      gap="s"
      bg="canvasSecondary"
      px="m"
      py="s"
      onPress={explain}
      testID="btn-free-withdrawals"
    >
      <WalletLogoByCurrencyGroup currencyGroup="DVQ" width={20} height={20} />
      <MarkedText
        flex={1}
        i18nKey={hasReachedMinimumTier ? 'withdraw.quota_left.label' : 'withdraw.staking.label'}
        values={{ value }}
        marks={['plain', 'strong']}
        variant="label12"
      />
      <HelpOutline width={16} height={16} color={colors.inkTertiary} aria-hidden />
    </TouchableOpacity>
  );
}
