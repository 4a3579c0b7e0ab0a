/*
 * Draws the centred notice that stands where a list has nothing to show: an icon, a title, a line
 * of text and, unless turned off, a link onward. One flag, from the deposit nudge, outranks the
 * rest. It picks the wording, the label of the link and where the press leads, so these three
 * can't disagree. Without that flag the wording follows the list that is empty, and the press
 * opens the trade screens.
 */
import { useFundManagement } from 'modules/pro/core/public';
import { useTranslation } from 'packages/i18n';
import { ChevronRight } from 'packages/icons/ChevronRight';
import { Document } from 'packages/icons/Document';
import { navigationService } from 'packages/navigation';
import { Box, Text, TouchableOpacity, useTheme } from 'packages/tessel-ui';
import { usePerpsDepositNudge } from '../../guard/usePerpsDepositNudge';
import { usePerpsGuardCallback } from '../../guard/usePerpsGuardCallback';
import { noneOfKind, type OrderKind } from '../orders/kinds';

type Props = {
  type: 'positions' | 'openOrders';
  /**
   * Read only where the type is 'openOrders' and the nudge is off; otherwise it changes nothing.
   */
  kind: OrderKind;
  /** The way to what is missing stands below. */
  showTradePrompt?: boolean;
};

/** In place of positions or orders. Whoever has no funds for any is led to a transfer. */
export function EmptyPerpsOrdersList({ type, kind, showTradePrompt = true }: Props) {
  const { t } = useTranslation();
  const { colors } = useTheme();
  const isWithoutFunds = usePerpsDepositNudge();
  const { navigateToTransferAssetFromPerps } = useFundManagement();
  // The transfer passes through the guard's wrapper, whereas the way to trading calls the
  // navigation directly.
  const addFunds = usePerpsGuardCallback(navigateToTransferAssetFromPerps);
  // These are translation keys, turned into text below. The nudge is asked first, so both types
  // then share one wording. Without it, 'openOrders' with the kind 'ALL' takes its title from
  // noneOfKind.ALL.
  const [title, text] = isWithoutFunds
    ? ['pro.futures.wallet.deposit_nudge.empty.title', 'pro.futures.wallet.positions_balance_empty_new.desc']
    : type === 'positions'
      ? ['pro.trade.no_positions.title', 'pro.futures.wallet.positions_balance_empty.desc']
      : [noneOfKind[kind], 'pro.trade.no_open_order.desc'];
  return (
    <Box alignItems="center" px="m" py="xl" gap="xs">
      <Document width={32} height={32} color={colors.inkSecondary} aria-hidden />
      <Text fontFamily="Inter-SemiBold" textAlign="center">
        {t(title!)}
      </Text>
      <Text color="inkSecondary" textAlign="center" maxWidth={236}>
        {t(text!)}
      </Text>
      {showTradePrompt && (
        <TouchableOpacity
          flexDirection="row"
          alignItems="center"
          gap="xxxs"
          minHeight={44}
          onPress={isWithoutFunds ? addFunds : () => void navigationService.navigate('PerpsTradeStack')}
          testID="btn-trade"
        >
          <Text color="productPrimary" fontFamily="Inter-SemiBold">
            {t(isWithoutFunds ? 'pro.futures.wallet.add_funds.cta' : 'pro.futures.wallet.trade_now.cta')}
          </Text>
          <ChevronRight width={16} height={16} color={colors.productPrimary} aria-hidden />
        </TouchableOpacity>
      )}
    </Box>
  );
}
