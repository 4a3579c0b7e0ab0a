import { mkdirSync } from 'node:fs';
import path from 'node:path';
import { expect, type Page } from '@playwright/test';
import { barriersOf } from './frame/accessibility.ts';
import { withoutTools } from './frame/customer.ts';
import { collectFaults, journey } from './frame/journey.ts';
import { logIn } from './frame/logIn.ts';
import { restingView, type View, whatIsWrong } from './frame/look.ts';
import { setsUpWallet } from './frame/ownWallet.ts';
import { callbacks, movesOf, pageParams, web3MovesOf } from './frame/pageParams.ts';
import { routesByFeature } from './frame/routes.ts';
import { root } from './frame/run.ts';
import { type Trouble, troublePage, troubles } from './frame/troubles.ts';
import { wordsForNothing } from './frame/words.ts';

// PAGES=trade,identity visits the pages of those features alone; TROUBLES=all lets each page meet every trouble instead of
// one in turn, and TROUBLES=late,null those that have such a word in their name.
const { PAGES = '', TROUBLES = '' } = process.env;
const chosen = troubles.filter((trouble) => TROUBLES.split(',').some((word: string) => word && trouble.includes(word)));
const troublesOf = (turn: number) => {
  if (TROUBLES === 'all') return troubles;
  return chosen.length > 0 ? chosen : [troubles[turn % troubles.length]!];
};

const TABS = 3;

const isChosen = (feature: string) => PAGES.split(',').some((chosen: string) => feature.startsWith(chosen));
const routes = [...routesByFeature()]
  // Customers never see the tools for testers.
  .filter(([feature]) => feature !== 'debug' && isChosen(feature))
  .flatMap(([feature, routes]) => routes.map((name) => ({ name, feature })));
const PARTS = Math.min(4, Math.ceil(routes.length / 10));

/** Pages that rightly say that there is nothing, by the trouble that leads to it. */
const nothingIsRight: Record<string, Trouble | undefined> = {
  // The exchange may leave an empty list of plans out of its answer.
  DCAHomeScreen: 'empty object',
  DCAScheduleScreen: 'empty object',
  // Products without a coin can't be offered, so none are left.
  EarnWalletLockedTopupScreen: 'null within entries',
};
/** Null is how many servers write what is empty. */
const isNothingRight = (page: string, trouble?: Trouble) =>
  trouble !== undefined && (trouble === 'null for what is nested' || nothingIsRight[page] === trouble);

type Visit = { name: string; feature: string; who: 'guest' | 'Sari'; trouble?: Trouble };
type Tab = { page: Page; faults: string[] };

/** No journey reaches the web pages of others that some pages show. */
const isOurs = (fault: string) => !fault.includes('ERR_NAME_NOT_RESOLVED');

