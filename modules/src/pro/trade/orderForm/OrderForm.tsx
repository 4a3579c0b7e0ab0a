/*
 * Lets a customer write a spot order and send it. The whole order is one immutable entry: every
 * field, the slider and a price picked outside go through an action that derives the next entry
 * from the last one by the functions in entry.ts. On a press the entry is read into figures,
 * checked against the market's limits and the balances, and only then placed. Balances and market
 * rules come from the pro store, the rules being needed before the form can mount at all.
 */
import { ProPopupService, type ProSymbolReference, useProStore } from 'modules/pro/core/public';
import { assetDecimalsIn, getCurrencyFormatFromQuoteCurrency } from 'modules/pro/shared/public';
import { ShrinkingText } from 'modules/shared/controls/ShrinkingText';
import { useTranslation } from 'packages/i18n';
import { Add } from 'packages/icons/Add';
import { Box, IconButton, Text, useTheme } from 'packages/tessel-ui';
import { formatNumber } from 'packages/utils/formatAmount';
import { type ComponentRef, memo, type Ref, useEffect, useImperativeHandle, useMemo, useRef, useState } from 'react';
import { Keyboard, type TextInput } from 'react-native';
import { openAsset } from '../assets/openAsset';
import { AmountField } from '../controls/AmountField';
import { Checkbox } from '../controls/Checkbox';
import { GuardedButton } from '../controls/GuardedButton';
import { OrderSideSwitcher } from '../controls/OrderSideSwitcher';
import { OrderTypePicker } from '../controls/OrderTypePicker';
import { PriceStepper } from '../controls/PriceStepper';
import { SliderWithStep } from '../controls/SliderWithStep';
import { TimeInForcePicker } from '../controls/TimeInForcePicker';
import { TRADE_FORM_TEST_LABELS } from '../testIds';
import { findProblem, NO_AMOUNT } from './checks';
import {
  afterPlacing,
  amountDecimalsOf,
  emptyOrder,
  type OrderEntry,
  type OrderSide,
  type OrderType,
  PRICE_DECIMALS,
  percentOf,
  type Rules,
  readOrder,
  stepPrice,
  type TimeInForce,
  takePrice,
  takeShare,
  turnTo,
  typeAmount,
  typePrice,
  typeTotal,
} from './entry';
import { MarketEstimate } from './MarketEstimate';
import { usePlaceOrder } from './placing';
import { TradeFormLoader } from './TradeFormLoader';

/**
 * The way in for a price picked outside the form; it goes through the same action as the form's
 * own changes.
 */
export type OrderFormHandle = { onPriceSelected: (price: number) => void };

type Props = {
  symbol: string;
  /** What a link has asked for, as it was written there. */
  wish: { side?: string; type?: string; source?: string };
  onTypeChanged: (type: OrderType) => void;
  ref?: Ref<OrderFormHandle>;
};

/**
 * Upper and lower case don't matter. Whatever isn't a sale or a market order, a missing or
 * misspelt wish included, becomes a limit order to buy.
 */
const wished = ({ side, type }: Props['wish']): [OrderSide, OrderType] => [
  side?.toUpperCase() === 'SELL' ? 'SELL' : 'BUY',
  type?.toUpperCase() === 'MARKET' ? 'MARKET' : 'LIMIT',
];

/** Writes an order. Without the market's rules nothing could be checked, so it waits for them. */
export function OrderForm(props: Props) {
  const reference = useProStore(({ reference }) => reference.symbols?.get(props.symbol));
  const quoteDecimals = useProStore(({ reference: { symbols } }) =>
    assetDecimalsIn(symbols, symbols?.get(props.symbol)?.quoteAsset ?? ''),
  );
  // The entry lives in Form, so it starts when the rules arrive, and would be lost if they went
  // away again.
  return reference ? <Form {...props} reference={reference} quoteDecimals={quoteDecimals} /> : <TradeFormLoader />;
}

/**
 * Undefined as long as the balances aren't loaded or the asset isn't among them, which is not the
 * same as a balance of zero.
 */
const availableIn = ({ assets }: ReturnType<typeof useProStore.getState>, code: string) =>
  assets.assets?.get(code)?.available;

