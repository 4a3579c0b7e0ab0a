/*
 * Writes a staking figure with its token in front, such as `DVQ 12`, and leaves loading and
 * failure to Figure.
 */
import { Figure } from 'modules/shared/states/Figure';
import { useAuth } from 'packages/auth';
import { useTranslation } from 'packages/i18n';
import type { QueryState } from 'packages/network';
import type { TextProps } from 'packages/tessel-ui/Text';
import { formatNumber } from 'packages/utils/formatAmount';
import { useQueryStakingBalance } from './queries';

/**
 * `children` is left out because the figure itself fills that place.
 */
type Props = Omit<TextProps, 'children'> & { currencyGroup: string };

/** What the customer has staked. */
export const StakingBalanceText = (props: Props) => (
  <StakedFigure of={useQueryStakingBalance(props.currencyGroup)} {...props} />
);

/** A figure of staking in its token. Guests have nothing there. */
export function StakedFigure({ of: amount, currencyGroup, ...props }: Props & { of: QueryState<string | number> }) {
  const { t } = useTranslation();
  // Guests get a ready '0' in place of the query's state, so neither its loading nor its failure
  // shows for them.
  const { isLoggedIn } = useAuth();
  return (
    <Figure
      of={isLoggedIn ? amount : { data: '0', isError: false }}
      failedText={t('general.error.failed_to_load_balance')}
      {...props}
    >
      {(known) => `${currencyGroup} ${formatNumber(known)}`}
    </Figure>
  );
}
