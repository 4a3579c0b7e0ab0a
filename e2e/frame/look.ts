import type { Page } from '@playwright/test';

/** What somebody sees who looks at the screen; runs inside the page. */
export function look() {
  const HEADER = 96;
  const isSeen = (element: Element | null) => {
    if (!element?.checkVisibility({ opacityProperty: true, visibilityProperty: true })) return false;
    if (element.closest(':has(> [data-testid="btn-floating"])')) return false;
    const { top, bottom, left, right, width, height } = element.getBoundingClientRect();
    return width > 0 && height > 0 && bottom > 0 && right > 0 && top < innerHeight && left < innerWidth;
  };
  const seen = (selector: string) => [...document.querySelectorAll(selector)].filter(isSeen);
  const isBelowHeader = (element: Element) => element.getBoundingClientRect().bottom > HEADER;

  const texts: string[] = [];
  const words = document.createTreeWalker(document.body, NodeFilter.SHOW_TEXT);
  // Shapes hold the place of what is loading.
  const isPainted = (element: Element) => getComputedStyle(element).backgroundColor !== 'rgba(0, 0, 0, 0)';
  let hasContent =
    seen('img, svg, video, canvas, iframe, input').some(isBelowHeader) ||
    seen('[aria-busy=true] *').some((shape) => isBelowHeader(shape) && isPainted(shape));
  while (words.nextNode()) {
    const text = words.currentNode.textContent!.trim();
    if (!text || !isSeen(words.currentNode.parentElement)) continue;
    texts.push(text);
    hasContent ||= isBelowHeader(words.currentNode.parentElement!);
  }
  // What lies beneath a popup may wait for it.
  const popup = seen('[aria-modal=true]').at(-1);
  const isInFront = (element: Element) => !popup || popup.contains(element);
  return {
    texts,
    isBlank: !hasContent,
    isBusy: seen('[aria-busy=true], [role=progressbar]:not([aria-valuenow])').some(isInFront),
    hasWayOn: seen('a, button, input, [role=button], [role=link], [role=tab], [tabindex="0"]').some(
      (control) => !control.matches(':disabled, [aria-disabled=true]'),
    ),
  };
}

export type View = ReturnType<typeof look>;

/** The app gives a request up after 30 seconds, and may then try something else. */
const PATIENCE_MS = 90_000;

/** Prices go on moving. */
const withoutFigures = ({ texts }: View) => texts.join().replace(/\d+/g, '');

/** Looks until nothing changes any more; what is still loading has not come to rest. */
export async function restingView(page: Page, waitsForAnswers = false): Promise<View> {
  const end = Date.now() + PATIENCE_MS;
  let calm = 0;
  let view = await page.evaluate(look);
  while (calm < 4 && Date.now() < end) {
    await page.waitForTimeout(250);
    const next = await page.evaluate(look);
    const isSame = withoutFigures(next) === withoutFigures(view);
    calm = isSame && (waitsForAnswers || !next.isBusy) ? calm + 1 : 0;
    view = next;
  }
  return view;
}

/** A share of nothing is no claim: prices that stand still have moved by 0%. */
const isZero = (text: string) => /^\D*0([.,]0+)?[^\d%]*$/.test(text);

/** What shows while all is well must not turn into a zero, or into one of the `wordsForNothing`, when it isn't. */
export function whatIsWrong(view: View, healthy?: View, wordsForNothing?: Set<string>): string[] {
  const claims = view.texts.filter((text) => isZero(text) || wordsForNothing?.has(text));
  return [
    ...(view.isBlank ? ['is blank'] : []),
    ...(view.isBusy ? ['loads for ever'] : []),
    ...(view.hasWayOn ? [] : ['has no way on']),
    ...(healthy ? claims.filter((text) => !healthy.texts.includes(text)).map((text) => `claims "${text}"`) : []),
  ];
}
