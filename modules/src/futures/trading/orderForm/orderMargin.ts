/*
 * Works out the margin an order would take and reads what the customer holds to cover it.
 * `readHoldings` goes through the query cache and returns positions already converted by
 * `readPosition`. `marginCostOf` fetches nothing: positions, instrument and best prices all have
 * to be handed in.
 */
import type { QueryClient } from '@tanstack/react-query';
import {
  aggregatePerpsWalletBalances,
  K_PERPS_POSITIONS_QUERY_KEY,
  type PerpsInstrument,
  type PerpsMarginRow,
  type PerpsPosition,
  type PerpsPositionRow,
  readPosition,
} from 'modules/pro/core/public';
import { RetailQueryKeys } from 'packages/network';
import { bn, type Decimal } from 'packages/utils/bn';
import type { PerpsSide } from './entry';
import type { BestPrices, Estimate } from './estimate';
import { getMarginRequirement } from './marginCost';

type Known = { positions: PerpsPosition[]; instrument: PerpsInstrument; best: BestPrices };

/** How much margin an order on this side needs. */
export function marginCostOf(side: PerpsSide, { sizeBase, price }: Estimate, known: Known): Decimal {
  const { positions, instrument, best } = known;
  const position = positions.find(({ symbol }) => symbol === instrument.symbol);
  // Without a position in this symbol its quantities and costs count as 0, as do a missing fee or
  // margin requirement.
  const figures = {
    currentQty: position?.size ?? 0,
    initMargin: position?.orderMargin ?? 0,
    openOrderBuyQty: position?.openOrderBuyQuantity ?? 0,
    openOrderBuyCost: position?.openOrderBuyCost ?? 0,
    openOrderSellQty: position?.openOrderSellQuantity ?? 0,
    openOrderSellCost: position?.openOrderSellCost ?? 0,
    commission: Number(instrument.taker_fee ?? 0),
    initMarginReq: Number(instrument.initial_margin_requirement ?? 0),
  };
  // The side travels on as the sign of the quantity: selling 0.01 becomes -0.01.
  const quantity = (side === 'BUY' ? sizeBase : sizeBase.negated()).toNumber();
  return bn(getMarginRequirement({ askPrice: best.ask, bidPrice: best.bid }, figures, quantity, price.toNumber()));
}

const MARGINS = [RetailQueryKeys.K_PERPS_GET_MARGINS_QUERY_KEY];
const POSITIONS = [K_PERPS_POSITIONS_QUERY_KEY];

/**
 * What the customer holds at this moment, and can put behind an order. Where that isn't known yet, it waits for the answer;
 * nothing if there is none to be had.
 */
export async function readHoldings(client: QueryClient) {
  // Cached data is taken as it stands, whatever its age; only a key without data is waited for.
  const unknown = [MARGINS, POSITIONS].filter((queryKey) => client.getQueryData(queryKey) === undefined);
  // With `cancelRefetch: false` a request already under way is joined, not restarted. A failed one
  // doesn't throw here: its data just stays undefined.
  await Promise.all(unknown.map((queryKey) => client.refetchQueries({ queryKey }, { cancelRefetch: false })));
  const margins = client.getQueryData<PerpsMarginRow[]>(MARGINS);
  const positions = client.getQueryData<PerpsPositionRow[]>(POSITIONS);
  return margins && positions
    ? { total: aggregatePerpsWalletBalances(margins).total, positions: positions.map(readPosition) }
    : undefined;
}