/** The order as it stands, and what changes it. Each key draws the fields that it changes, and no others. */
function useOrderEntry(wish: Props['wish'], reference: ProSymbolReference, quoteDecimals: number) {
  // The wish counts only on the first render; a later one doesn't overwrite what the customer has
  // written.
  const [entry, setEntry] = useState<OrderEntry>(() => emptyOrder(...wished(wish)));
  const { baseAsset, quoteAsset } = reference;
  const rules: Rules = useMemo(() => ({ ...reference, quoteDecimals }), [reference, quoteDecimals]);
  // The actions keep their identity until the rules or assets change. Fields can therefore skip
  // drawing when another field changes.
  const actions = useMemo(() => {
    // Each change builds on the latest entry, not on the one last drawn, so two quick presses on
    // the stepper both count.
    const change = (next: (last: OrderEntry) => OrderEntry) => setEntry(next);
    // Read from the store at the moment of need. As a subscription, each new balance would rebuild
    // all the actions.
    const balances = () => {
      const store = useProStore.getState();
      return { base: availableIn(store, baseAsset), quote: availableIn(store, quoteAsset) };
    };
    return {
      balances,
      chooseSide: (side: OrderSide) => change((last) => turnTo(last, { side }, rules)),
      chooseType: (type: OrderType) => change((last) => turnTo(last, { type }, rules)),
      typePrice: (typed: string) => change((last) => typePrice(last, typed, rules)),
      takePrice: (price: number) => change((last) => takePrice(last, price, rules)),
      lowerPrice: () => change((last) => stepPrice(last, -1, rules)),
      raisePrice: () => change((last) => stepPrice(last, 1, rules)),
      typeAmount: (typed: string) => change((last) => typeAmount(last, typed, rules)),
      typeTotal: (typed: string) => change((last) => typeTotal(last, typed, rules)),
      // The slider speaks in percent and takeShare in parts of one: 25 becomes 0.25 of the
      // balance.
      takePercent: (percent: number) => change((last) => takeShare(last, percent / 100, balances(), rules)),
      chooseTime: (timeInForce: TimeInForce) => change((last) => ({ ...last, timeInForce })),
      // An order that only ever waits has to be allowed to wait.
      choosePostOnly: (isPostOnly: boolean) =>
        change((last) => ({ ...last, isPostOnly, timeInForce: isPostOnly ? 'GTC' : last.timeInForce })),
      // Gets the entry that was sent as well as the latest one, since the two can differ by the
      // time the order is through.
      beginAfter: (sent: OrderEntry) => change((last) => afterPlacing(last, sent)),
    };
  }, [rules, baseAsset, quoteAsset]);
  return { entry, rules, ...actions };
}

type FormProps = Props & { reference: ProSymbolReference; quoteDecimals: number };

function Form({ symbol, wish, onTypeChanged, ref, reference, quoteDecimals }: FormProps) {
  const { t } = useTranslation();
  const { baseAsset: base, quoteAsset: quote } = reference;
  const { entry, rules, ...order } = useOrderEntry(wish, reference, quoteDecimals);
  const { side, type, timeInForce, isPostOnly } = entry;
  const isBuy = side === 'BUY';
  const isLimit = type === 'LIMIT';
  // The gate before it may take seconds, and let two presses through one after the other.
  const sent = useRef<{ entry?: OrderEntry; hasMoved?: boolean }>({});
  const { place, isBusy } = usePlaceOrder({
    symbol,
    source: wish.source,
    onMoved: () => {
      // Marks the sent entry as used up, which is what submit looks at before it sends again.
      sent.current.hasMoved = true;
      // Goes by the entry that was sent, since the customer may have typed on in the meantime.
      order.beginAfter(sent.current.entry ?? entry);
    },
  });
  const priceField = useRef<ComponentRef<typeof TextInput>>(null);
  // Sits on whichever field the customer fills in: the total for a market buy, the amount
  // otherwise.
  const amountField = useRef<ComponentRef<typeof TextInput>>(null);

  // Runs on mount too, so the parent learns of a type that came from the link.
  useEffect(() => onTypeChanged(type), [type, onTypeChanged]);
  useImperativeHandle(ref, () => ({ onPriceSelected: order.takePrice }), [order.takePrice]);

  const submit = async () => {
    // Compared by identity: a second press with the very entry that went through stops here. If
    // the order never moved, the same entry may be sent again.
    if (sent.current.hasMoved && sent.current.entry === entry) return;
    const wanted = readOrder(entry, rules);
    // NO_AMOUNT is a mark, not a sentence for the customer, so it has to be dealt with before the
    // popup below. It leads to the amount field, except for a limit order with a total but no
    // price, where the price is what is missing.
    const problem = findProblem(wanted, reference, order.balances());
    const lacksPrice = isLimit && wanted.price.isZero();
    // A total alone has no amount until there is a price.
    if (problem === NO_AMOUNT && !(lacksPrice && entry.total)) return amountField.current?.focus();
    // Has to come before the popup: findProblem objects to a limit price of zero as well, and the
    // customer would get a sentence where an empty field says enough.
    if (lacksPrice) return priceField.current?.focus();
    Keyboard.dismiss();
    if (problem) return ProPopupService.show({ text: problem, iconType: 'warning' });
    // Set before placing, because onMoved reads it while place is still running. The new object
    // also drops the mark of the order before.
    sent.current = { entry };
    await place(wanted, entry);
  };

  // Built ahead of the layout, as the type and side decide where it goes. A limit order shows
  // amount, slider and total; a market buy total, slider and estimate; a market sale amount,
  // slider and estimate.
  const amount = (
    <AmountField
      ref={amountField}
      label={`${t('pro.order_form.amount.label')} (${base})`}
      value={entry.amount}
      decimals={amountDecimalsOf(rules)}
      onChangeText={order.typeAmount}
      testID={TRADE_FORM_TEST_LABELS.ET_TRADE_AMOUNT}
    />
  );
  const total = (
    <AmountField
      ref={isLimit ? undefined : amountField}
      label={`${t('pro.order_form.total.label')} (${quote})`}
      value={entry.total}
      decimals={quoteDecimals}
      onChangeText={order.typeTotal}
      testID={TRADE_FORM_TEST_LABELS.ET_TRADE_TOTAL}
    />
  );
  const { lowerPrice, raisePrice } = order;
  // Kept as one element, so that typing in any field doesn't hand the price field a new one.
  const stepper = useMemo(
    () => <PriceStepper onDecrement={lowerPrice} onIncrement={raisePrice} />,
    [lowerPrice, raisePrice],
  );

  return (
    <Box gap="xs">
      <OrderSideSwitcher value={side} onPress={order.chooseSide} />
      <OrderTypePicker value={type} onChange={order.chooseType} />
      {isLimit && (
        <AmountField
          ref={priceField}
          label={`${t('pro.order_form.price.label')} (${quote})`}
          value={entry.price}
          decimals={PRICE_DECIMALS}
          onChangeText={order.typePrice}
          testID={TRADE_FORM_TEST_LABELS.ET_TRADE_PRICE}
          right={stepper}
        />
      )}
      {isLimit || !isBuy ? amount : total}
      <Share entry={entry} base={base} quote={quote} onChange={order.takePercent} />
      {isLimit ? total : <MarketEstimate entry={entry} reference={reference} quoteDecimals={quoteDecimals} />}
      {isLimit && (
        <Box flexDirection="row" alignItems="center" justifyContent="space-between" gap="xxs">
          <Checkbox
            value={isPostOnly}
            onChange={order.choosePostOnly}
            label={t('pro.order_form.post_only.label')}
            testID={TRADE_FORM_TEST_LABELS.RB_POSTONLY}
          />
          <TimeInForcePicker
            value={timeInForce}
            onChange={order.chooseTime}
            disabled={isPostOnly}
            dropDownWidth={220}
          />
        </Box>
      )}
      <Available code={isBuy ? quote : base} />
      <GuardedButton
        buttonColor={isBuy ? 'successPrimary' : 'dangerPrimary'}
        textColor="staticLight"
        loading={isBusy}
        onPress={() => void submit()}
        testID={TRADE_FORM_TEST_LABELS.BTN_PLACE_ORDER}
      >
        {t(isBuy ? 'pro.order_form.buy.cta' : 'pro.order_form.sell.cta', { currency: base })}
      </GuardedButton>
    </Box>
  );
}

