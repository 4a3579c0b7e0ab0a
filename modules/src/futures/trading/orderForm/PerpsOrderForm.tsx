/*
 * Waits for the market's instrument and then draws the order form for it. What is typed lives in a
 * small store made for each form; the rows get it inside one form object, read it through useEntry
 * and write it through change. Two effects copy the unit, the order type and the trigger box into
 * the shared perps store, and a price picked in the order book comes in from there. A press on a
 * side button goes to submit.
 */
import {
  formatSettlementAsset,
  formatUnderlyingAsset,
  type PerpsInstrument,
  usePerpsStore,
} from 'modules/pro/core/public';
import { TradeFormLoader } from 'modules/pro/trade/public';
import { toEntry } from 'modules/shared/amount/entryForm';
import { Box } from 'packages/tessel-ui';
import { memo, useEffect, useMemo, useRef, useState } from 'react';
import { createStore } from 'zustand';
import { AvailableMargin } from './AvailableMargin';
import { emptyEntry, type PerpsEntry, type PerpsOrderType, rulesOf } from './entry';
import { type FormState, useEntry } from './formState';
import { PriceRow, SizeRow, StopRow, TimeRow, TypeRow } from './rows';
import { SideButton } from './SideButton';
import { TriggerSection } from './TriggerSection';
import { useSubmit } from './useSubmit';

type Props = {
  symbol: string;
  /** The kind of order that a link has asked for, as it was written there. */
  type?: string;
};

/** Writes a futures order. Without the market's rules nothing could be checked, so it waits for them. */
export const PerpsOrderForm = memo(function PerpsOrderForm(props: Props) {
  const instrument = usePerpsStore(({ instrument }) => instrument.instruments?.get(props.symbol));
  // The key gives each market a fresh form: without it a price typed for one market would still
  // stand in the form of the next.
  return instrument ? <Form key={props.symbol} {...props} instrument={instrument} /> : <TradeFormLoader />;
});

/**
 * Keys are in capitals because the wish is converted before the lookup: "stop" becomes STOP and
 * gives STOP_ORDER.
 */
const wishes: Record<string, PerpsOrderType> = {
  LIMIT: 'LIMIT',
  MARKET: 'MARKET',
  STOP: 'STOP_ORDER',
  STOP_ORDER: 'STOP_ORDER',
};
/**
 * A missing or unknown wish falls back to the type in the shared store, which useOrderBookBeside
 * keeps at the last one used. It is read once, without following later changes.
 */
const wished = (type = '') => wishes[type.toUpperCase()] ?? usePerpsStore.getState().trade.selectedOrderType;

function Form({ symbol, type, instrument }: Props & { instrument: PerpsInstrument }) {
  // The function runs at the first draw only. If the link's type changes while the symbol stays,
  // the form keeps what the customer has made of it.
  const [entry] = useState(() =>
    createStore<PerpsEntry>(() => emptyEntry(wished(type), usePerpsStore.getState().trade.sizeIn)),
  );
  const [width, setWidth] = useState<number>();
  // Refs stay the same objects from draw to draw, so the memo below need not list them.
  const price = useRef(null);
  const size = useRef(null);
  const stopPrice = useRef(null);
  // Typing doesn't make a new form object, as the entry store inside stays the same. That lets
  // memoised children such as TriggerSection skip draws that are not about them.
  const form: FormState = useMemo(
    () => ({
      entry,
      // The second argument replaces the whole state instead of merging, so next has to return a
      // complete entry. That is why callers spread the last one.
      change: (next) => entry.setState(next, true),
      instrument,
      rules: rulesOf(instrument),
      assets: {
        base: formatUnderlyingAsset(symbol, instrument.underlying_asset),
        quote: formatSettlementAsset(instrument.settlement_asset),
      },
      width,
      fields: { price, size, stopPrice },
    }),
    [entry, instrument, symbol, width],
  );
  useOrderBookBeside(form);
  useSameUnit(form);
  // A pressed side locks both buttons, so a second order can't be pressed meanwhile. The spinner
  // shows on the pressed side alone, and only while busy.
  const { submit, pressedSide, isBusy } = useSubmit(form);
  return (
    <Box gap="xs" onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}>
      <TypeRow form={form} />
      <StopRow form={form} />
      <PriceRow form={form} />
      <SizeRow form={form} />
      <TriggerSection form={form} />
      <TimeRow form={form} />
      <AvailableMargin asset={form.assets.quote} />
      {(['BUY', 'SELL'] as const).map((side) => (
        <SideButton
          key={side}
          side={side}
          form={form}
          disabled={pressedSide !== undefined || isBusy}
          loading={pressedSide === side && isBusy}
          onPress={submit}
        />
      ))}
    </Box>
  );
}

/** The next market's form goes on in the unit that was chosen here: 100 dollars are not 100 coins. */
function useSameUnit(form: FormState) {
  const sizeIn = useEntry(form, (entry) => entry.sizeIn);
  // The first run writes back the unit that the form has just started with; later runs follow the
  // customer's choice.
  useEffect(() => usePerpsStore.getState().trade.setSizeIn(sizeIn), [sizeIn]);
}

/** Takes over what is pressed in the order book, also the same price again, and tells the book how tall the form is. */
function useOrderBookBeside(form: FormState) {
  const type = useEntry(form, (entry) => entry.type);
  const hasTriggers = useEntry(form, (entry) => entry.hasTriggers);
  useEffect(() => {
    const { trade } = usePerpsStore.getState();
    trade.setOrderType(type);
    trade.setShowTrigger(hasTriggers);
  }, [type, hasTriggers]);

  const picked = usePerpsStore(({ trade }) => trade.selectedPrice);
  const { change } = form;
  // Clearing the price after use makes the next press a change again: 100, undefined, 100. Left in
  // place, a second press on 100 would change nothing and a price edited meanwhile would stay. The
  // clearing itself runs this effect once more, which ends at the check for undefined.
  useEffect(() => {
    if (picked === undefined) return;
    change((last) => ({ ...last, price: toEntry(picked) }));
    usePerpsStore.getState().trade.setSelectedPrice(undefined);
  }, [picked, change]);
}
