/*
 * Confirms a withdrawal with its amount and coin, both taken from the route, and leads back to the
 * coin's flexible earn tab.
 */
import { useCommonProps } from 'modules/shared/screen/useCommonProps';
import { EarnSuccess, writeAmount } from './success';

export default function EarnWalletWithdrawSuccessScreen() {
  const { route, t } = useCommonProps<'EarnWalletWithdrawSuccessScreen'>();
  const { amount, currencyGroup } = route.params;
  const title = t('earn.flexi.wd.success', { VALUE: writeAmount(amount), token_Type: currencyGroup });
  return <EarnSuccess title={title} currencyGroup={currencyGroup} initialTab="earn" />;
}
