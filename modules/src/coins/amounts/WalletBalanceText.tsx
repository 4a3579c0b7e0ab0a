/*
 * Writes one balance behind the symbol of its currency. The symbol comes from the catalogue and
 * the amount from the balances; Figure gets the query state, a text for failure and a function
 * that writes the amount.
 */
import { Figure } from 'modules/shared/states/Figure';
import { K_MAX_DP_WALLET } from 'packages/config/constants';
import { useTranslation } from 'packages/i18n';
import type { TextProps } from 'packages/tessel-ui/Text';
import { formatNumber } from 'packages/utils';
import { memo } from 'react';
import { useQueryBalanceWallet } from '../balances/queries';
import { useQueryWallet } from '../catalogue/queries';

type Props = Omit<TextProps, 'children'> & { currencyGroup: string };

/** What the customer has of a currency. */
export const WalletBalanceText = memo(function WalletBalanceText({ currencyGroup, ...props }: Props) {
  const { t } = useTranslation();
  const wallet = useQueryWallet({ currencyGroup });
  const balance = useQueryBalanceWallet({ currencyGroup });

  // Stands below both queries because hooks must run in the same order on each render. Without a
  // wallet there is no symbol, so even a failed balance shows nothing.
  if (!wallet) return null;
  const { currencySymbol } = wallet;
  return (
    <Figure
      of={balance}
      failedText={t('general.error.failed_to_load_balance')}
      numberOfLines={1}
      adjustsFontSizeToFit
      css={{ lineHeight: undefined }}
      {...props}
    >
      {({ amount }) => `${currencySymbol} ${formatNumber(amount, currencySymbol === 'Rp' ? 0 : K_MAX_DP_WALLET)}`}
    </Figure>
  );
});
