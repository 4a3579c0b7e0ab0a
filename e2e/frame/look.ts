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
  let hasContent = seen('img, svg, video, canvas, iframe, input').some(isBelowHeader);
  while (words.nextNode()) {
    const text = words.currentNode.textContent!.trim();
    if (!text || !isSeen(words.currentNode.parentElement)) continue;
    texts.push(text);
    hasContent ||= isBelowHeader(words.currentNode.parentElement!);
  }
  return {
    texts,
    isBlank: !hasContent,
    isBusy: seen('[aria-busy=true], [role=progressbar]:not([aria-valuenow])').length > 0,
    hasWayOn: seen('a, button, input, [role=button], [role=link], [role=tab], [tabindex="0"]').some(
      (control) => !control.matches(':disabled, [aria-disabled=true]'),
    ),
  };
}

export type View = ReturnType<typeof look>;
