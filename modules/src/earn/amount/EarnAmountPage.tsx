import { KnownCoin, type SupportedCurrency, useQueryBalanceWallet } from 'modules/coins/public';
import { K_MAX_DP_WALLET } from 'packages/config/constants';
import { hasNoAnswer } from 'packages/network';
import type { ComponentType } from 'react';
import { useQueryEarnBalance } from '../balances';
import { useQueryEarnToken } from '../products';

/** What an amount screen has to know of its coin. */
function useEarnAsset(wallet: SupportedCurrency) {
  const { currencyGroup } = wallet;
  const terms = useQueryEarnToken(currencyGroup);
  const { data: token } = terms;
  const inEarn = useQueryEarnBalance(currencyGroup);
  return {
    wallet,
    balance: useQueryBalanceWallet({ currencyGroup }),
    inEarn,
    /** Without these nobody is warned of an amount that earns nothing. */
    isLoading: [terms, inEarn].some((query) => query.data === undefined && !hasNoAnswer(query)),
    minimum: token ? String(token.min_acquiring_balance) : undefined,
    decimals: Math.min(token?.precision || K_MAX_DP_WALLET, K_MAX_DP_WALLET),
  };
}

export type EarnFormProps = ReturnType<typeof useEarnAsset>;
type Props = { currencyGroup: string; Form: ComponentType<EarnFormProps> };

/** A form for an amount of a coin that goes into flexible earn or out of it. */
export const EarnAmountPage = ({ currencyGroup, Form }: Props) => (
  <KnownCoin code={currencyGroup}>{(wallet) => <WithTerms wallet={wallet} Form={Form} />}</KnownCoin>
);

const WithTerms = ({ wallet, Form }: { wallet: SupportedCurrency } & Pick<Props, 'Form'>) => (
  <Form {...useEarnAsset(wallet)} />
);
