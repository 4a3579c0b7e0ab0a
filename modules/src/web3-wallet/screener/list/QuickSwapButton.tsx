import {
  K_SWAP_DEEPLINK_NATIVE_TOKEN_CONTRACT_ADDRESS,
  W3WFunnelSource,
  type W3WScreenerToken,
} from 'modules/web3-wallet/core/public';
import { useTranslation } from 'packages/i18n';
import { Lightning } from 'packages/icons/Lightning';
import { navigationService } from 'packages/navigation';
import { IconButton, useTheme } from 'packages/tessel-ui';

/** Leads to the swap of a network's own coin for a token. */
export function QuickSwapButton({ token, index }: { token: W3WScreenerToken; index: number }) {
  const { t } = useTranslation();
  const { colors } = useTheme();
  const swap = () =>
    void navigationService.navigate('W3WSwapBackableScreen', {
      blockchainId: token.blockchain.id,
      inTokenContractAddress: K_SWAP_DEEPLINK_NATIVE_TOKEN_CONTRACT_ADDRESS,
      outTokenContractAddress: token.contract_address,
      funnelSource: W3WFunnelSource.MarketScreenerTrending,
    });
  return (
    <IconButton
      variant="icon-20"
      onPress={swap}
      accessibilityLabel={t('web3.market_screener.swap.label', { symbol: token.symbol })}
      testID={`btn-quick-swap-${index}`}
    >
      <Lightning width={20} height={20} color={colors.productPrimary} />
    </IconButton>
  );
}
