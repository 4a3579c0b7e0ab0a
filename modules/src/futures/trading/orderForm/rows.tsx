/*
 * Draws the input rows of the futures order form: order type, stop price, price, size and the
 * rules for filling. The rows keep no entry state of their own: they read single values from the
 * shared entry with `useEntry`, and send changes back through `form.change` as a function from the
 * last entry to the next. Changes that touch more than one plain value go through the functions of
 * `./entry`, which get `form.rules` where limits matter. The chosen type and pricing decide which
 * rows show, and what stands at the end of the price field.
 */
import { Checkbox, PriceStepper, TimeInForcePicker, TradeHelpPage } from 'modules/pro/trade/public';
import { useTranslation } from 'packages/i18n';
import { Box } from 'packages/tessel-ui';
import { memo, type ReactNode, useMemo } from 'react';
import { PerpsAmountInput } from '../controls/PerpsAmountInput';
import { PerpsDropDown } from '../controls/PerpsDropDown';
import { FIELD_INSIDE } from '../controls/PerpsFormInput';
import { PerpsOrderTypeDropDown } from '../controls/PerpsOrderTypeDropDown';
import { PerpsTradeHelpIcon } from '../controls/PerpsTradeHelpIcon';
import {
  choosePostOnly,
  chooseSizeIn,
  chooseType,
  isMarketPriced,
  sizeDecimalsOf,
  stepPrice,
  typePrice,
  typeSize,
} from './entry';
import { type FormState, useEntry } from './formState';
import { TriggerBasisDropDown } from './TriggerBasisDropDown';
import { PERPS_FORM_TEST_LABELS as ids } from './testIds';

type Props = { form: FormState };

/**
 * Picking a type goes through `chooseType` and not a plain spread, so that whatever else has to
 * follow the type is settled in one place, on the last entry.
 */
export const TypeRow = memo(function TypeRow({ form }: Props) {
  const type = useEntry(form, (entry) => entry.type);
  return (
    <PerpsOrderTypeDropDown
      value={type}
      onChange={(chosen) => form.change((last) => chooseType(last, chosen))}
      containerWidth={form.width}
    />
  );
});

/** The price that a stop order waits for. */
export const StopRow = memo(function StopRow({ form }: Props) {
  const { t } = useTranslation();
  // The selector gives a yes or no and not the type itself, which is all this row has to know.
  const isStop = useEntry(form, (entry) => entry.type === 'STOP_ORDER');
  const stopPrice = useEntry(form, (entry) => entry.stopPrice);
  const basis = useEntry(form, (entry) => entry.stopBasis);
  // Leaves only after all the hooks have run: React needs the same hooks in each render, and the
  // type can change while the row is mounted.
  if (!isStop) return null;
  return (
    <Box>
      <PerpsAmountInput
        ref={form.fields.stopPrice}
        label={t('Stop Price')}
        value={stopPrice}
        onChangeText={(typed) => form.change((last) => typePrice(last, 'stopPrice', typed, form.rules))}
        decimals={form.rules.priceDecimals}
        RightDecorator={<Stepper form={form} field="stopPrice" />}
        testID={ids.ET_STOP_PRICE}
      />
      <TriggerBasisDropDown
        value={basis}
        onChange={(stopBasis) => form.change((last) => ({ ...last, stopBasis }))}
        containerWidth={form.width}
        isAlone
        testID={ids.DD_STOP_BASIS}
      />
    </Box>
  );
});

/**
 * The price field stays in place for each order type. At a market price it is disabled and shows a
 * placeholder instead of the number, while the entry itself isn't touched by that: switching a
 * stop order from LIMIT to MARKET and back with the list at the field's end brings the same price
 * back.
 */
export const PriceRow = memo(function PriceRow({ form }: Props) {
  const { t } = useTranslation();
  const type = useEntry(form, (entry) => entry.type);
  // Not the same as `type === 'MARKET'`: a stop order can be priced by the market too. Such a
  // field is disabled but not grayed out, as the list at its end still has a choice to offer.
  const isAtMarket = useEntry(form, isMarketPriced);
  const price = useEntry(form, (entry) => entry.price);
  // Keyed by order type, so a new type needs an entry here. A limit price gets the stepper, a
  // market order nothing, and a stop order the choice between MARKET and LIMIT in place of the
  // stepper.
  const ends = {
    LIMIT: <Stepper form={form} field="price" />,
    MARKET: null,
    STOP_ORDER: <StopTypeDropDown form={form} />,
  };
  return (
    <PerpsAmountInput
      ref={form.fields.price}
      label={t('pro.order_form.price.label')}
      value={isAtMarket ? undefined : price}
      onChangeText={(typed) => form.change((last) => typePrice(last, 'price', typed, form.rules))}
      decimals={form.rules.priceDecimals}
      disabled={isAtMarket}
      grayedOut={type === 'MARKET'}
      placeholder={isAtMarket ? t('pro.trade.market_price.placeholder') : '0'}
      RightDecorator={ends[type]}
      testID={ids.ET_PRICE}
    />
  );
});

/**
 * The size is kept as the typed text, in the asset that `sizeIn` names. Typing goes through
 * `typeSize`, and a change of asset through `chooseSizeIn`, so neither writes the entry directly.
 */
