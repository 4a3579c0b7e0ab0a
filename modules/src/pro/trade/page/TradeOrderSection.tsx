import { Box } from 'packages/tessel-ui';
import { useCallback, useRef, useState } from 'react';
import { besideForm } from '../book/BookSides';
import { OrderBook } from '../book/OrderBook';
import type { OrderType } from '../orderForm/entry';
import { OrderForm, type OrderFormHandle } from '../orderForm/OrderForm';

type Props = {
  symbol: string;
  /** What a link has asked for. */
  side?: string;
  type?: string;
  source?: string;
};

/** Where orders are written, beside what others offer. A press on a price takes it over. */
export function TradeOrderSection({ symbol, ...wish }: Props) {
  const form = useRef<OrderFormHandle>(null);
  const [orderType, setOrderType] = useState<OrderType>('LIMIT');
  const takePrice = useCallback((price: number) => form.current?.onPriceSelected(price), []);
  return (
    <Box flexDirection="row" alignItems="flex-start" gap="s" p="m">
      <Box flex={1}>
        <OrderForm ref={form} symbol={symbol} wish={wish} onTypeChanged={setOrderType} />
      </Box>
      <Box {...besideForm}>
        <OrderBook symbol={symbol} orderType={orderType} onPriceSelected={takePrice} />
      </Box>
    </Box>
  );
}