type ShareProps = { entry: OrderEntry; base: string; quote: string; onChange: (percent: number) => void };

/** How much of the balance the order takes. It only follows the amount, or a typed 33 % would jump to 35. */
function Share({ entry, base, quote, onChange }: ShareProps) {
  // Subscribes to these two balances alone, so the slider moves when one of them changes, even if
  // the order doesn't.
  const balances = {
    base: useProStore((store) => availableIn(store, base)),
    quote: useProStore((store) => availableIn(store, quote)),
  };
  return <SliderWithStep value={percentOf(entry, balances)} onValueChange={onChange} />;
}

/** What the order can be paid with, and the way to more of it. */
const Available = memo(function Available({ code }: { code: string }) {
  const { t } = useTranslation();
  const { colors } = useTheme();
  // A balance of zero is still an object and is shown as a figure; only a missing one brings up
  // the loading text.
  const available = useProStore((store) => availableIn(store, code));
  const decimals = useProStore(({ reference }) => assetDecimalsIn(reference.symbols, code));
  // Rupiah goes by its symbol, any other asset by its code, as in "BTC" before the figure.
  const prefix = code === 'IDR' ? getCurrencyFormatFromQuoteCurrency(code).prefixSymbol : code;
  return (
    <Box flexDirection="row" alignItems="center" gap="xxs">
      <Box flex={1}>
        <Text variant="label10" color="inkTertiary">
          {t('pro.order_form.available.label')}
        </Text>
        <ShrinkingText
          variant="label12"
          fontFamily="Inter-SemiBold"
          testID={TRADE_FORM_TEST_LABELS.LBL_AVAILABLE_AMOUNT}
        >
          {available ? `${prefix} ${formatNumber(available, decimals)}` : t('loading.general')}
        </ShrinkingText>
      </Box>
      <IconButton
        variant="icon-20"
        onPress={() => openAsset(code)}
        accessibilityLabel={t('pro.order_form.topup.label')}
        testID={TRADE_FORM_TEST_LABELS.BTN_TOPUP}
      >
        <Add width={16} height={16} color={colors.productPrimary} />
      </IconButton>
    </Box>
  );
});
