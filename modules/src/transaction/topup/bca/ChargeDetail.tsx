/*
 * Shows an open deposit with a unique amount: the time left, the account, the exact amount and the
 * name it must come from. useCharge supplies both the charge and the seconds, and the customer's
 * name comes from the user's details. Once both are known, the instruction may be shown.
 * Cancelling runs from a bottom sheet back into this component, which tells useCharge about it and
 * leaves the screen when it succeeds.
 */
import { timerFormatWithHours } from 'modules/shared/controls/timerFormat';
import { useGiveWay } from 'modules/shared/screen/useGiveWay';
import { useQueryUserDetail } from 'packages/account';
import { Section } from 'packages/components/states/Section';
import { useTranslation } from 'packages/i18n';
import { AlertFilled } from 'packages/icons';
import { BottomSheetService, Box, Button, Text, useTheme } from 'packages/tessel-ui';
import { useState } from 'react';
import { TransferCard } from '../bank/BankPage';
import { TransferRow, Value } from '../bank/TransferRow';
import type { DepositChannel } from '../channels/api';
import { DefaultWalletBox } from '../settings/DefaultWalletBox';
import { Attention } from './Attention';
import { CancelDepositBottomSheet } from './CancelDepositBottomSheet';
import { useMutateCancelDepositBCA } from './queries';
import { UniqueAmount } from './UniqueAmount';
import { inRupiah, useCharge } from './useCharge';
import { useShowInstructionOnce } from './useShowInstructionOnce';

/** A deposit that BCA waits for: exactly this amount, in the customer's own name, in time. */
export function ChargeDetail({ channel, bankID }: { channel: DepositChannel; bankID: string }) {
  const { t } = useTranslation();
  const giveWay = useGiveWay();
  // Shared with useCharge, so that it can tell a charge the customer is cancelling from one that
  // ends by itself.
  const [isBeingCancelled, setIsBeingCancelled] = useState(false);
  const charge = useCharge({ logoUrl: channel.bank.logo, isBeingCancelled });
  const { data: user } = useQueryUserDetail();
  const { press: cancel } = useMutateCancelDepositBCA();
  // Empty both while the user loads and for a user without kyc_data, so it can't tell whether
  // loading is over. The condition below therefore looks at the user itself.
  const fullNameUser = user?.kyc_data?.full_name ?? '';
  const amount = charge.data && inRupiah(charge.data);
  useShowInstructionOnce(amount !== undefined && user !== undefined, { transferAmount: amount ?? '', fullNameUser });

  // The order matters. The flag is set before the request, so useCharge knows of it while the
  // exchange answers. The sheet closes whatever the answer, and before the screen gives way. The
  // flag stays true only after "done"; otherwise it goes back to false and the customer stays
  // here.
  const handleCancelDeposit = async (close: () => void) => {
    setIsBeingCancelled(true);
    const { is } = await cancel(bankID);
    close();
    setIsBeingCancelled(is === 'done');
    if (is === 'done') giveWay('TopupScreenV2');
  };
  // The amount is copied as bare digits, such as 50123, while the row shows it through inRupiah.
  // The name has no copy button, because it is there to compare with the sender's account and
  // isn't typed in.
  return (
    <Section of={charge}>
      {(open) => (
        <>
          <TransferCard>
            <Box flexDirection="row" justifyContent="space-between" py="s">
              <Text variant="label14">{t('deposit.\u200bcountdown.label')}</Text>
              <Text variant="label14" fontFamily="Inter-SemiBold" testID="lbl-time-left">
                {timerFormatWithHours(charge.seconds)}
              </Text>
            </Box>
            <TransferRow label={t('deposit.bca.bank_account.title')} copies={channel.account_number} bankID={bankID}>
              <Value>{channel.account_number}</Value>
              <Text variant="label14">{channel.account_name}</Text>
            </TransferRow>
            <TransferRow
              label={t('history.\u200bdetail.\u200btransfer_amount.\u200blabel')}
              copies={String(open.amount)}
              bankID={bankID}
            >
              <UniqueAmount>{inRupiah(open)}</UniqueAmount>
              <Warning>{t('deposit.bca.matching.amount.label')}</Warning>
            </TransferRow>
            <TransferRow label={t('deposit.bca.matching.naming.title')}>
              <Value>{fullNameUser}</Value>
              <Warning>{t('deposit.bca.matching.naming.label')}</Warning>
            </TransferRow>
          </TransferCard>
          <DefaultWalletBox />
          <Button
            variant="text-button"
            textColor="inkDanger"
            onPress={() =>
              void BottomSheetService.show({
                // The sheet gets the handler itself and hands its own close back to it.
                renderContent: ({ close }) => <CancelDepositBottomSheet {...{ close, handleCancelDeposit }} />,
              })
            }
          >
            {t('deposit.bank_transfer.cancel.bottom_sheet.title')}
          </Button>
          <Attention />
        </>
      )}
    </Section>
  );
}

/**
 * The text takes the rest of the row, so a long warning wraps beside the icon.
 */
function Warning({ children }: { children: string }) {
  const { colors } = useTheme();
  return (
    <Box flexDirection="row" alignItems="center" gap="xxxs">
      <AlertFilled width={12} height={12} color={colors.inkWarning} aria-hidden />
      <Text flex={1} variant="label12" color="inkWarning">
        {children}
      </Text>
    </Box>
  );
}
