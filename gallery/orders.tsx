/*
 * Shows a spot order form, a futures form and a list of open order cards. The spot controls read
 * one order object and write back through a single merge function, with typed and stepped prices
 * first passing through the order form helpers. The futures form keeps its own state, so neither
 * form affects the other. The cards come from fixed sample orders, and their position in the list
 * decides how they are shown.
 */
import { PerpsAmountInput, typeAmount } from 'modules/futures/trading/controls/PerpsAmountInput';
import { PerpsDropDown } from 'modules/futures/trading/controls/PerpsDropDown';
import { PerpsFormInput } from 'modules/futures/trading/controls/PerpsFormInput';
import {
  type PerpsFormOrderType,
  PerpsOrderTypeDropDown,
} from 'modules/futures/trading/controls/PerpsOrderTypeDropDown';
import { AmountField } from 'modules/pro/trade/controls/AmountField';
import { Checkbox } from 'modules/pro/trade/controls/Checkbox';
import { OrderSideSwitcher } from 'modules/pro/trade/controls/OrderSideSwitcher';
import { OrderTypePicker } from 'modules/pro/trade/controls/OrderTypePicker';
import { PriceStepper } from 'modules/pro/trade/controls/PriceStepper';
import { SliderWithStep } from 'modules/pro/trade/controls/SliderWithStep';
import { TimeInForcePicker } from 'modules/pro/trade/controls/TimeInForcePicker';
import { emptyOrder, type Rules, stepPrice, typePrice } from 'modules/pro/trade/orderForm/entry';
import { OpenOrderCard } from 'modules/pro/trade/orders/OpenOrderCard';
import type { SpotOrder } from 'modules/pro/trade/orders/spotOrder';
import { Box } from 'packages/tessel-ui';
import { bn } from 'packages/utils/bn';
import { useState } from 'react';
import { Group, Page, say } from './parts';

/**
 * Typing and stepping both receive these rules, so the two ways of changing a price work from the
 * same limits. The fractional tick is given as text, which keeps it an exact decimal on its way
 * into bn.
 */
const rules: Rules = { priceTickSize: bn(10), quantityTickSize: bn('0.0001'), quoteDecimals: 0 };

/**
 * Base for the other sample orders, which spread it and change a few fields. The time is taken
 * once at module load, so the three orders share it.
 */
const bid: SpotOrder = {
  order_id: '1',
  symbol: 'BTC-IDR',
  side: 'BUY',
  type: 'LIMIT',
  status: 'PLACED',
  price: '1842350000',
  size: '0.02',
  cum_size: '0',
  created_at: Date.now(),
};
/**
 * The second order has 0.015 of 0.02 filled, which is 75 percent and leaves 0.005. The third sets
 * price and size to undefined on purpose: leaving them out would keep the values spread from the
 * bid. It has 0.01 filled at 1842000000, worth 18420000 rupiah.
 */
const orders: SpotOrder[] = [
  bid,
  { ...bid, order_id: '2', side: 'SELL', status: 'PARTIALLY_FILLED', cum_size: '0.015' },
  {
    ...bid,
    order_id: '3',
    type: 'MARKET',
    price: undefined,
    size: undefined,
    cum_size: '0.01',
    cum_price: '1842000000',
  },
];

const ignore = () => {};

/** What orders are written with, and how they stand in a list. */
export default function Orders() {
  // The price replaces the one from emptyOrder and is written as grouped text, the form in which
  // the field shows it.
  const [order, setOrder] = useState({ ...emptyOrder(), price: '1 842 350 000' });
  // Belongs to the slider alone; moving it changes neither the order nor the amount field.
  const [share, setShare] = useState(33);
  // Merges into the order of the current render. Two calls in one handler would both start from
  // that same order and the later would undo the earlier, so a handler should call this once with
  // all its changes.
  const change = (part: object) => setOrder({ ...order, ...part });
  // A typed price goes to typePrice together with the whole order, and the result is merged back;
  // the stepper does the same with -1 or 1. Ticking post-only disables the time in force picker
  // but leaves its value in the order, so it is still there after unticking. Of the cards, index 0
  // is plain, index 1 is being cancelled, and index 2 is shown as history without a cancel
  // handler.
  return (
    <Page>
      <Group title={say('Form', 'Form')}>
        <Box width={220} gap="s">
          <OrderSideSwitcher value={order.side} onPress={(side) => change({ side })} />
          <OrderTypePicker value={order.type} onChange={(type) => change({ type })} />
          <AmountField
            label="Price (IDR)"
            decimals={0}
            value={order.price}
            onChangeText={(typed) => change(typePrice(order, typed, rules))}
            right={
              <PriceStepper
                onDecrement={() => change(stepPrice(order, -1, rules))}
                onIncrement={() => change(stepPrice(order, 1, rules))}
              />
            }
          />
          <AmountField label="Amount (BTC)" decimals={8} onChangeText={ignore} />
          <SliderWithStep value={share} onValueChange={setShare} />
          <Box flexDirection="row" justifyContent="space-between">
            <Checkbox value={order.isPostOnly} onChange={(isPostOnly) => change({ isPostOnly })} label="Post-only" />
            <TimeInForcePicker
              value={order.timeInForce}
              onChange={(timeInForce) => change({ timeInForce })}
              disabled={order.isPostOnly}
              dropDownWidth={220}
            />
          </Box>
          <Checkbox value onChange={ignore} label={say('Out of reach', 'Tidak bisa ditekan')} disabled />
        </Box>
      </Group>
      <FuturesForm />
      <Group title={say('Orders', 'Order')}>
        <Box mx={-16}>
          {orders.map((each, index) => (
            <OpenOrderCard
              key={each.order_id}
              order={each}
              index={index}
              isOrderHistory={index === 2}
              isCancelling={index === 1}
              onPressCancel={index < 2 ? ignore : undefined}
            />
          ))}
        </Box>
      </Group>
    </Page>
  );
}

/**
 * Keeps type, unit and size apart from each other: choosing another unit does not convert the
 * size. The price inputs are fixed samples of an error, a helper text, and a disabled field with
 * and without greying.
 */
function FuturesForm() {
  const [type, setType] = useState<PerpsFormOrderType>('LIMIT');
  const [unit, setUnit] = useState('BTC');
  // Undefined until something is typed, so the first call of typeAmount gets no previous value.
  // Its result becomes the new size.
  const [size, setSize] = useState<string>();
  const units = ['BTC', 'USDT', '1000PEPE'].map((code) => ({ value: code, label: code }));
  // The number of decimals, 3, goes both to typeAmount and to the input, and the two must be
  // changed together.
  return (
    <Group title={say('Futures form', 'Form futures')}>
      <Box width={220} gap="xs">
        <PerpsOrderTypeDropDown value={type} onChange={setType} />
        <PerpsAmountInput
          label="Size"
          value={size}
          onChangeText={(typed) => setSize(typeAmount(size, typed, 3))}
          decimals={3}
          RightDecorator={<PerpsDropDown label="Unit" value={unit} onChange={setUnit} options={units} />}
        />
        <PerpsFormInput label="Price" value="90.000" error={say('The price is too low.', 'Harga terlalu rendah.')} />
        <PerpsFormInput label="Price" value="90.000" helperText={say('In USDT', 'Dalam USDT')} />
        <PerpsFormInput label="Price" placeholder={say('Market price', 'Harga market')} disabled />
        <PerpsFormInput label="Price" placeholder={say('Market price', 'Harga market')} disabled grayedOut={false} />
      </Box>
    </Group>
  );
}
