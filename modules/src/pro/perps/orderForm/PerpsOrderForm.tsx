/*
 * Holds one futures order while it is being written and draws the fields, choices and buttons that
 * change it or send it. The whole order is a single `entry` state; each action derives a new entry
 * from the last one, mostly through the functions of `./entry`, together with the rules worked out
 * from the instrument. The form also trades state with the order book through the store: it takes
 * in a pressed price and gives out the order type and whether triggers are open. Both side buttons
 * read the same entry and share one `submit`.
 */
import {
  formatSettlementAsset,
  formatUnderlyingAsset,
  type PerpsInstrument,
  usePerpsStore,
} from 'modules/pro/core/public';
import { Checkbox, PriceStepper, TimeInForcePicker, TradeFormLoader, TradeHelpPage } from 'modules/pro/trade/public';
import { toEntry } from 'modules/shared/amount/entryForm';
import { useTranslation } from 'packages/i18n';
import { Box } from 'packages/tessel-ui';
import { type ComponentRef, memo, useEffect, useMemo, useRef, useState } from 'react';
import type { TextInput } from 'react-native';
import { PerpsAmountInput } from '../controls/PerpsAmountInput';
import { PerpsDropDown } from '../controls/PerpsDropDown';
import { FIELD_INSIDE } from '../controls/PerpsFormInput';
import { PerpsOrderTypeDropDown } from '../controls/PerpsOrderTypeDropDown';
import { PerpsTradeHelpIcon } from '../controls/PerpsTradeHelpIcon';
import { AvailableMargin } from './AvailableMargin';
import {
  choosePostOnly,
  chooseSizeIn,
  chooseType,
  emptyEntry,
  isMarketPriced,
  mayHaveTriggers,
  type PerpsEntry,
  type PerpsOrderType,
  type Rules,
  rulesOf,
  stepPrice,
  typePrice,
  typeSize,
} from './entry';
import { SideButton } from './SideButton';
import { TriggerBasisDropDown } from './TriggerBasisDropDown';
import { TriggerSection } from './TriggerSection';
import { PERPS_FORM_TEST_LABELS as ids } from './testIds';
import { useSubmit } from './useSubmit';

type Props = {
  symbol: string;
  /** The kind of order that a link has asked for, as it was written there. */
  type?: string;
};

/** Writes a futures order. Without the market's rules nothing could be checked, so it waits for them. */
export const PerpsOrderForm = memo(function PerpsOrderForm(props: Props) {
  // Selects this market's instrument only. While the map or the instrument is absent this is
  // undefined, and the loader stands in for the form.
  const instrument = usePerpsStore(({ instrument }) => instrument.instruments?.get(props.symbol));
  // The key mounts a new form for another symbol, so a price or size typed for one market never
  // carries over to the next. A new instrument object for the same symbol keeps what was typed and
  // only renews the rules.
  return instrument ? <Form key={props.symbol} {...props} instrument={instrument} /> : <TradeFormLoader />;
});

/**
 * Link words on the left, in capitals, and the types of the form on the right. Both `STOP` and
 * `STOP_ORDER` lead to the same type.
 */
const wishes: Record<string, PerpsOrderType> = {
  LIMIT: 'LIMIT',
  MARKET: 'MARKET',
  STOP: 'STOP_ORDER',
  STOP_ORDER: 'STOP_ORDER',
};
/**
 * Letter case doesn't matter: `stop` becomes `STOP` and gives `STOP_ORDER`. A missing type turns
 * into an empty string, which has no entry here, so like an unknown word it falls back to the type
 * held in the store. The store is read once, without subscribing.
 */
const wished = (type = '') => wishes[type.toUpperCase()] ?? usePerpsStore.getState().trade.selectedOrderType;

