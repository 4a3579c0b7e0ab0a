/*
 * Offers the trade buttons at the foot of a token's page: the swap screen, and a quick swap for
 * tokens that are not the network's own coin. Both hand their action to the backup guard instead
 * of running it themselves. For the swap screen, `pairOf` decides from the balance which sides are
 * filled in beforehand.
 */
import {
  K_SWAP_DEEPLINK_NATIVE_TOKEN_CONTRACT_ADDRESS as COIN,
  type W3WFunnelSource,
  type W3WToken,
} from 'modules/web3-wallet/core/public';
import { useBackupGuard } from 'modules/web3-wallet/keys/public';
import { openQuickSwap } from 'modules/web3-wallet/swap/public';
import { useTranslation } from 'packages/i18n';
import { Lightning } from 'packages/icons/Lightning';
import { navigationService } from 'packages/navigation';
import { Box, Button } from 'packages/tessel-ui';
import type { ReactNode } from 'react';

type Pair = { inTokenContractAddress?: string; outTokenContractAddress?: string };

/** Whoever has some of a token sells it, the others buy it, for the coin of its network; that coin is there to be spent. */
function pairOf(token: W3WToken): Pair {
  // Has to come before the balance check: a coin with a balance would otherwise get `COIN` as the
  // other side and be swapped for itself. The side to get stays unset.
  if (token.is_native_token) return { inTokenContractAddress: COIN };
  // A missing, empty or zero balance means buying. With '0' the coin is spent and this token is
  // got; with '12.5' it is the other way round. Text that is not a number gives NaN and counts as
  // zero too.
  if (!Number(token.balance ?? 0))
    return { inTokenContractAddress: COIN, outTokenContractAddress: token.contract_address };
  return { inTokenContractAddress: token.contract_address, outTokenContractAddress: COIN };
}

export const FootBar = ({ children }: { children: ReactNode }) => (
  <Box flexDirection="row" gap="xs" px="m" py="xs" bg="canvasPrimary" borderTopWidth={1} borderColor="outline">
    {children}
  </Box>
);

/** Trades a token for the coin of its network. */
export function SwapButtons({ token, funnelSource }: { token: W3WToken; funnelSource?: W3WFunnelSource }) {
  const { t } = useTranslation();
  const { handleBackupGuard } = useBackupGuard('W3WSwapScreen');
  const swap = () =>
    void navigationService.navigate('W3WSwapBackableScreen', {
      blockchainId: token.blockchain.id,
      funnelSource,
      ...pairOf(token),
    });
  return (
    <FootBar>
      {!token.is_native_token && (
        <Button
          variant="secondary"
          Icon={Lightning}
          containerProps={{ flex: 1 }}
          onPress={() => void handleBackupGuard({ func: () => openQuickSwap(token, funnelSource) })}
          testID="btn-quick-swap"
        >
          {t('web3.market_screener.token_detail.cta2')}
        </Button>
      )}
      <Button containerProps={{ flex: 1 }} onPress={() => void handleBackupGuard({ func: swap })} testID="btn-swap">
        {t('web3.market_screener.token_detail.cta')}
      </Button>
    </FootBar>
  );
}
