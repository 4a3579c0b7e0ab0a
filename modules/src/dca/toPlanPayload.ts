import { bn } from 'packages/utils/bn';
import type { DCAPlan, DCAPlanPayload } from './records';
import { toWireSchedule } from './schedule/wireSchedule';

type Parts = Pick<DCAPlan, 'amount' | 'asset' | 'assets' | 'payment_method' | 'schedule' | 'title'> & {
  /** Left out for a new plan. */
  isPaused?: boolean;
};

/** Every request about a plan sends the whole of it: what is left out here would be lost there. */
export const toPlanPayload = ({
  amount,
  asset,
  assets,
  payment_method,
  schedule,
  title,
  isPaused,
}: Parts): DCAPlanPayload => ({
  amount: bn(amount).toNumber(),
  asset,
  assets: assets.map(({ allocation, id }) => ({ allocation: Number(allocation), id: Number(id) })),
  payment_method,
  schedule: toWireSchedule(schedule),
  title,
  ...(isPaused !== undefined && { is_paused: isPaused }),
});