/** The order as it stands, and what changes it. Each key draws the fields that it changes, and no others. */
function useEntry(type: string | undefined, rules: Rules) {
  // The initializer runs only when the form mounts, so a later change of `type` doesn't overwrite
  // an order that is being written.
  const [entry, change] = useState<PerpsEntry>(() => emptyEntry(wished(type)));
  // Every action passes a function to `change`, so it works on the latest entry even when several
  // run before the next draw. That also keeps `entry` out of the dependencies: the actions stay
  // the same objects until the rules change, and memoized fields that receive them needn't redraw
  // at each key.
  const actions = useMemo(
    () => ({
      change,
      chooseType: (chosen: PerpsOrderType) => change((last) => chooseType(last, chosen)),
      typePrice: (typed: string) => change((last) => typePrice(last, 'price', typed, rules)),
      lowerPrice: () => change((last) => stepPrice(last, 'price', -1, rules)),
      raisePrice: () => change((last) => stepPrice(last, 'price', 1, rules)),
      typeStopPrice: (typed: string) => change((last) => typePrice(last, 'stopPrice', typed, rules)),
      lowerStopPrice: () => change((last) => stepPrice(last, 'stopPrice', -1, rules)),
      raiseStopPrice: () => change((last) => stepPrice(last, 'stopPrice', 1, rules)),
      // Choices such as this one replace a single field. Type, size unit and post-only go through
      // functions of `./entry` instead; keep to those, as a plain spread would skip whatever else
      // they adjust.
      chooseStopBasis: (stopBasis: PerpsEntry['stopBasis']) => change((last) => ({ ...last, stopBasis })),
      chooseStopType: (stopType: PerpsEntry['stopType']) => change((last) => ({ ...last, stopType })),
      typeSize: (typed: string) => change((last) => typeSize(last, typed, rules)),
      chooseSizeIn: (sizeIn: PerpsEntry['sizeIn']) => change((last) => chooseSizeIn(last, sizeIn)),
      choosePostOnly: (isPostOnly: boolean) => change((last) => choosePostOnly(last, isPostOnly)),
      chooseTime: (timeInForce: PerpsEntry['timeInForce']) => change((last) => ({ ...last, timeInForce })),
    }),
    [rules],
  );
  return { entry, ...actions };
}

/** Takes over what is pressed in the order book, also the same price again, and tells the book how tall the form is. */
function useOrderBookBeside({ type, hasTriggers }: PerpsEntry, takePrice: (price: string) => void) {
  // Subscribes to the pressed price, whereas the effects below fetch the store with `getState`, so
  // that its setters cause no further draws here.
  const picked = usePerpsStore(({ trade }) => trade.selectedPrice);
  useEffect(() => {
    const { trade } = usePerpsStore.getState();
    trade.setOrderType(type);
    trade.setShowTrigger(hasTriggers);
  }, [type, hasTriggers]);
  // Clearing the price after taking it makes a second press on the same price count as a change
  // from undefined. Without that the value would stay equal and the effect wouldn't run. The
  // clearing itself runs the effect once more, which ends at the first line.
  useEffect(() => {
    if (picked === undefined) return;
    takePrice(picked);
    usePerpsStore.getState().trade.setSelectedPrice(undefined);
  }, [picked, takePrice]);
}

