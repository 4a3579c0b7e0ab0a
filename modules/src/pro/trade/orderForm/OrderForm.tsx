import type { Ref } from 'react';
import type { OrderType } from './entry';

export type OrderFormHandle = { onPriceSelected: (price: number) => void };

type Props = {
  symbol: string;
  /** What a link has asked for, as it was written there. */
  wish: { side?: string; type?: string; source?: string };
  onTypeChanged: (type: OrderType) => void;
  ref?: Ref<OrderFormHandle>;
};

export const OrderForm = (_: Props) => null;
