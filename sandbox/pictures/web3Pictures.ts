/*
 * Draws the pictures of tokens, collections, single pieces and stories under /web3/. Every route
 * goes through one helper, which reads the path, calls a drawing function and answers 404 where
 * that function gives nothing. Cloths are put together from a motif, an ink, a turn and a ground,
 * all picked from the hash of a name, while tokens reuse the coin drawing and stories use fixed
 * icons.
 */
import type { FastifyInstance } from 'fastify';
import { scatter, seedOf } from '../rules/market.ts';
import { draw } from './pictures.ts';

/**
 * Colours are picked by their place in the list and by its length, so adding, removing or moving
 * one changes the cloths of names already in use.
 */
const grounds = ['#1B2250', '#6B3E1F', '#B3541E', '#1F5A4A', '#3043BC', '#7A2E4D'];
const inks = ['#F6E7C8', '#F2C14E', '#E8894A', '#AEBBFF', '#9BD3B4'];

/** One tile of a cloth, 80 by 80. */
const motifs = [
  // Kawung: four petals.
  (ink: string) =>
    `<g fill="${ink}"><ellipse cx="20" cy="20" rx="9" ry="20" transform="rotate(-45 20 20)"/><ellipse cx="60" cy="20" rx="9" ry="20" transform="rotate(45 60 20)"/><ellipse cx="20" cy="60" rx="9" ry="20" transform="rotate(45 20 60)"/><ellipse cx="60" cy="60" rx="9" ry="20" transform="rotate(-45 60 60)"/></g>`,
  // Parang: slanting waves.
  (ink: string) =>
    `<path d="M-10 50q25-5 30-30t30-30M30 90q25-5 30-30t30-30" fill="none" stroke="${ink}" stroke-width="12" stroke-linecap="round"/>`,
  // Truntum: a small star.
  (ink: string) =>
    `<path d="M40 10l7 23 23 7-23 7-7 23-7-23-23-7 23-7z" fill="${ink}"/><circle cx="0" cy="0" r="8" fill="${ink}"/><circle cx="80" cy="80" r="8" fill="${ink}"/>`,
  // Megamendung: clouds.
  (ink: string) =>
    `<g fill="none" stroke="${ink}" stroke-width="5"><path d="M5 55a17 17 0 0 1 20-24 20 20 0 0 1 34 4 14 14 0 0 1 14 20z"/><path d="M20 48a8 8 0 0 1 10-9 12 12 0 0 1 20 3 7 7 0 0 1 8 6z"/></g>`,
];

/** The same name always gives the same cloth. */
function cloth(name: string, count: number): string {
  const seed = seedOf(name);
  // Scatter's figure is taken to lie from -1 up to, but not including, 1, and is stretched over
  // the list. With five inks, 0.5 becomes 0.75 * 5 = 3.75 and picks the fourth. Each choice passes
  // its own figure number, so that the ink doesn't follow from the motif.
  const pick = <Choice>(from: Choice[], figure: number) =>
    from[Math.floor(((scatter(seed, figure, 0) + 1) / 2) * from.length)]!;
  const tile = pick(motifs, 1)(pick(inks, 2));
  const turn = pick([0, 90, 45], 3);
  // The picture stays 640 wide whatever the count, so more tiles means smaller ones: a count of 2
  // shows each tile 320 wide, a count of 4 shows it 160 wide. The ground is painted before the
  // pattern, which would otherwise be hidden under it.
  return `<svg xmlns="http://www.w3.org/2000/svg" width="640" height="640" viewBox="0 0 ${count * 80} ${count * 80}">
<defs><pattern id="tile" width="80" height="80" patternUnits="userSpaceOnUse" patternTransform="rotate(${turn})">${tile}</pattern></defs>
<path fill="${pick(grounds, 4)}" d="M0 0h${count * 80}v${count * 80}H0z"/>
<path fill="url(#tile)" d="M0 0h${count * 80}v${count * 80}H0z"/>
</svg>`;
}

const icons: Record<string, string> = {
  key: '<circle cx="28" cy="32" r="9"/><path d="M37 32h20m-7 0v8m-7-8v6"/>',
  tokens: '<circle cx="28" cy="32" r="12"/><path d="M38 22a12 12 0 1 1 0 20"/>',
  nfts: '<rect x="18" y="18" width="28" height="28" rx="5"/><path d="m18 40 9-9 7 7 5-5 7 7"/>',
};

/** What strangers have put on the chains of the web3 wallet, and the round pictures of its stories. */
export function web3Pictures(server: FastifyInstance) {
  const send = (path: string, make: (name: string, file: string) => string | undefined) =>
    server.get(`/web3/${path}`, async (request, reply) => {
      // Only the path for single pieces has a name part; elsewhere it is empty and the drawing
      // function ignores it.
      const { name = '', file } = request.params as { name?: string; file: string };
      const drawing = make(name, file.replace('.svg', ''));
      return drawing ? reply.type('image/svg+xml').send(drawing) : reply.code(404).send();
    });

  send('tokens/:file', (_, symbol) => {
    // The prefix is dropped for the shape but kept for the hue: false-abc has the mark of abc, in
    // a colour hashed from the whole symbol.
    const picture = draw(symbol.replace('false-', ''), `hsl(${(seedOf(symbol) >>> 0) % 360} 55% 42%)`);
    // Who draws it as a part of the page runs what its maker has written.
    return symbol.startsWith('false')
      ? picture.replace('</svg>', '<script>document.title="taken"</script></svg>')
      : picture;
  });
  send('collections/:file', (_, id) => cloth(id, 2));
  // The collection's id is part of the hashed text, so token 1 of two collections gets two seeds.
  // The id "gone" stands for a picture that can't be had and ends in a 404.
  send('nfts/:name/:file', (id, token) => (id === 'gone' ? undefined : cloth(`${id} ${token}`, 4)));
  // An unknown story has no icon, so the && passes undefined on and the helper answers 404.
  send(
    'stories/:file',
    (_, name) =>
      icons[name] &&
      `<svg xmlns="http://www.w3.org/2000/svg" width="64" height="64" viewBox="0 0 64 64"><path fill="#3043BC" d="M0 0h64v64H0z"/><g fill="none" stroke="#fff" stroke-width="3.5" stroke-linecap="round" stroke-linejoin="round">${icons[name]}</g></svg>`,
  );
}
