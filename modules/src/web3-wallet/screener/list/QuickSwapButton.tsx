/*
 * A small icon button that opens the quick swap for one token and names the trending list as the
 * place the customer came from. It holds no state. The icon has no text, so the label for screen
 * readers carries the token's symbol.
 */
import { W3WFunnelSource, type W3WScreenerToken } from 'modules/web3-wallet/core/public';
import { openQuickSwap } from 'modules/web3-wallet/swap/public';
import { useTranslation } from 'packages/i18n';
import { Lightning } from 'packages/icons/Lightning';
import { IconButton, useTheme } from 'packages/tessel-ui';

/** Swaps a network's own coin for a token. */
export function QuickSwapButton({ token, index }: { token: W3WScreenerToken; index: number }) {
  const { t } = useTranslation();
  const { colors } = useTheme();
  return (
    <IconButton
      variant="icon-20"
      onPress={() => openQuickSwap(token, W3WFunnelSource.MarketScreenerTrending)}
      accessibilityLabel={t('web3.market_screener.swap.label', { symbol: token.symbol })}
      testID={`btn-quick-swap-${index}`}
    >
      <Lightning width={20} height={20} color={colors.productPrimary} />
    </IconButton>
  );
}
