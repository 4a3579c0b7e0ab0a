/*
 * Shows the account for a transfer from another bank, with the minimum, bank name, bank code,
 * number and account name as rows in one card. All of them but the minimum come from the interbank
 * channel; the minimum is queried by that channel's bank id. If the channel is missing, only the
 * card is replaced by an error, and the notes around it stay.
 */
import { useCommonProps } from 'modules/shared/screen/useCommonProps';
import { Section } from 'packages/components/states/Section';
import { Help } from 'packages/icons';
import { Box, Text, useTheme } from 'packages/tessel-ui';
import { formatNumber } from 'packages/utils/formatAmount';
import { ChannelErrorCard } from '../channels/ChannelErrorCard';
import { K_LOGO_INTERBANK_URL } from '../channels/guestChannels';
import { useQueryTopupInterbankBank } from '../channels/queries';
import { SecureBadge } from '../channels/SecureBadge';
import { DefaultWalletBox } from '../settings/DefaultWalletBox';
import { useQueryMinimumDeposit } from '../settings/queries';
import { AccountName } from './AccountName';
import { BankPage, TransferCard } from './BankPage';
import { TransferRow } from './TransferRow';

/** A transfer from any other bank to the customer's own account with us. */
export default function TopupInterBankScreen() {
  const { route, t } = useCommonProps<'TopupInterBankScreen'>();
  const { colors } = useTheme();
  const interbank = useQueryTopupInterbankBank();
  // The channel has to load first to give the bank id. Until then the query gets an empty id, and
  // it gets the real one on the render after the channel arrives.
  const minimum = useQueryMinimumDeposit(interbank.data?.bank_id ?? '');
  // The isBCA parameter changes nothing but the logo. With it, the logo is that of the channel's
  // bank and is left out until the channel is known; without it, the general interbank logo shows
  // at once.
  const logoUrl = route.params?.isBCA ? (interbank.data?.bank.logo ?? '') : K_LOGO_INTERBANK_URL;
  // The fee notice appears twice, as the note under the heading and in the box below the card. The
  // account number is copied without a bankID, so the tracking event for it carries no bank.
  return (
    <BankPage
      name={t('deposit.card_button.transfer_bank')}
      logoUrl={logoUrl}
      note={t('deposit.bank_transfer.fee_notice')}
    >
      <Section of={interbank} empty={<ChannelErrorCard style={{ marginTop: 16 }} />}>
        {(channel) =>
          channel && (
            <TransferCard>
              <TransferRow
                label={t('deposit.instruction.label.minimum_amount')}
                value={`Rp ${formatNumber(minimum)}`}
              />
              <TransferRow label={t('deposit.bank_transfer.instruction.bank_name')} value={channel.bank_id} />
              <TransferRow label={t('deposit.bank_transfer.instruction.bank_code')} value={channel.bank.atm_bersama} />
              <TransferRow
                label={t('deposit.bank_transfer.instruction.account_number')}
                copies={channel.account_number}
                value={channel.account_number}
              />
              <AccountName label={t('deposit.bank_transfer.instruction.account_name')}>
                {channel.account_name}
              </AccountName>
            </TransferCard>
          )
        }
      </Section>
      <DefaultWalletBox />
      <Box flexDirection="row" alignItems="center" gap="xs" bg="canvasStain" borderRadius="s" p="s">
        <Help width={16} height={16} color={colors.productPrimary} aria-hidden />
        <Text flex={1} variant="label12" color="inkPrimary">
          {t('deposit.bank_transfer.fee_notice')}
        </Text>
      </Box>
      <SecureBadge />
    </BankPage>
  );
}
