import { getPnlPlusMinusSign, type PerpsTrade } from 'modules/pro/core/public';
import { bn, type Decimal } from 'packages/utils/bn';

/** To the last decimal, so that parts and their sum agree: "1,50", "0,03250005". */
export const writeExactly = (value: Decimal): string => value.toFormat(Math.max(2, value.dp() ?? 0));

/** "-USDT 0,03250005" */
export const writeSigned = (asset: string, value: Decimal): string =>
  `${getPnlPlusMinusSign(value)}${asset} ${writeExactly(value.abs())}`;

type Fees = Pick<PerpsTrade, 'realised_pnl' | 'broker_fee' | 'cfx_fee'>;

/** How the result of a trade comes about: what the trade itself brought, less both fees. */
export function resultOf({ realised_pnl = '0', broker_fee = '0', cfx_fee = '0' }: Fees) {
  const net = bn(realised_pnl);
  return { trade: net.plus(broker_fee).plus(cfx_fee), ownFee: bn(broker_fee), marketFee: bn(cfx_fee), net };
}

/** What all fills of an order have cost; undefined while one of them doesn't say. */
export function sumOfFees(trades: Pick<PerpsTrade, 'fee'>[]): Decimal | undefined {
  if (trades.some(({ fee }) => fee === undefined)) return undefined;
  return trades.reduce((sum, { fee = '0' }) => sum.plus(fee), bn(0));
}
