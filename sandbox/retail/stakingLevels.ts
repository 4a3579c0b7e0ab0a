/*
 * Answers what each staking level asks and brings, which level the caller has, and how much of a
 * coin is staked. The place of a minimum in stakingLevels is the level itself, and the benefits
 * are worked out from that number.
 */
import type { FastifyInstance } from 'fastify';
import { toText } from '../amounts.ts';
import { signedIn, tokenOf, v2 } from '../answers.ts';
import { stakingLevels } from '../earnTerms.ts';
import type { Exchange } from '../exchange.ts';

/** What each level of staked tokens brings, and which one the customer has. */
export function stakingLevelsOfCustomers(server: FastifyInstance, exchange: Exchange) {
  // Level 2 gives an apy of 5, two free sends and withdrawals, 17 as max_earn_percentage and a
  // referral bonus of 10. The apy list has five places, so a sixth level needs an entry there too.
  server.get('/v2/staking/DVQ/benefits', async (request) =>
    v2({
      current_user_level: exchange.earn.levelOf(exchange.sessions.get(tokenOf(request))?.account),
      benefits: stakingLevels.map((minimum_stake_amount, level) => ({
        level,
        minimum_stake_amount: String(minimum_stake_amount),
        benefits: {
          apy: [0, 3, 5, 8, 10][level],
          count_send_blockchain_free: level,
          count_withdrawal_free: level,
          max_earn_percentage: 15 + level,
          referral_commission_bonus_percentage: level * 5,
        },
      })),
    }),
  );

  const staked = async (request: Parameters<typeof signedIn>[1]) => {
    const { id } = signedIn(exchange, request).account;
    const { code, decimals } = exchange.coin((request.params as { code: string }).code);
    return v2({ balance: toText(exchange.ledger.balance(id, code, 'staking'), decimals) });
  };
  server.get('/v2/staking/:code/balance', staked);
  server.get('/v2/staking/:code/balance-settled', staked);
}
