/*
 * Lets verified customers join a trading competition, once each. The id in the query picks a state
 * from a fixed table, and a request passes only if that state is open and the customer has not
 * joined yet.
 */
import type { FastifyInstance } from 'fastify';
import { Refusal, v3, verified } from '../answers.ts';
import type { Exchange } from '../exchange.ts';

/** Trading competitions by their ids: one is open, one has not begun, one is over. */
const competitions: Record<string, 'open' | 'upcoming' | 'over' | undefined> = {
  42: 'open',
  43: 'upcoming',
  41: 'over',
};

/** The app knows these refusals by their words. */
const refuse = (status: number, en: string, id: string) => new Refusal(status, 'err_competition', { en, id });

export function tradingCompetitions(server: FastifyInstance, exchange: Exchange) {
  // Entries live in memory for as long as this server does, and are not written to the account.
  const joined = new Set<string>();
  server.post('/v3/benefit/competition/register', async (request) => {
    const account = verified(exchange, request);
    const { id = '' } = request.query as { id?: string };
    const state = competitions[id];
    // An id that the table doesn't list ends here, before its state is compared.
    if (!state) throw refuse(404, 'competition not found', 'kompetisi tidak ditemukan');
    if (state === 'over') throw refuse(400, 'competition has been expired', 'kompetisi telah berakhir');
    if (state === 'upcoming') throw refuse(400, "competition hasn't started yet", 'kompetisi belum dimulai');
    // The key joins both ids, so joining one competition doesn't block another.
    const entry = `${id} ${account.id}`;
    if (joined.has(entry)) throw refuse(400, 'user has registered', 'pengguna sudah terdaftar');
    joined.add(entry);
    return v3({});
  });
}
