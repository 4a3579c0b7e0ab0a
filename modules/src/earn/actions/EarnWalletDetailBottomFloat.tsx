/*
 * Renders the bar at the foot of an earn page: a top-up button, a withdraw button for flexible
 * earn, or a maintenance notice in place of both. Each button decides on a press by its own
 * balance, the wallet's for topping up and the earn balance for withdrawing. Where a top-up leads
 * is left to the caller's two callbacks, while the withdrawal is handled here.
 */
import { useOnceKnown, useQueryBalanceWallet } from 'modules/coins/public';
import { K_MAX_DP_WALLET } from 'packages/config/constants';
import { useTranslation } from 'packages/i18n';
import { navigationService } from 'packages/navigation';
import { Box, Button, SnackbarService, Text } from 'packages/tessel-ui';
import { bn } from 'packages/utils/bn';
import { useQueryEarnBalances } from '../balances';

type Props = {
  ctaText: string;
  currencyGroup: string;
  /** Whether it can be taken out too. */
  isFlexiEarn?: boolean;
  /** Stands in place of the buttons. */
  maintenance?: { title: string; text: string };
  /**
   * Called only when the wallet's amount is still above zero at the given precision. With 2
   * decimals, 0.004 becomes 0 and leads to onZeroBalancePress instead, while 0.01 leads here.
   */
  onNavigateToTopupPage: () => void;
  /** For who has nothing of the asset. */
  onZeroBalancePress: () => void;
  /** Decimals that an amount of the asset may have. */
  precision?: number;
  testID: string;
};

/** What can be done on one side of an asset's earn page. */
export function EarnWalletDetailBottomFloat({
  ctaText,
  currencyGroup,
  isFlexiEarn = false,
  maintenance,
  onNavigateToTopupPage,
  onZeroBalancePress,
  precision = K_MAX_DP_WALLET,
  testID,
}: Props) {
  // Asked for even during maintenance, because a hook can't be skipped between renders.
  const balance = useOnceKnown(useQueryBalanceWallet({ currencyGroup }));
  return (
    <Box px="m" py="s" bg="canvasPrimary" borderTopWidth={1} borderColor="outline">
      {maintenance ? (
        <Box alignItems="center" gap="xxxs">
          <Text fontFamily="Inter-SemiBold" textAlign="center">
            {maintenance.title}
          </Text>
          <Text variant="label12" color="inkSecondary" textAlign="center">
            {maintenance.text}
          </Text>
        </Box>
      ) : (
        <Box flexDirection="row" gap="s">
          <Button
            containerProps={{ flex: 1 }}
            loading={balance.isLoading}
            onPress={() =>
              balance.run(({ amount }) =>
                bn(amount).dp(precision).gt(0) ? onNavigateToTopupPage() : onZeroBalancePress(),
              )
            }
            testID={testID}
          >
            {ctaText}
          </Button>
          {isFlexiEarn && <WithdrawButton currencyGroup={currencyGroup} />}
        </Box>
      )}
    </Box>
  );
}

/**
 * A component of its own, so that the earn balance is asked for only where withdrawing is offered.
 */
function WithdrawButton({ currencyGroup }: { currencyGroup: string }) {
  const { t } = useTranslation();
  // A total that is missing counts as 0 and brings up the message. Unlike the top-up, nothing is
  // rounded here, so any amount above zero opens the withdrawal page.
  const inEarn = useOnceKnown(useQueryEarnBalances(currencyGroup));
  return (
    <Button
      variant="secondary"
      containerProps={{ flex: 1 }}
      loading={inEarn.isLoading}
      onPress={() =>
        inEarn.run(({ total_balance }) =>
          bn(total_balance ?? 0).gt(0)
            ? void navigationService.push('EarnWalletWithdrawScreen', { currencyGroup })
            : void SnackbarService.show({ description: t('earn.snackbar.no_balance') }),
        )
      }
      testID="btn-earn-withdraw"
    >
      {t('wallet_card.button.withdraw')}
    </Button>
  );
}
