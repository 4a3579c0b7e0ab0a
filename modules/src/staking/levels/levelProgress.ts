import { bn } from 'packages/utils/bn';
import type { StakingBenefitLevel } from '../api';

/** The level that a staked balance has reached, and in its decimals the share of the way to the next one. */
export function levelProgress(balance: string | number, levels: StakingBenefitLevel[]): number {
  const next = levels.findIndex(({ minimum_stake_amount }) => bn(minimum_stake_amount).gt(balance));
  if (next === 0) return 0;
  const reached = levels.at(next === -1 ? -1 : next - 1);
  if (!reached) return 0;
  if (next === -1) return levels.length - 1;
  const start = bn(reached.minimum_stake_amount);
  const way = bn(levels[next]!.minimum_stake_amount).minus(start);
  return reached.level + bn(balance).minus(start).div(way).toNumber();
}
