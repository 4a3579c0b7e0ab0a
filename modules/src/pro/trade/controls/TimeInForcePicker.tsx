/*
 * Lets the user choose one of three times in force from a Dropdown that opens upwards, with the
 * choice itself held by the parent.
 */
import { useTranslation } from 'packages/i18n';
import { memo } from 'react';
import type { TimeInForce } from '../orderForm/entry';
import { TRADE_FORM_TEST_LABELS } from '../testIds';
import { Dropdown } from './Dropdown';

/**
 * Holds translation keys, not texts, so they must go through `t`. The Record type demands a key
 * for each TimeInForce.
 */
export const timeNames: Record<TimeInForce, string> = {
  GTC: 'pro.order_form.choose.gtc',
  FOK: 'pro.order_form.choose.fok',
  IOC: 'pro.order_form.choose.ioc',
};
/**
 * Sets the order in the list, which the Record above isn't meant to decide.
 */
const times = ['GTC', 'FOK', 'IOC'] as const;

type Props = {
  value?: TimeInForce;
  onChange: (time: TimeInForce) => void;
  disabled?: boolean;
  /**
   * Widens the list alone; the closed control stays 60 wide.
   */
  dropDownWidth?: number;
};

/** How long an order waits for its price. */
export const TimeInForcePicker = memo(function TimeInForcePicker({
  value = 'GTC',
  onChange,
  disabled,
  dropDownWidth,
}: Props) {
  const { t } = useTranslation();
  return (
    <Dropdown
      label={t('pro.order_form.tif.label')}
      value={value}
      onChange={onChange}
      opens="up"
      width={60}
      listWidth={dropDownWidth}
      disabled={disabled}
      testID={TRADE_FORM_TEST_LABELS.BTN_CHANGE_TIC}
      options={times.map((time) => ({
        value: time,
        label: t(timeNames[time]),
        short: time,
        testID: TRADE_FORM_TEST_LABELS.BTN_ORDER_TIC.replace('$tic', time.toLowerCase()),
      }))}
    />
  );
});
