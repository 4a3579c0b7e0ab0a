/*
 * Offers to bring a token in from the customer's wallet at the exchange. The matching wallet there
 * decides whether the section shows and whether its cell can be pressed. The balance is asked for
 * on the press, and decides between a message and the way to the transfer.
 */
import type { W3WToken } from 'modules/web3-wallet/core/public';
import { useTranslation } from 'packages/i18n';
import { Switch } from 'packages/icons/Switch';
import { useAsk } from 'packages/network';
import { Box, Cell, Text, useTheme } from 'packages/tessel-ui';
import { useQueryRetailWalletBalance, useQueryUserRetailWallet } from '../topup/retailTokens';
import { getIsZeroBalance, tellTopUpNotEnough, useTopUpNavigationHelper } from '../topup/useTopUpNavigationHelper';

/** The same token at the exchange can come from there; nothing stands here where there is none. */
export function ReceiveFromRetailSection({ token }: { token: W3WToken }) {
  const { t } = useTranslation();
  const { colors } = useTheme();
  const { data: own } = useQueryUserRetailWallet(token);
  const balance = useQueryRetailWalletBalance(token.symbol);
  const askBalance = useAsk(balance, () => t('general.error.failed_to_load_balance.snackbar'));
  const { navigateTopUpFromRetail } = useTopUpNavigationHelper();
  // Has to stay below the hooks: React needs them called in the same order on each render, with or
  // without a wallet.
  if (!own) return null;
  const topUp = async () => {
    // No amount is not the same as an amount of zero: undefined ends it here, zero brings the
    // message, and 5 would go on to the transfer. There the chain type is spread in last, so the
    // token's own wins over one in the wallet's fields.
    const amount = await askBalance();
    if (amount === undefined) return;
    if (getIsZeroBalance(amount)) tellTopUpNotEnough(token.symbol);
    else navigateTopUpFromRetail({ ...own, chainType: token.blockchain.chain_type });
  };
  return (
    <Box mt="xl">
      <Text variant="label16" fontFamily="Inter-SemiBold" mb="s" accessibilityRole="header">
        {t('web3.receive.topup.title')}
      </Text>
      <Box borderWidth={1} borderColor="outline" borderRadius="m" overflow="hidden">
        <Cell
          variant="cell-24"
          icon={<Switch color={colors.productPrimary} aria-hidden />}
          title={t('web3.receive.topup.transfer.title', { exchange: 'Dovra' })}
          description={own.isClosed ? 'Maintenance' : t('web3.receive.topup.transfer.desc', { exchange: 'Dovra' })}
          disabled={own.isClosed}
          opacity={own.isClosed ? 0.6 : 1}
          decoration={{ variant: 'icon-button' }}
          onPress={() => void topUp()}
          testIDProps={{ cell: 'btn-receive-from-retail' }}
        />
      </Box>
    </Box>
  );
}
