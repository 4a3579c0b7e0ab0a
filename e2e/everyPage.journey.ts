import { mkdirSync } from 'node:fs';
import path from 'node:path';
import { expect, type Page } from '@playwright/test';
import { withoutTools } from './frame/customer.ts';
import { collectFaults, journey } from './frame/journey.ts';
import { logIn } from './frame/logIn.ts';
import { look, type View } from './frame/look.ts';
import { pageParams } from './frame/pageParams.ts';
import { type Route, routesByFeature } from './frame/routes.ts';
import { root } from './frame/run.ts';
import { type Trouble, troublePage, troubles } from './frame/troubles.ts';

// PAGES=trade,user/kyc visits the pages of those features alone; TROUBLES=all lets each page meet every trouble instead of
// one in turn.
const { PAGES = '', TROUBLES } = process.env;

const PARTS = 4;
const TABS = 3;
/** The app gives a request up after 30 seconds, and may then try something else. */
const PATIENCE_MS = 90_000;

const isChosen = (feature: string) => PAGES.split(',').some((chosen: string) => feature.startsWith(chosen));
const routes = [...routesByFeature()]
  .filter(([feature]) => isChosen(feature))
  .flatMap(([feature, routes]) => routes.map((route) => ({ ...route, feature })));

type Visit = Route & { feature: string; who: 'guest' | 'Sari'; trouble?: Trouble };

declare global {
  interface Window {
    openPage: (name: string, params: object) => Promise<void>;
  }
}

/** Looks until nothing changes any more; what is still loading has not come to rest. */
async function restingView(page: Page, waitsForAnswers = false): Promise<View> {
  const end = Date.now() + PATIENCE_MS;
  let calm = 0;
  let view = await page.evaluate(look);
  while (calm < 4 && Date.now() < end) {
    await page.waitForTimeout(250);
    const next = await page.evaluate(look);
    const isSame = next.texts.join() === view.texts.join();
    calm = isSame && (waitsForAnswers || !next.isBusy) ? calm + 1 : 0;
    view = next;
  }
  return view;
}

const isZero = (text: string) => /^\D*0([.,]0+)?\D*$/.test(text);

const whatIsWrong = (view: View, healthy?: View) => [
  ...(view.isBlank ? ['is blank'] : []),
  ...(view.isBusy ? ['loads for ever'] : []),
  ...(view.hasWayOn ? [] : ['has no way on']),
  ...(healthy ? view.texts.filter((text) => isZero(text) && !healthy.texts.includes(text)) : []).map(
    (text) => `claims "${text}"`,
  ),
];

for (let part = 1; part <= PARTS; part += 1) {
  journey(
    `Every page holds, whatever the exchange does, ${part} of ${PARTS}`,
    async ({ customer, exchange, context }, { project }) => {
      journey.setTimeout(30 * 60_000);
      const paramsOf = await pageParams(exchange.url);
      const pictures = path.join(root, 'build/pictures', project.name, 'pages');
      mkdirSync(path.join(pictures, 'in trouble'), { recursive: true });
      const own = routes.filter((_, index) => index % PARTS === part - 1);
      const findings: string[] = [];

      async function visit({ name, feature, who, trouble }: Visit, healthy?: View): Promise<View> {
        const page = await context.newPage();
        const faults = collectFaults(page);
        const end = trouble && (await troublePage(page, trouble));
        await page.goto('/');
        await page.waitForFunction(() => 'openPage' in window);
        await page.evaluate(([page, params]) => window.openPage(page, params), [name, paramsOf(name)] as const);
        const wrong: string[] = [];
        if (trouble === 'late') {
          const waiting = await restingView(page, true);
          wrong.push(...whatIsWrong({ ...waiting, isBusy: false }, healthy).map((fault) => `${fault} while it loads`));
          await end?.();
        }
        const view = await restingView(page);
        wrong.push(...whatIsWrong(view, healthy), ...faults);
        const title = `${feature.replaceAll('/', '-')} ${name}${who === 'guest' ? ' guest' : ''}`;
        const file = trouble ? `in trouble/${title} ${trouble}.png` : `${title}.png`;
        await page.screenshot({ path: path.join(pictures, file), animations: 'disabled', style: withoutTools });
        findings.push(...wrong.map((fault) => `${name}, ${who}, ${trouble ?? 'all is well'}: ${fault}`));
        await page.unrouteAll({ behavior: 'ignoreErrors' });
        await page.close();
        return view;
      }

      async function visitAll(who: Visit['who']) {
        const queue = own.filter(({ isBuilt }) => isBuilt);
        const tab = async () => {
          for (let route = queue.shift(); route; route = queue.shift()) {
            const turn = own.indexOf(route) + (who === 'guest' ? 3 : 0);
            const healthy = who === 'guest' ? undefined : await visit({ ...route, who });
            for (const trouble of TROUBLES === 'all' ? troubles : [troubles[turn % troubles.length]!])
              await visit({ ...route, who, trouble }, healthy);
          }
        };
        await Promise.all(Array.from({ length: TABS }, tab));
      }

      await visitAll('guest');
      await logIn(customer, await exchange.hasSari());
      await visitAll('Sari');
      expect(findings).toEqual([]);
    },
  );
}
