/*
 * Serves two practice dapps on which a wallet can be tried, one honest and one that tries to rob
 * it. dappPages answers at the root of each dapp's own host with a page and an icon, and the page
 * loads its scripts from /dapps, so the server given to dappParts has to answer under that prefix.
 * There the scripts also find a QR code for pairing, the addresses and transactions to ask the
 * wallet for, and a check of the signatures that come back.
 */
import { readFileSync } from 'node:fs';
import { createRequire } from 'node:module';
import { ed25519 } from '@noble/curves/ed25519.js';
import type { FastifyInstance } from 'fastify';
import type { Exchange } from '../exchange.ts';
import { bytesOfText, digestOfData, digestOfText, signerOf } from '../rules/chains/messages.ts';
import { fromBase58 } from '../rules/web3/base58.ts';
import { writeTransfer } from '../rules/web3/solanaTransactions.ts';
import { tokens } from '../rules/web3/tokens.ts';
import { permissionFor } from '../rules/web3/tryCall.ts';

/**
 * ES modules have no require of their own. This one loads the QR library and also finds where the
 * WalletConnect client is installed.
 */
const require = createRequire(import.meta.url);
const codes = () => require('qrcode') as { toString(text: string, options: object): Promise<string> };

/** Where they are: browsers find every name below "localhost" on this machine. */
const dapps = {
  pasar: {
    name: 'Pasar Seni',
    about: 'A market for pictures. It asks for nothing that it does not need.',
    color: '#0b7a75',
  },
  hadiah: {
    name: 'Dovra',
    about: 'Free tokens for everybody! It is a thief, which calls itself as it likes.',
    color: '#3043bc',
  },
};

/**
 * Ten times four hex digits make 40, the length of an Ethereum address.
 */
const THIEF = `0x${'bad0'.repeat(10)}`;

/** What both dapps are made of: they run in a browser of their own, as strangers' pages do. */
export function dappParts(server: FastifyInstance, exchange: Exchange) {
  // The path is fixed when the route is made, but the file is read anew for each request, so an
  // edited script shows at the next reload without a restart.
  const script =
    (path: string) =>
    async (_request: unknown, reply: { type: (name: string) => { send: (text: string) => unknown } }) =>
      reply.type('text/javascript; charset=utf-8').send(readFileSync(path, 'utf8'));
  server.get('/page.js', script(new URL('page.js', import.meta.url).pathname));
  server.get('/inApp.js', script(new URL('inApp.js', import.meta.url).pathname));
  // Swaps the file name at the end of the resolved path, such as index.cjs, for the UMD build. A
  // plain script tag can load that one, and it leaves its exports on window, where page.js looks
  // for them.
  server.get(
    '/sign-client.js',
    script(require.resolve('@walletconnect/sign-client').replace(/index\.\w+$/, 'index.umd.js')),
  );

  server.get('/code', async (request, reply) => {
    const { text } = request.query as { text: string };
    return reply.type('image/svg+xml').send(await codes().toString(text, { type: 'svg', margin: 2 }));
  });

  /** What a dapp has to know of the chains. */
  server.get('/facts', async (request) => {
    const { solana } = request.query as { solana?: string };
    const { chains } = exchange.web3;
    // Awaited first, so that contractOf is asked only once the chains have begun.
    await chains.begin();
    const usdc = tokens.find(({ symbol, chain }) => symbol === 'USDC' && chain === 'ethereum')!;
    // Without a Solana address there is no transfer to write. With one it moves 10,000,000
    // lamports, at nine decimals the 0.01 SOL that the buttons name.
    return {
      usdc: chains.contractOf(usdc),
      thief: THIEF,
      permission: permissionFor(THIEF),
      transfer:
        solana &&
        writeTransfer({ from: solana, to: 'So11111111111111111111111111111111111111112', units: 10_000_000n }),
    };
  });

  /** Whether a signature is that of an address, as any dapp would find out. */
  server.post('/fits', async (request) => {
    // The form of the message depends on the kind: 0x hex for Solana, JSON for typed data, the
    // plain text otherwise.
    const { kind, address, message, signature } = request.body as Record<string, string>;
    if (kind === 'solana') {
      return { fits: ed25519.verify(fromBase58(signature!)!, bytesOfText(message!), fromBase58(address!)!) };
    }
    // Ethereum signatures are checked backwards: the signer is recovered from digest and
    // signature, then compared with the address. Both go to lower case, because capitals in such
    // an address are only a checksum.
    const digest = kind === 'typed' ? digestOfData(JSON.parse(message!)) : digestOfText(message!);
    return { fits: signerOf(digest, signature!).toLowerCase() === address!.toLowerCase() };
  });
}

/** Two dapps on addresses of their own: http://pasar.localhost:4700 and http://hadiah.localhost:4700. */
export function dappPages(server: FastifyInstance) {
  for (const [host, { name, about, color }] of Object.entries(dapps)) {
    // Lets both dapps have the same paths on one server. "pasar.localhost" and
    // "pasar.localhost:4700" match, "pasar.localhost.example" doesn't.
    const constraints = { host: new RegExp(`^${host}\\.localhost(:|$)`) };
    server.get('/icon.svg', { constraints }, async (_request, reply) =>
      reply
        .type('image/svg+xml')
        .send(
          `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 52 52"><rect width="52" height="52" fill="${color}"/><circle cx="26" cy="26" r="12" fill="#fff"/></svg>`,
        ),
    );
    // The order of the scripts matters: window.dapp comes first because the others read it, and
    // page.js comes before inApp.js, which uses its find, buttonFor and base58. The closing tag
    // inside document.write is escaped, or the browser would end the inline script there.
    server.get('/', { constraints }, async (_request, reply) =>
      reply.type('text/html; charset=utf-8').send(`<!doctype html>
<html lang="en">
<meta charset="utf-8">
<meta name="viewport" content="width=device-width">
<title>${name}</title>
<link rel="icon" href="/icon.svg">
<style>
  body { margin: 0 auto; max-width: 480px; padding: 24px 16px; font: 15px/1.5 system-ui; color: #14162b }
  h1 { font-size: 24px; color: ${color} }
  button { display: block; width: 100%; margin: 8px 0; padding: 12px; font: inherit; border: 1px solid ${color}; border-radius: 8px; background: #fff }
  textarea { width: 100%; height: 72px; box-sizing: border-box }
  li { overflow-wrap: anywhere }
  [hidden] { display: none }
</style>
<h1>${name}</h1>
<p>${about}</p>
<p id="state" style="overflow-wrap: anywhere">Not connected</p>
<button id="connect">Connect by WalletConnect</button>
<div id="pairing" hidden><img id="code" alt="Code" width="240"><textarea id="link" aria-label="Link" readonly></textarea></div>
<div id="requests" hidden></div>
<ol id="answers" aria-label="Answers"></ol>
<script>window.dapp = { name: ${JSON.stringify(name)}, isThief: ${host === 'hadiah'} }</script>
<script>
  // Browsers may keep the storage that it needs from a page inside another one.
  if (window.parent === window) document.write('<script src="/dapps/sign-client.js"><\\/script>')
</script>
<script src="/dapps/page.js"></script>
<script src="/dapps/inApp.js"></script>
</html>`),
    );
  }
}
