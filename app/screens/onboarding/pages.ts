/** What the app is for, one page for each area, each up for as long as its picture moves. */
export const pages = [
  { id: 'retail', titleKey: 'usp.retail.label', descriptionKey: 'intro.onboarding.desc.retail', durationMs: 5590 },
  { id: 'pro', titleKey: 'usp.pro.label', descriptionKey: 'intro.onboarding.desc.pro', durationMs: 6320 },
  { id: 'web3', titleKey: 'usp.web3.label', descriptionKey: 'intro.onboarding.desc.web3', durationMs: 5260 },
] as const;

export type PageId = (typeof pages)[number]['id'];
