import { useCommonProps } from 'modules/shared/screen/useCommonProps';
import { EarnSuccess, writeAmount } from './success';

export default function EarnWalletTopupSuccessScreen() {
  const { route, t } = useCommonProps<'EarnWalletTopupSuccessScreen'>();
  const { amount, currencyGroup, isLocked = false } = route.params;
  const named = { currency: currencyGroup, value: writeAmount(amount) };
  return (
    <EarnSuccess
      title={t(isLocked ? 'earn.locked.confirmed.title' : 'earn.flexi.add_balance.success', named)}
      currencyGroup={currencyGroup}
      initialTab={isLocked ? 'locked_earn' : 'earn'}
    />
  );
}
