import type { Locator, Page } from '@playwright/test';

const FRAME_MS = 1000 / 60;
/**
 * The page may be one frame behind: a browser that draws without a graphics card is that late for every eighth frame of a
 * still page that is scrolled.
 */
const LATE_MS = 2.5 * FRAME_MS;

/** Frames for which the page was not ready while something went on, of 100 that could have been drawn. */
export async function lostFrames(page: Page, action: () => Promise<unknown>): Promise<number> {
  const watch = await page.evaluateHandle(
    ([lateMs, frameMs]) => {
      const seen = { drawn: 0, lost: 0 };
      let last = performance.now();
      const next = (now: number) => {
        seen.drawn += 1;
        if (now - last > lateMs) seen.lost += Math.round((now - last) / frameMs) - 2;
        last = now;
        requestAnimationFrame(next);
      };
      requestAnimationFrame(next);
      return seen;
    },
    [LATE_MS, FRAME_MS] as const,
  );
  await action();
  const { drawn, lost } = await watch.jsonValue();
  return (100 * lost) / (drawn + lost);
}

/**
 * What the eye sees of a list that is flung, of 100 frames those that are missing or have a hole where rows should be. The
 * browser moves a page by itself: it can only run ahead of the rows.
 */
export async function spoiltFrames(page: Page, action: () => Promise<unknown>): Promise<number> {
  const browser = page.context().browser()!;
  await browser.startTracing(page, { categories: ['disabled-by-default-devtools.timeline.frame'] });
  const watch = await page.evaluateHandle((frameMs) => {
    const seen = { frames: 0, holes: 0 };
    let last = performance.now();
    const isClear = (part: Element) => getComputedStyle(part).backgroundColor === 'rgba(0, 0, 0, 0)';
    const isHole = (y: number) => {
      const part = document.elementFromPoint(window.innerWidth / 2, y);
      const isEmpty = part instanceof HTMLDivElement && !part.firstChild && part.clientHeight > 100;
      return isEmpty && isClear(part) && isClear(part.parentElement!);
    };
    const next = (now: number) => {
      const frames = Math.max(1, Math.round((now - last) / frameMs));
      seen.frames += frames;
      if ([0.25, 0.4, 0.55, 0.7, 0.85].some((part) => isHole(part * window.innerHeight))) seen.holes += frames;
      last = now;
      requestAnimationFrame(next);
    };
    requestAnimationFrame(next);
    return seen;
  }, FRAME_MS);
  await action();
  const { frames, holes } = await watch.jsonValue();
  const { traceEvents } = JSON.parse((await browser.stopTracing()).toString()) as {
    traceEvents: { name: string; args: { hasPartialUpdate?: boolean } }[];
  };
  const dropped = traceEvents.filter(({ name, args }) => name === 'DroppedFrame' && !args.hasPartialUpdate).length;
  return (100 * (dropped + holes)) / frames;
}

/** Flicks the list in the middle of the page again and again, as a thumb does that wants to see its end. */
export async function flingToEnd(page: Page, flicks = 80) {
  const finger = await page.context().newCDPSession(page);
  const touch = (type: 'touchStart' | 'touchMove' | 'touchEnd', y?: number) =>
    finger.send('Input.dispatchTouchEvent', { type, touchPoints: y === undefined ? [] : [{ x: 195, y }] });
  const place = () =>
    page.evaluate(() => Math.max(...[...document.querySelectorAll('div')].map(({ scrollTop }) => scrollTop)));
  // A list that has no more rows for now may still get some.
  for (let [last, still] = [-1, 0]; flicks > 0 && still < 3; flicks -= 1) {
    await touch('touchStart', 700);
    for (let y = 650; y >= 250; y -= 50) {
      void touch('touchMove', y);
      await page.waitForTimeout(FRAME_MS);
    }
    await touch('touchEnd');
    await page.waitForTimeout(200);
    const now = await place();
    still = now === last ? still + 1 : 0;
    last = now;
  }
}

const starts = {
  page: ['click', 'keydown'],
  tab: ['click'],
  answer: ['pointerdown'],
  value: ['click', 'keydown'],
  level: [],
};

/**
 * Milliseconds from a press, or from a key, until something else is painted: on the page, or as the value of a field. The
 * answer to a press is what a finger sees before it leaves; a level is one that a slider has come to, and the page follows; a
 * tab is chosen together with its page, where prices change all the time. The middle one of several times.
 */
