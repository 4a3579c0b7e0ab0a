/*
 * Shows the estimated network fee of a dapp's transaction, in the coin of the network and in
 * rupiah. All values come ready from the preview; this row only formats them.
 */
import { coinText, rupiahText } from 'modules/web3-wallet/core/public';
import { useTranslation } from 'packages/i18n';
import { Car } from 'packages/icons';
import { Box, Text, useTheme } from 'packages/tessel-ui';
import type { Preview } from '../signing/work';

/** What the network takes for it. Nobody chooses the speed of a dapp's transaction. */
export function FeeRow({ fee: { symbol, amount, rupiah, isMedium } }: { fee: Preview['fee'] }) {
  // `isMedium` adds the speed label and changes no amount. Both sums carry a "~" because they are
  // estimates.
  const { t } = useTranslation();
  const { colors } = useTheme();
  return (
    <Box flexDirection="row" alignItems="center" gap="s">
      <Box flex={1}>
        <Text color="inkSecondary">{t('web3.transact.bottom_sheet.fee.label')}</Text>
        {isMedium && (
          <Box flexDirection="row" alignItems="center" gap="xxxs">
            <Car width={16} height={16} color={colors.inkTertiary} aria-hidden />
            <Text variant="label12" color="inkTertiary">
              Medium
            </Text>
          </Box>
        )}
      </Box>
      <Box alignItems="flex-end">
        <Text fontFamily="Inter-Medium">{`~ ${coinText(symbol, amount)}`}</Text>
        <Text variant="label12" color="inkTertiary">{`~ ${rupiahText(rupiah)}`}</Text>
      </Box>
    </Box>
  );
}
