/*
 * Picks an icon by transaction type and a colour by status, the latter through the function that
 * the transaction records share.
 */
import { getTransactionIconColor } from 'modules/records/public';
import { PercentFilled, StakeEarn, UnstakeEarn } from 'packages/icons';
import type { IconProps } from 'packages/icons/Icon';
import { useTheme } from 'packages/tessel-ui';
import type { ComponentType } from 'react';
import type { EarnTransaction } from '../api';

/**
 * Flexible and locked movements share icons by direction: into earn, out of it, or interest. The
 * Partial type makes a lookup possibly undefined, which forces the check below.
 */
const icons: Partial<Record<string, ComponentType<IconProps>>> = {
  earn_deposit: StakeEarn,
  earn_interest: PercentFilled,
  earn_withdraw: UnstakeEarn,
  locked_earn_deposit: StakeEarn,
  locked_earn_disburse: UnstakeEarn,
  locked_earn_interest: PercentFilled,
};

/** An icon for the kind of movement, coloured by its status. */
export function EarnTransactionItemIcon({ earnTransaction: { type, status } }: { earnTransaction: EarnTransaction }) {
  const { colors } = useTheme();
  // A type missing from the table draws nothing, so a new kind of movement leaves the icon out
  // instead of breaking the row.
  const Icon = icons[type];
  return Icon ? <Icon width={24} height={24} color={colors[getTransactionIconColor(status)]} aria-hidden /> : null;
}
