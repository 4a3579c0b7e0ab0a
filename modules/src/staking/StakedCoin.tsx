import { type SupportedCurrency, useQueryWallets } from 'modules/coins/public';
import { BasicErrorView } from 'modules/shared/states/BasicErrorView';
import { LoadingCircle } from 'packages/components/loaders';
import { Section } from 'packages/components/states/Section';
import { CURRENCY_DVQ, K_MAX_DP_WALLET } from 'packages/config/constants';
import type { ReactNode } from 'react';

export type StakedCoinProps = { wallet: SupportedCurrency; decimals: number; shareDecimals: number };

/** An amount screen can't begin before it knows its coin. */
export function StakedCoin({ children }: { children: (coin: StakedCoinProps) => ReactNode }) {
  const wallets = useQueryWallets();
  const wallet = wallets.data?.find(({ currencyGroup }) => currencyGroup === CURRENCY_DVQ);
  return (
    <Section
      of={{ ...wallets, data: wallets.data && (wallet ?? null) }}
      loading={<LoadingCircle style={{ flex: 1 }} />}
      failed={(retry) => <BasicErrorView retry={retry} />}
      empty={<BasicErrorView retry={wallets.refetch} />}
    >
      {(known) =>
        known &&
        children({
          wallet: known,
          decimals: K_MAX_DP_WALLET,
          shareDecimals: Math.min(known.decimal_point || K_MAX_DP_WALLET, K_MAX_DP_WALLET),
        })
      }
    </Section>
  );
}
