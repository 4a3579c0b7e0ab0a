/*
 * Looks up the wallet for its symbol and the balance for its figure, and joins both into one text
 * that shrinks to fit. Without a wallet it renders nothing.
 */
import { useQueryBalanceWallet, useQueryWallet } from 'modules/wallet/public';
import { K_MAX_DP_WALLET } from 'packages/config/constants';
import { useTranslation } from 'packages/i18n';
import { Text } from 'packages/tessel-ui';
import type { TextProps } from 'packages/tessel-ui/Text';
import { bn } from 'packages/utils/bn';
import { memo } from 'react';
import { ShrinkingText } from '../controls/ShrinkingText';

/** What the customer has of a currency. */
export const WalletBalanceText = memo(function WalletBalanceText({
  currencyGroup,
  ...props
}: TextProps & { currencyGroup: string }) {
  const { t } = useTranslation();
  const wallet = useQueryWallet({ currencyGroup });
  const { data, isFetching, error } = useQueryBalanceWallet({ currencyGroup });

  if (!wallet) return null;
  if (isFetching || error) {
    // isFetching is also true while a known balance is loaded again, so the loading text replaces
    // it for that time.
    return (
      <Text opacity={0.8} {...props}>
        {t(isFetching ? 'loading.general' : 'general.error.failed_to_load_balance')}
      </Text>
    );
  }
  // The amount comes in smallest units: "123456" with a decimal_point of 3 is 123.456. Without a
  // payload it counts as 0.
  const { amount = '0', decimal_point = 0 } = data?.data.payload ?? {};
  const { currencySymbol } = wallet;
  const balance = bn(amount).shiftedBy(-decimal_point);
  const text = `${currencySymbol} ${balance.dp(currencySymbol === 'Rp' ? 0 : K_MAX_DP_WALLET).toFormat()}`;
  return <ShrinkingText {...props}>{text}</ShrinkingText>;
});
