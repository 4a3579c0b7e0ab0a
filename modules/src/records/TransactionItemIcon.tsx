/*
 * Draws the picture beside a transaction. Usually that is an icon picked by type and status and
 * coloured by status; with `showWalletLogo` it is the logo of the traded coin. Both ways take the
 * same width and height, and a type without an icon leaves an empty box of that size, so the
 * layout around it doesn't shift.
 */
import { DefaultTokenLogo, useQueryWallets, WalletLogo } from 'modules/coins/public';
import {
  Claim,
  Deposit,
  Receive,
  Send,
  Stake,
  StakeEarn,
  Switch,
  Unstake,
  UnstakeEarn,
  Voucher,
  Withdraw,
} from 'packages/icons';
import type { IconProps } from 'packages/icons/Icon';
import { Box, useTheme } from 'packages/tessel-ui';
import type { ComponentType } from 'react';
import { AdjustmentIcon, ReceiveFrozenIcon, SendFrozenIcon, StakeInterestIcon, TradingIcon } from './icons';
import { getTransactionIconColor } from './rules';
import { getTradingWalletNonIDR } from './trades/direction';
import type { TransactionRecord, TransactionType } from './types';

/**
 * Partial, so a new transaction type compiles without an icon and shows the empty box until it
 * gets one here.
 */
type Icons = Partial<Record<TransactionType, ComponentType<IconProps>>>;

const icons: Icons = {
  deposit: Deposit,
  earn_deposit: StakeEarn,
  earn_withdraw: UnstakeEarn,
  locked_earn_deposit: StakeEarn,
  locked_earn_disburse: UnstakeEarn,
  locked_earn_interest: StakeInterestIcon,
  receive: Receive,
  receive_adjustment: AdjustmentIcon,
  receive_campaign_reward: Voucher,
  receive_perps: Switch,
  receive_pro: Switch,
  referral_commission: Claim,
  reward: Voucher,
  send: Send,
  send_adjustment: AdjustmentIcon,
  send_campaign_reward: Voucher,
  send_perps: Switch,
  send_pro: Switch,
  stake: Stake,
  staking_interest: StakeInterestIcon,
  trading: TradingIcon,
  unstake: Unstake,
  withdraw: Withdraw,
};
/**
 * Used in place of `icons`, not on top of it: a frozen record of another type, such as a
 * withdrawal, gets the empty box.
 */
const frozenIcons: Icons = { receive: ReceiveFrozenIcon, send: SendFrozenIcon };

type Props = {
  transaction: TransactionRecord;
  width: number;
  height: number;
  /** For trades: the coin in place of the kind. */
  showWalletLogo?: boolean;
};

/** An icon for the kind of movement, coloured by its status. */
export function TransactionItemIcon({ transaction, showWalletLogo = false, ...size }: Props) {
  // Must stay above the early return, as React needs the same hooks in each render even if
  // `showWalletLogo` changes.
  const { colors } = useTheme();
  if (showWalletLogo) return <TradedCoin {...size} transaction={transaction} />;
  const { status, transaction_type: type } = transaction;
  const Icon = (status === 'frozen' ? frozenIcons : icons)[type];
  return Icon ? <Icon {...size} color={colors[getTransactionIconColor(status)]} /> : <Box {...size} />;
}

/**
 * A component of its own, so that the wallets are only queried where a coin is to be shown.
 */
function TradedCoin({ transaction, ...size }: Props) {
  const { data: wallets } = useQueryWallets(true);
  const coin = getTradingWalletNonIDR(wallets, transaction);
  // The default logo waits until the wallets are loaded and the coin is not among them. Before
  // that, `WalletLogo` gets an undefined wallet.
  return (
    <Box {...size}>{wallets && !coin ? <DefaultTokenLogo {...size} /> : <WalletLogo {...size} wallet={coin} />}</Box>
  );
}