export const SizeRow = memo(function SizeRow({ form }: Props) {
  const { t } = useTranslation();
  const size = useEntry(form, (entry) => entry.size);
  // Worked out from the entry as well as the rules, so the number of decimals can change while the
  // form is open, unlike the price fields, which take theirs straight from the rules.
  const decimals = useEntry(form, (entry) => sizeDecimalsOf(entry, form.rules));
  // A key in the field leaves the list beside it alone.
  const end = useMemo(() => <SizeInDropDown form={form} />, [form]);
  return (
    <PerpsAmountInput
      ref={form.fields.size}
      label={t('pro.futures.size.label')}
      placeholder={t('pro.futures.size.placeholder.text')}
      value={size}
      onChangeText={(typed) => form.change((last) => typeSize(last, typed, form.rules))}
      decimals={decimals}
      RightDecorator={end}
      testID={ids.ET_SIZE}
    />
  );
});

/** How the order may be filled, where it names a price. */
export const TimeRow = memo(function TimeRow({ form }: Props) {
  const { t } = useTranslation();
  const isAtMarket = useEntry(form, isMarketPriced);
  const isStop = useEntry(form, (entry) => entry.type === 'STOP_ORDER');
  const isPostOnly = useEntry(form, (entry) => entry.isPostOnly);
  const timeInForce = useEntry(form, (entry) => entry.timeInForce);
  // With a market price there is nothing to choose here. The values in the entry stay as they are,
  // and the return comes after the hooks for the same reason as in `StopRow`.
  if (isAtMarket) return null;
  const label = t('pro.order_form.post_only.label');
  // The empty box stands in for the checkbox of a stop order, so that `space-between` still pushes
  // the picker to the far end. The picker is locked by post-only just where the checkbox is shown:
  // a tick left over in the entry of a stop order would otherwise lock it with no way to undo
  // that.
  return (
    <Box flexDirection="row" flexWrap="wrap" alignItems="center" justifyContent="space-between" columnGap="xxxs">
      {/* What waits for a trigger can't know yet whether it would meet other orders. */}
      {isStop ? (
        <Box />
      ) : (
        <Box flexDirection="row" alignItems="center" gap="xxs">
          <Checkbox
            value={isPostOnly}
            onChange={(isTicked) => form.change((last) => choosePostOnly(last, isTicked))}
            label={label}
            testID={ids.RB_POSTONLY}
          />
          <PerpsTradeHelpIcon initialPage={TradeHelpPage.ORDER_EXECUTION} label={label} />
        </Box>
      )}
      <TimeInForcePicker
        value={timeInForce}
        onChange={(chosen) => form.change((last) => ({ ...last, timeInForce: chosen }))}
        disabled={!isStop && isPostOnly}
        dropDownWidth={form.width}
      />
    </Box>
  );
});

/**
 * Serves both price fields; `field` says which one of the entry is moved.
 */
function Stepper({ form, field }: Props & { field: 'price' | 'stopPrice' }) {
  // Steps from the last entry and not from a price drawn earlier. 1 goes up and -1 down, and
  // `stepPrice` takes the size of the step from the rules.
  const step = (direction: 1 | -1) => form.change((last) => stepPrice(last, field, direction, form.rules));
  return <PriceStepper height={FIELD_INSIDE} onDecrement={() => step(-1)} onIncrement={() => step(1)} />;
}

/** What a stop order becomes once its price has come. */
function StopTypeDropDown({ form }: Props) {
  const { t } = useTranslation();
  const stopType = useEntry(form, (entry) => entry.stopType);
  return (
    <FieldEnd>
      <PerpsDropDown
        label={t('pro.order_form.type.label')}
        value={stopType}
        onChange={(chosen) => form.change((last) => ({ ...last, stopType: chosen }))}
        containerWidth={form.width}
        options={[
          { value: 'MARKET', label: t('pro.order_form.market_order') },
          { value: 'LIMIT', label: t('pro.order_form.limit_order') },
        ]}
        testID={ids.DD_STOP_TYPE}
      />
    </FieldEnd>
  );
}

/**
 * The values are the fixed words 'base' and 'quote', and just the labels carry the names of the
 * assets, so the entry doesn't depend on the market's names.
 */
function SizeInDropDown({ form }: Props) {
  const { t } = useTranslation();
  const sizeIn = useEntry(form, (entry) => entry.sizeIn);
  return (
    <FieldEnd>
      <PerpsDropDown
        label={t('pro.futures.size_currency.label')}
        value={sizeIn}
        onChange={(chosen) => form.change((last) => chooseSizeIn(last, chosen))}
        containerWidth={form.width}
        options={[
          { value: 'base', label: form.assets.base },
          { value: 'quote', label: form.assets.quote },
        ]}
        testID={ids.DD_SIZE_CURRENCY}
      />
    </FieldEnd>
  );
}

/**
 * Sets a list apart from the text of the field with a thin upright line. The steppers go without
 * it.
 */
const FieldEnd = ({ children }: { children: ReactNode }) => (
  <Box flexDirection="row" alignItems="center">
    <Box width={1} height={16} bg="canvasOutline" />
    {children}
  </Box>
);
