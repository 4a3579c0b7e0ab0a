/*
 * Draws the row that names the network of a transfer. A transfer between customers gets the Dovra
 * logo and name, any other the logo and name of the chain found by the party's currency. If
 * neither applies, there is no row.
 */
import { NetworkLogo, useQueryWalletChild } from 'modules/coins/public';
import type { TransactionParty, TransactionRecord } from 'modules/records/public';
import { getIsInternalTransfer } from 'modules/records/public';
import { LabelValue } from 'modules/shared/rows/LabelValue';
import { DovraLogoIcon } from 'packages/components/loaders';
import { useTranslation } from 'packages/i18n';
import { Box, Text } from 'packages/tessel-ui';

type Props = { transaction: TransactionRecord; party: TransactionParty | undefined };

/** The way that crypto took: a chain, or none between two customers. */
export function NetworkRow({ transaction, party }: Props) {
  const { t } = useTranslation();
  const network = useQueryWalletChild({ tokenSymbol: party?.currency });
  // Goes before the chain. The search knows only the currency, so it can find a chain even for a
  // transfer that took none.
  const isInternal = getIsInternalTransfer(transaction);
  // Also keeps the row away while no chain has been found. The non-null assertion on network below
  // rests on this line: whoever gets past it without being internal has a network.
  if (!isInternal && !network) return null;
  return (
    <LabelValue
      label={t('history.detail.label.network')}
      value={
        <Box flexDirection="row" alignItems="center" justifyContent="flex-end" gap="xs">
          {isInternal ? (
            <Box
              width={20}
              height={20}
              borderRadius="xxs"
              alignItems="center"
              justifyContent="center"
              bg="staticLight"
              aria-hidden
            >
              <DovraLogoIcon width={14} height={14} />
            </Box>
          ) : (
            <NetworkLogo network={network!} />
          )}
          <Text flexShrink={1}>{isInternal ? t('send.header.dovra') : network?.blockchainName}</Text>
        </Box>
      }
    />
  );
}
