/*
 * Confirms a finished stake with the amount and token handed over as route parameters, so it asks
 * for nothing itself, and offers the way on to staking.
 */
import { useCommonProps } from 'modules/shared/screen/useCommonProps';
import { ResultScreen } from 'packages/components/screen/ResultScreen';
import { formatNumber } from 'packages/utils/formatAmount';
import { ToStaking } from '../ToStaking';

export default function StakeSuccessScreen() {
  const { route, t } = useCommonProps<'StakeSuccessScreen'>();
  const { amount, currencyGroup } = route.params;
  return (
    <ResultScreen title={t('staking.success.title', { amount: formatNumber(amount), tokenType: currencyGroup })}>
      <ToStaking />
    </ResultScreen>
  );
}
