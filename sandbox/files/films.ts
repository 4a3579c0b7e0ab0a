/*
 * Answers two GET routes with films as JSON: the file name gives language and page number, and a
 * film that cannot be found becomes an empty 404.
 */
import type { FastifyInstance } from 'fastify';
import { recurringBuyFilm } from './recurringBuyFilms.ts';
import { web3Film } from './web3Films.ts';

/** The exchange's file host, as far as it holds films: `/files/dca-onboarding/lottie-id/ID-SC1.json`. */
export function films(server: FastifyInstance) {
  server.get('/dca-onboarding/:folder/:file', async (request, reply) => {
    const { folder, file } = request.params as { folder: string; file: string };
    // A name that does not match leaves number undefined; Number then gives NaN, no film is found,
    // and the `&&` below stops before language is read.
    const [, language, number] = /^(EN|ID)-SC(\d)\.json$/.exec(file) ?? [];
    const film = recurringBuyFilm(language === 'ID' ? 'id' : 'en', Number(number));
    const isThere = film && folder === `lottie-${language!.toLowerCase()}`;
    return isThere ? film : reply.code(404).send();
  });
  server.get('/web3-stories/:language/:file', async (request, reply) => {
    const { language, file } = request.params as { language: string; file: string };
    const [, name = '', number] = /^(\w+)-(\d)\.json$/.exec(file) ?? [];
    return web3Film(language === 'en' ? 'en' : 'id', name, Number(number)) ?? reply.code(404).send();
  });
}
