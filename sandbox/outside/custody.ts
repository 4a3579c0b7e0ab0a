/*
 * Gives a device its public routes to the exchange's custody rules: registering keys, keeping a
 * backup, fetching a transaction and handing in its signature. Each route first turns the token in
 * the `x-custody-token` header into an owner, and all state stays in `custody`.
 */
import type { FastifyInstance, FastifyRequest } from 'fastify';
import type { Exchange } from '../exchange.ts';
import type { KeySet } from '../rules/web3/custody.ts';

/** What the kit on a device asks of the service that looks after its keys. */
export function custody(server: FastifyInstance, { web3: { custody } }: Exchange) {
  // Throws rather than returning nothing, so routes can use the result inline; Fastify takes the
  // 401 from `statusCode`.
  const ownerOf = (request: FastifyRequest) => {
    const owner = custody.ownerOf(String(request.headers['x-custody-token']));
    if (!owner) throw Object.assign(new Error('The token has ended'), { statusCode: 401 });
    return owner;
  };
  const idOf = (request: FastifyRequest) => (request.params as { id: string }).id;
  const unknown = () => Object.assign(new Error('No such transaction'), { statusCode: 404 });

  server.get('/custody/keys', async (request) => {
    const { ecdsa, eddsa } = custody.keysOf(ownerOf(request)) ?? {};
    return ecdsa ? { ecdsa, eddsa } : {};
  });
  server.post('/custody/keys', async (request) => {
    custody.register(ownerOf(request), request.body as KeySet);
    return {};
  });

  server.get('/custody/backup', async (request) => ({ backup: custody.keysOf(ownerOf(request))?.backup }));
  server.put('/custody/backup', async (request) => {
    // The backup is a field of the key set, so keys have to be registered first; without them the
    // answer is 404.
    const keys = custody.keysOf(ownerOf(request));
    if (!keys) throw unknown();
    keys.backup = (request.body as { backup: string }).backup;
    return {};
  });

  server.get('/custody/transactions/:id', async (request) => {
    const handed = await custody.handOut(idOf(request), ownerOf(request));
    if (!handed) throw unknown();
    return handed;
  });
  server.post('/custody/transactions/:id/signature', async (request, reply) => {
    const { signature } = request.body as { signature: string };
    // The text is JSON within JSON: `message` holds the string {"text":"The signature does not
    // fit."}, which the caller has to parse once more.
    const refuse = (text: string) => reply.code(400).send({ message: JSON.stringify({ text }) });
    // Whatever is thrown in here, by the lookup of the owner or by the signing, becomes a 400 with
    // its text.
    try {
      const isSigned = await custody.sign(idOf(request), ownerOf(request), signature);
      return isSigned ? {} : refuse('The signature does not fit.');
    } catch (error) {
      return refuse((error as Error).message);
    }
  });
}
