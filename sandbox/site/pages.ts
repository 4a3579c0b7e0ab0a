import type { FastifyInstance, FastifyRequest } from 'fastify';

/** Stands in for the exchange's own web site: every address below it is a page that says what it was asked for. */
export function pages(server: FastifyInstance) {
  server.get('/*', async (request, reply) => {
    const { '*': path } = request.params as { '*': string };
    // Many real pages refuse to be shown inside another one.
    if (path.endsWith('not-in-a-frame')) reply.header('x-frame-options', 'DENY');
    const send = (html: string) => reply.type('text/html; charset=utf-8').send(html);
    if (path.includes('how-to-deposit')) return send(howToDeposit(path));
    if (path.includes('rewards/')) return send(rewardTerms(path, (request.query as { mode?: string }).mode === 'dark'));
    return send(page(titleOf(path), path));
  });
}

/** Pages of others, such as news and block explorers. They stand under a host name of their own, as strangers do. */
export function strangers(server: FastifyInstance) {
  server.get('/*', async (request, reply) => {
    const { '*': path } = request.params as { '*': string };
    return reply.type('text/html; charset=utf-8').send(strangersPage(titleOf(path)));
  });
}
export const strangersAddress = (request: FastifyRequest, path: string) =>
  `http://localhost:${request.port}/strangers/${path}`;

const titleOf = (path: string) => {
  const words = (path.split('/').at(-1) || 'Dovra').replace(/[^\w]+/g, ' ');
  return words[0]!.toUpperCase() + words.slice(1);
};

const head = (title: string) => `<!doctype html>
<meta name="viewport" content="width=device-width">
<title>${title}</title>
<style>
  body { margin: 0; padding: 24px 16px; font: 15px/1.6 system-ui; color: #14162b }
  h1 { font-size: 24px; line-height: 1.3 }
  a { display: block; padding: 12px 0; border-top: 1px solid #e4e2dd; color: #3043bc }
</style>
<h1>${title}</h1>`;

export const strangersPage = (title: string, more = '') => `${head(title)}
<p>A page that is not the exchange's own.</p>
${more}`;

const page = (title: string, path: string) => `${head(title)}
<p>A page of the exchange's web site. The sandbox has only its address: ${encodeURI(path)}</p>
<a href="/site/en/faq/fees">Another page</a>
<a href="/site/en/not-in-a-frame">A page that refuses frames</a>
<a href="dovra://market/BTC">Bitcoin in the app</a>
<a id="register-button" href="dovra://trading-competition/42/spring-cup">Join the Spring Cup</a>`;

/** Stands among the app's own content, so it follows the app's theme. */
const rewardTerms = (path: string, isDark: boolean) => {
  const [title, ...terms] = path.startsWith('en')
    ? ['Terms', 'One for each customer.', 'It can be neither sold nor changed into money.', 'First come, first served.']
    : ['Syarat', 'Satu untuk setiap pengguna.', 'Tidak bisa dijual atau diuangkan.', 'Siapa cepat, dia dapat.'];
  const colors = isDark ? 'background: #040509; color: #f3f4f9' : 'background: #fff; color: #14162b';
  return `${head(title!)}<style>body, h1 { ${colors}; padding-inline: 0 } h1 { font-size: 18px }</style>
<ol>${terms.map((term) => `<li>${term}</li>`).join('')}</ol>`;
};

const step = (title: string, ...lines: string[]) => `<div class="elementor-accordion-item">
<div class="elementor-tab-title"><span><a class="elementor-accordion-title">${title}</a></span></div>
<div class="elementor-tab-content"><ol>${lines.map((line) => `<li>${line}</li>`).join('')}</ol></div>
</div>`;

/** Built as the real ones are, from which the app takes the text. */
const howToDeposit = (path: string) => {
  const [title, app, bank, warning] = path.startsWith('en')
    ? ['How to deposit', 'By e-wallet', 'By mobile banking', 'Pay only what the app shows.']
    : ['Cara deposit', 'Lewat e-wallet', 'Lewat mobile banking', 'Bayar hanya sesuai jumlah di aplikasi.'];
  return `${head(title)}<span class="rt-reading-time">1 min</span>
<div id="dovra-deposit-how-to">${step(app, 'Scan', 'PIN')}${step(bank, 'Log in', 'QRIS', 'PIN')}</div>
<div id="dovra-warning-block"><p>${warning}</p></div>`;
};
