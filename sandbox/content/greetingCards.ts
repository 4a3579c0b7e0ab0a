/*
 * Serves the themes for greeting cards, with names in both languages.
 */
import type { FastifyInstance } from 'fastify';

const themes = [
  { name: 'Selamat ulang tahun', name_EN: 'Happy birthday' },
  { name: 'Terima kasih', name_EN: 'Thank you' },
  { name: 'Selamat Lebaran', name_EN: 'Happy Eid' },
];

/** Pictures for whoever sends crypto to a friend. */
export function greetingCards(server: FastifyInstance) {
  // Position picks the picture: the third theme gets `card-3.svg`, so reordering themes also swaps
  // their pictures.
  server.get('/thematic-sends', async (request) =>
    themes.map((theme, place) => ({
      ...theme,
      order: place + 1,
      image: { url: `http://${request.host}/pictures/covers/card-${place + 1}.svg` },
    })),
  );
}
