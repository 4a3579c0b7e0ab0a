/*
 * Shows one row with the wallet that deposits go to, named from the default receive wallet query
 * and drawn through Figure, which holds that query's state.
 */
import { useQueryDefaultReceiveWallet } from 'modules/pro/shared/public';
import { Figure } from 'modules/shared/states/Figure';
import { useTranslation } from 'packages/i18n';
import { Box, Text } from 'packages/tessel-ui';
import type { BoxProps } from 'packages/tessel-ui/Box';

/** Names the wallet that the deposit will reach. */
export function DefaultWalletBox(props: BoxProps) {
  const { t } = useTranslation();
  const wallet = useQueryDefaultReceiveWallet();
  // The caller's props are spread last, so they win over the layout set here, spacing included.
  return (
    <Box flexDirection="row" justifyContent="space-between" gap="s" py="m" {...props}>
      <Text variant="label14" color="inkTertiary">
        {t('pro.deposit.v2.receiving_wallet.label')}
      </Text>
      <Figure of={wallet} variant="label14" fontFamily="Inter-SemiBold">
        {() => t(wallet.isPro ? 'pro.receive.pro_spot.label' : 'pro.receive.dovra.label')}
      </Figure>
    </Box>
  );
}
