import { AxeBuilder } from '@axe-core/playwright';
import type { Page } from '@playwright/test';

/** The rules of WCAG 2.2 AA. */
const rules = ['wcag2a', 'wcag2aa', 'wcag21a', 'wcag21aa', 'wcag22aa'];
const notOurs = {
  // The testers' button, which floats over everything, and what others show on their web pages.
  places: [':has(> [data-testid="btn-floating"])', 'iframe'],
  // Pickers show what was chosen in a text field that no key reaches, and a consent holds links to what it is about.
  rules: ['nested-interactive'],
};

/** What keeps somebody from using the page by eye, ear or key alone. */
export async function barriersOf(page: Page): Promise<string[]> {
  // A control that has just become ready is still pale.
  await page.evaluate(async () => {
    const changes = document.getAnimations().filter((each) => each instanceof CSSTransition);
    await Promise.allSettled(changes.map(({ finished }) => finished));
  });
  const scan = new AxeBuilder({ page }).setLegacyMode().withTags(rules).disableRules(notOurs.rules);
  for (const selector of notOurs.places) scan.exclude(selector);
  const { violations } = await scan.analyze();
  return violations.flatMap(({ id, nodes }) => nodes.map(({ html }) => `${id}: ${html.slice(0, 300)}`));
}
