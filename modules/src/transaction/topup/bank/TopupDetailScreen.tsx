/*
 * Shows how to pay in at the bank named by the route. The customer's channels are searched for
 * that bank, and the type of the channel found decides between a charge with a unique amount and a
 * plain account to transfer to. If there is no channel, an error card takes the place of the
 * details, while the bank's name and instructions come from the general list.
 */
import { RowShapes } from 'modules/shared/rows/RowShapes';
import { useCommonProps } from 'modules/shared/screen/useCommonProps';
import { useQueryBanks } from 'modules/user/bank/public';
import { Section } from 'packages/components/states/Section';
import { formatNumber } from 'packages/utils/formatAmount';
import { useCallback } from 'react';
import { ChargeDetail } from '../bca/ChargeDetail';
import type { DepositChannel } from '../channels/api';
import { ChannelErrorCard } from '../channels/ChannelErrorCard';
import { K_DEFAULT_FALLBACK_BANK_ID, K_TYPE_BANK_UNIQUE_AMOUNT_DEPOSIT } from '../channels/channels';
import { useQueryTopupBanks } from '../channels/queries';
import { SecureBadge } from '../channels/SecureBadge';
import { instructionPage } from '../instructions/instructionPage';
import { TopupInstructionSection } from '../instructions/TopupInstructionSection';
import { DefaultWalletBox } from '../settings/DefaultWalletBox';
import { useQueryMinimumDeposit } from '../settings/queries';
import { AccountName } from './AccountName';
import { BankPage, TransferCard } from './BankPage';
import { TransferRow } from './TransferRow';

/** Where to transfer rupiah to at one bank. */
export default function TopupDetailScreen() {
  const { i18n, route } = useCommonProps<'TopupDetailScreen'>();
  // Opened without a bank, the screen shows the default one.
  const bankID = route.params?.bankID ?? K_DEFAULT_FALLBACK_BANK_ID;
  // The selector gives null for "loaded, but no such channel", which differs from undefined for
  // "not known yet"; the query for the banks below depends on that. Ids are compared in capitals,
  // so "bca" from a route finds "BCA". useCallback keeps the selector the same between renders
  // until bankID changes.
  const own = useQueryTopupBanks(
    useCallback(
      (channels: DepositChannel[]) => channels.find(({ bank_id }) => bank_id === bankID.toUpperCase()) ?? null,
      [bankID],
    ),
  );
  // Without a channel of their own, customers still see which bank this is, and how to pay from there.
  const { data: banks } = useQueryBanks({ enabled: own.data === null });
  // The channel's own bank comes first. Until either source has an answer this is undefined, so
  // the title is blank and the instructions are left out.
  const bank = own.data?.bank ?? banks?.find(({ bank_id }) => bank_id === bankID.toUpperCase());
  return (
    <BankPage name={bank?.name ?? ''} logoUrl={bank?.logo ?? ''}>
      <Section of={own} loading={<RowShapes length={3} />} empty={<ChannelErrorCard style={{ marginTop: 16 }} />}>
        {(channel) =>
          channel?.type === K_TYPE_BANK_UNIQUE_AMOUNT_DEPOSIT ? (
            <ChargeDetail channel={channel} bankID={bankID} />
          ) : (
            channel && <VirtualAccount channel={channel} bankID={bankID} />
          )
        }
      </Section>
      {bank && <TopupInstructionSection uri={instructionPage(bank.deposit_instruction_url, i18n.language)} />}
    </BankPage>
  );
}

/**
 * An account without a fixed amount: the customer chooses how much to send, from the minimum up.
 * Only the account number can be copied.
 */
function VirtualAccount({ channel, bankID }: { channel: DepositChannel; bankID: string }) {
  const { t } = useCommonProps();
  const minimum = useQueryMinimumDeposit(bankID);
  return (
    <>
      <TransferCard>
        <TransferRow label={t('deposit.instruction.label.minimum_amount')} value={`Rp ${formatNumber(minimum)}`} />
        <TransferRow
          label={t('deposit.bank_transfer.instruction.account_number')}
          copies={channel.account_number}
          bankID={bankID}
          value={channel.account_number}
        />
        <AccountName label={t('deposit.instruction.label.account_name')}>{channel.account_name}</AccountName>
      </TransferCard>
      <DefaultWalletBox />
      <SecureBadge />
    </>
  );
}
