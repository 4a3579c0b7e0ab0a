/*
 * Serves one constant HTML page at two addresses; what differs between charts is read from the
 * query by the script in the browser. That script fetches candles from the /pro service of the
 * same host, once at first and then each second, and keeps them in `candles`. Painting uses this
 * list together with `count` and `behind`, which the wheel and dragging change before they paint
 * again. The message CHART_READY goes out after a load that found the list empty before it, to the
 * React Native web view if there is one and otherwise to the parent window.
 */
import type { FastifyInstance } from 'fastify';

/**
 * Stands in for the chart service: /chart/?symbol=BTC-IDR&interval=15&theme=dark&locale=id draws the candles of a market,
 * the newest one as it moves, and tells the app when they are there. /chart/perps/index.html does it for futures.
 */
export function chart(server: FastifyInstance) {
  // Below the /chart prefix, Fastify answers the path / both with and without the slash at the
  // end.
  for (const path of ['/', '/perps/index.html']) {
    // Fastify sends a plain string as text/plain unless a type is set, and the browser would then
    // show the source.
    server.get(path, async (_request, reply) => reply.type('text/html; charset=utf-8').send(page));
  }
}

/**
 * The script sits in a template literal, so a backtick or a dollar sign with a brace would end or
 * change the string here; it joins its own strings with a plus instead. The service's list is
 * reversed because painting takes the last candle as the newest. With 300 candles, `count` 40 and
 * `behind` 10, those from 250 up to 289 are drawn. Dragging 100 pixels on a canvas 400 wide moves
 * the view by 10 candles. If all prices in view are equal, a hundredth of the price serves as the
 * span, which avoids dividing by zero. An answer without candlesticks leaves the old drawing.
 */
const page = `<!doctype html>
<meta name="viewport" content="width=device-width, user-scalable=no">
<title>Chart</title>
<style>
  html, body { margin: 0; height: 100%; overflow: hidden; touch-action: none }
  canvas { display: block; width: 100%; height: 100% }
</style>
<canvas></canvas>
<script type="module">
const wanted = new URLSearchParams(location.search);
const [symbol, interval, locale] = ['symbol', 'interval', 'locale'].map((name) => wanted.get(name) ?? '');
const isDark = wanted.get('theme') === 'dark';
const [paper, ink, line] = isDark ? ['#040509', '#9a9db0', '#1d2030'] : ['#ffffff', '#6b6e82', '#eceaf0'];
const [rise, fall] = ['#1f9d6b', '#d6404f'];
const canvas = document.querySelector('canvas');
const draw = canvas.getContext('2d');
document.body.style.background = paper;

const spans = { 1: '1m', 5: '5m', 15: '15m', 30: '30m', 60: '1h', 120: '2h', 240: '4h', 720: '12h' };

let candles = [];
/** How many candles are in view, and how many newer ones have been dragged out of it. */
let [count, behind] = [40, 0];

const numbers = new Intl.NumberFormat('id', { maximumSignificantDigits: 8 });
const times = new Intl.DateTimeFormat(locale === 'en' ? 'en' : 'id', ['1D', '1W'].includes(interval)
  ? { day: 'numeric', month: 'short' }
  : { hour: '2-digit', minute: '2-digit', hourCycle: 'h23' });

function paint() {
  const [width, height] = [canvas.clientWidth, canvas.clientHeight];
  const scale = devicePixelRatio;
  if (canvas.width !== width * scale || canvas.height !== height * scale) {
    canvas.width = width * scale;
    canvas.height = height * scale;
  }
  draw.setTransform(scale, 0, 0, scale, 0, 0);
  draw.fillStyle = paper;
  draw.fillRect(0, 0, width, height);
  const shown = candles.slice(candles.length - count - behind, candles.length - behind);
  if (!shown.length) return;
  const [top, bottom] = [Math.max(...shown.map(({ h }) => h)), Math.min(...shown.map(({ l }) => l))];
  const span = top - bottom || top / 100;
  draw.font = '11px system-ui';
  const gutter = 14 + draw.measureText(numbers.format(top)).width;
  const [right, floor] = [width - gutter, height - 22];
  const y = (price) => 12 + ((top - price) / span) * (floor - 24);
  const step = right / count;
  draw.textBaseline = 'middle';
  for (let mark = 0; mark <= 4; mark += 1) {
    const price = bottom + (span * mark) / 4;
    draw.fillStyle = line;
    draw.fillRect(0, y(price), right, 1);
    draw.fillStyle = ink;
    draw.fillText(numbers.format(price), right + 6, y(price));
  }
  shown.forEach(({ o, h, l, c, from }, place) => {
    const x = (place + 0.5) * step;
    draw.fillStyle = c >= o ? rise : fall;
    draw.fillRect(x - 0.5, y(h), 1, Math.max(1, y(l) - y(h)));
    draw.fillRect(x - step * 0.35, y(Math.max(o, c)), step * 0.7, Math.max(1, Math.abs(y(o) - y(c))));
    if (place % Math.ceil(count / 4) || place < 2) return;
    draw.fillStyle = ink;
    draw.fillText(times.format(from * 1000), x - 14, height - 9);
  });
  const last = candles.at(-1);
  const at = Math.min(floor, Math.max(10, y(last.c)));
  draw.fillStyle = last.c >= last.o ? rise : fall;
  draw.fillRect(0, at, right, 1);
  draw.fillRect(right, at - 9, gutter, 18);
  draw.fillStyle = '#ffffff';
  draw.fillText(numbers.format(last.c), right + 6, at);
}

const tell = (message) => {
  const text = JSON.stringify(message);
  if (window.ReactNativeWebView) window.ReactNativeWebView.postMessage(text);
  else parent.postMessage(text, '*');
};

async function load() {
  const answer = await fetch('/pro/v1/public/get-candlesticks?' + new URLSearchParams({ symbol, interval: spans[interval] ?? interval }));
  const found = answer.ok && (await answer.json()).data?.candlesticks;
  if (!found) return;
  const isFirst = !candles.length;
  const read = ({ from, o, h, l, c }) => ({ from, o: Number(o), h: Number(h), l: Number(l), c: Number(c) });
  candles = found.map(read).reverse();
  paint();
  if (isFirst) tell({ status: 'CHART_READY' });
}

const zoom = (factor) => {
  count = Math.round(Math.min(candles.length, Math.max(12, count * factor)));
  paint();
};
let grip;
canvas.onpointerdown = ({ clientX }) => { grip = { clientX, behind } };
onpointermove = ({ clientX }) => {
  if (!grip) return;
  const moved = Math.round(((clientX - grip.clientX) * count) / canvas.clientWidth);
  behind = Math.max(0, Math.min(candles.length - count, grip.behind + moved));
  paint();
};
onpointerup = () => { grip = undefined };
canvas.onwheel = ({ deltaY }) => zoom(deltaY > 0 ? 1.1 : 0.9);
onresize = paint;

await load();
setInterval(load, 1000);
</script>`;