export async function untilPainted(
  page: Page,
  presses: (() => Promise<unknown>)[],
  what: keyof typeof starts = 'page',
): Promise<number> {
  const times: number[] = [];
  for (const press of presses) {
    const watch = await page.evaluateHandle(
      ([what, events]) => {
        const next = (change: MutationObserverInit) =>
          new Promise<void>((resolve) => {
            const changes = new MutationObserver(() => {
              changes.disconnect();
              resolve();
            });
            changes.observe(document.body, { subtree: true, ...change });
          });
        const content = { childList: true, characterData: true };
        const own: Record<string, MutationObserverInit> = {
          value: { attributeFilter: ['value'] },
          tab: { attributeFilter: ['aria-selected'] },
        };
        const painted = new Promise<number>((resolve) => {
          const follow = async (start: number) => {
            await next(own[what] ?? content);
            requestAnimationFrame(() => {
              const { port1, port2 } = new MessageChannel();
              port1.onmessage = () => resolve(performance.now() - start);
              port2.postMessage('after the paint');
            });
          };
          const begin = ({ timeStamp }: Event) => void follow(timeStamp);
          for (const name of events) window.addEventListener(name, begin, { capture: true, once: true });
          if (what === 'level') void next({ attributeFilter: ['aria-label'] }).then(() => follow(performance.now()));
        });
        return { painted };
      },
      [what, starts[what]] as const,
    );
    await press();
    times.push(await watch.evaluate(({ painted }) => painted));
    await page.waitForTimeout(500);
  }
  return middle(times);
}

export const middle = (times: number[]) => [...times].sort((one, other) => one - other)[Math.floor(times.length / 2)]!;

type Fiber = {
  tag: number;
  flags: number;
  stateNode: unknown;
  alternate: Fiber | null;
  child: Fiber | null;
  sibling: Fiber | null;
};
declare global {
  interface Window {
    rows?: Map<Element, string | null>;
    redraws: { all: Set<Element>; idle: number };
  }
}

/** Has the page tell which of its rows React draws again. To be called before the page is opened. */
export const tellRedraws = (page: Page) =>
  page.addInitScript(() => {
    const [ELEMENT, WORKED] = [5, 1];
    const visit = (fiber: Fiber, row: Element | undefined, drawn: Set<Element>) => {
      if (row && fiber.tag !== ELEMENT && fiber.flags & WORKED) drawn.add(row);
      const own = fiber.tag === ELEMENT && window.rows?.has(fiber.stateNode as Element);
      // What React has left alone is the same as before.
      if (fiber.alternate?.child === fiber.child) return;
      for (let child = fiber.child; child; child = child.sibling) {
        visit(child, own ? (fiber.stateNode as Element) : row, drawn);
      }
    };
    const hook = {
      supportsFiber: true,
      inject: () => 1,
      onCommitFiberUnmount() {},
      onCommitFiberRoot(_: number, root: { current: Fiber }) {
        if (!window.rows) return;
        const drawn = new Set<Element>();
        visit(root.current, undefined, drawn);
        for (const row of drawn) {
          window.redraws.all.add(row);
          if (window.rows.get(row) === row.textContent) window.redraws.idle += 1;
          window.rows.set(row, row.textContent);
        }
      },
    };
    Object.assign(window, { __REACT_DEVTOOLS_GLOBAL_HOOK__: hook });
  });

/** How many of those rows are drawn again while something goes on, and how often one is that looks as before. */
export async function redraws(rows: Locator, action: () => Promise<unknown>): Promise<{ rows: number; idle: number }> {
  await rows.evaluateAll((elements) => {
    window.rows = new Map(elements.map((row) => [row, row.textContent]));
    window.redraws = { all: new Set(), idle: 0 };
  });
  await action();
  return rows.page().evaluate(() => ({ rows: window.redraws.all.size, idle: window.redraws.idle }));
}

/** The most rows that the page holds at any time while something goes on. */
export async function mostRows(page: Page, selector: string, action: () => Promise<unknown>): Promise<number> {
  const watch = await page.evaluateHandle((selector) => {
    const seen = { most: 0 };
    const next = () => {
      seen.most = Math.max(seen.most, document.querySelectorAll(selector).length);
      requestAnimationFrame(next);
    };
    next();
    return seen;
  }, selector);
  await action();
  return (await watch.jsonValue()).most;
}

/** How often a drawing gets other lines while something goes on. */
export async function drawings(chart: Locator, action: () => Promise<unknown>): Promise<number> {
  const watch = await chart.evaluateHandle((element) => {
    const seen = { drawn: 0 };
    const changes = new MutationObserver((lines) => (seen.drawn += lines.length));
    changes.observe(element, { subtree: true, attributeFilter: ['d'] });
    return seen;
  });
  await action();
  return (await watch.jsonValue()).drawn;
}
