import { useQueryMaintenanceModes } from 'modules/shared/maintenance/useQueryMaintenanceModes';
import { useTranslation } from 'packages/i18n';
import { Box, Cell, Image, SnackbarService, Text } from 'packages/tessel-ui';
import { K_BANK_VERIFICATION_STATUS_REJECTED, K_WITHDRAW_TYPE_BANK, type Payout } from './api';
import { useProvider } from './queries';
import { useExplainRejection } from './useDeletePayout';

type Props = {
  payout: Payout;
  onPress?: (payout: Payout) => void;
  /** Nothing is sent to it now, so that it can be chosen while its bank rests. */
  isOnlyNamed?: boolean;
};

/** An account that rupiah can go to, and whether it can be used right now. */
export function PayoutCard({ payout, onPress, isOnlyNamed }: Props) {
  const { t } = useTranslation();
  const { type, bank_id, account_number, verification_status: status } = payout;
  const provider = useProvider(payout);
  const { data: maintenance = [] } = useQueryMaintenanceModes({
    queryKey: provider && !isOnlyNamed ? `withdraw.${provider.bank_id}` : '',
  });
  const explain = useExplainRejection();
  const isResting = maintenance.length > 0;
  const isPending = status === 'pending';
  const isRejected = status === K_BANK_VERIFICATION_STATUS_REJECTED;
  const state = isRejected
    ? 'withdraw.label.verification_rejected'
    : isPending
      ? 'withdraw.label.verification_progress'
      : isResting && 'withdraw.ewallet.maintenance.label';

  const press = () => {
    if (isResting) return;
    if (isPending) void SnackbarService.show({ description: t('withdraw.add_destination.verified.snackbar') });
    else if (isRejected) explain(payout, provider?.name ?? '');
    else onPress?.({ ...payout, logo: provider?.logo });
  };
  const isOff = isPending || isResting;
  return (
    <Cell
      icon={provider?.logo ? <Image source={provider.logo} width={32} height={32} borderRadius="xs" /> : undefined}
      title={provider?.name ?? t('loading.general')}
      description={type === K_WITHDRAW_TYPE_BANK ? account_number : `+${account_number}`}
      value={
        state && (
          <Box bg={isRejected ? 'subduedDanger' : 'canvasSecondary'} borderRadius="xxs" px="xs" py="xxxs">
            <Text variant="label12" color={isRejected ? 'inkDanger' : 'inkSecondary'} testID="lbl-status-bank">
              {t(state)}
            </Text>
          </Box>
        )
      }
      // It looks and reads disabled, and a press says why.
      accessibilityState={{ disabled: isOff }}
      opacity={isOff ? 0.6 : 1}
      // Where nothing is chosen, a press still tells of the exchange's decision.
      onPress={onPress || isPending || isRejected ? press : undefined}
      testIDProps={{ cell: `card-${type === K_WITHDRAW_TYPE_BANK ? 'bank' : 'ewallet'}-${bank_id}` }}
    />
  );
}
