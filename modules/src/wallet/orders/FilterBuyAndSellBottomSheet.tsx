/*
 * Offers both sides, buying or selling as three radio rows for a bottom sheet. It holds no choice
 * of its own: the caller passes in the selected side and gets the new one through onSelect, so a
 * press only closes the sheet, reports and logs.
 */
import { useTranslation } from 'packages/i18n';
import { Box, Text, TouchableHighlight } from 'packages/tessel-ui';
import { useTracking } from 'packages/tracking';
import { K_TRACKING_DOVRA_PAGE_WALLET_BOTTOM_SHEET_CLICK_FILTER_ORDER } from 'packages/tracking/events';
import type { Filter } from './useQueryWalletOpenOrder';

/**
 * The rows below come from a literal list, so a side added to the filter has to be added there
 * too.
 */
type Side = Filter['type'];

/**
 * Record makes the compiler demand a label for a new side. The values are translation keys and
 * still have to go through t.
 */
export const sideLabels: Record<Side, string> = {
  '': 'wallet.all_orders.buy_sell.filter',
  buy: 'wallet.open_order.filter.buy.label',
  sell: 'wallet.open_order.filter.sell.label',
};

type Props = { close: () => void; selected: Side; onSelect: (side: Side) => void };

export function FilterBuyAndSellBottomSheet({ close, selected, onSelect }: Props) {
  const { t } = useTranslation();
  const { logEvent } = useTracking();
  const choose = (type: Side) => {
    close();
    onSelect(type);
    // Logs the translation key and not the translated text, so the event reads the same in every
    // language.
    logEvent(K_TRACKING_DOVRA_PAGE_WALLET_BOTTOM_SHEET_CLICK_FILTER_ORDER, { type: { label: sideLabels[type], type } });
  };
  return (
    <Box pb="m">
      <Text variant="h3" textAlign="center" accessibilityRole="header" mb="s">
        {t('wallet.open_order.filter.title')}
      </Text>
      {(['', 'buy', 'sell'] as const).map((side) => (
        <TouchableHighlight
          key={side}
          flexDirection="row"
          alignItems="center"
          justifyContent="space-between"
          minHeight={64}
          px="m"
          borderRadius="none"
          accessibilityRole="radio"
          accessibilityState={{ checked: side === selected }}
          onPress={() => choose(side)}
        >
          <Text variant="label14" fontFamily={side === selected ? 'Inter-SemiBold' : 'Inter-Regular'}>
            {t(sideLabels[side])}
          </Text>
          {side === selected && (
            <Text color="productPrimary" fontSize={28} aria-hidden>
              ✓
            </Text>
          )}
        </TouchableHighlight>
      ))}
    </Box>
  );
}
