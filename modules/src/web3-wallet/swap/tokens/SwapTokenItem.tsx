/*
 * Draws one row of the swap token list: the name, the symbol with a shortened address, a warning
 * label when the token is not verified, and the balance with its value in rupiah where there is
 * some. The row keeps no state of its own; a press hands the whole token to `onPress`, and the
 * screen decides what follows.
 */
import { BalanceText, formatRupiah } from 'modules/coins/public';
import { shownBalance, tokenValue } from 'modules/web3-wallet/core/public';
import { TokenItemCard } from 'modules/web3-wallet/parts/public';
import { useTranslation } from 'packages/i18n';
import { Box, Text } from 'packages/tessel-ui';
import { truncateAddress } from 'packages/utils';
import { formatCryptoAmount } from 'packages/utils/formatAmount';
import { memo } from 'react';
import type { SwapSide, W3WSwapToken } from './swapTokens';

/**
 * `type` changes nothing but the test id of the card. `onPress` should stay the same function
 * between renders, or the memo around the row saves nothing.
 */
type Props = { token: W3WSwapToken; type: SwapSide; onPress: (token: W3WSwapToken) => void };

/** A token to spend or to get, with its address: names prove nothing. */
export const SwapTokenItem = memo(function SwapTokenItem({ token, type, onPress }: Props) {
  const { t, i18n } = useTranslation();
  // The symbol stands in only for a name that is undefined; an empty name stays empty.
  const { name = token.symbol, symbol, image_url, blockchain, contract_address, is_swap_verified, price } = token;
  const balance = shownBalance(token);
  // Without a price the value is undefined and its line is left out, as it is for a value of zero;
  // a missing price must not look like a worthless token.
  const value = price === undefined ? undefined : tokenValue(token);
  return (
    <TokenItemCard
      tokenImageUrl={image_url}
      networkImageUrl={blockchain.image_url}
      title={name}
      description={[symbol, contract_address && truncateAddress(contract_address)].filter(Boolean).join(' | ')}
      value={
        <Box alignItems="flex-end">
          {!is_swap_verified && (
            <Text variant="label10" color="inkWarning" bg="subduedWarning" borderRadius="xxs" px="xxs">
              {t('web3.swap.unverified.label')}
            </Text>
          )}
          {balance.gt(0) && (
            <BalanceText variant="label14" enableObfuscation testID={`lbl-spend-token-balance-${name}`}>
              {formatCryptoAmount(balance.toFixed(), i18n.language)}
            </BalanceText>
          )}
        </Box>
      }
      supportingValue={
        value?.gt(0) && (
          <BalanceText variant="label12" color="inkTertiary" enableObfuscation testID="lbl-spend-token">
            {formatRupiah(value)}
          </BalanceText>
        )
      }
      onPress={() => onPress(token)}
      testId={{ card: `item-${type === 'in' ? 'spend' : 'get'}-token-${name}`, title: `lbl-token-name-${name}` }}
    />
  );
});
