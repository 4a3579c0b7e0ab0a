import type { JSHandle, Locator, Page } from '@playwright/test';

const LATE_MS = 25;

export type Frames = { frames: number; late: number };

/** Counts frames from now on, and those that come too late. */
export const watchFrames = (page: Page): Promise<JSHandle<Frames>> =>
  page.evaluateHandle((lateMs) => {
    const seen = { frames: 0, late: 0 };
    let last = performance.now();
    const next = (now: number) => {
      seen.frames += 1;
      if (now - last > lateMs) seen.late += 1;
      last = now;
      requestAnimationFrame(next);
    };
    requestAnimationFrame(next);
    return seen;
  }, LATE_MS);

/** Counts how often something inside is drawn anew: by those attributes, or else by its parts and texts. */
export const watchChanges = (part: Locator, attributeFilter: string[] = []): Promise<JSHandle<{ drawn: number }>> =>
  part.evaluateHandle((element, attributeFilter) => {
    const seen = { drawn: 0 };
    const options = attributeFilter.length ? { attributeFilter } : { childList: true, characterData: true };
    new MutationObserver((changes) => {
      seen.drawn += changes.length;
    }).observe(element, { subtree: true, ...options });
    return seen;
  }, attributeFilter);
