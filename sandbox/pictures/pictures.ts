/*
 * Draws SVG pictures from text on request, so no image files are kept for coins, covers, banks,
 * products or networks. A name is hashed by seedOf, and the hash picks shape, turn or hue, which
 * gives the same name the same picture each time. Routes take the name from the path, look up a
 * colour or path data where there is one, and send the finished string as image/svg+xml.
 */
import type { FastifyInstance } from 'fastify';
import { Refusal } from '../answers.ts';
import type { Exchange } from '../exchange.ts';
import { seedOf } from '../rules/market.ts';
import { type NetworkName, networks } from '../rules/networks.ts';
import { productIcons } from './productIcons.ts';

/** Simple marks on a field of 32 by 32; each coin gets one, turned its own way. */
const marks = [
  '<path d="M16 7l9 9-9 9-9-9z"/>',
  '<path d="M16 7.5l8 14H8z"/>',
  '<path d="M9 11h14l-3 3H6zm3 7h14l-3 3H9z"/>',
  '<path d="M16 7l7.8 4.5v9L16 25l-7.8-4.5v-9zm0 5.2l-3.3 1.9v3.8l3.3 1.9 3.3-1.9v-3.8z" fill-rule="evenodd"/>',
  '<path d="M16 7a9 9 0 109 9h-4.5a4.5 4.5 0 11-4.5-4.5z"/>',
  '<path d="M13.5 7h5v6.5H25v5h-6.5V25h-5v-6.5H7v-5h6.5z"/>',
  '<circle cx="16" cy="10.5" r="3.5"/><circle cx="10.5" cy="20" r="3.5"/><circle cx="21.5" cy="20" r="3.5"/>',
  '<path d="M10 8h4v16h-4zm8 4h4v12h-4z"/>',
];

/** Painted in the colour of whoever shows it, as real logos are; its own one holds where nobody names another. */
export const draw = (name: string, color: string) => {
  // The shift by zero makes the hash an unsigned 32-bit number. A negative one would give a
  // negative remainder below, and marks has nothing at a negative index.
  const seed = seedOf(name) >>> 0;
  // The remainder picks the mark, while bits 8 and 9 pick a turn of 0, 45, 90 or 135 degrees, so
  // shape and turn vary apart. A seed of 517 gives 517 % 8 = 5, the sixth mark, and (517 >>> 8) %
  // 4 = 2, a turn of 90 degrees. The gradient's id is the name, so that different coins drawn
  // inside one page each keep their own.
  return `<svg xmlns="http://www.w3.org/2000/svg" width="32" height="32" viewBox="0 0 32 32" fill="none" color="${color}">
<defs><linearGradient id="${name}" x1="4" y1="2" x2="28" y2="30" gradientUnits="userSpaceOnUse"><stop stop-color="#fff" stop-opacity="0.3"/><stop offset="1" stop-color="#fff" stop-opacity="0"/></linearGradient></defs>
<circle cx="16" cy="16" r="16" fill="currentColor"/>
<circle cx="16" cy="16" r="16" fill="url(#${name})"/>
<g fill="#fff" transform="rotate(${((seed >>> 8) % 4) * 45} 16 16)">${marks[seed % marks.length]}</g>
</svg>`;
};

/** A wide picture for articles, banners and cards. */
const drawCover = (name: string) => {
  // One hue settles the whole cover. A hue of 200 runs from 200 to 240 degrees and puts the circle
  // at 120 + (200 % 7) * 60 = 360. The circle's centre stays between 120 and 480, so it never
  // leaves the field.
  const hue = (seedOf(name) >>> 0) % 360;
  return `<svg xmlns="http://www.w3.org/2000/svg" width="640" height="320" viewBox="0 0 640 320">
<defs><linearGradient id="sky" x2="1" y2="1"><stop stop-color="hsl(${hue} 45% 62%)"/><stop offset="1" stop-color="hsl(${hue + 40} 50% 34%)"/></linearGradient></defs>
<path fill="url(#sky)" d="M0 0h640v320H0z"/>
<circle cx="${120 + (hue % 7) * 60}" cy="110" r="56" fill="#fff" fill-opacity="0.35"/>
<path d="M0 250q120-90 260-30t380-70v170H0z" fill="#fff" fill-opacity="0.16"/>
<path d="M0 285q180-70 330-20t310-40v95H0z" fill="#fff" fill-opacity="0.22"/>
</svg>`;
};

export function pictures(server: FastifyInstance, exchange: Exchange) {
  server.get('/coins/:file', async (request, reply) => {
    const code = (request.params as { file: string }).file.replace('.svg', '');
    return reply.type('image/svg+xml').send(draw(code, exchange.coin(code).color));
  });
  // The file name is hashed with its ending, so a cover asked for with .svg differs from one asked
  // for without.
  server.get('/covers/:file', async (request, reply) =>
    reply.type('image/svg+xml').send(drawCover((request.params as { file: string }).file)),
  );
  server.get('/banks/:file', async (request, reply) => {
    const name = (request.params as { file: string }).file.replace('.svg', '');
    const color = `hsl(${(seedOf(name) >>> 0) % 360} 60% 38%)`;
    // Names over four letters get the smaller type and are cut at six to fit the tile: ABCDEFG
    // shows as ABCDEF in size 7.
    const drawing = `<svg xmlns="http://www.w3.org/2000/svg" width="32" height="32" viewBox="0 0 32 32"><rect width="32" height="32" rx="8" fill="${color}"/><text x="16" y="20" text-anchor="middle" font-family="sans-serif" font-weight="700" font-size="${name.length > 4 ? 7 : 10}" fill="#fff">${name.slice(0, 6)}</text></svg>`;
    return reply.type('image/svg+xml').send(drawing);
  });
  // In the product's blue, which the app replaces by that of its theme.
  server.get('/products/:file', async (request, reply) => {
    const lines = productIcons[(request.params as { file: string }).file.replace('.svg', '')];
    const drawing = `<svg xmlns="http://www.w3.org/2000/svg" width="24" height="24" viewBox="0 0 24 24" fill="none" stroke="#0A50E2" stroke-width="1.75" stroke-linecap="round" stroke-linejoin="round"><path d="${lines}"/></svg>`;
    return reply.type('image/svg+xml').send(drawing);
  });
  server.get('/networks/:file', async (request, reply) => {
    // The cast only quiets the type checker. A name that isn't in the table gives undefined here,
    // which the next check turns into a 404.
    const network = networks[(request.params as { file: string }).file.replace('.svg', '') as NetworkName];
    if (!network)
      throw new Refusal(404, 'err_not_found', { en: 'There is no such network.', id: 'Jaringan tidak ada.' });
    // The mark comes from the token type, so networks of one type share a shape and differ by
    // colour.
    return reply.type('image/svg+xml').send(draw(network.tokenType, network.color));
  });
}
