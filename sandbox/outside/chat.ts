/*
 * Serves one fixed HTML page and leaves the rest to the browser. The page's script reads a payload
 * from the fragment of its own address, shows each entry as a bubble and adds what is typed below.
 * Browsers don't send the fragment along, so the server never sees the payload.
 */
import type { FastifyInstance } from 'fastify';

/** Stands in for the support chat: a page that repeats what the app has told it. */
export function chat(server: FastifyInstance) {
  server.get('/chat', async (_request, reply) => reply.type('text/html; charset=utf-8').send(page));
}

/**
 * The fragment must be percent-encoded JSON with a `payload` object, as the script parses it
 * before it greets or listens to the form. Entries without a value show as "-", and `textContent`
 * keeps markup in them plain text.
 */
const page = `<!doctype html>
<meta name="viewport" content="width=device-width">
<title>Support</title>
<style>
  body { margin: 0; min-height: 100vh; display: flex; flex-direction: column; font: 15px/1.5 system-ui; color: #14162b }
  main { flex: 1; padding: 16px }
  p { max-width: 80%; width: fit-content; margin: 0 0 8px; padding: 10px 14px; border-radius: 16px; background: #f4f3f0 }
  p.own { margin-left: auto; background: #3043bc; color: white }
  form { display: flex; padding: 12px 16px; border-top: 1px solid #e4e2dd }
  input { flex: 1; min-width: 0; padding: 10px 14px; border: 1px solid #dcdad5; border-radius: 12px; font: inherit }
</style>
<main></main>
<form><input aria-label="Message" placeholder="Message" autocomplete="off"></form>
<script>
  const { payload } = JSON.parse(decodeURIComponent(location.hash.slice(1)));
  const say = (text, who = '') => {
    document.querySelector('main').append(Object.assign(document.createElement('p'), { textContent: text, className: who }));
  };
  say('Halo' + (payload.name ? ' ' + payload.name : '') + '! Sandbox support here. This is what the app told me:');
  for (const [name, value] of Object.entries(payload)) say(name + ': ' + (value || '-'));
  document.querySelector('form').onsubmit = (event) => {
    event.preventDefault();
    const input = document.querySelector('input');
    say(input.value, 'own');
    input.value = '';
  };
</script>`;
