/*
 * Offers the order types in a Dropdown, each with a button that leads to its help page. The chosen
 * type lives with the parent: it comes in as `value` and leaves through `onChange`.
 */
import { useTranslation } from 'packages/i18n';
import { HelpOutline } from 'packages/icons/HelpOutline';
import { IconButton, useTheme } from 'packages/tessel-ui';
import { memo } from 'react';
import { openTradeHelp } from '../help/openTradeHelp';
import { TradeHelpPage } from '../help/pages';
import type { OrderType } from '../orderForm/entry';
import { TRADE_FORM_TEST_LABELS } from '../testIds';
import { Dropdown } from './Dropdown';

/**
 * A new type needs its translation key and help page here. `as const` keeps the values literal, so
 * that they fit OrderType.
 */
const types = [
  { value: 'LIMIT', key: 'pro.order_form.limit_order', page: TradeHelpPage.LIMIT_ORDER },
  { value: 'MARKET', key: 'pro.order_form.market_order', page: TradeHelpPage.MARKET_ORDER },
] as const;

type Props = { value?: OrderType; onChange: (type: OrderType) => void };

export const OrderTypePicker = memo(function OrderTypePicker({ value = 'LIMIT', onChange }: Props) {
  const { t } = useTranslation();
  const { colors } = useTheme();
  return (
    <Dropdown
      label={t('pro.order_form.type.label')}
      value={value}
      onChange={onChange}
      testID={TRADE_FORM_TEST_LABELS.BTN_CHANGE_ORDER_TYPE}
      options={types.map(({ value: type, key, page }) => ({
        value: type,
        label: t(key),
        testID: TRADE_FORM_TEST_LABELS.BTN_ORDER_TYPE.replace('$type', type.toLowerCase()),
        // A function, because the Dropdown supplies the `close` that the help button needs.
        help: (close) => (
          <IconButton
            variant="icon-20"
            accessibilityLabel={`${t(key)}: ${t('pro.order_form.help.label')}`}
            onPress={() => {
              // The list is closed first, so that it isn't left open once help is shown.
              close();
              openTradeHelp(page);
            }}
          >
            <HelpOutline width={16} height={16} color={colors.inkTertiary} />
          </IconButton>
        ),
      }))}
    />
  );
});
