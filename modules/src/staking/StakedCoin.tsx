/*
 * Hands an amount screen its wallet, through KnownCoin, with two limits on decimals.
 */
import { KnownCoin, type SupportedCurrency } from 'modules/coins/public';
import { CURRENCY_DVQ, K_MAX_DP_WALLET } from 'packages/config/constants';
import type { ReactNode } from 'react';

/**
 * `shareDecimals` never exceeds `decimals`: were the cap 8, a coin with 2 places would give 2 and
 * one with 10 would give 8.
 */
export type StakedCoinProps = { wallet: SupportedCurrency; decimals: number; shareDecimals: number };

/** An amount screen can't begin before it knows its coin. */
export const StakedCoin = ({ children }: { children: (coin: StakedCoinProps) => ReactNode }) => (
  <KnownCoin code={CURRENCY_DVQ}>
    {(wallet) =>
      children({
        wallet,
        decimals: K_MAX_DP_WALLET,
        shareDecimals: Math.min(wallet.decimal_point || K_MAX_DP_WALLET, K_MAX_DP_WALLET),
      })
    }
  </KnownCoin>
);
