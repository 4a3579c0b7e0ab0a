/*
 * Picks the title line for a record by its type. Trades come first and are named by kind and side,
 * then the commission, then staking and earn, which have their own name components. What is left
 * gets a translated label built from the type itself. The order matters, since staking and earn
 * types stand in `bodies` too and would otherwise reach that general label.
 */
import { EarnTransactionTypeNameText } from 'modules/earn/public';
import type { TransactionRecord } from 'modules/records/public';
import {
  getTokenInBrackets,
  getTradedCurrencyGroup,
  getTransactionTradingDirection,
  isTrade,
} from 'modules/records/public';
import { StakingTransactionTypeNameText } from 'modules/staking/public';
import { useTranslation } from 'packages/i18n';
import { Text } from 'packages/tessel-ui';
import { bodies } from './bodies';

const look = { variant: 'label16', fontFamily: 'Inter-SemiBold', textAlign: 'center' } as const;

/**
 * Translation keys by kind of trade, then by side.
 */
const trades = {
  trading: { buy: 'trading_summary.instant_buy.entry', sell: 'trading_summary.instant_sell.entry' },
  trading_limit_order: { buy: 'trading_summary.limit_buy.entry', sell: 'trading_summary.limit_sell.entry' },
};

/** What kind of movement it was, and of which coin. */
export function TransactionDetailTitle({ transaction }: { transaction: TransactionRecord }) {
  const { t } = useTranslation();
  const { transaction_type: type, transaction_amount: amount, dca } = transaction;
  if (isTrade(transaction)) {
    const token = getTradedCurrencyGroup(transaction);
    const isInstant = type === 'trading';
    // Only an instant trade can be titled as a recurring buy; a limit order with `dca` set keeps
    // its usual title.
    if (isInstant && dca) return <Text {...look}>{t('history.filter.label.dca', { token })}</Text>;
    // Anything other than 'BUY' counts as a sale. With a token of BTC, the title ends in "(BTC)".
    const side = getTransactionTradingDirection(transaction) === 'BUY' ? 'buy' : 'sell';
    return <Text {...look}>{`${t(trades[isInstant ? 'trading' : 'trading_limit_order'][side])} (${token})`}</Text>;
  }
  if (type === 'referral_commission') return <Text {...look}>{`${t('history.commission_claim.entry')} (IDR)`}</Text>;
  if (type === 'stake' || type === 'unstake' || type === 'staking_interest') {
    return <StakingTransactionTypeNameText {...look} type={type} currency={amount.currency} />;
  }
  // Matches `earn_deposit` as well as `locked_earn_interest`. The anchor makes sure that the type
  // begins this way and doesn't merely contain it.
  if (/^(locked_)?earn_/.test(type)) {
    return <EarnTransactionTypeNameText {...look} type={type} currencyGroup={amount.currency} />;
  }
  // A kind that this version doesn't know has no name either.
  if (!(type in bodies)) return null;
  return <Text {...look}>{t(`history.filter.label.${type}`) + getTokenInBrackets(transaction)}</Text>;
}
