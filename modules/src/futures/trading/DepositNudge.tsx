/*
 * Draws a bar with one line of text and a button that leads to adding funds. Whether it shows at
 * all is decided by usePerpsDepositNudge; no balance is looked at here. PerpsTradeScreen puts it
 * after the market, so it stays outside the part that scrolls.
 */
import { useFundManagement } from 'modules/pro/core/public';
import { useTranslation } from 'packages/i18n';
import { DovraProFutures } from 'packages/icons/DovraProFutures';
import { Box, Button, Text, useTheme } from 'packages/tessel-ui';
import { usePerpsDepositNudge } from '../guard/usePerpsDepositNudge';

/** At the bottom of the page of a customer who may trade futures, and has nothing there to do it with. */
export function DepositNudge() {
  const { t } = useTranslation();
  const { colors } = useTheme();
  const { navigateToTransferAssetFromPerps } = useFundManagement();
  // The hook runs in every render, as nothing returns before it. Any further hook must also stand
  // above this line, or the order of hooks would change when the bar comes and goes.
  if (!usePerpsDepositNudge()) return null;
  return (
    <Box
      flexDirection="row"
      alignItems="center"
      gap="s"
      px="m"
      py="xs"
      bg="canvasPrimary"
      borderTopWidth={1}
      borderColor="borderSecondary"
    >
      <DovraProFutures width={24} height={24} color={colors.inkPrimary} aria-hidden />
      <Text variant="label12" fontFamily="Inter-SemiBold" flex={1}>
        {t('pro.futures.wallet.deposit_nudge.banner.desc')}
      </Text>
      <Button height={36} px="s" textProps={{ variant: 'label12' }} onPress={navigateToTransferAssetFromPerps}>
        {t('pro.futures.wallet.add_funds.cta')}
      </Button>
    </Box>
  );
}
