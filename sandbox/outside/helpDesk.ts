/*
 * Takes support tickets as forms with photos and serves those photos again. A ticket goes to
 * `exchange.tickets` with the addresses of its photos, while the photos themselves stay in a map
 * under the same addresses.
 */
import type { FastifyInstance, FastifyRequest } from 'fastify';
import { Refusal } from '../answers.ts';
import type { Exchange } from '../exchange.ts';
import { photoIn, takeForms } from '../photos.ts';

/**
 * A ticket is refused if one of these is absent or empty; the message lists them, as in "Missing:
 * email,type".
 */
const wanted = ['description', 'email', 'subject', 'priority', 'status', 'type'];

const refuse = (status: number, message: string) =>
  new Refusal(status, 'help_desk_refused', { en: message, id: message });

/** Stands in for the exchange's own address that signs tickets, and for the help desk behind it. */
export function helpDesk(server: FastifyInstance, exchange: Exchange) {
  const pictures = new Map<string, Buffer>();

  takeForms(server);

  async function takeTicket(request: FastifyRequest) {
    const parts = [...(request.body as FormData).entries()];
    const fields = Object.fromEntries(parts.filter(([, value]) => typeof value === 'string')) as Record<string, string>;
    const missing = wanted.filter((name) => !fields[name]);
    if (missing.length > 0) throw refuse(400, `Missing: ${missing}`);

    // Tickets count from 1: with two on the list, the next is 3.
    const id = exchange.tickets.length + 1;
    const attachments: string[] = [];
    for (const [name, file] of parts) {
      if (typeof file === 'string') continue;
      const picture = await photoIn(file);
      // One file that is no photo, or stands under another field name, refuses the whole ticket,
      // as it is pushed only after this loop.
      if (name !== 'attachments[]' || !picture) throw refuse(400, `${file.name} is no photo`);
      const address = `/outside/help-desk/attachments/${id}/${file.name}`;
      pictures.set(address, picture);
      attachments.push(address);
    }
    const { subject = '', ...others } = fields;
    exchange.tickets.push({ subject, fields: others, attachments });
    return { id, ...fields };
  }

  server.post('/help-desk/api/v2/tickets', async (request, reply) => reply.code(201).send(await takeTicket(request)));
  // Keys are whole addresses beginning with "/outside", so the lookup relies on that prefix for
  // these routes. Decoding lets "my%20photo.jpg" find "my photo.jpg".
  server.get('/help-desk/attachments/*', async (request, reply) =>
    reply.type('image/jpeg').send(pictures.get(decodeURIComponent(request.url))),
  );
}