for (let part = 1; part <= PARTS; part += 1) {
  journey(
    `Every page holds, whatever the exchange does, ${part} of ${PARTS}`,
    async ({ customer, exchange, context, language }, { project }) => {
      journey.setTimeout(30 * 60_000);
      const paramsOf = await pageParams(exchange.url);
      let moves: Awaited<ReturnType<typeof movesOf>> = {};
      const pictures = path.join(root, 'build/pictures', project.name, 'pages');
      mkdirSync(path.join(pictures, 'in trouble'), { recursive: true });
      const own = routes.filter((_, index) => index % PARTS === part - 1);
      const nothing = wordsForNothing(language);
      const findings: string[] = [];

      /** Starts the app in a tab of its own. */
      async function openTab(trouble?: Trouble) {
        const page = await context.newPage();
        const faults = collectFaults(page);
        const end = trouble && (await troublePage(page, trouble));
        await page.goto('/');
        await page.waitForFunction(() => 'openPage' in window);
        return { page, faults, end };
      }

      async function closeTab({ page }: Tab) {
        await page.unrouteAll({ behavior: 'ignoreErrors' });
        await page.close();
      }

      const open = ({ page }: Tab, name: string) =>
        page.evaluate(
          ([page, params, callbacks]) =>
            window.openPage(page, { ...Object.fromEntries(callbacks.map((name) => [name, () => {}])), ...params }),
          [name, { ...paramsOf(name), ...moves[name] }, callbacks] as const,
        );

      /** What the page that has opened looks like once it has come to rest, and what is wrong with it. */
      async function examine({ page, faults }: Tab, { name, feature, who, trouble }: Visit, healthy?: View) {
        const view = await restingView(page);
        const wrong = [
          ...(trouble || who === 'guest' ? [] : await barriersOf(page)),
          ...whatIsWrong(view, isNothingRight(name, trouble) ? undefined : healthy, nothing),
          ...faults
            .splice(0)
            .filter(isOurs)
            .map((fault) => fault.split('\n')[0]!),
        ];
        const title = `${feature.replaceAll('/', '-')} ${name}${who === 'guest' ? ' guest' : ''}`;
        const file = trouble ? `in trouble/${title} ${trouble}.png` : `${title}.png`;
        await page.screenshot({ path: path.join(pictures, file), animations: 'disabled', style: withoutTools });
        return { view, wrong };
      }

      const report = ({ name, who, trouble }: Visit, wrong: string[]) =>
        findings.push(...wrong.map((fault) => `${name}, ${who}, ${trouble ?? 'all is well'}: ${fault}`));

      /** Starts the app for this page alone. */
      async function visit(visit: Visit, healthy?: View): Promise<View> {
        const { end, ...tab } = await openTab(visit.trouble);
        await open(tab, visit.name);
        if (visit.trouble === 'late') {
          const waiting = await restingView(tab.page, true);
          const wrong = whatIsWrong({ ...waiting, isBusy: false }, healthy, nothing);
          report(
            visit,
            wrong.map((fault) => `${fault} while it loads`),
          );
          await end?.();
        }
        const { view, wrong } = await examine(tab, visit, healthy);
        report(visit, wrong);
        await closeTab(tab);
        return view;
      }

      /**
       * Goes on to this page from the one before, and gives the tab for the next. What looks wrong may be the fault of the
       * page before, and so may a sheet that lies on this one: the app starts for it alone then.
       */
      async function passBy(tab: Tab, route: Visit): Promise<{ tab: Tab; view: View }> {
        await tab.page.evaluate(() => window.closePages());
        await open(tab, route.name);
        const { view, wrong } = await examine(tab, route);
        if (wrong.length === 0 && (await tab.page.locator('[aria-modal=true]').count()) === 0) return { tab, view };
        await closeTab(tab);
        return { view: await visit(route), tab: await openTab() };
      }

      /** Everybody sees every page. Sari's meet a bad day of the exchange as well, and a guest's when troubles are asked for. */
      async function visitAll(who: Visit['who']) {
        const queue = [...own];
        const stroll = async () => {
          let tab: Tab = await openTab();
          for (let route = queue.shift(); route; route = queue.shift()) {
            const { view: healthy, ...next } = await passBy(tab, { ...route, who });
            tab = next.tab;
            for (const trouble of who === 'Sari' || TROUBLES ? troublesOf(own.indexOf(route)) : []) {
              await visit({ ...route, who, trouble }, who === 'Sari' ? healthy : undefined);
              // What the device has kept of a bad day must not spoil the next one.
              if (trouble.startsWith('null')) await visit({ ...route, who }, healthy);
            }
          }
          await closeTab(tab);
        };
        await Promise.all(Array.from({ length: TABS }, stroll));
      }

      await visitAll('guest');
      const sari = await exchange.hasSari();
      moves = await movesOf(exchange, sari);
      await logIn(customer, sari);
      // Without a wallet of her own she would see the same welcome on all its pages.
      if (own.some(({ feature }) => feature.startsWith('web3-wallet'))) {
        await setsUpWallet(customer);
        moves = { ...moves, ...(await web3MovesOf(exchange, sari)) };
      }
      await visitAll('Sari');
      expect(findings).toEqual([]);
    },
  );
}
