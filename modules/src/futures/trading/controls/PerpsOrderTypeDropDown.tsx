/*
 * Lets the type of a futures order be chosen, with a help icon in front that follows the choice.
 * Both sides read `orderTypes`: the entry of the current value gives the icon its page and label,
 * and the keys become the options. The choice itself belongs to the caller, who passes `value` and
 * hears of a new one through `onChange`.
 */
import { Dropdown, TradeHelpPage } from 'modules/pro/trade/public';
import { useTranslation } from 'packages/i18n';
import { Box } from 'packages/tessel-ui';
import { memo } from 'react';
import { PerpsTradeHelpIcon } from './PerpsTradeHelpIcon';

/**
 * The options are passed on in the order of these keys, and each key in lower case ends its test
 * ID: STOP_ORDER becomes "btn-order-stop_order". Renaming a key therefore changes that ID too.
 */
export const orderTypes = {
  LIMIT: { key: 'pro.order_form.limit_order', page: TradeHelpPage.LIMIT_ORDER },
  MARKET: { key: 'pro.order_form.market_order', page: TradeHelpPage.MARKET_ORDER },
  STOP_ORDER: { key: 'pro.order_form.stop_order', page: TradeHelpPage.STOP_ORDER },
};
/**
 * Derived from the table, so no type can exist without a label and a help page.
 */
export type PerpsFormOrderType = keyof typeof orderTypes;

type Props = {
  value: PerpsFormOrderType;
  onChange: (type: PerpsFormOrderType) => void;
  /** The width of the open list. */
  containerWidth?: number;
};

export const PerpsOrderTypeDropDown = memo(function PerpsOrderTypeDropDown({ value, onChange, containerWidth }: Props) {
  const { t } = useTranslation();
  const { key, page } = orderTypes[value];
  return (
    <Box
      flexDirection="row"
      alignItems="center"
      pl="xs"
      borderWidth={1}
      borderRadius="xxs"
      borderColor="canvasOutline"
      bg="canvasPrimary"
    >
      <PerpsTradeHelpIcon initialPage={page} label={t(key)} />
      <Dropdown
        flex={1}
        isBare
        label={t('pro.order_form.type.label')}
        value={value}
        onChange={onChange}
        listWidth={containerWidth}
        testID="btn-change-ordertype"
        options={(Object.keys(orderTypes) as PerpsFormOrderType[]).map((type) => ({
          value: type,
          label: t(orderTypes[type].key),
          testID: `btn-order-${type.toLowerCase()}`,
        }))}
      />
    </Box>
  );
});
