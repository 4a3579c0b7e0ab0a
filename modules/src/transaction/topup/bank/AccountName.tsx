/*
 * Shows the account name of a transfer as a shared prefix followed by the customer's own part,
 * which is set off by a shimmer. A warning below asks the customer to check it.
 */
import { Shimmer } from 'modules/shared/cards/Shimmer';
import { useTranslation } from 'packages/i18n';
import { Box, Text } from 'packages/tessel-ui';
import { splitAccountName } from '../settings/splitAccountName';
import { TransferRow, Value } from './TransferRow';

/** Our account's name begins alike for everybody: what follows must be the customer's own. */
export function AccountName({ label, children }: { label: string; children: string | undefined }) {
  const { t } = useTranslation();
  // Both parts stay in one wrapping row, so a long name continues on the next line.
  const [prefix, own] = splitAccountName(children);
  return (
    <TransferRow label={label}>
      <Box flexDirection="row" flexWrap="wrap">
        <Value>{prefix}</Value>
        <Shimmer maxWidth="100%">
          <Value>{own}</Value>
        </Shimmer>
      </Box>
      <Text variant="label12" fontFamily="Inter-Medium" color="inkWarning">
        {t('deposit.bank_transfer.instruction.account_name.disc')}
      </Text>
    </TransferRow>
  );
}