function Form({ symbol, type: wishedType, instrument }: Props & { instrument: PerpsInstrument }) {
  const { t } = useTranslation();
  // Must stay memoized: the rules are the dependency of all the entry actions, so a new object at
  // each draw would renew every handler.
  const rules = useMemo(() => rulesOf(instrument), [instrument]);
  const assets = useMemo(
    () => ({
      base: formatUnderlyingAsset(symbol, instrument.underlying_asset),
      quote: formatSettlementAsset(instrument.settlement_asset),
    }),
    [symbol, instrument],
  );
  // `change` is taken out by itself because the submit hook, the trigger section and the order
  // book also alter the entry, beyond the named actions.
  const { entry, change, ...order } = useEntry(wishedType, rules);
  const { type, stopType } = entry;
  const isStop = type === 'STOP_ORDER';
  const isAtMarket = isMarketPriced(entry);
  // Undefined until the first layout. After that, the lists that open from narrow fields are given
  // the width of the whole form.
  const [width, setWidth] = useState<number>();
  const fields = {
    price: useRef<ComponentRef<typeof TextInput>>(null),
    size: useRef<ComponentRef<typeof TextInput>>(null),
    stopPrice: useRef<ComponentRef<typeof TextInput>>(null),
  };
  // A price from the book is converted to entry form and set directly, without `typePrice`, which
  // expects the edited text of a field. It is stored whatever the order type is, even while the
  // price field shows no price.
  const takePrice = useMemo(() => (price: string) => change((last) => ({ ...last, price: toEntry(price) })), [change]);
  useOrderBookBeside(entry, takePrice);
  // While a side is pressed or a request is busy, both buttons are disabled, so the two sides
  // can't be sent together; only the pressed one shows that it is loading.
  const { submit, pressedSide, isBusy } = useSubmit({ entry, rules, assets, instrument, fields, change });

  const { lowerPrice, raisePrice, chooseStopType, chooseSizeIn, chooseStopBasis, lowerStopPrice, raiseStopPrice } =
    order;
  // Kept as an element between draws, because a new one would defeat the `memo` of the price
  // field: typing a size would then redraw the price too. A limit order gets the stepper, a market
  // order nothing, and a stop order the choice of what it becomes once triggered.
  const priceEnd = useMemo(() => {
    if (type === 'LIMIT')
      return <PriceStepper height={FIELD_INSIDE} onDecrement={lowerPrice} onIncrement={raisePrice} />;
    if (type === 'MARKET') return null;
    return (
      <FieldEnd>
        <PerpsDropDown
          label={t('pro.order_form.type.label')}
          value={stopType}
          onChange={chooseStopType}
          containerWidth={width}
          options={[
            { value: 'MARKET', label: t('pro.order_form.market_order') },
            { value: 'LIMIT', label: t('pro.order_form.limit_order') },
          ]}
          testID={ids.DD_STOP_TYPE}
        />
      </FieldEnd>
    );
  }, [t, type, stopType, lowerPrice, raisePrice, chooseStopType, width]);
  // Depends on `entry.sizeIn` and not on the entire entry, so digits typed into the size don't
  // rebuild the list.
  const sizeEnd = useMemo(
    () => (
      <FieldEnd>
        <PerpsDropDown
          label={t('pro.futures.size_currency.label')}
          value={entry.sizeIn}
          onChange={chooseSizeIn}
          containerWidth={width}
          options={[
            { value: 'base', label: assets.base },
            { value: 'quote', label: assets.quote },
          ]}
          testID={ids.DD_SIZE_CURRENCY}
        />
      </FieldEnd>
    ),
    [t, entry.sizeIn, assets, chooseSizeIn, width],
  );
  const stopEnd = useMemo(
    () => <PriceStepper height={FIELD_INSIDE} onDecrement={lowerStopPrice} onIncrement={raiseStopPrice} />,
    [lowerStopPrice, raiseStopPrice],
  );

  // At market the price field gets undefined, which it shows as empty, so the placeholder appears,
  // while `entry.price` itself is left alone. The row with post-only and time in force is left out
  // as well. For a limit order, post-only locks the time in force; a stop order has no post-only
  // box, so there a set `isPostOnly` doesn't lock it.
  return (
    <Box gap="xs" onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}>
      <PerpsOrderTypeDropDown value={type} onChange={order.chooseType} containerWidth={width} />
      {isStop && (
        <Box>
          <PerpsAmountInput
            ref={fields.stopPrice}
            label={t('Stop Price')}
            value={entry.stopPrice}
            onChangeText={order.typeStopPrice}
            RightDecorator={stopEnd}
            testID={ids.ET_STOP_PRICE}
          />
          <TriggerBasisDropDown
            value={entry.stopBasis}
            onChange={chooseStopBasis}
            containerWidth={width}
            isAlone
            testID={ids.DD_STOP_BASIS}
          />
        </Box>
      )}
      <PerpsAmountInput
        ref={fields.price}
        label={t('pro.order_form.price.label')}
        value={isAtMarket ? undefined : entry.price}
        onChangeText={order.typePrice}
        disabled={isAtMarket}
        grayedOut={!isStop}
        placeholder={isAtMarket ? t('pro.trade.market_price.placeholder') : '0'}
        RightDecorator={priceEnd}
        testID={ids.ET_PRICE}
      />
      <PerpsAmountInput
        ref={fields.size}
        label={t('pro.futures.size.label')}
        placeholder={t('pro.futures.size.placeholder.text')}
        value={entry.size}
        onChangeText={order.typeSize}
        RightDecorator={sizeEnd}
        testID={ids.ET_SIZE}
      />
      {mayHaveTriggers(entry) && (
        <TriggerSection entry={entry} change={change} symbol={symbol} rules={rules} assets={assets} width={width} />
      )}
      {!isAtMarket && (
        <Box flexDirection="row" flexWrap="wrap" alignItems="center" justifyContent="space-between" columnGap="xxxs">
          {/* What waits for a trigger can't know yet whether it would meet other orders. */}
          {isStop ? (
            <Box />
          ) : (
            <Box flexDirection="row" alignItems="center" gap="xxs">
              <Checkbox
                value={entry.isPostOnly}
                onChange={order.choosePostOnly}
                label={t('pro.order_form.post_only.label')}
                testID={ids.RB_POSTONLY}
              />
              <PerpsTradeHelpIcon
                initialPage={TradeHelpPage.ORDER_EXECUTION}
                label={t('pro.order_form.post_only.label')}
              />
            </Box>
          )}
          <TimeInForcePicker
            value={entry.timeInForce}
            onChange={order.chooseTime}
            disabled={!isStop && entry.isPostOnly}
            dropDownWidth={width}
          />
        </Box>
      )}
      <AvailableMargin asset={assets.quote} />
      {(['BUY', 'SELL'] as const).map((side) => (
        <SideButton
          key={side}
          side={side}
          entry={entry}
          instrument={instrument}
          rules={rules}
          assets={assets}
          disabled={pressedSide !== undefined || isBusy}
          loading={pressedSide === side && isBusy}
          onPress={submit}
        />
      ))}
    </Box>
  );
}

const FieldEnd = ({ children }: { children: React.ReactNode }) => (
  <Box flexDirection="row" alignItems="center">
    <Box width={1} height={16} bg="canvasOutline" />
    {children}
  </Box>
);
