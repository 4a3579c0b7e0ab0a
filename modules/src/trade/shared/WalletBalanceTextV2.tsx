import { Figure } from 'modules/shared/states/Figure';
import type { QueryState } from 'packages/network';
import type { TextProps } from 'packages/tessel-ui/Text';
import { formatNumber } from 'packages/utils';
import { bn, type Decimal } from 'packages/utils/bn';

type Props = Omit<TextProps, 'children'> & {
  /** In whole units. */
  amount: QueryState<string | Decimal>;
  currencyGroup: string;
  /** For what is taken off. */
  isMinus?: boolean;
};

/** An amount in a trade, "- Rp 150" or "BTC 0,025". */
export const WalletBalanceTextV2 = ({ amount, currencyGroup, isMinus = false, ...props }: Props) => (
  <Figure of={amount} numberOfLines={1} adjustsFontSizeToFit {...props}>
    {(known) =>
      `${isMinus ? '- ' : ''}${currencyGroup === 'IDR' ? 'Rp' : currencyGroup} ${formatNumber(bn(known).abs())}`
    }
  </Figure>
);
